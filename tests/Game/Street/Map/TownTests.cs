using LanternStreet.Core.Save;
using LanternStreet.Game.Career.Work;
using LanternStreet.Game.Street.City;
using LanternStreet.Game.Street.Guide;
using LanternStreet.Game.Street.Map;

namespace LanternStreet.Tests.Street.Map;

public sealed class TownTests : IDisposable
{
    readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("lantern");
    readonly GameStage game;

    PlayerData Player => game.PlayerData;

    MapRoot Map => game.Screen.Subtree().OfType<MapRoot>().Single();

    public TownTests()
    {
        game = TestGame.Create(slots: new SaveSlots(folder.FullName, new MemorySettings()));
        Player.gameStatus = FirstDayStep.Over;
        Player.seasonTip = int.MaxValue;
        Player.hour = 12;
    }

    [Fact]
    public void A_building_is_entered_with_the_mouse_and_with_the_keyboard()
    {
        var town = new TownView(game.GameData, Light.Noon, Season.Summer, game.Random);
        game.Screen.Add(town);
        var entered = 0;
        var home = town.Buildings.Single(building => building.Spot.Id == PlaceId.Home);
        home.Pressed = () => entered++;

        game.Click(home);
        game.MoveFocus(home);
        game.KeyPressed(new KeyPress(Key.Enter));
        game.KeyPressed(new KeyPress(Key.Enter, Repeated: true));
        Assert.Equal(2, entered);
    }

    public static TheoryData<string, int, Action<GameStage>, int> PageTurns => new()
    {
        { "drag left", 1, game => Drag(game, -300), 2 },
        { "drag left at the end", 2, game => Drag(game, -300), 2 },
        { "drag right", 2, game => Drag(game, 300), 1 },
        { "a drag that is too short", 1, game => Drag(game, -20), 1 },
        { "wheel", 1, game => game.WheelTurned(new SKPoint(900, 300), -1), 2 },
        { "arrows", 1, game => { for (var press = 0; press < 9; press++) game.KeyPressed(new KeyPress(press < 2 ? Key.Up : Key.Right)); }, 2 },
        { "button", 1, ClickPageButton, 2 },
        { "behind a panel", 1, game =>
            {
                game.GlobalTip.ShowTipsNoClose("?");
                Drag(game, -300);
            }, 1 },
    };

    [Theory, MemberData(nameof(PageTurns))]
    public void The_street_snaps_to_one_of_its_two_pages(string _, int before, Action<GameStage> turn, int after)
    {
        game.DataManager.mapIndex = before;
        game.LoadScene(SceneName.Map);
        game.Advance(.1);
        turn(game);
        game.Advance(1);
        Assert.Equal((after, after - 1f), (game.DataManager.mapIndex, Map.Town.Scroll));
    }

    [Fact]
    public void When_the_page_turns_the_focus_goes_to_a_building_that_stays_on_the_screen()
    {
        game.DataManager.mapIndex = MapRoot.LeftPage;
        game.LoadScene(SceneName.Map);
        game.Advance(1);
        game.MoveFocus(Map.Town.Find(PlaceId.Shop));

        game.WheelTurned(new SKPoint(900, 300), -1);
        game.Advance(1);

        Assert.Equal(MapRoot.RightPage, Map.Page);
        Assert.True(game.Root.Bounds.Contains(Assert.IsType<BuildingView>(game.Focus).StageCenter));
    }

    [Fact]
    public void After_a_hint_has_scrolled_the_street_the_keys_begin_at_no_other_building()
    {
        game.DataManager.mapIndex = MapRoot.RightPage;
        game.LoadScene(SceneName.Map);
        game.Advance(1);
        game.PressKey(Key.Tab);
        game.MoveFocus(Map.Town.Find(PlaceId.Cinema));

        Map.PointAt(PlaceId.Shop, "!");
        game.Advance(10);
        game.PressKey(Key.Tab);
        Assert.IsType<Button>(game.Focus);
    }

    [Theory]
    [InlineData(.5, 0)]
    [InlineData(1.5, TripRules.RidePrice)]
    public void A_press_just_after_a_hint_has_scrolled_the_street_leads_nowhere(double secondsAfterHint, int fare)
    {
        (Player.energy, Player.money) = (100, 100);
        game.DataManager.mapIndex = MapRoot.RightPage;
        game.LoadScene(SceneName.Map);
        game.Advance(1);

        Map.PointAt(PlaceId.Shop, "!");
        game.Advance(secondsAfterHint);
        game.Click(Map.Town.Find(PlaceId.Hospital)!);

        Assert.Equal(100 - fare, Player.money);
    }

