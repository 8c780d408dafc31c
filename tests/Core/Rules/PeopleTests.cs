using static LanternStreet.Tests.Core.SmallStreet;

namespace LanternStreet.Tests.Core.Rules;

public class PeopleTests
{
    readonly DataManager life = LifeWith(null,
        ("Contact", """
            {"id":5,"raisedAmount":[100000,250000]}
            {"id":6,"raisedAmount":[290000,900000]}
            {"id":7,"raisedAmount":[300000]}
            {"id":27,"closeLevel":[50,100,200]}
            {"id":28,"closeLevel":[50,100,200]}
            """));

    [Theory]
    [InlineData(1, 90, 9, 1, 99)]
    [InlineData(1, 90, 30, 2, 0)] // what is left over is lost
    [InlineData(0, 0, 900, 1, 0)] // one heart at a time
    [InlineData(1, 100, 0, 2, 0)] // the heart was full already
    [InlineData(2, 10, -15, 2, -5)]
    [InlineData(3, 500, 500, 3, 1000)] // nobody is closer than that
    public void Closeness_opens_one_heart_after_the_other(int hearts, int close, int gained, int heartsThen, int closeThen)
    {
        var npc = life.GetNpcById(27)!;
        npc.Level = hearts;
        npc.close = close;

        life.changeNpcCloseById(27, gained);

        Assert.Equal((heartsThen, closeThen), (npc.Level, npc.close));
    }

    [Theory]
    [InlineData(new[] { 27, 28 }, 2, true)]
    [InlineData(new[] { 27, 28 }, 3, false)]
    [InlineData(new[] { 27, 99 }, 0, false)] // nobody has that id
    [InlineData(new int[0], 6, true)]
    public void A_circle_of_friends_is_as_close_as_its_shyest(int[] friends, int hearts, bool areClose)
    {
        life.setNpcLevel(27, 3);
        life.setNpcLevel(28, 2);

        Assert.Equal(areClose, life.CheckNpcLevelByIDList(friends, hearts));
    }

    [Fact]
    public void Friends_answer_once_and_get_a_share_for_their_money()
    {
        life.changeRaiseNumById(5, 1);
        life.raiseByNpc(5, 1);
        life.raiseByNpc(5, 2);
        life.raiseByNpc(6, 1);
        life.raiseByNpc(7, 2);
        life.raiseByNpc(7, 1);

        Assert.Equal((25, 28, 0), SharesOf567); // a part of a percent counts for nothing
        Assert.Equal(540_000, life.getCompanyInvestByNpc());

        life.CleanShareHolding();

        Assert.Equal([3, 3, 2], life.PlayerData.npcs[..3].Select(npc => npc.toRaise));
        Assert.Equal((0, 0, 0), SharesOf567);
    }

    [Fact]
    public void Friends_never_own_more_than_the_whole_company()
    {
        life.changeRaiseNumById(6, 1);

        foreach (var id in new[] { 6, 7, 5 }) life.raiseByNpc(id, 1);
        life.InitShareHolding();

        Assert.Equal((0, 90, 10), SharesOf567);
    }

    [Fact]
    public void A_lost_love_takes_the_money_and_leaves_the_company()
    {
        life.raiseByNpc(5, 1);
        life.GetNpcById(5)!.gfState = 1;
        life.GetNpcById(5)!.gfDays = 27;

        life.ChangeDate(0, 0, 1, 0, 0);

        Assert.Equal(0, life.getCompanyInvestByNpc());
        Assert.Equal((0, 0, 0), SharesOf567);
    }

    [Fact]
    public void A_rich_founder_can_still_count_the_money()
    {
        life.PlayerData.money = 5_000_000_000;
        life.PlayerData.bankAccount = 1;
        life.raiseByNpc(5, 1);

        Assert.Equal(5_000_100_001, life.getCompanyInvest());
    }

    [Fact]
    public void The_register_knows_who_owns_a_part_and_who_does_not()
    {
        life.PlayerData.gameCompanyBase.shareHoldings =
            [new CompanyShareHolding { npcId = 7 }, new CompanyShareHolding { npcId = 5 }, new CompanyShareHolding { npcId = 7 }];
        Assert.Equal((true, false), (life.GetRaiseStatuByNpcId(7), life.GetRaiseStatuByNpcId(-7)));

        life.RemoveShareHoldingById(7);

        Assert.Equal((false, true), (life.GetRaiseStatuByNpcId(7), life.GetRaiseStatuByNpcId(-7)));
        Assert.Single(life.PlayerData.gameCompanyBase.shareHoldings);
    }

    (int, int, int) SharesOf567 => (life.GetNpcById(5)!.Shares, life.GetNpcById(6)!.Shares, life.GetNpcById(7)!.Shares);
}
