namespace LanternStreet.Core.MiniGames.Blocks;

/// <summary>The parcels of one level. They are numbered column by column, each from top to bottom.</summary>
public sealed class WorkGameGrid
{
    public int xDim { get; }
    public int yDim { get; }
    public IReadOnlyList<WorkGameBlock> blockList { get; }

    /// <param name="rows">The number of rows.</param>
    /// <param name="types">What is in the parcels, by number.</param>
    /// <param name="unlockList">The numbers of the parcels that are face up at the start.</param>
    public WorkGameGrid(int rows, IReadOnlyList<BlockType> types, params IEnumerable<int> unlockList)
    {
        yDim = rows;
        xDim = types.Count / rows;
        blockList = [.. types.Select((type, index) => new WorkGameBlock(type, index / rows, index % rows))];
        foreach (var index in unlockList) blockList[index].blockStatus = BlockStatus.UNLOCK;
    }

    /// <summary>The parcels at most this far from one, without itself, row by row.</summary>
    public IEnumerable<WorkGameBlock> Around(WorkGameBlock block, int reach)
    {
        for (var row = Math.Max(block.grid_y - reach, 0); row <= Math.Min(block.grid_y + reach, yDim - 1); row++)
        {
            for (var column = Math.Max(block.grid_x - reach, 0); column <= Math.Min(block.grid_x + reach, xDim - 1); column++)
            {
                var other = blockList[row + column * yDim];
                if (other != block) yield return other;
            }
        }
    }
}
