namespace LanternStreet.Game.Ecommerce;

/// <summary>Says why the market price of a good is higher or lower than usual.</summary>
static class MarketBadge
{
    /// <summary>The badge of a good, or null if its price is the usual one.</summary>
    public static Badge? Create(GameStage game, int supplyId)
    {
        if (game.GameData.AllBusinessSupplys.Find(supplyId) is not { } supply) return null;
        var market = game.DataManager.ShopMarket;
        if (market.IsCommon(supply))
        {
            var reason = string.Format(game.Text(Txt.WhyCommon), $"{ShopMarketRules.ParcelsForEverybody:#,0}");
            return new Badge(game.Text(Txt.Common), Theme.Bad) { TooltipText = reason };
        }
        if (market.IsWanted(supply)) return new Badge(game.Text(Txt.Wanted), Theme.Main);
        if (market.IsInSeason(supply)) return new Badge(game.Text(Txt.InSeason), Theme.Good);
        return market.IsOutOfSeason(supply) ? new Badge(game.Text(Txt.OutOfSeason), Theme.Soft) : null;
    }

    static class Txt
    {
        public const int Wanted = 774802;
        public const int InSeason = 774803;
        public const int OutOfSeason = 774804;
        public const int Common = 774994;
        public const int WhyCommon = 774995;
    }
}
