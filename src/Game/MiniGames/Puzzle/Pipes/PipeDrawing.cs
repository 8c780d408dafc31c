namespace LanternStreet.Game.MiniGames.Puzzle.Pipes;

/// <summary>Draws the layers of a pipe in a square of <see cref="CellSize"/> units: glass, liquid and fittings.</summary>
static class PipeDrawing
{
    public const float CellSize = 100;

    const float HalfCell = CellSize / 2;
    const float GlassOuterWidth = 34;
    const float GlassInnerWidth = 27;
    const float LiquidWidth = 24;
    const float LiquidCoreWidth = 11;
    const float CollarLength = 42;
    const float CollarThickness = 10;

    static readonly SKColor GlassOuterColor = Colors.Rgb(0x9a9be0);
    static readonly SKColor GlassInnerColor = Colors.Rgb(0x4b4589);
    static readonly SKColor ShadowColor = Colors.Rgb(0x2a2354);
    static readonly SKColor Brass = Colors.Rgb(0xe9a441);
    static readonly SKColor BrassLight = Colors.Rgb(0xffe39a);
    static readonly SKColor BrassDark = Colors.Rgb(0xa9622a);

    /// <summary>Draws the empty pipe and its shadow.</summary>
    public static void DrawGlass(SKCanvas canvas, PipeSide openSides)
    {
        canvas.Save();
        canvas.ClipRect(new SKRect(0, 0, CellSize, CellSize));
        canvas.Translate(0, 5);
        Stroke(canvas, openSides, PipeSide.None, fill: 1, GlassOuterWidth + 3, ShadowColor);
        canvas.Restore();
        Stroke(canvas, openSides, PipeSide.None, fill: 1, GlassOuterWidth, GlassOuterColor);
        Stroke(canvas, openSides, PipeSide.None, fill: 1, GlassInnerWidth, GlassInnerColor);
    }

    /// <summary>Draws liquid that has entered from one side and fills a fraction of the pipe.</summary>
    public static void DrawLiquid(SKCanvas canvas, PipeSide openSides, PipeSide entry, float fill, SKColor color)
    {
        Stroke(canvas, openSides, entry, fill, LiquidWidth, color.Darken(.1f));
        Stroke(canvas, openSides, entry, fill, LiquidCoreWidth, color.Lighten(.3f));
    }

    public static void DrawFullLiquid(SKCanvas canvas, PipeSide openSides, SKColor color) =>
        DrawLiquid(canvas, openSides, PipeSide.None, fill: 1, color);

    /// <summary>Draws the reflection on the glass, and a brass collar at each open side.</summary>
    public static void DrawFittings(SKCanvas canvas, PipeSide openSides)
    {
        foreach (var segment in Segments(openSides, PipeSide.None)) segment.DrawHighlight(canvas);
        foreach (var side in openSides.Split()) DrawCollar(canvas, side);
    }

    /// <summary>The points at a fraction of the way through the pipe. After a fork there is one in each branch.</summary>
    public static IEnumerable<SKPoint> PointsAt(PipeSide openSides, PipeSide entry, float fraction) =>
        Segments(openSides, entry)
            .Where(segment => fraction >= segment.FillStart && fraction < segment.FillEnd)
            .Select(segment => segment.PointAt(segment.FillAt(fraction)));

    static void DrawCollar(SKCanvas canvas, PipeSide side)
    {
        var (x, y) = side.Offset();
        var isHorizontal = x == 0;
        var width = isHorizontal ? CollarLength : CollarThickness;
        var height = isHorizontal ? CollarThickness : CollarLength;
        var left = HalfCell + x * (HalfCell - CollarThickness / 2) - width / 2;
        var top = HalfCell + y * (HalfCell - CollarThickness / 2) - height / 2;
        canvas.Box(left, top, width, height, BrassDark, 3);
        if (isHorizontal)
        {
            canvas.Box(left, top, width, height - 2, Brass, 3);
            canvas.Box(left + 2, top + 2, width * .5f, 2.5f, BrassLight, 1);
        }
        else
        {
            canvas.Box(left, top, width - 2, height, Brass, 3);
            canvas.Box(left + 2, top + 2, 2.5f, height * .4f, BrassLight, 1);
        }
    }

    static void Stroke(SKCanvas canvas, PipeSide openSides, PipeSide entry, float fill, float width, SKColor color)
    {
        foreach (var segment in Segments(openSides, entry))
            if (fill > segment.FillStart) segment.Draw(canvas, segment.FillAt(fill), width, color);
    }

    /// <summary>The segments of a pipe in the order in which they fill. Without an entry side, all fill at once.</summary>
    static IEnumerable<PipeSegment> Segments(PipeSide openSides, PipeSide entry)
    {
        var sides = openSides.Split().ToArray();
        if (sides is [var first, var second])
            return [entry == second ? new PipeSegment(second, first) : new PipeSegment(first, second)];
        if (entry == PipeSide.None) return sides.Select(side => new PipeSegment(side, PipeSide.None));
        if (sides.Length == 1) return [new PipeSegment(entry, PipeSide.None)];
        var branches = sides.Where(side => side != entry).Select(side => new PipeSegment(PipeSide.None, side, FillStart: .5f));
        return [new PipeSegment(entry, PipeSide.None, FillEnd: .5f), .. branches];
    }
}
