using LanternStreet.Game.Shell.Venues;

namespace LanternStreet.Game.Street.Map;

/// <summary>Leads the player to a building from any scene.</summary>
public static class MapNavigation
{
    /// <summary>
    /// Visits a building. The player first leaves the building or the scene that is open; a closed building is announced before
    /// that.
    /// </summary>
    /// <param name="game">The stage.</param>
    /// <param name="placeId">The building.</param>
    /// <param name="waits">Whether the player waits at the door without being asked. The button must then show what that costs.</param>
    public static void GoTo(GameStage game, int placeId, bool waits = false)
    {
        var trips = game.DataManager.Trips;
        if (game.DataManager.senceNow.id == PlaceId.Street) GoFromStreet(game, placeId, waits);
        else if (trips.IsTooLateToGoOut) SetOut(waits);
        else new SenceBtn(game, placeId, _ => { }) { HasAgreedToWait = waits }.AskBeforeGoingOut(SetOut);

        void SetOut(bool hasAgreedToWait)
        {
            if (MapScene.GoOut(game, resume: () => SetOut(hasAgreedToWait))) trips.SetDestination(placeId, hasAgreedToWait);
        }
    }

    /// <summary>What <see cref="GoTo"/> will charge. Every button that calls it shows this.</summary>
    public static TripCost CostOf(GameStage game, int placeId) =>
        OpenVenue(game)?.Sence.id == placeId ? default : game.DataManager.Trips.CostOfHeadingFor(placeId);

    static VenuePanel? OpenVenue(GameStage game) => game.Popups.Subtree().OfType<VenuePanel>().LastOrDefault();

    /// <summary>Leaves the open building, unless it is the destination or does not let the player go yet.</summary>
    static void GoFromStreet(GameStage game, int placeId, bool waits)
    {
        while (OpenVenue(game) is { } venue)
        {
            if (venue.Sence.id == placeId) return;
            venue.Close();
            if (venue.OnStage) return;
        }
        game.DataManager.Trips.SetDestination(placeId, waits);
    }
}
