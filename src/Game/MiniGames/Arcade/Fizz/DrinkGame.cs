using LanternStreet.Game.Shell.Games;
using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.MiniGames.Arcade.Fizz;

/// <summary>
/// The fizz game: grab the bottles that slide past and balance on a stool. The bill is paid at the end.
/// </summary>
public sealed class DrinkGame : MiniGameScreen
{
    const int Left = -1;
    const int Right = 1;
    const float ShakeSeconds = .2f;
    const float EffectSeconds = 1.5f;
    const float HintSeconds = 5;

    /// <summary>How many bottles before the energy is used up the player is warned.</summary>
    const int BottlesBeforeCollapse = 5;

    readonly string bottlePath;
    readonly FizzSceneView scene;
    readonly Label bottlesLabel = CreateValueLabel();
    readonly Label timeLabel = CreateValueLabel();
    readonly Label billLabel = CreateValueLabel();
    readonly Flow effectChips = new(Gap.Tight);
    readonly Label hintLabel = new("", TextStyle.Body.Strong);
    readonly Element hintCard;
    readonly FizzPadButton leftButton;
    readonly FizzPadButton rightButton;
    readonly FizzPadButton grabButton;

    /// <summary>The daily costs that were charged because the round ended after midnight.</summary>
    long midnightCosts;

    public FizzOrder Order { get; }

    /// <summary>Called when the game has closed.</summary>
    public Action<FizzResult>? Ended { get; init; }

    protected override string? LeaveWarning => Order.Result != null
        ? null
        : string.Format(Game.Text(Txt.LeaveWarning), Life.Fizz.AmountDue(Order), DurationText.Hours(Game, Order.Drink.costTime));

    protected override bool HasSeenRules => Game.PlayerData.DrinkPlayed;

    FizzRound Round => Order.Round;

