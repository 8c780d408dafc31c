namespace LanternStreet.Tests.Core.Life;

public class DayOffRulesTests
{
    const int Saturday = 6;

    [Theory]
    [InlineData("8:00", 200)]
    [InlineData("13:00", 100)] // half of the shift is left
    [InlineData("16:50", 0)] // it would be over on arrival
    public void A_day_off_costs_the_pay_that_could_still_be_earned(string time, int lostPay)
    {
        var life = TestLife.CreateLife();
        var player = life.PlayerData;
        (player.gameStatus, player.isEmployee, player.week) = (FirstDayStep.Over, true, Saturday);
        player.job = new Job { money = 200, StartWorkHour = 9, EndWorkHour = 17 };
        (player.hour, player.minute) = (int.Parse(time.Split(':')[0]), int.Parse(time.Split(':')[1]));

        Assert.Equal((lostPay > 0, lostPay), (life.DaysOff.IsOffered, life.DaysOff.LostPay.Quiet));
        Assert.Equal(life.Work.PayIfLeavingNow, lostPay);
    }

    [Fact]
    public void A_day_off_costs_what_it_says_and_is_offered_only_with_a_shift_at_the_weekend()
    {
        var life = TestLife.CreateLife();
        var player = life.PlayerData;
        player.isEmployee = true;
        player.job = new Job { money = 200, StartWorkHour = 9, EndWorkHour = 17 };
        player.SetDate(1, 20, year: 1999);
        player.hour = 8;
        player.money = 1000;
        player.week = Saturday - 1;
        Assert.False(life.DaysOff.IsOffered);
        player.week = Saturday;
        Assert.Equal((true, 200, SleepRules.PressureForOverspending), (life.DaysOff.IsOffered, life.DaysOff.LostPay.Quiet, life.DaysOff.Pressure));

        player.hasHome = true;
        life.Sleep.SleepAtHome();
        Assert.True(life.Sleep.OverspentYesterday);
        Assert.Equal((true, 0), (life.Work.HasShiftToday, player.lazyTime));
    }

    [Theory]
    [InlineData(WeekdayId.Saturday, 699, false)] // Sunday's pay comes after the bank has closed
    [InlineData(WeekdayId.Sunday, 699, false)]
    [InlineData(WeekdayId.Sunday, 700, true)]
    public void A_day_off_is_not_offered_without_the_cash_for_an_instalment_that_is_due(int weekday, int cash, bool isOffered)
    {
        var life = TestLife.CreateLife();
        var player = life.PlayerData;
        (player.isEmployee, player.week, player.hour) = (true, weekday, 8);
        player.job = new Job { money = 200, StartWorkHour = 9, EndWorkHour = 17 };
        (player.bankLoanTurn, player.bankLoanEachTurn, player.money) = (4, 700, cash);

        Assert.Equal(isOffered, life.DaysOff.IsOffered);
    }
}
