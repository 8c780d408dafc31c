/*
 * Takes the levels in rows of ten, loads their maps, solves them in parallel and prints the boxes
 * and pushes of each row. Levels for which the solver gives no pushes become faults after their
 * row is printed.
 */
using LanternStreet.Core.MiniGames.Leisure;
using LanternStreet.Core.MiniGames.Sokoban;

namespace LanternStreet.Tests.Bench.Games;

/// <summary>Solves every level of the box pushing, and shows how many boxes and pushes the shortest solutions need.</summary>
sealed class SokobanReport : IGameReport
{
    const int LevelsPerRow = 10;

    public string Name => "boxes";

    public IEnumerable<string> Print()
    {
        var folder = ContentFolder.PathOf(SokobanMap.Folder);
        var faults = new List<string>();
        ReportTable.PrintHead("boxes: levels", ["boxes", "fewest pushes", "on average", "most pushes"]);
        foreach (var levels in Enumerable.Range(1, LeisurePuzzle.BoxPushing.LastLevel).Chunk(LevelsPerRow))
        {
            var maps = levels.Select(level => SokobanMap.Load(folder, level)).ToArray();
            // A missing solution counts as 0, which also lowers the fewest and the average of the
            // row. AsOrdered keeps the pushes beside their levels for the Zip below.
            int[] pushes = [.. maps.AsParallel().AsOrdered().Select(map => SokobanSolver.Solve(map)?.Count ?? 0)];
            // Boxes stand on two types of square, and both have to be counted.
            var boxes = maps.Average(map => map.SquaresOf(TileType.BOX, TileType.BOX_TARGET).Length);
            ReportTable.PrintRow($"{levels[0]} to {levels[^1]}",
                [$"{boxes:0.0}", $"{pushes.Min()}", $"{pushes.Average():0.0}", $"{pushes.Max()}"]);
            var unsolved = levels.Zip(pushes).Where(level => level.Second == 0);
            faults.AddRange(unsolved.Select(level => $"level {level.First} has no solution"));
        }
        return faults;
    }
}
