using LanternStreet.Game.Life.Venues;
using LanternStreet.Game.Social.Phone;

namespace LanternStreet.Tests.Social;

public class PhoneTests
{
    const int Chair = 92;

    readonly GameStage game = TestGame.Create();

    DataManager Life => game.DataManager;
    PlayerData Player => game.PlayerData;

    public PhoneTests()
    {
        Player.gameStatus = FirstDayStep.Over;
        Player.seasonTip = int.MaxValue;
        Player.hour = 7;
        Player.money = 10_000;
        Player.getBankAccount = true;
        Player.propList2.Add(new Prop { propId = GoodsId.BrickPhone, propHeld = 1 });
    }

    [Fact]
    public void A_loan_is_taken_on_the_phone_and_repaid_in_the_book()
    {
        var father = Life.GetNpcById(ContactId.Father)!;
        Player.mode = Mode.富人;
        Player.day = 10;
        Player.triggerEventList.Clear();
        Show(SceneName.Map);
        game.Press("hud.contacts");

        // One call in four is not answered.
        for (var tries = 0; tries < 10 && Player.bankAccount == 0; tries++)
        {
            father.called = false;
            game.Press($"contacts.call{father.id}", thenWait: 6);
            if (game.Root.Find("call.option0") != null) game.Press("call.option0", thenWait: 5);
            game.Press("call.hangUp");
        }
        Assert.Equal(10_000, Player.bankAccount);

        game.Press("contacts.repay");
        game.Press("contacts.confirmRepay");
        Assert.Equal((0, 9_990, FriendLoanStatus.None), (Player.money, Player.bankAccount, father.loanStatus));
        Assert.Null(game.Root.Find("contacts.repay"));
    }

    [Theory]
    [InlineData(ContactId.Hopper, 0, "call.chat")]
    [InlineData(ContactId.Recruiter, 4, "call.chat")]
    [InlineData(ContactId.Barkeeper, 2, "call.chat", "call.borrow")]
    [InlineData(ContactId.Barkeeper, 3, "call.chat", "call.invest", "call.borrow")]
    public void A_call_offers_only_subjects_that_can_succeed(int contactId, int hearts, params string[] subjects)
    {
        var friend = Life.GetNpcById(contactId)!;
        friend.Level = hearts;
        Show(SceneName.Map);

        phoneDiaPanel.ShowOutgoing(game, friend, CallAnswer.Greeting);
        game.WaitUntil(() => game.Root.Find("call.chat") != null, timeout: 20);

        string[] all = ["call.chat", "call.invest", "call.borrow"];
        Assert.Equal(subjects, all.Where(subject => game.Root.Find(subject) != null));
    }

    [Fact]
    public void Lenders_ring_one_after_the_other_at_eight()
    {
        var first = Lender(ContactId.Barkeeper);
        var second = Lender(ContactId.Coach);
        Show(SceneName.Map);
        Player.credit = 50;

        Life.ChangeDate(0, 0, 0, 1, 0);
        game.Advance(1);
        game.Press("call.answer");
        game.Press("call.option1", thenWait: 5);
        game.Press("call.hangUp", thenWait: 1);
        game.Press("call.answer");
        game.Press("call.option0", thenWait: 5);
        game.PressKey(Key.Escape);

        Assert.Equal((45, FriendLoanStatus.CallDue, FriendLoanStatus.None), (Player.credit, first.loanStatus, second.loanStatus));
        Assert.Null(game.Popups.Top);
    }

    [Fact]
    public void Hanging_up_asks_before_it_wastes_the_call_of_the_day()
    {
        Show(SceneName.Map);
        var call = phoneDiaPanel.ShowOutgoing(game, Life.GetNpcById(ContactId.Hopper)!, CallAnswer.Greeting);
        game.Advance(1);

        game.PressKey(Key.Escape);
        game.PressKey(Key.Escape);
        Assert.Equal(call, game.Popups.Top);

        game.Press("call.hangUp");
        game.Press("call.hangUp.confirm");
        Assert.Null(game.Popups.Top);
    }

    [Theory]
    [InlineData(CallAnswer.NoAnswer)]
    [InlineData(CallAnswer.Chat)]
    public void Enter_hangs_up_when_nobody_answers_or_everything_is_said(CallAnswer answer)
    {
        Show(SceneName.Map);
        phoneDiaPanel.ShowOutgoing(game, Life.GetNpcById(ContactId.Hopper)!, answer);
        game.Advance(20);

        game.PressKey(Key.Enter);
        game.PressKey(Key.Enter);
        Assert.Null(game.Popups.Top);
    }

    [Fact]
    public void An_investment_beyond_the_cash_can_only_be_declined()
    {
        var coach = Life.GetNpcById(ContactId.Coach)!;
        coach.Level = 3;
        Player.money = 3_999;
        Show(SceneName.Map);
        phoneDiaPanel.ShowOutgoing(game, coach, CallAnswer.Greeting);
        game.WaitUntil(() => game.Root.Find("call.invest") != null, timeout: 20);
        game.Press("call.invest");
        game.WaitUntil(() => game.Root.Find("call.option1") != null, timeout: 20);

        Assert.True(game.Get("call.option0") is Button { Disabled: true, RefusalText: not "" });
        game.Press("call.option1");
        Assert.Null(game.Root.Find("call.option0"));
        Assert.Equal((3_999, false), (Player.money, coach.invest1));
    }

    [Fact]
    public void A_lender_rings_somebody_who_rests()
    {
        Lender(ContactId.Barkeeper);
        Player.rentHome = true;
        Player.myHouse.id = HouseId.BoxRoom;
        Player.chair_id = Chair;
        Show(SceneName.Home);

        game.Press("home.chair", thenWait: 2);
        game.Press("rest.hour");
        game.WaitUntil(() => Player.hour == 8);
        game.PressKey(Key.Escape);

        game.WaitUntil(() => game.Root.Find("call.answer") != null, timeout: 10);
    }

    [Fact]
    public void A_host_with_three_hearts_offers_an_investment_until_it_is_bought()
    {
        var coach = Life.GetNpcById(ContactId.Coach)!;
        coach.sayHello = true;
        coach.Level = 3;
        Show(SceneName.Map);
        new GymPanel(game).Open();
        game.Advance(1);

        game.Press("host.proposal", thenWait: 2);
        game.Press("call.option0", thenWait: 2);
        game.Press("proposal.close");

        Assert.Equal((6_000, true), (Player.money, coach.invest1));
        Assert.False(game.Root.Find("host.proposal")!.Visible);
    }

    [Fact]
    public void A_buff_is_claimed_in_the_book()
    {
        Life.setNpcLevel(ContactId.Doctor, 3);
        Show(SceneName.Map);
        new ContactsPanel(game).ShowBuffContent().Open(game);
        game.Advance(1);

        game.Press("contacts.claim3");

        Assert.Equal(-2, Life.NpcBuffChangeHospitalTime());
    }

    void Show(string scene)
    {
        game.LoadScene(scene);
        game.Advance(1);
    }

    Npc Lender(int contactId)
    {
        var lender = Life.GetNpcById(contactId)!;
        lender.loanStatus = FriendLoanStatus.Owed;
        lender.loanDays = FriendLoanRules.DaysBetweenCalls;
        return lender;
    }
}
