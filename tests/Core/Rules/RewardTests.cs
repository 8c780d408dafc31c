using static LanternStreet.Tests.Core.TestLife;

namespace LanternStreet.Tests.Core.Rules;

public class RewardTests
{
    // Rows of the tables below.
    const int Friend = 5;
    const int Apple = 30;
    const int PledgeReward = 1;
    const int DeclineReward = 2;
    const int MoneyReward = 8;
    const int AttributeReward = 12;
    const int AppleReward = 13;
    const int PhoneReward = 14;
    const int FundsReward = 21;
    const int ComputerReward = 22;

    // One reward for each effect. The first test lists what each must change.
    const string Rewards = """
        {"id":1,"npcID":5,"raise":1}
        {"id":2,"npcID":5,"raise":3}
        {"id":3,"npcID":5,"closeLevel":0}
        {"id":4,"npcID":5,"closeLevel":3}
        {"id":5,"npcID":5,"closeValue":8}
        {"id":6,"buyInvestId":10001}
        {"id":7,"sellInvestId":10002}
        {"id":8,"money":-300}
        {"id":9,"creditValue":-7}
        {"id":10,"health":5}
        {"id":11,"pressEnergy":[20,-10]}
        {"id":12,"attr":[1,2,3,4,5]}
        {"id":13,"props":[30,2]}
        {"id":14,"props":[4,1]}
        {"id":15,"ratio":0.25}
        {"id":16,"professionId":6}
        {"id":17,"cerId":40}
        {"id":18,"houseId":2}
        {"id":19,"closeLevel":3,"closeValue":8,"raise":1}
        {"id":20,"attr":[1,2,3,4],"props":[30,2,1],"pressEnergy":[20]}
        {"id":21,"funds":500}
        {"id":22,"props":[1,1]}
        """;

    readonly DataManager life = CreateLifeWith(null,
        ("Reward", Rewards),
        ("Contact", """{"id":5,"raisedAmount":[100000,200000]}"""),
        ("Shop", $$"""
            {"shopId":30,"shopType":3,"inInventory":1,"sprite":"apple"}
            {"shopId":3,"shopType":{{GoodsKind.Phone}}}
            {"shopId":4,"shopType":{{GoodsKind.Phone}},"sprite":"phone"}
            {"shopId":1,"shopType":{{GoodsKind.Computer}}}
            """),
        ("Certificate", """{"id":40}"""),
        ("Profession", """{"id":6}"""));

    [Theory]
    [InlineData(1, "invests 1, 20 %")]
    [InlineData(2, "invests 2, 0 %")]
    [InlineData(3, "met")]
    [InlineData(4, "met, hearts 3 + 0")]
    [InlineData(5, "hearts 0 + 8")]
    [InlineData(6, "investments 10002 10001")]
    [InlineData(7, "investments ")]
    [InlineData(8, "money 700")]
    [InlineData(9, "credit 93")]
    [InlineData(10, "health 85")]
    [InlineData(11, "pressure 70, energy 90")]
    [InlineData(12, "attributes 101 102 103 104 105")]
    [InlineData(13, "backpack 30×2")]
    [InlineData(14, "owned 4×1")]
    [InlineData(15, "pay 1.25")]
    [InlineData(16, "profession 6")]
    [InlineData(17, "certificate 40")]
    [InlineData(18, "home 2")]
    [InlineData(19, "")] // names no contact
    [InlineData(20, "")] // lists of a wrong length
    [InlineData(99, "")] // has no row
    public void A_reward_changes_only_what_its_row_names(int reward, string change)
    {
        life.AddInvest(InvestId.RainyDayKiosk, 0);
        life.PlayerData.press = 50;
        life.PlayerData.money = 1000;
        life.PlayerData.credit = 100;
        var before = DescribeState();

        life.GetReward(reward);

        Assert.Equal(change, string.Join(", ", DescribeState().Except(before)));
    }

    [Fact]
    public void A_reward_does_not_change_an_earlier_pledge()
    {
        life.raiseByNpc(Friend, PledgeState.Invests);

        life.GetReward(PledgeReward);
        life.GetReward(DeclineReward);

        Assert.Equal((100_000, 10), (life.getCompanyInvestByNpc(), life.GetNpcById(Friend)!.Shares));
    }

