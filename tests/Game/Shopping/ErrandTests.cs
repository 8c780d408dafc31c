using LanternStreet.Game.Shopping;

namespace LanternStreet.Tests.Shopping;

/// <summary>The first day's errand: two letters to post, and a newspaper.</summary>
public class ErrandTests
{
    readonly GameStage game = TestGame.Create();

    [Theory]
    [InlineData(100, 96)]
    [InlineData(3, 0)]
    [InlineData(0, 0)] // nobody is sent away for two coins
    public void Letters_and_newspaper_can_be_had_whatever_is_in_the_purse(long money, long left)
    {
        var life = game.PlayerData;
        life.gameStatus = FirstDayStep.PostAndPaper;
        life.money = money;
        life.letters.AddRange(life.sentLetter);
        Visit("shop.letters");
        game.Popups.CloseAll(); // half-way, somebody has a look at the street

        Assert.Equal((FirstDayStep.PostAndPaper, true), (life.gameStatus, life.startMainEvent));
        Visit("shop.news");

        Assert.Equal((FirstDayStep.FindWork, left, 3), (life.gameStatus, life.money, life.newsIds.Count));
        Assert.Equal(money - left, life.moneyFluList[^1].outlay);
        Assert.Empty(life.letters);
        Assert.Equal([3, 12], life.getLetters.Select(letter => letter.id).Order());
        Assert.NotEmpty(life.myNewsInvests);
    }

    [Fact]
    public void Whoever_has_found_work_before_the_errand_is_not_sent_to_look_for_it()
    {
        game.PlayerData.gameStatus = FirstDayStep.PostAndPaper;
        game.PlayerData.isEmployee = true;
        game.DataManager.ShopErrand.BuyNewsPaper();
        Assert.Equal(FirstDayStep.SeeMap, game.PlayerData.gameStatus);
    }

    void Visit(string errand)
    {
        new ShopPanel(game).Open();
        game.Advance(1);
        game.Press(errand);
        Assert.Null(game.Root.Find(errand));
    }
}
