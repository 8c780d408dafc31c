namespace LanternStreet.Core.Ecommerce;

/// <summary>
/// Buys what the goods on sale will need until the week is over, all at once. It leaves out those that would take the packers' time from
/// better ones: all goods in stock get the same part of it. Without stock, their orders still count for new goods and investors.
/// </summary>
public sealed class ShopRestockRules(DataManager life)
{
    /// <summary>How much more is bought than usual luck needs, while the packers have time for more orders.</summary>
    const double Reserve = 1.1;

    internal static readonly Refusal EarnsNothing = Refusal.Of(Txt.WouldEarnNothing);

    ShopStockRules Stock => life.ShopStock;

    /// <summary>The reason why nothing can be bought, or null.</summary>
    public Refusal? RefusalOf(SupplyOrder order)
    {
        if (!Stock.LinesOnSale.Any()) return Refusal.Of(Txt.NothingOnSale);
        if (order.Units > 0) return null;
        if (MissingGoods().FirstOrDefault() is not { Supply: not null } missing)
        {
            if (LinesLeftOut.Any()) return EarnsNothing;
            return Refusal.Of(LeavesCheapGoods ? Txt.HasEnoughOfBest : Txt.HasEnough);
        }
        return order.RefusalOfMore(missing.Supply);
    }

    /// <summary>Buys an order, and leaves on sale what then earns most together.</summary>
    public void Buy(SupplyOrder order)
    {
        Stock.Buy(order);
        life.ShopShelves.MakeRoom();
    }

    /// <summary>The goods on sale of which it makes sense to buy more now: those that earn most, and as many as earn most together.</summary>
    public IReadOnlyList<BusinessCompanyGoods> LinesWorthBuying => WorthBuyingAmong(Stock.LinesOnSale);

    /// <summary>Whether the goods that are worth buying bring as many orders as the packers can send.</summary>
    internal bool KeepsPackersBusy => LinesWorthBuying.Sum(line => life.ShopDays.OrdersIn(DaysToServe, line)) >= MaxParcels;

    int DaysToServe => Math.Max(life.OnlineShop.DaysToWork, 1);

    /// <summary>The parcels that the packers can send in the days that are left.</summary>
    long MaxParcels => DaysToServe * life.ShopStaff.GetDailyCostOrders();

    /// <summary>What a parcel brings above the lowest purchase price. A dear good at a low price brings less than a cheaper one.</summary>
    int GainOf(BusinessCompanyGoods line) =>
        ShopStockRules.PriceOnSale(line) - ShopStockRules.UnitPriceOf(SupplyOf(line)!, ShopStockRules.UnitsForLowestPrice);

    /// <summary>As <see cref="LinesWorthBuying"/>, if these goods were on sale.</summary>
    internal IReadOnlyList<BusinessCompanyGoods> WorthBuyingAmong(IEnumerable<BusinessCompanyGoods> lines)
    {
        var best = ThoseThatEarn(lines).OrderByDescending(GainOf).ToList();
        var orders = best.ConvertAll(line => life.ShopDays.OrdersIn(DaysToServe, line));
        var postage = life.OnlineShop.Postage;
        return best.GetRange(0, Enumerable.Range(1, best.Count).DefaultIfEmpty().MaxBy(ProfitWith));

        // Each kind gets the same part of the packers' time.
        long ProfitWith(int kinds) =>
            best.Take(kinds).Zip(orders, (line, wanted) => (GainOf(line) - postage) * Math.Min(wanted, MaxParcels / kinds)).Sum();
    }

    /// <summary>Whether goods run out of which no more are bought, because better ones keep the packers busy.</summary>
    public bool LeavesCheapGoods => LinesThatEarn.Except(LinesWorthBuying).Any(line => line.amount < ShopStockRules.LotSize);

    IEnumerable<BusinessCompanyGoods> LinesThatEarn => ThoseThatEarn(Stock.LinesOnSale);

    IEnumerable<BusinessCompanyGoods> ThoseThatEarn(IEnumerable<BusinessCompanyGoods> lines)
    {
        var postage = life.OnlineShop.Postage;
        return lines.Where(line => SupplyOf(line) is { } supply && Earns(supply, ShopStockRules.UnitsForLowestPrice, postage));
    }

    /// <summary>The goods on sale that have run out, or nearly, and would earn nothing.</summary>
    public IEnumerable<BusinessCompanyGoods> LinesLeftOut =>
        Stock.LinesOnSale.Where(line => line.amount < ShopStockRules.LotSize).Except(LinesThatEarn);

    /// <summary>The ordered goods that have run out and that the order brings back, the best ones first.</summary>
    public IEnumerable<BusinessSupply> SoldOut =>
        MissingGoods().Select(good => good.Supply).Where(supply => Stock.LineOf(supply) is { amount: 0, orders: > 0 });

    /// <summary>The units that the goods on sale need for the rest of the week, beside those in stock.</summary>
    public int MissingUnits => MissingGoods().Sum(good => good.Units);

    /// <summary>The units that do not fit into the warehouse if the goods on sale are bought for the whole week, at the lowest price.</summary>
    public long MissingRoom => Math.Max(
        MissingGoods().Sum(good => (long)Math.Max(good.Units, ShopStockRules.UnitsForLowestPrice)) - Stock.FreeStorage, 0);

    /// <summary>Whether the shop would still survive the month's report after an order. What it sells this week pays salaries, too.</summary>
    public bool SurvivesBuying(SupplyOrder order) => life.ShopReports.WouldSurvive(order.Cost - ExpectedSalesWith(order));

    /// <summary>What the parcels that are left to send this week will bring with average luck, less their postage.</summary>
    long ExpectedSalesWith(SupplyOrder order)
    {
        if (life.OnlineShop.IsWeekDone) return 0;
        var postage = life.OnlineShop.Postage;
        return life.ShopDays.ExpectedParcels(life.OnlineShop.CertainDaysToWork).Sum(good =>
        {
            var units = good.Line.amount + (SupplyOf(good.Line) is { } supply ? order.UnitsOf(supply) : 0);
            return Math.Min(good.Parcels, units) * (ShopStockRules.PriceOnSale(good.Line) - postage);
        });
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
        foreach (var (supply, units) in goods)
        {
            order.SetUnits(supply, units);

            // A larger order can cost less.
            if (Stock.RefusalOf(order) != null) order.SetUnits(supply, order.MaxUnitsOf(supply));
        }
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
    IEnumerable<(BusinessSupply Supply, int Units)> MissingGoods()
    {
        var needs = life.ShopDays.ExpectedParcels(life.OnlineShop.DaysToWork).ToList();
        var reserve = needs.Sum(need => need.Parcels) < MaxParcels ? Reserve : 1;
        return from need in needs
               let supply = SupplyOf(need.Line)
               let missing = need.Parcels - need.Line.amount
               where supply != null && missing > 0
               orderby Stock.MarginOf(need.Line) descending
               select (supply, LotsFor((long)(missing * reserve)));
    }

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
        public const int HasEnoughOfBest = 774843;
        public const int WouldEarnNothing = 774842;
    }
}
