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
    Packers,

    /// <summary>No more packers can be hired, but a raise would help.</summary>
    PackersFull,

    /// <summary>The packers can do no more, and neither people nor raises help.</summary>
    PackersAtLimit,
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

    public bool CanHirePackers { get; init; }
    public bool CanRaisePackers { get; init; }

    /// <summary>Whether the servers can be overloaded this week.</summary>
    public bool CanBeOverloaded => MostVisitors >= MaxVisitors;

    public long Demand => WaitingOrders + NewOrders;

    /// <summary>The first thing that the player should change.</summary>
    public ShopBottleneck Bottleneck
    {
        get
        {
            var isOffSale = GoodsOffSale > 0;
            if (LosesFans) return ShopBottleneck.Complaints;
            if (Demand == 0) return isOffSale ? ShopBottleneck.OffSale : ShopBottleneck.NothingOnSale;

            if (Parcels < Demand)
            {
                // Packers whose goods have run out stand idle. More packers would send the rest of the other goods, but stock comes first.
                if (ParcelsAfterRestocking > Parcels || ParcelsWithFullStock > OrdersInStock) return MissingStock;
                if (CanHirePackers) return ShopBottleneck.Packers;
                if (CanRaisePackers) return ShopBottleneck.PackersFull;
                if (ParcelsWithFullStock > Parcels) return MissingStock;
                // More visitors would not help, but overloaded servers bring complaints.
                return CanBeOverloaded ? ShopBottleneck.Servers : ShopBottleneck.PackersAtLimit;
            }

            if (CanBeOverloaded) return ShopBottleneck.Servers;
            if (LostOrdersPercent > 0) return ShopBottleneck.Complaints;
            return isOffSale ? ShopBottleneck.OffSale : ShopBottleneck.None;
        }
    }

    /// <summary>
    /// What helps when ordered goods have run out. New goods are easily forgotten. Others that are off sale were taken off by the owner,
    /// so buying more of what is on sale comes before them.
    /// </summary>
    ShopBottleneck MissingStock
    {
        get
        {
            if (NewGoodsOffSale > 0) return ShopBottleneck.OffSale;
            if (ParcelsAfterRestocking > Parcels) return ShopBottleneck.Stock;
            return GoodsOffSale > 0 ? ShopBottleneck.OffSale : ShopBottleneck.Unprofitable;
        }
    }
}
