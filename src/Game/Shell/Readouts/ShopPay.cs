namespace LanternStreet.Game.Shell.Readouts;

/// <summary>Tells the owner of an online shop when it pays next.</summary>
static class ShopPay
{
    public static string Describe(GameStage game)
    {
        if (game.DataManager.CompanyEventQueue.NextShopPayment is not { } next) return game.Text(Txt.ProfitsStay);
        var isRich = game.PlayerData.businessCompanyBase.funds >= next.RequiredFunds;
        var text = next.Days == 0 ? Txt.PaysOnVisit : Txt.PaysInDays;
        return string.Format(
            game.Text(isRich ? text : Txt.PaysWithFunds), WalletView.FormatMoney(game, next.Coins),
            isRich ? next.Days : WalletView.FormatMoney(game, next.RequiredFunds));
    }

    static class Txt
    {
        public const int ProfitsStay = 760575;
        public const int PaysInDays = 760595;
        public const int PaysWithFunds = 760596;
        public const int PaysOnVisit = 760598;
    }
}
