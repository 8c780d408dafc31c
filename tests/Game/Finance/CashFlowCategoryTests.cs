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

    [Fact]
    public void The_receipt_shows_the_balance_without_a_loan()
    {
        var game = TestGame.Create();
        game.SetLanguage(Language.English);
        game.PlayerData.previousDayCashFlow = new MoneyFlu { income = 1577, borrow = 1400, outlay = 443 };

        Assert.Contains("Without the loan: −266", new MorningReceipt(game).Texts());
    }

    [Theory]
    [InlineData(100, 0, null)]
    [InlineData(300, 0, "Stress: 100 more spent than earned, most of it on: Shopping")]
    [InlineData(300, 250, "Stress: investments count as spending")]
    public void The_receipt_says_why_a_day_has_added_stress(long outlay, int invested, string? reason)
    {
        var game = TestGame.Create();
        game.SetLanguage(Language.English);
        game.PlayerData.day = 20;
        game.PlayerData.previousDayCashFlow = new MoneyFlu { income = 200, outlay = outlay, shopCost = (int)outlay - invested, investCost = invested };

        Assert.Equal(reason, new MorningReceipt(game).Texts().SingleOrDefault(text => text.StartsWith("Stress")));
    }

    [Fact]
    public void The_caption_of_a_week_follows_a_change_of_language()
    {
        var game = TestGame.Create();
        game.SetLanguage(Language.Simplified);
        game.DataManager.OpenCashFlow();
        game.SetLanguage(Language.Traditional);

        Assert.Contains("春季第2週", new WeekCashFlowPanel(game, game.PlayerData.moneyFluList[^1]).Texts());
    }
}
