using LanternStreet.Core.Save;
using LanternStreet.Game.Finance.Estate;

namespace LanternStreet.Tests.Street.BlackOut;

/// <summary>What happens to somebody who has done too much.</summary>
public class DarkPanelTests
{
    const int Awake = 68252;
    const int WatchClip = 14079;

    readonly GameStage game = TestGame.Create();

    PlayerData Life => game.PlayerData;

    public DarkPanelTests()
    {
        Life.gameStatus = 0;
        Life.rentHome = true;
        Life.healthy = 50;
        Life.hour = 22;
        Life.minute = 30;
        Life.myHouse.id = 1;
        game.LoadScene("Map");
        game.Advance(.1);
    }

    [Fact]
    public void Without_energy_the_role_sleeps_until_the_morning_and_wakes_well()
    {
        new AgentPanel(game).Open();
        Life.money = 500;
        game.DataManager.OpenBooks();
        game.DataManager.ChangePlayerPro(0, 0, energy: -9999);
        Assert.Equal(22, Life.hour);

        game.Advance(2);
        Assert.Equal((10, 7, 30, Life.healthy + 20), (Life.day, Life.hour, Life.minute, Life.energy));
        Assert.Contains(game.Text(10007), game.Front().Texts());

        game.PressButton(Awake, thenWait: 1.5);
        Assert.Null(game.Popups.Top);
        Assert.NotNull(game.Root.Find("home.receipt"));
    }

    [Fact]
    public void Too_much_pressure_costs_health_and_no_time()
    {
        game.DataManager.ChangePlayerPro(0, 0, press: 105);
        game.Advance(2);
        Assert.Equal((40, 60, 22), (Life.healthy, Life.energy, Life.hour));
        Assert.True(Life.press < 85);
        Assert.Contains(game.Text(25010), game.Front().Texts());
    }

    [Fact]
    public void It_gets_dark_once_at_a_time()
    {
        game.DarkPanel.showDarkPanelNoTip("The cat goes home.", 1);
        game.DarkPanel.showDarkPanelNoTip("The dog goes home.", 1);
        game.DataManager.ChangePlayerPro(0, 0, press: 200, energy: -9999);
        game.Advance(2);
        Assert.Contains("The cat goes home.", game.Front().Texts());

        // What became too much in the meantime has its turn after that.
        game.PressButton(Awake, thenWait: 1.5);
        game.Advance(1);
        Assert.Contains(game.Text(25010), game.Front().Texts());
    }

    [Fact]
    public void A_clip_takes_a_story_that_ended_badly_back_to_the_last_save()
    {
        var folder = Directory.CreateTempSubdirectory().FullName;
        try
        {
            var street = TestGame.Create(slots: new SaveSlots(folder, new MemorySettings()));
            var life = street.PlayerData;
            var rules = street.DataManager;
            life.name = "Willow";
            life.energy = 5;
            life.gameStatus = 0;
            rules.saveNum = 1;
            rules.SaveByJson(0);
            life.name = "Nobody";
            street.LoadScene("Map");
            street.DarkPanel.showDarkPanelWithVideo("Nine thousand umbrellas.");
            street.Advance(2);
            street.PressButton(WatchClip, thenWait: 20);
            Assert.Equal(("Willow", rules.MostEnergy, true, false), (life.name, life.energy, rules.checkPhone(), street.DarkPanel.isShow));
        }
        finally
        {
            Directory.Delete(folder, recursive: true);
        }
    }
}
