/*
 * Checks the puzzle in which rollers dye rows and columns of a cloth until it equals a pattern.
 * PatternLevel reads the pattern and rollers, PatternSolver searches for the fewest presses, and
 * PatternCloth carries them out, so the first test confirms each solution on a real cloth.
 */
using LanternStreet.Core.MiniGames.Leisure;
using LanternStreet.Core.MiniGames.Pattern;

namespace LanternStreet.Tests.Core.MiniGames.Pattern;

public class PatternTests
{
    [Fact]
    public void The_shortest_solution_of_every_level_dyes_the_pattern()
    {
        var folder = Path.Combine(ContentFixture.Folder, PatternLevel.Folder);
        for (var number = 1; number <= LeisurePuzzle.ColourPattern.LastLevel; number++)
        {
            var level = PatternLevel.Load(folder, number);
            var cloth = new PatternCloth(level);
            // A level must not be solved before the first press.
            Assert.False(cloth.CheckIfTilesAndPatternTillesColorsAreTheSame());
            foreach (var index in PatternSolver.Solve(level)!) cloth.Press(level.Switchers[index]);
            Assert.True(cloth.CheckIfTilesAndPatternTillesColorsAreTheSame(), $"Level {number} cannot be solved.");
        }
    }

    /// <summary>
    /// In the first case row 1 red, column 2 blue and row 2 blue suffice, in that order. The last
    /// pattern is impossible because the final press leaves a whole row or column in one colour,
    /// and it has none.
    /// </summary>
    [Theory]
    [InlineData("RB\nBB\n\nleft 1 R\ntop 2 B\nbottom 2 R\nleft 2 B", 3)]
    [InlineData("RR\nBB\n\nleft 1-2 R\nright 2 B", 2)]
    [InlineData("RR\nWW\n\nleft 1 R\nleft 2 B", 1)]
    [InlineData("RY\nYR\n\nleft 1 R\nleft 2 R\ntop 1 Y\ntop 2 Y", null)]
    public void The_fewest_presses_are_found(string text, int? presses) =>
        Assert.Equal(presses, PatternSolver.Solve(PatternLevel.Parse(text))?.Count);

    [Fact]
    public void A_roller_reports_only_the_tiles_that_change()
    {
        var level = PatternLevel.Parse("RB\nBB\n\nleft 1 R\ntop 2 R");
        var cloth = new PatternCloth(level);

        Assert.Equal([0, 1], cloth.Press(level.Switchers[0]));
        // Tiles are numbered row by row from 0. Column 2 holds tiles 1 and 3, but tile 1 is
        // already red.
        Assert.Equal([3], cloth.Press(level.Switchers[1]));
        Assert.Equal([1, 2, 3], cloth.WrongTiles);
    }

    [Theory]
    [InlineData("RB\nB\nleft 1 R", "line 2: expected 2 tiles, found 1")]
    [InlineData("RX\nleft 1 R", "line 1: unknown colour 'X'")]
    [InlineData("RR\nleft 0 R", "line 2: '0' is not a row or column")]
    [InlineData("RR\nnorth 1 R", "line 2: expected a roller")]
    [InlineData("RR\nleft 2 R", "lies beside the cloth")]
    [InlineData("left 1 R", "the cloth should have")]
    public void A_damaged_level_is_refused(string text, string error) =>
        Assert.Contains(error, Assert.Throws<FormatException>(() => PatternLevel.Parse(text)).Message);
}
