using LanternStreet.Game.MiniGames;

namespace LanternStreet.Game.Life.Travel;

/// <summary>The event card of a trip. It is dealt face down, and shows the events of its chain one after the other.</summary>
public sealed class investCardBtn : Node
{
    const float CardWidth = 760;
    const float MaxCardHeight = 740;
    const float BackWidth = 264;
    const float BackHeight = 372;
    const float BackEdge = 8;
    const float TextHeight = 110;
    const float DealDelay = .3f;
    const float DealSeconds = .6f;
    const float HalfFlipSeconds = .3f;
    const float CloseSeconds = .25f;

    readonly GameStage game;
    readonly DestinationStyle style;
    readonly Pressable mBack = new() { Name = "travel.card", Surface = DrawBack, ClickSound = 0 };
    readonly Column mFront = new(Gap.Block) { Visible = false };
    bool isTurned;

    /// <summary>Called when the card starts to turn face up.</summary>
    public required Action Turned { get; init; }

    /// <summary>Called when the chain has ended and the card has gone.</summary>
    public required Action Closed { get; init; }

    TravelCardRules Cards => game.DataManager.TravelCards;

    internal investCardBtn(GameStage game, DestinationStyle style)
    {
        this.game = game;
        this.style = style;
        Width = CardWidth;
        Height = MaxCardHeight;
        mBack.Pressed = BackToFront;
        Add(mBack.FixedWidth(BackWidth).FixedHeight(BackHeight).Dock(Alignment.Center, Alignment.Center));
        Add(mFront.WithSurface(Surfaces.Sheet, Gap.Edge).FixedWidth(CardWidth).Dock(Alignment.Center, Alignment.Center));
    }

    /// <summary>Turns the card face up. Does nothing the second time.</summary>
    public void BackToFront()
    {
        if (isTurned) return;
        isTurned = true;
        mBack.Disabled = true;
        Turned();
        StopMotions(nameof(Deal));
        Scale = 1;
        game.Sound.Play(Sfx.StepStop);
        Run(Flip());
    }

    protected override void OnEnterStage() => Deal();

    // The white edge sets the dark card off from a landscape at night.
    static void DrawBack(SKCanvas canvas, Element back)
    {
        canvas.Shadow(0, 0, back.Width, back.Height, Corner.Panel, 12, .4f, 10);
        var edge = SKRect.Inflate(back.Bounds, BackEdge, BackEdge);
        canvas.Box(edge.Left, edge.Top, edge.Width, edge.Height, Theme.Paper, Corner.Panel + BackEdge);
        FlipCard.BackSurface(canvas, back);
    }

    void Deal()
    {
        Scale = 0;
        ScaleTo(1, DealSeconds, Ease.OutBack).Delay(DealDelay).Named(nameof(Deal));
        mBack.Swing(3, 3);
    }

    // Scaling the width imitates a rotation around the vertical axis.
    IEnumerable<Wait> Flip()
    {
        yield return Animate(HalfFlipSeconds, progress => ScaleX = 1 - progress, Ease.InQuad);
        mBack.Remove();
        InitEventData();
        yield return Animate(HalfFlipSeconds, progress => ScaleX = progress);
    }

    /// <summary>Shows the current event of the card.</summary>
    void InitEventData()
    {
        var text = new Label(game.Text(Cards.Event?.dialogueID ?? Txt.QuietDay), TextStyle.Lead).Centered();
        mFront.Clear();
        mFront.Add(new TravelCardPicture(game, style));
        mFront.Add(new Column { Justify = Alignment.Center, MinHeight = TextHeight }.WithChildren([text]));
        var alignment = Cards.Options.Count > 0 || Cards.MiniGame != null ? Alignment.Start : Alignment.Center;
        mFront.Add(new Row(Gap.Block).AlignChildren(alignment).WithChildren(CreateActions()));
        mFront.Visible = true;
    }

    IEnumerable<Element> CreateActions()
    {
        if (Cards.Options.Count > 0) return Cards.Options.Select(CreateOption);
        return Cards.MiniGame == null ? EndingActions() : MiniGameActions();
    }

