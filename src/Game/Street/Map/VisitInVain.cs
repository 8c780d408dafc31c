namespace LanternStreet.Game.Street.Map;

/// <summary>Says before the ride that a building is open, but not for what most people come for.</summary>
static class VisitInVain
{
    /// <summary>Why a visit now would probably be in vain, or null.</summary>
    public static string? ReasonFor(GameStage game, int placeId)
    {
        var life = game.DataManager;
        return placeId switch
        {
            PlaceId.TravelClub when game.GameData.AllTravels.All(travel => life.TravelClub.RefusalOfDestination(travel) != null) =>
                game.Text(Txt.NoTripsYet),
            PlaceId.NightStall when life.Stall.Goods.Count == 0 => game.Text(Txt.NoStallGoods),
            PlaceId.NightStall when life.Stall.Goods.All(good => good.propHeld < StallRules.PiecesForGoodEvening) =>
                string.Format(game.Text(Txt.FewStallGoods), StallRules.PiecesForGoodEvening),
            _ => null,
        };
    }

    static class Txt
    {
        public const int NoTripsYet = 737204;
        public const int NoStallGoods = 749805;
        public const int FewStallGoods = 749806;
    }
}
