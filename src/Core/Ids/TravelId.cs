namespace LanternStreet.Core.Ids;

/// <summary>Rows of the table Travel.</summary>
public static class TravelId
{
    public const int MirrorLake = 1;
    public const int BambooSea = 2;
    public const int MistIsland = 3;
    public const int SnowSprings = 4;
    public const int CloudLine = 5;
}
