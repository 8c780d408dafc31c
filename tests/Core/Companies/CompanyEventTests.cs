namespace LanternStreet.Tests.Core.Companies;

public class CompanyEventTests
{
    const string Once = """ "saveControlID":1,"eventHeadID":1 """;

    [Theory]
    [InlineData(CompanyEventTrigger.GameCompanyFunds, 50, 50_000, true)]
    [InlineData(CompanyEventTrigger.GameCompanyFunds, 50, 49_999, false)]
    [InlineData(CompanyEventTrigger.OnlineShopFunds, 50, 50_000, false)]
    [InlineData(CompanyEventTrigger.GameCompanyFunds, 3_000_000, 1, false)] // the threshold does not fit 32 bits
    public void A_funds_rule_fires_from_its_threshold_in_thousands(int trigger, int threshold, long funds, bool fires)
    {
        var life = Studio($$"""{"id":1,"mainCondition":1,"mainConditionPara1":[{{threshold}}],"mainConditionPara1Check":4}""");
        life.CompanyEventQueue.CheckWaitingBaseEvents(trigger, funds);
        Assert.Equal(fires, life.PlayerData.waitingBaseEvents.Contains(1));
    }

    [Fact]
    public void A_month_rule_fires_once_a_year()
    {
        var life = Studio($$"""{"id":1,"mainCondition":3,"mainConditionPara1":[2],"mainConditionPara2":[1],{{Once}}}""");
        int[] months = [2, 2, 3, 2, 1, 2];
        var queued = months.Select(month =>
        {
            life.PlayerData.month = month;
            life.CompanyEventQueue.CheckWaitingBaseEvents(CompanyEventTrigger.Month, 0);
            return life.PlayerData.waitingBaseEvents.Count;
        });
        Assert.Equal([1, 1, 1, 1, 1, 2], queued.ToArray());
    }

    [Theory]
    [InlineData(2, 7, 1, false, 1, 1)]
    [InlineData(2, 8, 1, false, 1, 0)]
    [InlineData(2, 6, 5, false, 1, 1)] // away on the day
    [InlineData(2, 3, 19, false, 1, 1)] // a long step that ends on the second day
    [InlineData(1, 21, 1, false, 1, 0)] // the first month is paid
    [InlineData(2, 21, 1, true, 2, 0)] // an owner
    [InlineData(2, 21, 1, false, 0, 0)] // evicted
    public void A_tenant_is_asked_for_the_rent_once(int month, int day, int daysPassing, bool owns, int houseId, int demands)
    {
        var life = Studio("""{"id":200001,"mainCondition":7}""");
        var player = life.PlayerData;
        player.SetDate(month, day, year: 1999);
        player.rentHome = !owns;
        player.payRent = true;
        player.hasHome = owns;
        player.myHouse.id = houseId;
        life.ChangeDate(0, 0, daysPassing, 0, 0);
        Assert.Equal(demands, player.waitingBaseEvents.Count);
    }

    [Fact]
    public void A_visit_of_the_landlady_that_comes_once_is_not_lost_by_an_eviction()
    {
        var life = Studio($$"""{"id":200002,"mainCondition":7,{{Once}}}""");
        var player = life.PlayerData;
        player.SetDate(month: 2, day: 7);
        (player.rentHome, player.payRent, player.delayDay, player.myHouse.id) = (true, false, HomeRules.MaxDaysOverdue - 1, 1);
        life.ChangeDate(0, 0, 1, 0, 0);
        Assert.Equal([200002], player.waitingBaseEvents);

        life.ChangeDate(0, 0, 1, 0, 0);
        Assert.Equal([BaseEventControlId.Eviction], player.waitingBaseEvents);
        Assert.True(life.Homes.dealRent(life.GameData.AllHouses.Find(1)!));
        life.ChangeDate(0, 0, HomeRules.RentPeriodDays, 0, 0);
        Assert.Equal([200002], player.waitingBaseEvents);
    }

    [Fact]
    public void An_event_that_begins_leaves_the_queue_once()
    {
        var life = Studio("""
            {"id":1,"eventHeadID":7}
            {"id":2,"eventHeadID":7}
            """);
        life.PlayerData.waitingBaseEvents = [1, 2, 1];
        life.CompanyEventQueue.RemoveWaitingBaseEvent(1);
        Assert.Equal([2, 1], life.PlayerData.waitingBaseEvents);
    }

