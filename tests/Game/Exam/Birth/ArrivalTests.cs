using LanternStreet.Core.Save;
using LanternStreet.Game.App;
using LanternStreet.Game.Exam.Dressing;
using LanternStreet.Game.Street.Map;

namespace LanternStreet.Tests.Exam.Birth;

/// <summary>The last steps before the street: a look, and a slot to live in.</summary>
public sealed class ArrivalTests : IDisposable
{
    const int ThatsMe = 67868;
    const int Yes = 18004;
    const int No = 14200;

    readonly string folder = Directory.CreateTempSubdirectory().FullName;
    readonly GameStage game;

    public ArrivalTests()
    {
        var data = GameData.Load(ContentFolder.PathOf("DataAssets"));
        game = new GameStage(data, new Settings(), new SaveSlots(folder, new MemorySettings()));
        game.DataManager.MoveTo(BirthStation.Look);
        game.Show(() => BirthRoad.Station(game));
    }

    public void Dispose() => Directory.Delete(folder, recursive: true);

    SaveSlots Slots => game.DataManager.Slots!;

    [Fact]
    public void The_first_life_takes_its_look_to_the_first_slot_without_a_question()
    {
        game.Click(game.Root.Find("Hair 3")!);
        Press(ThatsMe);

        Assert.Equal([3, 1, 1, 1, 1, 1, 0], game.PlayerData.dressData);
        Assert.Equal((BirthStation.Born, false), (Slots.Read(1)!.station, Slots.IsTaken(SaveSlots.Cradle)));
        Assert.NotEmpty(game.PlayerData.myWeekTasks);
        game.Advance(4);
        Assert.IsType<MapScene>(game.Screen.Children.Single());
    }

    [Fact]
    public void Another_life_is_written_over_only_by_whoever_says_so()
    {
        Slots.Write(3, new PlayerData { name = "Grandmother" });
        Press(ThatsMe);

        PressSlot(3);
        Press(No);
        Assert.Equal("Grandmother", Slots.Read(3)!.name);

        PressSlot(3);
        Press(Yes);
        Assert.Equal("player", Slots.Read(3)!.name);
    }

    [Fact]
    public void Trying_things_on_changes_nothing()
    {
        game.PlayerData.dressData = [2, 1, 1, 1, 1, 1, 0];
        game.Popups.CloseAll();
        new RoleSkinPanel(game).Open();
        game.Click(game.Popups.Find("Hair 7")!);
        game.KeyPressed(new Engine.Scene.KeyPress(Engine.Scene.Key.Escape));
        Assert.Equal([2, 1, 1, 1, 1, 1, 0], game.PlayerData.dressData);
        Assert.Null(game.Popups.Top);
    }

    void Press(int text)
    {
        game.Advance(.5);
        game.Click(game.Root.Tree().OfType<Button>().Last(button => button.Text == game.Text(text)));
    }

    void PressSlot(int slot)
    {
        game.Advance(.5);
        game.Click(game.Popups.Find($"slot {slot}")!);
    }
}
