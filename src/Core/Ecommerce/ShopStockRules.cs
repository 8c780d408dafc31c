namespace LanternStreet.Core.Ecommerce;

/// <summary>The goods of the online shop: buying them, their prices, and what is on sale.</summary>
public sealed class ShopStockRules(DataManager life)
{
    /// <summary>Goods are bought in lots of this size.</summary>
    public const int LotSize = 100;

    /// <summary>The most units of one good in an order.</summary>
    public const int MaxUnits = 10_000;

    // Each lot makes all units cheaper, down to the lowest price.
    const float DiscountPerLot = .1f;
    const float LowestPrice = .3f;
    const int LotsForLowestPrice = 8;

    /// <summary>From this many units on, a good costs no less.</summary>
    public const int UnitsForLowestPrice = LotsForLowestPrice * LotSize;

    /// <summary>The lowest selling price, as a part of the market price.</summary>
    const float LowestSellingPrice = .2f;

    const int OnSale = 1;

    internal static readonly Refusal NoRoom = Refusal.OfShop(BusinessCommonTxt.NoRoom);

    BusinessCompanyBase Shop => life.PlayerData.businessCompanyBase;

    /// <summary>All goods that the shop has ever bought.</summary>
    public IReadOnlyList<BusinessCompanyGoods> Lines => Shop.goods;

    public IEnumerable<BusinessCompanyGoods> LinesOnSale => Shop.goods.Where(IsOnSale);

    /// <summary>
    /// The goods that fill at least a lot in the warehouse, and would earn something beside those on sale. The postage is that of a
    /// week in which the packers are busy. While nothing is on sale, smaller amounts count, too, and so do the goods that
    /// <see cref="ClearShelves"/> has taken off, whatever they earn.
    /// </summary>
    public IEnumerable<BusinessCompanyGoods> LinesToPutOnSale
    {
        get
        {
            var postage = life.OnlineShop.PostageOfBusyWeek;
            var isEmpty = !LinesOnSale.Any();
            var leastAmount = isEmpty ? 1 : LotSize;
            var lines = Shop.goods
                .Where(line => !IsOnSale(line) && line.amount >= leastAmount && ((isEmpty && line.isTakenOff) || Earns(line)))
                .ToList();
            if (lines.Count == 0) return lines;
            var before = isEmpty ? lines.Where(line => line.isTakenOff).ToList() : life.ShopShelves.InStock.ToList();
            var added = life.ShopShelves.WorthAdding(lines.Except(before), before);

            // What would be in the way at once waits for more packers.
            return life.ShopShelves.BestOf([.. before, .. added]).Intersect(lines);

            bool Earns(BusinessCompanyGoods line) => GainOf(line) > postage;
        }
    }

    /// <summary>The units that still fit into the warehouse.</summary>
    public long FreeStorage => Shop.stores - GetAllGoodsAmount();

    public static bool IsOnSale(BusinessCompanyGoods line) => line.state == OnSale;

    /// <summary>The goods that were bought and have never been offered to anybody.</summary>
    public int NewLines => Shop.goods.Count(IsWaitingForSale);

    /// <summary>Whether a good was bought and has never been offered to anybody.</summary>
    public static bool IsWaitingForSale(BusinessCompanyGoods line) => line.amount > 0 && !IsOnSale(line) && IsNew(line);

    /// <summary>Whether a good is or was on sale.</summary>
    internal bool HasOffered(int supplyId) => Shop.goods.Exists(line => line.Id == supplyId && (IsOnSale(line) || !IsNew(line)));

    public long GetAllGoodsAmount() => Shop.goods.Sum(line => (long)line.amount);

    /// <summary>The stock of the goods that are on sale.</summary>
    public long GetAllGoodsStores() => LinesOnSale.Sum(line => (long)line.amount);

    /// <summary>The orders for goods on sale that wait to be sent.</summary>
    public long GetAllGoodsOrders() => LinesOnSale.Sum(line => line.orders);

    public long GetGoodsAmountByType(int type) => Shop.goods.Where(line => line.type == type).Sum(line => (long)line.amount);

    /// <summary>The number of different goods in stock.</summary>
    public int GetTypeNumByGoodsAmount() => Shop.goods.Count(line => line.amount > 0);

