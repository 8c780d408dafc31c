using LanternStreet.Tests.Core.Exam;

namespace LanternStreet.Tests.Core.Social;

/// <summary>Calls, loans from friends and proposals, with the game's own tables.</summary>
public class CallTests
{
    const int PorterLoan = 3_000;

    readonly DataManager life = DataManager.NewLife(ExamFixture.Tables, new SilentShell(), new StoppedClock(), new Random(1));

    PlayerData Player => life.PlayerData;
    Npc Porter => life.GetNpcById(ContactId.Barkeeper)!;
    long Wealth => Player.money + Player.bankAccount;

    public CallTests()
    {
        Player.getBankAccount = true;
        Player.propList2.Add(new Prop { propId = GoodsId.BrickPhone, propHeld = 1 });
    }

    [Fact]
    public void Nobody_is_told_to_buy_a_phone_for_a_contact_who_could_not_be_called_with_one()
    {
        var withPhone = Player.npcs.Select(life.Calls.RefusalOfCall).ToArray();
        Player.propList2.Clear();
        var withoutPhone = Player.npcs.Select(life.Calls.RefusalOfCall).ToArray();

        Assert.Equal(withPhone.Select(refusal => refusal ?? CallRules.NoPhone), withoutPhone.Select(refusal => refusal!.Value));
    }

    [Fact]
    public void Every_record_is_reached_and_every_path_ends()
    {
        var records = life.GameData.AllCallDias;
        var proposals = life.GameData.AllContacts.SelectMany(contact => contact.investDiaId).Where(id => id != 0);
        int[] starts =
        [
            CallId.Dunning, CallId.LoanRefused, CallId.NoProposal, CallId.MonkeysMessage,
            .. records.Where(record => record.type != 0).Select(record => record.id), .. proposals,
        ];
        HashSet<string> heard = [];

        foreach (var start in starts)
        {
            foreach (var money in (int[])[0, 1_000_000]) Walk(start, money, path: []);
        }

        var unheard = life.GameData.AllCallDiaTexts
            .Where(line => !heard.Contains(life.GameData.Pick(line.content, line.content_cht, line.content_eng)));
        Assert.Empty(unheard.Select(line => line.id));

        void Walk(int start, int money, int[] path)
        {
            Assert.True(path.Length < 10, $"Record {start} leads into a loop.");
            Player.money = money;
            Player.bankAccount = PorterLoan;
            Player.myInvests.Clear();
            var call = new CallPlayer(life, CallChannel.Phone, Porter, start);
            var lines = Listen(call);
            foreach (var index in path)
            {
                var isRepayment = call.Options[index].Loan == LoanOutcome.Repaid;
                Porter.loanStatus = isRepayment ? FriendLoanStatus.Owed : FriendLoanStatus.None;
                Assert.NotNull(call.Choose(index));
                lines = Listen(call);
            }
            Assert.NotEmpty(lines);
            heard.UnionWith(lines.Select(line => line.Text));
            for (var index = 0; index < call.Options.Count; index++)
            {
                if (call.Options[index].Purchase is { } invest && invest.costMoney > money) Assert.NotNull(call.RefusalOfOption(index));
                else Walk(start, money, [.. path, index]);
            }
        }
    }

    [Fact]
    public void Borrowing_repaying_refusing_and_spending_in_any_order_create_no_money()
    {
        var random = new Random(7);
        var lenders = Player.npcs.FindAll(npc => life.FriendLoans.TermsOf(npc).Principal > 0);
        Player.money = 5_000;
        var spent = 0L;
        var repayments = 0;
        for (var step = 0; step < 3_000; step++)
        {
            var before = NetWorth();
            var npc = lenders[random.Next(lenders.Count)];
            var hadLoan = npc.loanStatus != FriendLoanStatus.None;
            switch (random.Next(6))
            {
                case 0 or 1:
                    ChooseAny(npc.id == ContactId.Father ? life.Calls.startDad(npc) : life.Calls.startBorrowMoney(npc));
                    break;
                case 2:
                    ChooseAny(life.Calls.StartDunning(npc));
                    break;
                case 3:
                    life.FriendLoans.Repay(npc);
                    break;
                case 4 when hadLoan:
                    npc.loanDays++;
                    break;
                case 5:
                    var amount = random.NextInt64(Wealth / 4 + 1);
                    life.ChangePlayerProBank(-amount);
                    spent += amount;
                    break;
            }
            if (hadLoan && npc.loanStatus == FriendLoanStatus.None) repayments++;
            Assert.True(NetWorth() <= before, $"Step {step} created money.");
        }
        Assert.True(repayments > 10);

        long NetWorth() => Wealth + spent - lenders
            .Where(lender => lender.loanStatus != FriendLoanStatus.None)
            .Sum(lender => life.FriendLoans.TermsOf(lender).Principal);

        void ChooseAny(CallPlayer call)
        {
            Listen(call);
            if (call.Options.Count > 0) call.Choose(random.Next(call.Options.Count));
        }
    }

