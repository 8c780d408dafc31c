namespace LanternStreet.Core.MiniGames.Leisure;

/// <summary>A leisure puzzle: where the life keeps its level, and how the levels follow one another.</summary>
/// <param name="Field">The field of the saved life that holds the current level.</param>
/// <param name="LevelAfterLast">The level that follows <paramref name="LastLevel"/>.</param>
/// <param name="WeekTask">The <see cref="TaskId.Week"/> task that every solved level counts for.</param>
public sealed record LeisurePuzzle(LevelField Field, int LastLevel, int LevelAfterLast, int WeekTask)
{
    public static readonly LeisurePuzzle BoxPushing = new(player => ref player.sokobanLevel, 150, 100, TaskId.Week.PushBoxes);
    public static readonly LeisurePuzzle ColourPattern = new(player => ref player.PatternLevel, 72, 35, TaskId.Week.DyeCloth);
    public static readonly LeisurePuzzle OneLine = new(player => ref player.OneLineLevel, 300, 300, TaskId.Week.DrawOneLine);
    public static readonly LeisurePuzzle Polygons =
        new(player => ref player.PolyPuzzleLevel, 398, 199, TaskId.Week.FitPolygons) { FirstLevel = 0 };
    public static readonly LeisurePuzzle Sudoku = new(player => ref player.SudokuLevel, 100, 1, TaskId.Week.SolveSudoku);

    public int FirstLevel { get; init; } = 1;

    public int LevelOf(PlayerData player) => Math.Clamp(Field(player), FirstLevel, LastLevel);

    internal void Advance(PlayerData player)
    {
        var level = LevelOf(player);
        Field(player) = level == LastLevel ? LevelAfterLast : level + 1;
    }
}

/// <summary>Returns a field of a saved life.</summary>
public delegate ref int LevelField(PlayerData player);
