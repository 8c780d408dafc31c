using LanternStreet.Core.MiniGames.Polygon;

namespace LanternStreet.Tests.Shared;

/// <summary>
/// Counts the ways to fill a board. Each step takes the lowest free quarter and tries all pieces whose lowest quarter fits there.
/// </summary>
sealed class PolySolver
{
    const int MaxSolutions = 2;

    readonly PolyPuzzleLevel level;
    readonly int maxSteps;
    readonly bool[] isCovered;
    readonly bool[] isUsed;
    readonly int[][] quartersByPiece;

    /// <summary>The number of solutions, or 2 if there are more.</summary>
    public int Solutions { get; private set; }

    /// <summary>The number of pieces that the search has placed: a measure of the difficulty.</summary>
    public int Steps { get; private set; }

    PolySolver(PolyPuzzleLevel level, int maxSteps)
    {
        this.level = level;
        this.maxSteps = maxSteps;
        isCovered = new bool[level.GridSizeX * level.GridSizeY * QuarterCell.PerCell];
        isUsed = new bool[level.Pieces.Count];
        quartersByPiece =
            [.. level.Pieces.Select(piece => piece.Quarters.Select(quarter => IndexOf(quarter)).ToArray())];
    }

    /// <summary>Whether two pieces have the same shape and orientation, so that they could change places.</summary>
    public static bool AreAlike(PolyPiece one, PolyPiece other) => one.Quarters.SequenceEqual(other.Quarters);

    /// <param name="maxSteps">The search gives up after this many pieces, and then reports two solutions.</param>
    public static PolySolver Solve(PolyPuzzleLevel level, int maxSteps = int.MaxValue)
    {
        var solver = new PolySolver(level, maxSteps);
        solver.Search(firstFree: 0);
        return solver;
    }

    /// <summary>The number of a quarter on the board, counted in reading order from below.</summary>
    int IndexOf(QuarterCell quarter) => (quarter.Y * level.GridSizeX + quarter.X) * QuarterCell.PerCell + (int)quarter.Side;

    void Search(int firstFree)
    {
        while (firstFree < isCovered.Length && isCovered[firstFree]) firstFree++;
        if (firstFree == isCovered.Length)
        {
            Solutions++;
            return;
        }
        for (var piece = 0; piece < quartersByPiece.Length && Solutions < MaxSolutions; piece++)
        {
            if (isUsed[piece] || !TryCover(piece, firstFree, out var offset)) continue;
            if (++Steps > maxSteps)
            {
                Solutions = MaxSolutions;
                return;
            }
            isUsed[piece] = true;
            Search(firstFree);
            isUsed[piece] = false;
            foreach (var quarter in quartersByPiece[piece]) isCovered[quarter + offset] = false;
        }
    }

    /// <summary>Puts a piece so that its lowest quarter lies on the free one, if it fits.</summary>
    bool TryCover(int piece, int firstFree, out int offset)
    {
        var quarters = quartersByPiece[piece];
        offset = firstFree - quarters[0];
        if (offset < 0 || offset % QuarterCell.PerCell != 0) return false;
        var lowest = level.Pieces[piece].Quarters[0];
        var cell = firstFree / QuarterCell.PerCell;
        var left = cell % level.GridSizeX - lowest.X;
        var bottom = cell / level.GridSizeX - lowest.Y;
        var size = level.Pieces[piece].Size;
        if (left < 0 || left + size.X > level.GridSizeX || bottom + size.Y > level.GridSizeY) return false;

        foreach (var quarter in quarters)
            if (isCovered[quarter + offset]) return false;
        foreach (var quarter in quarters) isCovered[quarter + offset] = true;
        return true;
    }
}
