using static LanternStreet.Tests.Core.SmallStreet;

namespace LanternStreet.Tests.Core.Rules;

public class MoneyTests
{
    const long Most = 10_000_000_000_000_000;

    [Theory]
    [InlineData(50, 30, 80, 30, 0)]
    [InlineData(50, -20, 30, 0, 20)]
    [InlineData(50, -80, 0, 0, 50)] // nobody loses more than there is
    [InlineData(Most, 1000, Most, 1000, 0)] // earned is earned, even by the richest
    public void Money_stays_in_its_range_and_is_booked(long money, int change, long left, long income, long outlay)
    {
        var life = CreateLife();
        var player = life.PlayerData;
        player.moneyFluList.Add(new MoneyFlu());
        player.money = money;

        life.ChangePlayerPro(change);

        Assert.Equal(left, player.money);
        Assert.Equal((income, outlay), (player.dayCashFlow.income, player.dayCashFlow.outlay));
        Assert.Equal((income, outlay), (player.moneyFluList[^1].income, player.moneyFluList[^1].outlay));
    }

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

    [Theory]
    [InlineData(30, -1, 29, 79)] // getting tired costs health
    [InlineData(29, -1, 28, 80)]
    [InlineData(50, -30, 20, 79)]
    [InlineData(10, -30, 0, 80)]
    [InlineData(50, 9999, 100, 80)] // energy goes as far as health carries it
    public void Energy_stays_in_its_range_and_tiredness_costs_health(int energy, int change, int left, int healthy)
    {
        var life = CreateLife();
        life.PlayerData.healthy = 80;
        life.PlayerData.energy = energy;

        life.ChangePlayerPro(0, 0, energy: change);

        Assert.Equal((left, healthy), (life.PlayerData.energy, life.PlayerData.healthy));
    }

    [Fact]
    public void Healing_beyond_the_best_still_gives_energy()
    {
        var life = CreateLife();
        life.PlayerData.healthy = 95;
        life.PlayerData.energy = 120;

        life.ChangePlayerPro(0, healthy: 10, energy: 10);

        Assert.Equal((100, 125), (life.PlayerData.healthy, life.PlayerData.energy));
    }

    [Fact]
    public void Attributes_never_fall_below_zero_nor_pressure_below_what_the_home_allows()
    {
        var life = CreateLife();
        var player = life.PlayerData;

        life.ChangePlayerPro(0, -500, -500, -500, -500, -500, -500, -500, -500);

        Assert.Equal(10, player.press);
        Assert.Equal([0, 0, 0, 0, 0], [player.leader, player.passion, player.foresight, player.social, player.iq]);
        Assert.Equal((0, 0), (player.energy, Math.Max(player.healthy, 0)));
    }
}
