namespace LanternStreet.Core.Companies;

/// <summary>What both kinds of companies book alike: other income and costs, and what a start-up costs.</summary>
public sealed class CompanyAccountRules(DataManager life)
{
    PlayerData Player => life.PlayerData;
    bool IsStudio => Player.myCompanyType == CompanyType.GameCompany;
    bool IsShop => Player.myCompanyType == CompanyType.OnlineShop;

    public long Funds => IsShop ? Player.businessCompanyBase.funds : Player.gameCompanyBase.funds;

    /// <summary>Pays a sum into the funds and books it as other income.</summary>
    public void EarnOther(long amount)
    {
        BookOtherIncome(amount);
        life.RefreshFunds(amount);
    }

    /// <summary>Takes a sum from the funds and books it as other costs. It can close the company.</summary>
    public void PayOther(long amount)
    {
        BookOtherCost(amount);
        life.RefreshFunds(-amount);
    }

    internal void BookOtherIncome(long amount)
    {
        if (IsShop) life.ShopAccount.Book(amount, month => ref month.otherIncome, report => ref report.otherIncome);
        else if (IsStudio) life.GameCompanyAccount().otherIncome += amount;
    }

    internal void BookOtherCost(long amount)
    {
        if (IsShop) life.ShopAccount.Book(amount, month => ref month.otherCost, report => ref report.otherCost);
        else if (IsStudio) life.GameCompanyAccount().otherCost += amount;
    }

    internal void BookInvestment(long amount)
    {
        if (IsShop) life.ShopAccount.Book(amount, month => ref month.investCost, report => ref report.otherCost);
        else if (IsStudio) life.GameCompanyAccount().investCost += amount;
    }
}
