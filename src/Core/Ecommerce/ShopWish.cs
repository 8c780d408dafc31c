namespace LanternStreet.Core.Ecommerce;

/// <summary>A good that everybody would like to have this week.</summary>
/// <param name="Supply">The good.</param>
/// <param name="TextId">What is said about it in the street, without its name.</param>
/// <param name="IsFound">Whether the shop has sold it this week, so that its owner knows.</param>
public sealed record ShopWish(BusinessSupply Supply, int TextId, bool IsFound);