    public BusinessCompanyGoods? LineOf(BusinessSupply supply) => Shop.goods.Find(line => line.Id == supply.id);

    /// <summary>The name of a good in the player's language.</summary>
    public string NameOf(int supplyId) =>
        life.GameData.AllBusinessSupplys.Find(supplyId) is { } row ? life.GameData.Pick(row.name, row.name_cht, row.name_eng) : "";

    /// <summary>The most new orders of a day. The more there were, the more goods the shop is offered.</summary>
    public long BestDay => Shop.TopDailyOrders;

    /// <summary>Whether a good can be bought.</summary>
    public bool IsOffered(BusinessSupply supply) => BestDay >= supply.dailyOrders || LineOf(supply) != null;

    /// <summary>The price of one unit in an order of this many.</summary>
    public static int UnitPriceOf(BusinessSupply supply, int units) => UnitPriceAt(supply.price, units);

    /// <summary>As <see cref="UnitPriceOf"/>, for a good with this market price.</summary>
    static int UnitPriceAt(int marketPrice, int units)
    {
        // In single precision, as the prices have always been. The exact products would be 1 lower for some goods.
        var lots = units / LotSize;
        if (lots <= 0) return 0;
        var part = lots >= LotsForLowestPrice ? LowestPrice : lots * -DiscountPerLot + 1;
        return (int)MathF.Ceiling(part * marketPrice);
    }

    /// <summary>The reason why an order cannot be placed, or null.</summary>
    public Refusal? RefusalOf(SupplyOrder order)
    {
        if (order.Units > order.Room) return NoRoom;
        return life.ShopAccount.CanPay(order.Cost) ? null : ShopAccountRules.NotEnoughFunds;
    }

    /// <summary>Buys goods. New ones are off sale at first.</summary>
    public void Buy(SupplyOrder order)
    {
        if (order.Units == 0 || RefusalOf(order) != null) return;
        life.ShopCapacity.MakeRoomFor(order.Units);
        foreach (var (supply, units) in order.Lines) Store(supply, units);
        life.ShopAccount.Pay(order.Cost, account => ref account.purchaseCost, report => ref report.purchaseCost);
    }

    /// <summary>Puts a good on sale or takes it off. A new one that still has its purchase price then gets its market price.</summary>
    public static void SetOnSale(BusinessCompanyGoods line, bool isOnSale)
    {
        if (isOnSale) ChangePrice(line, PriceOnSale(line));
        line.isOnlyInCheapSale = false;
        line.state = isOnSale ? OnSale : 0;
    }

    /// <summary>Puts all <see cref="LinesToPutOnSale"/> on sale, and takes off what is then in their way.</summary>
    public void FillShelves()
    {
        foreach (var line in LinesToPutOnSale.ToList()) SetOnSale(line, isOnSale: true);
        life.ShopShelves.MakeRoom();
    }

    /// <summary>Takes all goods off sale, and remembers which they were, so that <see cref="FillShelves"/> can put them back.</summary>
    public void ClearShelves()
    {
        foreach (var line in Shop.goods)
        {
            line.isTakenOff = IsOnSale(line);
            SetOnSale(line, isOnSale: false);
        }
    }

    /// <summary>Whether all goods on sale have their lowest prices.</summary>
    public bool IsCheapSale => LinesOnSale.Any() && LinesOnSale.All(IsCheapest);

    /// <summary>Whether no good is left that <see cref="BeginCheapSale"/> could add, such as one that was bought since.</summary>
    public bool IsCheapSaleOfAll => IsCheapSale && Shop.goods.All(IsOnSale);

    /// <summary>
    /// Puts all goods on sale at their lowest prices, which brings the most orders, and remembers which were on sale before, so that
    /// <see cref="EndCheapSale"/> can go back to them.
    /// </summary>
    public void BeginCheapSale()
    {
        foreach (var line in Shop.goods)
        {
            var isOnlyInCheapSale = !IsOnSale(line) || line.isOnlyInCheapSale;
            SetOnSale(line, isOnSale: true);
            SetPrice(line, CheapestPriceOf(line));
            line.isOnlyInCheapSale = isOnlyInCheapSale;
        }
    }

    /// <summary>The most that a parcel loses in a sale of all goods at their lowest prices, or 0 if none does.</summary>
    public int LossInCheapSale => Shop.goods.Select(line => -MarginAt(line, CheapestPriceOf(line))).Append(0).Max();

