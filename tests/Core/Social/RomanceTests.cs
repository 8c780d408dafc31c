using LanternStreet.Core.DevTools;
using LanternStreet.Tests.Core.Exam;

namespace LanternStreet.Tests.Core.Social;

/// <summary>Flirts, confessions and weddings, with the game's own tables.</summary>
public class RomanceTests
{
    const int MaxDays = 400;
    const int HeartsForConfession = 5;

    readonly DataManager life = DataManager.NewLife(ExamFixture.Tables, new SilentShell(), new StoppedClock(), new Random(1));

    PlayerData Player => life.PlayerData;

    [Theory]
    [InlineData(ContactId.Librarian, 4)]
    [InlineData(ContactId.NetCafeOwner, 5)]
    [InlineData(ContactId.Banker, 6)]
    [InlineData(ContactId.TravelGuide, 7)]
    [InlineData(ContactId.GameStudioBoss, 8)]
    [InlineData(ContactId.DesignBoss, 0)]   // flirts, and stays a friend
    [InlineData(ContactId.CafeOwner, 9)]
    [InlineData(ContactId.Projectionist, 10)]
    public void A_courtship_leads_from_the_first_greeting_to_the_wedding(int contactId, int letterId)
    {
        var npc = life.GetNpcById(contactId)!;
        var flirts = new HashSet<string>();

        for (var day = 0; day < MaxDays && !life.CheckMarried(); day++)
        {
            var action = new[] { ActionName.Marry, ActionName.Love, ActionName.Flirt }.FirstOrDefault(IsOpen, ActionName.Hello);
            var answer = Act(npc, action);
            if (answer is FinishedFlirt flirt) flirts.Add(flirt.Lines[0].Text);

            // The player gets only what the contact has named.
            var isRefused = answer is RomanceDemand or RomanceQuestion { IsMet: false };
            Assert.Equal(isRefused, life.RomanceConditions.DescribeMissing(npc, action) != null);
            if (isRefused) Array.ForEach(life.RomanceConditions.KnownOf(npc, action), Supply);

            if (answer is RomanceConsent or RomanceQuestion { IsMet: true })
                Assert.NotEmpty(action == ActionName.Love ? life.Romance.Confess(npc)!.Closing : life.Romance.HoldWedding(npc)!);
        }

        Assert.Equal(6, flirts.Count);
        Assert.Equal(letterId == 0 ? RomanceState.None : RomanceState.Married, npc.gfState);
        Assert.Equal(letterId, Player.getLetters.SingleOrDefault(letter => letter.formNpcId == contactId)?.id ?? 0);
        Assert.False(life.checkPropById(GoodsId.LanternForTwo));

        bool IsOpen(ActionName action) =>
            life.NpcActions.OffersOf(npc).Any(offer => offer.Action == action && offer.State == OfferState.Open);
    }

    [Theory]
    [InlineData(ContactId.NetCafeOwner, 3, CompanyType.OnlineShop, 1, true)]
    [InlineData(ContactId.NetCafeOwner, 2, CompanyType.OnlineShop, 1, false)]
    [InlineData(ContactId.NetCafeOwner, 5, CompanyType.None, 1, false)]
    [InlineData(ContactId.Banker, 4, CompanyType.OnlineShop, 3, true)]
    [InlineData(ContactId.Banker, 4, CompanyType.OnlineShop, 2, false)]
    [InlineData(ContactId.Banker, 4, CompanyType.None, 3, false)]
    [InlineData(ContactId.CafeOwner, 5, CompanyType.GameCompany, 3, false)]
    public void A_confession_needs_the_home_and_the_company(int contactId, int houseId, int company, int office, bool isAccepted)
    {
        var npc = CloseFriend(contactId);
        Supply(RomanceCondition.Lantern);
        GiveHome(houseId);
        Player.myCompanyType = company;
        Player.businessCompanyBase.officeLevel = office;

        Assert.Equal(isAccepted, life.Romance.Confess(npc) != null);
        Assert.Equal((!isAccepted, 0), (life.checkPropById(GoodsId.LanternForTwo), npc.close));
    }

    [Theory]
    [InlineData(PledgeState.NotAsked, PledgeState.Invests)]
    [InlineData(PledgeState.Declined, PledgeState.Invests)]
    [InlineData(PledgeState.PaidIn, PledgeState.PaidIn)]
    public void A_new_partner_pledges_unless_the_money_is_paid_in(int before, int after)
    {
        life.GetNpcById(ContactId.Projectionist)!.toRaise = before;

        Assert.Equal(after, Partner(ContactId.Projectionist).toRaise);
    }

