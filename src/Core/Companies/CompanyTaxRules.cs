namespace LanternStreet.Core.Companies;

/// <summary>The game company's yearly tax. Last year's figures are kept in <see cref="GameCompanyBase.agedInfo"/>.</summary>
public sealed class CompanyTaxRules(DataManager life)
{
    public const int TaxPercent = 15;
    const int TaxPerFan = 10_000;
    const int ProfitIndex = 2;
    const int TaxIndex = 3;
    const int FansIndex = 4;

    GameCompanyBase Company => life.PlayerData.gameCompanyBase;

    /// <summary>Whether the company has accounts of a past year.</summary>
    public bool HasFullYear => Company.years >= 2;

    /// <summary>The tax that was calculated last.</summary>
    internal long Due => Company.agedInfo[TaxIndex];

    /// <summary>Calculates last year's figures. Returns false, and sets no tax, if the profit is below the threshold.</summary>
    public bool countTax(int thresholdInThousands)
    {
        var isTaxable = !countTax2(thresholdInThousands);
        if (!isTaxable)
        {
            Company.agedInfo[TaxIndex] = 0;
            Company.agedInfo[FansIndex] = 0;
        }
        return isTaxable;
    }

    /// <summary>Calculates last year's figures, always with tax. Returns true if the profit is below the threshold.</summary>
    public bool countTax2(int thresholdInThousands)
    {
        Company.agedInfo = FiguresOf(Company.agedFundFlus);
        return Company.agedInfo[ProfitIndex] < thresholdInThousands * CompanyEventEffects.FundsUnit;
    }

    /// <summary>The tax on this year's accounts as they would be after another cost. After a loss there is none.</summary>
    internal long ForecastAfter(long cost) => Math.Max(FiguresOf(Company.FundFlus, cost)[TaxIndex], 0);

    /// <summary>The profit of a year, on which the tax is paid. Negative after a loss.</summary>
    internal static long ProfitOf(List<GameCompanyFundFlu> months) => FiguresOf(months)[ProfitIndex];

    static List<long> FiguresOf(List<GameCompanyFundFlu> months, long anotherCost = 0)
    {
        var income = months.Sum(month =>
            month.gameIncome + month.investIncome + month.adIncome + month.awardIncome + month.otherIncome);
        var costs = anotherCost + months.Sum(month =>
            month.staffCost + month.devCost + month.techCost + month.adCost
            + month.investCost + month.rentCost + month.otherCost);
        var profit = income - costs;
        var tax = (long)(profit * (TaxPercent * .01));
        return [income, costs, profit, tax, tax / TaxPerFan];
    }

    /// <summary>Yearly: allows the tax event to happen again.</summary>
    internal void ResetTaxEvent() =>
        life.PlayerData.triggeredBaseEventTrends.RemoveAll(trend => trend.id == BaseEventId.YearlyTax);

    /// <summary>Pays the tax that was calculated last. An honest taxpayer gains fans.</summary>
    internal void PayTax()
    {
        life.Studio.RefreshFans2(Company.agedInfo[FansIndex]);
        life.StudioAccount.ThisMonth().otherCost += Due;
        life.CompanyAccount.RefreshFunds(-Due);
    }
}
