using LanternStreet.Core.Save;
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
        game = TestGame.Create(slots: new SaveSlots(folder, new MemorySettings()));
        game.DataManager.MoveTo(BirthStation.Look);
        game.Show(game.Scenes.CreateForStation);
    }

    public void Dispose() => Directory.Delete(folder, recursive: true);

    SaveSlots Slots => game.DataManager.Slots!;

    [Fact]
    public void The_first_life_takes_its_look_to_the_first_slot_without_a_question()
    {
        game.Press("Hair 3", thenWait: 0);
        game.PressButton(ThatsMe, thenWait: 0);

        Assert.Equal([3, 1, 1, 1, 1, 1, 0], game.PlayerData.dressData);
        Assert.Equal((BirthStation.Born, false), (Slots.Read(1)!.station, Slots.IsTaken(SaveSlots.BirthSlot)));
        Assert.NotEmpty(game.PlayerData.myWeekTasks);
        game.Advance(4);
        Assert.IsType<MapScene>(game.Screen.Children.Single());
    }

    [Fact]
    public void Another_life_is_written_over_only_by_whoever_says_so()
    {
        Slots.Write(3, new PlayerData { name = "Grandmother" });
        game.PressButton(ThatsMe, thenWait: 0);

        game.Press("slot 3");
        game.PressButton(No, thenWait: 0);
        Assert.Equal("Grandmother", Slots.Read(3)!.name);

        game.Press("slot 3");
        game.PressButton(Yes, thenWait: 0);
        Assert.Equal("player", Slots.Read(3)!.name);
    }

    [Fact]
    public void Trying_things_on_changes_nothing()
    {
        game.PlayerData.dressData = [2, 1, 1, 1, 1, 1, 0];
        game.Popups.CloseAll();
        new RoleSkinPanel(game).Open();
        game.Press("Hair 7", thenWait: 0);
        game.KeyPressed(new Engine.Scene.KeyPress(Engine.Scene.Key.Escape));
        Assert.Equal([2, 1, 1, 1, 1, 1, 0], game.PlayerData.dressData);
        Assert.Null(game.Popups.Top);
    }
}
