namespace LanternStreet.Core.Ids;

/// <summary>Rows of the table CallDia that code names.</summary>
public static class CallId
{
    public const int Dunning = 8;
    public const int LoanRefused = 100;
    public const int MonkeysMessage = 1001;
    public const int NoProposal = 300001;
}
