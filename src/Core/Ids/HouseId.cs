namespace LanternStreet.Core.Ids;

/// <summary>Rows of the table House that code names.</summary>
public static class HouseId
{
    public const int BoxRoom = 1;
    public const int RoomWithYard = 2;
    public const int RiverRooms = 3;
    public const int RooftopGarden = 4;
    public const int Lighthouse = 5;
}
