/*
 * Draws one obstacle and tests a circle against it, both based on the gap edges that the
 * constructor fixes. Drawing uses the node's own coordinates, while CollidesWith adds X to reach
 * the parent's but adds no Y, so the node has to stay at Y 0. The owner moves the obstacle and
 * decides when it is passed; IsPassed changes how the lanterns look and has no effect on
 * collisions.
 */
namespace LanternStreet.Game.MiniGames.Arcade.Bird;

/// <summary>
/// One obstacle of the sparrow game: a wooden shaft with lanterns above, a chimney below, and a gap between. The lanterns light up
/// once it is passed.
/// </summary>
public sealed class Pipes : Node
{
    public const float ObstacleWidth = 100;

    const float LanternScale = .36f;
    const float LanternHeight = 200 * LanternScale;
    const float LanternHeightWithTassel = 266 * LanternScale;
    const float LanternSpacing = LanternHeight + 34;
    /// <summary>
    /// Leaves a solid width of 84, between the 80 of the drawn shaft and chimney and the 100 of
    /// their caps.
    /// </summary>
    const float HitBoxInset = 8;
    const float ChimneyInset = 10;
    const float CapHeight = 26;
    const float BrickHeight = 26;

    static readonly SKColor BrickColor = Colors.Rgb(0xb5533f);
    static readonly SKColor WoodColor = Colors.Rgb(0x8a4f3d);
    /// <summary>
    /// Each row mixes one output channel from red, green, blue and alpha, plus an offset. White
    /// becomes about .76, .64, .89, a dull violet, and the alpha is kept.
    /// </summary>
    static readonly SKColorFilter UnlitFilter = SKColorFilter.CreateColorMatrix(
    [
        .42f, .22f, .1f, 0, .02f,
        .16f, .36f, .1f, 0, .02f,
        .2f, .25f, .34f, 0, .1f,
        0, 0, 0, 1, 0,
    ]);

    public float GapTop { get; }
    public float GapBottom { get; }

    /// <summary>
    /// The lanterns look different once this changes, so setting it has to trigger a redraw.
    /// </summary>
    public bool IsPassed { get; set => SetAndRedraw(ref field, value); }

    public Pipes(float gapCenter, float gapHeight, float groundY)
    {
        // A centre of 400 and a height of 200 give a gap from 300 to 500.
        GapTop = gapCenter - gapHeight / 2;
        GapBottom = gapCenter + gapHeight / 2;
        Width = ObstacleWidth;
        Height = groundY;
        BitmapCacheMargin = 40;
    }

    /// <summary>Whether a circle, in the parent's coordinates, overlaps the shaft or the chimney.</summary>
    public bool CollidesWith(SKPoint center, float radius)
    {
        // Both boxes reach far beyond the visible area, so a bird above the upper edge still hits
        // the shaft instead of flying over it.
        var shaft = new SKRect(X + HitBoxInset, -Height, X + Width - HitBoxInset, GapTop);
        var chimney = new SKRect(X + HitBoxInset, GapBottom, X + Width - HitBoxInset, 2 * Height);
        return Overlaps(shaft) || Overlaps(chimney);

        bool Overlaps(SKRect box)
        {
            // The point of the box nearest to the circle. For a centre inside the box it is the
            // centre itself, so the distance is 0 and counts as an overlap.
            var nearest = new SKPoint(Math.Clamp(center.X, box.Left, box.Right), Math.Clamp(center.Y, box.Top, box.Bottom));
            // A circle that just touches the box does not collide.
            return SKPoint.Distance(center, nearest) < radius;
        }
    }

    protected override void Draw(SKCanvas canvas)
    {
        DrawShaft(canvas);
        DrawLanterns(canvas);
        DrawChimney(canvas);
    }

    /// <summary>Draws the boards, as wide as the chimney and as solid.</summary>
    void DrawShaft(SKCanvas canvas)
    {
        const int Boards = 4;
        var left = ChimneyInset;
        var width = Width - 2 * ChimneyInset;
        canvas.GradientBox(left, 0, width, GapTop, WoodColor.Lighten(.1f), WoodColor.Darken(.2f));
        for (var board = 1; board < Boards; board++)
        {
            // Three seams at x 30, 50 and 70 part the shaft into four boards of 20.
            var x = left + width * board / Boards;
            canvas.Line(x, 0, x, GapTop - CapHeight, WoodColor.Darken(.35f), 3);
        }
        DrawCap(canvas, GapTop - CapHeight);
    }

    void DrawCap(SKCanvas canvas, float top)
    {
        canvas.GradientBox(0, top, Width, CapHeight, Colors.Rgb(0x7d4a5a), Colors.Rgb(0x5b3550), 7);
        canvas.Box(6, top + 4, Width - 12, 5, SKColors.White.Fade(.28f), 2.5f);
    }

    void DrawLanterns(SKCanvas canvas)
    {
        var lantern = Art.Get("city/lantern", Light.Dusk);
        using var unlitPaint = new SKPaint { ColorFilter = UnlitFilter };
        // Hangs lanterns from the cap upwards until one would be wholly above the edge. With
        // GapTop 300 they start at about 178, 72 and -34; the last is partly cut off, and the
        // next, at -140, is left out.
        for (var y = GapTop - CapHeight - LanternHeightWithTassel; y > -LanternHeight; y -= LanternSpacing)
        {
            canvas.Save();
            canvas.Translate(Width / 2, y);
            canvas.Scale(LanternScale);
            if (IsPassed) canvas.DrawPicture(lantern.Picture);
            else canvas.DrawPicture(lantern.Picture, unlitPaint);
            canvas.Restore();
        }
    }

    void DrawChimney(SKCanvas canvas)
    {
        var top = GapBottom;
        var left = ChimneyInset;
        var right = Width - ChimneyInset;
        var mortarColor = BrickColor.Lighten(.32f).Fade(.6f);
        canvas.GradientBox(left, top, right - left, Height - top, BrickColor.Lighten(.12f), BrickColor.Darken(.22f));
        for (var row = 0; top + CapHeight + row * BrickHeight < Height; row++)
        {
            var y = top + CapHeight + row * BrickHeight;
            canvas.Line(left + 2, y, right - 2, y, mortarColor, 2.5f);
            // Odd rows start 13 further left, so the joints are staggered: x 36 and 63 in even
            // rows, 23, 50 and 77 in odd ones.
            for (var x = left + (row % 2 == 0 ? 26 : 13); x < right - 6; x += 27)
                canvas.Line(x, y + 2, x, Math.Min(y + BrickHeight - 3, Height), mortarColor, 2.5f);
        }
        canvas.Box(right - 20, top, 20, Height - top, Theme.Shadow.Fade(.16f));
        // Drawn last, to cover the upper end of the bricks and of the shaded side.
        DrawCap(canvas, top);
    }
}
