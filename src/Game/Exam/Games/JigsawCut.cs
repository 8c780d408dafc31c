namespace LanternStreet.Game.Exam.Games;

/// <summary>Cuts a picture into pieces that fit into each other.</summary>
/// <param name="Columns">Pieces in a row.</param>
/// <param name="Rows">Pieces in a column.</param>
/// <param name="Piece">The size of one, without what sticks out.</param>
public sealed record JigsawCut(int Columns, int Rows, SKSize Piece)
{
    /// <summary>A side with its nose, for a length of 1: in each line two points that bend it and one that it reaches.</summary>
    static readonly SKPoint[] Nose =
    [
        new(0, 0), new(.35f, -.15f), new(.37f, -.05f),
        new(.37f, -.05f), new(.40f, 0), new(.38f, .05f),
        new(.38f, .05f), new(.20f, .20f), new(.50f, .20f),
        new(.50f, .20f), new(.80f, .20f), new(.62f, .05f),
        new(.62f, .05f), new(.60f, 0), new(.63f, -.05f),
        new(.63f, -.05f), new(.65f, -.15f), new(1, 0),
    ];

    public int Count => Columns * Rows;

    /// <summary>The most that sticks out of a piece.</summary>
    public float Reach => Math.Min(Piece.Width, Piece.Height) * .22f;

    public SKPoint CornerOf(int piece) => new(piece % Columns * Piece.Width, piece / Columns * Piece.Height);

    /// <summary>The outline of a piece, seen from its upper left corner.</summary>
    public SKPath OutlineOf(int piece)
    {
        var column = piece % Columns;
        var row = piece / Columns;
        var width = Piece.Width;
        var height = Piece.Height;
        using var builder = new SKPathBuilder();
        builder.MoveTo(0, 0);
        Side(builder, default, new(width, 0), row == 0 ? 0 : -Below(column, row - 1));
        Side(builder, new(width, 0), new(width, height), column == Columns - 1 ? 0 : Beside(column, row));
        Side(builder, new(width, height), new(0, height), row == Rows - 1 ? 0 : Below(column, row));
        Side(builder, new(0, height), default, column == 0 ? 0 : -Beside(column - 1, row));
        builder.Close();
        return builder.Detach();
    }

    // Noses point outwards and inwards in turn, so that no two neighbours have the same shape.
    static int Beside(int column, int row) => (column + row) % 2 * 2 - 1;
    static int Below(int column, int row) => -Beside(column, row);

    /// <param name="path">What is drawn so far.</param>
    /// <param name="from">Where the side begins.</param>
    /// <param name="to">Where it ends, clockwise.</param>
    /// <param name="nose">1 out of the piece, -1 into it, 0 for the edge of the picture.</param>
    void Side(SKPathBuilder path, SKPoint from, SKPoint to, int nose)
    {
        if (nose == 0)
        {
            path.LineTo(to);
            return;
        }
        var along = to - from;
        var length = MathF.Abs(along.X + along.Y);
        var depth = Math.Min(Piece.Width, Piece.Height) / length * nose;
        for (var i = 0; i < Nose.Length; i += 3) path.CubicTo(At(Nose[i]), At(Nose[i + 1]), At(Nose[i + 2]));

        // Outside is to the left of whoever walks clockwise.
        SKPoint At(SKPoint point) => new(
            from.X + along.X * point.X + along.Y * point.Y * depth,
            from.Y + along.Y * point.X - along.X * point.Y * depth);
    }
}
