using LanternStreet.Game.Career.Work;
using LanternStreet.Game.Street;
using LanternStreet.Game.Street.Hud;
using LanternStreet.Game.Street.Map;

namespace LanternStreet.Game.Shopping.Tasks;

/// <summary>
/// The current guided task, in a corner of the screen. It shows the reward and a button that leads to the task's building, or when that
/// opens, or how many coins are missing. When the task is done, a button claims the reward. Another button puts the task off, so that the
/// next one is shown. A buyer in the newspaper who is sure to pay well goes before an open task.
/// </summary>
public sealed class TaskFollowPanel : Row
{
    /// <summary>The <see cref="TaskFollow.senceId"/> of tasks that are done in the match-3 game.</summary>
    const int Match3 = -2;

    // Not higher than the dock, so that nobody's legs are hidden at home. Only beside a very long dock some descriptions need more.
    const float CardHeight = 108;
    const float ActionWidth = 236;
    const float LaterWidth = 92;
    const float ClaimWidth = 100;
    const float FareHeight = 24;

    /// <summary>Two lines.</summary>
    const float NoteHeight = 56;

    const float IconSize = 32;

    /// <summary>A card that is narrower, beside a very long dock, has no room for a long word between the icon and the reward.</summary>
    const float NarrowWidth = 560;

    /// <summary>A press that was meant for the last card must not put off the next task, or send the player across town.</summary>
    const double SecondsToNotice = 1;

    const double TipSeconds = 4;

    static readonly SKColor DescriptionColor = Colors.Rgb(0xd9d0f5);

    readonly GameStage game;
    (Errand? Errand, int PlaceId, string? Obstacle, bool IsNarrow) shown;

