namespace LanternStreet.Core.Ecommerce;

/// <summary>
/// Which goods in stock should be on sale together. Each gets the same part of the packers' day, and what it does not need of it is lost, so
/// a few pieces of one good can hold up all others.
/// </summary>
public sealed class ShopShelfRules(DataManager life)
{
    /// <summary>How much more the others must earn without a good before it is in their way.</summary>
    const double ClearlyMore = 1.05;

    /// <summary>How many times its usual orders a shop can soon get as its fans grow.</summary>
    const int GrowthAhead = 5;

    /// <summary>The goods on sale of which so few are left that the others would earn more without them.</summary>
    public IReadOnlyList<BusinessCompanyGoods> LinesInTheWay
    {
        get
        {
            var lines = InStock.ToList();
            return [.. lines.Except(BestOf(lines))];
        }
    }

    /// <summary>Whether the dearest good of all is on sale.</summary>
    internal bool HasBestGoods => Stock.LineOf(life.GameData.AllBusinessSupplys.MaxBy(supply => supply.price)!) is { } line && ShopStockRules.IsOnSale(line);

    ShopStockRules Stock => life.ShopStock;

    internal IEnumerable<BusinessCompanyGoods> InStock => Stock.LinesOnSale.Where(line => line.amount > 0);

    /// <summary>Puts a good on sale or takes it off, as the owner wants. One that is in the way then stays all the same.</summary>
    public void Choose(BusinessCompanyGoods line, bool isOnSale)
    {
        ShopStockRules.SetOnSale(line, isOnSale);
        line.isKeptOnSale = false;
        line.isKeptOnSale = isOnSale && LinesInTheWay.Contains(line);
    }

    /// <summary>Buys goods that the owner has chosen. Those on sale stay there, also if they are in the way.</summary>
    public void Buy(SupplyOrder order)
    {
        Stock.Buy(order);
        foreach (var line in order.Lines.Select(good => Stock.LineOf(good.Supply)).OfType<BusinessCompanyGoods>().Where(ShopStockRules.IsOnSale))
            Choose(line, isOnSale: true);
    }

    /// <summary>Takes the <see cref="LinesInTheWay"/> off sale.</summary>
    public void MakeRoom()
    {
        foreach (var line in LinesInTheWay) ShopStockRules.SetOnSale(line, isOnSale: false);
    }

    /// <summary>
    /// These goods without those of which too few are left for their part of a day beside the others, if these earn clearly more without them.
    /// While the shop wants orders, no good is in the way: each brings some. Neither is one that the owner wants on sale, or of which it makes
    /// sense to buy more, since only goods on sale are restocked.
    /// </summary>
    /// <param name="lines">The goods.</param>
    /// <param name="restocked">Those among them that will not run out.</param>
    internal IReadOnlyList<BusinessCompanyGoods> BestOf(
        IReadOnlyList<BusinessCompanyGoods> lines, params IReadOnlyCollection<BusinessCompanyGoods> restocked)
    {
        if (lines.Count < 2 || WantsOrders) return lines;
        var stay = life.ShopRestock.WorthBuyingAmong(lines).Union(restocked).Union(lines.Where(line => line.isKeptOnSale)).ToHashSet();
        var capacity = life.ShopStaff.GetDailyCostOrders();
        var days = Math.Max(life.OnlineShop.DaysToWork, 1);
        var postage = life.OnlineShop.Postage;
        var largestFirst = lines.OrderByDescending(stay.Contains).ThenByDescending(line => line.amount).ToList();
        var best = Enumerable.Range(1, lines.Count - 1)
            .Where(kept => !stay.Contains(largestFirst[kept]) && largestFirst[kept].amount < capacity / (kept + 1))
            .Select(kept => largestFirst.GetRange(0, kept))
            .MaxBy(ProfitOf);
        return best != null && ProfitOf(best) > ClearlyMore * ProfitOf(lines) ? best : lines;

        long ProfitOf(IReadOnlyList<BusinessCompanyGoods> choice) => life.ShopDays.ParcelsOf(choice, days, restocked)
            .Sum(sent => sent.Parcels * Math.Max(ShopStockRules.GainOf(sent.Line) - postage, 0));
    }

    /// <summary>
    /// Whether orders count for more than parcels: in a sale at the lowest prices, and while the usual days will soon bring enough of them for
    /// the next good.
    /// </summary>
    bool WantsOrders
    {
        get
        {
            if (Stock.IsCheapSale) return true;
            var supplies = life.GameData.AllBusinessSupplys;
            var offered = supplies.Count(Stock.IsOffered);
            return offered < supplies.Count
                && supplies.Where(supply => !Stock.IsOffered(supply)).Min(supply => supply.dailyOrders) < GrowthAhead * offered * life.ShopDays.ExpectedOrdersOfGood;
        }
    }
}
