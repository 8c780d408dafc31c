using LanternStreet.Core.MiniGames.Polygon;

namespace LanternStreet.Tests.Bench.Levels;

/// <summary>A board that is divided into regions. At first each cell, or each half of a cut cell, is one.</summary>
sealed class PolyRegions
{
    readonly int size;
    readonly Dictionary<QuarterCell, int> regionOf = [];
    readonly Dictionary<int, List<QuarterCell>> regions = [];

    public int Count => regions.Count;

    public IEnumerable<IReadOnlyCollection<QuarterCell>> All => regions.Values;

    /// <summary>The areas of the regions, in cells.</summary>
    public IEnumerable<double> Areas => regions.Values.Select(region => (double)region.Count / QuarterCell.PerCell);

    public PolyRegions(int size, CellCut[,] cuts)
    {
        this.size = size;
        for (var x = 0; x < size; x++)
        {
            for (var y = 0; y < size; y++)
            {
                foreach (var side in Enum.GetValues<CellSide>())
                {
                    var half = cuts[x, y] switch
                    {
                        CellCut.Rising => side is CellSide.Top or CellSide.Left ? 1 : 0,
                        CellCut.Falling => side is CellSide.Top or CellSide.Right ? 1 : 0,
                        _ => 0,
                    };
                    Assign(new QuarterCell(x, y, side), (y * size + x) * 2 + half);
                }
            }
        }
    }

    /// <summary>Joins one of the smallest regions to a neighbour, most likely to a small one with a long common border.</summary>
    /// <returns>False if the region is a corner of the board, which has no neighbour but the one beyond its cut.</returns>
    public bool TryMergeSmallest(Random random)
    {
        var smallestArea = regions.Values.Min(region => region.Count);
        var smallest = regions.Where(region => region.Value.Count == smallestArea).ToArray();
        var (id, quarters) = smallest[random.Next(smallest.Length)];
        // Only across sides of cells, so that the diagonal cuts survive.
        var outside = quarters.Select(NeighbourOf).OfType<QuarterCell>();
        int[] neighbours = [.. outside.Select(quarter => regionOf[quarter]).Where(other => other != id)];
        if (neighbours.Length == 0) return false;
        var neighbour = Enumerable.Range(0, 3)
            .Select(_ => neighbours[random.Next(neighbours.Length)])
            .MinBy(other => regions[other].Count);
        foreach (var quarter in quarters) Assign(quarter, neighbour);
        return regions.Remove(id);
    }

    void Assign(QuarterCell quarter, int region)
    {
        regionOf[quarter] = region;
        if (!regions.TryGetValue(region, out var quarters)) regions[region] = quarters = [];
        quarters.Add(quarter);
    }

    /// <summary>The quarter on the other side of the cell's edge, or null outside the board.</summary>
    QuarterCell? NeighbourOf(QuarterCell quarter)
    {
        var (x, y, side) = quarter;
        var neighbour = side switch
        {
            CellSide.Bottom => new QuarterCell(x, y - 1, CellSide.Top),
            CellSide.Right => new QuarterCell(x + 1, y, CellSide.Left),
            CellSide.Top => new QuarterCell(x, y + 1, CellSide.Bottom),
            _ => new QuarterCell(x - 1, y, CellSide.Right),
        };
        return neighbour.X >= 0 && neighbour.X < size && neighbour.Y >= 0 && neighbour.Y < size ? neighbour : null;
    }
}
