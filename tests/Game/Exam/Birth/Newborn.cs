using LanternStreet.Core.Save;
using LanternStreet.Game.App;

namespace LanternStreet.Tests.Exam.Birth;

/// <summary>A life on its way to the street, which can be left at any moment and gone on with.</summary>
sealed class Newborn : IDisposable
{
    readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("lantern");

    public Settings Settings { get; } = new();
    public GameStage Stage { get; private set; }
    public PlayerData Life => Stage.PlayerData;

    public Newborn(BirthStation station, Language language = Language.English)
    {
        Settings.Set("GameLanguage", (int)language);
        Stage = Open();
        Stage.DataManager.initPlayerData();
        Stage.DataManager.MoveTo(station);
        Stage.LoadScene("Choose");
        Stage.Advance(.1);
    }

    /// <summary>The power fails, and the game is opened again.</summary>
    public void LeaveAndReturn()
    {
        Stage = Open();
        Stage.DataManager.LoadByJson(SaveSlots.BirthSlot);
        Stage.LoadScene("Choose");
        Stage.Advance(.1);
    }

    public Button? Find(int text) =>
        Stage.Root.Subtree().OfType<Button>().FirstOrDefault(button => button.Text.StartsWith(Stage.Text(text)));

    public void Press(int text) => Stage.Press<Button>(button => button == Find(text), thenWait: 0, $"'{Stage.Text(text)}'");

    public void Dispose() => folder.Delete(recursive: true);

    GameStage Open() => TestGame.Create(Settings, new SaveSlots(folder.FullName, new SlotCaptions(Settings)));
}
