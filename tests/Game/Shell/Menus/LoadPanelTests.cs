using System.Security.Cryptography;
using LanternStreet.Core.Save;
using LanternStreet.Engine.Audit;
using LanternStreet.Game.Life.Home;
using LanternStreet.Game.Shell.Menus;
using LanternStreet.Game.Street.Map;

namespace LanternStreet.Tests.Shell.Menus;

public sealed class LoadPanelTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("lantern").FullName;
    readonly GameStage game;

    public LoadPanelTests()
    {
        game = TestGame.Create(slots: new SaveSlots(folder, new MemorySettings()));
        game.SetLanguage(Language.English);
        Save("Anna", slot: 1);
        Save("Tom", slot: 3);
        File.WriteAllText(Path.Combine(folder, "dat4.dat"), "not a save");
        WriteNewerSave(slot: 5);
        game.DataManager.initPlayerData();
        game.PlayerData.name = "nobody";
        game.DataManager.SaveAtStation(BirthStation.Exam);
        game.LoadScene(SceneName.Title);
    }

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Theory]
    [InlineData(SaveSlots.BirthSlot, "nobody", false)]
    [InlineData(3, "Tom", true)]
    public void A_save_continues_at_its_birth_station_or_on_the_map(int slot, string name, bool isOnMap)
    {
        OpenPanel();
        game.Press($"slot {slot}", thenWait: .5);
        game.Advance(3);

        Assert.Equal((name, slot), (game.PlayerData.name, game.DataManager.saveNum));
        Assert.Equal(isOnMap, game.Screen.Children.Single() is MapScene);
        Assert.Null(game.Popups.Top);
    }

    [Theory]
    [InlineData(true, SceneName.Home)]
    [InlineData(false, SceneName.Map)]
    public void A_life_saved_at_home_continues_there_unless_the_home_is_lost(bool hasHome, string scene)
    {
        game.DataManager.LoadByJson(1);
        game.PlayerData.hasHome = hasHome;
        game.LoadScene(SceneName.Home);
        game.SaveProgress();

        game.DataManager.LoadByJson(1);
        game.LoadingPanel.CheckToSence();
        game.Advance(4);

        Assert.Equal(scene, game.Screen.Children.Single() is HomeScene ? SceneName.Home : SceneName.Map);
    }

    [Theory]
    [InlineData(0, 1)]
    [InlineData(1, 0)]
    public void A_save_from_the_end_of_a_shift_says_that_it_was_paid(int hoursLater, int notices)
    {
        var life = game.DataManager;
        life.LoadByJson(1);
        life.Hiring.Employ(game.GameData.AllJobs.First(job => job.jobType == JobLine.Bank));
        game.PlayerData.dayWork = WorkRules.ShiftDone;
        game.PlayerData.hour = game.PlayerData.job!.EndWorkHour + hoursLater;

        game.LoadingPanel.CheckToSence();
        game.Advance(3.5);

        Assert.Equal(notices, game.Toasts().Count());
    }

    [Theory]
    [InlineData(SharedTxt.NotNow, "Anna")]
    [InlineData(MenuTxt.Load, "Tom")]
    public void Loading_over_a_running_life_asks_first(int answerTextId, string name)
    {
        game.DataManager.LoadByJson(1);
        game.LoadScene(SceneName.Map);
        OpenPanel();

        game.Press("slot 3");
        Assert.Equal("Anna", game.PlayerData.name);

        game.PressButton(answerTextId);
        Assert.Equal(name, game.PlayerData.name);
    }

    [Theory]
    [InlineData(2, LoadPanel.Txt.SlotIsEmpty)]
    [InlineData(4, LoadPanel.Txt.SaveIsUnreadable)]
    [InlineData(5, LoadPanel.Txt.SaveIsTooNew)]
    public void A_slot_that_cannot_be_loaded_shows_a_tip_and_keeps_the_current_life(int slot, int tipTextId)
    {
        OpenPanel();
        game.Press($"slot {slot}", thenWait: .5);

        Assert.Contains(game.Notices.Subtree().OfType<Label>(), label => label.Text == game.Text(tipTextId));
        Assert.Equal(("nobody", 0), (game.PlayerData.name, game.DataManager.saveNum));
        Assert.IsType<LoadPanel>(game.Popups.Top);
    }

    [Theory]
    [InlineData(SharedTxt.NotNow, "nobody")]
    [InlineData(LoadPanel.Txt.LoadBackup, "Anna")]
    public void A_damaged_save_offers_its_backup(int answerTextId, string name)
    {
        Save("Anna, a day older", slot: 1);
        File.WriteAllText(Path.Combine(folder, "dat1.dat"), "damaged");
        game.DataManager.initPlayerData();
        game.PlayerData.name = "nobody";
        OpenPanel();

        game.Press("slot 1", thenWait: .5);
        Screenshots.Save(game, "load-backup", Language.English);
        game.PressButton(answerTextId);

        Assert.Equal(name, game.PlayerData.name);
    }

    [Theory]
    [InlineData(Language.Simplified)]
    [InlineData(Language.English)]
    public void The_panel_with_saves_passes_the_audit(Language language)
    {
        game.SetLanguage(language);
        OpenPanel();
        Screenshots.Save(game, "load", language);
        Assert.Empty(StageAudit.FindProblems(game));
    }

    void Save(string name, int slot)
    {
        game.PlayerData.name = name;
        game.DataManager.saveNum = slot;
        Assert.True(game.DataManager.SaveByJson(SaveLabel.Date));
    }

    void WriteNewerSave(int slot)
    {
        using var aes = Aes.Create();
        File.WriteAllText(Path.Combine(folder, "save.key"), new string('0', 32));
        aes.Key = File.ReadAllBytes(Path.Combine(folder, "save.key"));
        var save = aes.EncryptEcb("""{"version":1000}"""u8, PaddingMode.PKCS7);
        File.WriteAllText(Path.Combine(folder, $"dat{slot}.dat"), Convert.ToBase64String(save));
    }

    void OpenPanel()
    {
        new LoadPanel(game).Open(game);
        game.Advance(1);
    }
}
