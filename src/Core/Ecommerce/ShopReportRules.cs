namespace LanternStreet.Core.Ecommerce;

/// <summary>The end of a week, when the parcels are paid for, and of a month, when the shop must prove that it can go on.</summary>
public sealed class ShopReportRules(DataManager life)
{
    // The owner who leaves the office on one of these days reads the month's report first.
    const int FirstReportDay = 26;

    // An owner elsewhere is warned in the morning: each Monday, and on the last day on which the office is open.
    const int FirstHourOfWarning = 7;

    BusinessCompanyBase Shop => life.PlayerData.businessCompanyBase;

    /// <summary>The report of the week that is over, or of the one that is worked.</summary>
    public ShopWeekReport Week => new()
    {
        Parcels = Shop.weekOrderCompleted,
        WaitingOrders = life.ShopStock.GetAllGoodsOrders(),
        Complaints = Shop.complains.Count,
        Postage = new(Shop.weekExpressCost, Shop.lastWeekExpressCost),
        Stock = new(life.ShopStock.GetAllGoodsAmount(), Shop.lastWeekStores),
        Fans = new(Shop.fans, Shop.lastWeekFans),
        Sales = new(Shop.weekSaleFlow, Shop.lastWeekSaleFlow),
        Funds = new(Shop.funds, Shop.lastFunds),
        Purchases = Shop.weekly.purchaseCost,
        Salaries = Shop.weekly.staffCost,
        Rent = Shop.weekRent,
        StartUps = Shop.weekly.investCost,
        Investors = Shop.weekly.financingIncome,
        Extras = Shop.weekly.otherIncome,
    };

    public ShopMonthReport Month => new(
        Shop.monthly.financingIncome,
        Shop.monthly.saleIncome,
        Shop.monthly.otherIncome,
        life.ShopStaff.MonthlyPay,
        Shop.monthly.purchaseCost,
        Shop.monthly.adCost,
        life.ShopAccount.ThisMonth().devCost,
        Shop.monthly.investCost,
        Shop.monthly.rentCost,
        Shop.monthly.otherCost);

    /// <summary>Whether the month's report comes before the player can leave.</summary>
    public bool IsMonthReportDue => life.PlayerData.day >= FirstReportDay;

    /// <summary>The price of the parcels that a running week has sent so far. It is paid when the week ends.</summary>
    public long PostageDue => life.OnlineShop.IsWorking ? life.OnlineShop.PostageFor(Shop.weekOrderCompleted) * Shop.weekOrderCompleted : 0;

    /// <summary>What the month's report judges: the funds, less the postage and the month's salaries, which are not paid yet.</summary>
    public long FundsAfterSalaries => Shop.funds - PostageDue - life.ShopStaff.MonthlyPay;

    /// <summary>Whether the shop survives the month's report. If not, the game is over.</summary>
    public bool SurvivesMonth => FundsAfterSalaries > 0;

    /// <summary>Whether the owner cannot leave the office without losing the shop.</summary>
    internal bool IsMonthLost => life.OnlineShop.IsOpen && IsMonthReportDue && !SurvivesMonth;

    /// <summary>Whether the shop would still survive the month's report after a purchase, if it sold nothing more until then.</summary>
    public bool WouldSurvive(long cost) => FundsAfterSalaries - cost > 0;

    /// <summary>
    /// How many more seasons like this one the funds would last, after the salaries that are due. Null if its running business has lost
    /// nothing.
    /// </summary>
    public long? SeasonsLeft => Month.RunningProfit < 0 ? Math.Max(FundsAfterSalaries, 0) / -Month.RunningProfit : null;

    /// <summary>What an owner elsewhere must know about a shop that cannot pay its next salaries.</summary>
    public string SalaryWarning => string.Format(
        life.GetCommonContentById(Shop.funds > 0 ? Txt.SalariesAtRisk : Txt.NoFundsLeft), $"{Shop.funds:#,0}", $"{life.ShopStaff.MonthlyPay:#,0}");

    /// <summary>Whether the next salaries cannot be paid with what the shop has now.</summary>
    internal bool AreSalariesAtRisk => life.OnlineShop.IsOpen && !SurvivesMonth;

    /// <summary>Hourly: sets the day's reminder for an owner elsewhere whose shop cannot pay its next salaries.</summary>
    internal void WarnOfSalaries()
    {
        var player = life.PlayerData;
        if (!AreSalariesAtRisk || life.CompanyAccount.IsInOwnOffice || player.hour < FirstHourOfWarning) return;
        if (player.remindList.Exists(remind => remind.type == RemindType.Salaries)) return;
        life.ReplaceReminder(RemindType.Salaries, Txt.SalariesAtRisk);
        if (player.week == WeekdayId.Monday || player.day == FirstReportDay) life.Shell.ShowTipOfHour(SalaryWarning);
    }

    /// <summary>Pays for the week's parcels.</summary>
    internal void SettleWeek()
    {
        Shop.weekExpressCost = PostageDue;
        Shop.weekState = ShopWeekState.ReportDue;
        life.ShopAccount.Pay(Shop.weekExpressCost, account => ref account.otherCost, report => ref report.otherCost);
    }

    /// <summary>At the first arrival, before anything is bought: lets the first week's report compare with what there is now.</summary>
    internal void KeepFirstLevels()
    {
        if (Shop.lastFunds == 0) KeepLevels();
    }

    /// <summary>Keeps the week's figures for the next report, and starts new ones. The complaints are forgotten.</summary>
    internal void CloseWeek()
    {
        var report = Week;
        Shop.lastWeekExpressCost = report.Postage.Value;
        Shop.lastWeekSaleFlow = report.Sales.Value;
        KeepLevels();
        Shop.weekExpressCost = 0;
        Shop.weekOrderCompleted = 0;
        Shop.weekSaleFlow = 0;
        Shop.complains.Clear();
        Shop.weekState = ShopWeekState.NotBegun;
    }

    void KeepLevels()
    {
        Shop.lastWeekStores = (int)life.ShopStock.GetAllGoodsAmount();
        Shop.lastWeekFans = Shop.fans;
        Shop.lastFunds = Shop.funds;
        Shop.weekly = new BusinessCompanyMonthly();
        Shop.weekRent = 0;
    }

    static class Txt
    {
        public const int SalariesAtRisk = 774996;
        public const int NoFundsLeft = 774997;
    }
}
