namespace LanternStreet.Tests.Core.Finance;

public class NewspaperRulesTests
{
    const int Offered = 10001;

    readonly DataManager life = TestLife.CreateLife();

    PlayerData Player => life.PlayerData;

    public NewspaperRulesTests()
    {
        Player.SetDate(month: 2, day: 3);
        Player.money = 4000;
        Player.press = 30;
        Player.newsIds = [4, 7, 2];
        Player.myNewsInvests = [new MyInvest { id = Offered }];
    }

    [Fact]
    public void A_purchase_is_charged_and_booked_once_with_the_amount_asked()
    {
        Assert.True(life.Newspaper.buyInvestSuccess());
        Assert.False(life.Newspaper.buyInvestSuccess());

        Assert.Equal((1000L, 3000, 13), (Player.money, Assert.Single(Player.myInvests).cost, Player.hour));
        Assert.Equal(3000, Player.dayCashFlow.investCost);
        Assert.Equal(3000, life.Newspaper.OfferAmount);
        Assert.Empty(Player.myNewsInvests);
    }

    [Fact]
    public void The_amount_asked_follows_the_wealth_until_the_player_has_paid()
    {
        Player.money = 2000;
        Assert.Equal(1000, life.Newspaper.OfferAmount);
        Player.money = 100_000;
        Assert.True(life.Newspaper.buyInvestSuccess());
        Player.money = 2000;
        Assert.Equal(50_000, life.Newspaper.OfferAmount);
    }

    [Fact]
    public void Savings_raise_the_amount_asked_but_do_not_pay_it()
    {
        Player.money = 1000;
        Player.bankAccount = 3000;
        Assert.False(life.Newspaper.buyInvestSuccess());
        Assert.Equal((1000L, 9), (Player.money, Player.hour));
    }

    [Fact]
    public void A_declined_offer_costs_time_only_and_changes_between_the_two_lists()
    {
        life.Newspaper.buyInvestFail();
        Assert.Equal((0, 1), (Player.myNewsInvests.Count, Player.myNewsInvests2.Count));
        life.Newspaper.buyInvestFail();
        Assert.Equal((1, 0), (Player.myNewsInvests.Count, Player.myNewsInvests2.Count));
        Assert.Equal((4000L, 17), (Player.money, Player.hour));
    }

    [Theory]
    [InlineData(6, false, false)]
    [InlineData(7, true, true)]
    [InlineData(19, true, true)]
    [InlineData(20, false, true)]
    [InlineData(22, false, false)]
    public void Reading_and_trading_have_their_hours(int hour, bool reads, bool trades)
    {
        Player.hour = hour;
        var paper = life.Newspaper;
        Assert.Equal(reads, paper.RefusalOfReading() == null);
        Assert.Equal((trades, trades), (paper.RefusalOfOffer() == null, paper.RefusalOfSale() == null));
    }

    [Theory]
    [InlineData(true, 13, 0)]
    [InlineData(false, 10, 10)]
    public void A_buyer_who_wants_nothing_costs_an_hour_and_pressure(bool owns, int hour, int pressure)
    {
        if (owns) life.AddInvest(Offered, 0);
        var before = Player.press;
        Assert.Equal(owns, life.Newspaper.VisitBuyer().Contains(Offered));
        Assert.Equal((hour, pressure), (Player.hour, Player.press - before));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)] // also when the list of offers starts again
    public void The_paper_never_offers_what_the_player_owns(bool hasNoOffersLeft)
    {
        if (hasNoOffersLeft) Player.myNewsInvests.Clear();
        foreach (var row in life.GameData.AllInvests) life.AddInvest(row.id, 0);
        Player.week = 1;

        life.ResetNews();

        Assert.Null(life.Newspaper.Offer);
        Assert.False(life.Newspaper.HasUnreadTip);
    }

    [Fact]
    public void An_interrupted_lesson_starts_again_and_an_ignored_one_does_not_block_the_next()
    {
        Player.SetDate(month: 1, day: 9, year: 1999);
        life.ChangeDate(0, 0, 1, 0, 0);
        life.Newspaper.Read();
        life.Newspaper.VisitOffer();
        Assert.Equal(NewsLessonStep.Decide, Player.FirstNewsInvest);

        life.Newspaper.Read();
        Assert.Equal(NewsLessonStep.FollowOffer, Player.FirstNewsInvest);

        life.ChangeDate(0, 0, 1, 0, 0);
        Assert.Equal(NewsLessonStep.OpenForSellingTip, Player.FirstNewsInvest);
    }

    [Fact]
    public void A_lesson_that_would_make_the_player_late_for_work_waits_for_the_end_of_the_shift()
    {
        Player.SetDate(month: 1, day: 9, year: 1999);
        life.ChangeDate(0, 0, 1, 0, 0);
        Player.isEmployee = true;
        Player.job = new Job { money = 210, StartWorkHour = 9, EndWorkHour = 17 };
        Player.hour = 7;

        life.Newspaper.Read();
        life.Newspaper.StopReading();
        Assert.Equal((false, NewsLessonStep.OpenForOffer), (life.Newspaper.IsLessonDue, Player.FirstNewsInvest));

        Player.hour = Player.job.EndWorkHour;
        life.Newspaper.Read();
        Assert.Equal((true, NewsLessonStep.FollowOffer), (life.Newspaper.IsLessonDue, Player.FirstNewsInvest));
        life.Newspaper.StopReading();
        Assert.Equal(NewsLessonStep.None, Player.FirstNewsInvest);
    }

    [Theory]
    [InlineData(19, 29, PlaceId.Street, true)]
    [InlineData(19, 30, PlaceId.Street, false)] // home at 20:00, when the paper is gone
    [InlineData(19, 59, PlaceId.Home, true)]
    public void A_buyer_is_named_only_while_the_player_can_still_read_of_him(int hour, int minute, int placeId, bool isNamed)
    {
        var tip = life.GameData.AllNews.First(news => news.newsType == NewsType.SellingTip && news.InvestIdArray.Contains(Offered));
        Player.newsIds = [tip.newsId];
        Player.gameStatus = FirstDayStep.Over;
        life.AddInvest(Offered, 0);
        (Player.hour, Player.minute) = (hour, minute);
        life.senceNow = new Sence { id = placeId };

        Assert.Equal(isNamed, life.Newspaper.HasBuyerOf(Offered));
    }

    [Fact]
    public void The_morning_after_the_first_investment_is_told_from_later_ones()
    {
        life.Newspaper.buyInvestSuccess();
        life.ChangeDate(0, 0, 1, 0, 0);
        Assert.True(life.Investments.WasFirstMadeYesterday);
        life.ChangeDate(0, 0, 1, 0, 0);
        Assert.False(life.Investments.WasFirstMadeYesterday);
    }
}
