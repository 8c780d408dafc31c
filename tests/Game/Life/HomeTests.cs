using LanternStreet.Game.Finance.CashFlow;

namespace LanternStreet.Tests.Life;

/// <summary>The home scene, driven by clicks and keys.</summary>
public class HomeTests
{
    readonly GameStage game = TestGame.Create();

    PlayerData Player => game.PlayerData;

    [Fact]
    public void The_room_is_tidied_and_two_letters_are_written_with_the_mouse_alone()
    {
        Player.gameStatus = FirstDayStep.GoHome;
        Player.myHouse.id = HouseId.BoxRoom;
        game.LoadScene(SceneName.Home);
        game.Advance(.1);
        Assert.Equal(FirstDayStep.CleanRoom, Player.gameStatus);

        for (var clicks = 0; Player.gameStatus == FirstDayStep.CleanRoom; clicks++)
        {
            Assert.True(clicks < 20, "The litter never runs out.");
            game.Press("home.clean");
        }
        game.Press("home.letters");
        game.Advance(2);

        Assert.Equal(FirstDayStep.SeeAttributes, Player.gameStatus);
        Assert.Empty(Player.sentLetter);
        Assert.Equal([LetterId.ToOldFriend, LetterId.ToParents], Player.letters.Select(letter => letter.id));
        for (var page = 0; page < 2; page++)
        {
            // The first click skips the writing. More clicks there do not put the letter away unread.
            var pointer = game.Popups.All<Button>().Single().StageCenter;
            for (var click = 0; click < 3; click++)
            {
                game.Click(pointer);
                game.Advance(1);
            }
            Assert.NotNull(game.Popups.Top);
            game.Press(game.Popups.All<Button>().Single());
        }
        Assert.Null(game.Popups.Top);
        Assert.Null(game.Root.Find("home.letters"));
    }

    [Fact]
    public void Enter_tidies_the_room_and_does_not_lead_out_of_it()
    {
        Player.gameStatus = FirstDayStep.GoHome;
        Player.myHouse.id = HouseId.BoxRoom;
        game.LoadScene(SceneName.Home);
        game.Advance(.1);

        game.PressKey(Key.Tab);
        for (var group = 0; group < 5; group++) game.PressKey(Key.Enter);
        Assert.Equal(FirstDayStep.WriteHome, Player.gameStatus);

        for (var presses = 0; presses < 10; presses++) game.PressKey(Key.Enter);
        Assert.Equal(PlaceId.Home, game.DataManager.senceNow.id);
    }

    [Fact]
    public void Sitting_down_takes_no_time_until_the_player_rests_for_an_hour()
    {
        Player.gameStatus = FirstDayStep.Over;
        Player.hasHome = true;
        Player.myHouse.id = HouseId.BoxRoom;
        Player.chair_id = 92;
        Player.hour = 15;
        Player.triggerEventList.Clear();
        game.LoadScene(SceneName.Home);
        game.Advance(.1);

        game.Press("home.chair", thenWait: 10);
        Assert.Equal(15, Player.hour);

        game.Press("rest.hour", thenWait: 10);
        Assert.Equal(16, Player.hour);

        // An hour that is broken off does not count.
        game.Press("rest.hour", thenWait: 1);
        game.Press("rest.end", thenWait: 10);
        Assert.Equal(16, Player.hour);
    }

    [Fact]
    public void A_knock_interrupts_somebody_who_rests()
    {
        (Player.year, Player.month, Player.day, Player.week, Player.hour) = (1999, 1, 20, 6, 6);
        Player.weeks = 1;
        Player.mode = Mode.平民;
        Player.gameStatus = FirstDayStep.Over;
        Player.startMainEvent = true;
        Player.isTriggerMainEvent = true;
        Player.rentHome = true;
        Player.payRent = true;
        Player.myHouse.id = HouseId.BoxRoom;
        Player.chair_id = 92;
        game.LoadScene(SceneName.Home);
        game.Advance(.1);

        game.Press("home.chair", thenWait: 3);
        game.Press("rest.hour");

        game.WaitUntil(() => Player.runningEvent is { kind: EventKind.Main }, timeout: 10);
        Assert.Equal(7, Player.hour);
        Assert.Null(game.Root.Find("rest.hour"));
    }

    [Fact]
    public void The_morning_shows_the_cash_flow_of_the_day_before()
    {
        Player.gameStatus = FirstDayStep.Over;
        Player.hasHome = true;
        Player.myHouse.id = HouseId.BoxRoom;
        Player.hour = 20;
        Player.money = 500;
        game.DataManager.OpenCashFlow();
        game.LoadScene(SceneName.Home);
        game.Advance(.1);

        game.Press("home.bed");
        game.Advance(6);

        // The receipt stays for as long as the pointer is on it.
        game.PointerMoved(game.Get("home.receipt").StageCenter);
        game.Advance(30);
        game.Press("home.receipt");

        Assert.IsType<DayCashFlowPanel>(game.Popups.Top);
    }