    [Theory]
    [InlineData(5_000, 0, 1_895, 0, true)]
    [InlineData(105, 4_000, 0, 1_000, true)] // the savings pay the rest
    [InlineData(50, 3_000, 0, 0, true)] // interest that cannot be paid is waived
    [InlineData(999, 2_000, 999, 2_000, false)]
    public void A_repayment_has_interest_and_is_booked_as_paid(int cash, int savings, int cashLeft, int savingsLeft, bool repaid)
    {
        Player.money = cash;
        Player.bankAccount = savings;
        Porter.loanStatus = FriendLoanStatus.Owed;
        Porter.loanDays = 7;

        Assert.Equal(repaid, life.FriendLoans.Repay(Porter));

        var paid = cash + savings - cashLeft - savingsLeft;
        Assert.Equal((cashLeft, savingsLeft), (Player.money, Player.bankAccount));
        Assert.Equal((paid, paid), (Player.dayCashFlow.outlay, Player.dayCashFlow.payBack));
        Assert.Equal(repaid, Porter.loanStatus == FriendLoanStatus.None);
    }

    [Theory]
    [InlineData(4_999, false, 4_999, false)]
    [InlineData(5_000, false, 0, true)]
    [InlineData(5_000, true, 5_000, false)] // held already
    public void A_proposal_takes_its_price_only_for_a_new_investment(int cash, bool isHeld, int cashLeft, bool bought)
    {
        Player.money = cash;
        Porter.Level = 3;
        var talk = life.Proposals.startInvestDia(Porter)!;
        Listen(talk);
        if (isHeld) life.AddInvest(talk.Options[0].Purchase!.id, 0);

        talk.Choose(0);

        Assert.Equal((cashLeft, cash - cashLeft, bought), (Player.money, Player.dayCashFlow.investCost, Porter.invest1));
        Assert.Equal(bought || isHeld ? 1 : 0, Player.myInvests.Count);
    }

    [Theory]
    [InlineData(2, false, null, null)]
    [InlineData(3, false, 0, 0)]
    [InlineData(3, true, null, null)]
    [InlineData(4, false, 1, 0)]
    [InlineData(4, true, 1, 1)]
    [InlineData(5, false, null, 0)]
    public void Proposals_follow_the_hearts(int hearts, bool boughtFirst, int? inPerson, int? onPhone)
    {
        var small = TestLife.CreateLifeWith(shell: null, ("Contact", """{"id":1,"investDiaId":[11,12]}"""));
        var friend = new Npc { id = 1, Level = hearts, invest1 = boughtFirst };

        Assert.Equal((inPerson, onPhone), (small.Proposals.InPerson(friend)?.Index, small.Proposals.OnPhone(friend)?.Index));
    }

    [Theory]
    [InlineData(ContactId.Barkeeper, 1, false, false)]
    [InlineData(ContactId.Barkeeper, 2, false, true)]
    [InlineData(ContactId.Hopper, 0, false, true)]
    [InlineData(ContactId.Mum, 0, false, true)]
    [InlineData(ContactId.Mum, 0, true, false)]
    [InlineData(ContactId.Mother, 0, true, true)]
    public void A_contact_who_is_close_enough_is_called_once_a_day(int contactId, int hearts, bool hasUnreadLetter, bool callable)
    {
        var npc = life.GetNpcById(contactId)!;
        npc.sayHello = true;
        npc.Level = hearts;
        if (hasUnreadLetter) Player.getLetters.Add(new Letter { id = LetterId.AboutNewPhone });

        Assert.Equal(callable, life.Calls.Call(npc) != null);
        Assert.Null(life.Calls.Call(npc));
    }

    [Fact]
    public void Another_phone_leaves_the_parents_within_reach()
    {
        Player.Diamonds = 100;
        Assert.True(life.Purchases.Buy(life.GetGoodsDataById(GoodsId.ClamPhone)!));
        Assert.Null(life.Calls.RefusalOfCall(life.GetNpcById(ContactId.Mum)!));
    }

    [Fact]
    public void Every_buff_acts_once_it_is_reached_and_claimed()
    {
        foreach (var buff in life.GameData.AllNpcRelationBuffs)
        {
            life.initPlayerData();
            Player.press = 50;
            var without = Effects();
            Assert.False(life.RelationBuffs.ActiveBuff(buff));
            foreach (var contactId in buff.npcIds) life.setNpcLevel(contactId, buff.closeLv);
            Assert.Equal(without, Effects());

            Assert.True(life.RelationBuffs.ActiveBuff(buff));

            Assert.NotEqual(without, Effects());
            Assert.False(life.RelationBuffs.CanClaim(buff));
        }

        (int, Attributes, int, int, int, int) Effects()
        {
            life.NpcBuffChangeAttr();
            return (Player.press, Player.Attributes, life.NpcBuffChangeCerScore(), life.NpcBuffChangeHospitalTime(),
                life.NpcBuffChangeDevdays(10), life.NpcBuffChangeSalarys(100));
        }
    }

    static List<CallLine> Listen(CallPlayer call)
    {
        List<CallLine> lines = [];
        while (call.HasLines)
        {
            lines.Add(call.NextLine());
            Assert.True(lines.Count < 100, "The records lead into a loop.");
        }
        return lines;
    }
}
