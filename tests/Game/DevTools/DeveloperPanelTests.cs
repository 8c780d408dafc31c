using LanternStreet.Game.DevTools;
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

    [Fact]
    public void The_panel_of_the_game_company_adds_bugs_and_makes_room_to_show_them()
    {
        var game = TestGame.Create();
        game.SetLanguage(Language.English);
        game.DataManager.testVersion = true;
        var company = SampleStudio.Mature(game);
        company.myGameProject.bugs = 0;
        game.LoadScene(SceneName.GameCompany);
        game.Advance(1);

        game.Press("studio.dev");
        game.PressLabel("Staff");
        game.PressLabel("A bug from everybody");

        Assert.Equal((5, null), (company.myGameProject.bugs, game.Popups.Top));
    }
}
