using static LanternStreet.Tests.Core.TestLife;

namespace LanternStreet.Tests.Core.Rules;

public class DailyRulesTests
{
    const int IllnessReminderText = 15332;
    const int EnergyReminderText = 15337;

    [Fact]
    public void At_very_low_health_the_player_falls_ill_and_then_loses_health_every_day()
    {
        var life = CreateLife();
        life.PlayerData.healthy = 3;

        life.ChangeDate(0, 0, 1, 0, 0);

        Assert.True(life.PlayerData.isSick);
        Assert.Equal(2, life.PlayerData.healthy);
        Assert.Contains(life.PlayerData.remindList, remind => remind.infoID == IllnessReminderText);

        life.ChangeDate(0, 0, 1, 0, 0);

        Assert.Equal(1, life.PlayerData.healthy);
        Assert.DoesNotContain(life.PlayerData.remindList, remind => remind.infoID == IllnessReminderText);
    }

    [Fact]
    public void The_daily_costs_depend_on_the_job_and_are_limited_to_the_cash()
    {
        Assert.Equal(1000 - 22, PlayerAfterDays(1, life => life.PlayerData.money = 1000).money);
        Assert.Equal(0, PlayerAfterDays(1, life => life.PlayerData.money = 10).money);

        var employee = PlayerAfterDays(1, life =>
        {
            life.PlayerData.money = 1000;
            life.Hiring.Employ(new Job { dailyCost = 100 });
        });
        Assert.InRange(employee.money, 1000 - 172, 1000 - 122);
    }

    [Fact]
    public void Savings_earn_interest_and_investments_pay_out()
    {
        var player = PlayerAfterDays(3, life =>
        {
            life.PlayerData.bankAccount = 10_000;
            life.PlayerData.myInvests.Add(new MyInvest { id = InvestId.NoodleCart, cost = 1000, rewardDayTemp = 3 });
        });

        Assert.Equal(10_030, player.bankAccount);
        Assert.Equal(70, player.previousDayCashFlow.investBonus);
        Assert.Equal(3, player.myInvests[0].rewardDayTemp);
    }

    [Theory]
    [InlineData(2, 0, 1000)] // the last day is still insured
    [InlineData(3, 0, 0)]
    public void Insurance_ends_after_its_last_day(int days, int daysLeft, int pay)
    {
        var player = PlayerAfterDays(days, life => life.PlayerData.myInsurance = new Insurance { days = 2, pay = 1000 });

        Assert.Equal((daysLeft, pay), (player.myInsurance?.days, player.myInsurance?.pay));
    }

    [Fact]
    public void Low_energy_sets_its_reminder_again_every_day()
    {
        var player = PlayerAfterDays(2, life => life.PlayerData.energy = 10);

        Assert.Equal(EnergyReminderText, Assert.Single(player.remindList).infoID);
    }

    [Fact]
    public void Reminders_are_shown_only_while_they_hold()
    {
        var life = CreateLife();
        life.PlayerData.energy = 10;
        life.Hiring.Employ(new Job { StartWorkHour = 9, EndWorkHour = 17 });
        life.ResetWorkRemind();
        life.RefreshVitals();
        Assert.Equal([RemindType.Work, RemindType.Energy], life.CurrentReminders.Select(remind => remind.type));

        life.ChangePlayerPro(0, 0, energy: 50);
        Assert.Equal([RemindType.Work], life.CurrentReminders.Select(remind => remind.type));

        life.PlayerData.hour = 17;
        Assert.Empty(life.CurrentReminders);
    }

    [Theory]
    [InlineData(InvestId.NoodleCart, true)]
    [InlineData(InvestId.RainyDayKiosk, false)]
    public void Only_who_owns_what_the_buyer_wants_is_reminded_of_the_selling_tip(int owned, bool isReminded)
    {
        var life = CreateLife();
        life.AddInvest(owned, 0);
        life.PlayerData.gameStatus = FirstDayStep.Over;
        life.PlayerData.SetDate(month: 1, day: 10, year: 1999);

        life.ChangeDate(0, 0, 1, 0, 0);

        Assert.Contains(life.Newspaper.FirstArticle!.InvestIdArray, id => id == InvestId.NoodleCart);
        Assert.Equal(isReminded, life.CurrentReminders.Any(remind => remind.type == RemindType.SellingTip));
    }

    [Fact]
    public void Missed_instalments_add_up_lower_the_credit_and_bring_letters()
    {
        var player = PlayerAfterDays(7 * 5, life =>
        {
            life.PlayerData.bankLoan = 400;
            life.PlayerData.bankLoanTurn = 4;
        });

        Assert.Equal((3, 75), (player.bankLoanDelayTimes, player.credit));
        Assert.Equal(5, player.getLetters.Count);
        Assert.Equal(4, player.moneyFluList.Count);
    }

    [Fact]
    public void A_festival_is_on_the_reminders_until_its_hour_is_over()
    {
        var life = CreateLife();
        life.PlayerData.mode = Mode.平民;
        life.PlayerData.SetDate(month: 2, day: 19);
        life.PlayerData.triggerEventList = [new EventControl { month = 2, days = [20], time = [17, 17], repeatTrigger = 1 }];

        life.ChangeDate(0, 0, 1, 0, 0);
        Assert.Contains(life.CurrentReminders, remind => remind.type == RemindType.Festival);

        life.PlayerData.hour = 18;
        Assert.DoesNotContain(life.CurrentReminders, remind => remind.type == RemindType.Festival);
    }

    [Theory]
    [InlineData(new[] { 7, 6 })]
    [InlineData(new[] { 1, 3, 5, 4 })]
    [InlineData(new[] { 13 })]
    public void Each_days_costs_belong_to_its_own_week_however_long_a_time_step_is(int[] steps)
    {
        var life = CreateLife();
        life.PlayerData.SetDate(month: 2, day: 15);
        life.PlayerData.money = 1000;
        life.OpenCashFlow();

        foreach (var days in steps) life.ChangeDate(0, 0, days, 0, 0);

        // The week began before the account book did, so its first day is missing.
        Assert.Equal(
            [(2, 3, 6 * 20), (2, 4, 7 * 20)],
            life.PlayerData.moneyFluList.Select(week => (week.month, week.weekOfMonth, week.lifeCost)));
    }
}
