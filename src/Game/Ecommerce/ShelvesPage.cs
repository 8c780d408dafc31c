namespace LanternStreet.Game.Ecommerce;

/// <summary>The page with the goods that the shop has. Those that wait to be put on sale come first, and sold-out ones last.</summary>
sealed class ShelvesPage : Column
{
    readonly ScrollList<BusinessCompanyGoods> list;

    public ShelvesPage(GameStage game)
    {
        var lines = game.DataManager.ShopStock.Lines
            .OrderByDescending(ShopStockRules.IsWaitingForSale)
            .ThenByDescending(line => !ShopStockRules.IsOnSale(line) && line.amount > 0)
            .ThenByDescending(ShopStockRules.IsOnSale);
        list = new ScrollList<BusinessCompanyGoods>([.. lines], line => new GoodsCard(game, line) { Changed = ShowChange }, Gap.Tight)
        {
            EmptyText = game.ShopText(BusinessCommonTxt.NothingToSell),
        };
        Add(list);
    }

    /// <summary>Called when the player has changed a price, or what is on sale.</summary>
    public required Action Changed { get; init; }

    /// <summary>Refreshes all cards, because the postage depends on all goods on the shelves, and so does what a parcel earns.</summary>
    void ShowChange()
    {
        foreach (var card in list.OfType<GoodsCard>()) card.Refresh();
        Changed();
    }

    static class BusinessCommonTxt
    {
        public const int NothingToSell = 20020;
    }
}
