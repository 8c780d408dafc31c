namespace LanternStreet.Engine.Effects;

/// <summary>Emits particles at random points inside its bounds. They move, fade out and do not receive input.</summary>
public sealed class ParticleEmitter(ParticleStyle style) : Node
{
    const float FadeStart = .75f;
    const float FluttersPerSecond = 1.3f;

    sealed class Particle
    {
        public SKPoint Position;
        public SKPoint Velocity;
        public float Age;
        public float Lifetime;
        public float Size;
        public float Rotation;
        public float Spin;
        public float FlutterPhase;
        public SKColor Color;
    }

    /// <summary>How far a particle of size 1 reaches from its center, however it is rotated.</summary>
    const float Reach = .75f;

    readonly List<Particle> particles = [];
    double particlesDue;

    /// <summary>Particles emitted per second.</summary>
    public float Rate { get; set; }

    /// <summary>Whether the emitter removes itself once it has no particles and its rate is 0.</summary>
    public bool RemoveWhenEmpty { get; init; }

    public int Count => particles.Count;

    /// <summary>Emits several particles at once.</summary>
    public void Burst(int count)
    {
        for (var i = 0; i < count; i++) particles.Add(Spawn(0));
    }

    protected override void Update(float seconds)
    {
        foreach (var particle in particles) Simulate(particle, seconds);
        particles.RemoveAll(particle => particle.Age >= particle.Lifetime);
        particlesDue += Rate * seconds;
        // New particles start at a random age within the step, so that slow frames do not emit them in clumps.
        for (; particlesDue >= 1; particlesDue--) particles.Add(Spawn(Stage.Random.NextSingle() * seconds));
        if (RemoveWhenEmpty && particles.Count == 0 && Rate == 0) Remove();
        else Redraw();
    }

    protected internal override IEnumerable<SKRect> DrawnAreas => particles.Select(particle =>
    {
        var (reachX, reachY) = (particle.Size * Reach, particle.Size * Reach);
        if (style.LineWidth is { } width)
        {
            var length = particle.Size + width;
            reachX = (MathF.Abs(particle.Velocity.X) * length / particle.Velocity.Length + width) / 2;
            reachY = (MathF.Abs(particle.Velocity.Y) * length / particle.Velocity.Length + width) / 2;
        }
        return SKRect.Inflate(SKRect.Create(particle.Position, SKSize.Empty), reachX, reachY);
    });

    protected override void Draw(SKCanvas canvas)
    {
        // Particles pass over a text too quickly to cover it, so the audit leaves them out.
        if (TextCapture.Current != null) return;
        foreach (var particle in particles)
        {
            var progress = particle.Age / particle.Lifetime;
            var opacity = progress < FadeStart ? 1 : (1 - progress) / (1 - FadeStart);
            var rotation = style.FacesVelocity
                ? float.RadiansToDegrees(MathF.Atan2(particle.Velocity.Y, particle.Velocity.X))
                : particle.Rotation;
            canvas.Save();
            canvas.Translate(particle.Position);
            canvas.RotateDegrees(rotation);
            if (style.Flutters)
            {
                var angle = (particle.FlutterPhase + particle.Age) * FluttersPerSecond * MathF.Tau;
                canvas.Scale(MathF.Cos(angle), 1);
            }
            style.Shape(canvas, particle.Size, particle.Color.Fade(opacity));
            canvas.Restore();
        }
    }

    Particle Spawn(float age)
    {
        var random = Stage.Random;
        var direction = float.DegreesToRadians(style.Direction.Sample(random));
        var speed = style.Speed.Sample(random);
        var particle = new Particle
        {
            Position = new SKPoint(random.NextSingle() * Width, random.NextSingle() * Height),
            Velocity = new SKPoint(MathF.Cos(direction) * speed, MathF.Sin(direction) * speed),
            Lifetime = style.Lifetime.Sample(random),
            Size = style.Size.Sample(random),
            Rotation = style.StartsUpright ? 0 : random.Next(360),
            Spin = style.Spin.Sample(random),
            FlutterPhase = random.NextSingle(),
            Color = style.Colors[random.Next(style.Colors.Length)],
        };
        Simulate(particle, age);
        return particle;
    }

    void Simulate(Particle particle, float seconds)
    {
        var damping = MathF.Exp(-style.Damping * seconds);
        var velocityX = particle.Velocity.X * damping;
        var velocityY = particle.Velocity.Y * damping + style.Gravity * seconds;
        particle.Velocity = new SKPoint(velocityX, velocityY);
        particle.Position += new SKSize(velocityX * seconds, velocityY * seconds);
        particle.Rotation += particle.Spin * seconds;
        particle.Age += seconds;
    }
}
