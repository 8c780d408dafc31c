using static LanternStreet.Tests.Core.TestLife;

namespace LanternStreet.Tests.Core.Rules;

public class CompanyTests
{
    // Contacts who can invest.
    const int Ann = 5;
    const int Bob = 6;
    const int Cleo = 7;

    readonly DataManager life = CreateLifeWith(null,
        ("Contact", """
            {"id":5,"raisedAmount":[100000,250000]}
            {"id":6,"raisedAmount":[290000,900000]}
            {"id":7,"raisedAmount":[300000]}
            """),
        ("CompanyTask", """
            {"id":1,"type":1}
            {"id":2,"type":2}
            """),
        ("CompanyAttr", """{"id":2,"attrList":[1,2,3,4,5]}"""));

    [Fact]
    public void Only_the_first_answer_counts_and_a_pledge_buys_a_share()
    {
        life.changeRaiseNumById(Ann, 1);
        life.raiseByNpc(Ann, PledgeState.Invests);
        life.raiseByNpc(Ann, PledgeState.Declined);
        life.raiseByNpc(Bob, PledgeState.Invests);
        life.raiseByNpc(Cleo, PledgeState.Declined);
        life.raiseByNpc(Cleo, PledgeState.Invests);

        Assert.Equal((25, 29, 0), Shares);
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

    [Fact]
    public void Tasks_attribute_thresholds_and_staff_belong_to_the_owned_company()
    {
        life.PlayerData.gameCompanyBase.staffs.Add(new GameCompanyStaff { jobId = 3 });
        Assert.Null(life.GetPlayerAttrsInCompany());
        Assert.False(life.GetStaffByType(3));

        life.PlayerData.myCompanyType = CompanyType.GameCompany;
        life.InitCompanyTask();
        life.InitCompanyTask();

        Assert.Equal([(1, 1, 0), (2, 2, 0)], life.PlayerData.myCompanyTasks.Select(task => (task.id, task.type, task.status)));
        Assert.Equal(new Attributes(Leader: 1, Social: 2, Foresight: 3, Passion: 4, Iq: 5), life.GetPlayerAttrsInCompany());
        Assert.True(life.GetStaffByType(3));
    }

    (int Ann, int Bob, int Cleo) Shares =>
        (life.GetNpcById(Ann)!.Shares, life.GetNpcById(Bob)!.Shares, life.GetNpcById(Cleo)!.Shares);
}
