/*
 * Shows five polygons to be laid on a board of six by five cells without overlapping. While a
 * piece is dragged over the board, Mark outlines the place it would snap to; Fits decides whether
 * it may be dropped, and Drop moves it into the board at full size. When a drag ends without being
 * taken, Return puts the piece back in the tray, small again. Mark, Fits and Drop share Snapped,
 * so the preview, the test and the final place agree.
 */
namespace LanternStreet.Game.DevTools;

/// <summary>Polygons that snap to a grid. They are drawn smaller while they lie in the tray.</summary>
sealed class ShapeGridSample : Node
{
    const int Columns = 6;
    const int Rows = 5;
    const float CellSize = 90;
    const float TrayScale = .45f;

    /// <summary>
    /// Corners in cells, not units. Each outline touches 0 on both axes, as Fits takes the piece's
    /// position for its top left corner. The five cover 29 of the 30 cells: the two triangles make
    /// a three by three square, the next two fill another but for one cell, and the last takes two
    /// full rows.
    /// </summary>
    static readonly SKPointI[][] Outlines =
    [
        [new(0, 0), new(3, 0), new(0, 3)], [new(3, 0), new(3, 3), new(0, 3)], [new(0, 0), new(3, 0), new(3, 2), new(1, 2)],
        [new(0, 0), new(1, 2), new(2, 2), new(2, 3), new(0, 3)], [new(0, 0), new(6, 0), new(6, 2), new(0, 2)],
    ];

    readonly ShapeBoard board = new() { Width = Columns * CellSize, Height = Rows * CellSize };
    readonly Dictionary<Polygon, SKPoint> trayPositions = [];

    public ShapeGridSample()
    {
        Width = Columns * CellSize;
        Height = Rows * CellSize + 240;
        Add(board);
        board.DropTarget = new DropTarget(Fits, Drop) { Hovered = Mark };
        SKPoint[] places = [new(0, 475), new(75, 490), new(235, 480), new(400, 480), new(150, 600)];
        for (var i = 0; i < Outlines.Length; i++)
        {
            var color = KitSamples.Hue(i + 1);
            var piece = AddChild(new Polygon(Outlines[i].Select(corner => new SKPoint(corner.X * CellSize, corner.Y * CellSize)))
            {
                Color = color,
                Pattern = new FillPattern("icon/star", 45, color.Lighten(.18f)),
                OutlineColor = color.Darken(.25f),
                Pivot = default,
                Scale = TrayScale,
                Touchable = true,
            });
            piece.Drag = new Drag { Scale = 1, Ended = taken => Return(piece, taken) };
            trayPositions[piece] = places[i];
            piece.X = places[i].X;
            piece.Y = places[i].Y;
        }
    }

    SKPoint Snapped(DragGhost dragged)
    {
        var corner = dragged.PositionIn(board);
        // Goes to the nearest cell corner: 130 / 90 is 1.44 and gives 90, while 140 / 90 is 1.56
        // and gives 180.
        return new SKPoint(MathF.Round(corner.X / CellSize) * CellSize, MathF.Round(corner.Y / CellSize) * CellSize);
    }

    void Mark(DragGhost? dragged)
    {
        board.Mark = [];
        if (dragged?.Source is not Polygon piece) return;
        var at = Snapped(dragged);
        board.Mark = [.. piece.Corners.SelectMany(corner => new[] { at.X + corner.X, at.Y + corner.Y })];
    }

    /// <summary>
    /// Whether the piece lies inside the board and overlaps no other. Tests four points in each cell, which is enough for
    /// shapes with corners on the grid.
    /// </summary>
    bool Fits(DragGhost dragged)
    {
        var piece = dragged.Source;
        var at = Snapped(dragged);
        if (at.X < 0 || at.Y < 0 || at.X + piece.Width > board.Width || at.Y + piece.Height > board.Height) return false;
        // The points start at 22.5 across and 18 down. With equal offsets, 22.5 and 67.5 would add
        // up to 90 and lie right on the slanted line of a triangle, where inside and outside are
        // hard to tell apart.
        for (var x = CellSize / 4; x < piece.Width; x += CellSize / 2)
            for (var y = CellSize / 5; y < piece.Height; y += CellSize / 2)
                if (piece.Contains(new(x, y)) && IsTaken(at + new SKSize(x, y), piece)) return false;
        return true;
    }

    /// <summary>
    /// Subtracting the position is enough to reach another piece's own coordinates only because
    /// Drop gives pieces on the board a Scale of 1.
    /// </summary>
    bool IsTaken(SKPoint point, Node except) =>
        board.Children.Any(other => other != except && other.Contains(new(point.X - other.X, point.Y - other.Y)));

    void Drop(DragGhost dragged)
    {
        var at = Snapped(dragged);
        board.Add(dragged.Source);
        dragged.Source.X = at.X;
        dragged.Source.Y = at.Y;
        dragged.Source.Scale = 1;
        // The board gets no children but pieces, so the count tells when all five are placed.
        if (board.Children.Count == Outlines.Length) this.Burst(ParticleStyle.Stars, 60);
    }

    void Return(Polygon piece, bool taken)
    {
        if (taken) return;
        Add(piece);
        piece.X = trayPositions[piece].X;
        piece.Y = trayPositions[piece].Y;
        piece.Scale = TrayScale;
    }

    sealed class ShapeBoard : Node
    {
        /// <summary>The corners of the place where the dragged piece would land.</summary>
        public float[] Mark { get; set => SetAndRedraw(ref field, value); } = [];

        protected override void Draw(SKCanvas canvas)
        {
            canvas.Box(0, 0, Width, Height, Theme.Well, 14);
            for (var x = 0; x < Columns; x++)
                for (var y = 0; y < Rows; y++)
                    canvas.Frame(x * CellSize + 3, y * CellSize + 3, CellSize - 6, CellSize - 6, Theme.Line, 10, 2);
        }

        protected override void DrawOver(SKCanvas canvas)
        {
            if (Mark.Length > 0) canvas.Polygon(Theme.Gold.Fade(.5f), Mark);
        }
    }
}
