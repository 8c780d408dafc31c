namespace LanternStreet.Game.MiniGames.Puzzle.Pipes;

/// <summary>The colour in a pipe: three primary colours and their mixes. Colours are mixed with <c>|</c>.</summary>
[Flags]
public enum PipeColor
{
    None = 0,
    A = 1,
    B = 2,
    C = 4,
    AB = A | B,
    AC = A | C,
    BC = B | C,
    ABC = A | B | C,
}
