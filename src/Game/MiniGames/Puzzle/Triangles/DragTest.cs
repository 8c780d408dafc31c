using LanternStreet.Core.MiniGames.Triangles;

namespace LanternStreet.Game.MiniGames.Puzzle.Triangles;

/// <summary>A piece of coloured paper, which the player drags onto the outline.</summary>
public sealed class DragTest : Node
{
    readonly SKColor color;

    public TrianglePiece Piece { get; }

    /// <summary>Where the piece lies when it is not on the outline.</summary>
    public required (SKPoint Corner, float Scale) Tray { get; init; }

    public DragTest(TrianglePiece piece, SKColor color)
    {
        Piece = piece;
        this.color = color;
        var size = TriangleGrid.SizeOf(piece.Cells);
        Width = size.Width;
        Height = size.Height;
        Pivot = default;
        Touchable = true;
        Drag = new Drag { Scale = 1 };
    }

    /// <summary>Only the triangles can be grabbed, not the space between them.</summary>
    public override bool Contains(SKPoint point)
    {
        using var path = TriangleGrid.PathOf(Piece.Cells, Piece.Home);
        return path.Contains(point.X, point.Y);
    }

    protected override void Draw(SKCanvas canvas)
    {
        using var path = TriangleGrid.PathOf(Piece.Cells, Piece.Home);
        canvas.DrawPath(path, Ink.Fill(color));
        canvas.DrawPath(path, Ink.Stroke(color.Darken(.25f).Fade(.5f), 2));
    }
}
