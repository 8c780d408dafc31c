using LanternStreet.Core.Data;
using LanternStreet.Engine.Storage;
using LanternStreet.Game.Finance.Estate;
using LanternStreet.Game.Shell;

namespace LanternStreet.Tests.Finance;

public class AgentTests
{
    readonly GameStage game = new(GameData.Load(Content.PathOf("DataAssets")), new Settings());

    [Theory]
    [InlineData(2000, 1200)]
    [InlineData(90, 0)] // whoever has spent too much still finds a bed
    public void The_first_day_ends_under_a_roof(long money, long left)
    {
        game.PlayerData.money = money;
        new AgentPanel(game).Open();
        game.Advance(1);

        game.Click(game.Root.Find("agent.rent")!);
        game.Advance(1);

        var life = game.PlayerData;
        Assert.Equal((2, 1, left, true), (life.gameStatus, life.myHouse.id, life.money, life.payRent));
        Assert.Equal([14], life.getLetters.Select(letter => letter.id));
        Assert.Equal(money - left, life.moneyFluList[^1].rent);
        Assert.Null(game.Root.Find("agent.rent"));
    }
}
