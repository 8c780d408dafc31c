using LanternStreet.Game.Finance.CashFlow;

namespace LanternStreet.Tests.Life.Days;

/// <summary>Compares changes of the player's money with the cash-flow records.</summary>
sealed class BookkeepingCheck(PlayerData player)
{
    readonly Dictionary<MoneyFlu, long> weeks = [];
    List<MoneyFlu>? books;
    long before;

    /// <summary>Whether the named lines of every week, and of yesterday, add up to its totals.</summary>
    public bool IsEveryAmountNamed => player.moneyFluList.Append(player.previousDayCashFlow).All(flow =>
        CashFlowCategory.Income.Sum(category => category.AmountIn(flow)) == flow.income
        && CashFlowCategory.Outlay.Sum(category => category.AmountIn(flow)) == flow.outlay);

    /// <summary>Money gained or lost since the last call that no record shows.</summary>
    public long UnbookedAmount()
    {
        var now = player.money + player.bankAccount;
        var booked = 0L;
        foreach (var week in player.moneyFluList)
        {
            booked += week.income - week.outlay - weeks.GetValueOrDefault(week);
            weeks[week] = week.income - week.outlay;
        }
        var lost = now - before - booked;
        before = now;
        // A different list means that another life was loaded.
        if (books == player.moneyFluList) return lost;
        books = player.moneyFluList;
        return 0;
    }
}
