using LanternStreet.Engine.Audit;
using LanternStreet.Game.Career.Work;
using LanternStreet.Game.Life.Cinema;
using LanternStreet.Game.Life.Home;
using LanternStreet.Game.Shopping;
using LanternStreet.Game.Shopping.Tasks;
using LanternStreet.Game.Street.Map;
using LanternStreet.Tests.Tasks;

namespace LanternStreet.Tests.Shopping;

/// <summary>The panel of the current guided task.</summary>
public class TaskFollowPanelTests
{
    // Rows of the table TaskFollow.
    const int ShiftTask = 1;
    const int BuyBookTask = 5;
    const int SeeFilmTask = 8;
    const int DrinkTask = 10;
    const int WriteTask = 15;
    const int HandInTask = 16;
    const int KungFuCertificateTask = 19;
    const int StallGoodsTask = 20;
    const int BoxingTask = 25;
    const int ColourReflexTask = 26;
    const int SharesTask = 32;
    const int LicenceTask = 33;
    const int FirstGameTask = 35;
    const int FireworksTask = 647;

    const int PriceOfBook = 60;

    readonly GameStage game = TestGame.Create();

    public TaskFollowPanelTests()
    {
        game.PlayerData.gameStatus = FirstDayStep.Over;
        game.PlayerData.seasonTip = int.MaxValue;
        game.PlayerData.money = 0;
        game.DataManager.StartMyTaskFollow();
        game.LoadScene(SceneName.Map);
        game.Advance(1);
    }

    [Fact]
    public void A_finished_task_is_paid_once_and_the_next_task_follows()
    {
        Assert.Null(game.Root.Find("follow.claim"));
        game.DataManager.DoneMyTaskFollow();
        game.Advance(1);
        game.Press("follow.claim", thenWait: 0);

        Assert.Equal((60, BuyBookTask), (game.PlayerData.money, game.DataManager.TaskRewards.GuidedTask?.Row.id));
        Assert.Null(game.Root.Find("follow.claim"));
    }

    [Fact]
    public void Enter_claims_one_reward_after_another()
    {
        for (var reward = 0; reward < 2; reward++)
        {
            game.DataManager.DoneMyTaskFollow();
            game.Advance(1);
            if (reward == 0) game.PressKey(Key.Enter, thenWait: 1);
            Assert.Equal("follow.claim", game.Focus?.Name);
            game.PressKey(Key.Enter, thenWait: 1);
        }
    }

    [Fact]
    public void A_task_can_be_put_off_and_then_the_next_one_is_shown()
    {
        game.Press("follow.later", thenWait: 0);

        Assert.Equal((BuyBookTask, false), (game.DataManager.TaskRewards.GuidedTask?.Row.id, game.DataManager.TaskRewards.GuidedTask?.IsDone));
        Assert.Contains(game.Notices.All<Toast>(), toast => toast.Text.Contains(game.GameData.AllTaskFollows[0].name));
    }

    [Theory]
    [InlineData(SceneName.Map)]
    [InlineData(SceneName.Home)]
    public void The_go_button_leads_into_the_building_for_the_fare(string scene)
    {
        SkipToTask(BuyBookTask);
        game.PlayerData.money = TripRules.RidePrice + PriceOfBook;
        var energy = game.PlayerData.energy;
        StartIn(scene, hour: 12);
        game.Press("follow.go", thenWait: 8);

        Assert.IsType<ShopPanel>(game.Popups.Top);
        Assert.Equal((PriceOfBook, energy - TripRules.RideEnergy, 30), (game.PlayerData.money, game.PlayerData.energy, game.PlayerData.minute));
    }

    [Fact]
    public void The_go_button_leads_to_the_books_although_the_map_points_at_food()
    {
        SkipToTask(BuyBookTask);
        game.PlayerData.money = TripRules.RidePrice + PriceOfBook;
        StartIn(SceneName.Map, hour: 18);
        game.PlayerData.dayWork = WorkRules.ShiftDone;
        game.DataManager.FirstEvening.LeaveWork();
        game.Advance(1);
        Assert.True(game.DataManager.FirstEvening.LeadsToShop);
        game.Press("follow.go", thenWait: 8);

        Assert.Contains(game.DataManager.GetBookName(game.DataManager.Bookshelf.BooksForSale.First()), game.Popups.Top!.Texts());
    }

