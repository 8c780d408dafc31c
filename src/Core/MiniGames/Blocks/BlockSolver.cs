namespace LanternStreet.Core.MiniGames.Blocks;

/// <summary>Finds the cheapest way to the next level.</summary>
public static class BlockSolver
{
    /// <summary>
    /// The health that is enough to turn the <see cref="BlockType.NEXT"/> of a grid face up, for somebody who knows where it is and
    /// finds nothing that gives health. Returns null if the grid has none that can be reached.
    /// </summary>
    public static int? HealthToNext(WorkGameGrid grid)
    {
        var waiting = new PriorityQueue<WorkGameBlock, int>();
        var seen = new HashSet<WorkGameBlock>();
        foreach (var block in grid.blockList.Where(block => block.blockStatus == BlockStatus.UNLOCK)) waiting.Enqueue(block, 0);
        while (waiting.TryDequeue(out var block, out var spent))
        {
            if (!seen.Add(block)) continue;
            if (block.blockType == BlockType.NEXT) return spent;
            foreach (var opened in OpenedBy(block, grid)) waiting.Enqueue(opened, spent + block.Cost);
        }
        return null;
    }

    /// <summary>The parcels that can be touched once this one was.</summary>
    static IEnumerable<WorkGameBlock> OpenedBy(WorkGameBlock block, WorkGameGrid grid) => block.blockType switch
    {
        BlockType.RECOVER => [],
        BlockType.ALLUNLOCK => grid.blockList,
        BlockType.BOMB when grid.Around(block, reach: 1).Any(other => other.blockType == BlockType.ALLUNLOCK) => grid.blockList,

        // The ordinary parcels beside a bomb are collected. They open nothing.
        BlockType.BOMB => grid.Around(block, reach: 2)
            .Where(other => other.DistanceTo(block) == 2 || other.blockType is BlockType.BOMB or BlockType.NEXT),
        _ => grid.Around(block, reach: 1),
    };
}
