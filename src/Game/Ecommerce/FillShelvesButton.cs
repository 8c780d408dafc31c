namespace LanternStreet.Game.Ecommerce;

/// <summary>
/// The button that puts all goods on sale that only take up room. While others are on sale it is no main button, because the packers share
/// their day between all.
/// </summary>
static class FillShelvesButton
{
    /// <param name="game">The stage.</param>
    /// <param name="done">Called when the goods are on sale.</param>
    public static Button Create(GameStage game, Action done) =>
        new(string.Format(game.Text(Txt.PutOnSale), game.DataManager.ShopStock.LinesToPutOnSale.Count()))
        {
            Name = "goods.sell",
            Kind = game.DataManager.ShopStock.LinesOnSale.Any() ? ButtonKind.Secondary : ButtonKind.Main,
            TooltipText = game.Text(Txt.MoreOrders),
            Pressed = () =>
            {
                game.DataManager.ShopStock.FillShelves();
                game.Sound.Play(Sfx.TaskDone);
                done();
            },
        };

    static class Txt
    {
        public const int MoreOrders = 770137;
        public const int PutOnSale = 774202;
    }
}
