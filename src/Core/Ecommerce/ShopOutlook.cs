namespace LanternStreet.Core.Ecommerce;

/// <summary>What holds the shop up, on the way from a visitor to a parcel.</summary>
public enum ShopBottleneck { None, NothingOnSale, Servers, Stock, Packers }

/// <summary>What the next working day will bring with average luck, and what the shop can take.</summary>
public sealed record ShopOutlook
{
    public long Visitors { get; init; }

    /// <summary>The number of visitors at which the servers are overloaded.</summary>
    public long MaxVisitors { get; init; }

    public long NewOrders { get; init; }
    public long WaitingOrders { get; init; }

    /// <summary>The units in stock of the goods on sale.</summary>
    public long Stock { get; init; }

    /// <summary>The parcels that the packers can send.</summary>
    public long MaxParcels { get; init; }

    public long Demand => WaitingOrders + NewOrders;

    /// <summary>The first thing that the player should change.</summary>
    public ShopBottleneck Bottleneck
    {
        get
        {
            if (Demand == 0) return ShopBottleneck.NothingOnSale;

            // More visitors would not help a shop that has nothing to send them.
            if (Stock < Math.Min(Demand, MaxParcels)) return ShopBottleneck.Stock;
            if (Visitors >= MaxVisitors) return ShopBottleneck.Servers;
            return MaxParcels < Demand ? ShopBottleneck.Packers : ShopBottleneck.None;
        }
    }
}
