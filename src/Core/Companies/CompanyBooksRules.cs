namespace LanternStreet.Core.Companies;

/// <summary>What a sum in the company's accounts was earned or spent on.</summary>
public enum CompanyBookEntry
{
    Games, Goods, Investments, Adverts, Awards, Investors, Other,
    Staff, Development, Purchases, Servers, Campaigns, StartUps, Rent, Office, PostageAndOther,
}

/// <summary>One month of the company's accounts. Only entries that the kind of company can have are listed.</summary>
public sealed record CompanyMonth(
    int Month, IReadOnlyList<(CompanyBookEntry Entry, long Amount)> Income, IReadOnlyList<(CompanyBookEntry Entry, long Amount)> Costs)
{
    public long TotalIncome => Income.Sum(line => line.Amount);
    public long TotalCosts => Costs.Sum(line => line.Amount);
    public long Profit => TotalIncome - TotalCosts;
}

/// <summary>The yearly accounts of the player's company, in one form for both kinds.</summary>
public sealed class CompanyBooksRules(DataManager life)
{
    PlayerData Player => life.PlayerData;
    BusinessCompanyBase Shop => Player.businessCompanyBase;

    bool IsShop => Player.myCompanyType == CompanyType.OnlineShop;

    /// <summary>The months of this year. Those to come are empty.</summary>
    public IReadOnlyList<CompanyMonth> ThisYear => IsShop
        ? [.. Shop.FundFlus.Select((month, index) => MonthOf(month, index, SalariesOfThisYear(index)))]
        : [.. Player.gameCompanyBase.FundFlus.Select(MonthOf)];

    /// <summary>The months of last year; none in the year of the founding.</summary>
    public IReadOnlyList<CompanyMonth> LastYear => IsShop
        ? [.. Shop.agedFundFlus.Select((month, index) => MonthOf(month, index, SalariesOfLastYear(index)))]
        : [.. Player.gameCompanyBase.agedFundFlus.Select(MonthOf)];

    /// <summary>The current month, or null before anything was booked.</summary>
    public CompanyMonth? ThisMonth => ThisYear.ElementAtOrDefault(Player.month - 1);

    /// <summary>This month's salaries if they are in its accounts already, but still in the funds. Only a shop pays them later.</summary>
    public long UnpaidSalaries => IsShop ? life.ShopStaff.MonthlyPay : 0;

    /// <summary>
    /// The funds without this year's profit and the <see cref="UnpaidSalaries"/>: the capital, the money of a shop's investors, and the
    /// profits of earlier years.
    /// </summary>
    public long FundsFromElsewhere => life.CompanyAccount.Funds - UnpaidSalaries - ThisYear.Sum(month => month.Profit);

    // The shop's salaries are booked on the first day of the next month. Here they belong to the month that was worked, as in its report.
    long SalariesOfThisYear(int index) => (index + 1 - Player.month) switch
    {
        < 0 => Shop.FundFlus[index + 1].staffCost,
        0 => life.ShopStaff.MonthlyPay,
        _ => 0,
    };

    long SalariesOfLastYear(int index) => (Shop.agedFundFlus.ElementAtOrDefault(index + 1) ?? Shop.FundFlus.FirstOrDefault())?.staffCost ?? 0;

    static CompanyMonth MonthOf(GameCompanyFundFlu month, int index) => new(
        index + 1,
        [
            (CompanyBookEntry.Games, month.gameIncome),
            (CompanyBookEntry.Investments, month.investIncome),
            (CompanyBookEntry.Adverts, month.adIncome),
            (CompanyBookEntry.Awards, month.awardIncome),
            (CompanyBookEntry.Investors, month.investorFunds),
            (CompanyBookEntry.Other, month.otherIncome - month.investorFunds),
        ],
        [
            (CompanyBookEntry.Staff, month.staffCost),
            (CompanyBookEntry.Development, month.devCost + month.techCost),
            (CompanyBookEntry.Campaigns, month.adCost),
            (CompanyBookEntry.StartUps, month.investCost),
            (CompanyBookEntry.Rent, month.rentCost),
            (CompanyBookEntry.Other, month.otherCost),
        ]);

    static CompanyMonth MonthOf(BusinessCompanyFundFlu month, int index, long salaries) => new(
        index + 1,
        [
            (CompanyBookEntry.Goods, month.sellIncome),
            (CompanyBookEntry.Investments, month.investIncome),
            (CompanyBookEntry.Adverts, month.adIncome),
            (CompanyBookEntry.Awards, month.awardIncome),
            (CompanyBookEntry.Other, month.otherIncome),
        ],
        [
            (CompanyBookEntry.Staff, salaries),
            (CompanyBookEntry.Purchases, month.purchaseCost),
            (CompanyBookEntry.Servers, month.devCost),
            (CompanyBookEntry.Campaigns, month.adCost),
            (CompanyBookEntry.StartUps, month.investCost),
            (CompanyBookEntry.Office, month.rentCost),
            (CompanyBookEntry.PostageAndOther, month.otherCost),
        ]);
}
