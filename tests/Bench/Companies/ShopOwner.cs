namespace LanternStreet.Tests.Bench.Companies;

/// <summary>How a simulated owner runs an online shop.</summary>
/// <param name="Name">The heading of the owner's column.</param>
/// <param name="HasSpareAttributes">Whether the owner can pay for longer weeks and for boosts. Others have what the founding asks for.</param>
/// <param name="Advertises">Whether the owner pays for adverts and looks for investors.</param>
/// <param name="ChoosesGoods">Whether the owner chooses what to sell anew each week. Others sell the goods of their first week for ever.</param>
/// <param name="BuysNewGoods">Whether the owner buys the new good that the game offers each week.</param>
public sealed record ShopOwner(string Name, bool HasSpareAttributes, bool Advertises = true, bool ChoosesGoods = true, bool BuysNewGoods = false)
{
    public static ShopOwner Skilled { get; } = new("skilled", HasSpareAttributes: true);
    public static ShopOwner Average { get; } = new("average", HasSpareAttributes: false);
    public static ShopOwner Quiet { get; } = new("no adverts or investors", HasSpareAttributes: false, Advertises: false);
    public static ShopOwner Repeating { get; } = new("repeats the first week", HasSpareAttributes: false, ChoosesGoods: false);

    public static ShopOwner Trusting { get; } = new("buys what is offered", HasSpareAttributes: false, ChoosesGoods: false, BuysNewGoods: true);

    public static IReadOnlyList<ShopOwner> All { get; } = [Skilled, Average, Quiet, Repeating, Trusting];
}
