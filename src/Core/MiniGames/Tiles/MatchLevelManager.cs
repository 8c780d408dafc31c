namespace LanternStreet.Core.MiniGames.Tiles;

/// <summary>The field of the tile game: the tiles of one level that have not been taken yet.</summary>
public sealed class MatchLevelManager
{
    readonly List<GameItem> allGameItems;

    public TileLayout Layout { get; }

    /// <summary>The tiles on the field, from the lowest to the highest.</summary>
    public IReadOnlyList<GameItem> AllGameItems => allGameItems;

    MatchLevelManager(TileLayout layout, IEnumerable<GameItem> tiles)
    {
        Layout = layout;
        allGameItems = [.. tiles];
    }

    /// <summary>Deals triples onto a layout. Each has a random type, so that a type can come several times.</summary>
    public static MatchLevelManager GenerateLevel(TileLayout layout, Random random)
    {
        var types = Enumerable.Range(0, layout.Positions.Count / SlotManager.TripleSize)
            .SelectMany(_ => Enumerable.Repeat(random.Next(GameItem.TypeCount), SlotManager.TripleSize))
            .ToArray();
        random.Shuffle(types);
        return new MatchLevelManager(layout, types.Select((type, index) => new GameItem(index, type)));
    }

    /// <summary>Whether a tile is on the field and no other covers it.</summary>
    public bool IsFree(GameItem tile) =>
        allGameItems.Contains(tile) && !allGameItems.Exists(other => Layout.Covers(other.Index, tile.Index));

    internal void RemoveGameItem(GameItem tile) => allGameItems.Remove(tile);
}
