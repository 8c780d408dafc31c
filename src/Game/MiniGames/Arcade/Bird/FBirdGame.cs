using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.MiniGames.Arcade.Bird;

/// <summary>
/// The sparrow game in the internet café, drawn as a monitor. A run that has begun is settled when the sheet closes, for
/// whatever reason.
/// </summary>
public sealed class FBirdGame : Sheet, ISettlesOnQuit
{
    const float BezelWidth = 34;

    readonly GameStage game;
    readonly BirdFlightView flight;
    readonly Node notReadyPanel;
    bool hasUnsettledRun;

    /// <summary>Called after the run has been settled.</summary>
    public Action? gameOverAction { get; init; }


    public FBirdGame(GameStage game)
    {
        this.game = game;
        Surface = MonitorSurface;
        FixedWidth = BirdFlightView.FieldWidth + 2 * BezelWidth;
        // Not cached, because the picture changes every frame.
        BitmapCacheMargin = null;
        Closed = closeLogic;
        flight = new BirdFlightView(game) { Ended = GameOverLogic };
        notReadyPanel = flight.AddChild(new Node { Width = flight.Width, Height = flight.Height });
        notReadyPanel.Add(StartCard());
        Body.Padding = new Padding(BezelWidth, BezelWidth, BezelWidth, Gap.Block);
        AddSection(Body);
        Add(new FittedBox(flight));
        Add(AsCloseButton(new RoundButton("close")).AlignSelf(Alignment.End));
    }

    public void SettleOnQuit() => Close();

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        flight.InitGame();
    }

    /// <summary>What a run costs and gives, and the start button.</summary>
    Column StartCard() => new Column(Gap.Block)
    {
        new Label(game.Text(Txt.Title), TextStyle.Title),
        new Row(Gap.Tight)
        {
            DurationText.HoursChip(game, BirdGameRules.Hours),
            new Chip($"{game.Text(SharedTxt.Energy).Trim()} −{BirdGameRules.EnergyCost}", Theme.Bad, "bolt"),
            new Chip($"{game.Text(SharedTxt.Foresight).Trim()} +{BirdGameRules.ForesightGain}", Theme.Good, "telescope"),
        },
        new Chip(string.Format(game.Text(Txt.PayPerChimney), BirdGameRules.PayFor(1)), Theme.Good, "coin"),
        new Button(game.Text(SharedTxt.Start)) { Icon = "play", Pressed = GameReadyStart },
    }.AlignChildren(Alignment.Center).WithSurface(Surfaces.Sheet, Gap.Wide);

    void GameReadyStart()
    {
        notReadyPanel.Remove();
        flight.GameReadyStart();
        hasUnsettledRun = true;
    }

    /// <summary>Shows the score, and what the run will pay and cost.</summary>
    void GameOverLogic()
    {
        var ledger = new Ledger
        {
            { game.Text(SharedTxt.Money), $"+{BirdGameRules.PayFor(flight.count)}", Theme.Good },
            { game.Text(Txt.Time), DurationText.Hours(game, BirdGameRules.Hours) },
            { game.Text(SharedTxt.Energy), $"−{BirdGameRules.EnergyCost}", Theme.Bad },
            { game.Text(SharedTxt.Foresight), $"+{BirdGameRules.ForesightGain}", Theme.Good },
        };
        var icon = new IconTile("pad", 72, Theme.Info, round: true);
        var closeButton = new Button(game.Text(SharedTxt.Continue)) { Pressed = Close };
        new ConfirmDialog(icon, flight.ScoreText, "", ledger.FixedWidth(420), closeButton).Open(game);
    }

    /// <summary>Settles the run, at most once.</summary>
    void closeLogic()
    {
        if (!hasUnsettledRun) return;
        hasUnsettledRun = false;
        game.DataManager.BirdGame.Settle(flight.count);
        gameOverAction?.Invoke();
    }

    static readonly Surface MonitorSurface = (canvas, node) =>
    {
        canvas.Shadow(0, 0, node.Width, node.Height, Corner.Panel, 26, .5f, 18);
        canvas.GradientBox(0, 0, node.Width, node.Height, Colors.Rgb(0x4a4276), Colors.Rgb(0x221c40), Corner.Panel);
        canvas.Frame(2, 2, node.Width - 4, node.Height - 4, SKColors.White.Fade(.2f), Corner.Panel - 2, 2);

        // The power light.
        canvas.Dot(node.Width / 2, node.Height - 40, 6, Colors.Rgb(0x43d3c0));
        canvas.Glow(node.Width / 2, node.Height - 40, 12, 12, 6, Colors.Rgb(0x43d3c0, .7f));
    };

    static class Txt
    {
        public const int Time = 11298;
        public const int Title = 775014;
        public const int PayPerChimney = 775016;
    }
}
