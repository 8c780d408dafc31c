namespace LanternStreet.Core.Social;

/// <summary>An investment that a contact proposes.</summary>
/// <param name="Index">0 for the contact's first proposal, 1 for the second.</param>
/// <param name="CallId">The first record of its conversation.</param>
public readonly record struct Proposal(int Index, int CallId);

/// <summary>The investments that contacts propose: the first at three hearts, the second at four. Each is bought once.</summary>
public sealed class ProposalRules(DataManager life)
{
    public const int HeartsForFirst = 3;

    /// <summary>The proposal that a contact makes in person. It is made only at its exact number of hearts.</summary>
    public Proposal? InPerson(Npc npc) =>
        NpcActionRules.HasTurnedAway(npc) ? null : OpenProposal(npc, npc.Level - HeartsForFirst);

    /// <summary>The proposal that a contact makes when asked on the phone. The second follows when the first is bought.</summary>
    public Proposal? OnPhone(Npc npc)
    {
        var index = npc.invest1 ? 1 : 0;
        return npc.Level >= HeartsForFirst + index ? OpenProposal(npc, index) : null;
    }

    /// <summary>The proposal that the contact's next heart opens, or null.</summary>
    public Proposal? OfNextHeart(Npc npc) => OpenProposal(npc, npc.Level + 1 - HeartsForFirst);

    /// <summary>The price of the investment that a proposal offers.</summary>
    public int PriceOf(Proposal proposal) =>
        life.GameData.AllInvests.Find(life.GameData.AllCallDias.Find(proposal.CallId)?.investID ?? 0)?.costMoney ?? 0;

    /// <summary>Starts the conversation about the proposal of <see cref="InPerson"/>; null if there is none.</summary>
    public CallPlayer? startInvestDia(Npc npc) => InPerson(npc) is { } proposal
        ? new CallPlayer(life, CallChannel.FaceToFace, npc, proposal.CallId, proposal.Index)
        : null;

    /// <summary>Buys an investment with cash, and closes the proposal.</summary>
    internal void Buy(Npc npc, Invest invest, int? proposalIndex)
    {
        if (proposalIndex == 0) npc.invest1 = true;
        if (proposalIndex == 1) npc.invest2 = true;
        life.AddInvest(invest.id, 0);
        life.Pay(invest.costMoney, Booking.Investment);
    }

    Proposal? OpenProposal(Npc npc, int index)
    {
        var callId = life.GetContactById(npc.id)?.investDiaId.ElementAtOrDefault(index) ?? 0;
        var isBought = index == 0 ? npc.invest1 : npc.invest2;
        return callId == 0 || isBought ? null : new Proposal(index, callId);
    }
}
