namespace LanternStreet.Game.MiniGames.Puzzle.Pipes;

/// <summary>The role of a cell in the pipe puzzle.</summary>
public enum CellType
{
    Blank,

    /// <summary>A lamp, which sends out a colour.</summary>
    Start,

    /// <summary>Pipes that carry colours.</summary>
    Middle,

    /// <summary>A lantern, which needs a colour.</summary>
    End,
}
