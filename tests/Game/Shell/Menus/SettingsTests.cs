using LanternStreet.Core.Save;
using LanternStreet.Game.Shell.Menus;

namespace LanternStreet.Tests.Shell.Menus;

public sealed class SettingsTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("lantern").FullName;
    readonly GameStage game;

    public SettingsTests()
    {
        game = TestGame.Create(slots: new SaveSlots(folder, new MemorySettings()));
        game.PlayerData.gameStatus = 0;
    }

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void The_escape_key_opens_and_closes_the_settings_in_the_street()
    {
        game.LoadScene("Map");
        game.Advance(1);
        game.PressKey(Key.Escape);
        Assert.IsType<Option>(game.Popups.Top);
        game.PressKey(Key.Escape);
        Assert.Null(game.Popups.Top);
    }

    [Fact]
    public void A_language_is_spoken_at_once_and_the_settings_stay_open_in_it()
    {
        game.LoadScene("Map");
        new Option(game).Open(game);
        var street = game.Screen.Children[0];
        game.PressLabel("English");

        Assert.Equal((Language.English, 3), (game.Language, game.GameData.GameLanguage));
        Assert.NotSame(street, game.Screen.Children.Single());
        Assert.Contains(game.Popups.Top!.Subtree().OfType<Label>(), label => label.Text == "Settings");
    }

    [Fact]
    public void Volumes_are_heard_while_the_knob_moves_and_kept_when_it_is_let_go()
    {
        new Option(game).Open(game);
        game.Advance(1);
        var knobs = game.Popups.Top!.Subtree().OfType<Slider>().ToArray();
        Assert.Equal([.8f, .8f], knobs.Select(knob => knob.Value));

        game.PointerPressed(knobs[0].StageCenter);
        Assert.Equal((.5, false), (Math.Round(game.Sound.MusicVolume, 2), game.Settings.Has("MusicVolume")));
        game.PointerReleased(knobs[0].StageCenter);
        game.Click(knobs[1]);
        Assert.Equal((.5f, .5f), (game.Settings.GetFloat("MusicVolume", 0), game.Settings.GetFloat("SFXVolume", 0)));
    }

    [Theory]
    [InlineData("Title", 2)]    // a guide to the street, and the door
    [InlineData("Choose", 2)]
    [InlineData("Map", 5)]      // a life can also be saved, loaded and left
    public void The_ways_out_depend_on_the_place(string place, int ways)
    {
        if (place == "Choose") game.PlayerData.station = BirthStation.Wheel;
        game.LoadScene(place);
        new Option(game).Open(game);
        Assert.Equal(ways, game.Popups.Top!.Subtree().OfType<TileButton>().Count());
    }

    [Fact]
    public void Who_leaves_a_life_finds_it_again_and_is_asked_only_if_it_can_not_be_kept()
    {
        game.LoadScene("Map");
        new Option(game).Open(game);
        game.PressLabel(game.Text(11024));
        Assert.False(game.Quits);
        game.PressLabel(game.Text(67404));

        game.DataManager.saveNum = 2;
        game.PlayerData.name = "Mei";
        game.PressLabel(game.Text(11024));
        Assert.Equal((true, "Mei"), (game.Quits, game.DataManager.Slots!.Read(2)!.name));
    }
}
