namespace LanternStreet.Tests.Bench.Lives.Feature;

/// <summary>The way from one door to the next.</summary>
static class StreetTrips
{
    public const int Home = 1;
    public const int Library = 5;
    public const int Shop = 6;
    public const int College = 7;
    public const int Cinema = 9;
    public const int Gym = 10;
    public const int Cafe = 18;

    const int Outside = 17;
    const int MinutesOnTheWay = 30;

    /// <summary>Whether the role can get there and has so many hours before the place closes.</summary>
    public static bool IsOpen(DataManager life, int place, int hours = 0)
    {
        if (life.PlayerData.energy <= TripRules.RideEnergy || life.GameData.AllSences.Find(place) is not { } row) return false;
        var arrival = life.PlayerData.hour * 100 + life.PlayerData.minute + MinutesOnTheWay;
        return arrival >= row.senceStartTime && arrival + hours * 100 <= row.senceEndTime;
    }

    public static bool CanPayFare(DataManager life) => life.PlayerData is { money: >= TripRules.RidePrice } or { Diamonds: > 0 };

    /// <summary>Rides there, for a diamond if the purse is empty. Inside a building one is still on the street, but not at home.</summary>
    public static void GoTo(DataManager life, int place)
    {
        life.senceNow = life.GameData.AllSences.Find(Outside)!;
        if (life.PlayerData.money >= TripRules.RidePrice) life.Trips.Ride();
        else life.Trips.RideForDiamond();
        if (place == Home) life.senceNow = life.GameData.AllSences.Find(Home)!;
    }
}
