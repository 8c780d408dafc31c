/*
 * Simulates and draws short-lived bits whose look and motion come from a Spray. Burst and Update
 * both create bits through Next, which rolls their random values and advances them with Fly. Each
 * Update moves the existing bits, drops the expired ones, adds those that are due and then either
 * removes the node or redraws it. Draw only reads the state that Update left behind.
 */
namespace LanternStreet.Engine.Effects;

/// <summary>Small things that come from anywhere inside this node, fly off and fade. Nobody can touch them.</summary>
public sealed class Particles(Spray spray) : Node
{
    const float FadesFrom = .75f;
    const float FluttersASecond = 1.3f;

    sealed class Bit
    {
        public SKPoint Place, Speed;
        public float Age, Seconds, Size, Turn, Spin, Beat;
        public SKColor Color;
    }

    readonly List<Bit> bits = [];
    /// <summary>
    /// Carries the fraction of a bit over to the next step. At a rate of 30 and steps of .05 s, 1.5
    /// are due: one appears now, and the remaining .5 makes it two next time.
    /// </summary>
    double due;

    /// <summary>How many come each second.</summary>
    public float Rate { get; set; }

    /// <summary>Leaves the stage as soon as nothing flies any more.</summary>
    public bool EndsEmpty { get; init; }

    public int Count => bits.Count;

    /// <summary>Lets many come at once.</summary>
    public void Burst(int count)
    {
        for (var i = 0; i < count; i++) bits.Add(Next(0));
    }

    protected override void Update(float seconds)
    {
        foreach (var bit in bits) Fly(bit, seconds);
        bits.RemoveAll(bit => bit.Age >= bit.Seconds);
        // A random age within the step spreads the new bits along their paths, so a long step does
        // not release them as one clump.
        for (due += Rate * seconds; due >= 1; due--) bits.Add(Next(Stage.Dice.NextSingle() * seconds));
        // With EndsEmpty set, Rate or Burst must be used before the first update, or the node
        // removes itself there.
        if (EndsEmpty && bits.Count == 0 && Rate == 0) Remove();
        else Redraw();
    }

    protected override void Draw(SKCanvas canvas)
    {
        foreach (var bit in bits)
        {
            var done = bit.Age / bit.Seconds;
            canvas.Save();
            canvas.Translate(bit.Place);
            canvas.RotateDegrees(spray.Aims ? float.RadiansToDegrees(MathF.Atan2(bit.Speed.Y, bit.Speed.X)) : bit.Turn);
            if (spray.Flutters) canvas.Scale(MathF.Cos((bit.Beat + bit.Age) * FluttersASecond * MathF.Tau), 1);
            // Opaque for the first three quarters of its life, then linear to zero: at .9 the
            // opacity is .1 / .25 = .4.
            spray.Piece(canvas, bit.Size, bit.Color.Fade(done < FadesFrom ? 1 : (1 - done) / (1 - FadesFrom)));
            canvas.Restore();
        }
    }

    Bit Next(float age)
    {
        var dice = Stage.Dice;
        var way = float.DegreesToRadians(spray.Way.Any(dice));
        var speed = spray.Speed.Any(dice);
        var bit = new Bit
        {
            Place = new SKPoint(dice.NextSingle() * Width, dice.NextSingle() * Height),
            Speed = new SKPoint(MathF.Cos(way) * speed, MathF.Sin(way) * speed),
            Seconds = spray.Seconds.Any(dice),
            Size = spray.Size.Any(dice),
            Turn = spray.Upright ? 0 : dice.Next(360),
            Spin = spray.Spin.Any(dice),
            Beat = dice.NextSingle(),
            Color = spray.Colors[dice.Next(spray.Colors.Length)],
        };
        Fly(bit, age);
        return bit;
    }

    void Fly(Bit bit, float seconds)
    {
        // Exponential decay makes two short steps slow a bit by the same factor as one long step.
        var kept = MathF.Exp(-spray.Air * seconds);
        bit.Speed = new SKPoint(bit.Speed.X * kept, bit.Speed.Y * kept + spray.Gravity * seconds);
        bit.Place += new SKSize(bit.Speed.X * seconds, bit.Speed.Y * seconds);
        bit.Turn += bit.Spin * seconds;
        bit.Age += seconds;
    }
}
