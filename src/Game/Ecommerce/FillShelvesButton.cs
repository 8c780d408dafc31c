namespace LanternStreet.Game.Ecommerce;

/// <summary>
/// The button that puts all goods on sale that only take up room. It is no main button if some would be sold at a loss now.
/// </summary>
static class FillShelvesButton
{
    /// <param name="game">The stage.</param>
    /// <param name="done">Called when the goods are on sale.</param>
    public static Button Create(GameStage game, Action done) =>
        new(string.Format(game.Text(Txt.PutOnSale), game.DataManager.ShopStock.LinesToPutOnSale.Count()))
        {
            Name = "goods.sell",
            Kind = game.DataManager.ShopStock.LinesToPutOnSale.Any(line => game.DataManager.ShopStock.MarginOf(line) < 0)
                ? ButtonKind.Secondary
                : ButtonKind.Main,
            Pressed = () =>
            {
                game.DataManager.ShopStock.FillShelves();
                game.Sound.Play(Sfx.TaskDone);
                done();
            },
        };

    static class Txt
    {
        public const int PutOnSale = 774202;
    }
}
