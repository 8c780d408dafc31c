namespace LanternStreet.Core.Social;

/// <summary>
/// Plays a tree of call records (the table CallDia) line by line, and applies the options that the player chooses. Only
/// <see cref="Choose"/> changes the life, so a conversation can be dropped at any point.
/// </summary>
public sealed class CallPlayer
{
    /// <summary>The <see cref="CallDiaText.npcId"/> that stands for the contact at the other end.</summary>
    const int OtherEnd = -2;

    readonly DataManager life;
    readonly int? proposalIndex;
    readonly Queue<CallDiaText> contentList = [];

    /// <summary>The current record; null after the last one.</summary>
    CallDia? callDia;

    public CallChannel Channel { get; }

    /// <summary>The contact at the other end.</summary>
    public Npc npc { get; }

    public bool HasLines => contentList.Count > 0;

    /// <summary>The answers that the player must choose from now. Empty while lines are left, and at the end.</summary>
    public IReadOnlyList<CallOption> Options => !HasLines && callDia is { options: [not 0, ..] } record
        ? [.. record.options.Select((_, index) => OptionOf(record, index))]
        : [];

    /// <param name="life">The life.</param>
    /// <param name="channel">Where the conversation takes place.</param>
    /// <param name="npc">The contact at the other end.</param>
    /// <param name="callId">The first record. Without such a record the conversation is over at once.</param>
    /// <param name="proposalIndex">Which of the contact's proposals this is, if it is one.</param>
    public CallPlayer(DataManager life, CallChannel channel, Npc npc, int callId, int? proposalIndex = null)
    {
        this.life = life;
        this.npc = npc;
        this.proposalIndex = proposalIndex;
        Channel = channel;
        GoTo(callId);
    }

    /// <summary>Takes the next line. Call it only while <see cref="HasLines"/> is true.</summary>
    public CallLine NextLine()
    {
        var line = contentList.Dequeue();
        if (line.npcId == CallLine.Narrator && Channel == CallChannel.Phone) GoTo(0);
        else if (!HasLines && callDia is { options: [] or [0, ..] }) GoTo(callDia.nextID.FirstOrDefault());
        return new CallLine(line.npcId == OtherEnd ? npc.id : line.npcId, GetDiaContent(line));
    }

    /// <summary>Why an option cannot be chosen, or null.</summary>
    public Refusal? RefusalOfOption(int index) => Options[index] switch
    {
        { Purchase: { } invest } when life.checkMyInvest(invest.id) => Refusal.Of(Txt.AlreadyInvested),
        { Purchase: { } invest } when !CanPay(invest) => Refusal.Of(Txt.CannotAfford),
        { Loan: LoanOutcome.Granted } => life.FriendLoans.RefusalOfBorrowing(npc),
        { Loan: LoanOutcome.Repaid } => life.FriendLoans.RefusalOfRepayment(npc),
        _ => null,
    };

    /// <summary>Applies an option and moves to the record that follows it. Returns null if the option is refused.</summary>
    public CallOutcome? Choose(int index)
    {
        var options = Options;
        if (index >= options.Count || RefusalOfOption(index) != null) return null;
        var option = options[index];
        var record = callDia!;
        // Whoever cannot pay and declines gets an answer of its own.
        var lacksMoney = options.Any(other => other.Purchase is { } offered && !CanPay(offered));
        var heartsBefore = npc.Level;
        var missing = life.Closeness.MissingForHeart(npc);
        if (option.Purchase is { } invest) life.Proposals.Buy(npc, invest, proposalIndex);
        if (option.Closeness != 0) life.addNpcClose(npc, Math.Max(option.Closeness, -npc.close));
        life.FriendLoans.Apply(npc, option.Loan);
        GoTo(lacksMoney ? record.noMoneyID : record.nextID.ElementAtOrDefault(index));
        var isNewHeart = npc.Level > heartsBefore;
        return new CallOutcome(isNewHeart ? missing : option.Closeness, isNewHeart, option.Loan, option.Purchase);
    }

    bool CanPay(Invest invest) => life.PlayerData.money >= invest.costMoney;

    CallOption OptionOf(CallDia record, int index)
    {
        var purchase = index == 0 ? life.GameData.AllInvests.Find(record.investID) : null;
        if (Channel != CallChannel.Phone) return new CallOption(record.options[index], 0, LoanOutcome.None, purchase);

        var closeness = npc.Level < ClosenessRules.MaxHearts ? record.changClose.ElementAtOrDefault(index) : 0;
        var next = life.GameData.AllCallDias.Find(record.nextID.ElementAtOrDefault(index));
        return new CallOption(record.options[index], closeness, (LoanOutcome)(next?.loanSuccess ?? 0), purchase);
    }

    void GoTo(int callId)
    {
        callDia = life.GameData.AllCallDias.Find(callId);
        contentList.Clear();
        foreach (var lineId in callDia?.diaId ?? [])
        {
            if (life.GameData.AllCallDiaTexts.Find(lineId) is { } line) contentList.Enqueue(line);
        }
    }

    string GetDiaContent(CallDiaText line) => life.GameData.Pick(line.content, line.content_cht, line.content_eng);

    static class Txt
    {
        public const int CannotAfford = 15063;
        public const int AlreadyInvested = 740500;
    }
}