    [Theory]
    [InlineData(CompanyType.GameCompany, PlaceId.Street, 1500, -500)]
    [InlineData(CompanyType.GameCompany, PlaceId.GameCompany, 1500, 0)]
    [InlineData(CompanyType.OnlineShop, PlaceId.Street, 1500, -500)]
    [InlineData(CompanyType.OnlineShop, PlaceId.OnlineShop, 1500, 0)]
    [InlineData(CompanyType.None, PlaceId.Street, 1000, 0)]
    public void Funds_go_to_the_company_and_are_booked_only_outside_its_office(int company, int place, long funds, long rent)
    {
        var gameCompany = life.PlayerData.gameCompanyBase;
        var onlineShop = life.PlayerData.businessCompanyBase;
        life.PlayerData.myCompanyType = company;
        life.senceNow = new() { id = place };
        gameCompany.funds = 1000;
        onlineShop.funds = 1000;

        life.GetReward(FundsReward);

        var isGameCompany = company == CompanyType.GameCompany;
        var bookedRent = isGameCompany
            ? gameCompany.FundFlus.FirstOrDefault()?.rentCost
            : onlineShop.FundFlus.FirstOrDefault()?.rentCost;
        Assert.Equal(funds, isGameCompany ? gameCompany.funds : onlineShop.funds);
        Assert.Equal(rent, bookedRent ?? 0);
    }

    [Theory]
    [InlineData(AppleReward, "apple", false)] // backpack goods never count
    [InlineData(PhoneReward, "phone", true)] // a different phone counts
    [InlineData(ComputerReward, "", false)]
    [InlineData(MoneyReward, "icon_money", false)]
    [InlineData(AttributeReward, "", false)]
    public void A_reward_has_an_icon_and_may_be_owned_already(int reward, string icon, bool isOwned)
    {
        life.AddProp(Apple, 1);
        life.AddProp2(GoodsId.ClamPhone, 1);

        Assert.Equal((icon, isOwned), (life.GetRewardIcon(reward), life.CheckOwnReward(reward)));
    }

    string[] DescribeState()
    {
        var player = life.PlayerData;
        var friend = life.GetNpcById(Friend)!;
        return
        [
            $"invests {friend.toRaise}, {friend.Shares} %",
            friend.sayHello ? "met" : "unknown",
            $"hearts {friend.Level} + {friend.close}",
            $"investments {string.Join(' ', player.myInvests.Select(invest => invest.id))}",
            $"money {player.money}",
            $"credit {player.credit}",
            $"health {player.healthy}",
            $"pressure {player.press}, energy {player.energy}",
            $"attributes {player.leader} {player.passion} {player.foresight} {player.social} {player.iq}",
            $"backpack {DescribeProps(player.propList)}",
            $"owned {DescribeProps(player.propList2)}",
            FormattableString.Invariant($"pay {player.payRatio}"),
            $"profession {player.professions.FirstOrDefault()?.id}",
            $"certificate {player.cers.FirstOrDefault()?.id}",
            $"home {(player is { hasHome: true, rentHome: false } ? player.myHouse.id : 0)}",
        ];
    }

    static string DescribeProps(List<Prop> props) =>
        string.Join(' ', props.Select(prop => $"{prop.propId}×{prop.propHeld}"));

    [Theory]
    [InlineData(20, CompanyType.None, "−10")]
    [InlineData(4, CompanyType.None, "−4")]
    [InlineData(0, CompanyType.None, "−10 (minimum)")]
    [InlineData(-4, CompanyType.None, "−10 (minimum)")] // after a move to a worse home
    [InlineData(20, CompanyType.GameCompany, "−10 (not for owners)")]
    public void A_description_names_the_stress_that_can_still_go(int aboveMinimum, int company, string expected)
    {
        var life = CreateLifeWith(null,
            ("Reward", """{"id":1,"desID":1,"pressEnergy":[-10,0]}"""),
            ("CommonContent", """
                {"id":1,"content_chs":"−{0}"}
                {"id":710121,"content_chs":"{0} (minimum)"}
                {"id":759700,"content_chs":"{0} (not for owners)"}
                """));
        life.PlayerData.myCompanyType = company;
        life.PlayerData.press = life.MinPressure + aboveMinimum;

        Assert.Equal(expected, life.GetRewardDes(1));
    }

    [Theory]
    [InlineData(30, "+10")]
    [InlineData(4, "+4")]
    [InlineData(0, "+10 (full)")]
    public void A_description_names_the_energy_that_can_still_come(int belowMaximum, string expected)
    {
        var life = CreateLifeWith(null,
            ("Reward", """{"id":1,"desID":1,"pressEnergy":[0,10]}"""),
            ("CommonContent", """
                {"id":1,"content_chs":"+{1}"}
                {"id":710120,"content_chs":"{0} (full)"}
                """));
        life.PlayerData.energy = life.MaxEnergy - belowMaximum;

        Assert.Equal(expected, life.GetRewardDes(1));
    }
}