    /// <param name="bottlePath">The art path of the drink.</param>
    public DrinkGame(GameStage game, FizzOrder order, string bottlePath) : base(game, Txt.Title)
    {
        Order = order;
        this.bottlePath = bottlePath;
        scene = Field.AddChild(new FizzSceneView(game, bottlePath));

        leftButton = new("left", game.Text(Txt.LeanLeft), "← / A", Theme.Info, () => Push(Left)) { Name = "fizz.left" };
        grabButton = new("hand", game.Text(Txt.Grab), game.Text(Txt.SpaceKey), Theme.Main, Grab) { Name = "fizz.grab" };
        rightButton = new("right", game.Text(Txt.LeanRight), "→ / D", Theme.Info, () => Push(Right)) { Name = "fizz.right" };
        var buttons = new Row(Gap.Inner) { leftButton, grabButton, rightButton };
        Field.Add(buttons.Dock(Alignment.Center, Alignment.End).Margin(Gap.Wide));
        Field.Add(new VitalsView(game, energyOnly: true, addsPressure: true).Dock(Alignment.End, Alignment.End).Margin(Gap.Edge));

        LeftColumn.Add(new Column(Gap.Tiny)
        {
            new Label(Life.Services.GetServiceName(order.Drink), TextStyle.Lead),
            CreateValueRow(Txt.Bottles, bottlesLabel),
            CreateValueRow(Txt.Bill, billLabel),
            CreateValueRow(Txt.Time, timeLabel),
        }.WithSurface(Surfaces.Card, (Gap.Edge, Gap.Block)));
        LeftColumn.Add(effectChips);

        hintCard = new Column { hintLabel }.WithSurface(Surfaces.Warm, Gap.Edge);
        RightColumn.Add(hintCard);
        ShowHint(Txt.StartHint);
        ShowValues();
    }

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        if (Round.IsRunning) Start();
    }

    protected override MiniGameHelp CreateHelp()
    {
        var rules = string.Join('\n', Txt.Rules.Select(id => Game.Text(id)));
        return new MiniGameHelp(new FizzExampleView(Game, bottlePath), rules, "hand", "target", "warn");
    }

    protected override void MarkRulesSeen() => Life.Fizz.MarkRulesSeen();

    protected override void Settle()
    {
        var result = Life.Fizz.Settle(Order);
        Ended?.Invoke(result);
    }

    protected override bool OnKey(KeyPress key)
    {
        var button = key.Key switch
        {
            Key.Left or Key.A => leftButton,
            Key.Right or Key.D => rightButton,
            Key.Space or Key.Up or Key.W => grabButton,
            _ => null,
        };
        if (button == null) return base.OnKey(key);
        if (!key.Repeated) button.PressByKey();
        return true;
    }

    static Label CreateValueLabel() => new("", TextStyle.Head);

    Row CreateValueRow(int nameTextId, Label value) =>
        new(Gap.Inner) { new Label(Game.Text(nameTextId), TextStyle.Body, Theme.Soft).Grow(), value };

    void Push(int direction)
    {
        if (!Round.IsRunning) return;
        Round.Push(direction);
        Game.Sound.Play(Sfx.WheelPeg, pitch: 1 + direction * .1);
    }

    void Grab()
    {
        if (Round.Phase == FizzPhase.Fallen) return;
        var isStart = Round.Phase == FizzPhase.Ready;
        if (Life.Fizz.Grab(Order) is { } effect) ShowCatch(effect);
        else if (isStart) Start();
        else ShowMiss();
        if (!Round.IsRunning) EndRound();
    }

    void Start()
    {
        ShowHint(Txt.GrabHint);
        After(HintSeconds, () => hintCard.Visible = false).Named(nameof(HintSeconds));
        Game.Sound.Play(Sfx.Start);
        StartSteps(FizzRound.StepsPerSecond, Step);
    }

    void Step()
    {
        scene.Show(Round, Round.Step());
        ShowValues();
        if (!Round.IsRunning) EndRound();
    }

    void ShowHint(int textId)
    {
        hintLabel.Text = Game.Text(textId);
        hintCard.Visible = true;
        if (OnStage) hintCard.Pop(.08f);
    }

    void ShowCatch(StatChange effect)
    {
        scene.ShowCatch();
        ShowValues();
        bottlesLabel.Pop();
        if (Order.Drink.press < 0 && Game.PlayerData.press <= Life.MinPressure) ShowWarning(Txt.NoReliefHint);
        if (Game.PlayerData.energy <= -Order.Drink.energy * BottlesBeforeCollapse) ShowWarning(Txt.EnergyHint);
        effectChips.Clear();
        foreach (var chip in ChipsOf(effect))
        {
            effectChips.Add(chip);
            chip.After(EffectSeconds, () => chip.FadeTo(0, .25f).Then(chip.Remove));
        }
        effectChips.Pop(.04f);
    }

    /// <summary>Shows a hint that stays.</summary>
    void ShowWarning(int textId)
    {
        StopMotions(nameof(HintSeconds));
        ShowHint(textId);
    }

    void ShowMiss()
    {
        scene.ShowMiss();
        Game.Sound.Play(Sfx.Miss);
    }

    void ShowValues()
    {
        bottlesLabel.Text = $"{Round.Bottles}";
        billLabel.Text = $"{Order.Bill:N0}";
        timeLabel.Text = string.Format(Game.Text(Txt.Seconds), Round.Seconds);
    }

    IEnumerable<Chip> ChipsOf(StatChange effect) =>
        EffectCaption.OfResult(Game, effect).Select(caption => caption.ToChip());

    void EndRound()
    {
        StopSteps();
        var cash = Game.PlayerData.money;
        var result = Life.Fizz.Settle(Order);
        midnightCosts = cash - result.Paid - Game.PlayerData.money;
        // A player without energy blacks out, which has its own screen.
        if (Game.PlayerData.energy <= 0)
        {
            Close();
            return;
        }
        scene.ShowFall().Then(() =>
        {
            Game.Sound.Play(Sfx.Hit);
            scene.Tremble(seconds: ShakeSeconds).Then(() => ShowResult(CreateResultPanel(result)));
        });
    }

    MiniGameResultPanel CreateResultPanel(FizzResult result)
    {
        var titleTextId = Round.Bottles > 0 ? Txt.ResultTitle : Txt.NoBottleTitle;
        var panel = new MiniGameResultPanel(isWon: Round.Bottles > 0, "soda", Game.Text(titleTextId), isBesideBoard: true);
        if (Round.Bottles > 0) panel.AddNote(string.Format(Game.Text(Txt.Rank), result.Rank));
        panel.Add(new Column(Gap.Tiny)
        {
            CreateResultRow(Txt.Bottles, $"{Round.Bottles}"),
            CreateResultRow(Txt.Accuracy, $"{Round.Accuracy}%"),
            CreateResultRow(Txt.Time, timeLabel.Text),
            CreateResultRow(Txt.Paid, $"{result.Paid:N0}"),
        }.WithSurface(Surfaces.Warm, (Gap.Edge, Gap.Block)));

        panel.Add(new Flow(Gap.Tight).WithChildren(
        [
            DurationText.HoursChip(Game, Order.Drink.costTime),
            .. ChipsOf(Order.Effect),
            result.HostCloseness is { } closeness ? ClosenessChip.Of(Game, closeness) : null,
        ]));
        if (Order.BottlesWithoutRelief is > 0 and var wasted)
            panel.AddNote(string.Format(Game.Text(wasted == 1 ? Txt.BottleWithoutRelief : Txt.BottlesWithoutRelief), wasted));
        if (midnightCosts > 0) panel.AddNote(string.Format(Game.Text(Txt.MidnightCosts), $"{midnightCosts:#,0}"));
        panel.AddChoice(new Button(Game.Text(Txt.BackToBar)) { Name = "fizz.done", Pressed = Close });
        return panel;

        Row CreateResultRow(int nameTextId, string value) => CreateValueRow(nameTextId, new Label(value, TextStyle.Head));
    }

    static class Txt
    {
        public const int StartHint = 11306;
        public const int Bottles = 11307;
        public const int Accuracy = 11308;
        public const int Rank = 11309;
        public const int Title = 735580;
        public const int LeanLeft = 735582;
        public const int LeanRight = 735583;
        public const int Grab = 735584;
        public const int SpaceKey = 735585;
        public const int Bill = 735586;
        public const int Time = 735587;
        public const int Seconds = 735588;
        public const int Paid = 735589;
        public const int LeaveWarning = 735590;
        public const int ResultTitle = 735591;
        public const int NoBottleTitle = 735592;
        public const int BackToBar = 735593;
        public const int MidnightCosts = 737200;
        public const int GrabHint = 739600;
        public const int NoReliefHint = 739601;
        public const int BottlesWithoutRelief = 739602;
        public const int BottleWithoutRelief = 739604;
        public const int EnergyHint = 739606;

        public static readonly int[] Rules = [220010, 220009, 220011];
    }
}
