using LanternStreet.Core.MiniGames.Leisure;
using LanternStreet.Core.MiniGames.Polygon;

namespace LanternStreet.Tests.Bench.Levels;

/// <summary>Writes the level file of the polygon puzzle.</summary>
static class PolygonLevelWriter
{
    const int Candidates = 12;

    /// <summary>The first levels, which show how the pieces fit.</summary>
    const int FirstLevels = 4;

    const double StepsOfFirstLevels = 5;

    /// <summary>From the easiest to the hardest. The steps are what the solver typically needs.</summary>
    static readonly (double Steps, PolyRecipe Recipe)[] Recipes =
    [
        (5, new(Size: 4, Pieces: 3, Cuts: 2)),
        (9, new(Size: 4, Pieces: 4, Cuts: 2)),
        (16, new(Size: 5, Pieces: 5, Cuts: 3)),
        (22, new(Size: 5, Pieces: 6, Cuts: 3)),
        (30, new(Size: 6, Pieces: 7, Cuts: 3)),
        (48, new(Size: 6, Pieces: 8, Cuts: 3)),
        (75, new(Size: 7, Pieces: 9, Cuts: 4)),
        (140, new(Size: 7, Pieces: 10, Cuts: 4)),
        (260, new(Size: 8, Pieces: 11, Cuts: 4)),
        (450, new(Size: 8, Pieces: 12, Cuts: 4)),
    ];

    public static void WriteAll()
    {
        var levels = new string[LeisurePuzzle.Polygons.LastLevel + 1];
        var curve = new DifficultyCurve(First: 9, Last: 600, levels.Length);
        Parallel.For(0, levels.Length, index =>
        {
            var steps = index < FirstLevels ? StepsOfFirstLevels : curve.At(index);
            levels[index] = $"{Create(steps, new Random(index))}";
        });
        File.WriteAllLines(ContentFolder.PathOf(PolyPuzzleLevel.FilePath), levels);
    }

    static PolyPuzzleLevel Create(double steps, Random random)
    {
        var generator = new PolyGenerator(random);
        var recipe = Recipes.MinBy(entry => DistanceOf(entry.Steps, steps)).Recipe;
        return Enumerable.Range(0, Candidates)
            .Select(_ => generator.Generate(recipe))
            .MinBy(candidate => DistanceOf(candidate.Proof.Steps, steps))
            .Level;
    }

    static double DistanceOf(double first, double second) => Math.Abs(Math.Log(first / second));
}
