using LanternStreet.Game.Shell.Venues;

namespace LanternStreet.Game.Street.Map;

/// <summary>Leads the player to a building from any scene.</summary>
public static class MapNavigation
{
    /// <summary>
    /// Visits a building, and waits at its door if it opens soon. The player first leaves the building or the scene that is open,
    /// unless the way would be in vain.
    /// </summary>
    public static void GoTo(GameStage game, int placeId)
    {
        var trips = game.DataManager.Trips;
        if (game.DataManager.senceNow.id == PlaceId.Street) GoFromStreet(game, placeId);
        else if (trips.IsTooLateToGoOut) SetOut();
        else new SenceBtn(game, placeId, _ => { }) { HasAgreedToWait = true }.CheckBeforeGoingOut(SetOut);

        void SetOut()
        {
            if (MapScene.GoOut(game, resume: SetOut)) trips.SetDestination(placeId);
        }
    }

    /// <summary>What <see cref="GoTo"/> will charge. Every button that calls it shows this.</summary>
    public static TripCost CostOf(GameStage game, int placeId) =>
        OpenVenue(game)?.Sence.id == placeId ? default : game.DataManager.Trips.CostOfHeadingFor(placeId);

    static VenuePanel? OpenVenue(GameStage game) => game.Popups.Subtree().OfType<VenuePanel>().LastOrDefault();

    /// <summary>Leaves the open building, unless it is the destination or does not let the player go yet.</summary>
    static void GoFromStreet(GameStage game, int placeId)
    {
        while (OpenVenue(game) is { } venue)
        {
            if (venue.Sence.id == placeId) return;
            venue.Close();
            if (venue.OnStage) return;
        }
        game.DataManager.Trips.SetDestination(placeId);
    }
}
