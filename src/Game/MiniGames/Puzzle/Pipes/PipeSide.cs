namespace LanternStreet.Game.MiniGames.Puzzle.Pipes;

/// <summary>The sides of a cell: top, right, bottom, left. A combination gives the open sides of a pipe.</summary>
[Flags]
public enum PipeSide
{
    None = 0,
    T = 1,
    R = 2,
    B = 4,
    L = 8,
    All = T | R | B | L,
}
