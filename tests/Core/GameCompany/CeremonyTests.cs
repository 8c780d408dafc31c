namespace LanternStreet.Tests.Core.GameCompany;

public class CeremonyTests
{
    readonly DataManager life = TestLife.CreateLifeWith(shell: null,
        ("Staff", """
            {"id":1}
            {"id":2}
            """),
        ("BaseEventControl", """{"id":9,"eventHeadID":53001}"""));

    PlayerData Player => life.PlayerData;
    GameCompanyBase Company => life.PlayerData.gameCompanyBase;

    public CeremonyTests()
    {
        Player.SetDate(month: 2, day: 3, hour: 10);
        Player.myCompanyType = CompanyType.GameCompany;
        life.senceNow = new Sence { id = PlaceId.GameCompany };
        Company.funds = 2_345_678_901;
        Company.shareHoldings = [new() { holding = 100 }];
    }

    [Theory]
    [InlineData(2_345_678_901, 23)]
    [InlineData(99_999_999, 1)]
    [InlineData(900_000_000_000, 1000)]
    public void A_listed_company_is_on_the_market_after_a_week(long funds, int price)
    {
        Company.funds = funds;

        var ceremony = life.Listing.List();

        Assert.Equal(new ListingCeremony(price), ceremony);
        Assert.Equal((10, true), (Player.day, Company.Listing));
        Assert.Equal(price, life.Stocks.GetStockPriceRealTimeById(StockId.OwnCompany));
    }

    [Fact]
    public void The_owner_can_read_the_part_of_a_loss_before_the_meeting()
    {
        Company.FundFlus = [new() { devCost = 700_000 }, new() { gameIncome = 200_000 }];
        Company.agedFundFlus = [new() { gameIncome = 300_000 }];
        Player.month = 2;
        Assert.Equal((-50_000, false), (life.AnnualMeeting.NextShare, life.AnnualMeeting.IsNextAboutLastYear));

        // In the first season, the meeting about last year is still to come.
        (Company.years, Player.month) = (2, 1);
        Assert.Equal((30_000, true), (life.AnnualMeeting.NextShare, life.AnnualMeeting.IsNextAboutLastYear));

        // One that waits for the owner, who has less cash.
        Player.waitingBaseEvents.Add(9);
        Company.agedInfo[2] = -500_000;
        Player.money = 1_000;
        Assert.Equal((-1_000, true), (life.AnnualMeeting.NextShare, life.AnnualMeeting.IsNextAboutLastYear));
    }

    [Theory]
    [InlineData(0, 1_000_000, 100_000, 100_000)]
    [InlineData(30, 1_000_000, 140_000, 140_000)]
    [InlineData(0, -500_000, -1_000, -50_000)] // the owner pays no more than the cash
    public void The_annual_meeting_pays_the_owner_and_ends_in_the_evening(int investorShare, long profit, long dividend, long paidByCompany)
    {
        Player.money = 1_000;
        life.OpenCashFlow();
        Company.agedInfo[2] = profit;
        if (investorShare > 0) Company.shareHoldings.Add(new() { npcId = 7, holding = investorShare });

        var meeting = life.AnnualMeeting.Hold();

        Assert.Equal(dividend, meeting.Dividend);
        Assert.Equal((1_000 + dividend, 2_345_678_901 - paidByCompany - 200_000), (Player.money, Company.funds));
        Assert.Equal((3, 21), (Player.day, Player.hour));
        Assert.Equal(dividend, Player.dayCashFlow.investBonus - Player.dayCashFlow.mishapCost);
        Assert.True(Player.dayCashFlow.investBonus >= 0);
    }

    [Fact]
    public void Only_games_with_a_fitting_score_are_nominated()
    {
        Company.fans = 1000;
        Company.soldProjects = [new() { name = "bad", score = 3 }, new() { name = "good", score = 8 }];
        Company.onSaleProjects = [new() { name = "best", score = 9 }];

        var show = life.GameShow.Hold();

        string[][] expected = [["bad"], ["good", "best"], ["good", "best"], ["good", "best"], ["best"]];
        Assert.Equal(expected, show.Awards.Select(award => award.Nominees.Where(game => game.IsOwn).Select(game => game.Name)));
        Assert.Equal(show.Awards.Sum(award => award.Prize), Company.FundFlus.Sum(month => month.awardIncome));
        Assert.Equal(1000 + show.Awards.Sum(award => award.FansChange), Company.fans);
        Assert.All(show.Awards, award => Assert.Equal(award.Winner.IsOwn, award.FansChange != 0));
    }

    [Fact]
    public void A_hit_can_win_though_it_looks_like_the_worst_game()
    {
        Company.soldProjects = [.. Enumerable.Repeat(new SoldProject { name = "Duck", projectId = 1, score = 2 }, 10_000)];
        Company.onSaleProjects = [.. Enumerable.Repeat(new OnSaleProject { name = "Duck", projectId = 1, score = 9 }, 10_000)];

        Assert.All(life.GameShow.Hold().Awards, award => Assert.True(award.Winner.IsOwn));
    }

    [Theory]
    [InlineData(3, GameShowProcess.NotInvited, 10_000, true, false)]
    [InlineData(3, GameShowProcess.NotInvited, 9_999, false, false)]
    [InlineData(3, GameShowProcess.Declined, 10_000, false, false)]
    [InlineData(4, GameShowProcess.NotInvited, 10_000, false, false)]
    [InlineData(4, GameShowProcess.Accepted, 0, false, true)]
    public void A_known_game_is_invited_and_shown_a_month_later(int month, int process, int sales, bool isInvited, bool isToday)
    {
        Player.month = month;
        Company.gameShowProcess = process;
        Company.onSaleProjects = [new() { salesList = [sales] }];
        Assert.Equal((isInvited, isToday), (life.GameShow.IsInvited, life.GameShow.IsToday));
    }
}
