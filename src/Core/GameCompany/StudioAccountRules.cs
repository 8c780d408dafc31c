namespace LanternStreet.Core.GameCompany;

/// <summary>Names the entry of a month's account that a sum belongs to, for example <c>month => ref month.devCost</c>.</summary>
public delegate ref long StudioAccountEntry(GameCompanyFundFlu month);

/// <summary>The game company's money. Every sum is booked in the account of the current month.</summary>
public sealed class StudioAccountRules(DataManager life)
{
    public static readonly Refusal NotEnoughFunds = Refusal.OfStudio(GameCommonTxt.NotEnoughFunds);

    GameCompanyBase Company => life.PlayerData.gameCompanyBase;

    public bool CanPay(long amount) => Company.funds >= amount;

    /// <summary>Pays a sum from the funds. If they fall below 0 while the player is in the office, the company closes.</summary>
    public void Pay(long amount, StudioAccountEntry entry)
    {
        entry(ThisMonth()) += amount;
        life.CompanyAccount.RefreshFunds(-amount);
    }

    public void Earn(long amount, StudioAccountEntry entry)
    {
        entry(ThisMonth()) += amount;
        life.CompanyAccount.RefreshFunds(amount);
    }

    /// <summary>Adds an empty account for each month of this year that has none.</summary>
    public void InitGameCompanyFundFlus()
    {
        while (Company.FundFlus.Count < DataManager.MonthsPerYear)
            Company.FundFlus.Add(new GameCompanyFundFlu { year = life.PlayerData.year });
    }

    /// <summary>Keeps the monthly accounts as last year's, and starts new ones.</summary>
    public void ResetGameCompanyFundFlu()
    {
        Company.agedFundFlus = Company.FundFlus;
        Company.FundFlus = [];
        InitGameCompanyFundFlus();
    }

    /// <summary>The account of the current month, or of the one that a long time step is booking.</summary>
    internal GameCompanyFundFlu ThisMonth()
    {
        InitGameCompanyFundFlus();
        return life.CompanyAccount.BookedMonthOf(Company.FundFlus, Company.agedFundFlus);
    }

    static class GameCommonTxt
    {
        public const int NotEnoughFunds = 50026;
    }
}
