using LanternStreet.Core.Save;

namespace LanternStreet.Tests.App.Shipped;

/// <summary>A save in a machine's data folder, and the clicks that load it from the title screen.</summary>
sealed class SavedLife
{
    public const string Caption = "written by the test";

    readonly TestMachine machine;
    readonly int slot;

    public SavedLife(TestMachine machine, BirthStation station, Language language = Language.English)
    {
        this.machine = machine;
        slot = station == BirthStation.Born ? 1 : SaveSlots.BirthSlot;
        var settings = new Settings(machine.Data);
        settings.Set("Privacy", 2);
        Game = TestGame.Create(slots: machine.Slots);
        Game.SetLanguage(language);
        Game.PlayerData.station = station;
        Game.PlayerData.gameStatus = FirstDayStep.Over;
        Game.PlayerData.dataLabel = Caption;
        Game.DataManager.SeasonTips.MarkAnnounced(); // or a card would cover the street for some seconds
        machine.Slots.Write(slot, Game.PlayerData);

        Game.LoadScene(SceneName.Title);
        Game.Advance(1);
        var continueButton = Game.Screen.All<Button>().Single(button => button.Icon == "play");
        LoadClicks = [VirtualScreen.ViewOf(Game, continueButton)];
        Game.Press(continueButton, thenWait: 0);
        Game.PointerMoved(default);
        Game.Advance(4);
    }

    /// <summary>A stage without a window on which the save has been loaded.</summary>
    public GameStage Game { get; }

    public VirtualScreen.View[] LoadClicks { get; }

    /// <summary>What the save file holds now.</summary>
    public PlayerData Read() => machine.Slots.Read(slot)!;
}
