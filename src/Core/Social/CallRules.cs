namespace LanternStreet.Core.Social;

/// <summary>How a call that the player has made goes on.</summary>
public enum CallAnswer
{
    NoAnswer,

    /// <summary>The contact says hello, and the player chooses a subject.</summary>
    Greeting,

    /// <summary>A parent begins to chat at once.</summary>
    Chat,

    /// <summary>The rich father begins to talk about money at once.</summary>
    MoneyTalk,
}

/// <summary>Who can be called, and which conversation a call plays. A call costs neither time nor money.</summary>
public sealed class CallRules(DataManager life)
{
    public const int HeartsToCall = 2;

    /// <summary>One call in this many is not answered.</summary>
    public const int CallsPerMissedCall = 4;

    // Values of CallDia.type.
    const int ChatRecord = 1;
    const int MoneyRecord = 2;

    // The positions of the father's money records in the table.
    const int AsksForAccount = 0;
    const int OffersLoan = 1;
    const int AsksForRepayment = 2;

    // The targets of guided tasks that mean the father or the mother of either family.
    public const int AnyFather = -2;
    public const int AnyMother = -1;

    public static readonly Refusal NoPhone = Refusal.Of(Txt.NoPhone);

    static readonly int[] PhonesBestFirst = [GoodsId.SliderPhone, GoodsId.ClamPhone, GoodsId.BrickPhone];

    /// <summary>The best phone that the player owns. A player without one is called on the simplest model.</summary>
    public int PhoneGoodsId => PhonesBestFirst.FirstOrDefault(life.checkProp2, GoodsId.BrickPhone);

    /// <summary><see cref="NoPhone"/> with the price of the simplest model, or null if the player has a phone.</summary>
    Refusal? RefusalWithoutPhone() =>
        life.checkPhone() ? null : NoPhone.With(life.GetGoodsDataById(GoodsId.BrickPhone)?.costDiamonds ?? 0);

    /// <summary>Why a contact cannot be called now, or null.</summary>
    public Refusal? RefusalOfCall(Npc npc)
    {
        if (npc.called) return Refusal.Of(Txt.CalledToday);
        if (npc.inBlackList) return Refusal.Of(Txt.HasTurnedAway);
        // The phone comes last: nobody should pay for one to learn that this contact has no number.
        return RefusalWithPhone(npc) ?? RefusalWithoutPhone();
    }

    /// <summary>Why a player with a phone cannot call a contact, or null.</summary>
    Refusal? RefusalWithPhone(Npc npc) => life.ContactBook.TypeOf(npc) switch
    {
        ContactType.RichParent => null,
        ContactType.OrdinaryParent => RefusalOfCallHome(),
        _ when npc.id == ContactId.Hopper => npc.sayHello ? null : Refusal.Of(Txt.NotCloseEnough),
        _ when npc.Level >= HeartsToCall => null,
        _ => Refusal.Of(life.NpcActions.CanBefriend(npc.id) ? Txt.NotCloseEnough : Txt.NoNumber),
    };

    /// <summary>What is missing for the call that a guided task asks for, or null.</summary>
    internal Refusal? RefusalOfTask(TaskFollow task)
    {
        if (RefusalWithoutPhone() is { } noPhone) return noPhone;
        return task.actionPara1 is AnyFather or AnyMother && ParentsSendNumber ? RefusalOfCallHome() : null;
    }

    /// <summary>Makes today's call to a contact. Returns null if <see cref="RefusalOfCall"/> forbids it.</summary>
    public CallAnswer? Call(Npc npc)
    {
        if (RefusalOfCall(npc) != null) return null;
        npc.called = true;
        life.DoneMyTaskFollow_Repeat(TaskId.Guided.Call, GuidedTargetOf(npc));

        if (life.Random.Next(CallsPerMissedCall) == 0)
        {
            life.AutoSave();
            return CallAnswer.NoAnswer;
        }
        if (npc.id == ContactId.Father) return CallAnswer.MoneyTalk;
        return life.ContactBook.IsParent(npc) ? CallAnswer.Chat : CallAnswer.Greeting;
    }

    public bool CanChat(Npc npc) =>
        life.ContactBook.TypeOf(npc) != ContactType.StoryFriend && RecordIdsOf(npc, ChatRecord).Length > 0;

