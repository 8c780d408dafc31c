namespace LanternStreet.Core.Ids;

/// <summary>Rows of the table BaseEventControl that code names.</summary>
public static class BaseEventControlId
{
    public const int Listing = 54001;
    public const int KnocksForSale = 142700;

    // The rows between these two are the landlady's visits.
    public const int HomeRent = 200001;
    public const int Eviction = 200005;

    public static bool IsFromLandlady(int id) => id is >= HomeRent and <= Eviction;
}
