using LanternStreet.Engine.Storage;

namespace LanternStreet.Game.MiniGames.Puzzle.Pipes;

/// <summary>
/// Provides the pipe levels by number. A level without a file is generated from a recipe, with its number as the seed.
/// </summary>
public sealed class PipeLevelCatalog
{
    /// <summary>A generated level gets the compliment of the first entry whose interval divides its number.</summary>
    static readonly (int Interval, ComplimentType Compliment)[] Compliments =
        [(10, ComplimentType.Amazing), (5, ComplimentType.Welldone), (3, ComplimentType.Good)];

    readonly string folder = ContentFolder.PathOf("levels/pipes");
    readonly IReadOnlyList<PipeLevelRecipe> recipes;

    public PipeLevelCatalog() => recipes = PipeLevelRecipe.ReadAll(LineFile.Load(Path.Combine(folder, "recipes.txt")));

    public Level GetLevel(int number)
    {
        var path = Path.Combine(folder, $"{number}.txt");
        if (File.Exists(path)) return PipeLevelReader.Read(path);
        var recipe = recipes.LastOrDefault(recipe => recipe.FirstLevel <= number) ?? recipes[0];
        return new PipeLevelGenerator(recipe, new Random(number)).Generate() with
        {
            ComplimentType = Compliments.FirstOrDefault(entry => number % entry.Interval == 0).Compliment,
        };
    }

    /// <summary>Loads one of the small levels that demonstrate a rule.</summary>
    public Level GetExample(int number) => PipeLevelReader.Read(Path.Combine(folder, "examples", $"{number}.txt"));
}
