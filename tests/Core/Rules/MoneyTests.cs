/*
 * Checks how cash and savings change and how a change is booked. ChangePlayerPro touches the cash
 * alone and notes the amount twice, for the day and in the last entry of moneyFluList.
 * ChangePlayerProBank also draws on the bank account.
 */
using static LanternStreet.Tests.Core.TestLife;

namespace LanternStreet.Tests.Core.Rules;

public class MoneyTests
{
    const long MaxMoney = 10_000_000_000_000_000;

    [Theory]
    [InlineData(50, 30, 80, 30, 0)]
    [InlineData(50, -20, 30, 0, 20)]
    [InlineData(50, -80, 0, 0, 50)] // a loss is limited to the cash
    [InlineData(MaxMoney, 1000, MaxMoney, 1000, 0)] // a gain above the maximum is still booked
    public void Money_stays_in_its_range_and_is_booked(long money, int change, long moneyAfter, long income, long outlay)
    {
        var life = CreateLife();
        var player = life.PlayerData;
        // The amount is booked in the last entry, so one must exist before money changes.
        player.moneyFluList.Add(new MoneyFlu());
        player.money = money;

        life.ChangePlayerPro(change);

        Assert.Equal(moneyAfter, player.money);
        Assert.Equal((income, outlay), (player.dayCashFlow.income, player.dayCashFlow.outlay));
        Assert.Equal((income, outlay), (player.moneyFluList[^1].income, player.moneyFluList[^1].outlay));
    }

    /// <summary>
    /// Cash of 50 is used up first: of 60, savings pay 10. With 80 both end at 0, and the 10 that
    /// nobody can pay are dropped.
    /// </summary>
    [Theory]
    [InlineData(-40, 10, 20)]
    [InlineData(-60, 0, 10)]
    [InlineData(-80, 0, 0)]
    public void Savings_pay_what_the_cash_cannot(int change, long cash, long savings)
    {
        var life = CreateLife();
        life.PlayerData.money = 50;
        life.PlayerData.bankAccount = 20;

        life.ChangePlayerProBank(change);

        Assert.Equal((cash, savings), (life.PlayerData.money, life.PlayerData.bankAccount));
    }
}
