/*
 * Holds the colours of the dyes and draws tiles and figures for the cloth, the swatch and the
 * rollers. DrawTile layers a coloured box, the threads of the weave and the figure, in that order,
 * while the rollers call DrawFigure alone. Sizes inside a figure are fractions of the radius, so
 * the same figure fits a large tile and a narrow roller. There is no state besides constants, and
 * callers choose position and size.
 */
using LanternStreet.Core.MiniGames.Pattern;
using static System.MathF;

namespace LanternStreet.Game.MiniGames.Puzzle.Pattern;

/// <summary>Draws dyed cloth. Each dye has a printed figure of its own, so that colour is not the only difference.</summary>
static class DyeStyle
{
    static readonly SKColor ClothColor = Colors.Rgb(0xfbf3e4);

    /// <summary>The leaves of the sprig: their positions in relation to its radius, and their rotations.</summary>
    static readonly (float X, float Y, float Degrees)[] leaves =
        [(-.42f, .3f, 35), (.42f, .3f, -35), (-.36f, -.36f, 35), (.36f, -.36f, -35), (0, -.75f, 90)];

    /// <summary>
    /// White takes the last arm and gets the colour of undyed cloth.
    /// </summary>
    public static SKColor ColorOf(DyeColor dye) => dye switch
    {
        DyeColor.Red => Colors.Rgb(0xe4564f),
        DyeColor.Yellow => Colors.Rgb(0xf4b62c),
        DyeColor.Blue => Colors.Rgb(0x3c7fd4),
        DyeColor.Green => Colors.Rgb(0x2fa274),
        _ => ClothColor,
    };

    /// <summary>Draws a tile with its printed figure.</summary>
    public static void DrawTile(SKCanvas canvas, SKRect area, DyeColor dye)
    {
        var color = ColorOf(dye);
        canvas.Box(area.Left, area.Top, area.Width, area.Height, color);
        // White threads would hardly show on undyed cloth, so that gets brownish ones.
        DrawWeave(canvas, area, dye == DyeColor.White ? Colors.Rgb(0xd9c9ae, .35f) : SKColors.White.Fade(.1f));
        DrawFigure(canvas, area.MidX, area.MidY, area.Width * .27f, dye);
    }

    /// <summary>The printed figure of a dye, around a point.</summary>
    public static void DrawFigure(SKCanvas canvas, float x, float y, float radius, DyeColor dye)
    {
        // Yellow is too light for white ink, so its sun is printed in brown.
        var ink = dye == DyeColor.Yellow ? Colors.Rgb(0x9c5a12, .75f) : SKColors.White.Fade(.85f);
        // White has no case, so an undyed tile shows only its weave.
        switch (dye)
        {
            case DyeColor.Red: // a flower
                for (var petal = 0; petal < 5; petal++)
                {
                    // Starts at the top, since y points down, and moves on by 72 degrees. Petals
                    // reach .62 + .36 = .98 of the radius, just inside the figure's bounds.
                    var angle = petal * Tau / 5 - PI / 2;
                    canvas.Dot(x + Cos(angle) * radius * .62f, y + Sin(angle) * radius * .62f, radius * .36f, ink);
                }
                // Drawn last in the colour of the cloth, so that it looks like a hole in the
                // middle of the petals.
                canvas.Dot(x, y, radius * .22f, ColorOf(dye));
                break;
            case DyeColor.Yellow: // the sun
                for (var ray = 0; ray < 8; ray++)
                {
                    var (dx, dy) = (Cos(ray * Tau / 8) * radius, Sin(ray * Tau / 8) * radius);
                    // Rays begin at .68 of the radius and the disc ends at .46, which leaves a
                    // ring of cloth between them.
                    canvas.Line(x + dx * .68f, y + dy * .68f, x + dx, y + dy, ink, radius * .16f);
                }
                canvas.Dot(x, y, radius * .46f, ink);
                break;
            case DyeColor.Blue: // waves
                for (var wave = -1; wave <= 1; wave++) DrawWave(canvas, x, y + wave * radius * .58f, radius, ink);
                break;
            case DyeColor.Green: // a sprig
                canvas.Line(x, y + radius, x, y - radius * .5f, ink, radius * .13f);
                foreach (var (dx, dy, turn) in leaves)
                {
                    canvas.Save();
                    // Moves to the leaf's centre before turning, so that each leaf turns about
                    // itself and not about the sprig.
                    canvas.Translate(x + dx * radius, y + dy * radius);
                    canvas.RotateDegrees(turn);
                    canvas.DrawOval(0, 0, radius * .36f, radius * .17f, Ink.Fill(ink));
                    canvas.Restore();
                }
                break;
        }
    }

    static void DrawWeave(SKCanvas canvas, SKRect area, SKColor color)
    {
        const float Spacing = 9;
        // Half a spacing at the start keeps threads off the seam between tiles. A tile 165 wide
        // gets 18 of them, from 4.5 to 157.5.
        for (var x = area.Left + Spacing / 2; x < area.Right; x += Spacing)
            canvas.Line(x, area.Top + 1, x, area.Bottom - 1, color, 1);
        for (var y = area.Top + Spacing / 2; y < area.Bottom; y += Spacing)
            canvas.Line(area.Left + 1, y, area.Right - 1, y, color, 1);
    }

    static void DrawWave(SKCanvas canvas, float x, float y, float radius, SKColor ink)
    {
        using var builder = new SKPathBuilder();
        builder.MoveTo(x - radius, y);
        // The control points lie on one straight line through the middle, so the crest runs into
        // the trough without a kink. Each curve reaches only half the height of its control point,
        // a quarter of the radius.
        builder.QuadTo(x - radius / 2, y - radius * .5f, x, y);
        builder.QuadTo(x + radius / 2, y + radius * .5f, x + radius, y);
        using var path = builder.Detach();
        canvas.DrawPath(path, Ink.Stroke(ink, radius * .17f));
    }
}
