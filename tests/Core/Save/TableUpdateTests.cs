using System.Collections;
using System.Reflection;
using LanternStreet.Core.Data.Columns;
using LanternStreet.Core.Save;
using LanternStreet.Tests.Core.Ecommerce;
using LanternStreet.Tests.Core.Events;

namespace LanternStreet.Tests.Core.Save;

/// <summary>Lives that are loaded with other tables than they were saved with.</summary>
public sealed class TableUpdateTests : IDisposable
{
    const int Slot = 1;

    const int NotStarted = GuidedTaskStatus.NotStarted;
    const int Done = GuidedTaskStatus.Done;
    const int Running = GuidedTaskStatus.Running;

    static readonly GameData NoRows = ContentFixture.Tables();

    /// <summary>The id column of each type of row.</summary>
    static readonly Dictionary<Type, string> IdColumns = NoRows.Tables.ToDictionary(table => table.RowType, table => table.IdColumn);

    readonly string folder = Directory.CreateTempSubdirectory("lives").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void Only_progress_is_kept_of_the_rows_in_a_save()
    {
        var player = new PlayerData();
        SaveTestData.FillAllFields(player);
        player.SetDate(month: 3, day: 12);
        foreach (var (_, row) in RowsIn(player)) row.GetType().GetField(IdColumns[row.GetType()])!.SetValue(row, 1);
        player.job!.JobTaskStates[0].id = 5;
        var tables = ContentFixture.Tables([.. NoRows.Tables.Select(table => (table.Name, FirstRow(table)))]);

        var loaded = Load(player, tables).PlayerData;

        foreach (var (field, copy) in RowsIn(loaded))
        {
            var row = tables.Tables.Single(table => table.RowType == copy.GetType()).Rows[0].Value;
            foreach (var column in copy.GetType().GetFields())
            {
                var isKept = !Equals(column.GetValue(copy), column.GetValue(row));
                Assert.True(isKept == column.IsDefined(typeof(ProgressAttribute)), $"{field}.{column.Name} is {(isKept ? "kept" : "lost")}: see TableUpdate.");
            }
        }

        static string FirstRow(ITable table)
        {
            var columns = table.RowType == typeof(Job) ? ""","limitValue":1000000,"upTaskIds":[5]""" : "";
            return $$"""{"{{table.IdColumn}}":1{{columns}}}""";
        }
    }

    [Theory]
    [InlineData(new[] { 5 }, new[] { 5 })]
    [InlineData(new[] { 5, 7 }, new[] { 5 })] // the task 7 has left the table
    [InlineData(new int[0], new[] { 5, 6 })] // the job was the top of its line
    public void A_job_keeps_its_promotion_tasks_until_the_next_one(int[] saved, int[] loaded)
    {
        var player = new PlayerData { job = new Job { id = 1, JobTaskStates = [.. saved.Select(id => new JobTaskState { id = id, current = 3 })] } };

        var job = Load(player, ContentFixture.Tables(
            ("Job", """{"id":1,"limitValue":100,"upTaskIds":[5,6]}"""),
            ("JobTask", "{\"id\":5}\n{\"id\":6}"))).PlayerData.job!;

        Assert.Equal(loaded, job.JobTaskStates.Select(task => task.id));
        Assert.Equal(saved.Length > 0 ? 3 : 0, job.JobTaskStates[0].current);
    }

    [Fact]
    public void A_life_goes_on_when_no_row_that_it_names_is_left()
    {
        var player = new PlayerData();
        SaveTestData.FillAllFields(player);
        player.SetDate(month: 3, day: 12);
        (player.money, player.unseenTicketPrize, player.isPlayingRps) = (0, 0, false);
        player.cer!.costMoney = 1000;
        player.myInvests = [new MyInvest { id = 5, cost = 200 }];
        player.ListedStocks = [new ListedStock { id = 6, PriceRealTime = 30 }];
        player.myStocks = [new MyStock { id = 6, holdings = 100 }];

        var life = Load(player, NoRows);

        Assert.Equal(1000 + 200 + 3000, life.PlayerData.money);
        Assert.Equal((0, 0, null), (life.PlayerData.myHouse.id, life.PlayerData.chair_id, life.PlayerData.cer));
        for (var day = 0; day < 28; day++) life.ChangeDate(0, 0, 1, 0, 0);
    }

    [Fact]
    public void A_home_that_has_left_the_table_is_replaced_by_a_similar_one()
    {
        var player = new PlayerData { hasHome = true, myHouse = new MyHouse { id = 5 } };

        var life = Load(player, ContentFixture.Tables(("House", """
            {"id":2,"type":2}
            {"id":3,"type":2}
            {"id":4,"type":1}
            """)));

        Assert.Equal(3, life.PlayerData.myHouse.id);
    }

