namespace LanternStreet.Core.Ecommerce;

/// <summary>What the player is told on entering the online shop. Everything in it has already been applied.</summary>
/// <param name="IsFirstVisit">Whether the player is here for the first time.</param>
/// <param name="FansOfNovels">The readers of the player's novels who have become fans of the shop.</param>
public sealed record ShopArrival(bool IsFirstVisit, int FansOfNovels);
