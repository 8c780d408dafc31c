using LanternStreet.Core.MiniGames.Boxing;
using LanternStreet.Game.Shell.Clips;
using LanternStreet.Game.Shell.Games;
using LanternStreet.Game.Shell.Looks;
using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.MiniGames.Arcade.Boxing;

/// <summary>
/// A bout in the cellar ring. The arrow keys walk, and A and S punch with the left and the right hand; the mouse uses the pad. A
/// finished bout is booked before its result is shown.
/// </summary>
public sealed class BoxingGameBehaviour : MiniGameScreen
{
    const float SecondsBeforeResult = 1.6f;

    /// <summary>How long a short press on a punch key is remembered, in steps.</summary>
    const int TapSteps = 15;

    // Everything stands still for a few steps when a punch lands, which gives it weight.
    const int StepsHeldByHit = 5;
    const int StepsHeldByBlock = 3;

    readonly BoxingBout bout;
    readonly Action ended;
    readonly RingView ring;
    readonly RingScenery scenery;
    readonly BoxerCard playerCard;
    readonly BoxerCard opponentCard;
    readonly RoundBanner banner;
    readonly GamePadController pad = new() { Name = "boxing.pad" };
    readonly Element padColumn;
    bool hasEnded;
    int heldSteps;
    int leftTap;
    int rightTap;

    public BoxingMatch Match => bout.Match;

    /// <summary>Whether the bout stands still, for a picture of one moment.</summary>
    public bool IsPaused { get; init; }

    /// <param name="game">The stage.</param>
    /// <param name="bout">The bout to fight.</param>
    /// <param name="ended">Called once, when the player has left the ring.</param>
    public BoxingGameBehaviour(GameStage game, BoxingBout bout, Action ended) : base(game, Txt.Title)
    {
        this.bout = bout;
        this.ended = ended;
        var player = PlayerAppearance.Of(game.PlayerData);
        var opponent = OpponentAppearance.Of(bout.Boxer);

        scenery = Field.AddChild(new RingScenery(helper: bout.Match.Socks == null ? null : opponent));
        ring = Field.AddChild(new RingView(Match, new BoxerLook(player), new BoxerLook(opponent)));
        Field.Add(new RingRopes(areNear: true));
        banner = Field.AddChild(new RoundBanner(game.Text(Txt.Versus), string.Format(game.Text(Txt.Round), 1)));

        playerCard = LeftColumn.AddChild(new BoxerCard(Match.Player, player, game.PlayerData.name, Theme.BrightInfo));
        opponentCard = RightColumn.AddChild(new BoxerCard(Match.Opponent, opponent, Life.GetBoxerName(bout.Boxer), Theme.BrightBad));
        padColumn = new Column(Gap.Tight)
        {
            pad,
            new Label(game.Text(Txt.LeftTip), TextStyle.Note, SKColors.White),
            new Label(game.Text(Txt.RightTip), TextStyle.Note, SKColors.White),
        }.WithSurface(Surfaces.Dark, Gap.Block);
        Field.Add(padColumn.FixedWidth(ColumnWidth).Dock(Alignment.End, Alignment.End).Margin(Gap.Edge));
        StartSteps(BoxingMatch.StepsPerSecond, Step);
    }

    protected override string? LeaveWarning => Match.IsOver ? null : Game.Text(Txt.LeaveWarning);

    protected override MiniGameHelp CreateHelp() =>
        new(new BoxingExampleView(Game), Game.Text(Txt.Rules), "glove", "eye", "shield");

    protected override void Settle()
    {
        Life.Boxing.Settle(bout);
        ended();
    }

