using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Street.Map;

/// <summary>
/// Shows what the way to a building costs as a row of chips: the time, the energy, the coins, the lost pay, and what midnight takes if it
/// lasts until after it.
/// </summary>
static class TripCostChips
{
    public static Flow Create(GameStage game, int placeId)
    {
        var cost = MapNavigation.CostOf(game, placeId);
        return new Flow(Gap.Tight).WithChildren(
        [
            DurationText.CreateChip(game, DurationText.Minutes(game, cost.Minutes), hours: 0, cost.Minutes),
            .. EffectCaption.ForVitals(game, energy: -cost.Energy, health: 0, pressure: 0).Select(effect => effect.ToChip()),
            cost.Coins == 0 ? null : new Chip(string.Format(game.Text(Txt.Coins), cost.Coins), Theme.Price, "coin"),
            .. DurationText.LostPayChips(game, MapNavigation.PayLostOnWayTo(game, placeId)),
            .. DurationText.MidnightChips(game, hours: 0, cost.Minutes, endsAtHome: placeId == PlaceId.Home),
        ]);
    }

    /// <summary>The same in words, for the tooltip of a button without room for chips. Null if the trip is free.</summary>
    public static string? TextOf(GameStage game, int placeId)
    {
        var cost = MapNavigation.CostOf(game, placeId);
        if (cost == default) return null;
        var lostPay = MapNavigation.PayLostOnWayTo(game, placeId);
        string?[] costs =
        [
            DurationText.Minutes(game, cost.Minutes),
            .. EffectCaption.ForVitals(game, energy: -cost.Energy, health: 0, pressure: 0).Select(effect => effect.Text),
            cost.Coins == 0 ? null : string.Format(game.Text(Txt.Coins), cost.Coins),
            lostPay.IsNone ? null : ShiftWarning.AmountOf(game, lostPay),
            DurationText.LossAtMidnight(game, hours: 0, cost.Minutes, endsAtHome: placeId == PlaceId.Home),
        ];
        return string.Join(" · ", costs.Where(text => text != null));
    }

    static class Txt
    {
        public const int Coins = 725023;
    }
}
