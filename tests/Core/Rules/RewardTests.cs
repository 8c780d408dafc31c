using static LanternStreet.Tests.Core.SmallStreet;

namespace LanternStreet.Tests.Core.Rules;

public class RewardTests
{
    // One reward of each kind. What it should change stands in the test below.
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

    readonly DataManager life = LifeWith(null,
        ("Reward", Rewards),
        ("Contact", """{"id":5,"raisedAmount":[100000,200000]}"""),
        ("Shop", """
            {"shopId":30,"shopType":3,"inInventory":1,"sprite":"apple"}
            {"shopId":3,"shopType":2}
            {"shopId":4,"shopType":2,"sprite":"phone"}
            {"shopId":1,"shopType":1}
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
    [InlineData(19, "")] // for nobody
    [InlineData(20, "")] // lists of a wrong length
    [InlineData(99, "")]
    public void Every_reward_gives_what_it_says_and_nothing_else(int reward, string change)
    {
        life.AddInvest(10002, 0);
        life.PlayerData.press = 50;
        life.PlayerData.money = 1000;
        life.PlayerData.credit = 100;
        var before = State();

        life.GetReward(reward);

        Assert.Equal(change, string.Join(", ", State().Except(before)));
    }

    string[] State()
    {
        var player = life.PlayerData;
        var friend = life.GetNpcById(5)!;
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
            $"backpack {Written(player.propList)}",
            $"owned {Written(player.propList2)}",
            FormattableString.Invariant($"pay {player.payRatio}"),
            $"profession {player.professions.FirstOrDefault()?.id}",
            $"certificate {player.cers.FirstOrDefault()?.id}",
            $"home {(player is { hasHome: true, rentHome: false } ? player.myHouse.id : 0)}",
        ];
    }

    static string Written(List<Prop> props) => string.Join(' ', props.Select(prop => $"{prop.propId}×{prop.propHeld}"));

    [Fact]
    public void Who_has_answered_keeps_their_word()
    {
        life.raiseByNpc(5, 1);

        life.GetReward(1);
        life.GetReward(2);

        Assert.Equal((100_000, 10), (life.getCompanyInvestByNpc(), life.GetNpcById(5)!.Shares));
    }

    [Theory]
    [InlineData(2, Map, 1500, -500)]
    [InlineData(2, 21, 1500, 0)] // in the office of the game company
    [InlineData(1, Map, 1500, -500)]
    [InlineData(1, 20, 1500, 0)] // in that of the online shop
    [InlineData(0, Map, 1000, 0)]
    public void Company_money_reaches_the_company_and_its_books(int company, int place, long funds, long rent)
    {
        life.PlayerData.myCompanyType = company;
        life.senceNow = new() { id = place };
        life.PlayerData.gameCompanyBase.funds = life.PlayerData.businessCompanyBase.funds = 1000;

        life.GetReward(21);

        Assert.Equal(funds, company == 2 ? life.PlayerData.gameCompanyBase.funds : life.PlayerData.businessCompanyBase.funds);
        Assert.Equal(rent, company == 2
            ? life.PlayerData.gameCompanyBase.FundFlus.FirstOrDefault()?.rentCost ?? 0
            : life.PlayerData.businessCompanyBase.FundFlus.FirstOrDefault()?.rentCost ?? 0);
    }

    [Theory]
    [InlineData(13, "apple", false)] // there is always room for another apple
    [InlineData(14, "phone", true)] // the role has a phone, if not this one
    [InlineData(22, "", false)]
    [InlineData(8, "icon_money", false)]
    [InlineData(12, "", false)]
    public void A_reward_has_a_picture_and_may_be_owned_already(int reward, string icon, bool isOwned)
    {
        life.AddProp(30, 1);
        life.AddProp2(3, 1);

        Assert.Equal((icon, isOwned), (life.GetRewardIcon(reward), life.CheckOwnReward(reward)));
    }
}
