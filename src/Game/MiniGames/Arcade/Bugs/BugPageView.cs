namespace LanternStreet.Game.MiniGames.Arcade.Bugs;

/// <summary>Draws a <see cref="BugDodge"/>.</summary>
sealed class BugPageView : Node
{
    public const float PageWidth = 620;

    const float PixelsPerUnit = 1.6f;
    const float PaperSpeed = 90;
    const float LadybirdSize = 84;
    const float LegSwitchesPerSecond = 14;
    const float LadybirdSwing = 5;
    const float DuckSize = 108;
    const float MaxTilt = 16;
    const float FallenTilt = 100;

    static readonly ParticleStyle Splash = ParticleStyle.Sparks with
    {
        Colors = [Colors.Rgb(0xffd957), Colors.Rgb(0xffcf3f), SKColors.White],
        Lifetime = (.5f, 1),
        Speed = (160, 420),
    };

    readonly BugDodge game;
    float time;
    float tilt;
    float lastDuckX;

    public BugPageView(BugDodge game, float height)
    {
        this.game = game;
        Width = PageWidth;
        Height = height;
        ClipsChildren = true;
    }

    SKPoint DuckCenter => ToView(game.DuckX, BugDodge.DuckY);

    /// <summary>The steering direction that leads the duck towards a point of this node.</summary>
    public float DirectionTo(SKPoint point) => Math.Clamp((point.X - DuckCenter.X) / DuckSize * 2, -1, 1);

    public void ShowHit()
    {
        Splatter(DuckCenter, Splash, 40);
        Shake();
    }

    /// <summary>Shows stars where ladybirds have left the page.</summary>
    public void ShowPassed(IEnumerable<Ladybird> ladybirds)
    {
        foreach (var ladybird in ladybirds) Splatter(new SKPoint(ToView(ladybird.X, 0).X, 0), ParticleStyle.Stars, 8);
    }

    protected override void Update(float seconds)
    {
        if (!game.IsOver) time += seconds;
        var speed = (game.DuckX - lastDuckX) / Math.Max(seconds, .001f);
        lastDuckX = game.DuckX;
        var wantedTilt = game.IsHit ? FallenTilt : Math.Clamp(speed / 14, -MaxTilt, MaxTilt);
        tilt = float.Lerp(wantedTilt, tilt, MathF.Exp(-10 * seconds));
        Redraw();
    }

    protected override void Draw(SKCanvas canvas)
    {
        BugSprites.DrawPaper(canvas, Width, Height, time * PaperSpeed);
        foreach (var ladybird in game.Ladybirds)
        {
            var isLeftStep = (int)(time * LegSwitchesPerSecond + ladybird.Kind) % 2 == 0;
            var rotation = isLeftStep ? LadybirdSwing : -LadybirdSwing;
            BugSprites.DrawLadybird(canvas, ToView(ladybird.X, ladybird.Y), LadybirdSize, ladybird.Kind, rotation, isLeftStep);
        }
        BugSprites.DrawDuck(canvas, DuckCenter, DuckSize, tilt);
    }

    void Splatter(SKPoint point, ParticleStyle style, int count) =>
        AddChild(new ParticleEmitter(style) { X = point.X, Y = point.Y, RemoveWhenEmpty = true }).Burst(count);

    SKPoint ToView(float x, float y) => new(Width / 2 + x * PixelsPerUnit, Height / 2 - y * PixelsPerUnit);
}
