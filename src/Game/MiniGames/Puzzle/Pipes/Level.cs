namespace LanternStreet.Game.MiniGames.Puzzle.Pipes;

/// <summary>A board as it is laid before the player: its cells row by row.</summary>
public sealed record Level(int Row, int Column, IReadOnlyList<LevelCellData> CellList)
{
    /// <summary>The example that is shown beside it, or −1.</summary>
    public int MessagePopupIndex { get; init; } = -1;

    /// <summary>What the player hears for solving it.</summary>
    public ComplimentType ComplimentType { get; init; }
}

/// <summary>A cell of a level.</summary>
/// <param name="Shape">Its pipes.</param>
/// <param name="CurrentRotationValue">The quarter turns it begins with.</param>
/// <param name="RightRotationValue">The quarter turns that solve the level.</param>
/// <param name="DefaultColor">What a start gives or an end waits for.</param>
/// <param name="Redundant">A decoy: however it is turned, the level can be solved.</param>
public sealed record LevelCellData(CellShape Shape, int CurrentRotationValue = 0, int RightRotationValue = 0,
    PipeColor DefaultColor = PipeColor.None, bool Redundant = false);

/// <summary>Praise for a solved level.</summary>
public enum ComplimentType
{
    None,
    Amazing,
    Good,
    Welldone,
}
