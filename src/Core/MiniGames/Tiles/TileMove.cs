namespace LanternStreet.Core.MiniGames.Tiles;

/// <summary>What happened when a tile was taken.</summary>
/// <param name="Slot">The place in the bar at which the tile was inserted.</param>
/// <param name="Triple">The three tiles that vanished from the bar, or none.</param>
/// <param name="ClearedLevel">Whether it was the last tile of the field. The next level has then been dealt.</param>
public sealed record TileMove(int Slot, IReadOnlyList<GameItem> Triple, bool ClearedLevel = false);
