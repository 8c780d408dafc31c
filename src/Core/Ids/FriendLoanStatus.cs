namespace LanternStreet.Core.Ids;

/// <summary>The state of a loan from a contact: values of <c>Npc.loanStatus</c>.</summary>
public static class FriendLoanStatus
{
    public const int None = 0;
    public const int Owed = 1;

    /// <summary>The contact calls today to ask for the money.</summary>
    public const int CallDue = 2;
}
