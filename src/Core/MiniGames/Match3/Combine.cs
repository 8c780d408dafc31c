namespace LanternStreet.Core.MiniGames.Match3;

/// <summary>Squares whose pieces match.</summary>
/// <param name="Items">The squares, without repetition.</param>
/// <param name="NextType">The bonus piece that the match makes, or <see cref="ItemsTypes.NONE"/>.</param>
public sealed record Combine(IReadOnlyList<Square> Items, ItemsTypes NextType);
