using LanternStreet.Game.Finance.CashFlow;

namespace LanternStreet.Tests.Finance;

public class CashFlowTests
{
    [Theory]
    [InlineData(500, 5, "300 100 100")] // what has no line of its own is not lost
    [InlineData(400, 5, "300 100")]
    [InlineData(500, 1, "300 200")] // neither is what finds no room
    public void The_lines_add_up_to_the_sum(long income, int most, string amounts)
    {
        var week = new MoneyFlu { income = income, stock = 100, pay = 300 };

        var lines = CashLine.Largest(CashLine.Income, week, week.income, most);

        Assert.Equal(amounts, string.Join(' ', lines.Select(line => line.Amount)));
    }
}
