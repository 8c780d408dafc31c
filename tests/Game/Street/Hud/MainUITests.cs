using LanternStreet.Engine.Audit;
using LanternStreet.Game.Finance.Estate;
using LanternStreet.Game.Street.Hud;

namespace LanternStreet.Tests.Street.Hud;

public class MainUITests
{
    const int Reminders = 68254;

    readonly GameStage game = TestGame.Create();

    public MainUITests()
    {
        game.PlayerData.gameStatus = 0;
        game.PlayerData.money = 1000;
        game.LoadScene("Map");
        game.Advance(.5);
    }

    [Fact]
    public void What_is_earned_flies_to_the_purse_before_it_is_counted()
    {
        game.DataManager.ChangePlayerPro(234);
        game.Advance(.5);
        Assert.Contains("1,000", game.Screen.Texts());
        game.Advance(3);
        Assert.Contains("1,234", game.Screen.Texts());
    }

    [Fact]
    public void What_weighs_on_the_role_is_known_before_its_first_step()
    {
        var pressure = game.PlayerData.press;
        game.DataManager.ChangePlayerPro(0, 0);
        Assert.Equal(pressure, game.PlayerData.press);
        Assert.NotEqual(0, pressure);
    }

    [Fact]
    public void In_a_building_the_street_shows_nothing_and_the_building_does()
    {
        var agent = new AgentPanel(game);
        agent.Open();
        game.DataManager.ChangePlayerPro(500);
        game.Advance(3);
        Assert.DoesNotContain("1,500", game.Screen.Texts());
        Assert.Contains("1,500", agent.Texts());
        Assert.Contains(game.PlayerData.energy.ToString(), agent.Texts());
        agent.Close();
        game.Advance(.1);
        Assert.Contains("1,500", game.Screen.Texts());
    }

    [Fact]
    public void Free_points_are_spent_where_the_attributes_slide_in()
    {
        game.PlayerData.point = 12;
        game.DataManager.changePlayerPoint(0);
        game.Press(Button(game.Text(81014)));
        Assert.Empty(StageAudit.FindProblems(game));
        game.Click(game.Screen.AllVisible<IconButton>().First());
        Assert.Equal((110, 2), (game.PlayerData.leader, game.PlayerData.point));
    }

    [Fact]
    public void A_reminder_rings_until_it_was_read()
    {
        game.DataManager.ResetUpRemind();
        var bell = Button(game.Text(Reminders));
        Assert.True(IsMoving(bell));
        game.Click(bell);
        game.Advance(1);
        Assert.IsType<RemindPanel>(game.Popups.Top);
        Assert.False(IsMoving(bell));
    }

    static bool IsMoving(Node node) => node.Subtree().Any(part => part.Motions.Count > 0);

    Node Button(string tip) => game.Screen.AllVisible<Node>().Single(node => node.Focusable && node.TooltipText == tip);
}
