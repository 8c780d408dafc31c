namespace LanternStreet.Game.MiniGames.Arcade.Kite;

/// <summary>Demonstrates the kite game: a bot flies the kite in the middle part of the sky, in a loop.</summary>
sealed class KiteExampleView : Node
{
    const float SkyScale = .52f;
    const float ReactionSeconds = .1f;

    /// <summary>Each flight is shown from this step on, when the sky has filled.</summary>
    const int FirstShownStep = 4 * KiteFlight.StepsPerSecond;

    static readonly SKPoint StringEnd = new(760, 900);

    readonly Random random;

    public KiteExampleView(Random random)
    {
        this.random = random;
        Width = 560;
        Height = 390;
        ClipsChildren = true;
        ClipRadius = Corner.Picture;
    }

    protected override void OnEnterStage() => StartFlight();

    void StartFlight()
    {
        var flight = new KiteFlight(random);
        var bot = new KiteBot(flight, ReactionSeconds);
        for (var step = 0; step < FirstShownStep; step++) flight.Step(bot.Steer());
        Clear();
        var sky = AddChild(new KiteSkyView(flight, StringEnd) { Pivot = default, Scale = SkyScale });
        sky.X = (Width - sky.Width * SkyScale) / 2;
        sky.Tick(KiteFlight.StepsPerSecond, () =>
        {
            flight.Step(bot.Steer());
            if (flight.IsOver) StartFlight();
        });
    }

    protected override void Draw(SKCanvas canvas) =>
        canvas.GradientBox(0, 0, Width, Height, Colors.Rgb(0x1f2358), Colors.Rgb(0x3b3475));
}
