namespace LanternStreet.Core.GameCompany;

/// <summary>The company's first day on the stock market.</summary>
/// <param name="Price">The price of one share.</param>
public sealed record ListingCeremony(int Price) : CompanyCeremony;

/// <summary>Lists the player's game company on the stock market, as <see cref="StockId.OwnCompany"/>.</summary>
public sealed class ListingRules(DataManager life)
{
    /// <summary>The funds that are worth one coin in the price of a share.</summary>
    const int FundsPerCoin = 100_000_000;

    internal const int DaysOfPreparation = 7;
    public const int MaxPrice = 1000;
    public const int MinPrice = 1;

    GameCompanyBase Company => life.PlayerData.gameCompanyBase;

    /// <summary>The price of a share if the company were listed now.</summary>
    public int FirstPrice => (int)Math.Clamp(Company.funds / FundsPerCoin, MinPrice, MaxPrice);

    /// <summary>Prepares the listing for a week, then lists the company. Returns null if it does not survive that week.</summary>
    public ListingCeremony? List()
    {
        life.ChangeDate(0, 0, DaysOfPreparation, 0, 0);
        if (!life.Studio.IsOpen) return null;
        Company.Listing = true;
        life.Stocks.ListOwnCompany(FirstPrice, MinPrice, MaxPrice);
        life.DoneMyTaskFollow_Once(TaskId.Guided.ListCompany, 0, 0);
        return new ListingCeremony(FirstPrice);
    }
}