    [Fact]
    public void A_neglected_partner_leaves_after_twelve_days_of_reminders_and_a_spouse_does_not()
    {
        var spouse = Partner(ContactId.Librarian);
        var partner = Partner(ContactId.Projectionist);
        Supply(RomanceCondition.ListedCompany);
        life.Romance.HoldWedding(spouse);
        Assert.Equal(PledgeState.Invests, partner.toRaise);

        Assert.IsType<RomanceRefusal>(life.Romance.Marry(partner));
        Assert.False(partner.Interacted);
        Assert.Null(life.Romance.HoldWedding(partner));

        var remindedDays = 0;
        for (var day = 1; day < ClosenessRules.DaysUntilBreakUp; day++)
        {
            life.ChangeDate(0, 0, 0, 24, 0);
            if (IsReminded()) remindedDays++;
        }
        Assert.Equal((12, RomanceState.Together), (remindedDays, partner.gfState));
        Assert.Null(life.Closeness.TakeLostPartner());

        life.ChangeDate(0, 0, 0, 24, 0);
        Assert.Equal((RomanceState.Married, RomanceState.Parted), (spouse.gfState, partner.gfState));
        Assert.False(IsReminded());
        Assert.Equal((partner.id, null), (life.Closeness.TakeLostPartner(), life.Closeness.TakeLostPartner()));
        Assert.Empty(life.NpcActions.OffersOf(partner));
        Supply(RomanceCondition.Lantern);
        Assert.Null(life.Romance.Confess(partner));

        bool IsReminded() => life.CurrentReminders.Any(remind => remind.type == RemindType.Partner);
    }

    [Theory]
    [InlineData(9, 14)]
    [InlineData(15, 15)]
    public void The_lines_of_a_flirt_take_effect_and_unknown_ones_are_skipped(int hour, int hourAfter)
    {
        var small = TestLife.CreateLifeWith(null,
            ("Contact", """{"id":27,"closeLevel":[900]}"""),
            ("NpcActive", """
                {"id":1,"NpcId":27,"behavorID":4,"closeLevel":1,"SuccessRate":[0],"teaseDialogueId":["1,9,2","1,9,2"]}
                """),
            ("CommentDialogue", """
                {"id":1,"changePro":[50,0,0,0,0,0,0,0,0],"time":14}
                {"id":2,"effectNpcId":28,"close":7,"itemType":1,"itemId":9999}
                """));
        var player = small.PlayerData;
        player.SetDate(month: 1, day: 3, hour, minute: 10);
        player.writingSubmissions = 1;
        player.money = 0;
        var npc = new Npc { id = ContactId.Librarian };

        var flirt = Assert.IsType<FinishedFlirt>(small.Romance.Flirt(npc));

        Assert.Equal((2, 7, 50L, hourAfter), (flirt.Lines.Length, npc.close, (long)player.money, player.hour));
    }

    RomanceAnswer? Act(Npc npc, ActionName action)
    {
        if (action == ActionName.Hello) life.NpcActions.Hello(npc);
        return action switch
        {
            ActionName.Flirt => life.Romance.Flirt(npc),
            ActionName.Love => life.Romance.Love(npc),
            ActionName.Marry => life.Romance.Marry(npc),
            _ => null,
        };
    }

    Npc CloseFriend(int contactId)
    {
        life.setNpcLevel(contactId, HeartsForConfession);
        return life.GetNpcById(contactId)!;
    }

    Npc Partner(int contactId)
    {
        var npc = CloseFriend(contactId);
        Array.ForEach(RomanceConditionRules.AllOf(npc, ActionName.Love), Supply);
        life.Romance.Confess(npc);
        return npc;
    }

    void GiveHome(int houseId)
    {
        Player.hasHome = true;
        Player.myHouse.id = houseId;
    }

    void Supply(RomanceCondition condition)
    {
        if (life.RomanceConditions.IsMet(condition)) return;
        var cheats = new CheatRules(life);
        Action supply = condition switch
        {
            RomanceCondition.Manuscript => cheats.addWritingSubmissions,
            RomanceCondition.Computer => () => cheats.addPropById(GoodsId.BeigeComputer),
            RomanceCondition.Shares => () => Player.myStocks.Add(new MyStock()),
            RomanceCondition.Bicycle => () => cheats.addPropById(GoodsId.Bicycle),
            RomanceCondition.KungFu => () => Player.learnkongfu++,
            RomanceCondition.StraightLine => () => life.GetCerById(CertificateId.StraightLine),
            RomanceCondition.Phone => cheats.getPhone,
            RomanceCondition.Lantern => () => cheats.addPropById(GoodsId.LanternForTwo),
            RomanceCondition.OwnHome => () => GiveHome(HouseId.RoomWithYard),
            RomanceCondition.RiverHome => () => GiveHome(HouseId.RiverRooms),
            RomanceCondition.RooftopHome => () => GiveHome(HouseId.RooftopGarden),
            RomanceCondition.Lighthouse => () => GiveHome(HouseId.Lighthouse),
            RomanceCondition.Company => () => cheats.GiveGameCompany(1),
            RomanceCondition.LargeOffice => () => cheats.GiveGameCompany(3),
            _ => cheats.ListGameCompany,
        };
        supply();
    }
}