    [Theory]
    [InlineData(FireworksTask, 1000, 9000)]
    [InlineData(SharesTask, 1000, 9000)]
    [InlineData(LicenceTask, 1000, 2000)]
    [InlineData(SeeFilmTask, 5, 40)]
    [InlineData(BuyBookTask, 5, PriceOfBook - 5)]
    [InlineData(KungFuCertificateTask, 50, 40)]
    [InlineData(StallGoodsTask, 5, 7)]
    [InlineData(BoxingTask, 5, 45)]
    public void The_missing_coins_stand_in_place_of_the_way_to_what_is_too_dear(int taskId, int cash, int missing)
    {
        game.GameData.GameLanguage = LanguageId.English; // has the longest words
        SkipToTask(taskId);
        game.PlayerData.money = cash;
        game.PlayerData.UnlockStall = UnlockState.FirstVisit;
        StartIn(SceneName.Map, hour: 12);
        Assert.Null(game.Root.Find("follow.go"));
        Assert.Empty(StageAudit.FindTruncatedTexts(game));
        missing += TripRules.RidePrice;
        Assert.Contains(string.Format(game.Text(SharedTxt.CoinsMissing), missing), game.Root.Texts());

        game.DataManager.ChangePlayerPro(missing);
        game.Advance(1);
        Assert.NotNull(game.Root.Find("follow.go"));
    }

    [Fact]
    public void A_new_company_needs_people_before_its_first_game()
    {
        var life = game.DataManager;
        Deeds.FoundGameCompany(life);
        (game.PlayerData.hour, game.PlayerData.week) = (10, WeekdayId.Friday);

        Assert.Equal(PlaceId.JobMarket, life.TaskRewards.DestinationOf(game.GameData.AllTaskFollows.Find(FirstGameTask)!));
    }

    [Fact]
    public void A_full_backpack_is_named_instead_of_the_way_to_the_shop()
    {
        SkipToTask(22);
        game.PlayerData.money = 100;
        game.PlayerData.propList = [new Prop { propId = 12, propHeld = game.DataManager.getInventoryMax() }];
        StartIn(SceneName.Map, hour: 12);
        Assert.Null(game.Root.Find("follow.go"));
        Assert.Contains(game.Root.Subtree().OfType<Label>(), label => label.Text == game.Text(TaskRewardRules.Txt.MakeRoomFirst));

        game.Press("hud.bag");
        while (game.DataManager.Backpack.IsFull) game.DataManager.Backpack.Discard(12);
        game.PressKey(Key.Escape);
        game.Advance(1);
        Assert.NotNull(game.Root.Find("follow.go"));
    }

    [Theory]
    [InlineData(ManuscriptRules.MinWords - 1, false)]
    [InlineData(ManuscriptRules.MinWords, true)]
    public void The_go_button_leads_to_the_editor_only_with_a_manuscript_that_is_long_enough(int words, bool leadsThere)
    {
        SkipToTask(HandInTask);
        game.PlayerData.WritingNumber = words;
        StartIn(SceneName.Map, hour: 12);

        Assert.Equal(leadsThere, game.Root.Find("follow.go") != null);
    }

    [Fact]
    public void The_missing_words_are_counted_on_as_soon_as_some_are_written()
    {
        SkipToTask(HandInTask);
        foreach (var words in (int[])[120, 840])
        {
            game.PlayerData.WritingNumber = words;
            game.Shell.Refresh();
            game.Advance(.1);
            Assert.Contains(game.Root.Texts(), text => text.Contains($"{words}"));
        }
    }

    [Fact]
    public void The_go_button_leads_home_to_bed_while_the_building_is_closed_for_the_night()
    {
        SkipToTask(BuyBookTask);
        game.PlayerData.rentHome = true;
        game.PlayerData.money = TripRules.RidePrice;
        StartIn(SceneName.Map, hour: 22);
        game.Press("follow.go", thenWait: 8);

        Assert.IsType<HomeScene>(game.Screen.Children[0]);
        Assert.Null(game.Root.Find("follow.go"));
    }

    [Theory]
    [InlineData(ShiftTask, 2200, PlaceId.Home)] // the market is closed
    [InlineData(WriteTask, 2100, 0)]
    [InlineData(WriteTask, 2200, PlaceId.Home)]
    [InlineData(ColourReflexTask, 2129, PlaceId.NetCafe)]
    [InlineData(ColourReflexTask, 2130, PlaceId.Home)] // no game starts at 22:00
    public void What_can_no_longer_begin_tonight_leads_home(int taskId, int time, int destination)
    {
        (game.PlayerData.hour, game.PlayerData.minute) = (time / 100, time % 100);
        var tasks = game.DataManager.TaskRewards;
        var task = game.GameData.AllTaskFollows.Find(taskId)!;

        Assert.Equal((destination, destination == PlaceId.Home), (tasks.DestinationOf(task), tasks.FirstStepOf(task) != null));
    }

