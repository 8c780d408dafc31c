using LanternStreet.Game.Shopping;

namespace LanternStreet.Tests.Shopping;

/// <summary>The first day's errand: two letters to post, and a newspaper.</summary>
public class ShopErrandTests
{
    const int ReplyFromParents = 3;
    const int ReplyFromOldFriend = 12;

    readonly GameStage game = TestGame.Create();

    [Theory]
    [InlineData(100, 96)]
    [InlineData(3, 0)]
    [InlineData(0, 0)] // the errand cannot fail for lack of money
    public void The_errand_succeeds_with_any_amount_of_cash(long money, long moneyLeft)
    {
        var player = game.PlayerData;
        player.gameStatus = FirstDayStep.PostAndPaper;
        player.money = money;
        player.letters.AddRange(player.sentLetter);
        OpenShopAndPress("shop.letters");
        game.Popups.CloseAll(); // the player leaves between the two steps

        Assert.Equal((FirstDayStep.PostAndPaper, true), (player.gameStatus, player.startMainEvent));
        OpenShopAndPress("shop.news");

        Assert.Equal((FirstDayStep.FindWork, moneyLeft, 3), (player.gameStatus, player.money, player.newsIds.Count));
        Assert.Equal(money - moneyLeft, player.moneyFluList[^1].outlay);
        Assert.Empty(player.letters);
        Assert.Equal([ReplyFromParents, ReplyFromOldFriend], player.getLetters.Select(letter => letter.id).Order());
        Assert.NotEmpty(player.myNewsInvests);
    }

    [Fact]
    public void A_player_who_has_a_job_already_skips_the_step_of_finding_work()
    {
        game.PlayerData.gameStatus = FirstDayStep.PostAndPaper;
        game.PlayerData.isEmployee = true;
        game.DataManager.ShopErrand.BuyNewsPaper();
        Assert.Equal(FirstDayStep.SeeMap, game.PlayerData.gameStatus);
    }

    void OpenShopAndPress(string button)
    {
        new ShopPanel(game).Open();
        game.Advance(1);
        game.Press(button);
        Assert.Null(game.Root.Find(button));
    }
}
