using LanternStreet.Game.Career.Work;
using LanternStreet.Game.Finance.Office;

namespace LanternStreet.Tests.Finance;

public class TowerTests
{
    const int Cliff = 36;
    const int Hilda = 35;
    const int Courier = 27;
    const int Bun = 10;

    readonly GameStage game = TestGame.Create();

    public TowerTests()
    {
        var life = game.PlayerData;
        life.gameStatus = 0;
        life.money = 100;
        life.isEmployee = true;
        life.job = game.GameData.AllJobs.Find(Courier);
        new CompanyPanel(game).Open();
        game.Advance(1);
    }

    [Fact]
    public void The_lift_goes_to_people_and_to_ones_own_desk()
    {
        game.Press("tower.5", thenWait: 3);
        game.Press("host.Hello", thenWait: 3);
        game.Press("tower.office", thenWait: 3);
        game.Press("host.Hello", thenWait: 3);

        Assert.All([Cliff, Hilda], person => Assert.True(game.DataManager.GetNpcById(person)!.close > 0));
        game.Press("tower.2", thenWait: 3);
        Assert.IsType<WorkplacePanel>(game.Popups.Top);
    }

    [Fact]
    public void The_machine_in_the_lobby_sells_from_the_shops_shelf()
    {
        var left = game.DataManager.GetGoodsAmountById(Bun);

        game.Press("tower.machine", thenWait: 3);
        game.Press("shop.buy", thenWait: 3);

        Assert.Equal((88, 1, left - 1), (game.PlayerData.money, game.DataManager.getInventoryNums(), game.DataManager.GetGoodsAmountById(Bun)));
    }
}
