using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Shell.Clips;
using LanternStreet.Game.Shell.Games;
using LanternStreet.Game.Shell.Readouts;
using LanternStreet.Game.Shell.Venues;

namespace LanternStreet.Game.Shopping.Stall;

/// <summary>Selling at the night stall: the player stops two rings of lights, which decide what the customers buy.</summary>
public sealed class StallGame : MiniGameScreen, IToastArea
{
    const float RingSize = 800;
    const float ExampleRingSize = 420;
    const float RingControlsWidth = 270;
    const float NoticeLeft = 800;
    const float NoticeTop = 204;
    const float NoticeWidth = 470;
    const float ToastTop = 160;
    const float LegendWidth = 800;
    const int LegendColumns = 3;

    /// <summary>How long the ring has no button after a stop, so that a second click does not start the next round.</summary>
    const float ResultSeconds = .5f;

    readonly StallSession session;
    readonly RoomView room;
    readonly StallView stall;
    readonly StallLanterns lanterns;
    readonly RainOverlay rain = new();
    readonly Column ringControls = new(Gap.Tight);
    readonly Column notice = new(Gap.Inner) { Visible = false };
    readonly Label takingsLabel = new("", TextStyle.Lead, SKColors.White);

    /// <summary>Called when the player has packed up.</summary>
    public Action? Ended { get; init; }

    public DoubleLampRing Ring => lanterns.Ring;

    /// <summary>Beside the result of a round.</summary>
    public SKRect? ToastArea => new(NoticeLeft + NoticeWidth + Gap.Edge, ToastTop, Width, Height);

    protected override string? LeaveWarning => session.IsRaining ? Game.Text(Txt.LeaveInRain) : null;

    protected override (int Button, int Question) LeaveTextIds => (Txt.PackUp, Txt.PackUpNow);

    public StallGame(GameStage game, StallSession session) : base(game, Txt.Title)
    {
        this.session = session;
        var player = game.PlayerData;
        room = Field.AddChild(new RoomView("stall", game, Daylight.LightOf(player), Daylight.SeasonOf(player)));
        stall = room.AddChild(new StallView(game, room, session));
        lanterns = new StallLanterns(Life, session, RingSize);
        Ring.Center.Add(ringControls.FixedWidth(RingControlsWidth).Dock(Alignment.Center, Alignment.Center));
        Field.Add(rain);
        Field.Add(Ring.Dock(Alignment.Start, Alignment.End).Margin(Gap.Edge));
        Field.Add(CreateLegend().FixedWidth(LegendWidth).Dock(Alignment.Center, Alignment.Start).Margin(Gap.Edge));
        notice.WithSurface(Surfaces.Card, Gap.Edge).FixedWidth(NoticeWidth);
        Field.Add(notice.Dock(Alignment.Start, Alignment.Start).Margin(new Padding(NoticeLeft, NoticeTop, 0, 0)));

        LeftColumn.Add(new Row(Gap.Tight) { new Icon("coin", 32, Theme.Gold), takingsLabel }
            .WithSurface(Surfaces.Dark, (Gap.Block, Gap.Tight)).AlignSelf(Alignment.Start));
        LeftColumn.Add(new Row(Gap.Inner) { new ClockPill(game), new VitalsView(game, energyOnly: true) });
        ShowGoodsAndTakings();
        ShowNextRound();
    }

    public void OnClickStartFun()
    {
        if (!session.StartSpin()) return;
        notice.Visible = false;
        Game.Sound.Play(Sfx.Start);
        ShowRingControls(RingText(Game.Text(Txt.GetReady)));
        stall.CallCustomers();
        Ring.Start(StallRing.SpeedAt(session.priceTimes), ShowStopButton);
    }

    /// <summary>Stops the lights on two cells, and shows what the rules make of them.</summary>
    public void StopAt(int yellow, int blue)
    {
        if (session.stopLogic(yellow, blue) is not { } result) return;
        Ring.StopAt(yellow, blue);
        ShowRingControls();
        room.FollowDaylight();
        stall.ShowResult(result);
        ShowGoodsAndTakings();
        ShowNotice(result.Outcome, Describe(result));
        if (session.IsRaining)
        {
            OfferRescue();
            return;
        }
        Game.Sound.Play(result.Coins > 0 ? Sfx.Cash : Sfx.Oh);
        if (result.Outcome == StallOutcome.Everything) room.Shower(ParticleStyle.Confetti);
        After(ResultSeconds, ShowNextRound);
    }

