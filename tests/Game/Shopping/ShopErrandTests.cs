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

        // The paper that lies at home in the evening is the one that was bought.
        Assert.Equal(game.DataManager.NewspaperArticles.Arrival, game.DataManager.Newspaper.FirstArticle);
    }

    [Fact]
    public void Posting_costs_only_the_postage_and_the_newspaper_has_its_own_line()
    {
        var player = game.PlayerData;
        player.gameStatus = FirstDayStep.PostAndPaper;
        player.money = 100;
        player.letters.AddRange(player.sentLetter);
        new ShopPanel(game).Open();
        game.Advance(1);
        var place = game.Get("shop.letters").StageCenter;

        for (var click = 0; click < 2; click++)
        {
            game.Click(place);
            game.Advance(1);
        }
        Assert.Equal(98, player.money);

        game.Press("shop.news");
        Assert.Equal((2, 2), (player.dayCashFlow.shopCost, player.dayCashFlow.newspaperCost));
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
