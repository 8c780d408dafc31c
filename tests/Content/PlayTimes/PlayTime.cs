using LanternStreet.Core.MiniGames.OneLine;
using LanternStreet.Core.MiniGames.Pattern;
using LanternStreet.Core.MiniGames.Polygon;
using LanternStreet.Core.MiniGames.Sokoban;
using LanternStreet.Game.MiniGames.Puzzle.Pipes;

namespace LanternStreet.Tests.Content.PlayTimes;

/// <summary>
/// Estimates how many seconds a level takes somebody who knows the rules and meets the level for the first time. All levels of
/// the puzzles pay the same, so each should last from <see cref="Shortest"/> to <see cref="Longest"/>.
/// <para>
/// An estimate adds up what the player does and what the player has to think about. The times are those of the keystroke-level
/// model, which were measured for people at a computer: <see cref="Key"/>, <see cref="Click"/> and <see cref="Thought"/>.
/// </para>
/// </summary>
public static class PlayTime
{
    public const double Shortest = 60;
    public const double Longest = 120;

    /// <summary>Pressing a key.</summary>
    internal const double Key = .28;

    /// <summary>Moving the mouse to something, and clicking it.</summary>
    internal const double Click = 1.1;

    /// <summary>Looking at one possibility and deciding for or against it.</summary>
    internal const double Thought = 1.35;

    /// <summary>
    /// The steps of the shortest solution. Each time the player turns to another box or direction, a thought whether the box will be
    /// stuck there, and the choice: by Hick's law, its time grows with the logarithm of the possible pushes.
    /// </summary>
    public static double OfBoxes(SokobanMap map) => SokobanSolver.Measure(map) is { } work
        ? work.Steps.Count * Key + work.Choices.Sum(pushes => 1 + Math.Log2(pushes + 1)) * Thought
        : 0;

    /// <summary>
    /// A thought for each try, and all lines that are drawn until the figure is complete. A line takes half a click, because the mouse
    /// stays pressed: somebody who was watched took 80 seconds for six figures of 6 to 11 lines, with the pauses between them.
    /// </summary>
    public static double OfOneLine(OneLineLevel level)
    {
        var (tries, lines) = OneLinePlayer.Measure(level);
        return tries * Thought + lines * Click / 2;
    }

    /// <summary>A thought for each piece that is tried in a gap, and two movements of the mouse for each that is placed.</summary>
    public static double OfPolygons(PolyPuzzleLevel level) =>
        PolySolver.Solve(level).Steps * Thought + level.Pieces.Count * 2 * Click;

    /// <summary>Before each press of the shortest solution, a thought for each roller that is left.</summary>
    public static double OfPattern(PatternLevel level)
    {
        var presses = PatternSolver.Solve(level)?.Count ?? 0;
        return Enumerable.Range(0, presses).Sum(press => Click + (level.Switchers.Count - press) * Thought);
    }

    /// <summary>
    /// The digits, and two thoughts for each unit of effort: a sudoku with 45 empty cells, as newspapers call easy, then takes the
    /// five minutes that it takes most people.
    /// </summary>
    public static double OfSudoku(IReadOnlyList<int> givens) =>
        SudokuLogic.Rate([.. givens]).Effort * 2 * Thought + givens.Count(digit => digit == 0) * (Click + Key);

    /// <summary>For each wrong cell a thought, a movement of the mouse and the clicks that turn it. Decoys cost a thought.</summary>
    public static double OfPipes(Level level)
    {
        var seconds = 0.0;
        foreach (var cell in level.CellList)
        {
            var turns = (cell.RightRotationValue - cell.CurrentRotationValue + 4) % cell.Shape.CorrectRotateDelta;
            if (cell.Redundant) seconds += Thought;
            else if (turns > 0) seconds += Thought + Click + (turns - 1) * Key;
        }
        return seconds;
    }
}