    /// <summary>The button of an option, above a note that says what it gives, or that this is left to chance.</summary>
    Element CreateOption(int textId, int option)
    {
        var reward = Cards.RewardOfOption(option);
        var note = Cards.IsRandom(option) ? game.Text(Txt.LeftToChance) : game.DataManager.GetRewardDes(reward?.id ?? 0);
        var color = reward == null ? Theme.Soft : Theme.Good;
        return new Column(Gap.Tight)
        {
            OptionButton(textId, option),
            note == "" ? null : new Label(note, TextStyle.Note, color.ForText()).Centered(),
        }.Grow();
    }

    Button OptionButton(int textId, int option) => new(game.Text(textId))
    {
        Name = $"travel.option.{option}",
        Kind = ButtonKind.Secondary,
        IsCostly = true,
        IsDefaultFocus = true,
        Icon = Cards.IsRandom(option) ? "dice" : Cards.RewardOfOption(option) is { } reward ? RewardStyle.Of(reward).Icon : null,
        Pressed = () => Apply(() => Cards.Choose(option)),
    };

    IEnumerable<Element> EndingActions()
    {
        if (Cards.Reward is { } reward)
            yield return new Chip(game.DataManager.GetRewardDes(reward.id), Theme.Good, RewardStyle.Of(reward).Icon);
        yield return new Space();
        yield return new Button(game.Text(Cards.Reward == null ? SharedTxt.Continue : SharedTxt.Claim))
        {
            Name = "travel.close",
            Pressed = () => Apply(() => Cards.btnLogic(0)),
        };
    }

    IEnumerable<Element> MiniGameActions()
    {
        yield return new Button(game.Text(SharedTxt.NotNow))
        {
            Name = "travel.decline",
            Kind = ButtonKind.Secondary,
            Pressed = () => Apply(Cards.closeCardUI),
        }.Grow();
        var isDraw = Cards.MiniGame?.para1 == ConditionSubject.MiniGame.RotaryGame;
        var playButton = new Button(game.Text(isDraw ? Txt.SeePrizes : Txt.Play))
        {
            Name = "travel.play",
            Icon = isDraw ? "lantern" : "play",
            Pressed = isDraw ? OpenDraw : OpenMiniGame,
        };
        var isTooDear = isDraw && Cards.RefusalOfDraw() != null;
        var note = isTooDear ? string.Format(game.Text(Txt.TooFewDiamonds), game.PlayerData.Diamonds) : "";
        yield return new Column(Gap.Tight)
        {
            playButton,
            note == "" ? null : new Label(note, TextStyle.Note, Theme.Soft).Centered(),
        }.Grow();
    }

    void OpenDraw() => new RotaryGame(game, style) { endAction = ShowNextEvent }.Open(game);

    void OpenMiniGame()
    {
        if (Cards.MiniGame is not { } condition) return;
        game.GetMiniGame(condition.para1, (int)condition.para2, branch => Apply(() => Cards.btnLogic(branch)), style.Landscape);
    }

    /// <summary>Runs a rule that moves the card on, and shows the result.</summary>
    void Apply(Action rule)
    {
        var hadReward = Cards.Reward != null;
        rule();
        if (hadReward) game.Sound.Play(Sfx.TaskDone);
        ShowNextEvent();
    }

    void ShowNextEvent()
    {
        if (Cards.HasCard)
        {
            InitEventData();
            mFront.Pop(.04f);
            return;
        }
        foreach (var button in mFront.Subtree().OfType<Button>()) button.Disabled = true;
        ScaleTo(0, CloseSeconds, Ease.InQuad).Then(() =>
        {
            Remove();
            Closed();
        });
    }

    static class Txt
    {
        public const int QuietDay = 15113;
        public const int SeePrizes = 736014;
        public const int Play = 736018;
        public const int LeftToChance = 737400;
        public const int TooFewDiamonds = 739603;
    }
}
