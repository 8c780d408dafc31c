namespace LanternStreet.Core.Ecommerce;

/// <summary>
/// Chooses the goods that earn most, and buys what those on sale will need until the week is over, all at once. It leaves out those that
/// earn nothing at their price: they would take the packers' time from better ones.
/// </summary>
public sealed class ShopRestockRules(DataManager life)
{
    internal static readonly Refusal EarnsNothing = Refusal.Of(Txt.WouldEarnNothing);

    ShopStockRules Stock => life.ShopStock;

    /// <summary>The reason why nothing can be bought, or null.</summary>
    public Refusal? RefusalOf(SupplyOrder order)
    {
        if (!Stock.LinesOnSale.Any()) return Refusal.Of(Txt.NothingOnSale);
        if (order.Units > 0) return null;
        if (MissingGoods().FirstOrDefault() is not { Supply: not null } missing)
            return LinesLeftOut.Any() ? EarnsNothing : Refusal.Of(Txt.HasEnough);
        return order.RefusalOfMore(missing.Supply);
    }

    /// <summary>The goods on sale of which it makes sense to buy more now.</summary>
    public IEnumerable<BusinessCompanyGoods> LinesWorthBuying
    {
        get
        {
            var postage = life.OnlineShop.Postage;
            return Stock.LinesOnSale.Where(line => SupplyOf(line) is { } supply
                && Earns(supply, ShopStockRules.UnitsForLowestPrice, postage));
        }
    }

    /// <summary>The goods on sale that have run out, or nearly, and of which no more are bought.</summary>
    public IEnumerable<BusinessCompanyGoods> LinesLeftOut =>
        Stock.LinesOnSale.Where(line => line.amount < ShopStockRules.LotSize).Except(LinesWorthBuying);

    /// <summary>The ordered goods that have run out and that the order brings back, the best ones first.</summary>
    public IEnumerable<BusinessSupply> SoldOut =>
        MissingGoods().Select(good => good.Supply).Where(supply => Stock.LineOf(supply) is { amount: 0, orders: > 0 });

    /// <summary>The units that the goods on sale need for the rest of the week, beside those in stock.</summary>
    public int MissingUnits => MissingGoods().Sum(good => good.Units);

    /// <summary>The units that do not fit into the warehouse if the goods on sale are bought for the whole week, at the lowest price.</summary>
    public long MissingRoom => Math.Max(
        MissingGoods().Sum(good => (long)Math.Max(good.Units, ShopStockRules.UnitsForLowestPrice)) - Stock.FreeStorage, 0);

    /// <summary>
    /// The goods in stock that earn most, as many as keep the packers busy this week. These share their day among all goods on sale,
    /// so any others would only take time from the best ones. A sale at the lowest prices wants all of them.
    /// </summary>
    public IReadOnlyList<BusinessCompanyGoods> BestLines
    {
        get
        {
            if (Stock.IsCheapSale) return [.. Stock.LinesOnSale, .. Stock.LinesToPutOnSale];
            var best = new List<BusinessCompanyGoods>();
            var days = Math.Max(life.OnlineShop.CertainDaysToWork, 1);
            var parcels = days * life.ShopStaff.GetDailyCostOrders();
            foreach (var line in Stock.LinesOnSale.Where(line => line.amount > 0).Concat(Stock.LinesToPutOnSale).OrderByDescending(Stock.MarginOf))
            {
                if (parcels <= 0) break;
                best.Add(line);
                parcels -= life.ShopDays.ExpectedDemandOf(line, days);
            }
            return best;
        }
    }

    /// <summary>Whether <see cref="SellBest"/> would change nothing.</summary>
    public bool SellsBest => Stock.LinesOnSale.Where(line => line.amount > 0).ToHashSet().SetEquals(BestLines);

    /// <summary>Puts the <see cref="BestLines"/> on sale, and takes off the others in stock. Those that have run out stay, to be bought again.</summary>
    public void SellBest()
    {
        var best = BestLines;
        foreach (var line in Stock.Lines.Where(line => line.amount > 0 && ShopStockRules.IsOnSale(line) != best.Contains(line)).ToList())
            ShopStockRules.SetOnSale(line, best.Contains(line));
    }

    /// <summary>Whether the shop would still survive the month's report after a purchase of goods. What it sells this week pays salaries, too.</summary>
    public bool SurvivesBuying(long cost) => life.ShopReports.WouldSurvive(cost - ExpectedSales);

    /// <summary>What the parcels that are left to send this week will bring with average luck, less their postage.</summary>
    long ExpectedSales
    {
        get
        {
            if (life.OnlineShop.IsWeekDone) return 0;
            var postage = life.OnlineShop.Postage;
            return life.ShopDays.ExpectedParcels(life.OnlineShop.CertainDaysToWork)
                .Sum(good => good.Parcels * (ShopStockRules.PriceOnSale(good.Line) - postage));
        }
    }

    /// <summary>
    /// The order that fills the shelves for the rest of the week. What earns most comes first, if the money does not suffice for all.
    /// Of goods that sell slowly it buys enough for the lowest price. The next weeks sell the rest.
    /// </summary>
    public SupplyOrder CreateOrder() => CreateOrderOf(MissingGoods());

    /// <summary>An order of these goods, as far as the money suffices. The first ones come first, and the warehouse grows with them.</summary>
    internal SupplyOrder CreateOrderOf(IEnumerable<(BusinessSupply Supply, int Units)> goods)
    {
        // Several orders in a row would cost the same, so there is no limit for one good.
        var order = new SupplyOrder(life, maxUnits: int.MaxValue, addsRoom: true);
        foreach (var (supply, units) in goods) order.SetUnits(supply, units);
        var postage = life.OnlineShop.Postage;
        foreach (var (supply, units) in order.Lines.ToList())
        {
            if (units < ShopStockRules.UnitsForLowestPrice && order.MaxUnitsOf(supply) >= ShopStockRules.UnitsForLowestPrice)
                order.SetUnits(supply, ShopStockRules.UnitsForLowestPrice);

            // A few units can cost more than they bring.
            if (!Earns(supply, order.UnitsOf(supply), postage)) order.SetUnits(supply, 0);
        }
        return order;
    }

    /// <summary>The goods on sale that will run out this week, and the units that are missing, in whole lots.</summary>
    IEnumerable<(BusinessSupply Supply, int Units)> MissingGoods() =>
        from need in life.ShopDays.ExpectedParcels(life.OnlineShop.DaysToWork)
        let supply = SupplyOf(need.Line)
        let missing = need.Parcels - need.Line.amount
        where supply != null && missing > 0
        orderby Stock.MarginOf(need.Line) descending
        select (supply, LotsFor(missing));

    BusinessSupply? SupplyOf(BusinessCompanyGoods line) => life.GameData.AllBusinessSupplys.Find(line.Id);

    bool Earns(BusinessSupply supply, int units, int postage)
    {
        var price = Stock.LineOf(supply) is { } line ? ShopStockRules.PriceOnSale(line) : supply.price;
        return price > ShopStockRules.UnitPriceOf(supply, units) + postage;
    }

    /// <summary>This many units, in whole lots.</summary>
    internal static int LotsFor(long units) =>
        (int)Math.Min((units + ShopStockRules.LotSize - 1) / ShopStockRules.LotSize * ShopStockRules.LotSize, ShopCapacityRules.MaxStorage);

    static class Txt
    {
        public const int NothingOnSale = 774800;
        public const int HasEnough = 774801;
        public const int WouldEarnNothing = 774842;
    }
}
