namespace LanternStreet.Game.Ecommerce;

/// <summary>
/// The page with the goods that the shop has. Those that wait to be put on sale come first, and sold-out ones last. Later changes move
/// nothing, so that the next click hits what the player sees. Goods that are bought for the first time come to the top.
/// </summary>
sealed class ShelvesPage : Column
{
    readonly GameStage game;
    readonly ScrollList<BusinessCompanyGoods> list;

    public ShelvesPage(GameStage game)
    {
        this.game = game;
        list = new ScrollList<BusinessCompanyGoods>([], line => new GoodsCard(game, line) { Changed = ShowChange }, Gap.Tight)
        {
            EmptyText = game.ShopText(BusinessCommonTxt.NothingToSell),
        };
        Add(list);
    }

    /// <summary>Called when the player has changed a price, or what is on sale.</summary>
    public required Action Changed { get; init; }

    /// <summary>Shows all goods again, in the same order.</summary>
    public void Refresh()
    {
        var newLines = game.DataManager.ShopStock.Lines.Except(list.Items)
            .OrderByDescending(ShopStockRules.IsWaitingForSale)
            .ThenByDescending(line => !ShopStockRules.IsOnSale(line) && line.amount > 0)
            .ThenByDescending(ShopStockRules.IsOnSale)
            .ToList();
        list.Items = [.. newLines, .. list.Items];
        if (newLines.Count > 0) list.ScrollTo(0, atOnce: true);
    }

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