    /// <summary>Packs up. After at least one round, the evening's summary comes first.</summary>
    public override void AskToLeave()
    {
        if (session.RoundsPlayed == 0 || session.IsRaining) base.AskToLeave();
        else ShowResult(StallSummary.Create(Game, session, Close));
    }

    protected override MiniGameHelp CreateHelp()
    {
        var ring = new StallLanterns(Life, session, ExampleRingSize).Ring;
        ring.Run(PlayExample(ring));
        var example = new Node { Width = ExampleRingSize, Height = ExampleRingSize };
        example.Add(ring);
        return new MiniGameHelp(example, Game.Text(Txt.Rules), "hand", "star", "crown", "rain");
    }

    protected override void Settle()
    {
        session.delAllLogic();
        Ended?.Invoke();
    }

    protected override bool OnKey(KeyPress key)
    {
        // A round costs time and energy, so that a second Space does not start the next one.
        if (key is not { Key: Key.Space, Repeated: false } || !Ring.CanStop) return base.OnKey(key);
        stopDraw();
        return true;
    }

    static IEnumerable<Wait> PlayExample(DoubleLampRing ring)
    {
        while (true)
        {
            yield return .5f;
            ring.Start(StallRing.SpeedAt(StallRules.LowestPriceTimes));
            yield return 2.5f;
            ring.StopAt(1, StallRing.SellAllPairs[1]);
            yield return 2f;
        }
    }

    void ShowStopButton() => ShowRingControls(
        RingText(Game.Text(session.priceTimes <= StallRing.HighestSlowPrice ? Txt.WaitForStar : Txt.HopeForStar)),
        new Button(Game.Text(Txt.Stop)) { Name = "stall.stop", Large = true, ActsOnPress = true, Pressed = stopDraw });

    void stopDraw()
    {
        if (Ring.CanStop) StopAt(Ring.LitCells.Outer, Ring.LitCells.Inner);
    }

    void ShowNextRound()
    {
        // Without energy there is no other round: the player falls asleep once the stall is packed up.
        if (Game.PlayerData.energy <= 0)
        {
            ShowRingControls(RingButton("stall.finish", Txt.PackUp, AskToLeave));
            return;
        }
        var refusal = session.RefusalOfSpin();
        if (refusal != null)
        {
            ShowRingControls(RingText(Game.Text(refusal)), RingButton("stall.finish", Txt.PackUp, AskToLeave));
            return;
        }
        var energyCost = StallSession.EnergyPerRound + Life.Hospital.EnergyDrainIn(StallSession.HoursPerRound);
        var energy = EffectCaption.ForVitals(Game, -energyCost, 0, 0).Single();
        var cost = $"{Game.Text(StallTxt.EachRound)}\n{DurationText.Hours(Game, StallSession.HoursPerRound)} · {energy.Text}";
        ShowRingControls(
            RingText(string.Format(Game.Text(Txt.RoundsLeft), session.RoundsLeft)),
            RingButton("stall.start", SharedTxt.Start, OnClickStartFun, isCostly: true),
            new Label(cost, TextStyle.Note, SKColors.White).Centered());
    }

    void OfferRescue()
    {
        room.StartRain();
        rain.IsRaining = true;
        Game.Sound.Play(Sfx.Wrong);
        notice.Add(ClipButton.Create(Game, Game.Text(Txt.KeepGoods), ReadyNoDellByVideo, ClipReward.StallGoods));
        notice.Add(new Button(string.Format(Game.Text(Txt.GiveUpGoods), $"{session.StockCost:#,0}"), small: true)
        {
            Name = "stall.discard",
            Kind = ButtonKind.Secondary,
            IsCostly = true,
            Pressed = () => EndRain(session.delAllLogic, Txt.GoodsLost),
        });
    }

    void ReadyNoDellByVideo() =>
        Game.ZumoVideo.LoadRewardAd(ClipReward.StallGoods, () => EndRain(session.SaveGoods, Txt.GoodsSaved));

