namespace LanternStreet.Game.Street.Map;

/// <summary>Leads the player to a building from any scene.</summary>
public static class MapNavigation
{
    /// <summary>Shows a building on the map. From another scene, the player first steps out to the street.</summary>
    public static void GoTo(GameStage game, int placeId)
    {
        var trips = game.DataManager.Trips;
        var isInStreet = game.DataManager.senceNow.id == PlaceId.Street;
        if (isInStreet || trips.IsTooLateToGoOut || !TripRules.IsVisitedAtOnce(placeId)) SetOut(hasAgreedToWait: false);
        else new SenceBtn(game, placeId, _ => { }).AskBeforeGoingOut(SetOut);

        void SetOut(bool hasAgreedToWait)
        {
            if (isInStreet || MapScene.GoOut(game, resume: () => SetOut(hasAgreedToWait)))
                trips.SetDestination(placeId, hasAgreedToWait);
        }
    }

    /// <summary>What <see cref="GoTo"/> will charge. Every button that calls it shows this.</summary>
    public static TripCost CostOf(GameStage game, int placeId) => game.DataManager.Trips.CostOfHeadingFor(placeId);
}