    /// <summary>
    /// Gives all goods their market prices, and takes off those that <see cref="BeginCheapSale"/> has put on sale. Goods that were never
    /// on sale stay new.
    /// </summary>
    public void EndCheapSale()
    {
        foreach (var line in Shop.goods)
        {
            SetOnSale(line, IsOnSale(line) && !line.isOnlyInCheapSale);
            if (!IsWaitingForSale(line)) SetPrice(line, line.mPrice);
        }
        life.ShopShelves.MakeRoom();
    }

    /// <summary>The price at which a good is sold, or will be sold once it is put on sale.</summary>
    public static int PriceOnSale(BusinessCompanyGoods line) => !IsOnSale(line) && IsNew(line) ? line.mPrice : line.sPrice;

    static bool IsNew(BusinessCompanyGoods line) => line.orderRate == 0 && line.sPrice == line.pPrice;

    public static int LowestPriceOf(BusinessCompanyGoods line) => LowestPriceAt(line.mPrice);

    static int LowestPriceAt(int marketPrice) => (int)MathF.Ceiling(marketPrice * LowestSellingPrice);

    public static void SetPrice(BusinessCompanyGoods line, int price) =>
        ChangePrice(line, Math.Clamp(price, LowestPriceOf(line), line.mPrice));

    /// <summary>The waiting orders for a good, by the price at which they were placed. Those that pay most come first.</summary>
    public static IEnumerable<BusinessCompanyOrders> WaitingOrdersOf(BusinessCompanyGoods line) => line.ordersAtOtherPrices
        .Append(new BusinessCompanyOrders { price = line.sPrice, orders = OrdersAtCurrentPrice(line) })
        .Where(batch => batch.orders > 0)
        .OrderByDescending(batch => batch.price);

    /// <summary>What a waiting customer pays: the price of the order, or that of today if it is lower.</summary>
    public static int PriceOf(BusinessCompanyGoods line, BusinessCompanyOrders batch) => Math.Min(batch.price, line.sPrice);

    /// <summary>Takes parcels of a good out of the stock and of its waiting orders. Returns what their customers pay.</summary>
    internal static long Send(BusinessCompanyGoods line, long parcels)
    {
        long revenue = 0;
        var left = parcels;
        foreach (var batch in WaitingOrdersOf(line).ToList())
        {
            var sent = Math.Min(batch.orders, left);
            batch.orders -= sent;
            left -= sent;
            revenue += sent * PriceOf(line, batch);
        }
        line.ordersAtOtherPrices.RemoveAll(batch => batch.orders == 0);
        line.orders -= parcels;
        line.amount -= (int)parcels;
        return revenue;
    }

    /// <summary>The most times the usual orders that a good can get, at its lowest price.</summary>
    public static int MostBuyersOf(BusinessCompanyGoods line) => MostBuyersAt(line.mPrice);

    /// <summary>As <see cref="MostBuyersOf"/>, for a good with this market price.</summary>
    public static int MostBuyersAt(int marketPrice) => marketPrice > 0 ? marketPrice / LowestPriceAt(marketPrice) : 0;

    /// <summary>The highest price that brings the most orders for a good.</summary>
    internal static int CheapestPriceOf(BusinessCompanyGoods line) => PriceFor(line, MostBuyersOf(line));

    /// <summary>Whether no lower price would bring more orders for a good.</summary>
    static bool IsCheapest(BusinessCompanyGoods line) => PriceFactorOf(line) >= MostBuyersOf(line);

    /// <summary>How many times the usual orders a good gets: as often as its price fits into the market price.</summary>
    public static int PriceFactorOf(BusinessCompanyGoods line) => PriceFactorAt(line, line.sPrice);

    /// <summary>As <see cref="PriceFactorOf"/>, at another price.</summary>
    public static int PriceFactorAt(BusinessCompanyGoods line, int price) => price > 0 ? line.mPrice / price : 0;

    /// <summary>The highest price at which a good gets this many times the usual orders.</summary>
    public static int PriceFor(BusinessCompanyGoods line, int factor) => Math.Max(line.mPrice / factor, LowestPriceOf(line));

