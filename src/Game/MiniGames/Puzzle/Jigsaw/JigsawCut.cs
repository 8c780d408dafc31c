namespace LanternStreet.Game.MiniGames.Puzzle.Jigsaw;

/// <summary>Cuts a picture into pieces that fit into each other.</summary>
/// <param name="Columns">Pieces in a row.</param>
/// <param name="Rows">Pieces in a column.</param>
/// <param name="PieceSize">The size of a piece without its tabs.</param>
public sealed record JigsawCut(int Columns, int Rows, SKSize PieceSize)
{
    /// <summary>A side of length 1 with its tab, as cubic curves. Each line has two control points and an end point.</summary>
    static readonly SKPoint[] TabCurve =
    [
        new(0, 0), new(.35f, -.15f), new(.37f, -.05f),
        new(.37f, -.05f), new(.40f, 0), new(.38f, .05f),
        new(.38f, .05f), new(.20f, .20f), new(.50f, .20f),
        new(.50f, .20f), new(.80f, .20f), new(.62f, .05f),
        new(.62f, .05f), new(.60f, 0), new(.63f, -.05f),
        new(.63f, -.05f), new(.65f, -.15f), new(1, 0),
    ];

    public int Count => Columns * Rows;

    /// <summary>How far a tab can stick out of a piece.</summary>
    public float MaxTabLength => Math.Min(PieceSize.Width, PieceSize.Height) * .22f;

    public SKPoint CornerOf(int piece) => new(piece % Columns * PieceSize.Width, piece / Columns * PieceSize.Height);

    /// <summary>The outline of a piece, relative to its upper left corner.</summary>
    public SKPath OutlineOf(int piece)
    {
        var column = piece % Columns;
        var row = piece / Columns;
        var width = PieceSize.Width;
        var height = PieceSize.Height;
        using var builder = new SKPathBuilder();
        builder.MoveTo(0, 0);
        AddSide(builder, default, new(width, 0), row == 0 ? 0 : -BottomTab(column, row - 1));
        AddSide(builder, new(width, 0), new(width, height), column == Columns - 1 ? 0 : RightTab(column, row));
        AddSide(builder, new(width, height), new(0, height), row == Rows - 1 ? 0 : BottomTab(column, row));
        AddSide(builder, new(0, height), default, column == 0 ? 0 : -RightTab(column - 1, row));
        builder.Close();
        return builder.Detach();
    }

    // Tabs point outwards and inwards in turn, so that no two neighbours have the same shape.
    static int RightTab(int column, int row) => (column + row) % 2 * 2 - 1;
    static int BottomTab(int column, int row) => -RightTab(column, row);

    /// <summary>Adds one side of a piece to its outline.</summary>
    /// <param name="path">The outline so far.</param>
    /// <param name="from">The start of the side.</param>
    /// <param name="to">The end of the side, clockwise.</param>
    /// <param name="tabDirection">1 out of the piece, -1 into it, 0 for a straight edge of the picture.</param>
    void AddSide(SKPathBuilder path, SKPoint from, SKPoint to, int tabDirection)
    {
        if (tabDirection == 0)
        {
            path.LineTo(to);
            return;
        }
        var along = to - from;
        var length = MathF.Abs(along.X + along.Y);
        var depth = Math.Min(PieceSize.Width, PieceSize.Height) / length * tabDirection;
        for (var i = 0; i < TabCurve.Length; i += 3)
            path.CubicTo(ToPiece(TabCurve[i]), ToPiece(TabCurve[i + 1]), ToPiece(TabCurve[i + 2]));

        // The outline runs clockwise, so the outside is to the left of its direction.
        SKPoint ToPiece(SKPoint point) => new(
            from.X + along.X * point.X + along.Y * point.Y * depth,
            from.Y + along.Y * point.X - along.X * point.Y * depth);
    }
}
