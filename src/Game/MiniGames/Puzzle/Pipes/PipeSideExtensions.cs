namespace LanternStreet.Game.MiniGames.Puzzle.Pipes;

/// <summary>Splits, rotates and mirrors <see cref="PipeSide"/> values.</summary>
public static class PipeSideExtensions
{
    /// <summary>The single sides of a combination, clockwise from the top.</summary>
    public static IEnumerable<PipeSide> Split(this PipeSide sides)
    {
        for (var side = PipeSide.T; side <= PipeSide.L; side = (PipeSide)((int)side << 1))
            if (sides.HasFlag(side)) yield return side;
    }

    /// <summary>The sides after a number of quarter turns clockwise.</summary>
    public static PipeSide Rotated(this PipeSide sides, int quarterTurns)
    {
        var bits = (int)sides << (quarterTurns & 3);
        return (PipeSide)(bits | bits >> 4) & PipeSide.All;
    }

    public static PipeSide Opposite(this PipeSide side) => side.Rotated(2);

    /// <summary>The offset in columns and rows to the neighbour on this side.</summary>
    public static (int X, int Y) Offset(this PipeSide side) => side switch
    {
        PipeSide.T => (0, -1),
        PipeSide.R => (1, 0),
        PipeSide.B => (0, 1),
        _ => (-1, 0),
    };
}
