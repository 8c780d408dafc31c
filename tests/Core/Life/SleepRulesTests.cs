using static LanternStreet.Tests.Core.SmallStreet;

namespace LanternStreet.Tests.Core.Life;

/// <summary>What a night at home and the post bring.</summary>
public class SleepRulesTests
{
    [Theory]
    [InlineData(22, 80, 1, 70)] // a poor bed: health decides
    [InlineData(22, 70, 1, 62)]
    [InlineData(22, 80, 10, 90)] // nine hours of a good one
    [InlineData(2, 80, 10, 70)]
    [InlineData(22, 80, 15, 100)] // nobody is more than rested
    public void A_night_gives_back_what_the_bed_or_the_health_is_good_for(int hour, int healthy, int bed, int energy)
    {
        var life = LifeWith(null, ("House", $$"""{"id":1,"type":1,"enegy":{{bed}}}"""));
        var role = life.PlayerData;
        role.SetDate(2, 1);
        role.hasHome = true;
        role.myHouse.id = 1;
        role.hour = hour;
        role.healthy = healthy;
        role.energy = 0;
        life.Sleep.SleepAtHome();
        Assert.Equal((7, energy), (role.hour, role.energy));
    }

    [Theory]
    [InlineData(1000, 26)]
    [InlineData(-1000, 36)]
    public void House_and_mural_take_pressure_for_eight_hours_and_a_dear_day_brings_some_back(int day, int press)
    {
        var life = LifeWith(null, ("House", """{"id":1,"type":1,"press":-2}"""), ("Shop", """{"shopId":5,"press":-1}"""));
        var role = life.PlayerData;
        role.SetDate(2, 1);
        role.hasHome = true;
        role.myHouse.id = 1;
        role.mural_id = 5;
        role.hour = 22;
        role.press = 50;
        role.dayCashFlow.income = Math.Max(day, 0);
        role.dayCashFlow.outlay = Math.Max(-day, 0);
        life.Sleep.SleepAtHome();
        Assert.Equal(press, role.press);
    }

    [Fact]
    public void Letters_are_read_in_the_order_in_which_they_came_and_the_tables_stay_as_they_are()
    {
        var life = CreateLife();
        var role = life.PlayerData;
        foreach (var (id, days) in new[] { (1, 2), (2, 0), (13, 0) })
            role.getLetters.Add(life.GameData.AllLetters.Find(id)! with { arriveDay = days });

        Assert.Equal([2, 13, null], [life.Letters.TakeNext()?.id, life.Letters.TakeNext()?.id, life.Letters.TakeNext()?.id]);
        Assert.False(life.Letters.LookForPost());
        life.ChangeDate(0, 0, 2, 0, 0);
        Assert.True(life.Letters.LookForPost());
        Assert.Equal(0, life.GameData.AllLetters.Find(1)!.arriveDay);
    }
}