    [Theory]
    [InlineData(10, false)]
    [InlineData(14, false)]
    [InlineData(15, true)] // what is left of the hour at the door is free
    public void The_opening_time_stands_in_place_of_the_go_button_until_it_is_time_to_leave(int hour, bool leadsThere)
    {
        SkipToTask(DrinkTask);
        game.PlayerData.money = 1000;
        StartIn(SceneName.Map, hour);

        Assert.Equal(leadsThere, game.Root.Find("follow.go") != null);
        Assert.Equal(!leadsThere, game.Root.All<TaskFollowPanel>().Single().Texts().Any(text => text.Contains("16:00")));
    }

    [Theory]
    [InlineData(0, 22, 29, PlaceId.Cinema)]
    [InlineData(0, 22, 31, PlaceId.Home)] // the last film has begun on arrival
    [InlineData(WorkRules.ShiftOpen, 12, 0, TaskRewardRules.Workplace)]
    [InlineData(WorkRules.ShiftOpen, 18, 0, 0)] // the shift is over
    public void A_task_leads_only_to_what_can_still_be_done_today(int shift, int hour, int minute, int placeId)
    {
        if (shift == 0) SkipToTask(SeeFilmTask);
        else game.DataManager.Hiring.Employ(game.GameData.AllJobs.First(job => job.sceneId == PlaceId.Bank));
        (game.PlayerData.dayWork, game.PlayerData.hour, game.PlayerData.minute) = (shift, hour, minute);

        var task = game.DataManager.TaskRewards.GuidedTask!.Value.Row;

        Assert.Equal(placeId, game.DataManager.TaskRewards.DestinationOf(task));
        Assert.Equal(placeId is 0 or PlaceId.Home, game.DataManager.TaskRewards.FirstStepOf(task) != null);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)] // at work already
    public void The_go_button_leads_staff_to_the_customers_part_and_the_work_button_back(bool isAtWork)
    {
        SkipToTask(SeeFilmTask);
        game.PlayerData.money = 1000;
        game.PlayerData.hour = 10;
        game.DataManager.Hiring.Employ(game.GameData.AllJobs.First(job => job.sceneId == PlaceId.Cinema));
        game.LoadScene(SceneName.Map);
        game.Advance(1);
        if (isAtWork) game.Doors.Enter(PlaceId.Cinema);

        if (isAtWork) MapNavigation.GoTo(game, PlaceId.Cinema);
        else game.Press("follow.go");
        game.WaitUntil(() => game.Popups.Top is CinemaPanel);

        MapNavigation.GoTo(game, PlaceId.Cinema, toWork: true);
        game.WaitUntil(() => game.Popups.Top is WorkplacePanel);
    }

    [Fact]
    public void The_panel_and_its_buttons_stay_in_their_places_from_task_to_task()
    {
        HashSet<SKRect> panels = [];
        HashSet<(string Name, SKRect Bounds)> buttons = [];
        foreach (var language in Enum.GetValues<Language>())
        {
            game.SetLanguage(language);
            foreach (var row in game.GameData.AllTaskFollows)
            {
                game.PlayerData.myTaskFollows = [new MyTaskFollow { id = row.id, status = GuidedTaskStatus.Running }];
                game.PlayerData.myTaskFollowIndex = 0;
                Note("follow.go");
                game.PlayerData.myTaskFollows[0].status = GuidedTaskStatus.Done;
                Note("follow.claim");
            }
        }
        Assert.Single(panels);
        Assert.Equal(["follow.claim", "follow.go"], buttons.Select(button => button.Name).Order());

        void Note(string button)
        {
            game.Shell.Refresh();
            game.UpdateLayout();
            var panel = game.Root.All<TaskFollowPanel>().Single();
            Assert.All(panel.All<Label>(), label => Assert.True(panel.StageBounds.Contains(label.StageBounds), label.Text));
            panels.Add(new SKRect(panel.X, panel.Y, panel.X + panel.Width, panel.Y + panel.Height));
            if (panel.Find(button) is { } found) buttons.Add((button, SKRect.Create(found.X, found.Y + found.Parent!.Y, found.Width, found.Height)));
        }
    }

    void StartIn(string scene, int hour)
    {
        (game.PlayerData.hour, game.PlayerData.minute) = (hour, 0);
        game.LoadScene(scene);
        game.Advance(1);
    }

    void SkipToTask(int taskId)
    {
        while (game.DataManager.TaskRewards.GuidedTask?.Row.id != taskId) game.DataManager.RefuseMyTaskFollow();
    }
}
