/*
 * Settles a bird game run with a given number of chimneys and checks the pay, the hours, the cash
 * flow and the tasks. Two promotion tasks and one week task are set up first, so that a single
 * call to Settle shows which of them a run advances.
 */
using static LanternStreet.Tests.Core.TestLife;

namespace LanternStreet.Tests.Core.MiniGames;

public class BirdGameRulesTests
{
    [Theory]
    [InlineData(0, PlaceId.Street, 0, 0, 0)]
    [InlineData(7, PlaceId.Street, 1, 0, 0)]
    [InlineData(18, PlaceId.Street, 1, 1, 1)]
    [InlineData(18, PlaceId.OnlineShop, 0, 0, 1)] // promotion tasks count only runs on the street
    public void A_run_pays_by_chimneys_and_advances_the_tasks_that_it_meets(
        int chimneys, int place, int shortRuns, int longRuns, int weekTaskRuns)
    {
        var life = CreateLifeWith(null, ("JobTask", $$"""
            {"id":{{TaskId.Promotion.BirdRunsOfEight}},"para1":9,"para2":3}
            {"id":{{TaskId.Promotion.BirdRunOfFiveToday}},"para1":9,"para2":1}
            """));
        var player = life.PlayerData;
        life.senceNow = new Sence { id = place };
        // The cash flow has to be open before the run is settled, because the pay is looked up in
        // its newest entry below.
        life.OpenCashFlow();
        var longRunTask = new JobTaskState { id = TaskId.Promotion.BirdRunsOfEight };
        var shortRunTask = new JobTaskState { id = TaskId.Promotion.BirdRunOfFiveToday };
        player.job = new Job { JobTaskStates = [longRunTask, shortRunTask] };
        player.myWeekTasks.Add(new MyWeekTask { id = TaskId.Week.BirdGameScore, maxValue = 1 });
        var money = player.money;
        var foresight = player.foresight;
        var hour = player.hour;

        life.BirdGame.Settle(chimneys);

        // Foresight and the three hours do not depend on success: a run with no chimneys gets them
        // too.
        Assert.Equal((money + chimneys * 10, foresight + 10, hour + 3), (player.money, player.foresight, player.hour));
        Assert.Equal((chimneys * 10, chimneys * 10), (player.dayCashFlow.game, player.moneyFluList[^1].game));
        // Seven chimneys meet the task for five but not the one for eight, while 18 meet both.
        Assert.Equal((shortRuns, longRuns), (shortRunTask.current, longRunTask.current));
        Assert.Equal(weekTaskRuns, player.myWeekTasks[0].currValue);
    }
}
