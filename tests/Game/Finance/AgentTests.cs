using LanternStreet.Game.Finance.Estate;

namespace LanternStreet.Tests.Finance;

public class AgentTests
{
    const int Buy = 18226;
    const int Pay = 11409;

    readonly GameStage game = TestGame.Create();

    [Theory]
    [InlineData(2000, 1200)]
    [InlineData(90, 0)] // whoever has spent too much still finds a bed
    public void The_first_day_ends_under_a_roof(long money, long left)
    {
        game.PlayerData.money = money;
        new AgentPanel(game).Open();
        game.Advance(1);

        game.Press("agent.rent");

        var life = game.PlayerData;
        Assert.Equal((FirstDayStep.GoHome, 1, left, true), (life.gameStatus, life.myHouse.id, life.money, life.payRent));
        Assert.Equal([14], life.getLetters.Select(letter => letter.id));
        Assert.Equal(money - left, life.moneyFluList[^1].rent);
        Assert.Null(game.Root.Find("agent.rent"));
    }

    [Fact]
    public void A_home_is_looked_at_asked_about_and_bought()
    {
        game.PlayerData.gameStatus = 0;
        game.PlayerData.money = 91_500;
        new AgentPanel(game).Open();
        game.Advance(1);

        game.Press(game.Front().All<HomeCard>().ElementAt(1));
        game.PressButton(Buy);
        Assert.False(game.PlayerData.hasHome);
        game.PressButton(Pay);

        Assert.Equal((true, 2, 500L), (game.PlayerData.hasHome, game.PlayerData.myHouse.id, game.PlayerData.money));
    }
}
