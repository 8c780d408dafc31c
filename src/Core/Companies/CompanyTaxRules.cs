namespace LanternStreet.Core.Companies;

/// <summary>The game company's yearly tax. Last year's figures are kept in <see cref="GameCompanyBase.agedInfo"/>.</summary>
public sealed class CompanyTaxRules(DataManager life)
{
    public const int TaxPercent = 15;
    const int TaxPerFan = 10_000;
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
        var income = Company.agedFundFlus.Sum(month =>
            month.gameIncome + month.investIncome + month.adIncome + month.awardIncome + month.otherIncome);
        var costs = Company.agedFundFlus.Sum(month =>
            month.staffCost + month.devCost + month.techCost + month.adCost
            + month.investCost + month.rentCost + month.otherCost);
        var profit = income - costs;
        var tax = (long)(profit * (TaxPercent * .01));
        Company.agedInfo = [income, costs, profit, tax, tax / TaxPerFan];
        return profit < thresholdInThousands * CompanyEventEffects.FundsUnit;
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
