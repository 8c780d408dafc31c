namespace LanternStreet.Core.MiniGames.Tiles;

/// <summary>A tile of the tile game.</summary>
/// <param name="Index">Its position in the stacking order of its <see cref="TileLayout"/>. A higher index lies on top.</param>
/// <param name="ItemType">Its picture, from 0 to <see cref="TypeCount"/> − 1.</param>
public readonly record struct GameItem(int Index, int ItemType)
{
    public const int TypeCount = 14;
}