    [Fact]
    public void A_new_story_of_a_job_level_that_the_player_has_passed_counts_as_told()
    {
        var player = new PlayerData { isEmployee = true, job = new Job { id = 2, jobType = JobLine.Bank, jobLevel = 2 } };

        var life = Load(player, ContentFixture.Tables(
            ("Sences", $$"""{"id":{{PlaceId.Bank}}}"""),
            ("Job", $$"""{"id":2,"jobType":1,"jobLevel":2,"sceneId":{{PlaceId.Bank}}}"""),
            ("EventControl", """
                {"id":1,"eventHeadID":10,"triggerType":4,"para1":1,"joblevel":1}
                {"id":2,"eventHeadID":20,"triggerType":4,"para1":1,"joblevel":2}
                {"id":3,"eventHeadID":30,"triggerType":4,"para1":2,"joblevel":1}
                """)));

        Assert.Equal([1], life.PlayerData.JobTriggerEventList.Select(story => story.id));
        Assert.Equal([2, 3], life.PlayerData.triggerEventList.Select(story => story.id));
    }

    [Fact]
    public void People_of_the_online_shop_keep_their_raises()
    {
        var player = new PlayerData();
        player.businessCompanyBase.staffs = [new BusinessCompanyStaff { Id = 1, baseSalary = 3, salary = 5, ability = 50 }];

        var life = Load(player, ContentFixture.Tables(("BusinessStaff", """{"id":1,"baseSalary":4,"ability":40}""")));

        var staff = life.PlayerData.businessCompanyBase.staffs.Single();
        Assert.Equal((4, 6, 60), (staff.baseSalary, staff.salary, staff.ability));
    }

    [Theory]
    [InlineData(BusinessStaffId.Marketer, ShopJob.Packer, BusinessStaffId.Keeper, ShopJob.Marketing)] // version 1.7.0
    [InlineData(BusinessStaffId.Marketer, ShopJob.Marketing, BusinessStaffId.Marketer, ShopJob.Marketing)] // from 1.3.0 through 1.10.0
    public void Keepers_and_marketers_of_older_saves_keep_their_jobs(int keeper, int keeperJob, int marketer, int marketerJob)
    {
        var player = new PlayerData();
        player.businessCompanyBase.staffs =
        [
            new BusinessCompanyStaff { Id = marketer, jobId = marketerJob, num = 1 },
            new BusinessCompanyStaff { Id = keeper, jobId = keeperJob, num = 30 },
        ];

        var staffs = Load(player, EventLife.Tables).PlayerData.businessCompanyBase.staffs;

        Assert.Equal([(BusinessStaffId.Marketer, ShopJob.Marketing, 1), (BusinessStaffId.Keeper, ShopJob.Packer, 30)],
            staffs.Select(staff => (staff.Id, staff.jobId, staff.num)));
    }

    [Theory]
    [InlineData(20, 10, 90)]
    [InlineData(10, 5, 50)] // at the new floor, the shares would be lost
    public void A_stock_keeps_its_price_and_takes_over_its_limits(int price, int floor, int cap)
    {
        var stock = new ListedStock { id = 1, PriceRealTime = price, PriceFloor = 5, PriceCap = 50 };

        var life = Load(new PlayerData { ListedStocks = [stock] }, ContentFixture.Tables(
            ("Stock", """{"id":1,"PriceInit":30,"PriceFloor":10,"PriceCap":90}""")));

        var loaded = life.PlayerData.ListedStocks.Single();
        Assert.Equal((price, floor, cap), (loaded.PriceRealTime, loaded.PriceFloor, loaded.PriceCap));
    }

    [Fact]
    public void Only_stories_that_were_never_told_are_added()
    {
        var player = new PlayerData
        {
            mainEvent = [new MainEvent { id = 12 }], // the head, row 11, was told
            toldMainEvents = [31],
            triggerEventList = [new EventControl { id = 3 }],
            JobTriggerEventList = [new EventControl { id = 4 }],
            triggeredStoryEventIDList = [50],
        };

        var life = Load(player, ContentFixture.Tables(
            ("MainEvent", """
                {"id":11,"head":1,"nextEvent_1":[12]}
                {"id":12}
                {"id":21,"head":1,"nextEvent_Normal":[22]}
                {"id":22}
                {"id":31,"head":1}
                """),
            ("EventControl", """
                {"id":3,"eventHeadID":30}
                {"id":4,"eventHeadID":40}
                {"id":5,"eventHeadID":50}
                {"id":6,"eventHeadID":60}
                """)));

        Assert.Equal([12, 21, 22], life.PlayerData.mainEvent.Select(row => row.id));
        Assert.Equal([3, 6], life.PlayerData.triggerEventList.Select(row => row.id));
    }

