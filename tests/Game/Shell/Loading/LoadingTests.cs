using LanternStreet.Game.Start.Opening;
using LanternStreet.Game.Street.Map;

namespace LanternStreet.Tests.Shell.Loading;

public class LoadingTests
{
    readonly GameStage game = TestGame.Create();

    Node Place => game.Screen.Children.Single();

    [Fact]
    public void A_ride_takes_its_time_in_which_the_place_stands_still_and_cannot_be_worked()
    {
        game.PlayerData.gameStatus = 0;
        game.LoadScene("Map");
        var days = 0;
        Place.Tick(1, () => days++);
        game.LoadingPanel.readyLoading("Title");
        game.Advance(1.9);
        game.KeyPressed(new KeyPress(Key.Escape));
        game.Click(game.Screen);
        Assert.IsType<MapScene>(Place);
        Assert.Equal((0, null), (days, game.Popups.Top));

        game.Advance(.6);
        Assert.IsType<TitleScreen>(Place);
        game.Advance(1);
        Assert.False(game.Curtain.IsDown);
        Assert.Equal(1, game.Screen.TimeScale);
    }

    [Fact]
    public void Who_changes_their_mind_on_the_way_arrives_where_they_want_to()
    {
        game.LoadScene("Title");
        game.LoadingPanel.readyLoading("Title");
        game.Advance(1);
        game.LoadingPanel.readyLoading("Map");
        game.Advance(1.5);
        Assert.IsType<MapScene>(Place);
        game.Advance(3);
        Assert.Empty(game.Curtain.Children);
    }
}