    [Fact]
    public void What_the_player_says_in_the_morning_can_still_be_read_after_a_letter()
    {
        Player.gameStatus = FirstDayStep.Over;
        Player.hasHome = true;
        Player.myHouse.id = HouseId.BoxRoom;
        Player.hour = 20;
        Player.money = 500;
        Player.dayCashFlow.outlay = 400;
        Player.triggerEventList.Clear();
        Player.getLetters.Add(TestGame.Tables.AllLetters[2] with { arriveDay = 0 });
        game.LoadScene(SceneName.Home);
        game.Press("home.bed");
        game.WaitUntil(() => game.Screen.All<SpeechBubble>().Any(), timeout: 20);

        game.Press("home.post", thenWait: 20);
        Assert.IsAssignableFrom<Paper>(game.Popups.Top);
        game.PressKey(Key.Escape);

        Assert.Single(game.Screen.All<SpeechBubble>());
    }

    [Fact]
    public void Going_to_bed_in_the_daytime_asks_first()
    {
        Player.gameStatus = FirstDayStep.Over;
        Player.hasHome = true;
        Player.myHouse.id = HouseId.BoxRoom;
        Player.hour = 9;
        game.LoadScene(SceneName.Home);
        game.Press("home.bed", thenWait: 6);
        Assert.Equal(9, Player.hour);
        game.Press("home.sleep", thenWait: 6);
        Assert.Equal(7, Player.hour);
    }

    [Fact]
    public void During_the_tutorial_the_bed_says_what_is_missing()
    {
        Player.gameStatus = FirstDayStep.SeeMap;
        Player.myHouse.id = HouseId.BoxRoom;
        Player.hour = 20;
        game.LoadScene(SceneName.Home);
        game.Press("home.bed", thenWait: 3);
        Assert.Equal(20, Player.hour);
        Assert.Contains(game.Text(game.DataManager.Sleep.RefusalOfSleep()), game.Toasts());
    }

    [Theory]
    [InlineData(21, 3, 69, 0, true)] // the energy reaches its maximum
    [InlineData(21, 7, 5, 5000, false)] // the weekly fees are due
    [InlineData(2, 3, 5, 0, false)] // the day's costs are paid already
    public void The_night_gives_and_costs_what_the_bed_has_shown(int hour, int weekday, int energy, int income, bool overspends)
    {
        var life = game.DataManager;
        Player.gameStatus = FirstDayStep.Over;
        Player.month = 2;
        Player.hasHome = true;
        Player.myHouse.id = HouseId.BoxRoom;
        life.Hiring.Employ(TestGame.Tables.AllJobs[0]);
        Player.hasGymCard = true;
        Player.hasGameCard = true;
        Player.hour = hour;
        Player.week = weekday;
        Player.energy = energy;
        Player.press = 30;
        Player.money = 1000;
        Player.dayCashFlow.income = income;
        var night = life.Sleep.Forecast();

        life.Sleep.SleepAtHome();

        Assert.Equal(overspends, night.WillOverspend);
        Assert.Equal(energy + night.Recovery.Energy, Player.energy);
        Assert.Equal(30 + night.Recovery.Pressure + (overspends ? SleepRules.PressureForOverspending : 0), Player.press);
        Assert.InRange(1000 - Player.money, night.MinCost, night.MaxCost);
    }

    [Theory]
    [InlineData(21, 0)]
    [InlineData(21, 50)]
    [InlineData(2, 50)] // only what sleep itself gives
    public void The_bed_counts_in_what_else_the_night_changes(int hour, int press)
    {
        const int MinorIllness = 4;
        const int BreakfastLeague = 1;
        const int WeeklyDividend = 10004;
        Player.gameStatus = FirstDayStep.Over;
        Player.month = 2;
        Player.hasHome = true;
        Player.myHouse = new MyHouse { id = HouseId.BoxRoom, liveDays = 13 };
        (Player.hour, Player.healthy, Player.energy, Player.press, Player.money) = (hour, 80, 40, press, 1000);
        Player.isSick = true;
        Player.sick = TestGame.Tables.AllSicks.Find(MinorIllness)!;
        Player.MyNpcRelationBuffs.Add(new() { Id = BreakfastLeague, status = RelationBuffStatus.Active });
        Player.myInvests.Add(new() { id = WeeklyDividend, cost = 100_000, rewardDayTemp = 1 });
        Player.dayCashFlow.outlay = 500;
        game.LoadScene(SceneName.Home);
        var night = game.DataManager.Sleep.Forecast();
        var before = game.DataManager.Vitals;

        game.DataManager.Sleep.SleepAtHome();

        Assert.Equal((false, false), (night.MayOverspend, game.DataManager.Sleep.OverspentYesterday));
        Assert.Equal(
            (before.Health + night.Recovery.Health, before.Pressure + night.Recovery.Pressure, before.Energy + night.Recovery.Energy),
            (Player.healthy, Player.press, Player.energy));
    }

