using static LanternStreet.Tests.Core.SmallStreet;

namespace LanternStreet.Tests.Core.Rules;

public class DaysTests
{
    [Fact]
    public void The_weakest_fall_ill_at_once_and_suffer_until_they_see_a_doctor()
    {
        var life = CreateLife();
        life.PlayerData.healthy = 3;

        life.ChangeDate(0, 0, 1, 0, 0);

        Assert.True(life.PlayerData.isSick);
        Assert.Equal(2, life.PlayerData.healthy);
        Assert.Contains(life.PlayerData.remindList, remind => remind.infoID == 15332);

        life.ChangeDate(0, 0, 1, 0, 0);

        Assert.Equal(1, life.PlayerData.healthy);
        Assert.DoesNotContain(life.PlayerData.remindList, remind => remind.infoID == 15332);
    }

    [Fact]
    public void A_day_costs_what_it_costs_and_never_more_than_there_is()
    {
        Assert.Equal(1000 - 22, Days(1, life => life.PlayerData.money = 1000).money);
        Assert.Equal(0, Days(1, life => life.PlayerData.money = 10).money);

        var employee = Days(1, life => (life.PlayerData.money, life.PlayerData.job) = (1000, new Job { dailyCost = 100 }));
        Assert.InRange(employee.money, 1000 - 172, 1000 - 122);
    }

    [Fact]
    public void Savings_and_investments_pay()
    {
        var player = Days(3, life =>
        {
            life.PlayerData.bankAccount = 10_000;
            life.PlayerData.myInvests.Add(new MyInvest { id = 10001, cost = 1000, rewardDayTemp = 3 });
        });

        Assert.Equal(10_030, player.bankAccount);
        Assert.Equal(70, player.previousDayCashFlow.investBonus);
        Assert.Equal(3, player.myInvests[0].rewardDayTemp);
    }

    [Theory]
    [InlineData(2, 0, 1000)] // the last day is still insured
    [InlineData(3, 0, 0)]
    public void Insurance_ends_with_its_days(int days, int left, int pay)
    {
        var insurance = Days(days, life => life.PlayerData.myInsurance = new Insurance { days = 2, pay = 1000 }).myInsurance;

        Assert.Equal((left, pay), (insurance?.days, insurance?.pay));
    }

    [Fact]
    public void Who_is_still_tired_in_the_morning_is_reminded_of_it()
    {
        var player = Days(2, life => life.PlayerData.energy = 10);

        Assert.Equal(15337, Assert.Single(player.remindList).infoID);
    }

    [Fact]
    public void A_loan_left_unpaid_is_remembered_by_the_bank()
    {
        var player = Days(7 * 5, life => (life.PlayerData.bankLoan, life.PlayerData.bankLoanTurn) = (400, 4));

        Assert.Equal((3, 75), (player.bankLoanDelayTimes, player.credit));
        Assert.Equal(5, player.getLetters.Count);
        Assert.Equal(4, player.moneyFluList.Count);
    }

    [Theory]
    [InlineData(9, 2)] // the day before the first offer
    [InlineData(10, 4)]
    [InlineData(11, 3)]
    [InlineData(12, 5)]
    public void The_first_newspapers_teach_buying_and_selling(int day, int news)
    {
        var life = CreateLife();
        life.ResetNews();
        life.PlayerData.SetDate(1, day, day, year: 1999);

        life.ChangeDate(0, 0, 1, 0, 0);

        Assert.Contains(news, life.PlayerData.newsIds);
        Assert.Equal(1, life.PlayerData.NewsInvest);
    }
}
