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

    /// <summary>Whether a building is open. One that the tutorial still needs is open at any hour.</summary>
    public static bool IsOpen(Sence place, PlayerData player) =>
        IsNeededByTutorial(place.id, player.gameStatus) || place.IsOpenAt(player.hour * 100 + player.minute);

    /// <summary>The minutes until a closed building opens.</summary>
    public static int GetWaitTime(Sence place, PlayerData player)
    {
        var opensAt = place.senceStartTime / 100 * 60 + place.senceStartTime % 100;
        var now = player.hour * 60 + player.minute;
        return (opensAt - now + MinutesPerDay) % MinutesPerDay;
    }

    static bool IsNeededByTutorial(int placeId, FirstDayStep step) =>
        step != FirstDayStep.Over && TutorialBuildings.Any(building => building.PlaceId == placeId && step <= building.LastStep);
}
