namespace LanternStreet.Game.Ecommerce;

/// <summary>The buttons that change with one press what is on sale: either what earns most, or all goods, which bring more orders.</summary>
static class ShelvesButton
{
    /// <summary>Creates the button that changes something now, or returns null if all goods in stock are on sale.</summary>
    /// <param name="game">The stage.</param>
    /// <param name="done">Called when the goods are on sale.</param>
    public static Button? Create(GameStage game, Action done)
    {
        var stock = game.DataManager.ShopStock;
        if (!stock.SellsBest) return SellBest(game, done, stock.LinesOnSale.Any() ? ButtonKind.Secondary : ButtonKind.Main);
        if (!stock.LinesToPutOnSale.Any()) return null;
        return new Button(string.Format(game.Text(Txt.SellMore), stock.LinesToPutOnSale.Count()))
        {
            Name = "goods.fill",
            Kind = ButtonKind.Secondary,
            TooltipText = game.Text(Txt.MoreOrders),
            Pressed = () => Change(game, stock.FillShelves, done),
        };
    }

    /// <summary>Creates the button that puts the goods on sale that earn most, and takes off those that would only take the packers' time.</summary>
    /// <param name="game">The stage.</param>
    /// <param name="done">Called when the goods are on sale.</param>
    /// <param name="kind">How prominent it is.</param>
    public static Button SellBest(GameStage game, Action done, ButtonKind kind = ButtonKind.Main) => new(game.Text(Txt.SellBest))
    {
        Name = "goods.sell",
        Kind = kind,
        TooltipText = game.Text(Txt.FewerOrders),
        Pressed = () => Change(game, game.DataManager.ShopStock.SellBest, done),
    };

    static void Change(GameStage game, Action change, Action done)
    {
        change();
        game.Sound.Play(Sfx.TaskDone);
        done();
    }

    static class Txt
    {
        public const int FewerOrders = 770136;
        public const int MoreOrders = 770137;
        public const int SellBest = 774202;
        public const int SellMore = 770138;
    }
}
