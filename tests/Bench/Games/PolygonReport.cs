/*
 * Runs the solver on each level in parallel, prints its steps in bands, and reports levels that
 * have no solution or more than one.
 */
using LanternStreet.Core.MiniGames.Leisure;
using LanternStreet.Core.MiniGames.Polygon;

namespace LanternStreet.Tests.Bench.Games;

/// <summary>Proves that each level of the polygon puzzle has one solution, and counts the solver's steps.</summary>
sealed class PolygonReport : IGameReport
{
    public string Name => "polygon";

    public IEnumerable<string> Print()
    {
        var path = ContentFolder.PathOf(PolyPuzzleLevel.FilePath);
        // Levels count from 0 here, hence one more than LastLevel. AsOrdered keeps the index of a
        // proof equal to its level, which the faults rely on.
        PolySolver[] proofs =
        [
            .. Enumerable.Range(0, LeisurePuzzle.Polygons.LastLevel + 1).AsParallel().AsOrdered()
                .Select(level => PolySolver.Solve(PolyPuzzleLevel.Load(path, level))),
        ];
        LevelBands.Print("polygons: pieces that the solver tries", [.. proofs.Select(proof => (double)proof.Steps)]);
        return proofs.Index().Where(entry => entry.Item.Solutions != 1)
            .Select(entry => $"level {entry.Index} has {entry.Item.Solutions} solutions");
    }
}
