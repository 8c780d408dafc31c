namespace LanternStreet.Core.Companies;

/// <summary>A sum that the owner of an online shop can take out of it.</summary>
/// <param name="Coins">The sum.</param>
/// <param name="RequiredFunds">What the shop must have.</param>
/// <param name="Days">The days until then, or 0.</param>
public sealed record ShopPayment(long Coins, long RequiredFunds, int Days);
