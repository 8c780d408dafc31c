using static LanternStreet.Tests.Core.TestLife;

namespace LanternStreet.Tests.Core.Rules;

public class TaskTests
{
    const int NotStarted = GuidedTaskStatus.NotStarted;
    const int Running = GuidedTaskStatus.Running;
    const int Done = GuidedTaskStatus.Done;

    // Rows that the tables below name.
    const int TwoStepTask = 9;
    const int LongTask = 25;
    const int WantedGood = 5;
    const int ContactToGreet = 1;
    const int ThreeHearts = 40; // with the owner of the net café
    const int FourHearts = 49; // with the banker
    const int ChatWithLibrarian = 1;

    readonly DataManager life = CreateLifeWith(null,
        ("WeekTask", """
            {"id":4,"limit":3}
            {"id":7,"limit":1}
            {"id":9,"limit":2}
            {"id":25,"limit":3,"isLong":true}
            """),
        ("WeekTaskConfig", """
            {"weeks":1,"IDList1":[4],"IDList2":[7,9]}
            {"weeks":32,"IDList1":[4],"IDList2":[9]}
            {"weeks":33,"IDList1":[7],"IDList2":[4]}
            """),
        ("TaskFollow", $$"""
            {"id":1,"action":{{TaskId.Guided.SeeFilm}}}
            {"id":2,"action":{{TaskId.Guided.BuyGood}},"actionPara1":5}
            {"id":3,"action":{{TaskId.Guided.ReachWealth}},"actionPara1":5000}
            {"id":4,"action":{{TaskId.Guided.ReachHearts}},"actionPara1":{{ContactId.Librarian}},"actionPara2":3}
            {"id":5,"action":{{TaskId.Guided.Greet}},"actionPara1":1}
            """));

    // Under pressure, so that the guide suggests a film.
    public TaskTests() => life.PlayerData.press = 50;

    [Theory]
    [InlineData(0, Mode.平民, new int[0])]
    [InlineData(1, Mode.平民, new[] { 7, 9 })]
    [InlineData(1, Mode.富人, new[] { 4 })]
    [InlineData(34, Mode.平民, new[] { 9 })] // the last two weeks alternate
    [InlineData(35, Mode.富人, new[] { 7 })]
    public void The_tasks_depend_on_the_week_and_the_family(int week, Mode mode, int[] tasks)
    {
        life.PlayerData.weeks = week;
        life.PlayerData.mode = mode;

        life.InitMyWeekTask();

        Assert.Equal(tasks, life.PlayerData.myWeekTasks.Select(task => task.id));
    }

    [Theory]
    [InlineData(CompanyType.None, new[] { TaskId.Week.FridayVisit, TaskId.Week.Greet })]
    [InlineData(CompanyType.GameCompany, new[] { TaskId.Week.Greet })]
    public void The_owner_of_a_company_is_not_asked_to_wait_at_home_on_a_working_morning(int company, int[] tasks)
    {
        var life = CreateLifeWith(null,
            ("WeekTask", $$"""
                {"id":{{TaskId.Week.FridayVisit}},"limit":1}
                {"id":{{TaskId.Week.Greet}},"limit":6}
                """),
            ("WeekTaskConfig", $$"""{"weeks":0,"IDList2":[{{TaskId.Week.FridayVisit}},{{TaskId.Week.Greet}}]}"""));
        life.PlayerData.myCompanyType = company;

        life.InitMyWeekTask();

        Assert.Equal(tasks, life.PlayerData.myWeekTasks.Select(task => task.id));
    }

    [Theory]
    [InlineData(LongTask, 1, true)]
    [InlineData(LongTask, 3, false)]
    [InlineData(TaskId.Week.FinishShifts, 1, false)]
    public void Only_an_unfinished_long_task_stays_after_its_week(int task, int progress, bool stays)
    {
        life.PlayerData.myWeekTasks = [new MyWeekTask { id = task, currValue = progress, maxValue = 3 }];

        life.InitMyWeekTask();

        Assert.Equal(stays, life.CheckInWeekById(task));
    }

