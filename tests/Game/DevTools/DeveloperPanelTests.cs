using LanternStreet.Game.DevTools.Cheats;

namespace LanternStreet.Tests.DevTools;

public class DeveloperPanelTests
{
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_cash_on_the_map_opens_the_panel_only_in_a_test_build(bool testVersion)
    {
        var game = TestGame.Create();
        game.DataManager.testVersion = testVersion;
        game.PlayerData.gameStatus = FirstDayStep.Over;
        game.LoadScene(SceneName.Map);
        game.Advance(1);

        game.Press("hud.cash");

        Assert.Equal(testVersion, game.Popups.Top is test1);
    }
}
