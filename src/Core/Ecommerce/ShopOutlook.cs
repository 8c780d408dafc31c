namespace LanternStreet.Core.Ecommerce;

/// <summary>What holds the shop up, on the way from a visitor to a parcel.</summary>
public enum ShopBottleneck
{
    None,

    // The orders.
    NothingOnSale,
    Stock,

    /// <summary>There are goods in the warehouse that nobody can order.</summary>
    OffSale,

    /// <summary>The goods on sale have run out, and more of them would earn nothing now.</summary>
    Unprofitable,

    Complaints,

    Servers,

    // The parcels.

    /// <summary>A few pieces of some goods on sale take the packers' time from all others.</summary>
    InTheWay,

    Packers,

    /// <summary>No more packers can be hired, but a raise would help.</summary>
    PackersFull,

    /// <summary>No packers can be hired or raised, but the boss can spur them on for the rest of the week.</summary>
    PackersNeedBoss,

    /// <summary>The packers can do no more until the shop moves into a larger office.</summary>
    OfficeFull,

    /// <summary>More packers would cost more than they bring, or the largest office is full. Only goods that earn more would help.</summary>
    PackersAtLimit,

    /// <summary>As <see cref="PackersAtLimit"/>, and the shop sells the best goods there are.</summary>
    Complete,
}

/// <summary>What the next working day will bring with average luck, and what the shop can take.</summary>
public sealed record ShopOutlook
{
    /// <summary>Whether the next working day is today. After the day's work, it is tomorrow or after the weekend.</summary>
    public bool IsToday { get; init; }

    public long Visitors { get; init; }

    /// <summary>The visitors on the busiest day that is left to work this week, unless luck is very good.</summary>
    public long MostVisitors { get; init; }

    /// <summary>The number of visitors at which the servers are overloaded.</summary>
    public long MaxVisitors { get; init; }

    public long NewOrders { get; init; }

    /// <summary>The part of the new orders that is lost through complaints, in percent.</summary>
    public int LostOrdersPercent { get; init; }

    /// <summary>Whether there are so many complaints that fans leave.</summary>
    public bool LosesFans { get; init; }

    public long WaitingOrders { get; init; }

    /// <summary>The part of <see cref="Demand"/> that is in stock.</summary>
    public long OrdersInStock { get; init; }

    public long StockOnSale { get; init; }
    public long StockOffSale { get; init; }

    /// <summary>The number of goods that are in stock and worth selling, but off sale.</summary>
    public int GoodsOffSale { get; init; }

    /// <summary>The customers who wait for these goods, as far as they are in stock.</summary>
    public long OrdersOffSale { get; init; }

    /// <summary>The number of goods among <see cref="GoodsOffSale"/> that were never offered to anybody.</summary>
    public int NewGoodsOffSale { get; init; }

    /// <summary>The parcels that the packers can send.</summary>
    public long MaxParcels { get; init; }

    /// <summary>The parcels that will leave. The packers give each good the same part of their day.</summary>
    public long Parcels { get; init; }

    /// <summary>The parcels that would leave if all ordered goods were in stock.</summary>
    public long ParcelsWithFullStock { get; init; }

    /// <summary>The parcels that would leave if all ordered goods were in stock that are worth buying now.</summary>
    public long ParcelsAfterRestocking { get; init; }

    /// <summary>Whether goods on sale have run out, or nearly, and more of them would earn nothing.</summary>
    public bool LacksUnprofitableGoods { get; init; }

    /// <summary>The number of goods on sale of which so few are left that the others would earn more without them.</summary>
    public int GoodsInTheWay { get; init; }

    public bool CanHirePackers { get; init; }
    public bool CanRaisePackers { get; init; }

    /// <summary>Whether those who can be hired, or the next raise, would bring more than they cost.</summary>
    public bool DoPackersPay { get; init; }

    /// <summary>Whether the boss can still spur the packers on this week.</summary>
    public bool CanBossHelp { get; init; }

    public bool HasLargestOffice { get; init; }

    /// <summary>Whether the dearest good of all is on sale.</summary>
    public bool HasBestGoods { get; init; }

    /// <summary>Whether the servers can be overloaded this week.</summary>
    public bool CanBeOverloaded => MostVisitors >= MaxVisitors;

    public long Demand => WaitingOrders + NewOrders;

    /// <summary>Whether <see cref="ShopBottleneck.InTheWay"/> costs so many parcels that the week should stop for it.</summary>
    public bool IsHeldUp => Bottleneck == ShopBottleneck.InTheWay && Parcels < .75 * ParcelsWithFullStock;

    /// <summary>The first thing that the player should change.</summary>
    public ShopBottleneck Bottleneck
    {
        get
        {
            var isOffSale = GoodsOffSale > 0;
            if (LosesFans) return ShopBottleneck.Complaints;
            if (Demand == 0) return isOffSale ? ShopBottleneck.OffSale : ShopBottleneck.NothingOnSale;

            if (GoodsInTheWay > 0) return ShopBottleneck.InTheWay;
            if (Parcels < Demand)
            {
                // Packers whose goods have run out stand idle. More packers would send the rest of the other goods, but stock comes first.
                if ((IsMuchMore(ParcelsAfterRestocking) || ParcelsWithFullStock > OrdersInStock) && MissingStock is { } missing) return missing;
                if (CanHirePackers || CanRaisePackers)
                {
                    if (!DoPackersPay) return ShopBottleneck.PackersAtLimit;
                    return CanHirePackers ? ShopBottleneck.Packers : ShopBottleneck.PackersFull;
                }
                if (IsMuchMore(ParcelsWithFullStock) && MissingStock is { } lacking) return lacking;
                if (CanBossHelp) return ShopBottleneck.PackersNeedBoss;
                if (!HasLargestOffice) return ShopBottleneck.OfficeFull;
                return HasBestGoods ? ShopBottleneck.Complete : ShopBottleneck.PackersAtLimit;
            }

            if (CanBeOverloaded) return ShopBottleneck.Servers;
            if (LostOrdersPercent > 0) return ShopBottleneck.Complaints;
            return isOffSale ? ShopBottleneck.OffSale : ShopBottleneck.None;
        }
    }

    /// <summary>Whether this would be clearly more than the <see cref="Parcels"/>. A few more are no reason to buy goods.</summary>
    bool IsMuchMore(long parcels) => parcels > 1.05 * Parcels;

    /// <summary>
    /// What helps when ordered goods have run out. New goods are easily forgotten. Others that are off sale were taken off by the owner, so
    /// buying more of what is on sale comes before them, unless so many customers wait for them. Null if better goods will keep the packers busy
    /// anyway.
    /// </summary>
    ShopBottleneck? MissingStock
    {
        get
        {
            if (NewGoodsOffSale > 0 || OrdersOffSale > Parcels) return ShopBottleneck.OffSale;
            if (ParcelsAfterRestocking > Parcels) return ShopBottleneck.Stock;
            if (GoodsOffSale > 0) return ShopBottleneck.OffSale;
            return LacksUnprofitableGoods ? ShopBottleneck.Unprofitable : null;
        }
    }
}