    [Fact]
    public void The_keys_begin_with_the_way_home_and_a_building_of_the_page_that_is_shown()
    {
        game.DataManager.mapIndex = MapRoot.RightPage;
        game.LoadScene(SceneName.Map);
        game.Advance(1);

        game.PressKey(Key.Tab);
        Assert.IsType<Button>(game.Focus);

        game.PressKey(Key.Up);
        Assert.IsType<BuildingView>(game.Focus);
        Assert.Equal(MapRoot.RightPage, Map.Page);
    }

    [Theory]
    [InlineData(0, true)]
    [InlineData(2, false)] // the tip would be out of date
    public void The_bedtime_tip_waits_until_the_panels_are_closed(int hoursUntilClosed, bool isShown)
    {
        const int GoHomeToBed = 15132;
        game.LoadScene(SceneName.Map);
        game.GlobalTip.ShowTipsNoClose("?");

        game.DataManager.ChangeDate(0, 0, 0, 23 - Player.hour, 0);
        game.Advance(1);
        Assert.DoesNotContain(game.Text(GoHomeToBed), game.Front().Texts());
        game.DataManager.ChangeDate(0, 0, 0, hoursUntilClosed, 0);
        game.PressKey(Key.Escape);
        game.Advance(1);

        Assert.Equal(isShown, game.Front().Texts().Contains(game.Text(GoHomeToBed)));
    }

    [Fact]
    public void The_bedtime_tip_leads_home()
    {
        Player.gameStatus = FirstDayStep.Over;
        (Player.hour, Player.minute, Player.energy, Player.money, Player.rentHome) = (22, 0, 100, 100, true);
        game.LoadScene(SceneName.Map);
        game.DataManager.ChangeDate(0, 0, 0, 1, 0);
        game.Advance(1);

        game.PressButton(SharedTxt.GoHome);
        game.Advance(6);

        Assert.Equal(PlaceId.Home, game.DataManager.senceNow.id);
    }

    [Fact]
    public void A_player_who_has_gone_home_at_bedtime_is_not_sent_home()
    {
        Player.gameStatus = FirstDayStep.Over;
        (Player.hour, Player.minute, Player.energy, Player.money, Player.rentHome) = (22, 40, 100, 100, true);
        game.LoadScene(SceneName.Map);
        game.Advance(.5);

        game.Press("hud.home");
        game.Advance(6);

        Assert.Equal((PlaceId.Home, 23), (game.DataManager.senceNow.id, Player.hour));
        Assert.Null(game.Popups.Top);
    }

    [Fact]
    public void Before_the_shift_the_dock_leads_home_as_well()
    {
        game.DataManager.Hiring.Employ(game.GameData.AllJobs[0]);
        (Player.gameStatus, Player.hour, Player.energy, Player.money, Player.rentHome) = (FirstDayStep.Over, 7, 100, 100, true);
        game.LoadScene(SceneName.Map);
        game.Advance(.5);
        Assert.Single(game.Root.AllVisible<Node>(), node => node.Name == "hud.work");

        game.Press("hud.home.small");
        game.Advance(6);

        Assert.Equal(PlaceId.Home, game.DataManager.senceNow.id);
    }