    // The ring has no music, so that the punches are heard.
    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        Game.Sound.StopMusic();
    }

    protected override void OnExitStage()
    {
        base.OnExitStage();
        Game.PlayStreetMusic();
    }

    protected override bool OnKey(KeyPress key)
    {
        if (key is { Key: Key.A, Repeated: false }) leftTap = TapSteps;
        if (key is { Key: Key.S, Repeated: false }) rightTap = TapSteps;
        // Handled here, the arrow keys do not move the focus from button to button.
        return key.Key is Key.A or Key.S or Key.Left or Key.Right or Key.Up or Key.Down || base.OnKey(key);
    }

    void Step()
    {
        if (IsPaused) return;
        if (heldSteps > 0)
        {
            heldSteps--;
            return;
        }
        foreach (var happened in Match.Step(ReadInput())) Show(happened);
        playerCard.ShowHealth();
        opponentCard.ShowHealth();
        scenery.Excitement = Match.IsOver ? 1 : Match.Crowd.RelativeMeasure;
        banner.Show(Match.State);
        if (Match.IsOver && !hasEnded) EndBout();
    }

    FighterInput ReadInput()
    {
        var touch = pad.Input;
        var horizontal = Axis(Key.Right, Key.Left);
        var vertical = Axis(Key.Up, Key.Down);
        var input = new FighterInput(
            horizontal == 0 ? touch.AxisH : horizontal,
            vertical == 0 ? touch.AxisV : vertical,
            touch.PunchesLeft || Stage.IsHeld(Key.A) || leftTap > 0,
            touch.PunchesRight || Stage.IsHeld(Key.S) || rightTap > 0);
        pad.ShownInput = input;
        leftTap = Match.Player.IsCharging ? 0 : leftTap - 1;
        rightTap = Match.Player.IsCharging ? 0 : rightTap - 1;
        return input;

        int Axis(Key positive, Key negative) => (Stage.IsHeld(positive) ? 1 : 0) - (Stage.IsHeld(negative) ? 1 : 0);
    }

    void Show(BoxingEvent happened)
    {
        ring.Show(happened);
        switch (happened.Kind)
        {
            case BoxingEventKind.Swing:
                PlayOneOf(Sfx.BoxerSwing1, Sfx.BoxerSwing2);
                break;
            case BoxingEventKind.Hit:
                heldSteps = StepsHeldByHit;
                // Shaking the whole picture is expensive, so it is kept for the player's own pain.
                if (happened.Fighter == Match.Player) Field.Tremble(12, .25f);
                else ring.Tremble(8, .2f);
                PlayOneOf(Sfx.BoxerHit1, Sfx.BoxerHit2, Sfx.BoxerHit3);
                break;
            case BoxingEventKind.Block:
                heldSteps = StepsHeldByBlock;
                PlayOneOf(Sfx.BoxerBlock1, Sfx.BoxerBlock2);
                break;
            case BoxingEventKind.Throw:
                Stage.Sound.Play(Sfx.Stripes);
                scenery.ShowThrow();
                break;
            case BoxingEventKind.Groggy:
                Stage.Sound.Play(Sfx.BoxerGroggy);
                Stage.Sound.Play(happened.Fighter == Match.Player ? Sfx.Oh : Sfx.Wow);
                break;
            case BoxingEventKind.KnockOut:
                Stage.Sound.Play(Sfx.Gong);
                Field.Tremble(16, .4f);
                break;
        }
    }

    void PlayOneOf(params ReadOnlySpan<string> sounds) =>
        Stage.Sound.Play(sounds[Game.Random.Next(sounds.Length)], pitch: .9 + .3 * Game.Random.NextDouble());

    void EndBout()
    {
        hasEnded = true;
        Life.Boxing.Settle(bout);
        After(SecondsBeforeResult, () =>
        {
            padColumn.Visible = false;
            ShowResult(CreateResult());
        });
    }

    MiniGameResultPanel CreateResult()
    {
        var isWon = Match.IsWon;
        var title = string.Format(Game.Text(isWon ? Txt.Won : Txt.Lost), Life.GetBoxerName(bout.Boxer));
        var panel = new MiniGameResultPanel(isWon, "glove", title, isBesideBoard: true);
        panel.AddNote($"{Game.Text(Txt.Points)} {Game.PlayerData.boxingPoints}");
        panel.Add(new Flow(Gap.Tight).WithChildren(
        [
            .. EffectCaption.ForChange(Game, Txt.Points, bout.Points, "medal").Select(caption => caption.ToChip()),
            .. CaptionsOf(bout.Effect).Select(caption => caption.ToChip()),
            DurationText.HoursChip(Game, bout.Boxer.costTime),
        ]));
        if (!isWon) panel.AddNote(string.Format(Game.Text(Txt.HowToImprove), GymRules.StaminaPerKungFuLesson, GymRules.PunchPerKungFuLesson));
        // The clip comes first, because the buttons of the pad were lower.
        if (isWon && !bout.IsDoubled)
        {
            var reward = ClipButton.RewardTimes(Game, 2);
            panel.AddChoice(ClipButton.Create(Game, reward, () => WatchClip(panel), ClipReward.Bout), closes: false);
        }
        panel.AddChoice(new Button(Game.Text(SharedTxt.Continue)) { Name = "boxing.done", Pressed = Close });
        return panel;
    }

    IEnumerable<EffectCaption> CaptionsOf(StatChange effect) =>
    [
        .. EffectCaption.ForChange(Game, SharedTxt.Money, effect.Money, "coin"),
        .. EffectCaption.OfResult(Game, effect),
    ];

    void WatchClip(MiniGameResultPanel panel) => Game.ZumoVideo.LoadRewardAd(ClipReward.Bout, () =>
    {
        Life.Boxing.Double(bout);
        panel.Close();
        ShowResult(CreateResult());
    });

    static class Txt
    {
        public const int Points = 11476;
        public const int LeftTip = 220013;
        public const int RightTip = 220014;
        public const int Title = 778000;
        public const int Rules = 778001;
        public const int Versus = 778002;
        public const int Round = 778003;
        public const int LeaveWarning = 778004;
        public const int Won = 778005;
        public const int Lost = 778006;

        /// <summary>{0} is the stamina, {1} the punch that a lesson adds.</summary>
        public const int HowToImprove = 779607;
    }
}
