namespace LanternStreet.Game.Street.Map;

/// <summary>Leads the player to a building from any scene.</summary>
public static class MapNavigation
{
    /// <summary>Shows a building on the map. From another scene, the player first steps out to the street.</summary>
    public static void GoTo(GameStage game, int placeId)
    {
        var life = game.DataManager;
        if (life.senceNow.id != PlaceId.Street && !MapScene.GoOut(game, resume: () => GoTo(game, placeId))) return;
        life.Trips.SetDestination(placeId);
    }

    /// <summary>What <see cref="GoTo"/> will charge. Every button that calls it shows this.</summary>
    public static TripCost CostOf(GameStage game, int placeId) => game.DataManager.Trips.CostOfHeadingFor(placeId);
}
