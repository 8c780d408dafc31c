using LanternStreet.Engine.Sound;
using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Shell.Looks;
using LanternStreet.Game.Shell.Venues;

namespace LanternStreet.Game.Social.Phone;

/// <summary>A phone call: the contact in the room at the other end of the line, and the player's phone in front of it.</summary>
public sealed class phoneDiaPanel : Node
{
    const float RingSeconds = 4.5f;
    const float FadeSeconds = .35f;
    const float ContactScale = 1.35f;
    const float ContactTurn = -.3f;
    const float PhoneMargin = 200;

    /// <summary>Wider than other phones, so that a business idea and its terms can be read together.</summary>
    const float PhoneWidth = 580;

    const double TipSeconds = 2.5;

    static readonly SKPoint ContactFeet = new(1130, 1020);

    readonly GameStage game;
    readonly Npc npc;
    readonly PersonView contact;
    readonly PhoneSheet phone;
    readonly CallingScreen callingScreen;
    readonly CallChatView chat;
    readonly Row buttons = new(Gap.Inner);
    readonly Button hangUpButton;

    /// <summary>How the player's call goes on after the ringing; null for an incoming call.</summary>
    readonly CallAnswer? answer;

    EffectPlayback? ringTone;

    /// <summary>Whether hanging up now would waste the call: the conversation has not come to its end.</summary>
    bool isInProgress;

    DataManager Life => game.DataManager;

    phoneDiaPanel(GameStage game, Npc npc, CallAnswer? answer)
    {
        this.game = game;
        this.npc = npc;
        this.answer = answer;
        isInProgress = answer != null;
        Width = Stage.Width;
        Height = Stage.Height;
        Touchable = true;
        CoversStage = true;

        var player = game.PlayerData;
        var light = Daylight.LightOf(player);
        Add(new RoomView(ContactRoom.Of(npc.id), game, light, Daylight.SeasonOf(player)));
        contact = AddChild(new PersonView(ContactAppearance.Of(npc.id), ContactScale).StandAt(ContactFeet.X, ContactFeet.Y));
        contact.Figure.Turn = ContactTurn;
        contact.Figure.Light = color => Art.ApplyLight(color, light, room: true);
        contact.Opacity = IsIncoming ? 1 : 0;
        contact.Play("phone");

        callingScreen = new CallingScreen(game, npc.id, game.Text(IsIncoming ? Txt.IncomingCall : Txt.Calling));
        chat = new CallChatView(game) { Visible = false, Chosen = React, Ended = OnCallEnded };
        hangUpButton = new Button(game.Text(PhoneTxt.HangUp))
        {
            Name = "call.hangUp",
            Kind = ButtonKind.Danger,
            Icon = "phone",
            Pressed = HangUp,
        }.Grow();
        phone = new PhoneSheet($"{player.hour}:{player.minute:00}", Life.GetContactNameById(npc.id), Theme.Good, OwnedPhone.ModelOf(Life))
        {
            callingScreen,
            chat,
            buttons,
        };
        phone.Closable = false;
        phone.FixedWidth = PhoneWidth;
        Add(phone.Dock(Alignment.Start, Alignment.Center).Margin(new Padding(PhoneMargin, 0, 0, 0)));
        buttons.WithChildren(IsIncoming ? IncomingButtons() : [hangUpButton]);
    }

    bool IsIncoming => answer == null;

    /// <summary>Shows a call that the player has made with <see cref="CallRules.Call"/>.</summary>
    public static phoneDiaPanel ShowOutgoing(GameStage game, Npc npc, CallAnswer answer, Action? closed = null) =>
        game.Popups.Open(new phoneDiaPanel(game, npc, answer), closed, darkness: 0);

