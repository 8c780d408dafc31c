using LanternStreet.Game.DevTools;

namespace LanternStreet.Tests;

public class DoubleClickTests
{
    [Theory]
    [InlineData("bank", "bank.save", true)]
    [InlineData("bank-loan", "bank.repay", true)]
    [InlineData("shop", "shop.buy", false)]
    public void A_double_click_costs_what_one_click_costs_except_for_buying_one_more(string page, string button, bool countsOnce)
    {
        var once = Open(page);
        once.Click(once.Get(button));
        var twice = Open(page);
        twice.DoubleClick(twice.Get(button).StageCenter);

        Assert.NotEqual(Outcome(Open(page)), Outcome(once));
        Assert.Equal(countsOnce, Outcome(once) == Outcome(twice));
    }

    [Fact]
    public void An_order_can_be_paid_at_once_after_its_last_change()
    {
        var game = Open("shop-stall");
        game.Click(game.Root.All<Stepper>().First().All<IconButton>().Last());
        game.Advance(.1);
        var buyButton = game.Get("stall.buy").StageCenter;
        game.PointerPressed(buyButton);
        game.PointerReleased(buyButton);
        Assert.Equal(1, game.DataManager.getInventoryNums());
    }

    static GameStage Open(string page)
    {
        var game = TestGame.Create();
        GalleryPage.All.Single(candidate => candidate.Name == page).Show(game, game.Screen);
        game.Advance(1);
        return game;
    }

    static (long Money, int Hour, int Minute) Outcome(GameStage game)
    {
        game.Advance(3);
        return (game.PlayerData.money, game.PlayerData.hour, game.PlayerData.minute);
    }
}
