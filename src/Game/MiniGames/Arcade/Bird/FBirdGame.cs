/*
 * Runs a bird flight inside a drawn monitor and turns the chimneys passed into pay, at a cost of
 * hours and energy. The start card lies over the flight; its button removes the card, starts the
 * flight and marks the run as unsettled. When the flight ends it calls back into GameOverLogic,
 * which shows a result panel and changes nothing in the life. The change happens in Settle, so
 * what the panel announces and what Settle applies must agree. The chimney count lives in the
 * flight, and pay, warning, panel and settlement read it from there.
 */
using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Shell.Games;
using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.MiniGames.Arcade.Bird;

/// <summary>The sparrow game on a monitor of the internet café. A run that has begun is settled when the game closes.</summary>
public sealed class FBirdGame : MiniGameScreen
{
    const float BezelWidth = 34;
    /// <summary>
    /// The power light is drawn 40 above the lower edge, in the middle of this strip of 80, so
    /// change both together.
    /// </summary>
    const float BottomBezelWidth = 80;
    const float MonitorTop = 220;

    /// <summary>
    /// Spans x 200 to 1704 and y 234 to 1080 of the room picture, a ratio of 16 to 9.
    /// </summary>
    static readonly SKRect RoomBelowSign = SKRect.Create(200, 234, 1504, 846);

    readonly BirdFlightView flight;
    readonly Node notReadyPanel;
    /// <summary>
    /// False until the start button is pressed, so leaving from the start card gives no warning and
    /// settles nothing.
    /// </summary>
    bool hasUnsettledRun;

    /// <summary>Called after the run has been settled.</summary>
    public Action? gameOverAction { get; init; }

    /// <summary>The number of chimneys passed.</summary>
    public int count => flight.count;

    protected override bool IsRunning => flight.state == GameState.Playing;

    /// <summary>
    /// The text is filled with the pay earned so far, the hours and the energy, in this order,
    /// which its placeholders must follow.
    /// </summary>
    protected override string? LeaveWarning => hasUnsettledRun
        ? string.Format(Game.Text(Txt.LeavingEndsRun), Pay, BirdGameRules.Hours, BirdGameRules.EnergyCost)
        : null;

    int Pay => BirdGameRules.PayFor(flight.count);

    public FBirdGame(GameStage game) : base(game, Txt.Title)
    {
        flight = new BirdFlightView(game) { Ended = GameOverLogic };
        // The panel is a child of the flight and has its size, so it covers the flight and is
        // fitted into the monitor together with it.
        notReadyPanel = flight.AddChild(new Node { Width = flight.Width, Height = flight.Height });
        notReadyPanel.Add(StartCard());
        var bezel = new Padding(BezelWidth, BezelWidth, BezelWidth, BottomBezelWidth);
        var monitor = new Column { new FittedBox(flight) }.WithSurface(MonitorSurface, bezel);
        Field.Add(RoomPicture.CreateBackdrop(game, "place/netcafe", closeUp: RoomBelowSign));
        Field.Add(monitor.Dock(Alignment.Center, Alignment.Start).Margin(new Padding(0, MonitorTop, 0, 0)));
    }

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        // Prepares the flight but does not start it; that waits for the button on the start card.
        flight.InitGame();
    }

    protected override MiniGameHelp CreateHelp() => new(new BirdExampleView(), Game.Text(Txt.Rules), "hand", "coin", "warn");

    protected override void Settle()
    {
        if (!hasUnsettledRun) return;
        // The life is settled before the callback runs, so the callback can rely on the new state.
        Life.BirdGame.Settle(flight.count);
        gameOverAction?.Invoke();
    }

    /// <summary>What a run costs and gives, and the start button.</summary>
    Column StartCard() => new Column(Gap.Block)
    {
        new Label(Game.Text(Txt.Title), TextStyle.Title),
        new Row(Gap.Tight).WithChildren(
        [
            .. DurationText.FreeTimeChips(Game, BirdGameRules.Hours),
            new Chip($"{Game.Text(SharedTxt.Energy).Trim()} −{BirdGameRules.EnergyCost}", Theme.Bad, "bolt"),
            new Chip($"{Game.Text(SharedTxt.Foresight).Trim()} +{BirdGameRules.ForesightGain}", Theme.Good, "telescope"),
        ]),
        new Chip(string.Format(Game.Text(Txt.PayPerChimney), BirdGameRules.PayFor(1)), Theme.Good, "coin"),
        new Button(Game.Text(SharedTxt.Start)) { Icon = "play", Pressed = GameReadyStart },
    }.AlignChildren(Alignment.Center).WithSurface(Surfaces.Sheet, Gap.Wide);

    void GameReadyStart()
    {
        notReadyPanel.Remove();
        flight.GameReadyStart();
        // From here on the run counts: leaving now warns the player, and Settle applies its cost
        // and pay.
        hasUnsettledRun = true;
    }

    /// <summary>Shows the score, and what the run will pay and cost.</summary>
    internal void GameOverLogic()
    {
        var ledger = new Ledger
        {
            { Game.Text(SharedTxt.Money), $"+{Pay}", Theme.Good },
            { Game.Text(Txt.Time), DurationText.Hours(Game, BirdGameRules.Hours) },
            { Game.Text(SharedTxt.Energy), $"−{BirdGameRules.EnergyCost}", Theme.Bad },
            { Game.Text(SharedTxt.Foresight), $"+{BirdGameRules.ForesightGain}", Theme.Good },
        };
        // A run without a chimney is shown as lost, yet hours, energy and foresight are listed all
        // the same.
        var result = new MiniGameResultPanel(isWon: flight.count > 0, "pad", flight.ScoreText) { ledger };
        result.AddChoice(new Button(Game.Text(SharedTxt.Continue)) { Name = "sparrow.end", Pressed = Close });
        ShowResult(result);
    }

    static readonly Surface MonitorSurface = (canvas, node) =>
    {
        canvas.Shadow(0, 0, node.Width, node.Height, Corner.Panel, 26, .5f, 18);
        canvas.GradientBox(0, 0, node.Width, node.Height, Colors.Rgb(0x4a4276), Colors.Rgb(0x221c40), Corner.Panel);
        // The frame lies 2 inside the edge, and its corner radius is 2 smaller, so that its curve
        // stays parallel to the outer one.
        canvas.Frame(2, 2, node.Width - 4, node.Height - 4, SKColors.White.Fade(.2f), Corner.Panel - 2, 2);

        // The power light.
        canvas.Dot(node.Width / 2, node.Height - 40, 6, Colors.Rgb(0x43d3c0));
        canvas.Glow(node.Width / 2, node.Height - 40, 12, 12, 6, Colors.Rgb(0x43d3c0, .7f));
    };

    /// <summary>
    /// Text numbers. LeavingEndsRun takes three values when it is formatted, and PayPerChimney
    /// takes one.
    /// </summary>
    internal static class Txt
    {
        public const int Time = 11298;
        public const int Title = 775014;
        public const int PayPerChimney = 775016;
        public const int Rules = 775505;
        public const int LeavingEndsRun = 775506;
    }
}
