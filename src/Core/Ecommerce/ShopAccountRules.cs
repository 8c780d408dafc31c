namespace LanternStreet.Core.Ecommerce;

/// <summary>Names the entry of the reports that a sum belongs to, for example <c>report => ref report.adCost</c>.</summary>
public delegate ref long ShopReportEntry(BusinessCompanyMonthly report);

/// <summary>Names the entry of the yearly accounts that a sum belongs to, for example <c>month => ref month.adCost</c>.</summary>
public delegate ref long ShopAccountEntry(BusinessCompanyFundFlu month);

/// <summary>The online shop's money. It is booked in the reports of the week and of the month, and in the yearly accounts.</summary>
public sealed class ShopAccountRules(DataManager life)
{
    public static readonly Refusal NotEnoughFunds = Refusal.OfShop(BusinessCommonTxt.NotEnoughFunds);

    BusinessCompanyBase Shop => life.PlayerData.businessCompanyBase;

    public bool CanPay(long amount) => Shop.funds >= amount;

    /// <summary>Pays a sum from the funds. If nothing is left while the player is in the office, the shop closes.</summary>
    /// <param name="amount">The sum.</param>
    /// <param name="account">Its entry in the yearly accounts.</param>
    /// <param name="report">Its entry in the reports, or null if it stands in none.</param>
    internal void Pay(long amount, ShopAccountEntry account, ShopReportEntry? report = null)
    {
        Book(amount, account, report);
        life.CompanyAccount.RefreshFunds(-amount);
    }

    /// <summary>Adds a sum to the funds.</summary>
    /// <param name="amount">The sum.</param>
    /// <param name="account">Its entry in the yearly accounts, or null if the shop has not earned it.</param>
    /// <param name="report">Its entry in the reports.</param>
    internal void Earn(long amount, ShopAccountEntry? account, ShopReportEntry report)
    {
        Book(amount, account, report);
        life.CompanyAccount.RefreshFunds(amount);
    }

    /// <summary>Books a sum without touching the funds.</summary>
    internal void Book(long amount, ShopAccountEntry? account, ShopReportEntry? report)
    {
        if (account != null) account(ThisMonth()) += amount;
        if (report == null) return;
        report(Shop.monthly) += amount;
        report(Shop.weekly) += amount;
    }

    /// <summary>Books what the shop has paid for its office, without touching the funds.</summary>
    internal void BookRent(long amount)
    {
        ThisMonth().rentCost += amount;
        Shop.monthly.rentCost += amount;
        Shop.weekRent += amount;
    }

    /// <summary>Keeps the monthly accounts as last year's, and starts new ones.</summary>
    internal void ResetBusinessCompanyFundFlu()
    {
        Shop.agedFundFlus = Shop.FundFlus;
        Shop.FundFlus = [];
        InitBusinessCompanyFundFlus();
    }

    /// <summary>The account of the current month, or of the one that a long time step is booking.</summary>
    internal BusinessCompanyFundFlu ThisMonth()
    {
        InitBusinessCompanyFundFlus();
        return life.CompanyAccount.BookedMonthOf(Shop.FundFlus, Shop.agedFundFlus);
    }

    /// <summary>Adds an empty account for each month of this year that has none.</summary>
    void InitBusinessCompanyFundFlus()
    {
        while (Shop.FundFlus.Count < DataManager.MonthsPerYear)
            Shop.FundFlus.Add(new BusinessCompanyFundFlu { year = life.PlayerData.year, month = Shop.FundFlus.Count + 1 });
    }

    static class BusinessCommonTxt
    {
        public const int NotEnoughFunds = 20035;
    }
}
