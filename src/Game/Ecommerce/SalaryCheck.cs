using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Ecommerce;

/// <summary>Warns before the shop spends what it needs for the postage and the salaries that are due.</summary>
static class SalaryCheck
{
    /// <summary>Says what would be left for them, or returns null if that is enough.</summary>
    public static string? WarningOf(GameStage game, long cost)
    {
        var life = game.DataManager;
        if (life.ShopReports.WouldSurvive(cost)) return null;
        var left = life.PlayerData.businessCompanyBase.funds - cost;
        var due = life.ShopReports.PostageDue + life.ShopStaff.MonthlyPay;
        return string.Format(game.Text(Txt.TooLittleLeft), WalletView.FormatMoney(game, left), WalletView.FormatMoney(game, due));
    }

    /// <summary>Spends a sum, but asks first if too little would be left.</summary>
    public static void Spend(GameStage game, long cost, Action spend)
    {
        if (WarningOf(game, cost) is { } warning) game.GlobalTip.ShowTipsAddEvent(warning, spend);
        else spend();
    }

    /// <summary>As <see cref="Spend"/>, for goods, which bring money again before the salaries are due.</summary>
    public static void Buy(GameStage game, SupplyOrder order, Action buy)
    {
        if (game.DataManager.ShopRestock.SurvivesBuying(order)) buy();
        else Spend(game, order.Cost, buy);
    }

    static class Txt
    {
        public const int TooLittleLeft = 774998;
    }
}
