namespace LanternStreet.Core.Companies;

/// <summary>The money of the player's company, of either kind, where only "other" income and costs are booked.</summary>
public sealed class CompanyAccountRules(DataManager life)
{
    PlayerData Player => life.PlayerData;

    public long Funds => Player.myCompanyType == CompanyType.OnlineShop ? Player.businessCompanyBase.funds : Player.gameCompanyBase.funds;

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
        if (Player.myCompanyType == CompanyType.GameCompany) life.GameCompanyAccount().otherIncome += amount;
        if (Player.myCompanyType != CompanyType.OnlineShop) return;
        life.OnlineShopAccount().otherIncome += amount;
        Player.businessCompanyBase.monthly.otherIncome += amount;
    }

    internal void BookInvestment(long amount)
    {
        if (Player.myCompanyType == CompanyType.GameCompany) life.GameCompanyAccount().investCost += amount;
        if (Player.myCompanyType != CompanyType.OnlineShop) return;
        life.OnlineShopAccount().investCost += amount;
        Player.businessCompanyBase.monthly.otherCost += amount;
    }

    internal void BookOtherCost(long amount)
    {
        if (Player.myCompanyType == CompanyType.GameCompany) life.GameCompanyAccount().otherCost += amount;
        if (Player.myCompanyType != CompanyType.OnlineShop) return;
        life.OnlineShopAccount().otherCost += amount;
        Player.businessCompanyBase.monthly.otherCost += amount;
    }
}
