using LanternStreet.Tests.Core.Events;

namespace LanternStreet.Tests.Core.Companies;

public class FoundingRulesTests
{
    const int Cash = 1_100_000;

    readonly DataManager life = TestLife.CreateLifeWith(
        shell: null,
        ("CompanyAttr", """
            {"id":1,"attrList":[200,200,200,200,200]}
            {"id":2,"attrList":[80,70,60,50,40]}
            """),
        ("Contact", """
            {"id":1,"type":0,"raisedAmount":[334000]}
            {"id":2,"type":2,"raisedAmount":[666000]}
            {"id":3,"type":2,"raisedAmount":[120000]}
            """),
        ("Certificate", """
            {"id":51}
            {"id":52}
            """),
        ("CompanyTask", """{"id":1,"type":2}"""));

    PlayerData Player => life.PlayerData;

    public FoundingRulesTests()
    {
        Player.SetDate(month: 2, day: 5);
        (Player.leader, Player.social, Player.foresight, Player.passion, Player.iq) = (80, 70, 60, 50, 40);
        (Player.money, Player.Diamonds) = (Cash, 10);
        life.GetCerById(CertificateId.GameCompanyLicence);
    }

    [Fact]
    public void A_game_company_starts_with_its_capital_less_the_rent()
    {
        Player.gameCompanyBase.leftStaff.Add(1);
        life.raiseByNpc(1, PledgeState.Invests);

        var founded = life.Founding.Found(CompanyType.GameCompany);

        var company = Player.gameCompanyBase;
        Assert.Equal(new FoundedCompany(CompanyType.GameCompany, OwnPayment: 666_000, OwnShare: 67, IsFirst: true), founded);
        Assert.Equal((880_000, 120_000, true), (company.funds, company.rentCost, company.payRent));
        Assert.Equal([(0, 67), (1, 33)], company.shareHoldings.Select(owner => (owner.npcId, owner.holding)));
        Assert.Equal((666_000, 334_000), (life.Shareholders.OwnInvestment, life.Shareholders.InvestedBy(1)));
        Assert.Equal((Cash - 666_000, 0), (Player.money, Player.Diamonds));
        Assert.Single(Player.myCompanyTasks);
        Assert.Empty(company.leftStaff);
    }

    [Fact]
    public void An_online_shop_takes_the_missing_cash_from_the_savings()
    {
        (Player.leader, Player.social, Player.foresight, Player.passion, Player.iq) = (200, 200, 200, 200, 200);
        (Player.bankAccount, Player.Diamonds) = (950_000, 15);
        life.GetCerById(CertificateId.OnlineShopLicence);
        Assert.Equal((Cash, 900_000), life.Founding.SourcesOfPaymentFor(CompanyType.OnlineShop));

        life.Founding.Found(CompanyType.OnlineShop);

        Assert.Equal((CompanyType.OnlineShop, 1_780_000), (Player.myCompanyType, Player.businessCompanyBase.funds));
        Assert.Equal((0, 50_000), (Player.money, Player.bankAccount));
    }

    [Theory]
    [MemberData(nameof(Refusals))]
    public void A_refused_founding_changes_nothing(int refusal, Action<DataManager> spoil)
    {
        spoil(life);
        var (money, ownedCompany) = (Player.money, Player.myCompanyType);

        Assert.Equal(Refusal.Of(refusal), life.Founding.RefusalOfFounding(CompanyType.GameCompany));
        Assert.Null(life.Founding.Found(CompanyType.GameCompany));
        Assert.Equal((money, ownedCompany), (Player.money, Player.myCompanyType));
    }

    public static TheoryData<int, Action<DataManager>> Refusals => new()
    {
        { FoundingRules.Txt.HasCompany, life => life.PlayerData.myCompanyType = CompanyType.OnlineShop },
        { FoundingRules.Txt.NotEnoughCapital, life => life.PlayerData.money = 999_999 },
        { FoundingRules.Txt.AttributesTooLow, life => life.PlayerData.iq = 39 },
        { FoundingRules.Txt.NeedsGameCompanyLicence, life => life.PlayerData.cers.Clear() },
        { FoundingRules.Txt.TooFewDiamonds, life => life.PlayerData.Diamonds = 9 },
        { FoundingRules.Txt.NoShareLeft, life => PledgeWholeCompany(life) },
    };

    [Fact]
    public void A_closed_company_leaves_nothing_behind()
    {
        life.Founding.Found(CompanyType.GameCompany);
        Player.ListedStocks.Add(new ListedStock { id = StockId.OwnCompany, PriceRealTime = 20 });
        Player.myStocks.Add(new MyStock { id = StockId.OwnCompany, holdings = 100 });

        life.Founding.Close();

        Assert.Equal((0, 0), (Player.ListedStocks.Count, Player.myStocks.Count));
        Assert.Equal((CompanyType.None, 0, 10), (Player.myCompanyType, Player.gameCompanyBase.funds, Player.hour));
        Assert.Equal(Refusal.Of(FoundingRules.Txt.NoCompany), life.Founding.RefusalOfClosing());
    }

    [Fact]
    public void The_landlady_still_asks_for_the_rent_when_a_company_closes_and_repeats_no_story()
    {
        const int toldStory = 200_002;
        var tenant = EventLife.Create();
        var player = tenant.PlayerData;
        player.SetDate(month: 2, day: 10);
        player.myCompanyType = CompanyType.GameCompany;
        player.waitingBaseEvents = [BaseEventControlId.HomeRent];
        player.triggeredBaseEventControlID = [toldStory];

        tenant.Founding.Close();
        Assert.Equal([BaseEventControlId.HomeRent], player.waitingBaseEvents);

        tenant.Events.Start(tenant.Events.FindDue(EventKind.Company)!);
        tenant.Events.PlayToEnd();
        tenant.ChangeDate(0, 0, 12, 0, 0);
        Assert.Equal([BaseEventControlId.HomeRent], player.waitingBaseEvents);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void What_friends_pledge_to_an_owner_pays_for_the_next_company(bool isTakenAway)
    {
        life.Founding.Found(CompanyType.GameCompany);
        life.raiseByNpc(1, PledgeState.Invests);
        Assert.Equal(100, life.Shareholders.OwnShare);

        if (isTakenAway) life.Shareholders.LoseCompany();
        else life.Founding.Close();
        (Player.money, Player.Diamonds) = (Cash, 10);

        Assert.Equal(new FoundedCompany(CompanyType.GameCompany, OwnPayment: 666_000, OwnShare: 67, IsFirst: false),
            life.Founding.Found(CompanyType.GameCompany));
    }

    static void PledgeWholeCompany(DataManager life)
    {
        foreach (var friend in life.PlayerData.npcs) life.raiseByNpc(friend.id, PledgeState.Invests);
    }
}