    void EndRain(Action applyChoice, int noticeTextId)
    {
        applyChoice();
        room.FollowDaylight();
        rain.IsRaining = false;
        stall.ShowGoods();
        ShowGoodsAndTakings();
        ShowNotice(StallOutcome.Rain, Game.Text(noticeTextId));
        ShowNextRound();
    }

    string Describe(StallResult result)
    {
        var textId = result.Outcome switch
        {
            StallOutcome.OnePiece => Txt.SoldOne,
            StallOutcome.OneGood => Txt.SoldOut,
            StallOutcome.Everything => Txt.SoldEverything,
            StallOutcome.Rain => Txt.Cloudburst,
            _ => Txt.NoSale,
        };
        var name = result.Sales is [var first, ..] ? Life.GetPropName(first.GoodsId) : "";
        return string.Format(Game.Text(textId), name, $"{result.Coins:#,0}");
    }

    void ShowNotice(StallOutcome outcome, string text)
    {
        var (icon, color) = StallLanterns.StyleOf(outcome);
        notice.Clear();
        notice.Add(new Row(Gap.Block) { new IconTile(icon, 64, color), new Label(text, TextStyle.Body.Strong).Grow() });
        notice.Visible = true;
        notice.Pop(.08f);
    }

    void ShowGoodsAndTakings()
    {
        lanterns.ShowGoods();
        takingsLabel.Text = string.Format(Game.Text(Txt.Takings), $"{session.Takings:#,0}");
    }

    void ShowRingControls(params IEnumerable<Element> controls)
    {
        ringControls.Clear();
        ringControls.WithChildren(controls);
    }

    static Label RingText(string text) => new Label(text, TextStyle.Body.Strong, SKColors.White).Centered();

    Button RingButton(string name, int textId, Action pressed, bool isCostly = false) =>
        new(Game.Text(textId)) { Name = name, Large = true, IsCostly = isCostly, Pressed = pressed };

    Grid CreateLegend() => new Grid(LegendColumns, Gap.Tight)
    {
        LegendEntry(StallLanterns.StyleOf(StallOutcome.OnePiece), Txt.LegendOnePiece),
        LegendEntry(StallLanterns.StyleOf(StallOutcome.OneGood), Txt.LegendOneGood),
        LegendEntry(StallLanterns.StyleOf(StallOutcome.Everything), Txt.LegendEverything),
        LegendEntry((StallLanterns.EmptySlotIcon, Theme.Good), Txt.LegendEmptySlot),
        LegendEntry(("lantern", StallLanterns.Plain), Txt.LegendNoSale),
        LegendEntry(StallLanterns.StyleOf(StallOutcome.Rain), Txt.LegendRain),
    }.WithSurface(Surfaces.Dark, (Gap.Block, Gap.Inner));

    Row LegendEntry((string Icon, SKColor Color) style, int textId) => new(Gap.Tight)
    {
        new IconTile(style.Icon, 48, style.Color, round: true),
        new Label(Game.Text(textId), TextStyle.Note, SKColors.White).Grow(),
    };

    static class Txt
    {
        public const int Cloudburst = 11293;
        public const int Stop = 14182;
        public const int SoldOut = 15185;
        public const int NoSale = 15229;
        public const int Title = 746520;
        public const int Rules = 746521;
        public const int PackUp = 746522;
        public const int PackUpNow = 746523;
        public const int LeaveInRain = 746524;
        public const int GetReady = 746525;
        public const int RoundsLeft = 746526;
        public const int Takings = 746527;
        public const int SoldOne = 746528;
        public const int SoldEverything = 746529;
        public const int KeepGoods = 746530;
        public const int GiveUpGoods = 746531;
        public const int GoodsLost = 746532;
        public const int GoodsSaved = 746533;
        public const int LegendOnePiece = 746540;
        public const int LegendOneGood = 746541;
        public const int LegendEverything = 746542;
        public const int LegendRain = 746543;
        public const int WaitForStar = 749122;

        /// <summary>For lights that are too fast to aim.</summary>
        public const int HopeForStar = 749123;
        public const int LegendNoSale = 747702;
        public const int LegendEmptySlot = 747703;
    }
}
