namespace LanternStreet.Core.Companies;

/// <summary>The working week of the player's company. Overtime is paid for with the boss's leadership.</summary>
public sealed class WorkWeekRules(DataManager life)
{
    // For each further working day.
    const int StudioOvertimeCost = 10;
    const int ShopOvertimeCost = 50;

    PlayerData Player => life.PlayerData;
    GameCompanyBase Company => Player.gameCompanyBase;

    /// <summary>How far the player's attributes are above what the company asks of its founder. None is below 0.</summary>
    public Attributes SpareAttributes
    {
        get
        {
            var required = life.GetPlayerAttrsInCompany() ?? default;
            return Attributes.From(kind => Math.Max(Player.Attributes[kind] - required[kind], 0));
        }
    }

    /// <summary>Whether the working hours of this week are paid for and it is not over.</summary>
    public bool IsRunning => IsShop ? life.OnlineShop.IsWorking : life.Studio.IsWorking;

    /// <summary>Whether a week with overtime, which is paid for, has working days left at the weekend that has begun.</summary>
    public bool HasDaysLeftAtWeekend => IsRunning && IsWeekend && WeekdayAfterDay(Schedule) <= Schedule.Days;

    /// <summary>
    /// Whether the week goes on tomorrow. The office already shows that day, while the life's clock still stands at this evening.
    /// </summary>
    public bool GoesOnTomorrow => IsRunning && Player.hour >= Schedule.EndHour && WeekdayAfterDay(Schedule) <= Schedule.Days;

    /// <summary>Whether the working hours of this week are paid for and include Saturday.</summary>
    internal bool IncludesSaturday => IsRunning && Schedule.Days >= WeekdayId.Saturday;

    /// <summary>Whether the player's company is closed today, as on most weekends.</summary>
    internal bool IsClosedForWeekend => Player.myCompanyType != CompanyType.None && IsWeekend && !HasDaysLeftAtWeekend;

    /// <summary>Whether the company is closed for the weekend, and its owner is ill and could not enter it on Monday either.</summary>
    public bool WaitsForCure => IsClosedForWeekend && life.Hospital.Illness != null;

    /// <summary>Whether the player has a company, and today is one of the weekdays on which it is always open.</summary>
    internal bool IsWorkday => Player.myCompanyType != CompanyType.None && !IsWeekend;

    /// <summary>Whether the player has a company, and yesterday was one of the weekdays on which it is always open.</summary>
    internal bool WasWorkdayYesterday =>
        Player.myCompanyType != CompanyType.None && Player.week > 1 && Player.week - 1 <= WorkSchedule.FiveDays.Days;

    bool IsShop => Player.myCompanyType == CompanyType.OnlineShop;

    bool IsWeekend => Player.week > WorkSchedule.FiveDays.Days;

    WorkSchedule Schedule => IsShop ? life.OnlineShop.Schedule : life.Studio.Schedule;

    /// <summary>
    /// The leadership that a schedule costs. New work in the same week takes over the overtime that was paid for the work before it.
    /// </summary>
    public int LeadershipCostOf(WorkSchedule schedule) => IsShop
        ? OvertimeOf(schedule) * ShopOvertimeCost
        : Math.Max(OvertimeOf(schedule) - PaidOvertimeOf(schedule), 0) * StudioOvertimeCost;

    /// <summary>The reason why a schedule cannot be chosen, or null.</summary>
    public Refusal? RefusalOfSchedule(WorkSchedule schedule) =>
        SpareAttributes.Leader < LeadershipCostOf(schedule) ? Refusal.Of(Txt.NotEnoughLeadership) : null;

    /// <summary>
    /// The first and the last weekday that are worked if a week begins now. One that begins after its last day has this one day only,
    /// but an engine or research goes on until that day of the next week.
    /// </summary>
    public (int First, int Last) WeekdaysOf(WorkSchedule schedule)
    {
        var first = WeekdayAfterDay(schedule) is var weekday && weekday > DataManager.DaysPerWeek ? 1 : weekday;
        var endsOnLastDay = Player.myCompanyType == CompanyType.GameCompany && life.Studio.Work != StudioWork.Game;
        return (first, endsOnLastDay ? schedule.Days : Math.Max(first, schedule.Days));
    }

    /// <summary>The number of days that are worked if a week begins now.</summary>
    public int DaysOf(WorkSchedule schedule)
    {
        var (first, last) = WeekdaysOf(schedule);
        return (last - first + DataManager.DaysPerWeek) % DataManager.DaysPerWeek + 1;
    }

    /// <summary>The number of midnights that pass at work if a week begins now.</summary>
    public int NightsOf(WorkSchedule schedule)
    {
        // An engine is finished again by one day, and nothing is left to work on a game.
        var nightsOfFirstDay = WeekdayAfterDay(schedule) - Player.week;
        if (life.Studio.IsWorkMade) return life.Studio.Work == StudioWork.Engine ? nightsOfFirstDay : 0;
        return nightsOfFirstDay + Math.Min(DaysOf(schedule), life.Studio.WorkingDaysLeft) - 1;
    }