    [Theory]
    [InlineData(600_000, true, 60_000, 6)]
    [InlineData(950_000, false, 0, 0)]
    public void Tax_is_paid_on_a_profit_above_the_threshold(long costs, bool isTaxable, long tax, int fans)
    {
        var life = Studio();
        var studio = life.PlayerData.gameCompanyBase;
        studio.agedFundFlus = [new() { gameIncome = 1_000_000 }, new() { staffCost = costs }];

        Assert.Equal(isTaxable, life.CompanyTax.countTax(100));
        life.CompanyEventEffects.rewardLogic(new BaseEvent { id = BaseEventId.TaxPaid });

        Assert.Equal((1_000_000 - tax, tax, fans), (studio.funds, studio.FundFlus.Sum(month => month.otherCost), studio.fans));
    }

    [Fact]
    public void The_price_of_a_start_up_is_booked_once()
    {
        var life = Studio();
        life.CompanyEventEffects.rewardLogic(new BaseEvent { id = 1, funds = -100, rewardType = 2, rewardValue = 10001 });

        var month = Assert.Single(life.PlayerData.gameCompanyBase.FundFlus, month => month.investCost + month.otherCost > 0);
        Assert.Equal((900_000, 100_000, 0), (life.PlayerData.gameCompanyBase.funds, month.investCost, month.otherCost));
    }

    [Fact]
    public void The_money_of_a_new_investor_is_named_apart_in_the_profit()
    {
        var life = Studio();
        life.CompanyEventEffects.rewardLogic(new BaseEvent { funds = 1000, dilutedShares = [10, 56] });
        life.CompanyEventEffects.rewardLogic(new BaseEvent { funds = 200 });

        var month = Assert.Single(life.CompanyBooks.ThisYear, month => month.Profit != 0);
        Assert.Equal((1_200_000, 1_000_000), (month.Profit, month.Income.Single(line => line.Entry == CompanyBookEntry.Investors).Amount));
    }

    [Fact]
    public void A_move_raises_the_office_by_one_level_and_books_the_rent_once()
    {
        var life = Studio();
        var studio = life.PlayerData.gameCompanyBase;
        life.CompanyEventEffects.rewardLogic(new BaseEvent { id = BaseEventId.RentSecondStudio, funds = -240 });

        Assert.Equal((2, 240_000, 760_000L), (studio.officeLevel, studio.rentCost, studio.funds));
        Assert.Equal(240_000, studio.FundFlus.Sum(month => month.rentCost + month.otherCost));
    }

    [Fact]
    public void Every_new_investor_dilutes_all_earlier_holders()
    {
        var life = Studio();
        life.CompanyEventEffects.rewardLogic(new BaseEvent { dilutedShares = [20, 56] });
        Assert.Equal([64, 16, 20], Holdings(life));

        life.CompanyEventEffects.rewardLogic(new BaseEvent { dilutedShares = [50, 57] });
        Assert.Equal([32, 8, 10, 50], Holdings(life));
    }

    [Theory]
    [InlineData(7, 5, new[] { 75, 25 })]
    [InlineData(7, -20, new[] { 80 })]
    [InlineData(7, 81, new int[0])]
    [InlineData(-1, -100, new int[0])]
    public void Shares_change_hands_and_a_player_without_any_may_found_again(int npcId, int change, int[] holdings)
    {
        var life = Studio();
        var lossText = life.CompanyEventEffects.rewardLogic(new BaseEvent { changeEquity = [npcId, change] });

        Assert.Equal(holdings, Holdings(life));
        Assert.Equal(holdings.Length == 0, lossText != null);
        Assert.Equal(holdings.Length == 0, life.PlayerData.myCompanyType == CompanyType.None);
    }

    [Fact]
    public void Nobody_is_hired_without_a_free_desk()
    {
        var life = Studio();
        var studio = life.PlayerData.gameCompanyBase;
        studio.stationList = [5];
        life.CompanyEventEffects.rewardLogic(new BaseEvent { addStaff = [1, 1] });
        Assert.Equal(5, Assert.Single(studio.staffs).stationId);
    }

    static IEnumerable<int> Holdings(DataManager life) =>
        life.PlayerData.gameCompanyBase.shareHoldings.Select(holder => holder.holding);

    static DataManager Studio(string rules = "")
    {
        var life = TestLife.CreateLifeWith(null, ("BaseEventControl", rules), ("Staff", """{"id":1}"""));
        life.PlayerData.myCompanyType = CompanyType.GameCompany;
        life.PlayerData.gameCompanyBase.funds = 1_000_000;
        life.PlayerData.gameCompanyBase.shareHoldings = [new() { holding = 80 }, new() { npcId = 7, holding = 20 }];
        return life;
    }
}
