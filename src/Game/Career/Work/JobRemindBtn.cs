using LanternStreet.Game.Shell.Readouts;
using LanternStreet.Game.Street.Hud;
using LanternStreet.Game.Street.Map;

namespace LanternStreet.Game.Career.Work;

/// <summary>
/// The ways that the dock offers: to work, to a doctor, and home. Each is visible only when it is useful. The way home is a small
/// button while there is still work to go to. It stands at the right end, so that it keeps its place whatever is beside it.
/// </summary>
sealed class JobRemindBtn : Row
{
    const double TipSeconds = 2;

    /// <summary>Lower than usual, so that the ring of the keyboard focus leaves the cost below the button readable.</summary>
    const float ButtonHeight = 54;

    readonly GameStage game;
    readonly Sence hospital;
    readonly Button workButton;
    readonly DockButton smallHomeButton;
    readonly Label lostPay = new("", TextStyle.Tiny, SKColors.White);
    readonly Column workColumn;
    readonly Column doctorColumn;
    readonly Column homeColumn;
    bool isWorkButtonPulsing;

    public JobRemindBtn(GameStage game) : base(Gap.Inner)
    {
        this.game = game;
        hospital = game.GameData.AllSences.Find(PlaceId.Hospital)!;
        CanShrink = false;
        workButton = new Button(game.Text(SharedTxt.Work))
        {
            Name = "hud.work",
            Icon = "bike",
            MinHeight = ButtonHeight,
            IsCostly = true,
            Pressed = () => ToWork.ToWorkLogic(game),
        };
        var homeButton = new Button(game.Text(SharedTxt.GoHome))
        {
            Name = "hud.home",
            Icon = "home",
            MinHeight = ButtonHeight,
            IsCostly = true,
            Pressed = GoHome,
        };
        var doctorButton = new Button(game.Text(Txt.SeeDoctor))
        {
            Name = "hud.doctor",
            Icon = "bandage",
            MinHeight = ButtonHeight,
            IsCostly = true,
            Pressed = () => MapNavigation.GoTo(game, PlaceId.Hospital),
        };
        var workFare = new FareView(game, () => ToWork.CostOf(game.DataManager.WayToWork.Next), isOnDark: true, namesWaiting: true);
        var homeFare = new FareView(game, PlaceId.Home, isOnDark: true);
        workColumn = AddChild(new Column(Gap.Tight) { workButton, new Row(Gap.Inner) { workFare, lostPay }.AlignSelf(Alignment.Center) });
        var doctorFare = new FareView(game, PlaceId.Hospital, isOnDark: true);
        doctorColumn = AddChild(new Column(Gap.Tight) { doctorButton, doctorFare });
        Add(new Space());
        homeColumn = AddChild(new Column(Gap.Tight) { homeButton, homeFare });
        smallHomeButton = AddChild(new DockButton(game, "home", Colors.Rgb(0xd0604f), SharedTxt.GoHome)
        {
            Name = "hud.home.small",
            IsCostly = true,
            Pressed = GoHome,
        });
        Add(new StateSubscription(game, Refresh));
    }

    /// <summary>
    /// Leaves out the small way home and the shift's details until the life changes, because a dock with many buttons has no room for them.
    /// </summary>
    public void SaveRoom()
    {
        smallHomeButton.Visible = false;
        var way = game.DataManager.WayToWork.Next;
        if (LeadsToMeeting(way)) return;
        if (workButton.Price != null) workButton.Price = $"+{game.DataManager.Work.PayIfLeavingNow:#,0}";
        else workButton.Text = Caption(way);
    }

    void GoHome() => new SenceBtn(game, PlaceId.Home, text => game.GlobalTip.showTips(text, TipSeconds)).ShowFunction();

