using LanternStreet.Core.Save;
using LanternStreet.Engine.Audit;
using LanternStreet.Game.Shell.Menus;
using LanternStreet.Game.Street.Map;

namespace LanternStreet.Tests.Shell.Menus;

public sealed class LoadTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("lantern").FullName;
    readonly GameStage game;

    public LoadTests()
    {
        game = Stage(Language.English);
        Save("Anna", slot: 1);
        Save("Tom", slot: 3);
        File.WriteAllText(Path.Combine(folder, "dat4.dat"), "soup");
        game.DataManager.initPlayerData();
        game.PlayerData.name = "nobody";
        game.DataManager.MoveTo(BirthStation.Exam);
        game.LoadScene("Title");
    }

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Theory]
    [InlineData(0, "nobody", typeof(MapScene), false)]
    [InlineData(3, "Tom", typeof(MapScene), true)]
    public void A_life_goes_on_where_it_stands(int slot, string name, Type street, bool isThere)
    {
        Open();
        game.Press($"slot {slot}", thenWait: .5);
        game.Advance(3);

        Assert.Equal((name, slot), (game.PlayerData.name, game.DataManager.saveNum));
        Assert.Equal(isThere, game.Screen.Children.Single().GetType() == street);
        Assert.Null(game.Popups.Top);
    }

    [Theory]
    [InlineData(2, 15005)]
    [InlineData(4, 15006)]
    public void Where_nothing_can_be_read_it_says_so_and_the_life_stays(int slot, int sentence)
    {
        Open();
        game.Press($"slot {slot}", thenWait: .5);

        Assert.Contains(game.Notices.Subtree().OfType<Label>(), label => label.Text == game.Text(sentence));
        Assert.Equal(("nobody", 0), (game.PlayerData.name, game.DataManager.saveNum));
        Assert.IsType<LoadPanel>(game.Popups.Top);
    }

    [Theory]
    [InlineData(Language.Simplified)]
    [InlineData(Language.English)]
    public void The_lanterns_of_saved_lives_can_be_seen(Language language)
    {
        game.Speak(language);
        Open();
        Pictures.Save(game, "load", language);
        Assert.Empty(StageAudit.FindProblems(game));
    }

    GameStage Stage(Language language)
    {
        var stage = TestGame.Create(slots: new SaveSlots(folder, new MemorySettings()));
        stage.Speak(language);
        return stage;
    }

    void Save(string name, int slot)
    {
        game.PlayerData.name = name;
        game.DataManager.saveNum = slot;
        Assert.True(game.DataManager.SaveByJson(0));
    }

    void Open()
    {
        new LoadPanel(game).Open(game);
        game.Advance(1);
    }
}
