namespace LanternStreet.Core.MiniGames.Tiles;

/// <summary>The field of the tile game: the tiles of one level that have not been taken yet.</summary>
/// <param name="layout">The positions of the tiles.</param>
/// <param name="itemTypes">The type of the tile at each position.</param>
public sealed class MatchLevelManager(TileLayout layout, IReadOnlyList<int> itemTypes)
{
    /// <summary>After this many failed deals one type fewer is used, so that dealing ends with any layout.</summary>
    const int DealsPerTypeCount = 25;

    public TileLayout Layout => layout;

    /// <summary>The set of the tiles on the field.</summary>
    public UInt128 Remaining { get; private set; } = layout.AllTiles;

    /// <summary>The tiles on the field, from the lowest to the highest.</summary>
    public IEnumerable<GameItem> AllGameItems => itemTypes
        .Select((type, index) => new GameItem(index, type))
        .Where(tile => (Remaining & TileLayout.SetOf(tile.Index)) != 0);

    /// <summary>Deals random triples onto a layout, again and again until the solver finds a way to clear them.</summary>
    public static MatchLevelManager GenerateLevel(TileLayout layout, Random random)
    {
        for (var attempt = 0; ; attempt++)
        {
            var typeCount = Math.Max(1, GameItem.TypeCount - attempt / DealsPerTypeCount);
            var types = Enumerable.Range(0, layout.Count / SlotManager.TripleSize)
                .SelectMany(_ => Enumerable.Repeat(random.Next(typeCount), SlotManager.TripleSize))
                .ToArray();
            random.Shuffle(types);
            if (TileSolver.Solve(layout, types) != null) return new MatchLevelManager(layout, types);
        }
    }

    /// <summary>Whether a tile is on the field and no other covers it.</summary>
    public bool IsFree(GameItem tile) => layout.IsFree(tile.Index, Remaining);

    internal void RemoveGameItem(GameItem tile) => Remaining &= ~TileLayout.SetOf(tile.Index);
}