    [Theory]
    [InlineData(0, new[] { NotStarted, NotStarted, NotStarted }, new[] { 1, 8, 2, 3, 9 }, 0, NotStarted)] // on the first day
    [InlineData(1, new[] { Done, Running, NotStarted }, new[] { 1, 2, 8, 3, 9 }, 1, Running)]
    [InlineData(2, new[] { Done, Done, Running }, new[] { 1, 2, 3, 8, 9 }, 2, Running)]
    [InlineData(-1, new[] { Done, Done, Done }, new[] { 1, 2, 3, 8, 9 }, 3, Running)]
    public void A_new_guided_task_comes_at_its_place_or_next(int index, int[] statuses, int[] chain, int newIndex, int newStatus)
    {
        var player = new PlayerData
        {
            myTaskFollows = [.. statuses.Select((status, position) => new MyTaskFollow { id = position + 1, status = status })],
            myTaskFollowIndex = index,
        };

        var loaded = Load(player, ContentFixture.Tables(("TaskFollow", """
            {"id":1,"action":1}
            {"id":8,"action":8}
            {"id":2,"action":2}
            {"id":3,"action":3}
            {"id":9,"action":9}
            """))).PlayerData;

        Assert.Equal(chain, loaded.myTaskFollows.Select(task => task.id));
        Assert.Equal((newIndex, newStatus), (loaded.myTaskFollowIndex, loaded.myTaskFollows[newIndex].status));
    }

    [Fact]
    public void A_life_that_waits_for_a_task_it_cannot_do_goes_on_with_another()
    {
        var player = new PlayerData
        {
            myCompanyType = CompanyType.OnlineShop,
            press = 50,
            myTaskFollows = [new MyTaskFollow { id = 1, status = Running }, new MyTaskFollow { id = 2 }],
        };

        var life = Load(player, ContentFixture.Tables(("TaskFollow", $$"""
            {"id":1,"action":{{TaskId.Guided.ReachGameMilestone}}}
            {"id":2,"action":{{TaskId.Guided.SeeFilm}}}
            """)));

        Assert.Equal(2, life.TaskFollowStatus());
    }

    [Theory]
    [InlineData(TaskId.Guided.Greet, 7, Done)]
    [InlineData(TaskId.Guided.Greet, 8, Running)]
    [InlineData(TaskId.Guided.EarnCertificate, 5, Done)]
    [InlineData(TaskId.Guided.ReachWealth, 300, Done)]
    [InlineData(TaskId.Guided.ReachOfficeLevel, 3, Done)]
    [InlineData(TaskId.Guided.SeeFilm, 0, Done)] // an earlier task asked for the same
    [InlineData(TaskId.Guided.DrinkAtBar, 0, Running)]
    public void A_new_guided_task_does_not_ask_for_what_is_long_done(int action, int target, int status)
    {
        var player = new PlayerData
        {
            myTaskFollows = [new MyTaskFollow { id = 1, status = Done }, new MyTaskFollow { id = 2, status = Done }],
            myTaskFollowIndex = -1,
            npcs = [new Npc { id = 7, sayHello = true }, new Npc { id = 8 }],
            cers = [new Certificate { id = 5 }],
            money = 300,
        };
        player.gameCompanyBase.officeLevel = 3;

        var loaded = Load(player, ContentFixture.Tables(
            ("Contact", """
                {"id":7}
                {"id":8}
                """),
            ("TaskFollow", $$"""
                {"id":1,"action":{{TaskId.Guided.SeeFilm}}}
                {"id":9,"action":{{action}},"actionPara1":{{target}}}
                {"id":2}
                """))).PlayerData;

        Assert.Equal((2, 9, status), (loaded.myTaskFollowIndex, loaded.myTaskFollows[2].id, loaded.myTaskFollows[2].status));
    }

    [Theory]
    [InlineData(false, 1)]
    [InlineData(true, 0)] // the player has not answered yet
    public void The_shop_stories_go_on_in_lives_that_did_not_record_the_first_answer(bool isWaiting, int recorded)
    {
        const int story = BaseEventControlId.KnocksForSale;
        var player = new PlayerData { triggeredBaseEventControlID = [story], waitingBaseEvents = isWaiting ? [story] : [] };

        var loaded = Load(player, TestShop.Create().GameData).PlayerData;

        Assert.Equal(recorded, loaded.triggeredBaseEventTrends.Count(answer => answer.id == BaseEventId.KnocksFree));
    }

    DataManager Load(PlayerData player, GameData tables)
    {
        var slots = new SaveSlots(folder, new MemorySettings());
        Assert.True(slots.Write(Slot, player));
        var life = DataManager.NewLife(tables, new SilentShell(), new StoppedClock(), new Random(1), slots);
        Assert.Equal(LoadResult.Loaded, life.LoadByJson(Slot));
        return life;
    }

    /// <summary>Finds all whole rows in a part of the saved state, each with the name of the field that holds it.</summary>
    static IEnumerable<(string Field, object Row)> RowsIn(object record) =>
        from field in record.GetType().GetFields()
        where !field.IsDefined(typeof(UnreadAttribute))
        from value in field.GetValue(record) switch
        {
            null or string or ValueType => [],
            IEnumerable list => list.Cast<object>().Where(entry => entry is not (string or ValueType)),
            var single => [single],
        }
        from entry in IdColumns.ContainsKey(value.GetType()) ? [(field.Name, value)] : RowsIn(value)
        select entry;
}
