using LanternStreet.Core.Save;
using LanternStreet.Game.Finance.Estate;
using LanternStreet.Game.Street.BlackOut;

namespace LanternStreet.Tests.Street.BlackOut;

public class DarkPanelTests
{
    readonly GameStage game = TestGame.Create();

    PlayerData Player => game.PlayerData;

    public DarkPanelTests()
    {
        Player.gameStatus = FirstDayStep.Over;
        Player.rentHome = true;
        Player.healthy = 50;
        Player.hour = 22;
        Player.minute = 30;
        Player.myHouse.id = HouseId.BoxRoom;
        game.LoadScene(SceneName.Map);
        game.Advance(.1);
    }

    [Fact]
    public void Without_energy_the_player_sleeps_until_the_morning_and_wakes_with_full_energy()
    {
        new AgentPanel(game).Open();
        Player.money = 500;
        game.DataManager.OpenCashFlow();
        game.DataManager.ChangePlayerPro(0, 0, energy: -9999);
        Assert.Equal(22, Player.hour);

        game.Advance(2);
        Assert.Equal((10, 7, 30, Player.healthy + 20), (Player.day, Player.hour, Player.minute, Player.energy));
        Assert.Contains(game.Text(BreakdownRules.Txt.AsleepElsewhere), game.Front().Texts());

        game.PressButton(DarkPanel.Txt.WakeUp, thenWait: 1.5);
        Assert.Null(game.Popups.Top);
        Assert.NotNull(game.Root.Find("home.receipt"));
    }

    [Theory]
    [InlineData(false, 40)]
    [InlineData(true, 50)]
    public void After_a_breakdown_play_goes_on_in_place_and_a_clip_spares_the_health(bool watchesClip, int health)
    {
        var agent = new AgentPanel(game);
        agent.Open();
        game.DataManager.ChangePlayerPro(0, 0, press: 105);
        game.Advance(2);
        Assert.Contains(game.Text(BreakdownRules.Txt.Breakdown), game.Front().Texts());

        var button = game.Front().All<Button>().Single(button => button.Name == "clip" == watchesClip);
        game.Press(button, thenWait: .5);
        if (!watchesClip) game.Click(button);
        game.Advance(20);
        Assert.Equal((health, health + 20, 22), (Player.healthy, Player.energy, Player.hour));
        Assert.True(Player.press < 85);
        Assert.Same(agent, game.Popups.Top);
    }

    [Fact]
    public void A_breakdown_during_the_night_outlasts_the_nights_animation()
    {
        game.LoadScene(SceneName.Home);
        game.Press("home.bed", thenWait: 0);
        game.WaitUntil(() => Player.hour == SleepRules.WakeUpHour);
        game.DataManager.ChangePlayerPro(0, 0, press: 105);
        game.Advance(10);
        game.Press<Button>(button => button.Kind == ButtonKind.Main, thenWait: 6);
        Assert.False(game.DarkPanel.isShow);
        Assert.Null(game.Popups.Top);
    }

    [Fact]
    public void Only_one_black_out_runs_at_a_time()
    {
        game.DarkPanel.showDarkPanelNoTip("The cat goes home.", BlackOutKind.GoHome);
        game.DarkPanel.showDarkPanelNoTip("The dog goes home.", BlackOutKind.GoHome);
        game.DataManager.ChangePlayerPro(0, 0, press: 200, energy: -9999);
        game.Advance(2);
        Assert.Contains("The cat goes home.", game.Front().Texts());

        // The breakdown that became due in the meantime follows.
        game.PressButton(DarkPanel.Txt.WakeUp, thenWait: 1.5);
        game.Advance(1);
        Assert.Contains(game.Text(BreakdownRules.Txt.Breakdown), game.Front().Texts());
    }

    [Fact]
    public void Space_turns_the_pages_of_a_companys_opening()
    {
        game.DarkPanel.showCompanyTip(DarkPanel.Txt.CompanyOpening.Ids.First());
        game.Advance(2);
        foreach (var page in DarkPanel.Txt.CompanyOpening.Ids)
        {
            Assert.Contains(game.Text(page), game.Front().Texts());
            game.PressKey(Key.Space);
            game.Advance(1);
        }
        Assert.False(game.DarkPanel.isShow);
    }

    [Fact]
    public void Watching_a_clip_after_a_bad_ending_loads_the_last_save()
    {
        var folder = Directory.CreateTempSubdirectory().FullName;
        try
        {
            var savedGame = TestGame.Create(slots: new SaveSlots(folder, new MemorySettings()));
            var player = savedGame.PlayerData;
            var life = savedGame.DataManager;
            player.name = "Willow";
            player.energy = 5;
            player.gameStatus = FirstDayStep.Over;
            life.saveNum = 1;
            life.SaveByJson(0);
            player.name = "Nobody";
            savedGame.LoadScene(SceneName.Map);
            savedGame.DarkPanel.showDarkPanelWithVideo("Nine thousand umbrellas.");
            savedGame.Advance(2);
            for (var press = 0; press < 3; press++) savedGame.PressKey(Key.Enter); // does not give the life up
            savedGame.PressClipButton(thenWait: 20);
            Assert.Equal(("Willow", life.MaxEnergy, true, false),
                (player.name, player.energy, life.checkPhone(), savedGame.DarkPanel.isShow));
        }
        finally
        {
            Directory.Delete(folder, recursive: true);
        }
    }
}
