namespace LanternStreet.Core.Social;

/// <summary>Loans from contacts, who call every few days to ask for their money.</summary>
public sealed class FriendLoanRules(DataManager life)
{
    const int DaysBetweenCalls = 7;

    /// <summary>The <see cref="Contact.type"/> of the contacts who never ask for their money.</summary>
    const int NeverAsks = 2;

    PlayerData Player => life.PlayerData;

    /// <summary>Adds a day to every open loan, and ends yesterday's calls.</summary>
    internal void CountDay()
    {
        foreach (var npc in Player.npcs)
        {
            if (npc.loanStatus == FriendLoanStatus.None) continue;
            npc.loanStatus = FriendLoanStatus.Owed;
            npc.loanDays++;
        }
    }

    /// <summary>Starts the calls that are due today. A player who is busy at home misses them.</summary>
    internal void AskForRepayment()
    {
        var callers = Player.npcs.FindAll(IsCallDue);
        foreach (var npc in callers) npc.loanStatus = FriendLoanStatus.CallDue;
        if (callers.Count == 0 || (life.IsAtHome && life.Shell.PlayerIsBusy)) return;
        life.Shell.ShowPhonePanel(callers);
    }

    bool IsCallDue(Npc npc) =>
        npc.loanStatus == FriendLoanStatus.Owed
        && npc.loanDays % DaysBetweenCalls == 0
        && life.GetContactById(npc.id)?.type != NeverAsks;
}