    [Theory]
    [InlineData(2, new[] { ThreeHearts })]
    [InlineData(4, new[] { ThreeHearts, FourHearts })] // the new one is done already
    public void A_task_for_hearts_stays_until_it_is_done_and_keeps_others_away(int heartsOfSecondFriend, int[] tasks)
    {
        var friend = CreateLifeWith(null,
            ("Contact", $$"""
                {"id":{{ContactId.NetCafeOwner}}}
                {"id":{{ContactId.Banker}}}
                """),
            ("WeekTask", $$"""
                {"id":{{ThreeHearts}},"limit":1,"npcId":{{ContactId.NetCafeOwner}},"hearts":3,"isLong":true}
                {"id":{{FourHearts}},"limit":1,"npcId":{{ContactId.Banker}},"hearts":4,"isLong":true}
                """),
            ("WeekTaskConfig", $$"""
                {"weeks":1,"IDList2":[{{ThreeHearts}}]}
                {"weeks":2,"IDList2":[{{FourHearts}}]}
                """));
        friend.PlayerData.mode = Mode.平民;
        friend.PlayerData.weeks = 1;
        friend.InitMyWeekTask();

        friend.setNpcLevel(ContactId.Banker, heartsOfSecondFriend);
        friend.PlayerData.weeks = 2;
        friend.InitMyWeekTask();

        Assert.Equal(tasks, friend.PlayerData.myWeekTasks.Select(task => task.id));
    }

    [Fact]
    public void A_week_task_is_finished_at_its_limit_and_paid_once()
    {
        life.PlayerData.weeks = 1;
        life.InitMyWeekTask();
        var events = 0;
        life.WeekTaskDoneEvent += () => events++;

        life.SyncMyWeekTaskById(TwoStepTask, 1);
        life.SyncMyWeekTaskById(TwoStepTask, -10);
        Assert.Equal((WeekTaskStatus.Open, 0), StateOf(TwoStepTask));

        life.SyncMyWeekTaskById(TwoStepTask, 5);
        life.SyncMyWeekTaskById(TaskId.Week.FinishShifts, 5); // not a task of this week
        Assert.Equal((WeekTaskStatus.Finished, 2), StateOf(TwoStepTask));
        Assert.Equal(1, events);

        life.RemoveMyWeekTaskById(TwoStepTask); // as when its reward is claimed
        life.SyncMyWeekTaskById(TwoStepTask, 5);
        Assert.False(life.AnyMyWeekTaskFinished());
        Assert.Equal(1, events);
    }

    [Fact]
    public void What_is_finished_but_unclaimed_is_paid_when_the_week_ends()
    {
        life.PlayerData.SetDate(month: 2, day: 7);
        life.OpenCashFlow();
        life.PlayerData.weeks = 4;
        life.PlayerData.mode = Mode.平民;
        life.PlayerData.myWeekTasks =
        [
            new MyWeekTask { id = TwoStepTask, currValue = 2, maxValue = 2 },
            new MyWeekTask { id = TaskId.Week.FinishShifts, currValue = 2, maxValue = 3 },
        ];

        life.ChangeDate(0, 0, 1, 0, 0);

        Assert.Equal(500, life.PlayerData.moneyFluList.Sum(week => week.taskReward));
        Assert.Empty(life.PlayerData.myWeekTasks);
    }

    [Fact]
    public void A_task_for_what_happens_once_in_a_life_is_finished_if_it_has_happened()
    {
        var founder = CreateLifeWith(null,
            ("WeekTask", """
                {"id":0,"limit":1}
                {"id":4,"limit":3}
                {"id":10,"limit":1}
                """),
            ("WeekTaskConfig", """{"weeks":1,"IDList1":[0,4,10],"IDList2":[0,4,10]}"""));
        founder.PlayerData.weeks = 1;
        founder.PlayerData.createCompanys = 1;

        founder.InitMyWeekTask();

        Assert.Equal([1, 0, 0], founder.PlayerData.myWeekTasks.Select(task => task.currValue));
    }

    [Fact]
    public void Guided_tasks_follow_each_other_in_their_order()
    {
        life.StartMyTaskFollow();

        life.DoneMyTaskFollow_Repeat(TaskId.Guided.BuyGood, WantedGood); // not its turn yet
        life.DoneMyTaskFollow_Repeat(TaskId.Guided.SeeFilm, 99);
        Assert.Equal([Done, NotStarted, NotStarted, NotStarted, NotStarted], Statuses);

        life.RefuseMyTaskFollow();
        life.DoneMyTaskFollow_Repeat(TaskId.Guided.BuyGood, WantedGood + 1);
        Assert.Equal(2, life.TaskFollowStatus());

        life.DoneMyTaskFollow_Repeat(TaskId.Guided.BuyGood, WantedGood);
        for (var i = 0; i < 4; i++) life.RefuseMyTaskFollow();
        life.DoneMyTaskFollow_Repeat(TaskId.Guided.SeeFilm, 0);
        Assert.Equal(-1, life.PlayerData.myTaskFollowIndex);
    }