    /// <summary>The hours until the end of a week that begins now. A finished game takes none.</summary>
    public int HoursOf(WorkSchedule schedule) => life.Studio is { IsWorkMade: true, Work: StudioWork.Game }
        ? 0
        : NightsOf(schedule) * DataManager.HoursPerDay + schedule.EndHour - Player.hour;

    /// <summary>
    /// The player's health, pressure and energy at the end of a week that begins now. Friends' perks have their effect at midnight in the
    /// office, too.
    /// </summary>
    public Vitals VitalsAfter(WorkSchedule schedule) => Enumerable.Repeat(life.DailyBuffEffects, NightsOf(schedule))
        .SelectMany(effects => effects)
        .Aggregate(life.Vitals with { Energy = Math.Min(schedule.BossEnergy, life.MaxEnergy) }, life.VitalsAfter);

    /// <summary>
    /// Goes on with a visit that was saved. From the street, nobody could enter the office before the next morning. In a shop, a visit
    /// only goes on in the middle of a week, or with the month's report. Returns the <see cref="PlaceId"/> of the office, or 0 if the
    /// player is not there.
    /// </summary>
    public int ResumeVisit()
    {
        var goesOn = IsRunning || (IsShop
            ? life.OnlineShop.IsReportDue || life.ShopReports.IsMonthLost
            : Company.visitWeek != StudioWeekState.Unknown);
        if (!Player.isInOffice || !goesOn) return 0;
        if (IsShop) life.OnlineShop.BeginVisit(isResumed: true);
        else life.Studio.BeginVisit(isResumed: true);
        return CompanyType.PlaceOf(Player.myCompanyType);
    }

    /// <summary>Pays for a schedule, and sets the player's energy for the week.</summary>
    internal void Pay(WorkSchedule schedule)
    {
        life.ChangePlayerPro(new StatChange(
            Attributes: new Attributes(Leader: -LeadershipCostOf(schedule)),
            Energy: schedule.BossEnergy - Player.energy));
        if (!IsShop) (Company.overtimeWeek, Company.overtimeDays) = (LastWeekOf(schedule), Math.Max(OvertimeOf(schedule), PaidOvertimeOf(schedule)));
    }

    /// <summary>
    /// The <see cref="PlayerData.weeks"/> in which a week of the game company ends that begins now. Work that begins on Sunday evening or
    /// after the last day of its schedule goes on in the next one.
    /// </summary>
    internal int LastWeekOf(WorkSchedule schedule)
    {
        var (first, last) = WeekdaysOf(schedule);
        return Player.weeks + (first < Player.week || first > last ? 1 : 0);
    }

    static int OvertimeOf(WorkSchedule schedule) => schedule.Days - WorkSchedule.FiveDays.Days;

    /// <summary>The days of overtime that the game company has paid for in the week of a schedule that begins now.</summary>
    int PaidOvertimeOf(WorkSchedule schedule) => Company.overtimeWeek == LastWeekOf(schedule) ? Company.overtimeDays : 0;

    /// <summary>The weekday on which the next working day ends. The day after Sunday is 8.</summary>
    internal int WeekdayAfterDay(WorkSchedule schedule) => Player.hour < schedule.EndHour ? Player.week : Player.week + 1;

    /// <summary>
    /// The time at a point of the next working day. The life's own clock only moves at the end of a working day, from one evening to
    /// the next.
    /// </summary>
    /// <param name="schedule">The schedule of the week.</param>
    /// <param name="progress">The part of the working day that has passed, from 0 to 1.</param>
    public CalendarTime TimeDuringDay(WorkSchedule schedule, float progress)
    {
        var now = life.Now;
        var startHour = now.Hour;
        if (now.Hour >= schedule.EndHour)
        {
            var tomorrow = life.GetDateByPara([now.Year, now.Month, now.Day], 1);
            var weekday = now.Weekday % DataManager.DaysPerWeek + 1;
            now = now with { Year = tomorrow[0], Month = tomorrow[1], Day = tomorrow[2], Weekday = weekday };
            startHour = WorkSchedule.StartHour;
        }
        return now with { Hour = startHour + (int)((schedule.EndHour - startHour) * progress) };
    }

    /// <summary>Daily: reminds an owner who has left the office in the middle of a week with overtime.</summary>
    internal void RemindOfOvertime()
    {
        if (HasDaysLeftAtWeekend) life.ReplaceReminder(RemindType.Company, Txt.GoesOnAtWeekend);
    }

    /// <summary>Daily: reminds an owner at the weekend of an illness that would keep the company closed.</summary>
    internal void RemindOfIllness()
    {
        if (WaitsForCure) life.ResetSickRemind();
    }

    /// <summary>Moves the clock to the next end of a working day, and saves what was worked.</summary>
    internal void PassDay(WorkSchedule schedule) => life.SaveAfter(() =>
    {
        var hours = schedule.EndHour - Player.hour;
        life.ChangeDate(0, 0, 0, hours > 0 ? hours : hours + DataManager.HoursPerDay, 0);

        // The first day of a week often ends on the day on which it began, so that no new day saves it.
        life.AutoSave();
    });

    static class Txt
    {
        public const int NotEnoughLeadership = 15273;
        public const int GoesOnAtWeekend = 760579;
    }
}
