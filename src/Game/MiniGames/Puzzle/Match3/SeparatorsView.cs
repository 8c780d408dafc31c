/*
 * Turns the separator flags of the squares into line segments once, in the constructor, and draws
 * each segment as a bamboo cane. Draw lays down the outlines first and then the bodies through
 * DrawCane, which is static and can be called without a view.
 */
using LanternStreet.Core.MiniGames.Match3;

namespace LanternStreet.Game.MiniGames.Puzzle.Match3;

/// <summary>The separators between squares: bamboo canes that lie on the tray.</summary>
sealed class SeparatorsView : Node
{
    const float Thickness = 15;

    static readonly SKColor Outline = Colors.Rgb(0x3d2b12);
    static readonly SKColor Cane = Colors.Rgb(0xd3e07a);
    static readonly SKColor Light = Colors.Rgb(0xf6fbc4);
    static readonly SKColor Joint = Colors.Rgb(0x7f9436);

    readonly (SKPoint From, SKPoint To)[] canes;

    public SeparatorsView(FieldBoard field, float cellSize)
    {
        canes = [.. field.AllSquares.SelectMany(CanesOf)];
        Width = field.Cols * cellSize;
        // The canes come from AllSquares and use its rows, so the height does too, not field.Rows:
        // 108 squares in 9 columns make 12 rows.
        Height = field.AllSquares.Count / field.Cols * cellSize;
        // An outline is 21 wide and reaches 10.5 to each side of its line, so a margin of 15 holds
        // canes on the edge.
        if (canes.Length > 0) BitmapCacheMargin = Thickness;

        IEnumerable<(SKPoint, SKPoint)> CanesOf(Square square)
        {
            // The lower right corner of the square. With cells of 50, row 1 and column 0 give (50,
            // 100): the right cane starts at (50, 50), the lower one at (0, 100).
            var corner = new SKPoint((square.Col + 1) * cellSize, (square.Row + 1) * cellSize);
            if (square.HasSeparatorRight) yield return (corner - new SKSize(0, cellSize), corner);
            if (square.HasSeparatorBelow) yield return (corner - new SKSize(cellSize, 0), corner);
        }
    }

    protected override void Draw(SKCanvas canvas)
    {
        // All outlines come before the first body, or the outline of one cane would cut across
        // another where they meet.
        foreach (var (from, to) in canes) canvas.Line(from.X, from.Y, to.X, to.Y, Outline, Thickness + 6);
        foreach (var (from, to) in canes) DrawCane(canvas, from, to);
    }

    public static void DrawCane(SKCanvas canvas, SKPoint from, SKPoint to)
    {
        Stroke(from, to, Cane, Thickness);
        // The exact comparison works because both ends take X from the same corner. A slanted cane
        // would be treated as a lying one.
        var isUpright = from.X == to.X;
        var side = isUpright ? new SKSize(Thickness / 5, 0) : new SKSize(0, Thickness / 5);
        Stroke(from - side, to - side, Light, Thickness / 4);
        var across = isUpright ? new SKSize(Thickness / 2, 0) : new SKSize(0, Thickness / 2);
        for (var part = .25f; part < 1; part += .5f)
        {
            var joint = new SKPoint(float.Lerp(from.X, to.X, part), float.Lerp(from.Y, to.Y, part));
            Stroke(joint - across, joint + across, Joint, 5);
        }

        void Stroke(SKPoint start, SKPoint end, SKColor color, float width) => canvas.Line(start.X, start.Y, end.X, end.Y, color, width);
    }
}
