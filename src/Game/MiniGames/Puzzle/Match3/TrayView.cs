/*
 * Paints the tray under a field. Outline joins the squares that exist into one path, which Draw
 * paints as shadow, rim, dark edge and ground, in that order, before it sets arrows on the rim.
 * Rows count from field.FirstRow, so that row lies at the top of the view. Nothing here asks for a
 * redraw when the field changes.
 */
using LanternStreet.Core.MiniGames.Match3;

namespace LanternStreet.Game.MiniGames.Puzzle.Match3;

/// <summary>The rim and the ground of the tray, in the shape of the field. Cached as a bitmap, because it never changes.</summary>
sealed class TrayView : Node
{
    const float RimWidth = 16;

    static readonly SKColor RimTop = Colors.Rgb(0xf0b46c);
    static readonly SKColor RimBottom = Colors.Rgb(0x9a5a34);
    static readonly SKColor EntryColor = Colors.Rgb(0xfff3d0);
    static readonly SKColor ExitColor = Colors.Rgb(0xff5a4d);
    static readonly SKColor ArrowOutline = Colors.Rgb(0x5f3630);

    readonly FieldBoard field;
    readonly float cellSize;
    readonly bool hasOrders;

    public TrayView(FieldBoard field, float cellSize)
    {
        this.field = field;
        this.cellSize = cellSize;
        // Looked up once, at construction, so the exits get their arrows only if an order already
        // lies on one of field.Squares by then.
        hasOrders = field.Squares.Any(square => square.Item?.CurrentType == ItemsTypes.INGREDIENT);
        Width = field.Cols * cellSize;
        Height = field.Rows * cellSize;
        // Room for the shadow, which sits 18 lower and whose blur of 14 fades out over about three
        // times that: 18 + 42 = 60.
        BitmapCacheMargin = 60;
    }

    protected override void Draw(SKCanvas canvas)
    {
        using var outline = Outline();
        using var blur = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 14);
        using var shadow = new SKPaint { Color = Theme.Shadow.Fade(.5f), MaskFilter = blur };
        using var rim = new SKPaint
        {
            IsAntialias = true,
            Style = SKPaintStyle.StrokeAndFill,
            StrokeWidth = 2 * RimWidth,
            StrokeJoin = SKStrokeJoin.Round,
            Shader = SKShader.CreateLinearGradient(new(0, 0), new(0, Height), [RimTop, RimBottom], SKShaderTileMode.Clamp),
        };
        canvas.Save();
        canvas.Translate(0, 18);
        canvas.DrawPath(outline, shadow);
        canvas.Restore();
        canvas.DrawPath(outline, rim);
        canvas.DrawPath(outline, Ink.Stroke(Colors.Rgb(0x5f3630), 8));
        // Must come after the strokes. The path still contains the edges between neighbouring
        // squares, and this fill hides the lines drawn along them.
        canvas.DrawPath(outline, Ink.Fill(CellsView.DarkCell));
        foreach (var square in field.Squares) DrawArrows(canvas, square);
    }

    /// <summary>Marks on the rim where pieces come in, if that is not from above, and where orders are delivered.</summary>
    void DrawArrows(SKCanvas canvas, Square square)
    {
        if (square.IsNone) return;
        if (square.IsEnterPoint && square.Direction != (1, 0)) DrawArrow(canvas, square, side: -1, EntryColor);
        if (square.IsExit && hasOrders) DrawArrow(canvas, square, side: 1, ExitColor);
    }

    void DrawArrow(SKCanvas canvas, Square square, int side, SKColor color)
    {
        canvas.Save();
        canvas.Translate((square.Col + .5f) * cellSize, (square.Row - field.FirstRow + .5f) * cellSize);
        // Turns the x axis into the direction of the fall: (1, 0) gives 90 degrees, which is down
        // on the screen. The arrow then points the way the pieces move.
        canvas.RotateDegrees(MathF.Atan2(square.Direction.Rows, square.Direction.Cols) * 180 / MathF.PI);
        // Side -1 goes back to where pieces come from, 1 goes ahead. With cells of 50 the shift is
        // 33, which is 8 beyond the edge and so the middle of the rim.
        canvas.Translate(side * (cellSize + RimWidth) / 2, 0);
        canvas.Polygon(ArrowOutline, -12, -24, 15, 0, -12, 24);
        canvas.Polygon(color, -8, -16, 10, 0, -8, 16);
        canvas.Restore();
    }

    SKPath Outline()
    {
        using var builder = new SKPathBuilder();
        foreach (var square in field.Squares)
        {
            if (square.IsNone) continue;
            // Squares overlap a little, so that no seam remains between them.
            builder.AddRect(SKRect.Create(square.Col * cellSize - 1, (square.Row - field.FirstRow) * cellSize - 1, cellSize + 2, cellSize + 2));
        }
        return builder.Detach();
    }
}
