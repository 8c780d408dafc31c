namespace LanternStreet.Core.Ecommerce;

/// <summary>The goods that the shop's orders have opened and that it has not bought yet, and what a good earns in a week.</summary>
public sealed class ShopNewGoodsRules(DataManager life)
{
    /// <summary>All new goods, the last one that has opened first.</summary>
    public IEnumerable<BusinessSupply> All => life.GameData.AllBusinessSupplys.Where(IsNew).OrderByDescending(supply => supply.dailyOrders);

    /// <summary>
    /// The new good that would earn most, or null if none would earn more than those that the shop restocks. For a shop that never had any
    /// goods, all that it can buy are new.
    /// </summary>
    public BusinessSupply? Best
    {
        get
        {
            var newGoods = Stock.Lines.Count > 0 ? All : life.GameData.AllBusinessSupplys.Where(Stock.IsOffered);
            var leastMargin = life.ShopRestock.KeepsPackersBusy ? life.ShopRestock.LinesWorthBuying.Select(Stock.MarginOf).DefaultIfEmpty().Min() : 0;
            return newGoods.MaxBy(Stock.MarginOf) is { } best && Stock.MarginOf(best) > leastMargin && life.ShopShelves.EarnsMoreWith(LineFor(best)) ? best : null;
        }
    }

    /// <summary>The good that earns most of those that the shop has bought before, or null.</summary>
    public BusinessSupply? BestSoFar =>
        life.GameData.AllBusinessSupplys.Where(supply => Stock.LineOf(supply) != null).MaxBy(Stock.MarginOf);

    ShopStockRules Stock => life.ShopStock;

    /// <summary>Whether the shop's orders have opened a good that it has not bought yet.</summary>
    public bool IsNew(BusinessSupply supply) => supply.dailyOrders > 0 && Stock.IsOffered(supply) && Stock.LineOf(supply) == null;

    /// <summary>
    /// What a good earns in a week at its market price, if the packers have time for all its orders. Show this figure on every screen, so that
    /// the player can compare all goods.
    /// </summary>
    public long WeekProfitOf(BusinessSupply supply) => Stock.MarginOf(supply)
        * life.OnlineShop.Schedule.Days * Math.Min(life.ShopDays.ExpectedOrdersOfGood, life.ShopStaff.GetDailyCostOrders());

    /// <summary>
    /// An order of new goods that lasts until the week is over, so that they do not hold up the others, at their lowest price if room and money
    /// suffice.
    /// </summary>
    public SupplyOrder CreateOrder(IReadOnlyList<BusinessSupply> goods)
    {
        var lines = goods.Select(LineFor).ToList();
        BusinessCompanyGoods[] restocked = [.. life.ShopRestock.LinesWorthBuying, .. lines];
        var best = life.ShopShelves.BestOf([.. life.ShopShelves.InStock.Union(restocked)], restocked);
        var parcels = life.ShopDays.ParcelsOf(best, Math.Max(life.OnlineShop.DaysToWork, 1), restocked).ToList();
        return life.ShopRestock.CreateOrderOf(goods.Select(supply =>
            (supply, ShopRestockRules.LotsFor(Math.Max(parcels.FirstOrDefault(good => good.Line.Id == supply.id).Parcels, 1)))));
    }

    /// <summary>A good as it will be on sale.</summary>
    static BusinessCompanyGoods LineFor(BusinessSupply supply) => new() { Id = supply.id, mPrice = supply.price, sPrice = supply.price };

    /// <summary>An order of one lot of each good that the shop can buy and has never had, as far as the money suffices.</summary>
    public SupplyOrder CreateSmallestOrder()
    {
        var order = new SupplyOrder(life, addsRoom: true);
        foreach (var supply in life.GameData.AllBusinessSupplys.Where(supply => Stock.IsOffered(supply) && Stock.LineOf(supply) == null))
            order.SetUnits(supply, ShopStockRules.LotSize);
        return order;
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
        foreach (var (supply, _) in order.Lines) life.ShopShelves.Choose(Stock.LineOf(supply)!, isOnSale: true);
        if (isCheapSale) Stock.BeginCheapSale();
        else life.ShopShelves.MakeRoom();
    }
}
