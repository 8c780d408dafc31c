namespace LanternStreet.Core.Social;

/// <summary>Who is listed in the contacts book.</summary>
public sealed class ContactBookRules(DataManager life)
{
    PlayerData Player => life.PlayerData;

    /// <summary>
    /// The player's parents, then a spouse and partners, then everybody else whom the player has met and who still speaks to the
    /// player.
    /// </summary>
    public IReadOnlyList<Npc> Listed
    {
        get
        {
            var parentType = Player.mode == Mode.富人 ? ContactType.RichParent : ContactType.OrdinaryParent;
            var parents = Player.npcs.Where(npc => TypeOf(npc) == parentType);

            // A former partner stays listed while a loan is open, so that it can be repaid.
            var friends = Player.npcs.Where(npc => npc.sayHello && !IsParent(npc))
                .Where(npc => !npc.inBlackList || npc.loanStatus != FriendLoanStatus.None)
                .OrderByDescending(npc => npc.gfState == RomanceState.Married)
                .ThenByDescending(npc => npc.gfState == RomanceState.Together);
            return [.. parents, .. friends];
        }
    }

    public bool IsParent(Npc npc) => TypeOf(npc) is ContactType.OrdinaryParent or ContactType.RichParent;

    /// <summary>Whether all hearts are shown full from the start: for the parents and the childhood friend.</summary>
    public bool IsAlwaysClose(Npc npc) => IsParent(npc) || npc.id == ContactId.Hopper;

    /// <summary>The amount that a contact has pledged to the player's company, or 0.</summary>
    public int OpenPledgeOf(Npc npc) => npc.toRaise == PledgeState.Invests ? life.Fundraising.PledgeOf(npc) : 0;

    /// <summary>The percentage of the company that a contact's pledge buys.</summary>
    public int PledgedShareOf(Npc npc) => npc.Shares > 0 ? npc.Shares : life.Fundraising.SharePercentOf(npc);

    /// <summary>The contact's <see cref="ContactType"/>.</summary>
    internal int? TypeOf(Npc npc) => life.GetContactById(npc.id)?.type;
}
