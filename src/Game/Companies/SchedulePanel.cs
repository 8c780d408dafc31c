using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Companies;

/// <summary>
/// Asks for the working hours of the coming week. Overtime costs leadership, and is not offered when only the finishing touches are left.
/// </summary>
sealed class SchedulePanel : OfficeSheet
{
    readonly Action<WorkSchedule> begin;
    readonly ZStack losses = new();
    readonly IReadOnlyList<WorkSchedule> schedules;
    WorkSchedule chosen = WorkSchedule.FiveDays;

    /// <param name="game">The stage.</param>
    /// <param name="begin">Begins the week with the chosen schedule.</param>
    public SchedulePanel(GameStage game, Action<WorkSchedule> begin)
        : base(game, "clock", Colors.Rgb(0x3f8fd0), game.StudioText(GameCommonTxt.Title))
    {
        this.begin = begin;
        schedules = Life.Studio.IsWorkMade ? [WorkSchedule.FiveDays] : WorkSchedule.All;
        FitsContents = true;
    }

    protected override IEnumerable<Element?> Fill()
    {
        if (Life.Studio.IsOpen)
            yield return new Label(Life.Studio.IsWorkMade ? Game.Text(Txt.WorkIsMade) : Game.StudioText(GameCommonTxt.Explanation), TextStyle.Body);
        if (Life.Studio.IsOpen && Life.Studio.JobsOnLeave.Select(job => Game.StudioText(job)).ToList() is { Count: > 0 } jobs)
        {
            var names = string.Join(Game.Text(SharedTxt.ListSeparator), jobs);
            yield return new Label(string.Format(Game.Text(Txt.OnLeave), names), TextStyle.Body.Strong, Theme.Bad);
        }
        var options = new Options(columns: 1) { Changed = Choose };
        foreach (var schedule in schedules) options.Add(ScheduleRow(schedule));
        for (var i = 0; i < schedules.Count; i++) options[i].Disabled = Life.WorkWeek.RefusalOfSchedule(schedules[i]) != null;
        options.SelectedIndex = chosen.Id;
        yield return options;
        if (schedules.Count > 1)
            yield return new Label(string.Format(Game.Text(Txt.SpareLeadership), $"{Life.WorkWeek.SpareAttributes.Leader:#,0}"), TextStyle.Note);
        losses.Clear();
        losses.WithChildren(schedules.Select(LossesOf));
        losses.Visible = losses.Children.Any(list => list.Children.Count > 0);
        ShowLosses();
        yield return losses;
        yield return new Button(Game.StudioText(GameCommonTxt.Begin))
        {
            Name = "schedule.begin",
            IsCostly = true,
            Large = true,
            Pressed = Begin,
        }.AlignSelf(Alignment.Center);
    }

    void Choose(int index)
    {
        chosen = schedules[index];
        ShowLosses();
    }

    /// <summary>Shows the losses of the chosen week. The others keep their place, so that no choice moves the button below.</summary>
    void ShowLosses()
    {
        for (var i = 0; i < schedules.Count; i++) losses.Children[i].Opacity = schedules[i] == chosen ? 1 : 0;
    }

    /// <summary>Says what the player loses at home during a week.</summary>
    Column LossesOf(WorkSchedule schedule)
    {
        var hours = Life.WorkWeek.HoursOf(schedule);
        var list = new Column(Gap.Tiny).WithChildren(AbsenceLosses.LabelsOfWeek(Game, hours));
        if (Life.Homes.OwesRent && !AbsenceLosses.IncludesHome(Life, hours)) list.Add(new Label(RentWarning(), TextStyle.Body.Strong, Theme.Bad));
        list.Add(WayToRewards(Life.Personnel.PayDueIn((Game.PlayerData.hour + hours) / DataManager.HoursPerDay)));
        return list;
    }