    /// <summary>
    /// The most closeness that a chat with a contact brings, and how many chats there are for each that brings any. Only a chat in
    /// which the player answers does. Null if none can.
    /// </summary>
    public (int Gain, int ChatsPerGain)? GainsOfChats(Npc npc)
    {
        if (npc.Level >= ClosenessRules.MaxHearts) return null;
        var gains = RecordsOf(npc, ChatRecord).Select(row => row.changClose.DefaultIfEmpty().Max()).ToArray();
        var gainful = gains.Count(gain => gain > 0);
        return gainful == 0 ? null : (gains.Max(), gains.Length / gainful);
    }

    /// <summary>The three lines that open a call. With 15 of each, none returns within two weeks.</summary>
    public CallLine[] GreetingOf(Npc npc)
    {
        return [new(npc.id, Pick(Txt.Hello)), new(CallLine.Player, Pick(Txt.ItsMe)), new(npc.id, Pick(Txt.GoodTime))];

        string Pick(int[] texts) => string.Format(life.GetCommonContentOfDay(texts, npc.id), life.GetContactNameById(npc.id));
    }

    /// <summary>Starts one of a contact's chats. They take turns.</summary>
    public CallPlayer StartChat(Npc npc)
    {
        var chats = RecordIdsOf(npc, ChatRecord);
        return OnPhone(npc, chats.Length == 0 ? 0 : life.Random.DrawInTurn(chats, npc.playedScenes));
    }

    /// <summary>Starts the rich father's talk about money.</summary>
    public CallPlayer startDad(Npc npc)
    {
        var position = npc.loanStatus != FriendLoanStatus.None ? AsksForRepayment
            : life.PlayerData.getBankAccount ? OffersLoan
            : AsksForAccount;
        return OnPhone(npc, RecordIdsOf(npc, MoneyRecord).ElementAtOrDefault(position));
    }

    /// <summary>Asks a contact for a loan. Whether one is offered is random.</summary>
    public CallPlayer startBorrowMoney(Npc npc)
    {
        var agrees = life.Random.Next(100) < life.FriendLoans.TermsOf(npc).ChancePercent;
        if (!agrees) life.AutoSave();
        return OnPhone(npc, agrees && RecordIdsOf(npc, MoneyRecord) is [var offer, ..] ? offer : CallId.LoanRefused);
    }

    /// <summary>Asks a contact for something to invest in.</summary>
    public CallPlayer startIvest(Npc npc) => life.Proposals.OnPhone(npc) is { } proposal
        ? new CallPlayer(life, CallChannel.Phone, npc, proposal.CallId, proposal.Index)
        : OnPhone(npc, CallId.NoProposal);

    /// <summary>Answers the call of a contact who wants a loan back.</summary>
    public CallPlayer StartDunning(Npc npc) => OnPhone(npc, CallId.Dunning);

    /// <summary>Whether the parents answer a new phone with their number. Rich ones can be called at once.</summary>
    public bool ParentsSendNumber => life.PlayerData.mode != Mode.富人;

    /// <summary>The parents answer a new phone with a letter, which holds their number. It is known once the letter is read.</summary>
    Refusal? RefusalOfCallHome()
    {
        if (life.PlayerData.getLetters.Find(letter => letter.id == LetterId.AboutNewPhone) is not { } letter) return null;
        return LetterRules.HasArrived(letter) ? Refusal.Of(Txt.ReadLetterFirst) : Refusal.Of(Txt.LetterIsComing).With(letter.arriveDay);
    }

    CallPlayer OnPhone(Npc npc, int callId) => new(life, CallChannel.Phone, npc, callId);

    int[] RecordIdsOf(Npc npc, int type) => [.. RecordsOf(npc, type).Select(row => row.id)];

    IEnumerable<CallDia> RecordsOf(Npc npc, int type) =>
        life.GameData.AllCallDias.Where(row => row.npcId == npc.id && row.type == type);

    static int GuidedTargetOf(Npc npc) => npc.id switch
    {
        ContactId.Dad or ContactId.Father => AnyFather,
        ContactId.Mum or ContactId.Mother => AnyMother,
        _ => npc.id,
    };

    static class Txt
    {
        public const int CalledToday = 15164;
        public const int ReadLetterFirst = 15165;
        public const int NotCloseEnough = 15166;
        public const int NoPhone = 15167;
        public const int NoNumber = 740501;
        public const int HasTurnedAway = 744351;
        public const int LetterIsComing = 744352;

        // Lines with the same position answer each other.
        public static readonly int[] Hello = [11464, .. new TextRange(744337, 13).Ids, 744391];
        public static readonly int[] ItsMe = [11465, .. new TextRange(744364, 13).Ids, 744392];
        public static readonly int[] GoodTime = [11466, .. new TextRange(744377, 14).Ids];
    }
}
