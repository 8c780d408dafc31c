using LanternStreet.Game.Finance.CashFlow;

namespace LanternStreet.Tests.Finance;

public class CashFlowCategoryTests
{
    [Theory]
    [InlineData(500, 5, "300 100 100")] // income without a category goes to "Other"
    [InlineData(400, 5, "300 100")]
    [InlineData(500, 1, "300 200")] // so do the categories beyond the limit
    public void The_lines_add_up_to_the_total(long income, int maxCount, string amounts)
    {
        var week = new MoneyFlu { income = income, stock = 100, pay = 300 };

        var lines = CashFlowCategory.LargestLines(CashFlowCategory.Income, week, week.income, maxCount);

        Assert.Equal(amounts, string.Join(' ', lines.Select(line => line.Amount)));
    }
}