    /// <summary>Rings with a contact who wants a loan back.</summary>
    public static phoneDiaPanel ShowIncoming(GameStage game, Npc npc) =>
        game.Popups.Open(new phoneDiaPanel(game, npc, answer: null), darkness: 0);

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        Opacity = 0;
        FadeTo(1, FadeSeconds);
        ringTone = game.Sound.Play(IsIncoming ? Sfx.PhoneRing : Sfx.CallOut, loop: true);
        callingScreen.Ring(IsIncoming);
        if (!IsIncoming) After(RingSeconds, callLogic);
    }

    protected override void OnExitStage() => ringTone?.Stop();

    protected override bool OnKey(KeyPress key)
    {
        if (key.Key != Key.Escape) return false;
        HangUp();
        return true;
    }

    /// <summary>Asks before it ends a call in progress, because a contact can be called only once a day.</summary>
    void HangUp()
    {
        if (!isInProgress)
        {
            HidePanel();
            return;
        }
        var loss = IsIncoming ? "" : string.Format(game.Text(Txt.NoSecondCall), Life.GetContactNameById(npc.id));
        new ConfirmDialog("phone", Theme.Bad, game.Text(Txt.HangUpNow), loss,
            new Button(game.Text(Txt.KeepTalking)) { Kind = ButtonKind.Secondary },
            new Button(game.Text(PhoneTxt.HangUp)) { Name = "call.hangUp.confirm", Kind = ButtonKind.Danger, Pressed = HidePanel }).Open(game);
    }

    void HidePanel() => game.Popups.Close(this);

    Button[] IncomingButtons() =>
    [
        new(game.Text(Txt.Decline)) { Name = "call.decline", Kind = ButtonKind.Danger, Grow = 1, Pressed = refuseAnswerLogic },
        new(game.Text(Txt.Answer)) { Name = "call.answer", Kind = ButtonKind.Good, IsDefaultFocus = true, Grow = 1, Pressed = StartDunning },
    ];

    void refuseAnswerLogic()
    {
        HidePanel();
        game.GlobalTip.showTips(game.Text(Txt.Declined), TipSeconds);
    }

    void StartDunning()
    {
        buttons.Clear();
        buttons.Add(hangUpButton);
        isInProgress = true;
        Connect();
        chat.Play(Life.Calls.StartDunning(npc));
    }

    /// <summary>Ends the ringing of the player's call.</summary>
    void callLogic()
    {
        if (answer == CallAnswer.NoAnswer)
        {
            OnCallEnded();
            ringTone?.Stop();
            var guess = game.TextInTurn(Txt.NoAnswer);
            callingScreen.Stop($"{guess}\n{game.Text(Txt.CallTomorrow)}");
            return;
        }
        Connect();
        contact.FadeTo(1, FadeSeconds);
        if (answer == CallAnswer.Chat) chat.Play(Life.Calls.StartChat(npc));
        else if (answer == CallAnswer.MoneyTalk) chat.Play(Life.Calls.startDad(npc), ChatButton(ButtonKind.Secondary));
        else chat.PlayGreeting(Life.Calls.GreetingOf(npc), SubjectMenu);
    }

    void Connect()
    {
        ringTone?.Stop();
        callingScreen.Remove();
        hangUpButton.Kind = ButtonKind.Secondary;
        chat.Visible = true;
    }

    /// <summary>The subjects that can come to something with this contact.</summary>
    Column SubjectMenu()
    {
        var menu = new Column(Gap.Tiny);
        if (Life.Calls.CanChat(npc)) AddSubject(ChatButton(ButtonKind.Main), DescribeChat());
        if (Life.Proposals.OnPhone(npc) is { } proposal)
        {
            AddSubject(
                RequestButton("call.invest", "plant", SharedTxt.Investments, Txt.AsksForProposal, Life.Calls.startIvest, ButtonKind.Secondary),
                string.Format(game.Text(Txt.HasProposal), Life.Proposals.PriceOf(proposal)));
        }
        if (Life.FriendLoans.LendsMoney(npc))
        {
            var refusal = Life.FriendLoans.RefusalOfBorrowing(npc);
            var kind = refusal == null ? ButtonKind.Secondary : ButtonKind.Locked;
            AddSubject(
                RequestButton("call.borrow", "coin", Txt.Borrow, Txt.AsksForLoan, Life.Calls.startBorrowMoney, kind),
                refusal == null ? DescribeLoan() : game.Text(refusal));
        }
        return menu;

        void AddSubject(Button button, string note)
        {
            menu.Add(button);
            menu.Add(new Label(note, TextStyle.Tiny, Theme.Soft).Centered());
        }
    }

    string DescribeChat() => Life.Calls.GainsOfChats(npc) is var (gain, chatsPerGain)
        ? string.Format(game.Text(Txt.ChatMayGain), gain, chatsPerGain)
        : game.Text(Txt.ChatForCompany);

    string DescribeLoan()
    {
        var terms = Life.FriendLoans.TermsOf(npc);
        return string.Format(game.Text(Txt.LoanTerms), terms.Principal, terms.ChancePercent);
    }

    Button ChatButton(ButtonKind kind) => new(game.Text(Txt.Chat))
    {
        Name = "call.chat",
        Kind = kind,
        Icon = "chat",
        Pressed = () => chat.Play(Life.Calls.StartChat(npc)),
    };

    Button RequestButton(string name, string icon, int captionId, int requestId, Func<Npc, CallPlayer> start, ButtonKind kind) =>
        new(game.Text(captionId))
        {
            Name = name,
            Kind = kind,
            Icon = icon,
            Pressed = () => chat.PlayAfter(game.Text(requestId), start(npc)),
        };

    void React(CallOutcome outcome)
    {
        if (outcome.Closeness > 0) contact.Burst(ParticleStyle.Hearts, outcome.NewHeart ? 24 : 8);
        if (outcome.Loan is LoanOutcome.Granted or LoanOutcome.Repaid) phone.Burst(ParticleStyle.Coins);
        if (outcome.Bought != null) contact.Burst(ParticleStyle.Confetti);
    }

    void OnCallEnded()
    {
        isInProgress = false;
        hangUpButton.Kind = ButtonKind.Main;
    }

    static class Txt
    {
        public const int Calling = 11460;
        public const int IncomingCall = 11461;
        public const int Answer = 11462;
        public const int Decline = 11463;
        public const int Declined = 15161;
        public const int Chat = 18026;
        public const int Borrow = 18330;
        public const int CallTomorrow = 742231;
        public const int ChatMayGain = 742232;
        public const int ChatForCompany = 742233;

        /// <summary>{0} is the price.</summary>
        public const int HasProposal = 742234;

        public const int LoanTerms = 742236;
        public const int AsksForProposal = 742237;
        public const int AsksForLoan = 742238;
        public const int HangUpNow = 744361;
        public const int NoSecondCall = 744362;
        public const int KeepTalking = 744363;
        public static readonly int[] NoAnswer = [15162, 742240, 742241, 742242, 742243, 742244];
    }
}
