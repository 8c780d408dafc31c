namespace LanternStreet.Core.Ecommerce;

/// <summary>
/// Which goods in stock should be on sale together. Each gets the same part of the packers' day, and what it does not need of it is lost, so
/// a few pieces of one good can hold up all others.
/// </summary>
public sealed class ShopShelfRules(DataManager life)
{
    /// <summary>How much more the others must earn without a good before it is in their way, and the shop with a good before it is worth adding.</summary>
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

    /// <summary>
    /// How much less the next day would bring in a sale of all goods at their lowest prices, with average luck and today's stock, or 0. The
    /// packers then share their day between all goods, and better orders wait.
    /// </summary>
    public long LostSalesInCheapSale
    {
        get
        {
            var usual = SalesOf(Stock.LinesOnSale.Select(line => CopyAt(line, line.sPrice)));
            return Math.Max(usual - SalesOf(Stock.Lines.Select(line => CopyAt(line, ShopStockRules.CheapestPriceOf(line)))), 0);

            // Copies, because sending takes the parcels out of the stock.
            static BusinessCompanyGoods CopyAt(BusinessCompanyGoods line, int price) => new()
            {
                Id = line.Id,
                mPrice = line.mPrice,
                sPrice = price,
                amount = line.amount,
                orders = line.orders,
                ordersAtOtherPrices = [.. line.ordersAtOtherPrices.Select(batch => new BusinessCompanyOrders { price = batch.price, orders = batch.orders })],
            };

            long SalesOf(IEnumerable<BusinessCompanyGoods> lines) => life.ShopDays.ParcelsOf([.. lines], 1, []).ToList().Sum(sent =>
            {
                sent.Line.orders = life.ShopDays.OrdersIn(1, sent.Line);
                return ShopStockRules.Send(sent.Line, sent.Parcels);
            });
        }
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
        var largestFirst = lines.OrderByDescending(stay.Contains).ThenByDescending(line => line.amount).ToList();
        var best = Enumerable.Range(1, lines.Count - 1)
            .Where(kept => !stay.Contains(largestFirst[kept]) && largestFirst[kept].amount < capacity / (kept + 1))
            .Select(kept => largestFirst.GetRange(0, kept))
            .MaxBy(choice => ProfitOf(choice, restocked));
        return best != null && ProfitOf(best, restocked) > ClearlyMore * ProfitOf(lines, restocked) ? best : lines;
    }

    /// <summary>
    /// Those of some goods with which the shop earns most beside others. There are none if each would only take the packers' time from these:
    /// from what is in stock now, or from what the shop can buy again. Packers who can still be hired count, too: nobody hires them without orders.
    /// </summary>
    /// <param name="lines">The goods.</param>
    /// <param name="others">The goods that are on sale anyway.</param>
    internal IReadOnlyList<BusinessCompanyGoods> WorthAdding(IEnumerable<BusinessCompanyGoods> lines, IReadOnlyCollection<BusinessCompanyGoods> others)
    {
        var best = lines.OrderByDescending(ShopStockRules.GainOf).ToList();
        var capacity = life.ShopStaff.MostDailyParcels;
        Choose(others, []);
        if (best.Count == 0) return best;
        var restocked = life.ShopRestock.CreateOrder().Lines.Select(line => Stock.LineOf(line.Supply)!).ToList();
        if (restocked.Count > 0) Choose([.. others.Union(restocked)], restocked);
        return best;

        void Choose(IReadOnlyCollection<BusinessCompanyGoods> beside, IReadOnlyCollection<BusinessCompanyGoods> full)
        {
            var profits = Enumerable.Range(0, best.Count + 1).Select(count => ProfitOf([.. beside, .. best.Take(count)], full, capacity)).ToList();
            best = profits.Max() > ClearlyMore * profits[0] ? best.GetRange(0, profits.IndexOf(profits.Max())) : [];
        }
    }

    /// <summary>Whether the shop earns more with a new good, of which it buys enough, beside those that it can restock.</summary>
    internal bool EarnsMoreWith(BusinessCompanyGoods newLine)
    {
        var restocked = life.ShopRestock.LinesWorthBuying;
        var lines = BestOf([.. InStock.Union(restocked)], restocked);
        return ProfitOf([.. lines, newLine], [.. restocked, newLine]) > ProfitOf(lines, restocked);
    }

    /// <summary>What these goods earn together in the days that are left to work.</summary>
    long ProfitOf(IReadOnlyList<BusinessCompanyGoods> choice, IReadOnlyCollection<BusinessCompanyGoods> restocked, long? capacity = null)
    {
        var postage = life.OnlineShop.Postage;
        return life.ShopDays.ParcelsOf(choice, Math.Max(life.OnlineShop.DaysToWork, 1), restocked, capacity)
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
