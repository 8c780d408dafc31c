namespace LanternStreet.Engine.Interface;

/// <summary>A sector of a wheel of fortune. It needs no text where there are many of them.</summary>
public sealed record Sector(string Icon, string Text, SKColor Color);

/// <summary>
/// A wheel of fortune. Where it stops is decided before it turns; pegs click past a pointer, ever more slowly.
/// </summary>
public sealed class Wheel : Element
{
    const int Click = 49;
    const int Stop = 48;
    const int Bulbs = 32;

    /// <summary>Faster clicks are heard as one noise.</summary>
    const double ShortestClick = .045;

    const float Rim = .468f;

    readonly float size;
    readonly int sectors, pegsEach;
    readonly WheelDisc disc;
    readonly WheelPointer pointer;
    double lastClick;

    public bool Turning { get; private set; }

    public Wheel(float size, IReadOnlyList<Sector> sectors)
    {
        this.size = size;
        this.sectors = sectors.Count;
        // About as many pegs on every wheel, so that all of them sound alike.
        pegsEach = Math.Max(1, 20 / sectors.Count);
        GivesWay = false;
        Width = size;
        Height = size;
        var radius = size * .435f;
        Add(new WheelRim(Rim * size) { X = size / 2 - Rim * size, Y = Middle - Rim * size });
        disc = Put(new WheelDisc(radius, sectors, pegsEach) { X = size / 2 - radius, Y = Middle - radius });
        Add(new WheelHub(radius * .2f) { X = size / 2 - radius * .2f, Y = Middle - radius * .2f });
        pointer = Put(new WheelPointer(size * .085f) { X = size / 2 - size * .0425f });
    }

    float Middle => size * .53f;

    /// <summary>Shows a sector under the pointer, as if the wheel had stopped there some time ago.</summary>
    public void Rest(int sector) => disc.Turn = -sector * 360f / sectors;

    /// <summary>Turns several times and comes to rest with a sector under the pointer.</summary>
    public Tween Spin(int sector, float seconds = 4, int rounds = 5)
    {
        var from = disc.Turn;
        var step = 360f / sectors;
        // Between any two pegs of the sector, as a real wheel would stop.
        var beside = (Stage.Dice.Next(pegsEach) - (pegsEach - 1) / 2f + (Stage.Dice.NextSingle() - .5f) * .5f) * step / pegsEach;
        var to = MathF.Floor(from / 360) * 360 + 360 * rounds - sector * step + beside;
        Turning = true;
        return Animate(seconds, at => TurnTo(float.Lerp(from, to, at)), Ease.OutCubic).Then(() =>
        {
            Turning = false;
            Stage.Sound.Play(Stop);
        });
    }

    void TurnTo(float angle)
    {
        var peg = 360f / (sectors * pegsEach);
        // The pegs stand on the borders between sectors.
        var before = disc.Turn / peg + pegsEach / 2f;
        var now = angle / peg + pegsEach / 2f;
        disc.Turn = angle;
        pointer.Push(now - MathF.Floor(now), passed: MathF.Floor(now) > MathF.Floor(before));
        if (MathF.Floor(now) <= MathF.Floor(before) || Stage.Time - lastClick < ShortestClick) return;
        lastClick = Stage.Time;
        Stage.Sound.Play(Click);
    }

    protected override SKSize Measure(float width) => new(size, size);

    /// <summary>The bulbs on the rim run round while the wheel does.</summary>
    protected override void DrawOver(SKCanvas canvas)
    {
        var x = size / 2;
        var radius = size * Rim;
        var lit = (int)(Turning ? Stage.Time * 14 : 0);
        for (var i = 0; i < Bulbs; i++)
        {
            var (sin, cos) = MathF.SinCos((i + .5f) * MathF.Tau / Bulbs);
            var bulbX = x + cos * radius * .963f;
            var bulbY = Middle + sin * radius * .963f;
            var bright = (i - lit & 1) == 0;
            if (bright) canvas.Dot(bulbX, bulbY, size * .016f, Colors.Rgb(0xffd98a, .35f));
            canvas.Dot(bulbX, bulbY, size * .0085f, bright ? Colors.Rgb(0xfff3c8) : Colors.Rgb(0xff8c69));
        }
    }
}
