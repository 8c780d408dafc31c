using LanternStreet.Core.DevTools;

namespace LanternStreet.Tests.Core.DevTools;

public class CalendarMonthTests
{
    [Theory]
    [InlineData(1999, 5, "己卯[兔]年", "五月", 6, 31)]
    [InlineData(2000, 2, "庚辰[龙]年", "二月", 2, 29)]
    [InlineData(2000, 0, "己卯[兔]年", "十二（腊）月", 3, 31)]
    [InlineData(3, 1, "", "正月", 3, 31)]
    [InlineData(0, 5, "", "正月", 1, 31)]
    public void A_month_has_its_days_and_its_traditional_names(int year, int month, string yearName, string monthName, int firstWeekday, int days)
    {
        var view = new CalendarMonth(year, month);
        Assert.Equal((yearName, monthName, firstWeekday, days), (view.GetLunarYear(), view.GetLunarMonth(), view.FirstWeekday, view.Days.Count()));
    }

    [Theory]
    [InlineData(1, "初一")]
    [InlineData(10, "初十")]
    [InlineData(19, "十九")]
    [InlineData(20, "二十")]
    [InlineData(21, "廿一")]
    [InlineData(30, "三十")]
    [InlineData(31, "三十一")]
    public void A_day_has_a_traditional_name(int day, string name) => Assert.Equal(name, CalendarMonth.GetLunarDay(day));
}
