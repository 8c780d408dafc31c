namespace LanternStreet.Core.MiniGames.Polygon;

/// <summary>The board of the polygon puzzle: which pieces lie on it, and where.</summary>
public sealed class Tangram(PolyPuzzleLevel level)
{
    readonly GridPoint?[] currentStartPoses = new GridPoint?[level.Pieces.Count];
    readonly bool[] areFixed = new bool[level.Pieces.Count];

    public PolyPuzzleLevel Level => level;

    /// <summary>The cell of a piece, or null while it is in the tray.</summary>
    public GridPoint? CellOf(int piece) => currentStartPoses[piece];

    /// <summary>Whether a hint has placed the piece. It then stays where it is.</summary>
    public bool IsFixed(int piece) => areFixed[piece];

    /// <summary>Whether a piece would lie inside the board and on no other piece.</summary>
    public bool CanPlace(int piece, GridPoint cell)
    {
        if (areFixed[piece]) return false;
        var farCorner = cell + level.Pieces[piece].Size;
        if (cell.X < 0 || cell.Y < 0 || farCorner.X > level.GridSizeX || farCorner.Y > level.GridSizeY) return false;

        var covered = QuartersOf(piece, cell).ToHashSet();
        return !Enumerable.Range(0, level.Pieces.Count).Any(other =>
            other != piece && CellOf(other) is { } otherCell && covered.Overlaps(QuartersOf(other, otherCell)));
    }

    /// <summary>Puts a piece on a cell. If it does not fit, it goes to the tray, and false is returned.</summary>
    public bool Place(int piece, GridPoint cell)
    {
        if (areFixed[piece]) return false;
        var fits = CanPlace(piece, cell);
        currentStartPoses[piece] = fits ? cell : null;
        return fits;
    }

    /// <summary>Returns a piece to the tray.</summary>
    public void TakeBack(int piece)
    {
        if (!areFixed[piece]) currentStartPoses[piece] = null;
    }

    /// <summary>Returns every misplaced piece to the tray, and fixes the first that is not on its target there.</summary>
    /// <returns>The piece that was placed, or null if the level is solved.</returns>
    public int? PlaceNextPiece()
    {
        var misplaced = Enumerable.Range(0, level.Pieces.Count).Where(piece => !IsOnTarget(piece)).ToList();
        if (misplaced is not [var first, ..]) return null;
        foreach (var piece in misplaced) TakeBack(piece);
        Place(first, level.Pieces[first].Target);
        areFixed[first] = true;
        return first;
    }

    /// <summary>Whether every piece lies on its target.</summary>
    public bool checkWin() => Enumerable.Range(0, level.Pieces.Count).All(IsOnTarget);

    bool IsOnTarget(int piece) => CellOf(piece) == level.Pieces[piece].Target;

    IEnumerable<QuarterCell> QuartersOf(int piece, GridPoint cell) =>
        level.Pieces[piece].Quarters.Select(quarter => quarter with { X = quarter.X + cell.X, Y = quarter.Y + cell.Y });
}
