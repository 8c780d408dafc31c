using LanternStreet.Core.Save;
using LanternStreet.Game.Exam.Birth;
using LanternStreet.Game.Exam.Dressing;
using LanternStreet.Game.Shell.Tips;
using LanternStreet.Game.Street.Map;

namespace LanternStreet.Tests.Exam.Birth;

/// <summary>Tests of the last steps before the street: choosing a look and a save slot.</summary>
public sealed class ArrivalTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory().FullName;
    readonly GameStage game;

    public ArrivalTests()
    {
        game = TestGame.Create(slots: new SaveSlots(folder, new MemorySettings()));
        game.DataManager.SaveAtStation(BirthStation.Look);
        game.ShowScene(game.Scenes.CreateForStation);
    }

    public void Dispose() => Directory.Delete(folder, recursive: true);

    SaveSlots Slots => game.DataManager.Slots!;

    [Fact]
    public void The_first_life_is_saved_with_its_look_in_slot_1_without_asking()
    {
        game.Press("Hair 3", thenWait: 0);
        game.PressButton(CreateRolePanel.Txt.Confirm, thenWait: 0);

        Assert.Equal([3, 1, 1, 1, 1, 2, 0], game.PlayerData.dressData);
        Assert.Equal((BirthStation.Born, false), (Slots.Read(1)!.station, Slots.IsTaken(SaveSlots.BirthSlot)));
        Assert.NotEmpty(game.PlayerData.myWeekTasks);
        game.Advance(4);
        Assert.IsType<MapScene>(game.Screen.Children.Single());
    }

    [Fact]
    public void A_taken_slot_is_overwritten_only_after_confirmation()
    {
        Slots.Write(3, new PlayerData { name = "Grandmother" });
        game.PressButton(CreateRolePanel.Txt.Confirm, thenWait: 0);

        game.Press("slot 3");
        game.PressButton(SharedTxt.NotNow, thenWait: 0);
        Assert.Equal("Grandmother", Slots.Read(3)!.name);

        game.Press("slot 3");
        game.PressButton(GlobalTip.Txt.Overwrite, thenWait: 0);
        Assert.Equal("player", Slots.Read(3)!.name);
    }

    [Fact]
    public void The_try_on_panel_does_not_change_the_saved_look()
    {
        game.PlayerData.dressData = [2, 1, 1, 1, 1, 1, 0];
        game.Popups.CloseAll();
        new RoleSkinPanel(game).Open();
        game.Press("Hair 7", thenWait: 0);
        game.KeyPressed(new KeyPress(Key.Escape));
        Assert.Equal([2, 1, 1, 1, 1, 1, 0], game.PlayerData.dressData);
        Assert.Null(game.Popups.Top);
    }
}
