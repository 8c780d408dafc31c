using System.Globalization;

namespace LanternStreet.Core.MiniGames.Triangles;

/// <summary>
/// An outline of triangles, and the pieces that cover it. The grid has ten rows of ten triangles, pointing up and down in turn.
/// </summary>
public sealed class TriangleBoard
{
    const int GridSize = 10;
    const int MinPieces = 3;

    public IReadOnlyList<Triangle> Outline { get; }

    public IReadOnlyList<TrianglePiece> Pieces { get; }

    /// <summary>Whether the pieces cover the whole outline. A cover other than the intended one counts too.</summary>
    public bool IsSolved => Outline.ToHashSet().SetEquals(Pieces.SelectMany(piece => piece.CellsOnBoard));

    /// <param name="question">A row of the table Item. Its <c>itemAllOption</c> lists the outline and then the pieces.</param>
    /// <exception cref="FormatException">The pieces do not cover the outline.</exception>
    public TriangleBoard(Item question)
    {
        var lists = question.itemAllOption.Split(';');
        Triangle[][] groups = [.. lists.Select(list => list.Split(',').Select(ParseTriangle).ToArray())];
        Outline = groups[0];
        Pieces = [.. groups.Skip(1).Select(cells => new TrianglePiece(cells))];
        if (Pieces.Count < MinPieces) throw new FormatException($"There are {Pieces.Count} pieces. A puzzle needs {MinPieces}.");
        var covered = groups.Skip(1).SelectMany(cells => cells).ToArray();
        if (covered.Length != Outline.Count || !Outline.ToHashSet().SetEquals(covered))
            throw new FormatException("The pieces do not cover the outline.");
    }

    /// <summary>Lays a piece on the outline, or takes it away if it does not fit there. Returns whether it fits.</summary>
    /// <param name="piece">The piece.</param>
    /// <param name="corner">The top left corner of the piece's cells.</param>
    public bool Place(TrianglePiece piece, Triangle corner)
    {
        piece.Position = corner;
        // After a step that is odd, the triangles would point the other way.
        var isEven = (corner.Row - piece.Home.Row + corner.Column - piece.Home.Column) % 2 == 0;
        if (isEven && piece.CellsOnBoard.All(Outline.Contains)) return true;
        piece.Position = null;
        return false;
    }

    static Triangle ParseTriangle(string number)
    {
        var index = int.Parse(number, CultureInfo.InvariantCulture) - 1;
        if (index is < 0 or >= GridSize * GridSize) throw new FormatException($"There is no triangle {number}.");
        return new Triangle(index / GridSize, index % GridSize);
    }
}

/// <summary>A triangle of the grid.</summary>
public readonly record struct Triangle(int Row, int Column)
{
    public bool PointsUp => (Row + Column) % 2 == 0;
}

/// <summary>A piece of a <see cref="TriangleBoard"/>.</summary>
public sealed class TrianglePiece
{
    /// <summary>The cells at the place where the piece belongs.</summary>
    public IReadOnlyList<Triangle> Cells { get; }

    /// <summary>The top left corner of <see cref="Cells"/>.</summary>
    public Triangle Home { get; }

    /// <summary>The corner of the piece where it lies now, or null while it is off the board.</summary>
    public Triangle? Position { get; internal set; }

    public IEnumerable<Triangle> CellsOnBoard => Position is { } position
        ? Cells.Select(cell => new Triangle(cell.Row - Home.Row + position.Row, cell.Column - Home.Column + position.Column))
        : [];

    internal TrianglePiece(IReadOnlyList<Triangle> cells)
    {
        Cells = cells;
        Home = new Triangle(cells.Min(cell => cell.Row), cells.Min(cell => cell.Column));
    }
}
