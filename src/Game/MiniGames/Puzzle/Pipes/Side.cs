namespace LanternStreet.Game.MiniGames.Puzzle.Pipes;

/// <summary>The sides of a cell: top, right, bottom, left. Several together say where a pipe is open.</summary>
[Flags]
public enum Side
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
    public static IEnumerable<Side> Each(this Side sides)
    {
        for (var side = Side.T; side <= Side.L; side = (Side)((int)side << 1))
            if (sides.HasFlag(side)) yield return side;
    }

    /// <summary>The same openings after so many quarter turns clockwise.</summary>
    public static Side Turned(this Side sides, int quarters)
    {
        var bits = (int)sides << (quarters & 3);
        return (Side)(bits | bits >> 4) & Side.All;
    }

    /// <summary>The side that a neighbour turns towards this one.</summary>
    public static Side Facing(this Side side) => side.Turned(2);

    /// <summary>Where the neighbour on this side lies.</summary>
    public static (int X, int Y) Step(this Side side) => side switch
    {
        Side.T => (0, -1),
        Side.R => (1, 0),
        Side.B => (0, 1),
        _ => (-1, 0),
    };
}
