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
        player.job = game.GameData.AllJobs.First(job => job.jobType == JobLine.GameStudio) with { };
        new CompanyPanel(game).Open();
        game.Advance(1);
    }

    [Fact]
    public void Staff_reach_both_rooms_of_their_employer()
    {
        game.Press("tower.office", thenWait: 3);
        game.Press("host.Hello", thenWait: 3);
        Assert.True(game.DataManager.GetNpcById(ContactId.Recruiter)!.close > 0);

        game.Press("tower.boss", thenWait: 3);
        Assert.IsType<WorkplacePanel>(game.Popups.Top);
    }

    [Theory]
    [InlineData(true, "tower.4")] // another employer
    [InlineData(false, "tower.5")] // the former employer
    public void Other_floors_stay_closed(bool isEmployee, string floorButton)
    {
        var lobby = game.Popups.Top;
        game.PlayerData.isEmployee = isEmployee;

        game.Press(floorButton, thenWait: 3);

        Assert.Same(lobby, game.Popups.Top);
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
