using LanternStreet.Core.Save;
using LanternStreet.Game.Shell.Looks;
using LanternStreet.Game.Shell.Tips;
using LanternStreet.Game.Start.Channels;
using LanternStreet.Game.Start.Opening;
using LanternStreet.Game.Street.Map;

namespace LanternStreet.Tests.Start.Opening;

/// <summary>From the first click to the wheel of fate.</summary>
public sealed class OpeningTests : IDisposable
{
    const int NewLife = 11019;
    const int Continue = 14001;
    const int Yes = GlobalTip.Txt.Overwrite;

    readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("lantern");
    readonly Settings settings = new();

    [Fact]
    public void The_first_visit_goes_from_the_consent_straight_into_the_story()
    {
        var game = Play();
        game.ShowScene(() => StartScreen.ForChannel(game));
        game.Advance(.6);
        game.PressButton(PrivacyPanel.Txt.Agree, thenWait: 0);
        game.Advance(3);
        Assert.IsType<IntroScene>(game.Screen.Children.Single());
        Assert.Equal(2, settings.GetInt("Privacy"));
    }

    [Fact]
    public void The_title_shows_the_player_of_the_last_life()
    {
        var life = Play().DataManager;
        life.Appearance.ChangeLook([3, 2, 1, 1, 1, 2, 1], [1, 2, 3, 2]);
        life.SaveAtStation(BirthStation.Exam);
        var game = Play();
        game.LoadScene("Title");
        game.Advance(.1);
        var shown = game.Screen.All<PersonView>().Single().Figure.Person;
        Assert.Equal(PlayerAppearance.Of(life.PlayerData).Look, shown.Look);
        Assert.NotEqual(PlayerAppearance.Of(new PlayerData()).Look, shown.Look);
    }

    [Fact]
    public void Lost_settings_do_not_overwrite_an_unfinished_birth()
    {
        Play().DataManager.SaveAtStation(BirthStation.Exam);
        settings.Set("Privacy", 1);
        var game = Play();
        game.LoadScene("Title");
        game.Advance(3);
        Assert.Contains(game.Front().All<Button>(), button => button.Text == game.Text(Continue) && button.Visible);
    }

    [Fact]
    public void Four_clicks_lead_through_both_pages_to_the_wheel_and_a_fifth_changes_nothing()
    {
        var game = Play();
        game.PlayerData.reExam = true;
        game.ShowScene(() => new IntroScene(game));
        for (var touch = 0; touch < 5; touch++) game.Click(new SkiaSharp.SKPoint(Stage.Width / 2, Stage.Height / 2));
        game.Advance(2);
        Assert.Equal((BirthStation.Wheel, false), (game.PlayerData.station, game.PlayerData.reExam));
        Assert.IsNotType<IntroScene>(game.Screen.Children.Single());
    }

    [Fact]
    public void An_unfinished_birth_is_overwritten_only_after_confirmation()
    {
        Play().DataManager.SaveAtStation(BirthStation.Exam);
        var game = Play();
        game.LoadScene("Title");
        game.Advance(.1);
        game.PressButton(NewLife, thenWait: 0);
        Assert.IsType<TitleScreen>(game.Screen.Children.Single());
        game.Advance(.5);
        game.PressButton(Yes, thenWait: 0);
        game.Advance(1);
        Assert.IsType<IntroScene>(game.Screen.Children.Single());
    }

    [Theory]
    [InlineData(1, 4, false)]
    [InlineData(1, 5, true)]
    [InlineData(0, 5, true)] // after the question about an unfinished birth
    public void Who_has_no_free_slot_is_asked_before_a_new_life(int firstSlot, int lastSlot, bool isAsked)
    {
        var game = Play();
        for (var slot = firstSlot; slot <= lastSlot; slot++) game.DataManager.Slots!.Write(slot, game.PlayerData);
        game.LoadScene("Title");
        game.Advance(.1);
        game.PressButton(NewLife, thenWait: 1.5);
        if (firstSlot == SaveSlots.BirthSlot) game.PressButton(Yes, thenWait: 1.5);
        Assert.Equal(isAsked, game.Screen.Children.Single() is TitleScreen);
        if (isAsked) game.PressButton(GlobalTip.Txt.Ok, thenWait: 1.5);
        Assert.IsType<IntroScene>(game.Screen.Children.Single());
    }

    [Theory]
    [InlineData(null)]
    [InlineData(0)]
    [InlineData(5)]
    public void Only_where_something_is_saved_can_a_life_be_continued(int? slot)
    {
        var game = Play();
        if (slot != null) game.DataManager.Slots!.Write(slot.Value, game.PlayerData);
        game.LoadScene("Title");
        Assert.Equal(slot != null, game.Front().All<Button>().Any(button => button.Text == game.Text(Continue)));
    }

    [Fact]
    public void The_only_saved_life_continues_without_a_question()
    {
        var saved = Play();
        saved.DataManager.Birth.MoveToStreet(3);
        var game = Play();
        game.LoadScene("Title");
        game.Advance(1);
        game.PressButton(Continue, thenWait: 5);
        Assert.Equal(3, game.DataManager.saveNum);
        Assert.IsType<MapScene>(game.Screen.Children.Single());
    }

    public void Dispose() => folder.Delete(recursive: true);

    GameStage Play() => TestGame.Create(settings, new SaveSlots(folder.FullName, new MemorySettings()));
}
