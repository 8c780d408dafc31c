using LanternStreet.Game.Start.Opening;
using LanternStreet.Game.Street.Map;

namespace LanternStreet.Tests.Shell.Loading;

public class LoadingPanelTests
{
    readonly GameStage game = TestGame.Create();

    Node CurrentScene => game.Screen.Children.Single();

    [Fact]
    public void While_loading_the_old_scene_is_paused_and_takes_no_input()
    {
        game.PlayerData.gameStatus = FirstDayStep.Over;
        game.LoadScene(SceneName.Map);
        var ticks = 0;
        CurrentScene.Tick(1, () => ticks++);
        game.LoadingPanel.readyLoading(SceneName.Title);
        game.Advance(1.9);
        game.KeyPressed(new KeyPress(Key.Escape));
        game.Click(game.Screen);
        Assert.IsType<MapScene>(CurrentScene);
        Assert.Equal((0, null), (ticks, game.Popups.Top));

        game.Advance(.6);
        Assert.IsType<TitleScreen>(CurrentScene);
        game.Advance(1);
        Assert.False(game.Curtain.IsDown);
        Assert.Equal(1, game.Screen.TimeScale);
    }

    [Fact]
    public void A_click_ends_the_ride()
    {
        game.PlayerData.gameStatus = FirstDayStep.Over;
        game.LoadScene(SceneName.Map);
        game.LoadingPanel.readyLoading(SceneName.Title);
        game.Advance(.6);
        game.Click(game.Screen);
        game.Advance(.4);
        Assert.IsType<TitleScreen>(CurrentScene);
    }

    [Fact]
    public void A_second_request_while_loading_changes_the_destination()
    {
        game.LoadScene(SceneName.Title);
        game.LoadingPanel.readyLoading(SceneName.Title);
        game.Advance(1);
        game.LoadingPanel.readyLoading(SceneName.Map);
        game.Advance(1.5);
        Assert.IsType<MapScene>(CurrentScene);
        game.Advance(3);
        Assert.Empty(game.Curtain.Children);
    }
}