    /// <summary>Says how many days are left to pay for the player's own room, which can be lost during a week in the office.</summary>
    string RentWarning()
    {
        var text = Life.Homes.DaysLeftToPay > 0 ? HomeRules.Txt.RentIsLate : HomeRules.Txt.LastDayToPay;
        return string.Format(Game.Text(text), Life.Homes.PriceOfCurrentHome, Life.Homes.DaysLeftToPay);
    }

    Row ScheduleRow(WorkSchedule schedule)
    {
        var cost = Life.WorkWeek.LeadershipCostOf(schedule);
        var refusal = Life.WorkWeek.RefusalOfSchedule(schedule);
        var energyNow = Game.PlayerData.energy;
        var vitalsLater = Life.WorkWeek.VitalsAfter(schedule);
        var energyLater = vitalsLater.Energy;
        var isTiredOnWayHome = vitalsLater.BecomesTired(-Life.Trips.CostOfRide.Energy);
        return new Row(Gap.Block)
        {
            new Column(Gap.Tiny)
            {
                Life.Studio.IsWorkMade ? new Label(string.Format(Game.Text(Txt.Days), schedule.Days), TextStyle.Head) : DaysOf(schedule),
                isTiredOnWayHome ? new Label(Game.Text(Txt.TiredOnWayHome), TextStyle.Note.Strong, Theme.Bad) : null,
                refusal == null ? null : new Label(Game.Text(refusal), TextStyle.Note.Strong, Theme.Bad),
            }.Grow(),
            Life.OnlineShop.IsOpen ? ParcelsChip(schedule) : null,
            cost == 0 ? null : new Chip($"{Game.Text(SharedTxt.Leader).Trim()} −{cost}", Theme.Bad, "crown"),
            new Chip($"{Game.Text(SharedTxt.Energy).Trim()} {energyNow} → {energyLater}", energyLater < energyNow ? Theme.Bad : Theme.Good, "bolt"),
        };
    }

    /// <summary>What the shop sends. Only the days count, because its packers send no more in the evening.</summary>
    Chip ParcelsChip(WorkSchedule schedule)
    {
        var parcels = Life.ShopDays.ExpectedParcelsIn(Life.WorkWeek.DaysOf(schedule));
        return new Chip(string.Format(Game.Text(Txt.Parcels), WalletView.FormatMoney(Game, parcels)), Theme.Good, "truck");
    }

    /// <summary>The days that will be worked, and their hours.</summary>
    Column DaysOf(WorkSchedule schedule)
    {
        var (first, last) = Life.WorkWeek.WeekdaysOf(schedule);
        var hoursId = first == last ? Txt.HoursOfOneDay : Txt.Hours;
        var hours = string.Format(Game.Text(hoursId), schedule.EndHour, Life.GetWeek(first), Life.GetWeek(last));

        // In a week that has begun already, only the hours tell the schedules apart.
        var isWholeWeek = Life.WorkWeek.DaysOf(schedule) == schedule.Days;
        return new Column(Gap.Tiny)
        {
            isWholeWeek ? new Label(string.Format(Game.Text(Txt.Days), schedule.Days), TextStyle.Head) : null,
            new Label(hours, isWholeWeek ? TextStyle.Note : TextStyle.Head),
            first <= schedule.Days ? null : new Label(Game.Text(Txt.BeginsAtWeekend), TextStyle.Note.Strong, Theme.Bad),
        };
    }

    void Begin()
    {
        Close();
        begin(chosen);
    }

    static class Txt
    {
        public const int Days = 760000;
        public const int Hours = 760001;
        public const int SpareLeadership = 760002;
        public const int Parcels = 760123;
        public const int HoursOfOneDay = 760572;
        public const int BeginsAtWeekend = 760573;
        public const int OnLeave = 764700;
        public const int TiredOnWayHome = 764905;
        public const int WorkIsMade = 764909;
    }

    static class GameCommonTxt
    {
        public const int Title = 43093;
        public const int Explanation = 43094;
        public const int Begin = 43095;
    }
}
