namespace LanternStreet.Game.Street.Map;

/// <summary>The way to a building from wherever the role is.</summary>
static class Way
{
    const int TooTired = 15297;

    /// <summary>The street shows the building. Whoever is elsewhere has to walk there first.</summary>
    public static void To(GameStage game, int place)
    {
        var life = game.DataManager;
        if (life.senceNow.id != MapScene.SenceId && !Walk(game)) return;
        life.SenceID = place;
        life.ShowBuildingUI = true;
    }

    static bool Walk(GameStage game)
    {
        var life = game.DataManager;
        if (game.PlayerData.energy <= TripRules.WalkEnergy)
        {
            life.EnergyLogic(game.Text(TooTired));
            return false;
        }
        if (!MapScene.GoOut(game)) return false;
        life.Trips.Walk();
        return true;
    }
}
