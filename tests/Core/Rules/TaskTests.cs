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
    const int ChatWithLibrarian = 1;

    static readonly string ThreeVisits = $$"""
        {"id":1,"action":{{TaskId.Guided.SeeFilm}}}
        {"id":2,"action":{{TaskId.Guided.DrinkAtBar}}}
        {"id":3,"action":{{TaskId.Guided.DrinkAtCafe}}}
        """;

    readonly RecordingShell shell = new();
    readonly DataManager life;

    public TaskTests() => life = CreateLifeWith(shell,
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
        ("TaskFollow", $$"""
            {"id":1,"action":{{TaskId.Guided.SeeFilm}}}
            {"id":2,"action":{{TaskId.Guided.BuyGood}},"actionPara1":5}
            {"id":3,"action":{{TaskId.Guided.ReachWealth}},"actionPara1":5000}
            {"id":4,"action":{{TaskId.Guided.ReachHearts}},"actionPara1":{{ContactId.Librarian}},"actionPara2":3}
            {"id":5,"action":{{TaskId.Guided.Greet}},"actionPara1":1}
            """),
        ("Job", """{"id":2,"jobLevel":2}"""));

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
    public void Only_an_unfinished_task_without_deadline_stays_after_its_week(int task, int progress, bool stays)
    {
        life.PlayerData.myWeekTasks = [new MyWeekTask { id = task, currValue = progress, maxValue = 3 }];

        life.InitMyWeekTask();

        Assert.Equal(stays, life.CheckInWeekById(task));
    }

    [Fact]
    public void A_task_that_stays_and_comes_again_is_there_twice_and_both_advance()
    {
        var traveller = CreateLifeWith(null,
            ("WeekTask", $$"""{"id":{{LongTask}},"limit":3}"""),
            ("WeekTaskConfig", $$"""{"weeks":0,"IDList2":[{{LongTask}}]}"""));

        traveller.InitMyWeekTask();
        traveller.SyncMyWeekTaskById(LongTask, 1);
        traveller.InitMyWeekTask();
        traveller.SyncMyWeekTaskById(LongTask, 1);

        Assert.Equal([2, 1], traveller.PlayerData.myWeekTasks.Select(task => task.currValue));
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
    public void A_task_for_what_cannot_happen_again_is_left_out()
    {
        var founder = CreateLifeWith(null,
            ("Certificate", $$"""{"id":{{CertificateId.NightSchoolPass}}}"""),
            ("WeekTask", $$"""
                {"id":{{TaskId.Week.RegisterCompany}},"limit":1}
                {"id":{{TaskId.Week.EnterCollege}},"limit":1}
                {"id":{{TaskId.Week.Greet}},"limit":6}
                """),
            ("WeekTaskConfig", $$"""
                {"weeks":0,"IDList2":[{{TaskId.Week.RegisterCompany}},{{TaskId.Week.EnterCollege}},{{TaskId.Week.Greet}}]}
                """));
        founder.InitMyWeekTask();
        Assert.Equal(3, founder.PlayerData.myWeekTasks.Count);

        founder.PlayerData.myCompanyType = CompanyType.OnlineShop;
        founder.GetCerById(CertificateId.NightSchoolPass);
        founder.InitMyWeekTask();

        Assert.Equal([TaskId.Week.Greet], founder.PlayerData.myWeekTasks.Select(task => task.id));
    }

    [Fact]
    public void A_task_whose_story_was_told_does_not_come_again()
    {
        const int kite = 11;
        var life = CreateLifeWith(null,
            ("WeekTask", $$"""{"id":{{kite}},"limit":1}"""),
            ("WeekTaskConfig", $$"""{"weeks":0,"IDList2":[{{kite}}]}"""),
            ("EventControl", $$"""{"id":1,"senceID":[17],"triggerType":{{StoryTrigger.WeekTask}},"para1":1,"para2":{{kite}},"eventHeadID":1}"""));
        life.InitMyWeekTask();
        Assert.True(life.CheckInWeekById(kite));

        life.PlayerData.triggerEventList.Clear();
        life.InitMyWeekTask();

        Assert.Empty(life.PlayerData.myWeekTasks);
    }

    [Fact]
    public void The_task_to_invest_leads_to_the_newspaper_only_if_it_offers_something()
    {
        var reader = CreateLifeWith(null,
            ("News", $$"""{"newsId":1,"newsType":{{NewsType.InvestOffer}},"InvestIdArray":[5]}"""),
            ("Invest", """{"id":5}"""));
        var task = new TaskFollow { action = TaskId.Guided.BuyInvestment, senceId = PlaceId.Home };
        Assert.Equal(0, reader.TaskRewards.DestinationOf(task));

        reader.PlayerData.rentHome = true;
        (reader.PlayerData.newsIds, reader.PlayerData.hour) = ([0, 0, 1], 19);
        Assert.Equal(PlaceId.Home, reader.TaskRewards.DestinationOf(task));

        reader.PlayerData.newsInvestBuy = true;
        Assert.Equal(0, reader.TaskRewards.DestinationOf(task));
    }

    [Fact]
    public void Guided_tasks_follow_each_other_in_their_order()
    {
        life.StartMyTaskFollow();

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
    public void A_guided_task_comes_in_its_turn_also_right_after_the_player_has_done_the_same()
    {
        var guest = CreateLifeWith(null, ("TaskFollow", ThreeVisits));
        guest.PlayerData.gameStatus = FirstDayStep.Over;
        guest.PlayerData.myTaskFollows[1].restsUntil = int.MaxValue; // from a version in which it would have waited
        guest.StartMyTaskFollow();

        guest.DoneMyTaskFollow_Repeat(TaskId.Guided.DrinkAtBar, 0);
        guest.RefuseMyTaskFollow();

        Assert.Equal((2, false), ShownTask(guest));
    }

    [Fact]
    public void Hearts_that_the_player_has_count_from_the_weeks_first_day_on()
    {
        const int threeHearts = 39;
        var friend = CreateLifeWith(null,
            ("WeekTask", $$"""{"id":{{threeHearts}},"limit":1,"npcId":{{ContactId.Librarian}},"hearts":3}"""),
            ("WeekTaskConfig", $$"""{"weeks":1,"IDList2":[{{threeHearts}}]}"""));
        friend.PlayerData.mode = Mode.平民;
        friend.PlayerData.SetDate(month: 2, day: 7);
        friend.PlayerData.npcs = [new Npc { id = ContactId.Librarian, Level = 4 }];

        friend.ChangeDate(0, 0, 1, 0, 0);
        Assert.True(friend.CheckMyWeekTaskFinished(threeHearts), "open on Monday");
        friend.OpenCashFlow();
        friend.ChangeDate(0, 0, 7, 0, 0);
        Assert.Equal(200, friend.PlayerData.moneyFluList.Sum(week => week.taskReward));
    }

    [Fact]
    public void An_action_counts_for_the_next_task_while_a_finished_one_waits_for_its_claim()
    {
        var guest = CreateLifeWith(null, ("TaskFollow", ThreeVisits));
        guest.PlayerData.gameStatus = FirstDayStep.Over;
        guest.StartMyTaskFollow();

        foreach (var action in new[] { TaskId.Guided.SeeFilm, TaskId.Guided.SeeFilm, TaskId.Guided.DrinkAtBar, TaskId.Guided.DrinkAtBar })
            guest.DoneMyTaskFollow_Repeat(action, 0);

        Assert.Equal(2, guest.PlayerData.myTaskFollows.Count(task => task.status == Done));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)] // The lesson waits, but the player goes to see the offer at once.
    public void What_the_papers_lesson_makes_the_player_buy_counts_before_its_turn(bool isBeforeShift)
    {
        var reader = CreateLifeWith(null,
            ("News", $$"""{"newsId":1,"newsType":{{NewsType.InvestOffer}},"InvestIdArray":[5]}"""),
            ("Invest", """{"id":5}"""),
            ("TaskFollow", $$"""
                {"id":1,"action":{{TaskId.Guided.SeeFilm}}}
                {"id":2,"action":{{TaskId.Guided.BuyInvestment}}}
                {"id":3,"action":{{TaskId.Guided.ReadNewspaper}}}
                """));
        reader.PlayerData.gameStatus = FirstDayStep.Over;
        (reader.PlayerData.newsIds, reader.PlayerData.hour, reader.PlayerData.money) = ([0, 0, 1], 17, 100_000);
        reader.PlayerData.FirstNewsInvest = NewsLessonStep.OpenForOffer;
        reader.StartMyTaskFollow();

        if (isBeforeShift) (reader.PlayerData.isEmployee, reader.PlayerData.job) = (true, new Job { money = 210, StartWorkHour = 18, EndWorkHour = 22 });

        reader.Newspaper.Read();
        reader.Newspaper.StopReading();
        reader.Newspaper.Read();
        reader.Newspaper.VisitOffer();
        Assert.True(reader.Newspaper.buyInvestSuccess());

        Assert.Equal(
            isBeforeShift ? [(2, Done), (1, Running), (3, NotStarted)] : [(2, Done), (3, Done), (1, Running)],
            reader.PlayerData.myTaskFollows.Select(task => (task.id, task.status)));
    }

    [Fact]
    public void A_guided_task_that_is_put_off_lets_the_next_one_go_first_and_is_still_paid()
    {
        var guest = CreateLifeWith(null, ("TaskFollow", ThreeVisits));
        guest.PlayerData.gameStatus = FirstDayStep.Over;
        guest.StartMyTaskFollow();

        guest.GuidedTasks.PutOff();
        Assert.Equal((2, false), ShownTask(guest));
        guest.RefuseMyTaskFollow();
        Assert.Equal(((3, false), false), (ShownTask(guest), guest.GuidedTasks.CanPutOff));

        guest.DoneMyTaskFollow_Repeat(TaskId.Guided.SeeFilm, 0);
        Assert.Equal((1, true), ShownTask(guest));
        guest.RefuseMyTaskFollow();
        Assert.Equal((3, false), ShownTask(guest));
    }

    [Fact]
    public void A_once_only_goal_that_was_put_off_is_shown_when_it_is_reached()
    {
        var guest = CreateLifeWith(null, ("TaskFollow", $$"""
            {"id":1,"action":{{TaskId.Guided.ReachWealth}},"actionPara1":500}
            {"id":2,"action":{{TaskId.Guided.SeeFilm}}}
            """));
        guest.PlayerData.gameStatus = FirstDayStep.Over;
        guest.StartMyTaskFollow();
        guest.GuidedTasks.PutOff();

        guest.DoneMyTaskFollow_Once(TaskId.Guided.ReachWealth, 500, 0);
        Assert.Equal((1, true), ShownTask(guest));
    }

    [Fact]
    public void A_guided_task_that_was_put_off_comes_back_after_a_week()
    {
        var guest = CreateLifeWith(null, ("TaskFollow", ThreeVisits));
        guest.PlayerData.gameStatus = FirstDayStep.Over;
        guest.StartMyTaskFollow();
        guest.GuidedTasks.PutOff();

        guest.ChangeDate(0, 0, GuidedTaskRules.DaysPutOff, 0, 0);
        Assert.Equal((2, false), ShownTask(guest));
        guest.RefuseMyTaskFollow();
        Assert.Equal((1, false), ShownTask(guest));
    }

    static (int, bool)? ShownTask(DataManager life) =>
        life.TaskRewards.GuidedTask is var (row, isDone) ? (row.id, isDone) : null;

    [Fact]
    public void A_guided_task_that_cannot_be_done_is_passed_over_until_it_can()
    {
        var owner = CreateLifeWith(null, ("TaskFollow", $$"""
            {"id":1,"action":{{TaskId.Guided.PlaceAdvert}}}
            {"id":2,"action":{{TaskId.Guided.SeeFilm}}}
            {"id":3,"action":{{TaskId.Guided.DrinkAtBar}}}
            """));
        owner.PlayerData.gameStatus = FirstDayStep.Over;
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

    [Theory]
    [InlineData(7, 2)]
    [InlineData(19, 1)]
    public void A_nights_sleep_is_asked_for_only_in_the_evening(int hour, int task)
    {
        var sleeper = CreateLifeWith(null, ("TaskFollow", $$"""
            {"id":1,"action":{{TaskId.Guided.Sleep}}}
            {"id":2,"action":{{TaskId.Guided.SeeFilm}}}
            """));
        sleeper.PlayerData.gameStatus = FirstDayStep.Over;
        sleeper.PlayerData.hour = hour;

        sleeper.StartMyTaskFollow();

        Assert.Equal(task, sleeper.TaskRewards.GuidedTask?.Row.id);
    }

    [Fact]
    public void A_film_and_healthy_food_are_suggested_also_to_who_needs_neither()
    {
        var guest = CreateLifeWith(null,
            ("Shop", $$"""{"shopId":{{WantedGood}},"healthy":3}"""),
            ("TaskFollow", $$"""
                {"id":1,"action":{{TaskId.Guided.SeeFilm}}}
                {"id":2,"action":{{TaskId.Guided.BuyGood}},"actionPara1":{{WantedGood}}}
                """));
        guest.PlayerData.healthy = DataManager.MaxHealth;
        guest.PlayerData.press = guest.MinPressure;

        guest.StartMyTaskFollow();
        guest.RefuseMyTaskFollow();

        Assert.Equal([(1, Running), (2, Running)], guest.PlayerData.myTaskFollows.Select(task => (task.id, task.status)));
    }

    [Theory]
    [InlineData(1, new[] { 1, 2 })]
    [InlineData(2, new[] { 2, 1 })] // no book is left to buy
    public void A_purchase_waits_until_it_is_possible(int booksOwned, int[] order)
    {
        var reader = CreateLifeWith(null,
            ("TaskFollow", $$"""
                {"id":1,"action":{{TaskId.Guided.BuyBook}}}
                {"id":2,"action":{{TaskId.Guided.DrinkAtBar}}}
                """),
            ("Book", """
                {"id":1}
                {"id":2}
                """));
        for (var id = 1; id <= booksOwned; id++) reader.buyBookById(id);

        reader.StartMyTaskFollow();

        Assert.Equal(order, reader.PlayerData.myTaskFollows.Select(task => task.id));
    }

    [Fact]
    public void A_commission_and_a_call_say_what_they_need_first()
    {
        var writer = CreateLifeWith(null);
        var commission = new TaskFollow { action = TaskId.Guided.TakeCommission, senceId = PlaceId.Library };
        var call = new TaskFollow { action = TaskId.Guided.Call };
        Assert.Equal((null, PlaceId.Library), FirstStepAndPlace(commission));
        Assert.Equal((CallRules.NoPhone, PlaceId.Shop), FirstStepAndPlace(call));

        writer.PlayerData.WritingStatus = ManuscriptStatus.Commissioned;
        writer.AddProp2(GoodsId.BrickPhone, 1);
        Assert.Equal((null, 0), FirstStepAndPlace(call));
        foreach (var hour in new[] { 10, 23 })
        {
            writer.PlayerData.hour = hour;
            Assert.Equal((Refusal.Of(TaskRewardRules.Txt.WriteFirst).With(0), 0), FirstStepAndPlace(commission));
        }

        (writer.PlayerData.hour, writer.PlayerData.WritingNumber) = (10, ManuscriptRules.MinWords);
        Assert.Equal((Refusal.Of(TaskRewardRules.Txt.HandInFirst), PlaceId.Library), FirstStepAndPlace(commission));

        (Refusal?, int) FirstStepAndPlace(TaskFollow task) => (writer.TaskRewards.FirstStepOf(task), writer.TaskRewards.DestinationOf(task));
    }

    [Fact]
    public void A_task_that_cannot_be_done_yet_leads_to_what_is_missing()
    {
        var player = CreateLifeWith(null);
        (player.PlayerData.hour, player.PlayerData.week, player.PlayerData.myCompanyType) = (10, WeekdayId.Saturday, CompanyType.GameCompany);
        player.PlayerData.npcs.Add(new Npc { id = ContactId.Barkeeper, Level = 1, Interacted = true });
        foreach (var (action, target, usualPlace, place) in new[]
        {
            (TaskId.Guided.Sleep, 0, PlaceId.Home, PlaceId.EstateAgent), // without a home
            (TaskId.Guided.ReachGameMilestone, 1, PlaceId.GameCompany, 0), // closed at weekends
            (TaskId.Guided.GivePresent, ContactId.Barkeeper, PlaceId.Bar, PlaceId.Shop),
            (TaskId.Guided.ReachHearts, ContactId.Barkeeper, PlaceId.Bar, 0), // met today
        })
        {
            var task = new TaskFollow { action = action, actionPara1 = target, senceId = usualPlace };
            Assert.Equal((place, true), (player.TaskRewards.DestinationOf(task), player.TaskRewards.FirstStepOf(task) != null));
        }
    }

    [Fact]
    public void A_stall_needs_a_cart_and_then_stock()
    {
        var trader = CreateLifeWith(null);
        trader.PlayerData.hour = 17;
        var stock = new TaskFollow { action = TaskId.Guided.BuyStallGoods, senceId = PlaceId.Shop };
        var stall = new TaskFollow { action = TaskId.Guided.OpenStall, senceId = PlaceId.NightStall };
        foreach (var (state, toStock, toStall, missing) in new[]
        {
            (UnlockState.Locked, 0, 0, BuildingLockRules.Txt.StallLocked),
            (UnlockState.JustUnlocked, PlaceId.Shop, PlaceId.Shop, BuildingLockRules.Txt.StallNeedsStock),
            (UnlockState.FirstVisit, PlaceId.Shop, PlaceId.Shop, BuildingLockRules.Txt.StallNeedsStock), // all sold
        })
        {
            trader.PlayerData.UnlockStall = state;
            Assert.Equal((toStock, toStall), (trader.TaskRewards.DestinationOf(stock), trader.TaskRewards.DestinationOf(stall)));
            Assert.Equal(RefusalWith(missing), trader.TaskRewards.FirstStepOf(stall));
        }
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

    [Theory]
    [InlineData(1, new[] { "tip", "tip" })]
    [InlineData(2, new string[0])] // no promotion follows
    public void The_daily_task_raises_the_job_performance_every_time_and_says_so_below_the_top(int level, string[] shown)
    {
        life.Hiring.Employ(new Job { jobLevel = level, limitValue = 130 });
        life.PlayerData.myTaskDaily = new MyTaskDaily { id = 2 };

        foreach (var taskId in new[] { 1, 2, 2 }) life.SyncMyTaskDailyById(taskId);

        Assert.Equal((DailyTaskStatus.Done, 12), (life.PlayerData.myTaskDaily.status, life.PlayerData.job!.value));
        Assert.Equal(shown, shell.Shown);
    }

    [Fact]
    public void Every_daily_task_has_the_same_chance_unless_its_building_is_locked_or_its_contact_gone()
    {
        const int draws = 3000;
        var boxer = CreateLifeWith(null,
            ("Contact", $$"""{"id":{{ContactId.Librarian}}}"""),
            ("TaskDaily", $$"""
                {"id":{{ChatWithLibrarian}},"npcId":{{ContactId.Librarian}},"senceId":{{PlaceId.Library}}}
                {"id":{{TaskId.Daily.HandInManuscript}},"senceId":{{PlaceId.Library}}}
                {"id":{{TaskId.Daily.Box}},"senceId":{{PlaceId.BoxingRing}}}
                """));
        boxer.PlayerData.Diamonds = 0;
        var drawn = DrawnTasks();
        Assert.Equal([ChatWithLibrarian, TaskId.Daily.Box, TaskId.Daily.HandInManuscript], drawn.Keys.Order());
        Assert.All(drawn.Values, count => Assert.InRange(count, draws * .3, draws * .37));

        boxer.inBlackListById(ContactId.Librarian);
        boxer.PlayerData.UnlockTravelClub = UnlockState.Locked;
        Assert.Equal([TaskId.Daily.HandInManuscript], DrawnTasks().Keys);

        Dictionary<int, int> DrawnTasks() => Enumerable.Range(0, draws)
            .Select(_ =>
            {
                boxer.ResetTaskDaily();
                return boxer.PlayerData.myTaskDaily.id;
            })
            .CountBy(id => id).ToDictionary();
    }

    [Fact]
    public void The_daily_task_is_one_that_the_shift_and_the_day_leave_time_for()
    {
        var clerk = CreateLifeWith(null,
            ("Contact", $$"""{"id":{{ContactId.Professor}}}"""),
            ("Sences", $$"""
                {"id":{{PlaceId.College}},"senceStartTime":900,"senceEndTime":2100}
                {"id":{{PlaceId.BoxingRing}},"senceStartTime":900,"senceEndTime":1600}
                """),
            ("TaskDaily", $$"""
                {"id":4,"npcId":{{ContactId.Professor}},"senceId":{{PlaceId.College}}}
                {"id":{{TaskId.Daily.Box}},"senceId":{{PlaceId.BoxingRing}}}
                """));
        clerk.PlayerData.SetDate(month: 2, day: 1);
        clerk.Hiring.Employ(new Job { StartWorkHour = 9, EndWorkHour = 17, sceneId = PlaceId.Bank });
        Assert.All(Enumerable.Range(0, 20), _ => Assert.Equal(4, DrawnTask()));

        clerk.GetNpcById(ContactId.Professor)!.Interacted = true;
        Assert.Equal(0, DrawnTask());

        int DrawnTask()
        {
            clerk.ResetTaskDaily();
            return clerk.PlayerData.myTaskDaily.id;
        }
    }

    [Fact]
    public void The_first_day_has_its_task_from_the_moment_the_player_is_hired()
    {
        var newcomer = CreateLifeWith(null, ("TaskDaily", $$"""{"id":{{TaskId.Daily.DrinkAtBar}},"senceId":{{PlaceId.Bar}}}"""));
        newcomer.PlayerData.credit = 100;
        Assert.True(newcomer.Hiring.Apply(new Job { skillId = [0] }));
        newcomer.SyncMyTaskDailyById(TaskId.Daily.DrinkAtBar);
        Assert.Equal(DailyTaskStatus.Done, newcomer.PlayerData.myTaskDaily.status);
    }

    [Theory]
    [InlineData(WeekdayId.Friday, 0)]
    [InlineData(WeekdayId.Saturday, TaskId.Daily.DrinkAtBar)]
    public void Nobody_is_sent_for_a_drink_to_the_bar_that_closes_after_the_shift_there(int weekday, int taskId)
    {
        var waiter = CreateLifeWith(null,
            ("Sences", $$"""{"id":{{PlaceId.Bar}},"senceStartTime":1600,"senceEndTime":2400}"""),
            ("TaskDaily", $$"""{"id":{{TaskId.Daily.DrinkAtBar}},"senceId":{{PlaceId.Bar}}}"""));
        waiter.PlayerData.SetDate(month: 2, day: weekday);
        waiter.Hiring.Employ(new Job { StartWorkHour = 16, EndWorkHour = 23, sceneId = PlaceId.Bar });
        waiter.ResetTaskDaily();
        Assert.Equal(taskId, waiter.PlayerData.myTaskDaily.id);
    }

    [Theory]
    [InlineData(ContactId.Hopper, false)]
    [InlineData(ContactId.Librarian, true)]
    public void Only_friends_made_in_the_street_count_for_the_long_term_goal(int contact, bool counts)
    {
        life.PlayerData.npcs = [new Npc { id = contact, Level = 5 }];

        Assert.Equal(counts, life.TaskRewards.IsReached(LongTermGoal.Friends));
        Assert.Equal(counts ? 5 : 0, life.TaskRewards.ProgressOf(LongTermGoal.Friends)!.Value.Current);
    }

    [Fact]
    public void A_goal_that_was_reached_stays_on_the_board_when_a_company_changes_the_others()
    {
        life.PlayerData.cers.Add(new Certificate { id = CertificateId.HonoraryResident });
        life.PlayerData.myCompanyType = CompanyType.GameCompany;

        Assert.Contains(LongTermGoal.StreetLamp, life.TaskRewards.LongTermGoals);
        Assert.DoesNotContain(LongTermGoal.SignedAuthor, life.TaskRewards.LongTermGoals);
    }

    [Fact]
    public void A_company_takes_no_goal_off_the_board_that_was_begun_and_can_still_be_reached()
    {
        (life.PlayerData.hasHome, life.PlayerData.writingSubmissions) = (true, 1);
        life.PlayerData.myCompanyType = CompanyType.GameCompany;

        Assert.Equal([LongTermGoal.StreetLamp, LongTermGoal.SignedAuthor], life.TaskRewards.LongTermGoals.TakeLast(2));
    }

    int[] Statuses => [.. life.PlayerData.myTaskFollows.Select(task => task.status)];

    (int Status, int Progress) StateOf(int taskId) =>
        (life.GetMyWeekTaskStatusById(taskId), life.GetMyWeekTaskById(taskId)!.currValue);
}
