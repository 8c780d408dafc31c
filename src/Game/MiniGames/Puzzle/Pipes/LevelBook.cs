using LanternStreet.Engine.Storage;

namespace LanternStreet.Game.MiniGames.Puzzle.Pipes;

/// <summary>All levels by number: those that somebody has drawn, and for every other one that is always the same.</summary>
public sealed class LevelBook
{
    /// <summary>How often a level praises, and with which word: the rarer the better.</summary>
    static readonly (int Every, ComplimentType Praise)[] Praises =
        [(10, ComplimentType.Amazing), (5, ComplimentType.Welldone), (3, ComplimentType.Good)];

    readonly string folder = ContentFolder.PathOf("levels/pipes");
    readonly IReadOnlyList<Recipe> recipes;

    public LevelBook() => recipes = Recipe.ReadAll(Path.Combine(folder, "recipes.txt"));

    public Level Level(int number)
    {
        var drawn = Path.Combine(folder, $"{number}.txt");
        if (File.Exists(drawn)) return LevelReader.Read(drawn);
        var recipe = recipes.LastOrDefault(recipe => recipe.From <= number) ?? recipes[0];
        return new LevelMaker(recipe, new Random(number)).Make() with
        {
            ComplimentType = Praises.FirstOrDefault(praise => number % praise.Every == 0).Praise,
        };
    }

    /// <summary>A small board that shows by itself how something works.</summary>
    public Level Example(int number) => LevelReader.Read(Path.Combine(folder, "examples", $"{number}.txt"));
}
