using LanternStreet.Core.MiniGames.Leisure;
using LanternStreet.Core.MiniGames.Pattern;

namespace LanternStreet.Tests.Bench.Levels;

/// <summary>Writes the level files of the colour pattern puzzle that are not made by hand.</summary>
static class PatternLevelWriter
{
    const int FirstGeneratedLevel = 7;

    /// <summary>Every fourth level is easier than the trend, so that a hard one is followed by a rest.</summary>
    const int WaveLength = 4;

    /// <summary>A recipe applies from its level up to the next recipe.</summary>
    static readonly (int FirstLevel, PatternRecipe Recipe)[] Recipes =
    [
        (7, new(Size: 3, Switchers: 5, Colors: 2, Presses: 3)),
        (14, new(Size: 4, Switchers: 6, Colors: 3, Presses: 4)),
        (22, new(Size: 4, Switchers: 7, Colors: 3, Presses: 5)),
        (32, new(Size: 5, Switchers: 8, Colors: 3, Presses: 6)),
        (46, new(Size: 5, Switchers: 9, Colors: 4, Presses: 7)),
        (60, new(Size: 6, Switchers: 11, Colors: 4, Presses: 8)),
    ];

    public static void WriteAll()
    {
        var folder = ContentFolder.PathOf(PatternLevel.Folder);
        Parallel.For(FirstGeneratedLevel, LeisurePuzzle.ColourPattern.LastLevel + 1, level =>
        {
            File.WriteAllText(Path.Combine(folder, PatternLevel.FileNameOf(level)), $"{new PatternGenerator(new Random(level)).Generate(RecipeOf(level))}");
        });
    }

    static PatternRecipe RecipeOf(int level)
    {
        var index = Array.FindLastIndex(Recipes, entry => entry.FirstLevel <= level);
        var isRest = level % WaveLength == 1 && index > 0;
        return Recipes[isRest ? index - 1 : index].Recipe;
    }
}