    [Fact]
    public void Lamps_and_light_follow_the_clock()
    {
        game.LoadScene(SceneName.Map);
        var bank = Map.Town.Buildings.Single(building => building.Spot.ArtName == "bank");
        Assert.Equal((Light.Noon, true), (Map.Town.Light, bank.IsOpen));
        game.DataManager.ChangeDate(0, 0, 0, 10, 0);
        game.Advance(.1);
        Assert.Equal((Light.Night, false), (Map.Town.Light, bank.IsOpen));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_map_goes_to_a_destination_and_only_points_at_a_hint(bool travels)
    {
        if (travels) game.DataManager.Trips.SetDestination(PlaceId.JobMarket);
        else game.DataManager.Trips.PointAt(PlaceId.JobMarket);
        Player.money = 10;
        game.LoadScene(SceneName.Map);
        game.Advance(.1);
        Assert.Equal((travels ? 8 : 10, false), ((int)Player.money, game.DataManager.ShowBuildingUI));
    }

    [Theory]
    [InlineData(1, 1, 2)]
    [InlineData(1, 2, 1)] // a missed spring is announced next year
    [InlineData(5, 1, 5)]
    public void Seasons_are_announced_once_and_in_order(int next, int month, int after)
    {
        Player.seasonTip = next;
        Player.month = month;
        game.LoadScene(SceneName.Map);
        game.Advance(4);
        game.LoadScene(SceneName.Map);
        game.Advance(4);
        Assert.Equal(after, Player.seasonTip);
    }

    [Fact]
    public void A_new_season_is_announced_when_nothing_covers_the_street()
    {
        (Player.gameStatus, Player.seasonTip, Player.month, Player.hour) = (FirstDayStep.Over, 1, 1, 10);
        game.LoadScene(SceneName.Map);
        game.Doors.Enter(PlaceId.JobMarket);
        game.Advance(4);
        Assert.Equal(1, Player.seasonTip);

        game.PressKey(Key.Escape);
        Assert.Contains(game.Text(SharedTxt.SeasonNames[0]), game.Screen.Texts());
        game.Advance(4);
        Assert.Equal((2, true), (Player.seasonTip, game.Popups.Top == null));
    }

    [Theory]
    [InlineData(SceneName.Home)]
    [InlineData(SceneName.Map)]
    public void Nobody_on_the_way_to_work_waits_for_the_card_of_a_new_season(string sceneName)
    {
        game.DataManager.Hiring.Employ(game.GameData.AllJobs[0]);
        (Player.seasonTip, Player.month, Player.hour, Player.energy, Player.money, Player.rentHome) = (2, 2, 9, 100, 100, true);
        Player.triggerEventList.Clear();
        game.LoadScene(sceneName);
        game.Press("hud.work", thenWait: 4);
        Assert.IsType<WorkplacePanel>(game.Popups.Top);
        Assert.Equal(2, Player.seasonTip);

        game.PressKey(Key.Escape);
        game.WaitUntil(() => game.Screen.All<SeasonCard>().Any());
        game.Advance(.5);
        game.Click(game.Screen.All<SeasonCard>().Single());
        Assert.Equal((3, true), (Player.seasonTip, game.Popups.Top == null));
    }

    [Fact]
    public void After_a_visit_Enter_goes_on_with_the_guide()
    {
        Player.gameStatus = FirstDayStep.LeaveMarket;
        Player.job = TestGame.Tables.AllJobs.Find(1)! with { };
        game.LoadScene(SceneName.Map);
        game.Advance(1);
        game.MoveFocus(game.Screen.All<BuildingView>().Single(building => building.Spot.Id == PlaceId.JobMarket));
        game.PressKey(Key.Enter, thenWait: 4);
        game.PressKey(Key.Escape, thenWait: 1);
        Assert.Equal((FirstDayStep.SeeMap, game.Text(GameGuidePanel.Txt.GoOn)), (Player.gameStatus, (game.Focus as Button)?.Text));
    }

    [Fact]
    public void The_guide_ends_the_tutorial_and_points_at_the_workplace()
    {
        Player.gameStatus = FirstDayStep.SeeMap;
        Player.job = TestGame.Tables.AllJobs.Find(1)! with { };
        game.DataManager.saveNum = 3;
        game.LoadScene(SceneName.Map);
        game.Advance(1);
        for (var line = 1; line < 5; line++) game.PressButton(GameGuidePanel.Txt.GoOn, thenWait: .1);
        // The swipe lesson ends by itself when the page is turned.
        Drag(game, -300);
        game.Advance(1);
        Assert.Equal((FirstDayStep.SeeMap, 2), (Player.gameStatus, game.DataManager.mapIndex));
        Assert.Equal(BuildingView.NodeNameOf(PlaceId.Bank), game.Notices.Children.OfType<Pointer>().Single().Target.Name);
        game.PressButton(GameGuidePanel.Txt.GoOn, thenWait: .1);
        Assert.Equal((FirstDayStep.Over, FirstDayStep.Over),
            (Player.gameStatus, game.DataManager.Slots!.Read(3)!.gameStatus));
        Assert.NotEqual(0, game.DataManager.TaskFollowStatus());
        Assert.Empty(game.Screen.Subtree().OfType<GameGuidePanel>());
    }

    public void Dispose() => folder.Delete(recursive: true);

    static void ClickPageButton(GameStage game) =>
        game.Click(game.Screen.Subtree().First(node => node is Pressable { Visible: true, Parent: MapRoot }));

    static void Drag(GameStage game, float distance)
    {
        var from = new SKPoint(900, 300);
        game.PointerPressed(from);
        game.PointerMoved(new SKPoint(from.X + distance / 2, from.Y));
        game.PointerMoved(new SKPoint(from.X + distance, from.Y));
        game.PointerReleased(new SKPoint(from.X + distance, from.Y));
    }
}
