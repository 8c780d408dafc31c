/*
 * Displays a countdown that other code drives. Setting Remaining moves the flame, and IsBurning
 * switches the flame and sparks on or off. FlameX turns the share into a position that Update uses
 * for the emitter and Draw for the cord and glow, so they stay together. Explode puts the view
 * into its final state and plays the effects.
 */
namespace LanternStreet.Game.Exam.Games;

/// <summary>A countdown bar, drawn as a fuse that burns towards a firecracker.</summary>
public sealed class FuseTimerView : Node
{
    const float CrackerWidth = 84;
    const float CordWidth = 12;
    static readonly SKColor CordColor = Colors.Rgb(0xd9b98a);
    static readonly SKColor CrackerColor = Colors.Rgb(0xe0483f);
    static readonly SKColor TrimColor = Colors.Rgb(0xffd166);

    readonly ParticleEmitter sparks = new(ParticleStyle.Sparks);

    /// <summary>The share of the time that is left, from 1 to 0.</summary>
    public float Remaining { get; set => SetAndRedraw(ref field, Math.Clamp(value, 0, 1)); } = 1;

    public bool IsBurning { get; set => SetAndRedraw(ref field, value); }

    public FuseTimerView(float width)
    {
        Width = width;
        Height = 48;
        Add(sparks);
    }

    /// <summary>
    /// Only the part right of the cracker shrinks. At a width of 484 and a quarter of the time
    /// left, the flame is at 84 + 400 * .25 = 184.
    /// </summary>
    float FlameX => CrackerWidth + (Width - CrackerWidth) * Remaining;

    /// <summary>Shows that the time has run out.</summary>
    public void Explode()
    {
        // Empties the cord whatever share was left, so the view also ends correctly when the last
        // update stopped slightly above 0.
        Remaining = 0;
        IsBurning = false;
        Stage.Sound.Play(Sfx.Explosion);
        this.Burst(ParticleStyle.Confetti with { Colors = [CrackerColor, TrimColor] }, 40);
    }

    protected override void Update(float seconds)
    {
        // Sparks follow IsBurning on the next update, not at the moment when it is set.
        sparks.Rate = IsBurning ? 60 : 0;
        sparks.X = FlameX;
        sparks.Y = Height / 2;
    }

    protected override void Draw(SKCanvas canvas)
    {
        var middle = Height / 2;
        canvas.Line(CrackerWidth, middle, Width, middle, Theme.Shadow.Fade(.16f), 4);
        // At 0 the cord would have no length, so it is left out; the pale line drawn before it
        // still shows the full track.
        if (Remaining > 0) DrawCord(canvas, middle);
        canvas.GradientBox(0, 6, CrackerWidth, Height - 12, CrackerColor.Lighten(.22f), CrackerColor, 9);
        canvas.Box(0, 6, 12, Height - 12, TrimColor, 5);
        canvas.Box(CrackerWidth - 12, 6, 12, Height - 12, TrimColor, 5);
        canvas.Icon("fire", CrackerWidth / 2, middle, 24, TrimColor);
        if (!IsBurning) return;
        canvas.Glow(FlameX, middle, 20, 20, 8, Colors.Rgb(0xff9a3c, .8f));
        canvas.Dot(FlameX, middle, 8, Colors.Rgb(0xfff3b8));
    }

    void DrawCord(SKCanvas canvas, float middle)
    {
        // Drawn first and 2 wider, to edge the cord. The slanted strokes start 8 after the cracker
        // and stop short of the flame, so a cord of 12 or less gets none.
        canvas.Line(CrackerWidth, middle, FlameX, middle, CordColor.Darken(.25f), CordWidth + 2);
        canvas.Line(CrackerWidth, middle, FlameX, middle, CordColor, CordWidth);
        // Slanted lines make the cord look twisted.
        for (var x = CrackerWidth + 8; x < FlameX - 4; x += 13)
            canvas.Line(x, middle + 3, x + 5, middle - 3, CordColor.Darken(.25f), 2);
    }
}
