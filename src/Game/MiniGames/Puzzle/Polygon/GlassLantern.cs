/*
 * Draws the lantern around and behind the pieces, which are nodes of their own in TangramView. The
 * node's bounds are the window alone; cap, foot and brass frame lie outside them, at negative
 * coordinates or past Width and Height. Each drawing goes from back to front: frame, dark glass,
 * grid, highlight. TangramView sets Highlight while a piece is held and clears it on the drop, and
 * each new value asks for a redraw.
 */
using LanternStreet.Core.MiniGames.Polygon;

namespace LanternStreet.Game.MiniGames.Puzzle.Polygon;

/// <summary>The lantern whose window the pieces fill.</summary>
sealed class GlassLantern : Node
{
    public const float FrameWidth = 26;

    const float CapHeight = 54;
    const float RayLength = 200;

    static readonly SKColor BrassColor = Colors.Rgb(0xe0a24a);

    readonly PolyPuzzleLevel level;

    float CellSize => Width / level.GridSizeX;

    /// <summary>Where a held piece would fall, or null.</summary>
    public (PolyPiece Piece, GridPoint Cell)? Highlight { get; set => SetAndRedraw(ref field, value); }

    public GlassLantern(PolyPuzzleLevel level, float size)
    {
        this.level = level;
        Width = size;
        // Keeps the cells square, so one CellSize serves both directions: a size of 600 and a grid
        // of 6 × 4 give cells of 100 and a height of 400.
        Height = size * level.GridSizeY / level.GridSizeX;
        // The parts outside the window need this room in the cached bitmap.
        BitmapCacheMargin = RayLength;
    }

    protected override void Draw(SKCanvas canvas)
    {
        DrawFrame(canvas);
        var dark = Colors.Rgb(0x3a3162);
        canvas.GradientBox(0, 0, Width, Height, dark, dark.Darken(.3f), 6);
        DrawGrid(canvas);
        DrawHighlight(canvas);
    }

    void DrawFrame(SKCanvas canvas)
    {
        const float F = FrameWidth;
        canvas.Line(Width / 2, -F - CapHeight, Width / 2, -F - CapHeight - RayLength, Theme.Dark, 6);
        canvas.Shadow(-F, -F, Width + 2 * F, Height + 2 * F, 20, 26, .5f, 16);

        // The cap and the foot.
        var capLeft = Width * .3f;
        var capRight = Width * .7f;
        const float CapTop = -F - CapHeight;
        canvas.Polygon(BrassColor.Darken(.32f), capLeft, CapTop, capRight, CapTop, Width + F + 14, -F + 6, -F - 14, -F + 6);
        canvas.Polygon(BrassColor.Lighten(.1f), capLeft, CapTop, capRight, CapTop, capRight + 24, CapTop + 10, capLeft - 24, CapTop + 10);
        canvas.GradientBox(Width / 2 - 22, -F - CapHeight - 20, 44, 24, BrassColor.Lighten(.4f), BrassColor, 8);
        canvas.GradientBox(-F - 16, Height + F - 8, Width + 2 * F + 32, 22, BrassColor.Lighten(.25f), BrassColor.Darken(.25f), 9);

        // Has to follow the cap and the foot, because it covers the 6 by which the cap and the 8
        // by which the foot reach into it.
        canvas.GradientBox(-F, -F, Width + 2 * F, Height + 2 * F, BrassColor.Lighten(.35f), BrassColor.Darken(.22f), 18);
        canvas.Frame(-F + 2, -F + 2, Width + 2 * F - 4, Height + 2 * F - 4, SKColors.White.Fade(.45f), 16, 2.5f);
        // Reaches 7 past the window on each side; Draw then lays the dark glass over the rest,
        // which leaves a lead rim.
        canvas.Box(-7, -7, Width + 14, Height + 14, GlassStyle.LeadColor, 9);
        foreach (var x in (float[])[-F / 2, Width + F / 2])
            foreach (var y in (float[])[-F / 2, Height + F / 2])
            {
                canvas.Dot(x, y, 6, BrassColor.Darken(.45f));
                canvas.Dot(x - 1, y - 1, 3.5f, BrassColor.Lighten(.6f));
            }
    }

    void DrawGrid(SKCanvas canvas)
    {
        var color = SKColors.White.Fade(.16f);
        // Starts at 1 and stops before the last edge, so only borders between cells get a line: 5
        // for 6 columns.
        for (var column = 1; column < level.GridSizeX; column++)
            canvas.Line(column * CellSize, 6, column * CellSize, Height - 6, color, 2);
        for (var row = 1; row < level.GridSizeY; row++) canvas.Line(6, row * CellSize, Width - 6, row * CellSize, color, 2);
    }

    void DrawHighlight(SKCanvas canvas)
    {
        if (Highlight is not { } highlight) return;
        var (piece, cell) = highlight;
        using var outline = TouchPoly.OutlineOf(piece, CellSize);
        canvas.Save();
        // Cells count rows from the bottom, the canvas from the top. In a grid 5 high, a piece 2
        // high on row 1 starts 5 - 1 - 2 = 2 cells down. TangramView.CornerOf reckons the same
        // way, and both must agree or the piece lands beside its highlight.
        canvas.Translate(cell.X * CellSize, (level.GridSizeY - cell.Y - piece.Size.Y) * CellSize);
        canvas.DrawPath(outline, Ink.Fill(Theme.Gold.Fade(.4f)));
        canvas.DrawPath(outline, Ink.Stroke(Theme.Gold, 5));
        canvas.Restore();
    }
}
