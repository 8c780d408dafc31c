using LanternStreet.Game.Finance.CashFlow;

namespace LanternStreet.Tests.Finance;

public class CashFlowCategoryTests
{
    [Theory]
    [InlineData(400, "300 100")]
    [InlineData(450, "300 100 50")] // income without a category goes to "Other"
    public void The_lines_add_up_to_the_total(long income, string amounts)
    {
        var week = new MoneyFlu { income = income, stock = 100, pay = 300 };

        var lines = CashFlowCategory.IncomeLines(week);

        Assert.Equal(amounts, string.Join(' ', lines.Select(line => line.Amount)));
    }
}
