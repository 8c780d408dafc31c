using System.Globalization;

namespace LanternStreet.Core.DevTools;

/// <summary>A day of a <see cref="CalendarMonth"/>.</summary>
/// <param name="Date">Year × 10000 + month × 100 + day.</param>
public sealed record CalendarDay(int Number, int Date, bool IsHoliday);

/// <summary>A month of the real calendar, and its traditional Chinese names. The year is kept between 1 and 9999.</summary>
public sealed record CalendarMonth
{
    const int MonthsPerYear = 12;

    // The cycle of sixty years begins in the year 4.
    const int FirstCycleYear = 4;
    const string HeavenlyStems = "甲乙丙丁戊己庚辛壬癸";
    const string EarthlyBranches = "子丑寅卯辰巳午未申酉戌亥";
    const string Zodiacs = "鼠牛虎兔龙蛇马羊猴鸡狗猪";
    const string NumberWords = "一二三四五六七八九十";

    static readonly int[] MonthsWithHoliday = [1, 5, 10];

    public int Year { get; }
    public int Month { get; }

    /// <param name="year">The year. One outside the calendar becomes its first or last year.</param>
    /// <param name="month">The month. A number below 1 or above 12 reaches into another year.</param>
    public CalendarMonth(int year, int month)
    {
        var months = Math.Clamp(year * MonthsPerYear + month - 1, MonthsPerYear, 9999 * MonthsPerYear + MonthsPerYear - 1);
        Year = months / MonthsPerYear;
        Month = months % MonthsPerYear + 1;
    }

    /// <summary>The weekday of the first day; 0 is Sunday.</summary>
    public int FirstWeekday => (int)new DateTime(Year, Month, 1).DayOfWeek;

    public IEnumerable<CalendarDay> Days => Enumerable.Range(1, DateTime.DaysInMonth(Year, Month)).Select(day => new CalendarDay(
        day, Year * 10_000 + Month * 100 + day, day == 1 && MonthsWithHoliday.Contains(Month)));

    public CalendarMonth Step(int months) => new(Year, Month + months);

    /// <summary>The year's name in the cycle of sixty, with its animal. Empty before the first cycle.</summary>
    public string GetLunarYear()
    {
        var index = Year - FirstCycleYear;
        return index < 0 ? "" : $"{HeavenlyStems[index % 10]}{EarthlyBranches[index % 12]}[{Zodiacs[index % 12]}]年";
    }

    public string GetLunarMonth() => Month switch
    {
        1 => "正月",
        11 => "十一月",
        12 => "十二（腊）月",
        _ => $"{NumberWords[Month - 1]}月",
    };

    /// <summary>A day's name in traditional form.</summary>
    public static string GetLunarDay(int day) => day switch
    {
        < 1 => day.ToString(CultureInfo.InvariantCulture),
        <= 10 => $"初{NumberWords[day - 1]}",
        < 20 => $"十{NumberWords[day - 11]}",
        20 => "二十",
        < 30 => $"廿{NumberWords[day - 21]}",
        30 => "三十",
        _ => $"三十{NumberWords[day - 31]}",
    };
}
