namespace LanternStreet.Game.Shell.Backdrops;

/// <summary>Full-screen raindrops with a dark tint that fades in and out.</summary>
sealed class RainOverlay : Node
{
    /// <summary>The slot of the pictures in which rain can fall.</summary>
    public const string Slot = "open-air";

    const int DropsPerSecond = 110;
    const byte MaxTintAlpha = 51;
    public const float FadeSeconds = 3;

    static readonly SKColor TintColor = Colors.Rgb(0x2a3566);

    readonly ParticleEmitter drops = new(ParticleStyle.Rain) { X = -100, Y = -60, Width = 2300 };

    /// <summary>A whole number, because each change repaints the screen.</summary>
    byte TintAlpha { get; set => SetAndRedraw(ref field, value); }

    public bool IsRaining
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            drops.Rate = value ? DropsPerSecond : 0;
            var from = TintAlpha;
            var to = value ? MaxTintAlpha : (byte)0;
            if (OnStage) Animate(FadeSeconds, progress => TintAlpha = (byte)float.Lerp(from, to, progress));
            else TintAlpha = to;
        }
    }

    public RainOverlay()
    {
        Width = Stage.Width;
        Height = Stage.Height;
        Add(drops);
    }

    protected override void Draw(SKCanvas canvas)
    {
        if (TintAlpha > 0) canvas.Box(0, 0, Width, Height, TintColor.WithAlpha(TintAlpha));
    }
}