    [Fact]
    public void A_guided_task_that_cannot_be_done_is_passed_over_until_it_can()
    {
        var owner = CreateLifeWith(null, ("TaskFollow", $$"""
            {"id":1,"action":{{TaskId.Guided.PlaceAdvert}}}
            {"id":2,"action":{{TaskId.Guided.SeeFilm}}}
            {"id":3,"action":{{TaskId.Guided.DrinkAtBar}}}
            """));
        owner.PlayerData.gameStatus = FirstDayStep.Over;
        owner.PlayerData.press = 50;
        owner.PlayerData.myCompanyType = CompanyType.GameCompany;
        owner.StartMyTaskFollow();
        Assert.Equal(1, owner.TaskRewards.GuidedTask?.Row.id);

        owner.PlayerData.myCompanyType = CompanyType.OnlineShop;
        owner.ChangeDate(0, 0, 0, 1, 0);
        Assert.Equal(2, owner.TaskRewards.GuidedTask?.Row.id);
        owner.RefuseMyTaskFollow();
        Assert.Equal(3, owner.TaskRewards.GuidedTask?.Row.id);
        owner.RefuseMyTaskFollow();
        Assert.Null(owner.TaskRewards.GuidedTask);

        owner.PlayerData.myCompanyType = CompanyType.GameCompany;
        owner.ChangeDate(0, 0, 0, 1, 0);
        Assert.Equal(1, owner.TaskRewards.GuidedTask?.Row.id);
        owner.RefuseMyTaskFollow();
        Assert.Equal(-1, owner.PlayerData.myTaskFollowIndex);
    }

    [Fact]
    public void Food_that_restores_health_is_suggested_only_when_some_is_missing()
    {
        var eater = CreateLifeWith(null,
            ("Shop", $$"""{"shopId":{{WantedGood}},"healthy":3}"""),
            ("TaskFollow", $$"""
            {"id":1,"action":{{TaskId.Guided.BuyGood}},"actionPara1":{{WantedGood}}}
            {"id":2,"action":{{TaskId.Guided.DrinkAtBar}}}
            """));
        eater.PlayerData.gameStatus = FirstDayStep.Over;
        eater.PlayerData.healthy = DataManager.MaxHealth;
        eater.StartMyTaskFollow();
        Assert.Equal(2, eater.TaskRewards.GuidedTask?.Row.id);

        eater.PlayerData.healthy--;
        eater.RefuseMyTaskFollow();
        Assert.Equal(1, eater.TaskRewards.GuidedTask?.Row.id);
    }

    [Fact]
    public void No_film_is_suggested_while_the_stress_cannot_fall()
    {
        var player = life.PlayerData;
        player.gameStatus = FirstDayStep.Over;
        player.press = life.MinPressure;
        life.StartMyTaskFollow();
        Assert.Equal(2, life.TaskRewards.GuidedTask?.Row.id);

        player.press++;
        life.RefuseMyTaskFollow();
        Assert.Equal(1, life.TaskRewards.GuidedTask?.Row.id);
    }

    [Theory]
    [InlineData(1, Running)]
    [InlineData(2, Done)]
    public void The_task_to_buy_a_book_starts_as_done_only_if_none_is_left_to_buy(int booksOwned, int status)
    {
        var reader = CreateLifeWith(null,
            ("TaskFollow", $$"""{"id":1,"action":{{TaskId.Guided.BuyBook}}}"""),
            ("Book", """
                {"id":1}
                {"id":2}
                """));
        for (var id = 1; id <= booksOwned; id++) reader.buyBookById(id);

        reader.StartMyTaskFollow();

        Assert.Equal(status, reader.PlayerData.myTaskFollows[0].status);
    }

    [Fact]
    public void A_one_time_action_counts_for_later_guided_tasks()
    {
        life.changNpcSayHello(ContactToGreet);
        life.StartMyTaskFollow();
        life.DoneMyTaskFollow_Once(TaskId.Guided.ReachHearts, ContactId.Librarian, 2);
        life.DoneMyTaskFollow_Once(TaskId.Guided.ReachHearts, ContactId.NetCafeOwner, 3);
        Assert.Equal([Running, NotStarted, NotStarted, NotStarted, Done], Statuses);

        life.PlayerData.bankAccount = 4000;
        life.ChangePlayerPro(1000);
        life.DoneMyTaskFollow_Once(TaskId.Guided.ReachHearts, ContactId.Librarian, 4);
        Assert.Equal([Running, NotStarted, Done, Done, Done], Statuses);

        for (var i = 0; i < 4; i++) life.RefuseMyTaskFollow();
        Assert.Equal((4, Done), (life.PlayerData.myTaskFollowIndex, Statuses[4])); // its reward can be claimed
    }

