namespace LanternStreet.Game.MiniGames.Arcade.Bird;

/// <summary>A sparrow with a red scarf. It falls, unless somebody makes it flap.</summary>
public sealed class Bird : Node
{
    /// <summary>Smaller than it looks: a feather that brushes a chimney is no accident.</summary>
    public const float Radius = 21;

    const float Size = 110;
    const float Gravity = 1250;
    const float upBounce = 440;
    const float TimeToFlap = .3f;
    const float TimeToTumble = 1.6f;

    static readonly ParticleStyle Feathers = new(ParticleShapes.Leaf, Colors.Rgb(0xb3704c), Colors.Rgb(0xf2dcbc), Colors.Rgb(0x8f4a35))
    {
        Lifetime = (1.2f, 2.2f),
        Size = (14, 26),
        Speed = (60, 320),
        Gravity = 120,
        Damping = 1.6f,
        Flutters = true,
    };

    readonly Artwork body = Art.Get("bird/sparrow"), wing = Art.Get("bird/wing");

    float falls, sinceFlap;
    bool flies;

    public SKPoint Middle => new(X + Width / 2, Y + Height / 2);

    public Bird()
    {
        Width = Size;
        Height = Size;
    }

    /// <summary>Hangs in the air at a point, in good spirits.</summary>
    public void SetFree(SKPoint middle)
    {
        StopMotions(nameof(Die));
        X = middle.X - Width / 2;
        Y = middle.Y - Height / 2;
        Rotation = 0;
        falls = 0;
        flies = false;
        Float(10, 1.6f);
    }

    /// <summary>From now on it has weight.</summary>
    public void SetControl()
    {
        ResetVisualOffset();
        flies = true;
    }

    public void Fly()
    {
        falls = -upBounce;
        sinceFlap = 0;
        Stage.Sound.Play(69);
    }

    /// <summary>It is only a game: the sparrow loses some feathers and is back for the next run.</summary>
    public void Die()
    {
        flies = false;
        Stage.Sound.Play(67);
        this.Burst(Feathers, 22);
        this.Throw(new SKPoint(-110, -520), TimeToTumble, spin: 420).Named(nameof(Die));
    }

    protected override void Update(float seconds)
    {
        sinceFlap += seconds;
        // Before the start it flaps by itself.
        if (!flies && sinceFlap > .55f) sinceFlap = 0;
        Redraw();
        if (!flies) return;
        Y += (falls + Gravity * seconds / 2) * seconds;
        falls += Gravity * seconds;
        Rotation = Math.Clamp(falls * .06f, -24, 55);
    }

    protected override void Draw(SKCanvas canvas)
    {
        canvas.Translate(Width / 2, Height / 2);
        canvas.DrawPicture(body.Picture);
        var flap = sinceFlap < TimeToFlap ? MathF.Sin(sinceFlap / TimeToFlap * MathF.Tau) : 0;
        canvas.Translate(-2, 0);
        canvas.RotateDegrees(8 + flap * 52);
        canvas.DrawPicture(wing.Picture);
    }
}