    [Fact]
    public void Without_a_job_the_bed_names_the_exact_cost_of_the_night()
    {
        Player.hasHome = true;
        Player.hour = 22;
        Player.money = 1000;
        var night = game.DataManager.Sleep.Forecast();

        game.DataManager.Sleep.SleepAtHome();

        Assert.Equal((1000 - Player.money, 1000 - Player.money), (night.MinCost, night.MaxCost));
    }

    [Theory]
    [InlineData(TaskId.Guided.ReadAtHome, 22, "home.books", null)]
    [InlineData(TaskId.Guided.Sleep, 22, null, "home.bed")]
    [InlineData(TaskId.Guided.ReadNewspaper, SleepRules.EveningHour, "home.news", null)]
    [InlineData(TaskId.Guided.ReadNewspaper, 22, null, "home.bed")] // it has gone by then
    public void In_the_evening_the_keys_lead_to_bed_only_when_no_task_is_left_at_home(int task, int hour, string? focus, string? next)
    {
        var life = game.DataManager;
        life.buyBookById(game.GameData.AllBooks[0].id);
        var row = game.GameData.AllTaskFollows.First(row => row.action == task);
        (Player.gameStatus, Player.rentHome, Player.hour, Player.newsIds) = (FirstDayStep.Over, true, hour, [0, 0, 1]);
        (Player.myTaskFollows, Player.myTaskFollowIndex) = ([new MyTaskFollow { id = row.id, status = GuidedTaskStatus.Running }], 0);
        Assert.NotNull(life.TaskRewards.GuidedTask);
        game.LoadScene(SceneName.Home);
        game.Advance(2);
        game.PressKey(Key.Enter);
        Assert.Equal((focus, next), (game.Focus?.Name, game.NextFocus?.Name));
    }

    [Fact]
    public void A_key_speeds_up_the_night()
    {
        Player.gameStatus = FirstDayStep.Over;
        Player.hasHome = true;
        Player.myHouse.id = HouseId.BoxRoom;
        Player.hour = 22;
        game.LoadScene(SceneName.Home);
        game.Advance(.1);
        game.Press("home.bed", thenWait: 2.5);
        game.KeyPressed(new KeyPress(Key.Space));
        game.Advance(1);
        Assert.Equal((7, null), (Player.hour, game.Popups.Top));
    }

    [Theory]
    [InlineData(22, FirstDayStep.Over, false)]
    [InlineData(23, FirstDayStep.Over, true)]
    [InlineData(6, FirstDayStep.Over, true)]
    [InlineData(7, FirstDayStep.Over, false)]
    [InlineData(23, FirstDayStep.WriteHome, false)] // the tutorial has no bedtime
    public void At_bedtime_the_player_must_sleep_before_going_out(int hour, FirstDayStep step, bool staysIn)
    {
        Player.gameStatus = step;
        Player.hasHome = true;
        Player.myHouse.id = HouseId.BoxRoom;
        Player.hour = hour;
        game.LoadScene(SceneName.Home);
        game.Advance(.1);
        game.Press("home.exit");
        game.Advance(6);
        Assert.Equal(staysIn, game.DataManager.senceNow.id == PlaceId.Home);
        if (!staysIn) return;

        game.Press("home.bed");
        game.Advance(8);
        Assert.Equal(7, Player.hour);
        game.Press("home.exit");
        game.Advance(6);
        Assert.NotEqual(PlaceId.Home, game.DataManager.senceNow.id);
    }

    [Theory]
    [InlineData(GoodsKind.Table, "table")]
    [InlineData(GoodsKind.Chair, "chair")]
    [InlineData(GoodsKind.Mural, "mural")]
    [InlineData(GoodsKind.Sheet, "bed")]
    [InlineData(GoodsKind.Rug, "rug")]
    [InlineData(GoodsKind.SmallPot, "flowerpot1")]
    [InlineData(GoodsKind.LargePot, "flowerpot2")]
    public void All_furniture_on_sale_has_a_picture_and_a_slot_in_every_home(int kind, string slot)
    {
        var sold = game.GameData.AllGoods.Where(good => good.shopType == kind).ToArray();
        Assert.NotEmpty(sold);
        Assert.All(sold, good => Assert.True(Art.Has($"place/home/{slot}_{good.shopId}")));
        Assert.All(game.GameData.AllHouses, house => Assert.Contains(slot, Art.Get($"place/home{house.id}").Slots.Keys));
    }
}
