using LanternStreet.Core.Save;
using LanternStreet.Game.Shell.Buildings;
using LanternStreet.Game.Street.City;
using LanternStreet.Game.Street.Guide;
using LanternStreet.Game.Street.Map;

namespace LanternStreet.Tests.Street.Map;

public sealed class TownTests : IDisposable
{
    const int GoOn = 14031;

    readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("lantern");
    readonly GameStage game;

    PlayerData Life => game.PlayerData;

    MapRoot Map => game.Screen.Subtree().OfType<MapRoot>().Single();

    public TownTests()
    {
        game = TestGame.Create(slots: new SaveSlots(folder.FullName, new MemorySettings()));
        Life.gameStatus = 0;
        Life.seasonTip = int.MaxValue;
        Life.hour = 12;
    }

    [Fact]
    public void A_building_is_entered_with_the_mouse_and_with_the_keyboard()
    {
        var town = new Town(game.GameData, Light.Noon, Season.Summer, game.Random);
        game.Screen.Add(town);
        var entered = 0;
        var home = town.Buildings.Single(building => building.Spot.SenceId == 1);
        home.Pressed = () => entered++;

        game.Click(home);
        game.MoveFocus(home);
        game.KeyPressed(new KeyPress(Key.Enter));
        game.KeyPressed(new KeyPress(Key.Enter, Repeated: true));
        Assert.Equal(2, entered);
    }

    public static TheoryData<string, int, Action<GameStage>, int> Turns => new()
    {
        { "drag left", 1, game => Drag(game, -300), 2 },
        { "drag left at the end", 2, game => Drag(game, -300), 2 },
        { "drag right", 2, game => Drag(game, 300), 1 },
        { "a trembling hand", 1, game => Drag(game, -20), 1 },
        { "wheel", 1, game => game.WheelTurned(new SKPoint(900, 300), -1), 2 },
        { "arrow", 1, game => game.KeyPressed(new KeyPress(Key.Right)), 2 },
        { "button", 1, game => game.Click(game.Screen.Subtree().First(node => node is RoundButton { Visible: true, Parent: MapRoot })), 2 },
        { "behind a panel", 1, game =>
            {
                game.GlobalTip.ShowTipsNoClose("?");
                Drag(game, -300);
            }, 1 },
    };

    [Theory, MemberData(nameof(Turns))]
    public void The_street_comes_to_rest_on_one_of_its_two_pages(string _, int before, Action<GameStage> turn, int after)
    {
        game.DataManager.mapIndex = before;
        game.LoadScene("Map");
        game.Advance(.1);
        turn(game);
        game.Advance(1);
        Assert.Equal((after, after - 1f), (game.DataManager.mapIndex, Map.Town.Scroll));
    }

    [Fact]
    public void Lamps_and_light_follow_the_clock()
    {
        game.LoadScene("Map");
        var bank = Map.Town.Buildings.Single(building => building.Spot.Art == "bank");
        Assert.Equal((Light.Noon, true), (Map.Town.Light, bank.IsOpen));
        game.DataManager.ChangeDate(0, 0, 0, 10, 0);
        game.Advance(.1);
        Assert.Equal((Light.Night, false), (Map.Town.Light, bank.IsOpen));
    }

    [Theory]
    [InlineData(14, true)]
    [InlineData(2, false)]
    public void Whoever_comes_from_home_to_work_stands_at_the_door(int senceId, bool goes)
    {
        game.DataManager.ShowBuildingUI = true;
        game.DataManager.SenceID = senceId;
        Life.money = 10;
        game.LoadScene("Map");
        game.Advance(.1);
        Assert.Equal((goes ? 8 : 10, false), ((int)Life.money, game.DataManager.ShowBuildingUI));
    }

    [Theory]
    [InlineData(1, 1, 2)]
    [InlineData(1, 2, 1)] // whoever missed the spring hears of it next year
    [InlineData(5, 1, 5)]
    public void A_season_is_announced_once_and_in_its_turn(int next, int month, int after)
    {
        Life.seasonTip = next;
        Life.month = month;
        game.LoadScene("Map");
        game.LoadScene("Map");
        Assert.Equal(after, Life.seasonTip);
    }

    [Fact]
    public void Wick_ends_the_first_day_and_shows_where_one_works()
    {
        Life.gameStatus = FirstDayStep.SeeMap;
        Life.job = TestGame.Tables.AllJobs.Find(1);
        game.DataManager.saveNum = 3;
        game.LoadScene("Map");
        game.Advance(1);
        for (var line = 1; line < 7; line++) game.PressButton(GoOn, thenWait: .1);
        // She goes on by herself once the street has been turned.
        Drag(game, -300);
        game.Advance(1);
        Assert.Equal((FirstDayStep.SeeMap, 2), (Life.gameStatus, game.DataManager.mapIndex));
        Assert.Equal("map.14", game.Notices.Children.OfType<Pointer>().Single().Target.Name);
        game.PressButton(GoOn, thenWait: .1);
        Assert.Equal((FirstDayStep.Over, FirstDayStep.Over), (Life.gameStatus, game.DataManager.Slots!.Read(3)!.gameStatus));
        Assert.NotEqual(0, game.DataManager.TaskFollowStatus());
        Assert.Empty(game.Screen.Subtree().OfType<GameGuidePanel>());
    }

    [Fact]
    public void Everybody_has_something_to_say_at_a_door_that_stays_closed() =>
        Assert.All(Spot.All, spot => Assert.NotEqual("", game.Text(68100 + spot.SenceId)));

    public void Dispose() => folder.Delete(recursive: true);

    static void Drag(GameStage game, float way)
    {
        var from = new SKPoint(900, 300);
        game.PointerPressed(from);
        game.PointerMoved(new SKPoint(from.X + way / 2, from.Y));
        game.PointerMoved(new SKPoint(from.X + way, from.Y));
        game.PointerReleased(new SKPoint(from.X + way, from.Y));
    }
}
