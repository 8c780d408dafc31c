using LanternStreet.Tests.Bench.Lives.Actions;

namespace LanternStreet.Tests.Bench.Lives;

/// <summary>What is still possible after work.</summary>
static class EveningOptions
{
    /// <summary>The number of activities that the player has the time, energy and money for.</summary>
    public static int Count(DataManager life)
    {
        var services = life.GameData.AllServices;
        var venues = services.Where(row => VenueActions.CanServe(life, row)).Select(row => row.serviceType).Distinct().Count();
        var reading = TripActions.CanArriveInTime(life, PlaceId.Library, 1)
            && StudyActions.CanRead(life, life.GameData.AllBooks[0]);
        var friends = life.PlayerData.energy > 5 && life.PlayerData.hour < 22;
        return venues + (reading ? 1 : 0) + (friends ? 1 : 0) + (TaskActions.CanDoWeekTask(life) ? 1 : 0);
    }
}
