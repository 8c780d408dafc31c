using static LanternStreet.Tests.Core.SmallStreet;

namespace LanternStreet.Tests.Core.MiniGames;

public class BirdGameRulesTests
{
    [Theory]
    [InlineData(0, PlaceId.Street, 0, 0, 0)]
    [InlineData(7, PlaceId.Street, 1, 0, 0)]
    [InlineData(18, PlaceId.Street, 1, 1, 1)]
    [InlineData(18, PlaceId.OnlineShop, 0, 0, 1)] // jobs ask only those who play on the street
    public void A_run_pays_and_reports_to_whoever_asked_for_it(int count, int place, int job, int betterJob, int week)
    {
        var life = LifeWith(null, ("JobTask", """
            {"id":10012,"para1":9,"para2":3}
            {"id":10015,"para1":9,"para2":1}
            """));
        var role = life.PlayerData;
        life.senceNow = new Sence { id = place };
        life.OpenBooks();
        role.job = new Job { JobTaskStates = [new JobTaskState { id = 10012 }, new JobTaskState { id = 10015 }] };
        role.myWeekTasks.Add(new MyWeekTask { id = 37, maxValue = 1 });
        var money = role.money;
        var foresight = role.foresight;
        var hour = role.hour;

        life.BirdGame.Settle(count);

        Assert.Equal((money + count * 10, foresight + 10, hour + 3), (role.money, role.foresight, role.hour));
        Assert.Equal((count * 10, count * 10), (role.dayCashFlow.game, role.moneyFluList[^1].game));
        Assert.Equal((job, betterJob), (role.job.JobTaskStates[1].current, role.job.JobTaskStates[0].current));
        Assert.Equal(week, role.myWeekTasks[0].currValue);
    }
}
