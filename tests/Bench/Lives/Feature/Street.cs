using LanternStreet.Core.Rules;

namespace LanternStreet.Tests.Bench.Lives.Feature;

/// <summary>The way from one door to the next.</summary>
static class Street
{
    public const int Home = 1, Library = 5, College = 7, Cinema = 9, Gym = 10, Cafe = 18;

    const int Fare = 2, MinutesOnTheWay = 30;

    /// <summary>Whether the role can get there and has so many hours before the place closes.</summary>
    public static bool IsOpen(DataManager life, int place, int hours = 0)
    {
        if (life.PlayerData.energy <= 1 || life.GameData.AllSences.Find(place) is not { } row) return false;
        var arrival = life.PlayerData.hour * 100 + life.PlayerData.minute + MinutesOnTheWay;
        return arrival >= row.senceStartTime && arrival + hours * 100 <= row.senceEndTime;
    }

    public static bool CanPayFare(DataManager life) => life.PlayerData is { money: >= Fare } or { Diamonds: > 0 };

    /// <summary>Two coins, or a diamond from an empty purse.</summary>
    public static void PayFare(DataManager life)
    {
        if (life.PlayerData.money >= Fare) life.ChangePlayerPro(-Fare);
        else life.changeDiamonds(-1);
    }

    public static void GoTo(DataManager life, int place)
    {
        PayFare(life);
        life.ChangePlayerPro(0, 0, energy: -1);
        life.ChangeDate(0, 0, 0, 0, MinutesOnTheWay);
        life.senceNow = life.GameData.AllSences.Find(place)!;
    }
}
