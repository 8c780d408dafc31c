namespace LanternStreet.Core.Ecommerce;

/// <summary>
/// The most new orders that a working day can bring soon, with average luck. An investor wants to see many orders, also if the shop
/// cannot send them.
/// </summary>
public sealed record ShopRecordDay
{
    const double SafetyFactor = 1.2;

    /// <summary>The orders if all goods that the shop has ever bought are on sale at their lowest prices.</summary>
    public long OrdersAtLowestPrices { get; init; }

    /// <summary>The number of goods that the shop can buy, and never has.</summary>
    public int NewGoods { get; init; }

    /// <summary>The further orders if the shop buys some of each of the <see cref="NewGoods"/>.</summary>
    public long OrdersForNewGoods { get; init; }

    /// <summary>The loudest advert of one day that the shop can pay, or null if the one that runs is as loud.</summary>
    public ShopAdvert? Advert { get; init; }

    /// <summary>Whether the <see cref="Advert"/> must wait until the one that runs has ended.</summary>
    public bool IsAdvertLater { get; init; }

    /// <summary>The further orders that the <see cref="Advert"/> brings.</summary>
    public long OrdersThroughAdvert { get; init; }

    /// <summary>The further orders if the boss helps, or 0 if that help works already.</summary>
    public long OrdersThroughBoost { get; init; }

    /// <summary>The points that the boss lacks to help. Until there are enough, the <see cref="Orders"/> do without.</summary>
    public int MissingPointsForBoost { get; init; }

    /// <summary>Whether the boss can only help from next week on.</summary>
    public bool IsBoostLater { get; init; }

    /// <summary>The part of <see cref="Orders"/> that each fan brings.</summary>
    public double OrdersPerFan { get; init; }

    public long Orders =>
        OrdersAtLowestPrices + OrdersForNewGoods + OrdersThroughAdvert + (MissingPointsForBoost == 0 ? OrdersThroughBoost : 0);

    /// <summary>Whether the day brings this many orders even if luck is rather bad.</summary>
    public bool IsSureOf(long orders) => Orders >= orders * SafetyFactor;

    /// <summary>About how many fans the shop lacks for this many orders in a day.</summary>
    public long MissingFansFor(long orders) =>
        orders <= Orders || OrdersPerFan == 0 ? 0 : (long)Math.Ceiling((orders - Orders) / OrdersPerFan);
}
