using static LanternStreet.Tests.Core.SmallStreet;

namespace LanternStreet.Tests.Core.Rules;

public class TaskTests
{
    readonly DataManager life = LifeWith(null,
        ("WeekTask", """
            {"id":4,"limit":3}
            {"id":7,"limit":1}
            {"id":9,"limit":2}
            {"id":25,"limit":3}
            """),
        ("WeekTaskConfig", """
            {"weeks":1,"IDList1":[4],"IDList2":[7,9]}
            {"weeks":32,"IDList1":[4],"IDList2":[9]}
            {"weeks":33,"IDList1":[7],"IDList2":[4]}
            """),
        ("TaskFollow", """
            {"id":1,"action":11}
            {"id":2,"action":14,"actionPara1":5}
            {"id":3,"action":37,"actionPara1":5000}
            {"id":4,"action":44,"actionPara1":27,"actionPara2":3}
            {"id":5,"action":2,"actionPara1":1}
            """));

    [Theory]
    [InlineData(0, Mode.平民, new int[0])]
    [InlineData(1, Mode.平民, new[] { 7, 9 })]
    [InlineData(1, Mode.富人, new[] { 4 })]
    [InlineData(34, Mode.平民, new[] { 9 })] // the last two weeks take turns
    [InlineData(35, Mode.富人, new[] { 7 })]
    public void Every_week_has_its_tasks(int week, Mode mode, int[] tasks)
    {
        life.PlayerData.weeks = week;
        life.PlayerData.mode = mode;

        life.InitMyWeekTask();

        Assert.Equal(tasks, life.PlayerData.myWeekTasks.Select(task => task.id));
    }

    [Theory]
    [InlineData(25, 1, true)]
    [InlineData(25, 3, false)]
    [InlineData(4, 1, false)]
    public void Only_a_long_task_outlives_its_week_and_only_unfinished(int task, int progress, bool stays)
    {
        life.PlayerData.myWeekTasks = [new MyWeekTask { id = task, currValue = progress, maxValue = 3 }];

        life.InitMyWeekTask();

        Assert.Equal(stays, life.CheckInWeekById(task));
    }

    [Fact]
    public void A_week_task_is_finished_at_its_limit_and_paid_once()
    {
        life.PlayerData.weeks = 1;
        life.InitMyWeekTask();
        var told = 0;
        life.WeekTaskDoneEvent += () => told++;

        life.SyncMyWeekTaskById(9, 1);
        life.SyncMyWeekTaskById(9, -10);
        Assert.Equal((1, 0), (life.GetMyWeekTaskStatusById(9), life.GetMyWeekTaskById(9)!.currValue));

        life.SyncMyWeekTaskById(9, 5);
        life.SyncMyWeekTaskById(4, 5); // not a task of this week
        Assert.Equal((2, 2, 1), (life.GetMyWeekTaskStatusById(9), life.GetMyWeekTaskById(9)!.currValue, told));

        life.RemoveMyWeekTaskById(9); // with its reward
        life.SyncMyWeekTaskById(9, 5);
        Assert.False(life.AnyMyWeekTaskFinished());
        Assert.Equal(1, told);
    }

    [Fact]
    public void Guided_tasks_follow_each_other_in_their_order()
    {
        life.StartMyTaskFollow();

        life.DoneMyTaskFollow_Repeat(14, 5); // not its turn yet
        life.DoneMyTaskFollow_Repeat(11, 99);
        Assert.Equal([0, -1, -1, -1, -1], Statuses);

        life.RefuseMyTaskFollow();
        life.DoneMyTaskFollow_Repeat(14, 6); // another good
        Assert.Equal(2, life.TaskFollowStatus());

        life.DoneMyTaskFollow_Repeat(14, 5);
        for (var i = 0; i < 4; i++) life.RefuseMyTaskFollow();
        life.DoneMyTaskFollow_Repeat(11, 0);
        Assert.Equal(-1, life.PlayerData.myTaskFollowIndex);
    }

    [Fact]
    public void What_happens_only_once_counts_before_its_turn()
    {
        life.changNpcSayHello(1);
        life.StartMyTaskFollow();
        life.DoneMyTaskFollow_Once(44, 27, 2);
        life.DoneMyTaskFollow_Once(44, 28, 3);
        Assert.Equal([1, -1, -1, -1, 0], Statuses);

        life.PlayerData.bankAccount = 4000;
        life.ChangePlayerPro(1000);
        life.DoneMyTaskFollow_Once(44, 27, 4);
        Assert.Equal([1, -1, 0, 0, 0], Statuses);

        for (var i = 0; i < 4; i++) life.RefuseMyTaskFollow();
        Assert.Equal((4, 0), (life.PlayerData.myTaskFollowIndex, Statuses[4])); // its reward waits
    }

    [Fact]
    public void The_task_of_the_day_impresses_the_boss_once()
    {
        life.PlayerData.job = new Job { limitValue = 130 };
        life.PlayerData.myTaskDaily = new MyTaskDaily { id = 2 };

        foreach (var deed in new[] { 1, 2, 2 }) life.SyncMyTaskDailyById(deed);
        Assert.Equal((1, 6), (life.PlayerData.myTaskDaily.status, life.PlayerData.job.value));

        life.ChangeDate(0, 0, 1, 0, 0);
        life.SyncMyTaskDailyById(life.PlayerData.myTaskDaily.id);
        Assert.Equal(12, life.PlayerData.job.value);
    }

    int[] Statuses => [.. life.PlayerData.myTaskFollows.Select(task => task.status)];
}
