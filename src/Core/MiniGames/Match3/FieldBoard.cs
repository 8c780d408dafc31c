namespace LanternStreet.Core.MiniGames.Match3;

/// <summary>The squares of one field.</summary>
public sealed class FieldBoard
{
    readonly Square[] squares;

    public int Rows { get; }
    public int Cols { get; }

    /// <summary>All squares, row by row.</summary>
    public IReadOnlyList<Square> Squares => squares;

    public FieldBoard(int rows, int cols)
    {
        Rows = rows;
        Cols = cols;
        squares = [.. Enumerable.Range(0, rows * cols).Select(index => new Square(index / cols, index % cols))];
    }

    /// <summary>The square, or null outside the field.</summary>
    public Square? GetSquare(int col, int row) =>
        (uint)col < (uint)Cols && (uint)row < (uint)Rows ? squares[row * Cols + col] : null;

    /// <summary>The squares beside a square, without holes.</summary>
    public IEnumerable<Square> GetNeighbours(Square square)
    {
        if (GetSquare(square.Col, square.Row - 1) is { IsNone: false } above) yield return above;
        if (GetSquare(square.Col + 1, square.Row) is { IsNone: false } right) yield return right;
        if (GetSquare(square.Col, square.Row + 1) is { IsNone: false } below) yield return below;
        if (GetSquare(square.Col - 1, square.Row) is { IsNone: false } left) yield return left;
    }

    /// <summary>The squares with a plain piece that can move.</summary>
    public List<Square> GetPlainSquares() =>
        [.. squares.Where(square => square.CanGoOut && square.Item!.IsPlain)];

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

    /// <summary>Links each square to the one that its piece falls to. Call it when all directions and holes are set.</summary>
    public void SetOrderInSequence()
    {
        foreach (var square in squares)
        {
            if (square.IsNone) continue;
            var next = Step(square);
            while (next is { IsNone: true }) next = Step(next, square.Direction);
            if (next == null || next.PreviousSquare != null || next.Direction == Opposite(square.Direction)) continue;
            square.NextSquare = next;
            next.PreviousSquare = square;
        }

        static (int, int) Opposite((int Rows, int Cols) step) => (-step.Rows, -step.Cols);
    }

    /// <summary>The squares that a piece can slide in from when nothing falls straight to a square.</summary>
    internal IEnumerable<Square> GetSidewaysFeeds(Square square)
    {
        var (rows, cols) = square.Direction;
        if (GetSquare(square.Col - cols - rows, square.Row - rows - cols) is { } first) yield return first;
        if (GetSquare(square.Col - cols + rows, square.Row - rows + cols) is { } second) yield return second;
    }

    Square? Step(Square square) => Step(square, square.Direction);

    Square? Step(Square square, (int Rows, int Cols) step) => GetSquare(square.Col + step.Cols, square.Row + step.Rows);
}