    /// <summary>
    /// What one parcel earns at this price, after the purchase and the postage. Show this figure on every screen, so that a good
    /// earns the same everywhere.
    /// </summary>
    public int MarginAt(BusinessCompanyGoods line, int price) => MarginAt(price, NextUnitCostOf(line));

    /// <summary>As <see cref="MarginAt(BusinessCompanyGoods, int)"/>, at the price of the shelves.</summary>
    public int MarginOf(BusinessCompanyGoods line) => MarginAt(line, PriceOnSale(line));

    /// <summary>As <see cref="MarginAt(BusinessCompanyGoods, int)"/>, at the market price. The shop need not have the good yet.</summary>
    public int MarginOf(BusinessSupply supply) => LineOf(supply) is { } line
        ? MarginAt(line, supply.price)
        : MarginOf(supply, UnitsForLowestPrice);

    /// <summary>What one parcel of a good earns, if it is ordered in this many units. A new one will have its market price.</summary>
    public int MarginOf(BusinessSupply supply, int units) =>
        MarginAt(LineOf(supply) is { } line ? PriceOnSale(line) : supply.price, UnitPriceOf(supply, units));

    /// <summary>As <see cref="MarginOf(BusinessCompanyGoods)"/>, before the postage.</summary>
    internal static int GainOf(BusinessCompanyGoods line) => GainAt(PriceOnSale(line), NextUnitCostOf(line));

    int MarginAt(int price, double unitCost) => GainAt(price, unitCost) - life.OnlineShop.Postage;

    static int GainAt(int price, double unitCost) => price - (int)Math.Round(unitCost, MidpointRounding.AwayFromZero);

    /// <summary>
    /// Changes the market price of a good whose row has changed. The selling price follows it, so that as many customers buy as before. The lowest price stays
    /// the lowest.
    /// </summary>
    internal static void SetMarketPrice(BusinessCompanyGoods line, int price)
    {
        if (price == line.mPrice) return;
        var factor = Math.Max(PriceFactorOf(line), 1);
        var isNew = !IsOnSale(line) && IsNew(line);
        var isCheapest = IsCheapest(line);
        line.mPrice = price;
        if (!isNew) ChangePrice(line, PriceFor(line, isCheapest ? MostBuyersOf(line) : factor));
    }

    /// <summary>Changes the price. The orders that wait remember theirs, so that going back to it costs nothing.</summary>
    static void ChangePrice(BusinessCompanyGoods line, int price)
    {
        if (price == line.sPrice) return;
        var waiting = OrdersAtCurrentPrice(line);
        if (waiting > 0) line.ordersAtOtherPrices.Add(new BusinessCompanyOrders { price = line.sPrice, orders = waiting });
        line.ordersAtOtherPrices.RemoveAll(batch => batch.price == price);
        line.sPrice = price;
    }

    /// <summary>What a unit in stock has cost on average.</summary>
    static double UnitCostOf(BusinessCompanyGoods line) => line.unitCost > 0 ? line.unitCost : line.pPrice;

    /// <summary>
    /// What the next parcels of a good cost: as much as those in stock, or the lowest purchase price if so few are left that it is the next
    /// order that counts.
    /// </summary>
    static double NextUnitCostOf(BusinessCompanyGoods line) =>
        line.amount < UnitsForLowestPrice ? UnitPriceAt(line.mPrice, UnitsForLowestPrice) : UnitCostOf(line);

    static long OrdersAtCurrentPrice(BusinessCompanyGoods line) => line.orders - line.ordersAtOtherPrices.Sum(batch => batch.orders);

    void Store(BusinessSupply supply, int units)
    {
        var price = UnitPriceOf(supply, units);
        if (LineOf(supply) is { } line)
        {
            var isNew = !IsOnSale(line) && IsNew(line);
            line.unitCost = (UnitCostOf(line) * line.amount + (double)price * units) / (line.amount + units);
            line.amount += units;
            line.pPrice = (line.pPrice + price + 1) / 2;
            if (isNew) line.sPrice = line.pPrice;
            return;
        }
        Shop.goods.Add(new BusinessCompanyGoods
        {
            Id = supply.id,
            type = supply.type,
            mPrice = supply.price,
            pPrice = price,
            unitCost = price,
            sPrice = price,
            amount = units,
        });
    }

    static class BusinessCommonTxt
    {
        public const int NoRoom = 20010;
    }
}
