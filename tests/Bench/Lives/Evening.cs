using LanternStreet.Tests.Bench.Lives.Feature;

namespace LanternStreet.Tests.Bench.Lives;

/// <summary>What is still possible after work.</summary>
static class Evening
{
    /// <summary>How many good things the role has the hours, the energy and the money for. There is at least one.</summary>
    public static int Choices(DataManager life)
    {
        var services = life.GameData.AllServices
            .Where(row => row.serviceType is StreetTrips.Cinema or StreetTrips.Gym or StreetTrips.Cafe);
        var venues = services.Where(row => VenueVisits.CanServe(life, row)).Select(row => row.serviceType).Distinct().Count();
        var reading = StreetTrips.IsOpen(life, StreetTrips.Library, 1) && School.CanRead(life, life.GameData.AllBooks[0]);
        var friends = life.PlayerData.energy > 5 && life.PlayerData.hour < 22;
        return venues + (reading ? 1 : 0) + (friends ? 1 : 0) + (Tasks.CanDoOne(life) ? 1 : 0);
    }
}