    public TaskFollowPanel(GameStage game) : base(Gap.Inner)
    {
        this.game = game;
        MinHeight = CardHeight;
        Padding = (Gap.Block, Gap.Tight);
        Surface = Surfaces.Dark;
        BitmapCacheMargin = Gap.Edge;
        Visible = false;
    }

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        game.Shell.RefreshRequested += Refresh;
        game.DataManager.changeTimeEvent += Refresh;
        game.DataManager.changePlayerEvent += Refresh;
        game.Popups.PopupClosed += Refresh; // the backpack may have room again
        Refresh();
    }

    protected override void OnExitStage()
    {
        game.Shell.RefreshRequested -= Refresh;
        game.DataManager.changeTimeEvent -= Refresh;
        game.DataManager.changePlayerEvent -= Refresh;
        game.Popups.PopupClosed -= Refresh;
    }

    bool IsNarrow => FixedWidth < NarrowWidth;

    protected override void Update(float seconds)
    {
        if (IsNarrow != shown.IsNarrow) Refresh();
    }

    /// <summary>The guided task, or before it a sale to a buyer who is sure to pay well, as long as the player can still get to the newspaper.</summary>
    Errand? CreateErrand()
    {
        var (life, data) = (game.DataManager, game.GameData);
        var task = life.TaskRewards.GuidedTask;
        if (task is not (_, true) && life.Newspaper is { HasBuyer: true, SureOffer: > 0 and var offer })
            return new Errand("news", game.Text(Txt.SellInvestment), game.Text(Txt.SellToday), offer, PlaceId.Home);
        if (task is not var (row, isDone)) return null;
        var description = !isDone && life.TaskRewards.FirstStepOf(row) is { } step ? game.Text(step) : data.Pick(row.des, row.des_cht, row.des_eng);
        var name = data.Pick(row.name, row.name_cht, row.name_eng);
        return new Errand(row.icon, name, description, row.reward, life.TaskRewards.DestinationOf(row), isDone, life.GuidedTasks.CanPutOff);
    }

    void Refresh()
    {
        var next = CreateErrand();
        var placeId = next?.PlaceId ?? 0;
        // The dock's main button leads to work anyway, and home at bedtime.
        if (placeId == TaskRewardRules.Workplace || (placeId == PlaceId.Home && game.DataManager.Sleep.IsBedtime)) placeId = 0;
        var obstacle = placeId > 0 ? ObstacleAt(placeId) : null;
        if ((next, placeId, obstacle, IsNarrow) == shown) return;
        shown = (next, placeId, obstacle, IsNarrow);
        Clear();
        Visible = next != null;
        if (next is not { } errand) return;
        // At the other end than the next task's "go" button.
        if (errand.IsDone) Add(ClaimButton().FixedWidth(ClaimWidth));
        Element? action = errand.IsDone ? null : obstacle != null ? ObstacleNote(obstacle) : GoButton(placeId);
        var reward = new Row(Gap.Tight)
        {
            new Icon("coin", 24, Theme.Gold),
            new Label($"+{errand.Reward:#,0}", TextStyle.Body.Strong, SKColors.White),
        };
        var hasRewardBelow = IsNarrow && (errand.IsDone || action != null);
        Add(new Column
        {
            new Row(Gap.Tight)
            {
                new IconTile(errand.Icon, IconSize, Theme.Main, round: true),
                new Label(errand.Name, TextStyle.Body.Strong, SKColors.White).ShrinkToFit().Grow(),
                hasRewardBelow ? null : reward,
            },
            hasRewardBelow ? reward : null,
            new Label(errand.Description, TextStyle.Note, DescriptionColor),
        }.Grow());
        var leadsToPlace = action is Button && placeId != Match3;
        if (action != null || errand.CanPutOff) Add(CreateActions(action, errand.CanPutOff, leadsToPlace ? FareTo(placeId) : null));
        if (errand.IsDone) Pop(.08f);
    }

    /// <summary>
    /// Creates the buttons with the fare below them. Each keeps its place from task to task, except that the text gets the room of a
    /// missing action.
    /// </summary>
    Column CreateActions(Element? action, bool canPutOff, Element? fare) => new Column(Gap.Tiny)
    {
        new Row(Gap.Tight)
        {
            new Row { canPutOff ? LaterButton().Grow() : null }.FixedWidth(LaterWidth),
            action?.Grow(),
        }.FixedHeight(action is Label ? NoteHeight : Pressable.MinTargetSize),
        new ZStack { MinHeight = FareHeight }.WithChildren(fare),
    }.FixedWidth(action == null ? LaterWidth : ActionWidth);

    // A line is a little higher than the place for it.
    FareView FareTo(int placeId) =>
        new(game, () => MapNavigation.CostOf(game, placeId), isOnDark: true, hasTwoLines: true, leadsHome: placeId == PlaceId.Home) { Padding = new Padding(0, 0, 0, -2) };

    /// <summary>Why the way to the task would be in vain now: when the building opens, or how many coins are missing. Null if it would not.</summary>
    string? ObstacleAt(int placeId)
    {
        if (game.DataManager.Trips.IsTooEarlyFor(placeId))
            return string.Format(game.Text(Txt.OpensAt), game.GameData.AllSences.Find(placeId)!.OpeningTime);
        var missing = placeId == PlaceId.Home ? 0 : game.DataManager.TaskRewards.CoinsMissing;
        return missing > 0 ? string.Format(game.Text(SharedTxt.CoinsMissing), missing) : null;
    }

    static Label ObstacleNote(string obstacle) => new Label(obstacle, TextStyle.Tiny, SKColors.White).Centered();

    /// <summary>Null if the task leads nowhere, or if the player is there already.</summary>
    Button? GoButton(int placeId)
    {
        if (placeId is not (> 0 or Match3) || placeId == game.DataManager.senceNow.id) return null;
        return new Button(game.Text(placeId == PlaceId.Home ? SharedTxt.GoHome : StreetTxt.GoThere), small: true)
        {
            Name = "follow.go",
            Kind = ButtonKind.Secondary,
            IsCostly = true,
            SettleSeconds = SecondsToNotice,
            Pressed = () => DoLogic(placeId),
        };
    }

    Button LaterButton() => new(game.Text(Txt.Later), small: true)
    {
        Name = "follow.later",
        Kind = ButtonKind.Secondary,
        SettleSeconds = SecondsToNotice,
        IsCostly = true,
        Pressed = PutOff,
    };

    /// <summary>Puts the task off, and says that it comes back.</summary>
    void PutOff()
    {
        if (shown.Errand is not { } errand) return;
        game.DataManager.GuidedTasks.PutOff();
        game.GlobalTip.showTips(string.Format(game.Text(Txt.PutOff), errand.Name), TipSeconds);
    }

    Button ClaimButton()
    {
        var claim = new Button(game.Text(SharedTxt.Claim), small: true)
        {
            Name = "follow.claim",
            Kind = ButtonKind.Good,
            IsDefaultFocus = true,
            Pressed = ReadyGetRewardLogic,
        };
        claim.Pulse(.05f);
        return claim;
    }

    /// <summary>Claims the reward. The next task then appears through <see cref="Refresh"/>.</summary>
    void ReadyGetRewardLogic()
    {
        this.Burst(ParticleStyle.Stars, 14);
        game.Sound.Play(Sfx.Cash);

        // The keys go on with the next reward, if there is one, and not with another button of the next task.
        game.MoveFocus(null);
        game.DataManager.TaskRewards.ClaimGuidedTask();
        game.DataManager.FirstEvening.PointAtShop();
    }

    /// <summary>Leads the player to the building or the game of the task.</summary>
    void DoLogic(int placeId)
    {
        if (placeId == Match3) game.Views.OfferMatch3();
        else if (game.DataManager.Work.IsShortenedBy(placeId, MapNavigation.CostOf(game, placeId))) AskAboutShift(placeId);
        else MapNavigation.GoTo(game, placeId, toWork: placeId == PlaceId.JobMarket);
    }

    /// <summary>Lets the player choose between the task and today's shift, of which the task would take a part.</summary>
    void AskAboutShift(int placeId)
    {
        var job = game.PlayerData.job!;
        var warning = string.Format(game.Text(Txt.ShiftIsShortened), $"{job.StartWorkHour}:00–{job.EndWorkHour}:00");
        var goButton = new Button(game.Text(StreetTxt.GoThere))
        {
            Name = "follow.go.anyway",
            Kind = ButtonKind.Secondary,
            Pressed = () => MapNavigation.GoTo(game, placeId),
        };
        var workButton = new Button(ToWork.JobCaption(game)) { Icon = "bike", Pressed = () => ToWork.GoToJob(game) };
        var cancelButton = new Button(game.Text(SharedTxt.NotNow)) { Kind = ButtonKind.Secondary };
        var cost = TripCostChips.Create(game, placeId);
        new ConfirmDialog("case", Theme.Main, game.Text(Txt.WorkFirst), warning, cost, cancelButton, goButton, workButton).Open(game);
    }

    /// <summary>What the card shows. A task that is done leads nowhere.</summary>
    sealed record Errand(
        string Icon, string Name, string Description, long Reward, int PlaceId, bool IsDone = false, bool CanPutOff = false);

    static class Txt
    {
        public const int WorkFirst = 749500;
        public const int ShiftIsShortened = 749501;
        public const int OpensAt = 749504;
        public const int Later = 749505;
        public const int PutOff = 749506;
        public const int SellInvestment = 749828;
        public const int SellToday = 749829;
    }
}
