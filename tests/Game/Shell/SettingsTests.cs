using LanternStreet.Core.Data;
using LanternStreet.Core.Save;
using LanternStreet.Engine.Interface;
using LanternStreet.Engine.Scene;
using LanternStreet.Engine.Storage;
using LanternStreet.Engine.Text;
using LanternStreet.Game.Shell;

namespace LanternStreet.Tests.Shell;

public sealed class SettingsTests : IDisposable
{
    const int Street = 17;

    static readonly GameData tables = GameData.Load(Content.PathOf("DataAssets"));

    readonly string folder = Directory.CreateTempSubdirectory("lantern").FullName;
    readonly GameStage game;

    public SettingsTests()
    {
        game = new GameStage(tables.In(1), new Settings(), new SaveSlots(folder, new MemorySettings()));
        game.PlayerData.gameStatus = 0;
    }

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void The_escape_key_opens_and_closes_the_settings_in_the_street()
    {
        game.LoadScene("Map");
        Press(Key.Escape);
        Assert.IsType<Option>(game.Popups.Top);
        Press(Key.Escape);
        Assert.Null(game.Popups.Top);

        game.PlayerData.gameStatus = 3;
        Press(Key.Escape);
        Assert.Null(game.Popups.Top);
    }

    [Fact]
    public void A_language_is_spoken_at_once_and_the_settings_stay_open_in_it()
    {
        game.LoadScene("Map");
        new Option(game).Open(game);
        var street = game.Screen.Children[0];
        Choose("English");

        Assert.Equal((Language.English, 3), (game.Language, game.GameData.GameLanguage));
        Assert.NotSame(street, game.Screen.Children.Single());
        Assert.Contains(game.Popups.Top!.Tree().OfType<Label>(), label => label.Text == "Settings");
    }

    void Choose(string word)
    {
        game.Advance(1);
        game.Click(game.Popups.Top!.Tree().OfType<Label>().Single(label => label.Text == word));
        game.Advance(1);
    }

    void Press(Key key)
    {
        game.Advance(1);
        game.KeyPressed(new KeyPress(key));
        game.KeyReleased(key);
        game.Advance(1);
    }
}
