using LanternStreet.Core.MiniGames.Triangles;

namespace LanternStreet.Game.MiniGames.Puzzle.Triangles;

/// <summary>The outline on the left, and the loose pieces on the right.</summary>
sealed class TriangleBoardView : Node
{
    const float OutlineWidth = 540;
    const float TrayWidth = 620;
    const float ViewHeight = 620;
    const int TrayColumns = 2;
    const int TrayRows = 3;
    const float TrayMargin = 16;

    static readonly SKColor[] PieceColors =
    [
        Colors.Rgb(0x4f94e8), Colors.Rgb(0xf5c04a), Colors.Rgb(0xea5570),
        Colors.Rgb(0x2fb583), Colors.Rgb(0x4a4468), Colors.Rgb(0xa9a3bd),
    ];

    readonly TriangleBoard board;
    readonly OutlineView outline;

    public TriangleBoardView(TriangleBoard board)
    {
        this.board = board;
        Width = OutlineWidth + TrayWidth;
        Height = ViewHeight;
        outline = AddChild(new OutlineView(board.Outline) { Name = "triangles.outline" });
        outline.X = (OutlineWidth - outline.Width) / 2;
        outline.Y = (ViewHeight - outline.Height) / 2;
        DropTarget = new DropTarget(dragged => dragged.Source is DragTest, Drop) { HasFrame = false };
        foreach (var (index, piece) in board.Pieces.Index()) PutIntoTray(CreatePiece(piece, index));
    }

    DragTest CreatePiece(TrianglePiece piece, int index)
    {
        var cell = new SKSize(TrayWidth / TrayColumns, ViewHeight / TrayRows);
        var size = TriangleGrid.SizeOf(piece.Cells);
        var scale = Math.Min(.8f, Math.Min((cell.Width - TrayMargin) / size.Width, (cell.Height - TrayMargin) / size.Height));
        var corner = new SKPoint(
            OutlineWidth + (index % TrayColumns + .5f) * cell.Width - size.Width * scale / 2,
            (index / TrayColumns + .5f) * cell.Height - size.Height * scale / 2);
        return AddChild(new DragTest(piece, PieceColors[index]) { Tray = (corner, scale) });
    }

    void Drop(DragGhost dragged)
    {
        var piece = (DragTest)dragged.Source;
        var corner = dragged.PositionIn(outline);
        var row = (int)MathF.Round(corner.Y / TriangleGrid.RowHeight);
        var column = corner.X / TriangleGrid.ColumnStep;
        // Only every second column keeps the triangles upright.
        var left = new Triangle(outline.Corner.Row + row, outline.Corner.Column + (int)MathF.Floor(column));
        var right = left with { Column = left.Column + 1 };
        if (!board.Place(piece.Piece, left) && !board.Place(piece.Piece, right))
        {
            PutIntoTray(piece);
            return;
        }
        var position = piece.Piece.Position!.Value;
        piece.BringToFront();
        piece.Scale = 1;
        piece.X = outline.X + (position.Column - outline.Corner.Column) * TriangleGrid.ColumnStep;
        piece.Y = outline.Y + (position.Row - outline.Corner.Row) * TriangleGrid.RowHeight;
        Stage.Sound.Play(Sfx.BlockPlace);
    }

    static void PutIntoTray(DragTest piece)
    {
        piece.X = piece.Tray.Corner.X;
        piece.Y = piece.Tray.Corner.Y;
        piece.Scale = piece.Tray.Scale;
    }

    sealed class OutlineView : Node
    {
        readonly IReadOnlyList<Triangle> cells;

        public Triangle Corner { get; }

        public OutlineView(IReadOnlyList<Triangle> cells)
        {
            this.cells = cells;
            Corner = new Triangle(cells.Min(cell => cell.Row), cells.Min(cell => cell.Column));
            var size = TriangleGrid.SizeOf(cells);
            Width = size.Width;
            Height = size.Height;
        }

        protected override void Draw(SKCanvas canvas)
        {
            using var path = TriangleGrid.PathOf(cells, Corner);
            canvas.DrawPath(path, Ink.Fill(Colors.Rgb(0xe3d5b8)));
            canvas.DrawPath(path, Ink.Stroke(Colors.Rgb(0xc2ad85), 2.5f));
        }
    }
}
