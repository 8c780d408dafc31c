using LanternStreet.Core.MiniGames.Leisure;
using LanternStreet.Core.MiniGames.Pattern;

namespace LanternStreet.Tests.Bench.Levels;

/// <summary>Writes the level files of the colour pattern puzzle.</summary>
static class PatternLevelWriter
{
    const int Candidates = 8;

    /// <summary>Every fourth level is easier than the trend, so that a hard one is followed by a rest.</summary>
    const int WaveLength = 4;

    /// <summary>A recipe applies from its level up to the next recipe.</summary>
    static readonly (int FirstLevel, PatternRecipe Recipe)[] Recipes =
    [
        (1, new(Size: 4, Switchers: 9, Colors: 3, Presses: 7)),
        (9, new(Size: 5, Switchers: 9, Colors: 3, Presses: 8)),
        (20, new(Size: 5, Switchers: 10, Colors: 4, Presses: 7)),
        (32, new(Size: 5, Switchers: 10, Colors: 4, Presses: 8)),
        (46, new(Size: 6, Switchers: 11, Colors: 4, Presses: 8)),
        (60, new(Size: 6, Switchers: 12, Colors: 4, Presses: 9)),
    ];

    public static void WriteAll()
    {
        var folder = ContentFolder.PathOf(PatternLevel.Folder);
        Parallel.For(1, LeisurePuzzle.ColourPattern.LastLevel + 1, level =>
        {
            var generator = new PatternGenerator(new Random(level));
            var recipe = RecipeOf(level);
            var chosen = Enumerable.Range(0, Candidates).Select(_ => generator.Generate(recipe)).MaxBy(SymmetryOf)!;
            File.WriteAllText(Path.Combine(folder, PatternLevel.FileNameOf(level)), $"{chosen}");
        });
    }

    static PatternRecipe RecipeOf(int level)
    {
        var index = Array.FindLastIndex(Recipes, entry => entry.FirstLevel <= level);
        var isRest = level % WaveLength == 1 && index > 0;
        return Recipes[isRest ? index - 1 : index].Recipe;
    }

    /// <summary>The number of tiles that look the same in a mirror, whichever way round it stands. A regular cloth looks woven.</summary>
    static int SymmetryOf(PatternLevel level)
    {
        var tiles = level.PatternTiles;
        var size = level.Columns;
        return Enumerable.Range(0, tiles.Count).Sum(tile =>
        {
            var (row, column) = Math.DivRem(tile, size);
            var isSameAcross = tiles[tile] == tiles[row * size + size - 1 - column];
            var isSameBelow = tiles[tile] == tiles[(size - 1 - row) * size + column];
            return (isSameAcross ? 1 : 0) + (isSameBelow ? 1 : 0);
        });
    }
}
