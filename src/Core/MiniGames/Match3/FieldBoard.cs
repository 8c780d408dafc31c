namespace LanternStreet.Core.MiniGames.Match3;

/// <summary>
/// The squares of one field. A field that scrolls has more rows than are in play. The others are known only to
/// <see cref="AllSquares"/>.
/// </summary>
public sealed class FieldBoard
{
    readonly Square[] squares;

    /// <summary>The number of rows in play.</summary>
    public int Rows { get; private set; }
    public int Cols { get; }

    /// <summary>The number of the first row in play. It grows when the field scrolls.</summary>
    public int FirstRow { get; private set; }

    /// <summary>The rows that are still to come from below.</summary>
    public int RowsBelow => squares.Length / Cols - FirstRow - Rows;

    /// <summary>All squares in play, row by row.</summary>
    public IReadOnlyList<Square> Squares { get; private set; }

    public IReadOnlyList<Square> AllSquares => squares;

    /// <summary>The squares whose pieces fall into a teleport, each with the square where they come out.</summary>
    public IReadOnlyList<(Square Enter, Square Exit)> Teleports { get; private set; } = [];

    public FieldBoard(int rows, int cols)
    {
        Rows = rows;
        Cols = cols;
        squares = [.. Enumerable.Range(0, rows * cols).Select(index => new Square(index / cols, index % cols))];
        Squares = squares;
    }

    /// <summary>The square, or null outside the rows in play.</summary>
    public Square? GetSquare(int col, int row) =>
        (uint)col < (uint)Cols && (uint)(row - FirstRow) < (uint)Rows ? squares[row * Cols + col] : null;

    /// <summary>The square one step away, or null outside the field and behind a separator.</summary>
    public Square? GetNeighbour(Square square, int rows, int cols) =>
        GetSquare(square.Col + cols, square.Row + rows) is { } next && !HasSeparator(square, next) ? next : null;

    /// <summary>The squares beside a square, without holes and those behind a separator.</summary>
    public IEnumerable<Square> GetNeighbours(Square square)
    {
        if (GetNeighbour(square, -1, 0) is { IsNone: false } above) yield return above;
        if (GetNeighbour(square, 0, 1) is { IsNone: false } right) yield return right;
        if (GetNeighbour(square, 1, 0) is { IsNone: false } below) yield return below;
        if (GetNeighbour(square, 0, -1) is { IsNone: false } left) yield return left;
    }

    /// <summary>Whether a separator stands between two squares that lie side by side.</summary>
    public static bool HasSeparator(Square first, Square second) =>
        first.Row == second.Row
            ? (first.Col < second.Col ? first : second).HasSeparatorRight
            : (first.Row < second.Row ? first : second).HasSeparatorBelow;

    /// <summary>The squares with a plain piece that can move.</summary>
    public List<Square> GetPlainSquares() =>
        [.. Squares.Where(square => square.CanGoOut && square.Item!.IsPlain)];

    /// <summary>Draws different squares with a plain piece. Fewer if the field has fewer.</summary>
    public List<Square> GetRandomItems(int count, Random random)
    {
        var pool = GetPlainSquares();
        var drawn = new List<Square>();
        while (drawn.Count < count && pool.Count > 0)
        {
            var index = random.Next(pool.Count);
            drawn.Add(pool[index]);
            pool.RemoveAt(index);
        }
        return drawn;
    }

    internal void SetTeleports(IEnumerable<(int Enter, int Exit)> teleports) =>
        Teleports = [.. teleports.Select(teleport => (squares[teleport.Enter], squares[teleport.Exit]))];

    /// <summary>Brings other rows into play.</summary>
    internal void ScrollTo(int firstRow, int rows)
    {
        FirstRow = firstRow;
        Rows = rows;
        Squares = new ArraySegment<Square>(squares, firstRow * Cols, rows * Cols);
        SetOrderInSequence();
    }

    /// <summary>
    /// Links each square to the one that its piece falls to. Call it when all directions, holes, separators and teleports are set.
    /// </summary>
    internal void SetOrderInSequence()
    {
        foreach (var square in squares)
        {
            square.NextSquare = null;
            square.PreviousSquare = null;
            square.IsExit = false;
        }
        foreach (var (enter, exit) in Teleports)
        {
            enter.NextSquare = exit;
            exit.PreviousSquare = enter;
        }
        foreach (var square in Squares)
        {
            if (square.IsNone || square.NextSquare != null) continue;
            var next = Step(square, square.Direction);
            var isSeparated = next != null && HasSeparator(square, next);
            while (next is { IsNone: true }) next = Step(next, square.Direction);
            if (isSeparated) continue;
            if (next == null || next.PreviousSquare != null || next.Direction == Opposite(square.Direction))
            {
                square.IsExit = !Teleports.Any(teleport => teleport.Exit == next);
                continue;
            }
            square.NextSquare = next;
            next.PreviousSquare = square;
        }
        foreach (var square in Squares)
        {
            var before = Step(square, Opposite(square.Direction));
            square.IsEnterPoint = !square.IsNone && square.PreviousSquare == null
                && (before == null || !HasSeparator(before, square) && !Teleports.Any(teleport => teleport.Enter == before));
        }

        static (int, int) Opposite((int Rows, int Cols) step) => (-step.Rows, -step.Cols);
    }

    /// <summary>The squares that a piece can slide in from when nothing falls straight to a square.</summary>
    public IEnumerable<Square> GetSidewaysFeeds(Square square)
    {
        var (rows, cols) = square.Direction;
        if (GetSquare(square.Col - cols - rows, square.Row - rows - cols) is { } first && IsOpen(first)) yield return first;
        if (GetSquare(square.Col - cols + rows, square.Row - rows + cols) is { } second && IsOpen(second)) yield return second;

        // A piece slides round one of the two corners. A separator may close both.
        bool IsOpen(Square feed) => IsOpenBy(feed, GetSquare(feed.Col, square.Row)!) || IsOpenBy(feed, GetSquare(square.Col, feed.Row)!);
        bool IsOpenBy(Square feed, Square corner) => !HasSeparator(feed, corner) && !HasSeparator(corner, square);
    }

    Square? Step(Square square, (int Rows, int Cols) step) => GetSquare(square.Col + step.Cols, square.Row + step.Rows);
}
