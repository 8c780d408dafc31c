namespace LanternStreet.Core.Ids;

/// <summary>Rows of the table Sences: the buildings of the street, and the scenes that fill the screen.</summary>
public static class PlaceId
{
    // Buildings.
    public const int Home = 1;
    public const int JobMarket = 2;
    public const int Hospital = 3;
    public const int TravelClub = 4;
    public const int Library = 5;
    public const int Shop = 6;
    public const int College = 7;
    public const int NetCafe = 8;
    public const int Cinema = 9;
    public const int Gym = 10;
    public const int Bar = 11;
    public const int EstateAgent = 12;
    public const int Bank = 14;
    public const int OfficeTower = 16;
    public const int Cafe = 18;

    // Scenes.
    public const int Street = 17;
    public const int NightStall = 19;
    public const int OnlineShop = 20;
    public const int GameCompany = 21;
    public const int Title = 22;
    public const int FateWheel = 23;
    public const int ExamHall = 24;

    /// <summary>It lies behind the travel club, and has its own hours.</summary>
    public const int BoxingRing = 30;

    /// <summary>The building through which a place is entered.</summary>
    public static int BuildingOf(int placeId) => placeId == BoxingRing ? TravelClub : placeId;
}
