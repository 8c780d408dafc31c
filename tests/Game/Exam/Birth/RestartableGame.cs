using LanternStreet.Core.Save;

namespace LanternStreet.Tests.Exam.Birth;

/// <summary>A game in English at a birth station, with a save folder, that a test can restart at any moment.</summary>
sealed class RestartableGame : IDisposable
{
    readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("lantern");

    public RestartableGame(BirthStation station)
    {
        Settings.Set(GameStage.LanguageKey, LanguageId.English);
        Game = CreateGame();
        Game.DataManager.initPlayerData();
        Game.DataManager.SaveAtStation(station);
        ShowStation();
    }

    public Settings Settings { get; } = new();

    /// <summary>The current stage. <see cref="Restart"/> replaces it.</summary>
    public GameStage Game { get; private set; }

    public PlayerData Player => Game.PlayerData;

    /// <summary>Drops the stage without saving, as a crash would, and loads the last save into a new one.</summary>
    public void Restart()
    {
        Game = CreateGame();
        Game.DataManager.LoadByJson(SaveSlots.BirthSlot);
        ShowStation();
    }

    /// <summary>The button with this caption, whatever fills its placeholder, or null.</summary>
    public Button? FindButton(int textId) =>
        Game.Root.All<Button>().FirstOrDefault(button => button.Text.StartsWith(Game.Text(textId).Split('{')[0]));

    public void Dispose() => folder.Delete(recursive: true);

    GameStage CreateGame() => TestGame.Create(Settings, new SaveSlots(folder.FullName, new CoreSettingsAdapter(Settings)));

    void ShowStation()
    {
        Game.LoadScene(SceneName.Choose);
        Game.Advance(.1);
    }
}
