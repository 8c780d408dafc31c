namespace LanternStreet.Core.Ids;

/// <summary>Rows of the table Letter that code names.</summary>
public static class LetterId
{
    public const int ToParents = 1;
    public const int ToOldFriend = 2;
    public const int AboutNewPhone = 11;
    public const int LoanReminder = 13;
    public const int FromEstateAgent = 14;
    public const int FromRichParents = 15;
}
