namespace LanternStreet.Game.MiniGames.Arcade.Bird;

/// <summary>
/// The flying sparrow on a screen of the internet café. It pays for every chimney, and takes an afternoon. A run that has
/// begun is settled when the game is left, however that happens.
/// </summary>
public sealed class FBirdGame : Sheet
{
    const int Start = 14184;
    const int GoOn = 14040;
    const int Time = 11298;
    const int Energy = 81010;
    const int Money = 81011;
    const int Foresight = 81005;
    const float Bezel = 34;

    readonly GameStage game;
    readonly BirdFlight flight;
    readonly Node notReadyPanel;
    bool unsettled;

    /// <summary>Called after the run has been settled.</summary>
    public Action? gameOverAction { get; init; }

    public FBirdGame(GameStage game)
    {
        this.game = game;
        Surface = Monitor;
        FixedWidth = BirdFlight.FieldWidth + 2 * Bezel;
        // It moves all the time.
        BitmapCacheMargin = null;
        Closed = closeLogic;
        flight = new BirdFlight(game, "Score：") { Ended = GameOverLogic };
        notReadyPanel = flight.AddChild(new Node { Width = flight.Width, Height = flight.Height });
        notReadyPanel.Add(Invitation());
        Body.Padding = new Padding(Bezel, Bezel, Bezel, Gap.Block);
        AddSection(Body);
        Add(new FittedBox(flight));
        Add(AsCloseButton(new RoundButton("close")).AlignSelf(Alignment.End));
    }

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        flight.InitGame();
    }

    /// <summary>What it costs, before it begins.</summary>
    Column Invitation() => new Column(Gap.Edge)
    {
        new Icon("pad", 84, Theme.Main),
        new Row(Gap.Tight)
        {
            new Chip($"{game.Text(Time)} 3H", Theme.Info, "clock"),
            new Chip($"{game.Text(Energy)} -{BirdGameRules.EnergyCost}", Theme.Bad, "bolt"),
        },
        new Button(game.Text(Start)) { Icon = "play", Pressed = GameReadyStart },
    }.AlignChildren(Alignment.Center).WithSurface(Surfaces.Sheet, Gap.Huge);

    void GameReadyStart()
    {
        notReadyPanel.Remove();
        flight.GameReadyStart();
        unsettled = true;
    }

    void GameOverLogic()
    {
        var bill = new Ledger
        {
            { game.Text(Money), $"+{flight.count * BirdGameRules.PayPerChimney}", Theme.Good },
            { game.Text(Time), $"{BirdGameRules.Hours}H" },
            { game.Text(Energy), $"-{BirdGameRules.EnergyCost}", Theme.Bad },
            { game.Text(Foresight), $"+{BirdGameRules.ForesightGain}", Theme.Good },
        };
        new ConfirmDialog(new IconTile("pad", 72, Theme.Info, round: true), $"Score：{flight.count}", "", bill.FixedWidth(320),
            new Button(game.Text(GoOn)) { Pressed = Close }).Open(game);
    }

    void closeLogic()
    {
        if (!unsettled) return;
        unsettled = false;
        game.DataManager.BirdGame.Settle(flight.count);
        gameOverAction?.Invoke();
    }

    static readonly Surface Monitor = (canvas, on) =>
    {
        canvas.Shadow(0, 0, on.Width, on.Height, Corner.Panel, 26, .5f, 18);
        canvas.GradientBox(0, 0, on.Width, on.Height, Colors.Rgb(0x4a4276), Colors.Rgb(0x221c40), Corner.Panel);
        canvas.Frame(2, 2, on.Width - 4, on.Height - 4, SKColors.White.Fade(.2f), Corner.Panel - 2, 2);
        canvas.Dot(on.Width / 2, on.Height - 40, 6, Colors.Rgb(0x43d3c0));
        canvas.Glow(on.Width / 2, on.Height - 40, 12, 12, 6, Colors.Rgb(0x43d3c0, .7f));
    };
}
