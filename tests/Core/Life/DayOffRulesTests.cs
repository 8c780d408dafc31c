namespace LanternStreet.Tests.Core.Life;

public class DayOffRulesTests
{
    const int Saturday = 6;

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
}
