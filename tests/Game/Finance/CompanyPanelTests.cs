using LanternStreet.Game.Career.Work;
using LanternStreet.Game.Finance.Office;

namespace LanternStreet.Tests.Finance;

public class CompanyPanelTests
{
    readonly GameStage game = TestGame.Create();

    public CompanyPanelTests()
    {
        var player = game.PlayerData;
        player.gameStatus = FirstDayStep.Over;
        player.money = 100;
        player.isEmployee = true;
        player.job = game.GameData.AllJobs.Find(JobId.LabelSticker);
        new CompanyPanel(game).Open();
        game.Advance(1);
    }

    [Fact]
    public void The_lift_leads_to_the_people_of_a_floor_and_to_the_workplace()
    {
        game.Press("tower.5", thenWait: 3);
        game.Press("host.Hello", thenWait: 3);
        game.Press("tower.office", thenWait: 3);
        game.Press("host.Hello", thenWait: 3);

        int[] greeted = [ContactId.GameStudioBoss, ContactId.Recruiter];
        Assert.All(greeted, contactId => Assert.True(game.DataManager.GetNpcById(contactId)!.close > 0));
        game.Press("tower.2", thenWait: 3);
        Assert.IsType<WorkplacePanel>(game.Popups.Top);
    }

    [Fact]
    public void The_vending_machine_sells_from_the_stock_of_the_shop()
    {
        var life = game.DataManager;
        var stockBefore = life.GetGoodsAmountById(GoodsId.PorkBun);

        game.Press("tower.machine", thenWait: 3);
        game.Press("shop.buy", thenWait: 3);

        Assert.Equal((88, 1), (game.PlayerData.money, life.getInventoryNums()));
        Assert.Equal(stockBefore - 1, life.GetGoodsAmountById(GoodsId.PorkBun));
    }
}
