using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Ecommerce;

/// <summary>The button that buys, with one press, what the goods on sale will need this week.</summary>
static class RestockButton
{
    const double RefusalSeconds = 3;

    /// <param name="game">The stage.</param>
    /// <param name="done">Called when the goods have been bought.</param>
    public static Button Create(GameStage game, Action done)
    {
        var life = game.DataManager;
        var order = life.ShopRestock.CreateOrder();
        var refusal = life.ShopRestock.RefusalOf(order);
        return new Button(game.Text(Txt.Restock))
        {
            Name = "goods.restock",
            Price = refusal == null ? WalletView.FormatMoney(game, order.Cost) : null,
            Kind = refusal == null ? ButtonKind.Main : ButtonKind.Locked,
            Pressed = () =>
            {
                if (game.GlobalTip.ShowIfRefused(refusal, RefusalSeconds)) return;
                if (life.ShopReports.WouldSurvive(order.Cost)) Buy();
                else game.GlobalTip.ShowTipsAddEvent(game.Text(Txt.RiskyForMonth), Buy);
            },
        };

        void Buy()
        {
            life.ShopStock.Buy(order);
            game.Sound.Play(Sfx.Cash);
            done();
        }
    }

    static class Txt
    {
        public const int RiskyForMonth = 770038;
        public const int Restock = 774805;
    }
}
