using System.Numerics;

namespace LanternStreet.Core.MiniGames.Pattern;

/// <summary>
/// Finds the fewest presses. It goes backwards: the last roller must match the pattern everywhere, the one before it everywhere
/// except where the last one rolls, and so on, until the remaining tiles are as at the start.
/// </summary>
public sealed class PatternSolver
{
    readonly PatternLevel level;
    readonly ulong[] areas;
    readonly ulong[] matchingTiles;
    readonly ulong changedTiles;

    PatternSolver(PatternLevel level)
    {
        this.level = level;
        areas = [.. level.Switchers.Select(switcher =>
            SetOf(tile => switcher.Covers(tile % level.Columns, tile / level.Columns)))];
        matchingTiles = [.. level.Switchers.Select(switcher => SetOf(tile => level.PatternTiles[tile] == switcher.Color))];
        changedTiles = SetOf(tile => level.PatternTiles[tile] != level.Tiles[tile]);
    }

    /// <summary>The switchers of a shortest solution in the order of the presses, or null if there is none.</summary>
    public static IReadOnlyList<int>? Solve(PatternLevel level) => new PatternSolver(level).Search();

    int[]? Search()
    {
        // Each roller is needed at most once, so a set of rollers is a state. The values are the rollers that were added last.
        var lastAdded = new Dictionary<uint, int> { [0] = -1 };
        var queue = new Queue<uint>([0u]);
        while (queue.TryDequeue(out var used))
        {
            var covered = CoveredBy(used);
            if ((changedTiles & ~covered) == 0) return [.. PressesOf(used, lastAdded)];
            for (var index = 0; index < areas.Length; index++)
            {
                var isUseful = (areas[index] & ~covered) != 0;
                var isPossible = (areas[index] & ~covered & ~matchingTiles[index]) == 0;
                if (isUseful && isPossible && lastAdded.TryAdd(used | 1u << index, index)) queue.Enqueue(used | 1u << index);
            }
        }
        return null;
    }

    ulong CoveredBy(uint used)
    {
        var covered = 0ul;
        for (; used != 0; used &= used - 1) covered |= areas[BitOperations.TrailingZeroCount(used)];
        return covered;
    }

    static IEnumerable<int> PressesOf(uint used, Dictionary<uint, int> lastAdded)
    {
        for (; used != 0; used &= ~(1u << lastAdded[used])) yield return lastAdded[used];
    }

    ulong SetOf(Predicate<int> contains) => Enumerable.Range(0, level.PatternTiles.Count)
        .Where(tile => contains(tile))
        .Aggregate(0ul, (set, tile) => set | 1ul << tile);
}
