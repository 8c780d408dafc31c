namespace LanternStreet.Game.Ecommerce;

/// <summary>The buttons that put the right goods on sale: all that only take up room, and none that is in the way of better ones.</summary>
static class FillShelvesButton
{
    /// <summary>Creates the button that puts goods on sale. It is the main button if that is what the shop needs now.</summary>
    /// <param name="game">The stage.</param>
    /// <param name="done">Called when the goods are on sale.</param>
    public static Button Create(GameStage game, Action done)
    {
        var stock = game.DataManager.ShopStock;
        var isNeeded = !stock.LinesOnSale.Any() || game.DataManager.ShopDays.Outlook.Bottleneck == ShopBottleneck.OffSale;
        var button = Create(game, "goods.sell", Txt.PutOneOnSale, Txt.PutOnSale, [.. stock.LinesToPutOnSale], stock.FillShelves, done);
        button.Kind = isNeeded ? ButtonKind.Main : ButtonKind.Secondary;
        button.TooltipText = game.Text(Txt.MoreOrders);
        return button;
    }

    /// <summary>Creates the button that takes off sale what holds up the packers.</summary>
    /// <param name="game">The stage.</param>
    /// <param name="done">Called when the goods are off sale.</param>
    public static Button MakeRoom(GameStage game, Action done) => Create(
        game, "goods.room", Txt.TakeOneOff, Txt.TakeOff, game.DataManager.ShopShelves.LinesInTheWay, game.DataManager.ShopShelves.MakeRoom, done);

    /// <summary>Creates a button that names its good, or counts them if there are several.</summary>
    static Button Create(
        GameStage game, string name, int textOfOne, int textOfMany, IReadOnlyList<BusinessCompanyGoods> lines, Action act, Action done) =>
        new(lines.Count == 1 ? string.Format(game.Text(textOfOne), game.DataManager.ShopStock.NameOf(lines[0].Id)) : string.Format(game.Text(textOfMany), lines.Count))
        {
            Name = name,
            Pressed = () =>
            {
                act();
                game.Sound.Play(Sfx.TaskDone);
                done();
            },
        };

    static class Txt
    {
        public const int MoreOrders = 770137;
        public const int PutOnSale = 774202;
        public const int PutOneOnSale = 770225;
        public const int TakeOff = 770226;
        public const int TakeOneOff = 770227;
    }
}
