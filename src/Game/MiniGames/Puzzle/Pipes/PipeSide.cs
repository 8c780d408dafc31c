namespace LanternStreet.Game.MiniGames.Puzzle.Pipes;

/// <summary>The sides of a cell: top, right, bottom, left. Several together say where a pipe is open.</summary>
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

/// <summary>How sides turn, face each other and lead on.</summary>
public static class Sides
{
    /// <summary>One by one, clockwise from the top.</summary>
    public static IEnumerable<PipeSide> Each(this PipeSide sides)
    {
        for (var side = PipeSide.T; side <= PipeSide.L; side = (PipeSide)((int)side << 1))
            if (sides.HasFlag(side)) yield return side;
    }

    /// <summary>The same openings after so many quarter turns clockwise.</summary>
    public static PipeSide Turned(this PipeSide sides, int quarters)
    {
        var bits = (int)sides << (quarters & 3);
        return (PipeSide)(bits | bits >> 4) & PipeSide.All;
    }

    /// <summary>The side that a neighbour turns towards this one.</summary>
    public static PipeSide Facing(this PipeSide side) => side.Turned(2);

    /// <summary>Where the neighbour on this side lies.</summary>
    public static (int X, int Y) Step(this PipeSide side) => side switch
    {
        PipeSide.T => (0, -1),
        PipeSide.R => (1, 0),
        PipeSide.B => (0, 1),
        _ => (-1, 0),
    };
}
