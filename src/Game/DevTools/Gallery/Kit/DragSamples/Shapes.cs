/*
 * Runs a puzzle in which five polygons are dragged from a box onto a grid. The constructor adds
 * the board, hangs Fits, Lay and Mark on its DropPlace, and gives each piece a Drag whose end
 * calls Return. A piece is a child of the board once laid and a child of this node while in the
 * box, and its Scale follows: 1 there, InBox here. The homes dictionary keeps each piece's
 * position in the box for the way back.
 */
namespace LanternStreet.Game.DevTools;

/// <summary>Pieces that snap to a grid. In their box they lie smaller than on the board.</summary>
sealed class Shapes : Node
{
    const int Columns = 6;
    const int Rows = 5;
    const float Cell = 90;
    const float InBox = .45f;

    static readonly SKPointI[][] Outlines =
    [
        [new(0, 0), new(3, 0), new(0, 3)], [new(3, 0), new(3, 3), new(0, 3)], [new(0, 0), new(3, 0), new(3, 2), new(1, 2)],
        [new(0, 0), new(1, 2), new(2, 2), new(2, 3), new(0, 3)], [new(0, 0), new(6, 0), new(6, 2), new(0, 2)],
    ];

    readonly Board board = new() { Width = Columns * Cell, Height = Rows * Cell };
    readonly Dictionary<Polygon, SKPoint> homes = [];

    public Shapes()
    {
        Width = Columns * Cell;
        Height = Rows * Cell + 240;
        Add(board);
        board.DropPlace = new DropPlace(Fits, Lay) { Above = Mark };
        // Positions in the box, in the order of Outlines, so a new outline needs an entry here
        // too. Each Y is greater than 450, the height of the board, which puts the pieces below
        // it.
        SKPoint[] places = [new(0, 475), new(75, 490), new(235, 480), new(400, 480), new(150, 600)];
        for (var i = 0; i < Outlines.Length; i++)
        {
            var color = Samples.Hue(i + 1);
            var piece = Put(new Polygon(Outlines[i].Select(corner => new SKPoint(corner.X * Cell, corner.Y * Cell)))
            {
                Color = color,
                Pattern = new Pattern("icon/star", 45, color.Light(.18f)),
                Edge = color.Dark(.25f),
                Pivot = default,
                Scale = InBox,
                Touchable = true,
            });
            piece.Drag = new Drag { Scale = 1, Ended = taken => Return(piece, taken) };
            homes[piece] = places[i];
            piece.X = places[i].X;
            piece.Y = places[i].Y;
        }
    }

    SKPoint Snapped(Dragged dragged)
    {
        var corner = dragged.In(board);
        // MathF.Round takes halves to the even number: 45 snaps to 0, but 135 snaps to 180.
        return new SKPoint(MathF.Round(corner.X / Cell) * Cell, MathF.Round(corner.Y / Cell) * Cell);
    }

    void Mark(Dragged? dragged)
    {
        // Cleared first, so that null or a dragged node other than a polygon leaves no outline
        // behind.
        board.Mark = [];
        if (dragged?.Body is not Polygon piece) return;
        var at = Snapped(dragged);
        // Flattened to x, y, x, y: the first triangle at (90, 0) gives 90, 0, 360, 0, 90, 270.
        board.Mark = [.. piece.Corners.SelectMany(corner => new[] { at.X + corner.X, at.Y + corner.Y })];
    }

    /// <summary>Looks at four points in each cell: shapes with corners on the grid cannot overlap without sharing one.</summary>
    bool Fits(Dragged dragged)
    {
        var piece = dragged.Body;
        var at = Snapped(dragged);
        // Tested on the snapped place, so a little overhang is forgiven: -40 snaps to 0 and
        // passes, -50 snaps to -90 and fails.
        if (at.X < 0 || at.Y < 0 || at.X + piece.Width > board.Width || at.Y + piece.Height > board.Height) return false;
        for (var x = Cell / 4; x < piece.Width; x += Cell / 2)
            for (var y = Cell / 5; y < piece.Height; y += Cell / 2)
                if (piece.Contains(new(x, y)) && IsTaken(at + new SKSize(x, y), piece)) return false;
        return true;
    }

    /// <summary>
    /// The piece being moved is skipped, so that it does not block itself when it is shifted on the
    /// board.
    /// </summary>
    bool IsTaken(SKPoint point, Node by) =>
        board.Children.Any(other => other != by && other.Contains(new(point.X - other.X, point.Y - other.Y)));

    void Lay(Dragged dragged)
    {
        var at = Snapped(dragged);
        board.Add(dragged.Body);
        dragged.Body.X = at.X;
        dragged.Body.Y = at.Y;
        dragged.Body.Scale = 1;
        if (board.Children.Count == Outlines.Length) this.Burst(Spray.Stars, 60);
    }

    void Return(Polygon piece, bool taken)
    {
        // A taken piece keeps the parent, place and scale that Lay gives it.
        if (taken) return;
        Add(piece);
        piece.X = homes[piece].X;
        piece.Y = homes[piece].Y;
        piece.Scale = InBox;
    }

    sealed class Board : Node
    {
        /// <summary>The corners of the place that the piece in the player's hand would take.</summary>
        public float[] Mark { get; set => Set(ref field, value); } = [];

        protected override void Draw(SKCanvas canvas)
        {
            canvas.Box(0, 0, Width, Height, Role.Well, 14);
            for (var x = 0; x < Columns; x++)
                for (var y = 0; y < Rows; y++)
                    canvas.Frame(x * Cell + 3, y * Cell + 3, Cell - 6, Cell - 6, Role.Line, 10, 2);
        }

        protected override void DrawOver(SKCanvas canvas)
        {
            if (Mark.Length > 0) canvas.Poly(Role.Gold.Fade(.5f), Mark);
        }
    }
}
