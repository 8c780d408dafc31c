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
