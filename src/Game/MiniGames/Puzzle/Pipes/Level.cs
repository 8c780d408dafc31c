namespace LanternStreet.Game.MiniGames.Puzzle.Pipes;

/// <summary>The starting position and the solution of a pipe level.</summary>
/// <param name="Row">The number of rows.</param>
/// <param name="Column">The number of columns.</param>
/// <param name="CellList">The cells, row by row from the top left.</param>
public sealed record Level(int Row, int Column, IReadOnlyList<LevelCellData> CellList)
{
    public const int NoExample = -1;

    /// <summary>The number of the example that is shown beside the board, or <see cref="NoExample"/>.</summary>
    public int MessagePopupIndex { get; init; } = NoExample;

    public ComplimentType ComplimentType { get; init; }
}

/// <summary>A cell of a <see cref="Level"/>.</summary>
/// <param name="CurrentRotationValue">The rotation at the start, in quarter turns clockwise.</param>
/// <param name="RightRotationValue">The rotation in the solution.</param>
/// <param name="DefaultColor">The colour that a lamp sends or a lantern needs.</param>
/// <param name="Redundant">Whether the cell is a decoy, which is not part of the solution.</param>
public sealed record LevelCellData(
    CellShape Shape,
    int CurrentRotationValue = 0,
    int RightRotationValue = 0,
    PipeColor DefaultColor = PipeColor.None,
    bool Redundant = false);
