namespace LanternStreet.Core.Ids;

/// <summary>Rows of the table BaseEventControl that code names. The rows between these two are the landlady's visits.</summary>
public static class BaseEventControlId
{
    public const int HomeRent = 200001;
    public const int Eviction = 200005;
}
