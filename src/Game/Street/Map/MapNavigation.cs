namespace LanternStreet.Game.Street.Map;

/// <summary>Leads the player to a building from any scene.</summary>
static class MapNavigation
{
    /// <summary>Shows a building on the map. From another scene, the player first walks to the street.</summary>
    public static void GoTo(GameStage game, int placeId)
    {
        var life = game.DataManager;
        if (life.senceNow.id != PlaceId.Street && !TryWalkToStreet(game)) return;
        life.Trips.SetDestination(placeId);
    }

    static bool TryWalkToStreet(GameStage game)
    {
        var life = game.DataManager;
        if (!life.Trips.HasEnergyToWalk)
        {
            life.EnergyLogic(game.Text(SharedTxt.TooTired));
            return false;
        }
        if (!MapScene.GoOut(game)) return false;
        life.Trips.Walk();
        return true;
    }
}
