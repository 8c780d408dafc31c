namespace LanternStreet.Tests.Bench.Lives.Actions;

/// <summary>Travel between buildings.</summary>
static class TripActions
{
    const int MinutesOnTheWay = 30;
    const int Midnight = 2400;

    /// <summary>Whether the player can ride there and stay this many hours before it closes.</summary>
    public static bool CanArriveInTime(DataManager life, int place, int hours = 0)
    {
        if (!life.Trips.HasEnergyToRide || life.GameData.AllSences.Find(place) is not { } row) return false;
        var arrival = life.PlayerData.hour * 100 + life.PlayerData.minute + MinutesOnTheWay;
        // The simulated players do not stay out after midnight.
        var closing = row.senceEndTime < row.senceStartTime ? Midnight : row.senceEndTime;
        return arrival >= row.senceStartTime && arrival + hours * 100 <= closing;
    }

    /// <summary>Rides there, unless the player cannot arrive in time.</summary>
    public static bool TryGoTo(DataManager life, int place)
    {
        if (!CanArriveInTime(life, place)) return false;
        GoTo(life, place);
        return true;
    }

    public static bool CanPayFare(DataManager life) =>
        life.PlayerData.money >= TripRules.RidePrice || life.PlayerData.Diamonds > 0;

    /// <summary>Rides there, for a diamond if cash is short. Every building but the home counts as the street.</summary>
    public static void GoTo(DataManager life, int place)
    {
        life.senceNow = life.GameData.AllSences.Find(PlaceId.Street)!;
        if (life.PlayerData.money >= TripRules.RidePrice) life.Trips.Ride();
        else life.Trips.RideForDiamond();
        if (place == PlaceId.Home) life.senceNow = life.GameData.AllSences.Find(PlaceId.Home)!;
    }
}