    void Refresh()
    {
        var life = game.DataManager;
        var player = game.PlayerData;
        var isTutorialOver = player.gameStatus == FirstDayStep.Over;
        var way = life.WayToWork.Next;
        var hasWork = way.Cost != default || (way.Step == WorkStep.EarlyShift && !life.Sleep.IsBedtime);
        var isDayDone = !hasWork || life.Sleep.IsBedtime;
        var needsDoctor = life.Hospital.Illness != null && OpeningHours.IsOpen(hospital, player) && !life.Sleep.IsTooLateToGoOut;

        workColumn.Visible = isTutorialOver && hasWork && (way.IsToJob || !isDayDone);
        var isShiftDue = life.Work.IsTimeToLeave && CanWork();
        workButton.Text = Caption(way);
        var isTask = life.TaskRewards.GuidedTask is (var task, false) && life.TaskRewards.DestinationOf(task) == TaskRewardRules.Workplace && CanWork();
        workButton.Kind = way.IsToJob && !isShiftDue && !isTask ? ButtonKind.Secondary : ButtonKind.Main;
        if (LeadsToMeeting(way))
        {
            workButton.Price = AnnualMeetingNotice.PriceOf(game, way.Cost.Minutes);
            workButton.TooltipText = AnnualMeetingNotice.Of(game);
        }
        else
        {
            ShowShift(way);
        }
        // The same first stop for Tab on each day with a shift, also before it is time to leave.
        workButton.IsDefaultFocus = workButton.Price != null && !life.Sleep.IsBedtime;
        var lostInMeeting = LeadsToMeeting(way) ? AnnualMeetingNotice.LostPay(game) : default;
        lostPay.Visible = !lostInMeeting.IsNone;
        lostPay.Text = ShiftWarning.AmountOf(game, lostInMeeting);
        doctorColumn.Visible = isTutorialOver && needsDoctor && isDayDone;
        var canGoHome = isTutorialOver && !doctorColumn.Visible && life is { senceNow.id: PlaceId.Street };
        homeColumn.Visible = canGoHome && isDayDone;
        smallHomeButton.Visible = canGoHome && !isDayDone;
        smallHomeButton.TooltipText = TripCostChips.TextOf(game, PlaceId.Home);
        Visible = workColumn.Visible || doctorColumn.Visible || homeColumn.Visible;
        var hasReminder = player.remindList.Exists(remind => remind.type == RemindType.Work);
        SetWorkButtonPulsing(hasReminder && isShiftDue);

        bool CanWork() => way.IsToJob && !life.DaysOff.IsOffered && life.Work.RefusalOfShiftIfLeavingNow() == null;
    }

    bool LeadsToMeeting(WayToWork way) => way.PlaceId == PlaceId.GameCompany && game.DataManager.AnnualMeeting.IsDue;

    string Caption(WayToWork way) => LeadsToMeeting(way) ? game.Text(Txt.AnnualMeeting) : way.Step switch
    {
        WorkStep.FirstJob or WorkStep.NextJob => game.Text(CareerTxt.FindJob),
        WorkStep.Hire => game.Text(Txt.FindStaff),
        WorkStep.RunCompany => ToWork.PlaceToName(game, toCompany: true) ?? game.Text(SharedTxt.Work),
        WorkStep.Shift or WorkStep.EarlyShift => ToWork.PlaceToName(game, toCompany: false) ?? ShiftCaption,
    };

    string ShiftCaption => game.DataManager.Work.IsTimeToLeave
        ? game.Text(SharedTxt.Work)
        : string.Format(game.Text(Txt.WorkAt), $"{game.PlayerData.job!.StartWorkHour}:00");

    /// <summary>
    /// Shows what the shift pays and takes, because the fare below the button is only that of the way there, or what the player lacks for it.
    /// </summary>
    void ShowShift(WayToWork way)
    {
        var work = game.DataManager.Work;
        if (!way.IsToJob || work.PayIfLeavingNow == 0)
        {
            (workButton.Price, workButton.TooltipText) = (null, null);
            return;
        }
        if (ToWork.ObstacleIfLeavingNow(game) is { } obstacle)
        {
            workButton.Text += $" · {obstacle}";
            (workButton.Price, workButton.TooltipText) = (null, obstacle);
            return;
        }
        var hours = string.Format(game.Text(Txt.Hours), work.HoursIfLeavingNow);
        var energy = EffectCaption.OfEnergyCost(game, work.EnergyChangeIfLeavingNow).Select(cost => cost.Text);
        workButton.Price = string.Format(game.Text(Txt.HoursAndPay), hours, work.PayIfLeavingNow);
        workButton.TooltipText = string.Format(game.Text(Txt.ShiftStartsThere), string.Join(" · ", [hours, .. energy]));
    }

    /// <summary>Starts or stops the pulse that reminds the player to leave for work.</summary>
    void SetWorkButtonPulsing(bool pulsing)
    {
        if (isWorkButtonPulsing == pulsing) return;
        isWorkButtonPulsing = pulsing;
        if (pulsing) workButton.Pulse();
        else workButton.ResetVisualOffset();
    }

    static class Txt
    {
        public const int SeeDoctor = 734200;
        public const int WorkAt = 734300;
        public const int Hours = 734303;
        public const int ShiftStartsThere = 734304;
        public const int HoursAndPay = 734306;
        public const int AnnualMeeting = 734307;
        public const int FindStaff = 769909;
    }
}
