namespace LanternStreet.Core.MiniGames.Tiles;

/// <summary>The bar that holds the tiles which the player has taken. Equal tiles stay together, and three vanish.</summary>
public sealed class SlotManager
{
    public const int Capacity = 7;
    public const int TripleSize = 3;

    readonly List<GameItem> slotGameItems = [];

    /// <summary>The tiles from left to right.</summary>
    public IReadOnlyList<GameItem> Items => slotGameItems;

    public bool IsFull => slotGameItems.Count >= Capacity;

    /// <summary>Inserts a tile after those of its type, or at the end, and removes the triple that it completes.</summary>
    public TileMove AddToSlot(GameItem tile)
    {
        var lastEqual = slotGameItems.FindLastIndex(item => item.ItemType == tile.ItemType);
        var slot = lastEqual < 0 ? slotGameItems.Count : lastEqual + 1;
        slotGameItems.Insert(slot, tile);

        var equalTiles = slotGameItems.FindAll(item => item.ItemType == tile.ItemType);
        if (equalTiles.Count < TripleSize) return new TileMove(slot, Triple: []);
        slotGameItems.RemoveAll(equalTiles.Contains);
        return new TileMove(slot, equalTiles);
    }
}
