namespace LanternStreet.Game.Shell.Backdrops;

/// <summary>Full-screen raindrops with a dark tint that fades in and out.</summary>
sealed class RainOverlay : Node
{
    /// <summary>The slot of the pictures in which rain can fall.</summary>
    public const string Slot = "open-air";

    const int DropsPerSecond = 110;
    const float MaxTintOpacity = .2f;
    public const float FadeSeconds = 3;

    readonly ParticleEmitter drops = new(ParticleStyle.Rain) { X = -100, Y = -60, Width = 2300 };

    float TintOpacity { get; set => SetAndRedraw(ref field, value); }

    public bool IsRaining
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            drops.Rate = value ? DropsPerSecond : 0;
            var from = TintOpacity;
            var to = value ? MaxTintOpacity : 0;
            if (OnStage) Animate(FadeSeconds, progress => TintOpacity = float.Lerp(from, to, progress));
            else TintOpacity = to;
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
        if (TintOpacity > 0) canvas.Box(0, 0, Width, Height, Colors.Rgb(0x2a3566, TintOpacity));
    }
}
