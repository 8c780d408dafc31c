/*
 * Makes a level backwards: it places random rollers, presses some of them on a blank cloth and
 * takes the result as the pattern to reach. The solver then measures the shortest solution, and
 * the whole draft is thrown away unless that has exactly the wanted length. Nothing limits the
 * number of attempts, so a recipe must be achievable. In particular, Presses may not exceed
 * Switchers, because each roller is pressed at most once here.
 */
using LanternStreet.Core.MiniGames.Pattern;

namespace LanternStreet.Tests.Bench.Levels;

/// <summary>What a generated level should be like.</summary>
/// <param name="Size">The number of columns and rows.</param>
/// <param name="Switchers">The number of rollers.</param>
/// <param name="Colors">The number of dyes.</param>
/// <param name="Presses">The length of the shortest solution.</param>
readonly record struct PatternRecipe(int Size, int Switchers, int Colors, int Presses);

/// <summary>Rolls random rollers over a cloth, until the result cannot be reached in fewer presses.</summary>
sealed class PatternGenerator(Random random)
{
    const double WideShare = .15;

    public PatternLevel Generate(PatternRecipe recipe)
    {
        while (true)
        {
            var level = RollAtRandom(recipe);
            if (level.PatternTiles.Distinct().Count() < Math.Min(recipe.Colors, 3)) continue;
            if (PatternSolver.Solve(level)?.Count == recipe.Presses) return level;
        }
    }

    PatternLevel RollAtRandom(PatternRecipe recipe)
    {
        var blank = new DyeColor[recipe.Size * recipe.Size];
        var switchers = PlaceSwitchers(recipe);
        var cloth = new PatternCloth(new PatternLevel(recipe.Size, recipe.Size, blank, blank, switchers));
        // Shuffles a copy, so that the level keeps its rollers sorted by side.
        var order = switchers.ToArray();
        random.Shuffle(order);
        foreach (var switcher in order.Take(recipe.Presses)) cloth.Press(switcher);
        return cloth.Level with { PatternTiles = [.. cloth.Tiles] };
    }

    List<ColorSwitcher> PlaceSwitchers(PatternRecipe recipe)
    {
        var switchers = new List<ColorSwitcher>();
        // Rollers on one side may not overlap, so at most 4 * Size fit. A recipe with more would
        // never leave this loop.
        while (switchers.Count < recipe.Switchers)
        {
            var first = random.Next(recipe.Size);
            var isWide = recipe.Size > 3 && first + 1 < recipe.Size && random.NextDouble() < WideShare;
            // The first rollers get the dyes in turn, so with 3 dyes they are 1, 2, 3 and then
            // random. A rejected roller does not use up its dye.
            var color = (DyeColor)(1 + (switchers.Count < recipe.Colors ? switchers.Count : random.Next(recipe.Colors)));
            var added = new ColorSwitcher((SwitcherSide)random.Next(4), first, isWide ? first + 1 : first, color);
            if (!switchers.Exists(other => IsInTheWay(other, added) || HasSameEffect(other, added))) switchers.Add(added);
        }
        return [.. switchers.OrderBy(switcher => switcher.Side).ThenBy(switcher => switcher.First)];
    }

    static bool IsInTheWay(ColorSwitcher first, ColorSwitcher second) =>
        first.Side == second.Side && first.First <= second.Last && second.First <= first.Last;

    /// <summary>
    /// Compares lines and dye after making the sides equal.
    /// </summary>
    static bool HasSameEffect(ColorSwitcher first, ColorSwitcher second) =>
        first.IsAlongRows == second.IsAlongRows && first with { Side = second.Side } == second;
}
