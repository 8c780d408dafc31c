namespace LanternStreet.Core.Ecommerce;

/// <summary>A campaign that the online shop can buy.</summary>
/// <param name="Kind">The value of <see cref="BusinessCompanyBase.ADType"/>.</param>
/// <param name="Price">What it costs at once.</param>
/// <param name="Days">How many working days it runs.</param>
/// <param name="MinVisitors">The fewest visitors that it brings each day.</param>
/// <param name="MaxVisitors">The most visitors that it brings each day.</param>
public sealed record ShopAdvert(int Kind, int Price, int Days, int MinVisitors, int MaxVisitors)
{
    public int AverageVisitors => (MinVisitors + MaxVisitors) / 2;

    /// <summary>All campaigns, in the order of their kinds.</summary>
    public static IReadOnlyList<ShopAdvert> All { get; } =
    [
        new(Kind: 1, Price: 5_000, Days: 1, MinVisitors: 2_000, MaxVisitors: 10_000),
        new(Kind: 2, Price: 60_000, Days: 3, MinVisitors: 10_000, MaxVisitors: 20_000),
        new(Kind: 3, Price: 250_000, Days: 5, MinVisitors: 100_000, MaxVisitors: 200_000),
        new(Kind: 4, Price: 1_400_000, Days: 7, MinVisitors: 300_000, MaxVisitors: 500_000),
        new(Kind: 5, Price: 10_000_000, Days: 10, MinVisitors: 1_000_000, MaxVisitors: 2_000_000),
        new(Kind: 6, Price: 2_000_000, Days: 1, MinVisitors: 2_000_000, MaxVisitors: 2_000_000),
    ];
}
