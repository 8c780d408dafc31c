using static LanternStreet.Tests.Core.TestLife;

namespace LanternStreet.Tests.Core.Life;

/// <summary>Browsing and starting games, in the internet café and at home.</summary>
public class ComputerRulesTests
{
    const int TooLate = ComputerRules.Txt.TooLateForGame;

    readonly DataManager life = CreateLifeWith(null, ("Sences", """{"id":8,"senceStartTime":900,"senceEndTime":2300}"""));

    PlayerData Player => life.PlayerData;

    [Theory]
    [InlineData(ComputerPlace.NetCafe, 21, 30, 0, 0)]
    [InlineData(ComputerPlace.NetCafe, 21, 29, 0, SharedTxt.TooTired)]
    [InlineData(ComputerPlace.NetCafe, 22, 29, 0, TooLate)]
    [InlineData(ComputerPlace.NetCafe, 23, 30, SharedTxt.ClosingTime, SharedTxt.ClosingTime)]
    [InlineData(ComputerPlace.NetCafe, 0, 30, SharedTxt.ClosingTime, SharedTxt.ClosingTime)] // after a game that began at 21:00
    [InlineData(ComputerPlace.Home, 23, 30, 0, TooLate)]
    [InlineData(ComputerPlace.Home, 3, 30, 0, 0)]
    public void Late_hours_and_low_energy_refuse(ComputerPlace place, int hour, int energy, int browsing, int game)
    {
        Player.hour = hour;
        Player.energy = energy;
        Assert.Equal((RefusalWith(browsing), RefusalWith(game)), (life.Browsing.RefusalOf(place), life.Computers.RefusalOfGame(place)));
    }

    [Theory]
    [InlineData(ComputerPlace.NetCafe, 50, 10, 0, 1)]
    [InlineData(ComputerPlace.NetCafe, 4, 4, 0, 1)]
    [InlineData(ComputerPlace.Home, 50, 0, 10, 0)]
    public void An_hour_books_what_it_charges(ComputerPlace place, int money, int cafeCost, int internetCost, int taskProgress)
    {
        Player.SetDate(month: 2, day: 1, hour: 12);
        Player.money = money;
        Player.energy = 50;
        Player.myWeekTasks = [new MyWeekTask { id = TaskId.Week.BrowseAtNetCafe, inWeek = true, maxValue = 2 }];

        life.Browsing.Turn(place, BrowsingKind.Web);

        Assert.Equal((money - cafeCost - internetCost, 49, 13), ((int)Player.money, Player.energy, Player.hour));
        Assert.Equal((cafeCost, internetCost), (Player.dayCashFlow.netBarCost, Player.dayCashFlow.internetCost));
        Assert.Equal(taskProgress, Player.myWeekTasks[0].currValue);
    }

    [Theory]
    [InlineData(BrowsingKind.Web, 1, 0)]
    [InlineData(BrowsingKind.Social, 0, 1)]
    public void Each_of_the_two_points_is_drawn_on_its_own(BrowsingKind kind, int web, int social)
    {
        var outcomes = new HashSet<Attributes>();
        for (var hour = 0; hour < 40; hour++)
        {
            Player.hour = 12;
            outcomes.Add(life.Browsing.Turn(ComputerPlace.Home, kind).Effect.Attributes);
        }

        var first = new Attributes(Leader: web, Social: social);
        var second = new Attributes(Foresight: web, Iq: social);
        Assert.True(outcomes.SetEquals([default, first, second, first + second]));
    }

    [Theory]
    [InlineData(9, 0)]
    [InlineData(27, 6)]
    public void Every_ten_chimneys_bring_closeness(int chimneys, int closeness) =>
        Assert.Equal(closeness, BirdGameRules.ClosenessFor(chimneys));
}
