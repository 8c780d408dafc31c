namespace LanternStreet.Game.MiniGames.Puzzle.Pipes;

/// <summary>A pipe as it is drawn in a cell of 100 × 100: glass between brass collars, and liquid in it.</summary>
static class Tube
{
    public const float Size = 100;
    const float Half = Size / 2;
    const float Glass = 34;
    const float Inside = 27;
    const float Liquid = 24;
    const float Core = 11;

    static readonly SKColor Rim = Colors.Rgb(0x9a9be0);
    static readonly SKColor Empty = Colors.Rgb(0x4b4589);
    static readonly SKColor Shade = Colors.Rgb(0x2a2354);
    static readonly SKColor Brass = Colors.Rgb(0xe9a441);
    static readonly SKColor BrassLight = Colors.Rgb(0xffe39a);
    static readonly SKColor BrassDark = Colors.Rgb(0xa9622a);

    /// <summary>The empty glass, with its shadow on whatever lies below.</summary>
    public static void DrawGlass(SKCanvas canvas, PipeSide open)
    {
        canvas.Save();
        canvas.ClipRect(new SKRect(0, 0, Size, Size));
        canvas.Translate(0, 5);
        Pour(canvas, open, PipeSide.None, 1, Glass + 3, Shade);
        canvas.Restore();
        Pour(canvas, open, PipeSide.None, 1, Glass, Rim);
        Pour(canvas, open, PipeSide.None, 1, Inside, Empty);
    }

    /// <summary>Liquid that has come in from one side and fills a share of the pipe.</summary>
    public static void DrawLiquid(SKCanvas canvas, PipeSide open, PipeSide from, float share, SKColor color)
    {
        Pour(canvas, open, from, share, Liquid, color.Darken(.1f));
        Pour(canvas, open, from, share, Core, color.Lighten(.3f));
    }

    /// <summary>What lies on the glass: the light from above, and the collars at its ends.</summary>
    public static void DrawFittings(SKCanvas canvas, PipeSide open)
    {
        foreach (var bow in Course(open, PipeSide.None)) bow.Shine(canvas);
        foreach (var side in open.Each())
        {
            var (x, y) = side.Step();
            var (across, down) = x == 0 ? (42f, 10f) : (10f, 42f);
            var left = Half + x * (Half - 5) - across / 2;
            var top = Half + y * (Half - 5) - down / 2;
            canvas.Box(left, top, across, down, BrassDark, 3);
            canvas.Box(left, top, across - (x == 0 ? 0 : 2), down - (x == 0 ? 2 : 0), Brass, 3);
            canvas.Box(left + 2, top + 2, x == 0 ? across * .5f : 2.5f, x == 0 ? 2.5f : down * .4f, BrassLight, 1);
        }
    }

    /// <summary>Where something is that has drifted through this share of the pipe: in a fork at several places at once.</summary>
    public static IEnumerable<SKPoint> Drift(PipeSide open, PipeSide from, float share) =>
        Course(open, from).Where(bow => share >= bow.Start && share < bow.End).Select(bow => bow.At(bow.Part(share)));

    static void Pour(SKCanvas canvas, PipeSide open, PipeSide from, float share, float width, SKColor color)
    {
        foreach (var bow in Course(open, from))
            if (share > bow.Start) bow.Draw(canvas, bow.Part(share), width, color);
    }

    /// <summary>The stretches of a pipe in the order in which they fill; without a side to come from, all at once.</summary>
    static IEnumerable<Bow> Course(PipeSide open, PipeSide from)
    {
        var sides = open.Each().ToArray();
        if (sides.Length == 2) return [from == sides[1] ? new Bow(sides[1], sides[0]) : new Bow(sides[0], sides[1])];
        if (from == PipeSide.None) return sides.Select(side => new Bow(side, PipeSide.None));
        if (sides.Length == 1) return [new Bow(from, PipeSide.None)];
        var others = sides.Where(side => side != from).Select(side => new Bow(PipeSide.None, side, Start: .5f));
        return [new Bow(from, PipeSide.None, End: .5f), .. others];
    }
}
