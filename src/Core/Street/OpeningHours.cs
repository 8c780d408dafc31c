namespace LanternStreet.Core.Street;

/// <summary>Decides whether a building is open at the player's time of day.</summary>
public static class OpeningHours
{
    const int MinutesPerDay = 24 * 60;

    /// <summary>The buildings that the tutorial sends the player to, each with the last step that needs it.</summary>
    static readonly (int PlaceId, FirstDayStep LastStep)[] TutorialBuildings =
    [
        (PlaceId.EstateAgent, FirstDayStep.FindRoom),
        (PlaceId.Shop, FirstDayStep.PostAndPaper),
        (PlaceId.JobMarket, FirstDayStep.LeaveMarket),
    ];

    /// <summary>
    /// The buildings in which nothing can begin any more in the minute in which they close. Nobody rides there for that minute. In
    /// the others the player can still buy, sell, register or visit the host.
    /// </summary>
    static readonly int[] PunctualPlaces =
        [PlaceId.NetCafe, PlaceId.NightStall, PlaceId.OnlineShop, PlaceId.GameCompany, PlaceId.BoxingRing];

    /// <summary>Whether a building is open. One that the tutorial still needs is open at any hour.</summary>
    public static bool IsOpen(Sence place, PlayerData player) => GetWaitTime(place, player) == 0;

    /// <summary>
    /// The minutes that a player would wait at a building's door after a way of <paramref name="travelMinutes"/>. It is 0 if the
    /// building is open then.
    /// </summary>
    public static int GetWaitTime(Sence place, PlayerData player, int travelMinutes = 0)
    {
        var arrival = (player.hour * 60 + player.minute + travelMinutes) % MinutesPerDay;
        var isInVain = travelMinutes > 0 && PunctualPlaces.Contains(place.id) && !IsOpenAt((arrival + 1) % MinutesPerDay);
        var isOpen = IsOpenAt(arrival) && !isInVain;
        if (isOpen || IsNeededByTutorial(place.id, player.gameStatus)) return 0;
        var opensAt = place.senceStartTime / 100 * 60 + place.senceStartTime % 100;
        return (opensAt - arrival + MinutesPerDay) % MinutesPerDay;

        bool IsOpenAt(int minute) => place.IsOpenAt(minute / 60 * 100 + minute % 60);
    }

    static bool IsNeededByTutorial(int placeId, FirstDayStep step) =>
        step != FirstDayStep.Over && TutorialBuildings.Any(building => building.PlaceId == placeId && step <= building.LastStep);
}
