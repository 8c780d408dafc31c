namespace LanternStreet.Core.Ecommerce;

/// <summary>
/// The market prices of the goods. A good is dear in its season and cheap half a year later, and each week a few are wanted by
/// everybody. So the goods that earn most are others each month, and stock from a cheap season pays in a dear one.
/// </summary>
public sealed class ShopMarketRules(DataManager life)
{
    /// <summary>The goods that are wanted in a week.</summary>
    const int WantedGoods = 4;

    // What a market price is, in percent of the usual one.
    const int Usual = 100;
    const int InSeason = 150;
    const int OutOfSeason = 60;
    const int Wanted = 150;

    BusinessCompanyBase Shop => life.PlayerData.businessCompanyBase;

    /// <summary>The price that customers think right for a good this week.</summary>
    public int PriceOf(BusinessSupply supply) => PriceIn(supply, life.PlayerData.month, IsWanted(supply));

    /// <summary>The market price of a good in the next season, unless it is wanted then.</summary>
    public int PriceNextSeason(BusinessSupply supply) =>
        PriceIn(supply, life.PlayerData.month % DataManager.MonthsPerYear + 1, isWanted: false);

    public bool IsInSeason(BusinessSupply supply) => PercentIn(supply, life.PlayerData.month) == InSeason;

    public bool IsOutOfSeason(BusinessSupply supply) => PercentIn(supply, life.PlayerData.month) == OutOfSeason;

    /// <summary>Whether everybody wants a good this week.</summary>
    public bool IsWanted(BusinessSupply supply) => Shop.wantedGoods.Contains(supply.id);

    /// <summary>Weekly: draws the goods that are wanted, among those that the shop can buy, and lets all prices follow the market.</summary>
    internal void RunWeek()
    {
        var offered = life.GameData.AllBusinessSupplys
            .Where(supply => life.ShopStock.IsOffered(supply) && !IsWanted(supply))
            .Select(supply => supply.id)
            .ToArray();
        life.Random.Shuffle(offered);
        Shop.wantedGoods = [.. offered.Take(WantedGoods)];
        foreach (var line in Shop.goods)
        {
            if (life.GameData.AllBusinessSupplys.Find(line.Id) is { } supply) ShopStockRules.SetMarketPrice(line, PriceOf(supply));
        }
    }

    static int PriceIn(BusinessSupply supply, int month, bool isWanted) =>
        supply.price * PercentIn(supply, month) / Usual * (isWanted ? Wanted : Usual) / Usual;

    static int PercentIn(BusinessSupply supply, int month)
    {
        if (supply.season == 0) return Usual;
        return Math.Abs(supply.season - month) switch
        {
            0 => InSeason,
            DataManager.MonthsPerYear / 2 => OutOfSeason,
            _ => Usual,
        };
    }
}
