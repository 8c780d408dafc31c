using LanternStreet.Game.Shell.Tips;
using LanternStreet.Game.Shopping;
using LanternStreet.Game.Shopping.Lottery;

namespace LanternStreet.Tests.Shopping;

public class LotteryTests
{
    const int Cash = 10_000;

    readonly GameStage game = TestGame.Create();

    public LotteryTests()
    {
        Player.gameStatus = FirstDayStep.Over;
        Player.money = Cash;
        Player.Diamonds = 0;
        Player.propList.Clear();
    }

    DataManager Life => game.DataManager;
    PlayerData Player => game.PlayerData;
    int Price => Life.Lottery.TicketGood.shopPrice;

    LotteryTicket BuyWithoutLimits()
    {
        Player.money += Price;
        Life.ChangeGoodsAmountById(Life.Lottery.TicketGood.shopId, 1);
        return Life.Lottery.BuyTicket()!;
    }

    void OpenLotteryTab()
    {
        var shop = new ShopPanel(game);
        shop.Open();
        shop.ChangeList(ShopPanel.LotteryTab);
    }

    [Fact]
    public void A_ticket_returns_less_than_it_costs()
    {
        const int Tickets = 20_000;
        const int Drawn = LotteryTicket.NumberCount;
        const int All = LotteryTicket.HighestNumber;
        var matches = Enumerable.Range(0, Tickets).Select(_ => BuyWithoutLimits().Matches).ToList();
        var expectedPrize = 0.0;
        for (var count = 0; count <= Drawn; count++)
        {
            var chance = Choose(Drawn, count) * Choose(All - Drawn, Drawn - count) / Choose(All, Drawn);
            Assert.Equal(chance, matches.Average(other => other == count ? 1 : 0), tolerance: .01);
            expectedPrize += chance * LotteryTicket.GetReward(count);
        }
        Assert.InRange(expectedPrize, .8 * Price, .95 * Price);

        static double Choose(int all, int some) => some == 0 ? 1 : Choose(all - 1, some - 1) * all / some;
    }

    [Fact]
    public void A_ticket_needs_no_room_and_counts_for_the_tasks()
    {
        Life.AddProp(GoodsId.Apple, Life.getInventoryMax());
        Player.myTaskDaily = new MyTaskDaily { id = TaskId.Daily.BuyLotteryTicket, status = DailyTaskStatus.Open };
        Player.myWeekTasks = [new MyWeekTask { id = TaskId.Week.BuyLotteryTicket }];

        Assert.True(Life.Lottery.BuyTicket()!.IsFirst);
        Assert.False(Life.Lottery.BuyTicket()!.IsFirst);

        Assert.Equal((Cash - 2 * Price, 2), (Player.money, Player.lotteries));
        Assert.Equal(DailyTaskStatus.Done, Player.myTaskDaily.status);
        Assert.True(Life.CheckMyWeekTaskFinished(TaskId.Week.BuyLotteryTicket));
    }

    [Theory]
    [InlineData(5, false)]
    [InlineData(1, true)]
    public void A_winning_ticket_pays_once_however_far_it_was_watched(int presses, bool quits)
    {
        var ticket = BuyWithoutLimits();
        while (ticket.Prize == 0) ticket = BuyWithoutLimits();
        new lotteryPanel(game, ticket) { ShowsRulesAtFirstPlay = false }.Open();
        for (var press = 0; press < presses; press++)
        {
            Assert.Equal(Cash, Player.money);
            game.Press("lottery.start", thenWait: 3);
        }
        if (quits) game.SaveProgress();
        else game.Press("lottery.back");

        Assert.Equal(Cash + ticket.Prize, Player.money);
        Assert.Null(game.Popups.Top);
    }

    [Fact]
    public void Quitting_during_the_draw_leaves_a_notice_even_for_a_losing_ticket()
    {
        var ticket = BuyWithoutLimits();
        while (ticket.Prize > 0) ticket = BuyWithoutLimits();
        new lotteryPanel(game, ticket) { ShowsRulesAtFirstPlay = false }.Open();

        game.SaveProgress();

        Assert.NotNull(Player.quitSettlement);
    }

    [Fact]
    public void A_gain_is_shown_beside_the_purse_and_covers_no_button()
    {
        var screen = new lotteryPanel(game, BuyWithoutLimits()) { ShowsRulesAtFirstPlay = false };
        screen.Open();
        game.Advance(1);
        Life.ChangePlayerPro(731);
        Life.changeDiamonds(5);
        game.Advance(.6);

        var gains = game.Root.AllVisible<Label>().Where(label => label.Text is "+731" or "+5").ToList();
        Assert.Equal(2, gains.Count);
        foreach (var button in screen.AllVisible<Button>())
            Assert.DoesNotContain(gains, gain => gain.StageBounds.IntersectsWith(button.StageBounds));
        game.WaitUntil(() => !gains.Any(gain => gain.OnStage));
    }

    [Fact]
    public void Three_tickets_from_the_shop_buy_one_draw()
    {
        Player.BuyLottery = true;
        OpenLotteryTab();
        for (var bought = 0; bought < LotteryRules.TicketsPerDraw; bought++)
        {
            Assert.True(((Button)game.Get("lottery.draw")).Disabled);
            foreach (var name in new[] { "shop.buy", "lottery.skip", "lottery.back" }) game.Press(name);
        }
        var prizes = Life.Lottery.Prizes;
        var ring = game.Front().All<LampRing>().Single();
        game.Press("lottery.draw");
        Assert.Equal((0, 0), (Player.Diamonds, Life.getInventoryNums()));
        game.WaitUntil(() => !ring.OnStage);

        var prize = prizes[ring.Cells.ToList().FindIndex(cell => cell.IsSelected)];
        Assert.Equal(prize.num, Player.Diamonds + Life.getInventoryNums());
        Assert.Equal(prize.num > 0, game.Front() is GetRewardPanel);
        Assert.Equal((0, 1), (Player.lotteries, Player.ShopLottery));
    }

    [Fact]
    public void Leaving_the_shop_during_a_draw_keeps_the_prize()
    {
        const int Draws = 3;
        Player.lotteries = Draws * LotteryRules.TicketsPerDraw;
        for (var draw = 0; draw < Draws; draw++)
        {
            OpenLotteryTab();
            game.Press("lottery.draw");
            game.Press("leave");
        }
        Assert.True(Player.Diamonds + Life.getInventoryNums() > 0);
        Assert.Equal((0, 2), (Player.lotteries, Player.ShopLottery));
    }

    [Fact]
    public void A_full_backpack_still_takes_every_prize()
    {
        const int Draws = 30;
        Player.lotteries = Draws * LotteryRules.TicketsPerDraw;
        Life.AddProp(GoodsId.Apple, Life.getInventoryMax());
        var piecesWon = 0;
        for (var count = 0; count < Draws; count++)
        {
            var draw = Life.Lottery.Draw()!;
            draw.Collect();
            if (draw.Prize.itemId > 0) piecesWon += draw.Prize.num;
        }
        Assert.NotEqual(0, piecesWon);
        Assert.Equal(Life.getInventoryMax() + piecesWon, Life.getInventoryNums());
    }
}
