namespace LanternStreet.Game.Events;

/// <summary>Fireworks or confetti that burst again and again in an area of a story picture, while the street cheers.</summary>
sealed class BurstsView : Node
{
    const float SecondsBetween = .7f;
    const int ParticlesPerBurst = 36;

    /// <summary>The slots of pictures in which something bursts, and what it is.</summary>
    public static readonly Dictionary<string, ParticleStyle> Slots = new()
    {
        ["confetti"] = ParticleStyle.Confetti,
        ["fireworks"] = new ParticleStyle(ParticleShapes.Spark, ParticleStyle.Confetti.Colors)
        {
            Lifetime = (.9f, 1.6f),
            Size = (22, 40),
            Speed = (260, 620),
            Gravity = 130,
            Damping = 1.8f,
            FacesVelocity = true,
        },
    };

    readonly ParticleStyle style;

    public BurstsView(SKRect area, ParticleStyle style) : base(area) => this.style = style;

    protected override void OnEnterStage()
    {
        Stage.Sound.Play(Sfx.Cheering);
        Run(Burst());
    }

    IEnumerable<Wait> Burst()
    {
        while (true)
        {
            var (x, y) = (Stage.Random.NextSingle() * Width, Stage.Random.NextSingle() * Height);
            AddChild(new ParticleEmitter(style) { X = x, Y = y, RemoveWhenEmpty = true }).Burst(ParticlesPerBurst);
            Stage.Sound.Play(Sfx.RibbonBurst);
            yield return SecondsBetween;
        }
    }
}
