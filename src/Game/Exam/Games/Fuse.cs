/*
 * Shows a share of time as a cord that shortens towards a firecracker on the left. It does not
 * count time itself: its user lowers Left and sets Burns, and both setters ask for a redraw.
 * Update keeps the spark emitter at the flame, and Draw paints the cord, the cracker and the flame
 * from the same position. Bang ends the run.
 */
namespace LanternStreet.Game.Exam.Games;

/// <summary>The time that is left: a fuse that burns towards a firecracker.</summary>
public sealed class Fuse : Node
{
    const float Cracker = 84;
    const float Rope = 12;
    static readonly SKColor Cord = Colors.Rgb(0xd9b98a);
    static readonly SKColor Red = Colors.Rgb(0xe0483f);
    static readonly SKColor Gilt = Colors.Rgb(0xffd166);

    readonly ParticleEmitter sparks = new(ParticleStyle.Sparks);

    /// <summary>How much of it is left, from 1 to 0.</summary>
    public float Left { get; set => SetAndRedraw(ref field, Math.Clamp(value, 0, 1)); } = 1;

    /// <summary>Whether it has been lit.</summary>
    public bool Burns { get; set => SetAndRedraw(ref field, value); }

    public Fuse(float width)
    {
        Width = width;
        Height = 48;
        Add(sparks);
    }

    /// <summary>
    /// The end of the cord, measured from the cracker's right edge. With a width of 584 and half
    /// the time left it is 84 + 500 * .5 = 334; with none left it is 84, where the cracker begins.
    /// </summary>
    float Flame => Cracker + (Width - Cracker) * Left;

    /// <summary>Too late.</summary>
    public void Bang()
    {
        Left = 0;
        // Without this the flame and sparks would go on at the cracker's edge.
        Burns = false;
        Stage.Sound.Play(29);
        this.Burst(ParticleStyle.Confetti with { Colors = [Red, Gilt] }, 40);
    }

    protected override void Update(float seconds)
    {
        // The emitter stays a child all the time; a rate of 0 merely stops new sparks.
        sparks.Rate = Burns ? 60 : 0;
        sparks.X = Flame;
        sparks.Y = Height / 2;
    }

    protected override void Draw(SKCanvas canvas)
    {
        var middle = Height / 2;
        canvas.Line(Cracker, middle, Width, middle, Theme.Shadow.Fade(.16f), 4);
        if (Left > 0) DrawCord(canvas, middle);
        canvas.GradientBox(0, 6, Cracker, Height - 12, Red.Lighten(.22f), Red, 9);
        canvas.Box(0, 6, 12, Height - 12, Gilt, 5);
        canvas.Box(Cracker - 12, 6, 12, Height - 12, Gilt, 5);
        canvas.Icon("fire", Cracker / 2, middle, 24, Gilt);
        if (!Burns) return;
        canvas.Glow(Flame, middle, 20, 20, 8, Colors.Rgb(0xff9a3c, .8f));
        canvas.Dot(Flame, middle, 8, Colors.Rgb(0xfff3b8));
    }

    void DrawCord(SKCanvas canvas, float middle)
    {
        // The darker line is 2 wider, so it shows as an edge of 1 on both sides of the cord.
        canvas.Line(Cracker, middle, Flame, middle, Cord.Darken(.25f), Rope + 2);
        canvas.Line(Cracker, middle, Flame, middle, Cord, Rope);
        // Twisted, like any good rope.
        for (var x = Cracker + 8; x < Flame - 4; x += 13) canvas.Line(x, middle + 3, x + 5, middle - 3, Cord.Darken(.25f), 2);
    }
}
