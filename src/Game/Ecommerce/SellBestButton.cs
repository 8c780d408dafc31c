namespace LanternStreet.Game.Ecommerce;

/// <summary>The button that puts the goods on sale that earn most, and takes off those that would only take the packers' time.</summary>
static class SellBestButton
{
    /// <param name="game">The stage.</param>
    /// <param name="done">Called when the goods are on sale.</param>
    public static Button Create(GameStage game, Action done) => new(game.Text(Txt.SellBest))
    {
        Name = "goods.sell",
        TooltipText = game.Text(Txt.Explanation),
        Pressed = () =>
        {
            game.DataManager.ShopStock.SellBest();
            game.Sound.Play(Sfx.TaskDone);
            done();
        },
    };

    static class Txt
    {
        public const int SellBest = 774202;
        public const int Explanation = 770136;
    }
}
