namespace LanternStreet.Game.MiniGames.Arcade.Bird;

/// <summary>The sparrow that the player controls. It falls under gravity and rises with each flap.</summary>
public sealed class Bird : Node
{
    /// <summary>The collision radius. It is smaller than the picture, so that a near miss does not end the run.</summary>
    public const float Radius = 21;

    const float Size = 110;
    const float Gravity = 1250;

    /// <summary>The upward speed right after a flap.</summary>
    const float upBounce = 440;

    const float FlapSeconds = .3f;
    const float IdleFlapInterval = .55f;
    const float CrashSeconds = 1.6f;

    static readonly ParticleStyle Feathers = new(
        ParticleShapes.Leaf, Colors.Rgb(0xb3704c), Colors.Rgb(0xf2dcbc), Colors.Rgb(0x8f4a35))
    {
        Lifetime = (1.2f, 2.2f),
        Size = (14, 26),
        Speed = (60, 320),
        Gravity = 120,
        Damping = 1.6f,
        Flutters = true,
    };

    readonly Artwork body = Art.Get("bird/sparrow");
    readonly Artwork wing = Art.Get("bird/wing");

    float fallSpeed;
    float secondsSinceFlap;
    bool isControlled;

    public SKPoint Center => new(X + Width / 2, Y + Height / 2);

    public Bird()
    {
        Width = Size;
        Height = Size;
    }

    /// <summary>Resets the sparrow to hover at a point, without gravity.</summary>
    public void SetFree(SKPoint center)
    {
        StopMotions(nameof(Die));
        X = center.X - Width / 2;
        Y = center.Y - Height / 2;
        Rotation = 0;
        fallSpeed = 0;
        isControlled = false;
        Float(10, 1.6f);
    }

    /// <summary>Stops the hovering and turns gravity on.</summary>
    public void SetControl()
    {
        ResetVisualOffset();
        isControlled = true;
    }

    /// <summary>Flaps once.</summary>
    public void Fly()
    {
        fallSpeed = -upBounce;
        secondsSinceFlap = 0;
        Stage.Sound.Play(Sfx.Wing);
    }

    /// <summary>Plays the crash: the sparrow loses feathers and tumbles out of view.</summary>
    public void Die()
    {
        isControlled = false;
        Stage.Sound.Play(Sfx.BirdHit);
        this.Burst(Feathers, 22);
        this.Throw(new SKPoint(-110, -520), CrashSeconds, spin: 420).Named(nameof(Die));
    }

    protected override void Update(float seconds)
    {
        secondsSinceFlap += seconds;
        if (!isControlled && secondsSinceFlap > IdleFlapInterval) secondsSinceFlap = 0;
        Redraw();
        if (!isControlled) return;
        Y += (fallSpeed + Gravity * seconds / 2) * seconds;
        fallSpeed += Gravity * seconds;
        Rotation = Math.Clamp(fallSpeed * .06f, -24, 55);
    }

    protected override void Draw(SKCanvas canvas)
    {
        canvas.Translate(Width / 2, Height / 2);
        canvas.DrawPicture(body.Picture);
        var wingSwing = secondsSinceFlap < FlapSeconds ? MathF.Sin(secondsSinceFlap / FlapSeconds * MathF.Tau) : 0;
        canvas.Translate(-2, 0);
        canvas.RotateDegrees(8 + wingSwing * 52);
        canvas.DrawPicture(wing.Picture);
    }
}
