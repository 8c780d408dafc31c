namespace LanternStreet.Core.MiniGames.Tiles;

/// <summary>
/// Searches depth first for an order in which all tiles of a deal can be taken. The tiles that remain on the field determine
/// the contents of the bar, so each set of remaining tiles is visited only once.
/// </summary>
public sealed class TileSolver
{
    /// <summary>The search gives up after this many positions, which take about a millisecond.</summary>
    const int MaxPositions = 1500;

    readonly TileLayout layout;
    readonly IReadOnlyList<int> itemTypes;
    readonly int[] heldByType = new int[GameItem.TypeCount];
    readonly HashSet<UInt128> visited = [];
    readonly List<int> order = [];

    TileSolver(TileLayout layout, IReadOnlyList<int> itemTypes)
    {
        this.layout = layout;
        this.itemTypes = itemTypes;
    }

    /// <summary>The indexes of the tiles in an order that clears the field, or null if none was found.</summary>
    public static IReadOnlyList<int>? Solve(TileLayout layout, IReadOnlyList<int> itemTypes)
    {
        var solver = new TileSolver(layout, itemTypes);
        return solver.Search(layout.AllTiles, held: 0) ? solver.order : null;
    }

    bool Search(UInt128 remaining, int held)
    {
        if (remaining == 0) return true;
        if (visited.Count >= MaxPositions || !visited.Add(remaining)) return false;

        foreach (var index in FreeTilesBestFirst(remaining))
        {
            var type = itemTypes[index];
            var before = heldByType[type];
            var after = (before + 1) % SlotManager.TripleSize;
            var heldAfter = held + after - before;
            if (heldAfter >= SlotManager.Capacity) continue;

            heldByType[type] = after;
            order.Add(index);
            if (Search(remaining & ~TileLayout.SetOf(index), heldAfter)) return true;
            order.RemoveAt(order.Count - 1);
            heldByType[type] = before;
        }
        return false;
    }

    // The best tiles are those whose type is closest to a triple, counting the bar and the free tiles.
    List<int> FreeTilesBestFirst(UInt128 remaining)
    {
        var free = new List<int>();
        var freeByType = new int[GameItem.TypeCount];
        for (var index = 0; index < layout.Count; index++)
        {
            if (!layout.IsFree(index, remaining)) continue;
            free.Add(index);
            freeByType[itemTypes[index]]++;
        }
        free.Sort((first, second) => RankOf(second).CompareTo(RankOf(first)));
        return free;

        (int Reachable, int Held, int Index) RankOf(int index)
        {
            var type = itemTypes[index];
            return (Math.Min(heldByType[type] + freeByType[type], SlotManager.TripleSize), heldByType[type], index);
        }
    }
}
