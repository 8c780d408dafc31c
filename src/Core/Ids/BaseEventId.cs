namespace LanternStreet.Core.Ids;

/// <summary>Rows of the table BaseEvent that code names.</summary>
public static class BaseEventId
{
    public const int YearlyTax = 50003;
}
