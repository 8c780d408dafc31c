namespace LanternStreet.Core.Ecommerce;

/// <summary>The goods that the shop's orders have opened and that it has not bought yet, and what a good earns in a week.</summary>
public sealed class ShopNewGoodsRules(DataManager life)
{
    /// <summary>All new goods, the last one that has opened first.</summary>
    public IEnumerable<BusinessSupply> All => life.GameData.AllBusinessSupplys.Where(IsNew).OrderByDescending(supply => supply.dailyOrders);

    /// <summary>
    /// The new good that would earn most, or null if none would earn more than those that the shop has. For a shop that never had any
    /// goods, all that it can buy are new.
    /// </summary>
    public BusinessSupply? Best
    {
        get
        {
            var newGoods = Stock.Lines.Count > 0 ? All : life.GameData.AllBusinessSupplys.Where(Stock.IsOffered);
            var leastMargin = BestSoFar is { } old ? Math.Max(Stock.MarginOf(old), 0) : 0;
            return newGoods.MaxBy(Stock.MarginOf) is { } best && Stock.MarginOf(best) > leastMargin ? best : null;
        }
    }

    /// <summary>The good that earns most of those that the shop has bought before, or null.</summary>
    public BusinessSupply? BestSoFar =>
        life.GameData.AllBusinessSupplys.Where(supply => Stock.LineOf(supply) != null).MaxBy(Stock.MarginOf);

    ShopStockRules Stock => life.ShopStock;

    /// <summary>
    /// The parcels of one good that can leave in a week at its market price, with average luck: its orders, or its part of the packers'
    /// time among the goods on sale, these included.
    /// </summary>
    long ParcelsInWeekWith(IEnumerable<BusinessSupply> goods)
    {
        var kinds = Stock.LinesOnSale.Select(line => line.Id).Union(goods.Select(supply => supply.id)).Count();
        return life.OnlineShop.Schedule.Days * Math.Min(life.ShopDays.ExpectedOrdersOfGood, life.ShopStaff.GetDailyCostOrders() / kinds);
    }

    /// <summary>Whether the shop's orders have opened a good that it has not bought yet.</summary>
    public bool IsNew(BusinessSupply supply) => supply.dailyOrders > 0 && Stock.IsOffered(supply) && Stock.LineOf(supply) == null;

    /// <summary>
    /// What a good earns in a week at its market price while it is in stock. Show this figure on every screen, so that the player can
    /// compare all goods.
    /// </summary>
    /// <param name="supply">The good.</param>
    /// <param name="others">New goods that will be on sale with it. To compare goods, name the same ones for each.</param>
    public long WeekProfitOf(BusinessSupply supply, params IEnumerable<BusinessSupply> others) =>
        ParcelsInWeekWith([supply, .. others]) * Stock.MarginOf(supply);

    /// <summary>An order of new goods for a week, at their lowest price if room and money suffice.</summary>
    public SupplyOrder CreateOrder(IReadOnlyList<BusinessSupply> goods)
    {
        var lots = ShopRestockRules.LotsFor(Math.Max(ParcelsInWeekWith(goods), 1));
        return life.ShopRestock.CreateOrderOf(goods.Select(supply => (supply, lots)));
    }

    /// <summary>The reason why an order of <see cref="CreateOrder"/> is empty, or null if it is not.</summary>
    public Refusal? RefusalOf(SupplyOrder order, IEnumerable<BusinessSupply> goods)
    {
        if (order.Units > 0) return null;
        return goods.Any(supply => Stock.MarginOf(supply) > 0) ? ShopAccountRules.NotEnoughFunds : ShopRestockRules.EarnsNothing;
    }

    /// <summary>Buys new goods and puts them on sale. A sale at the lowest prices goes on with them.</summary>
    public void BuyAndSell(SupplyOrder order)
    {
        if (Stock.RefusalOf(order) != null) return;
        var isCheapSale = Stock.IsCheapSale;
        Stock.Buy(order);
        foreach (var (supply, _) in order.Lines) ShopStockRules.SetOnSale(Stock.LineOf(supply)!, isOnSale: true);
        if (isCheapSale) Stock.BeginCheapSale();
    }
}
