using static LanternStreet.Tests.Core.TestLife;

namespace LanternStreet.Tests.Core.Rules;

public class PeopleTests
{
    // Rows of the table below. The first three can invest.
    const int Ann = 5;
    const int Bob = 6;
    const int Cleo = 7;
    const int Friend = 27;
    const int OtherFriend = 28;
    const int UnknownContact = 99;

    // Names of relationships.
    const int TwoHeartsText = 11167;
    const int DearInvestorText = 11171;
    const int InvestorText = 11172;
    const int MarriedText = 11435;
    const int NotSpeakingText = 11514;
    const int LikeFamilyText = 14117;

    readonly DataManager life = CreateLifeWith(null,
        ("Contact", """
            {"id":5,"raisedAmount":[100000,250000]}
            {"id":6,"raisedAmount":[290000,900000]}
            {"id":7,"raisedAmount":[300000]}
            {"id":27,"closeLevel":[50,100,200]}
            {"id":28,"closeLevel":[50,100,200]}
            """));

    [Theory]
    [InlineData(1, 90, 9, 1, 99)]
    [InlineData(1, 90, 30, 2, 0)] // the excess is lost
    [InlineData(0, 0, 900, 1, 0)] // one heart at a time
    [InlineData(1, 100, 0, 2, 0)] // the heart was full already
    [InlineData(2, 10, -15, 2, -5)]
    [InlineData(3, 500, 500, 3, 1000)] // all hearts are full
    public void Closeness_fills_one_heart_after_the_other(int hearts, int close, int gained, int heartsAfter, int closeAfter)
    {
        var npc = life.GetNpcById(Friend)!;
        npc.Level = hearts;
        npc.close = close;

        life.changeNpcCloseById(Friend, gained);

        Assert.Equal((heartsAfter, closeAfter), (npc.Level, npc.close));
    }

    [Theory]
    [InlineData(new[] { Friend, OtherFriend }, 2, true)]
    [InlineData(new[] { Friend, OtherFriend }, 3, false)]
    [InlineData(new[] { Friend, UnknownContact }, 0, false)]
    [InlineData(new int[0], 6, true)]
    public void A_group_is_close_only_if_every_member_has_the_hearts(int[] friends, int hearts, bool areClose)
    {
        life.setNpcLevel(Friend, 3);
        life.setNpcLevel(OtherFriend, 2);

        Assert.Equal(areClose, life.CheckNpcLevelByIDList(friends, hearts));
    }

    [Fact]
    public void Only_the_first_answer_counts_and_a_pledge_buys_a_share()
    {
        life.changeRaiseNumById(Ann, 1);
        life.raiseByNpc(Ann, PledgeState.Invests);
        life.raiseByNpc(Ann, PledgeState.Declined);
        life.raiseByNpc(Bob, PledgeState.Invests);
        life.raiseByNpc(Cleo, PledgeState.Declined);
        life.raiseByNpc(Cleo, PledgeState.Invests);

        Assert.Equal((25, 28, 0), Shares); // percentages are rounded down
        Assert.Equal(540_000, life.getCompanyInvestByNpc());

        life.CleanShareHolding();

        Assert.Equal(
            [PledgeState.PaidIn, PledgeState.PaidIn, PledgeState.Declined],
            life.PlayerData.npcs[..3].Select(npc => npc.toRaise));
        Assert.Equal((0, 0, 0), Shares);
    }

    [Fact]
    public void Investors_never_own_more_than_the_whole_company()
    {
        life.changeRaiseNumById(Bob, 1);

        foreach (var id in new[] { Bob, Cleo, Ann }) life.raiseByNpc(id, PledgeState.Invests);
        life.InitShareHolding();

        Assert.Equal((0, 90, 10), Shares);
    }

    [Fact]
    public void A_partner_who_leaves_withdraws_the_pledge()
    {
        life.raiseByNpc(Ann, PledgeState.Invests);
        life.GetNpcById(Ann)!.gfState = RomanceState.Together;
        life.GetNpcById(Ann)!.gfDays = 27;

        life.ChangeDate(0, 0, 1, 0, 0);

        Assert.Equal(0, life.getCompanyInvestByNpc());
        Assert.Equal((0, 0, 0), Shares);
    }

    [Fact]
    public void The_founding_capital_does_not_overflow_32_bits()
    {
        life.PlayerData.money = 5_000_000_000;
        life.PlayerData.bankAccount = 1;
        life.raiseByNpc(Ann, PledgeState.Invests);

        Assert.Equal(5_000_100_001, life.getCompanyInvest());
    }

    [Fact]
    public void A_shareholder_is_found_until_all_entries_are_removed()
    {
        life.PlayerData.gameCompanyBase.shareHoldings = [new() { npcId = Cleo }, new() { npcId = Ann }, new() { npcId = Cleo }];
        Assert.Equal((true, false), (life.GetRaiseStatuByNpcId(Cleo), life.GetRaiseStatuByNpcId(-Cleo)));

        life.RemoveShareHoldingById(Cleo);

        Assert.Equal((false, true), (life.GetRaiseStatuByNpcId(Cleo), life.GetRaiseStatuByNpcId(-Cleo)));
        Assert.Single(life.PlayerData.gameCompanyBase.shareHoldings);
    }

    [Theory]
    [InlineData(2, PledgeState.NotAsked, RomanceState.None, false, TwoHeartsText)]
    [InlineData(6, PledgeState.NotAsked, RomanceState.None, false, LikeFamilyText)]
    [InlineData(2, PledgeState.Invests, RomanceState.None, false, DearInvestorText)]
    [InlineData(2, PledgeState.Invests, RomanceState.Married, false, MarriedText)]
    [InlineData(2, PledgeState.NotAsked, RomanceState.Married, true, NotSpeakingText)]
    [InlineData(7, PledgeState.NotAsked, RomanceState.None, true, null)]
    public void A_relationship_is_named_by_its_most_important_fact(
        int hearts, int pledge, int romance, bool isBlackListed, int? textId)
    {
        // Each text is its own id.
        int[] textIds = [TwoHeartsText, DearInvestorText, InvestorText, MarriedText, NotSpeakingText, LikeFamilyText];
        var texts = string.Join('\n', textIds.Select(id => $$"""{"id":{{id}},"content_chs":"{{id}}"}"""));
        var lifeWithTexts = CreateLifeWith(null, ("Contact", """{"id":1,"breakUpID":5}"""), ("CommonContent", texts));
        var npc = new Npc { id = 1, Level = hearts, toRaise = pledge, gfState = romance, inBlackList = isBlackListed };

        Assert.Equal($"{textId}", lifeWithTexts.getNpcLevelName(npc));
    }

    (int Ann, int Bob, int Cleo) Shares =>
        (life.GetNpcById(Ann)!.Shares, life.GetNpcById(Bob)!.Shares, life.GetNpcById(Cleo)!.Shares);
}
