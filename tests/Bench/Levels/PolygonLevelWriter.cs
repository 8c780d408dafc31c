/*
 * Creates all levels in parallel and writes them to one file, a line per level. Each level has its
 * own seed and its own array slot, so the threads need no lock and their timing does not change
 * the result.
 */
using LanternStreet.Core.MiniGames.Leisure;
using LanternStreet.Core.MiniGames.Polygon;
using LanternStreet.Tests.Content.PlayTimes;

namespace LanternStreet.Tests.Bench.Levels;

/// <summary>Writes the level file of the polygon puzzle.</summary>
static class PolygonLevelWriter
{
    const int Candidates = 80;

    static readonly PolyRecipe[] Recipes =
    [
        new(Size: 5, Pieces: 6, Cuts: 3),
        new(Size: 5, Pieces: 7, Cuts: 4),
        new(Size: 6, Pieces: 6, Cuts: 4),
        new(Size: 6, Pieces: 7, Cuts: 3),
        new(Size: 6, Pieces: 8, Cuts: 4),
        new(Size: 7, Pieces: 7, Cuts: 5),
        new(Size: 7, Pieces: 8, Cuts: 4),
        new(Size: 7, Pieces: 9, Cuts: 4),
    ];

    public static void WriteAll()
    {
        var levels = new string[LeisurePuzzle.Polygons.LastLevel + 1];
        Parallel.For(0, levels.Length, index =>
        {
            levels[index] = $"{Create(index, PlayTimeCurve.At(index, levels.Length))}";
        });
        File.WriteAllLines(ContentFolder.PathOf(PolyPuzzleLevel.FilePath), levels);
    }

    /// <summary>Draws levels from one recipe after the other, and returns the one that lasts most nearly as long as wanted.</summary>
    static PolyPuzzleLevel Create(int index, double seconds)
    {
        var generator = new PolyGenerator(new Random(index));
        // Starts at the level's own index, so neighbouring levels begin with different recipes.
        // With 80 drafts and 8 recipes, each recipe gets 10 drafts, and on a tie MinBy keeps the
        // earlier one.
        return Enumerable.Range(index, Candidates)
            .Select(draft => generator.Generate(Recipes[draft % Recipes.Length]).Level)
            .MinBy(level => PlayTimeCurve.Miss(PlayTime.OfPolygons(level), seconds))!;
    }
}
