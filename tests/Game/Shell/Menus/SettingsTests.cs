using LanternStreet.Core.Save;
using LanternStreet.Game.Shell.Menus;
using LanternStreet.Game.Start.Opening;

namespace LanternStreet.Tests.Shell.Menus;

public sealed class SettingsTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("lantern").FullName;
    readonly GameStage game;

    public SettingsTests()
    {
        game = TestGame.Create(slots: new SaveSlots(folder, new MemorySettings()));
        game.PlayerData.gameStatus = FirstDayStep.Over;
    }

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void The_escape_key_opens_and_closes_the_settings_in_the_street()
    {
        game.LoadScene(SceneName.Map);
        game.Advance(1);
        game.PressKey(Key.Escape);
        Assert.IsType<Option>(game.Popups.Top);
        game.PressKey(Key.Escape);
        Assert.Null(game.Popups.Top);
    }

    [Fact]
    public void Choosing_a_language_rebuilds_the_scene_and_reopens_the_settings()
    {
        game.LoadScene(SceneName.Map);
        new Option(game).Open(game);
        var oldScene = game.Screen.Children[0];
        game.PressLabel("English");

        Assert.Equal((Language.English, LanguageId.English), (game.Language, game.GameData.GameLanguage));
        Assert.NotSame(oldScene, game.Screen.Children.Single());
        Assert.Contains(game.Popups.Top!.Subtree().OfType<Label>(), label => label.Text == "Settings");
    }

    [Fact]
    public void A_volume_applies_while_dragging_and_is_stored_on_release()
    {
        new Option(game).Open(game);
        game.Advance(1);
        var sliders = game.Popups.Top!.Subtree().OfType<Slider>().ToArray();
        Assert.Equal([.8f, .8f], sliders.Select(slider => slider.Value));

        game.PointerPressed(sliders[0].StageCenter);
        Assert.Equal((.5, false), (Math.Round(game.Sound.MusicVolume, 2), game.Settings.Has("MusicVolume")));
        game.PointerReleased(sliders[0].StageCenter);
        game.Click(sliders[1]);
        Assert.Equal((.5f, .5f), (game.Settings.GetFloat("MusicVolume", 0), game.Settings.GetFloat("SFXVolume", 0)));
    }

    [Fact]
    public void A_full_screen_window_is_full_again_at_the_next_start()
    {
        new Option(game).Open(game);
        game.Advance(1);
        game.Press(game.Get("settings.fullscreen"));

        Assert.True(game.IsFullScreen);
        Assert.True(TestGame.Create(game.Settings).IsFullScreen);
    }

    [Theory]
    [InlineData(SceneName.Title, 2)]    // the street guide and quit
    [InlineData(SceneName.Choose, 3)]   // also back to the title
    [InlineData(SceneName.Map, 5)]      // also save and load
    public void The_command_buttons_depend_on_the_scene(string sceneName, int buttonCount)
    {
        if (sceneName == SceneName.Choose) game.PlayerData.station = BirthStation.Wheel;
        game.LoadScene(sceneName);
        new Option(game).Open(game);
        Assert.Equal(buttonCount, game.Popups.Top!.Subtree().OfType<TileButton>().Count());
    }

    [Theory]
    [InlineData(BirthStation.Wheel)]
    [InlineData(BirthStation.Exam)]
    [InlineData(BirthStation.Look)]
    public void A_life_that_is_left_before_the_street_goes_on_where_it_was(BirthStation station)
    {
        game.DataManager.initPlayerData();
        (game.PlayerData.testMode, game.PlayerData.testArray) = (ExamMode.Taken, [.. game.GameData.AllItems.Take(3)]);
        game.DataManager.SaveAtStation(station);
        game.LoadScene(SceneName.Choose);
        game.Advance(1);
        var scene = game.Screen.Children.Single().GetType();
        game.PressKey(Key.Escape);
        game.PressLabel(game.Text(MenuTxt.BackToTitle));
        game.WaitUntil(() => game.Screen.Children.Single() is TitleScreen && !game.Curtain.IsDown, timeout: 20);

        LoadPanel.Continue(game);
        game.WaitUntil(() => game.Screen.Children.Single().GetType() == scene, timeout: 20);
        Assert.Equal(station, game.PlayerData.station);
    }

    [Fact]
    public void Quitting_saves_the_life_and_asks_first()
    {
        game.LoadScene(SceneName.Map);
        new Option(game).Open(game);
        game.PressLabel(game.Text(MenuTxt.Quit));
        Assert.False(game.QuitRequested);
        game.PressLabel(game.Text(SaveFailedDialog.Txt.Stay));

        game.DataManager.saveNum = 2;
        game.PlayerData.name = "Mei";
        game.PressLabel(game.Text(MenuTxt.Quit));
        Assert.Equal((false, "Mei"), (game.QuitRequested, game.DataManager.Slots!.Read(2)!.name));
        game.Press("quit.confirm");
        Assert.True(game.QuitRequested);
    }
}
