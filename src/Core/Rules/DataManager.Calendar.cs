namespace LanternStreet.Core.Rules;

// The clock and the calendar. A year has four months, each a season of four weeks.
// Day 1 of a month is always day 1 of a week.
public sealed partial class DataManager
{
    internal const int MinutesPerHour = 60;
    public const int HoursPerDay = 24;
    public const int DaysPerWeek = 7;
    const int WeeksPerMonth = 4;
    public const int DaysPerMonth = DaysPerWeek * WeeksPerMonth;
    public const int MonthsPerYear = 4;
    internal const int DaysPerYear = DaysPerMonth * MonthsPerYear;
    public const int FirstYear = 1999;
    internal const int LastYear = 9999;
    const int FirstHourOfNight = 20;

    /// <summary>Today as a number that can be compared: year × 10000 + month × 100 + day.</summary>
    public int gameDate => PlayerData.year * 10_000 + PlayerData.month * 100 + PlayerData.day;

    /// <summary>The current hour × 100, which is how opening hours are written. Minutes are dropped.</summary>
    public int gameTime => PlayerData.hour * 100;

    /// <summary>The <see cref="DayNumber"/> of the current date.</summary>
    internal int Today => DayNumber(PlayerData.year, PlayerData.month, PlayerData.day);

    /// <summary>Whether the day counts as over.</summary>
    public bool IsLate => PlayerData.hour is >= SleepRules.EveningHour or < SleepRules.WakeUpHour;

    /// <summary>Whether it is late enough to suggest going to bed.</summary>
    internal bool IsNight => PlayerData.hour is >= FirstHourOfNight or < SleepRules.WakeUpHour;

    internal bool IsFirstMonth => PlayerData is { year: FirstYear, month: 1 };

    /// <summary>The day of the month during the first month of a life, afterwards 0.</summary>
    internal int DayOfFirstMonth => IsFirstMonth ? PlayerData.day : 0;

    /// <summary>Adds these amounts to the clock and runs every rule that is due. Game time passes nowhere else.</summary>
    public void ChangeDate(int year, int month, int day, int hour, int minute)
    {
        var dayBefore = Today;
        var weekdayBefore = PlayerData.week;
        ChangeFunction(year, month, day, hour, minute);
        if (PlayerData.dayCashFlow.date == "") PlayerData.dayCashFlow.date = SetMoneyFluDate(PlayerData.month);

        // The rules of a period run once for each boundary that was crossed. The longest period is first, because a new
        // year's company accounts must be open before its first salaries are paid.
        var days = Today - dayBefore;
        for (var years = Today / DaysPerYear - dayBefore / DaysPerYear; years > 0; years--) EveryYear();
        for (var season = dayBefore / DaysPerMonth + 1; season <= Today / DaysPerMonth; season++)
            RunRulesOf(season * DaysPerMonth, EveryMonth);
        for (var weeks = (weekdayBefore - 1 + days) / DaysPerWeek; weeks > 0; weeks--) EachWeekEvent();
        if (days > 0) RunDailyRules(days, runs: Math.Max(day, 1));

        RunHourlyRules();
        changeTimeEvent();
    }

    /// <summary>The number of midnights that pass in this time from now on.</summary>
    public int MidnightsIn(int hours, int minutes = 0) =>
        (PlayerData.hour + hours + (PlayerData.minute + minutes) / MinutesPerHour) / HoursPerDay;

    /// <summary>The current date and time.</summary>
    public CalendarTime Now =>
        new(PlayerData.year, PlayerData.month, PlayerData.day, PlayerData.week, PlayerData.hour, PlayerData.minute);

    /// <summary>The days of this week after today. 0 on Sunday.</summary>
    public int DaysLeftInWeek => DaysPerWeek - PlayerData.week;

    /// <summary>The week of the current month, 1 to 4.</summary>
    public int weeksOfMonth() => WeekOfMonth(PlayerData.day);

    /// <summary>The days from a past date (year, month, day) to today.</summary>
    public int GetDaysFromOldDate(IReadOnlyList<int> date) => Today - DayNumber(date[0], date[1], date[2]);

    /// <summary>The days from today to a future date (year, month, day).</summary>
    public int GetDaysFromDate(IReadOnlyList<int> date) => -GetDaysFromOldDate(date);

    /// <summary>Adds days to a date (year, month, day). Returns year, month, day and day of the week.</summary>
    public int[] GetDateByPara(IReadOnlyList<int> date, int days)
    {
        var dayNumber = DayNumber(date[0], date[1], date[2]) + days;
        var (year, month, day) = DateOf(dayNumber);
        return [year, month, day, dayNumber % DaysPerWeek + 1];
    }

    /// <summary>The number of days from the first day of year 0 to a date.</summary>
    static int DayNumber(int year, int month, int day) => year * DaysPerYear + (month - 1) * DaysPerMonth + day - 1;

    static int WeekOfMonth(int day) => (day - 1) / DaysPerWeek + 1;

    static (int Year, int Month, int Day) DateOf(int dayNumber) =>
        (dayNumber / DaysPerYear, dayNumber % DaysPerYear / DaysPerMonth + 1, dayNumber % DaysPerMonth + 1);

    /// <summary>Adds these amounts to the clock, carrying each unit into the next larger one.</summary>
    void ChangeFunction(int year, int month, int day, int hour, int minute)
    {
        var hours = hour + (PlayerData.minute + minute) / MinutesPerHour;
        PlayerData.minute = (PlayerData.minute + minute) % MinutesPerHour;
        Hospital.changeEnergyBySick(hours);

        var days = day + (PlayerData.hour + hours) / HoursPerDay;
        PlayerData.hour = (PlayerData.hour + hours) % HoursPerDay;
        PlayerData.week = (PlayerData.week - 1 + days) % DaysPerWeek + 1;

        var date = DateOf(Today + days + month * DaysPerMonth + year * DaysPerYear);
        PlayerData.year = date.Year;
        PlayerData.month = date.Month;
        PlayerData.day = date.Day;
    }
}