    [Fact]
    public void The_daily_task_raises_the_job_performance_once_a_day()
    {
        life.Hiring.Employ(new Job { limitValue = 130 });
        life.PlayerData.myTaskDaily = new MyTaskDaily { id = 2 };

        foreach (var taskId in new[] { 1, 2, 2 }) life.SyncMyTaskDailyById(taskId);
        Assert.Equal((DailyTaskStatus.Done, 6), (life.PlayerData.myTaskDaily.status, life.PlayerData.job!.value));

        life.ChangeDate(0, 0, 1, 0, 0);
        life.SyncMyTaskDailyById(life.PlayerData.myTaskDaily.id);
        Assert.Equal(12, life.PlayerData.job!.value);
    }

    [Fact]
    public void The_daily_task_is_one_that_the_player_can_do()
    {
        var reader = CreateLifeWith(null,
            ("Contact", $$"""{"id":{{ContactId.Librarian}}}"""),
            ("TaskDaily", $$"""
                {"id":{{ChatWithLibrarian}},"npcId":{{ContactId.Librarian}}}
                {"id":{{TaskId.Daily.BuyLotteryTicket}}}
                {"id":{{TaskId.Daily.HandInManuscript}}}
                """));
        Assert.Equal([ChatWithLibrarian, TaskId.Daily.BuyLotteryTicket], DrawnTasks());

        reader.inBlackListById(ContactId.Librarian);
        reader.PlayerData.WritingStatus = ManuscriptStatus.Commissioned;
        Assert.Equal([TaskId.Daily.BuyLotteryTicket, TaskId.Daily.HandInManuscript], DrawnTasks());

        int[] DrawnTasks()
        {
            HashSet<int> drawn = [];
            for (var i = 0; i < 50; i++)
            {
                reader.ResetTaskDaily();
                drawn.Add(reader.PlayerData.myTaskDaily.id);
            }
            return [.. drawn.Order()];
        }
    }

    int[] Statuses => [.. life.PlayerData.myTaskFollows.Select(task => task.status)];

    (int Status, int Progress) StateOf(int taskId) =>
        (life.GetMyWeekTaskStatusById(taskId), life.GetMyWeekTaskById(taskId)!.currValue);

    [Fact]
    public void What_was_done_earlier_that_day_counts_for_one_guided_task_that_asks_for_it()
    {
        const string BuyThenTwoFilms = """
            {"id":1,"action":14,"actionPara1":5}
            {"id":2,"action":11}
            {"id":3,"action":11}
            """;
        var life = CreateLifeWith(null, ("TaskFollow", BuyThenTwoFilms));
        life.PlayerData.press = 50;
        life.PlayerData.gameStatus = FirstDayStep.Over;
        life.StartMyTaskFollow();
        life.DoneMyTaskFollow_Repeat(TaskId.Guided.SeeFilm, 0);
        Assert.Equal([Running, NotStarted, NotStarted], life.PlayerData.myTaskFollows.Select(task => task.status));

        life.RefuseMyTaskFollow();
        Assert.Equal(Done, life.PlayerData.myTaskFollows[1].status);
        life.RefuseMyTaskFollow();
        Assert.Equal(Running, life.PlayerData.myTaskFollows[2].status);

        life.PlayerData.myTaskFollowIndex = 0;
        life.DoneMyTaskFollow_Repeat(TaskId.Guided.SeeFilm, 0);
        life.ChangeDate(0, 0, 1, 0, 0);
        life.PlayerData.myTaskFollows[1].status = NotStarted;
        life.RefuseMyTaskFollow();
        Assert.Equal(Running, life.PlayerData.myTaskFollows[1].status);
    }

    [Theory]
    [InlineData(2, Done)]
    [InlineData(8, Running)]
    public void An_evening_out_counts_until_the_next_morning(int hoursLater, int status)
    {
        var life = CreateLifeWith(null, ("TaskFollow", """
            {"id":1,"action":14,"actionPara1":5}
            {"id":2,"action":9}
            """));
        life.PlayerData.gameStatus = FirstDayStep.Over;
        life.PlayerData.hour = 23;
        life.StartMyTaskFollow();
        life.DoneMyTaskFollow_Repeat(TaskId.Guided.DrinkAtBar, 0);

        life.ChangeDate(0, 0, 0, hoursLater, 0);
        life.RefuseMyTaskFollow();

        Assert.Equal(status, life.PlayerData.myTaskFollows[1].status);
    }
}
