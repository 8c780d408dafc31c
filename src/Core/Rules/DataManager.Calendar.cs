namespace LanternStreet.Core.Rules;

// A year has four months, each a season of four weeks. Day 1 of a month is always day 1 of a week.
public sealed partial class DataManager
{
    const int DaysOfWeek = 7;
    const int DaysOfMonth = 28;
    const int MonthsOfYear = 4;
    const int DaysOfYear = DaysOfMonth * MonthsOfYear;

    int Today => DayNumber(PlayerData.year, PlayerData.month, PlayerData.day);

    /// <summary>Moves the clock and runs every rule whose time has come. Game time passes nowhere else.</summary>
    public void ChangeDate(int year, int month, int day, int hour, int minute)
    {
        var before = Today;
        var weekdayBefore = PlayerData.week;
        ChangeFunction(year, month, day, hour, minute);
        if (PlayerData.dayCashFlow.date == "") PlayerData.dayCashFlow.date = SetMoneyFluDate(PlayerData.month);

        // From the longest period to the shortest: a new year's books must be open before its first salaries are paid.
        // A long step turns a period as often as its boundary was crossed.
        var days = Today - before;
        for (var years = Today / DaysOfYear - before / DaysOfYear; years > 0; years--) EveryYear();
        for (var months = Today / DaysOfMonth - before / DaysOfMonth; months > 0; months--) EveryMonth();
        for (var weeks = (weekdayBefore - 1 + days) / DaysOfWeek; weeks > 0; weeks--) EachWeekEvent();
        if (days > 0) RunDays(days, runs: Math.Max(day, 1));

        CheckHour();
        changeTimeEvent();
    }

    /// <summary>Carries minutes into hours, hours into days and days into the months and years of the calendar.</summary>
    void ChangeFunction(int year, int month, int day, int hour, int minute)
    {
        var hours = hour + (PlayerData.minute + minute) / 60;
        PlayerData.minute = (PlayerData.minute + minute) % 60;
        changeEnergyBySick(hours);

        var days = day + (PlayerData.hour + hours) / 24;
        PlayerData.hour = (PlayerData.hour + hours) % 24;
        PlayerData.week = (PlayerData.week - 1 + days) % DaysOfWeek + 1;
        (PlayerData.year, PlayerData.month, PlayerData.day) = DateOf(Today + days + month * DaysOfMonth + year * DaysOfYear);
    }

    /// <summary>An illness drains energy with every hour, but never the last of it.</summary>
    void changeEnergyBySick(int hours)
    {
        if (!PlayerData.isSick || PlayerData.sick is not { } sick || PlayerData.energy <= 0) return;
        var drain = hours * sick.energyByHour;
        ChangePlayerPro(0, 0, energy: drain < PlayerData.energy ? -drain : 0);
    }

    /// <summary>The week of the current month, 1 to 4.</summary>
    public int weeksOfMonth() => (PlayerData.day - 1) / DaysOfWeek + 1;

    /// <summary>Days from a past date (year, month, day) to today.</summary>
    public int GetDaysFromOldDate(IReadOnlyList<int> date) => Today - DayNumber(date[0], date[1], date[2]);

    /// <summary>Days from today to a coming date (year, month, day).</summary>
    public int GetDaysFromDate(IReadOnlyList<int> date) => -GetDaysFromOldDate(date);

    /// <summary>The date that lies so many days after another: year, month, day and day of the week.</summary>
    public int[] GetDateByPara(IReadOnlyList<int> date, int days)
    {
        var number = DayNumber(date[0], date[1], date[2]) + days;
        var (year, month, day) = DateOf(number);
        return [year, month, day, number % DaysOfWeek + 1];
    }

    /// <summary>The caption of a cash-flow record: the season's name and the week of the month.</summary>
    public string SetMoneyFluDate(int month)
    {
        var season = month is >= 1 and <= MonthsOfYear ? GetCommonContentById(11150 + month) : "";
        return GameData.GameLanguage == English
            ? $"{season} {GetCommonContentById(11150)}{weeksOfMonth()}"
            : $"{season}{GetCommonContentById(11246)}{GetCommonContentById(11094)}{weeksOfMonth()}{GetCommonContentById(11150)}";
    }

    static int DayNumber(int year, int month, int day) => year * DaysOfYear + (month - 1) * DaysOfMonth + day - 1;

    static (int Year, int Month, int Day) DateOf(int number) =>
        (number / DaysOfYear, number % DaysOfYear / DaysOfMonth + 1, number % DaysOfMonth + 1);
}
