namespace LanternStreet.Game.GameCompany.Boxes;

/// <summary>The parts from which the covers of games are composed.</summary>
static class GameCoverLook
{
    static readonly SKColor UnknownTypeColor = Colors.Rgb(0xa79fca);

    // By the rows of GameCompanyTechTree.
    static readonly Dictionary<int, (string Icon, SKColor Color)> Types = new()
    {
        [10001] = ("map", Colors.Rgb(0x2f8f6a)),
        [10002] = ("leaf", Colors.Rgb(0x6a9a2a)),
        [10003] = ("puzzle", Colors.Rgb(0x8a5fc4)),
        [10004] = ("flag", Colors.Rgb(0xd2453c)),
        [10005] = ("pan", Colors.Rgb(0xd9762b)),
        [10006] = ("search", Colors.Rgb(0x4a5a8f)),
        [10007] = ("music", Colors.Rgb(0xd14f8c)),
        [10008] = ("medal", Colors.Rgb(0x2f7fc4)),
        [10009] = ("chart", Colors.Rgb(0x8a6a3a)),
        [10010] = ("rocket", Colors.Rgb(0x3b3f9c)),
    };

    public static SKColor ColorOfType(int typeId) => Types.TryGetValue(typeId, out var look) ? look.Color : UnknownTypeColor;

    public static string? IconOfType(int typeId) => Types.TryGetValue(typeId, out var look) ? look.Icon : null;

    /// <summary>The picture of a theme, or null if none is chosen.</summary>
    public static string? ArtOfContent(int contentId) => contentId == 0 ? null : $"studio/tech-{contentId}";

    /// <summary>Fills a cover in a graphic style, in tones of the genre's colour.</summary>
    public static void DrawBackground(SKCanvas canvas, SKSize size, int styleId, SKColor color)
    {
        var light = Colors.Mix(color, SKColors.White, .72f);
        canvas.GradientBox(0, 0, size.Width, size.Height, Colors.Mix(color, SKColors.White, .86f), light);
        switch (styleId)
        {
            case GraphicStyle.HandDrawn:
                DrawHatching(canvas, size, color);
                break;
            case GraphicStyle.PaperCut:
                DrawPaperHills(canvas, size, color);
                break;
            case GraphicStyle.Pixels:
                DrawPixels(canvas, size, color);
                break;
            case GraphicStyle.Clay:
                DrawBlobs(canvas, size, color);
                break;
            case GraphicStyle.InkWash:
                DrawInkHills(canvas, size);
                break;
            case GraphicStyle.Knitted:
                DrawStitches(canvas, size, color);
                break;
            case GraphicStyle.Neon:
                DrawNeonGrid(canvas, size, color);
                break;
            case GraphicStyle.OldFilm:
                DrawFilmStrip(canvas, size);
                break;
        }
    }

    static void DrawHatching(SKCanvas canvas, SKSize size, SKColor color)
    {
        var spacing = size.Width / 12;
        for (var i = -12; i < 14; i++)
        {
            var x = i * spacing;
            var tone = color.Fade(i % 3 == 0 ? .34f : .16f);
            canvas.Line(x, size.Height, x + size.Height * .9f, size.Height * .1f, tone, size.Width * .012f);
        }
    }

    static void DrawPaperHills(SKCanvas canvas, SKSize size, SKColor color)
    {
        for (var layer = 0; layer < 4; layer++)
        {
            var (width, height) = (size.Width, size.Height);
            var y = height * (.5f + .13f * layer);
            var (left, right) = layer % 2 == 0 ? (.16f, .02f) : (.02f, .14f);
            using var builder = new SKPathBuilder();
            builder.MoveTo(0, height);
            builder.LineTo(0, y);
            builder.CubicTo(width * .3f, y - height * left, width * .6f, y + height * .08f, width, y - height * right);
            builder.LineTo(size.Width, size.Height);
            builder.Close();
            using var hill = builder.Detach();
            canvas.Save();
            canvas.Translate(0, -size.Height * .012f);
            canvas.DrawPath(hill, Ink.Fill(Theme.Shadow.Fade(.12f)));
            canvas.Restore();
            canvas.DrawPath(hill, Ink.Fill(Colors.Mix(color, SKColors.White, .66f - .15f * layer)));
        }
    }

    static void DrawPixels(SKCanvas canvas, SKSize size, SKColor color)
    {
        var pixel = size.Width / 10;
        for (var row = 0; row * pixel < size.Height; row++)
        {
            for (var column = 0; column < 10; column++)
            {
                var (x, y) = (column * pixel, row * pixel);
                var shade = (row * 7 + column * 13 + row * column) % 5;
                canvas.Box(x, y, pixel + .5f, pixel + .5f, color.Fade(.05f + .06f * shade * y / size.Height));
            }
        }
    }

    static void DrawBlobs(SKCanvas canvas, SKSize size, SKColor color)
    {
        for (var i = 0; i < 9; i++)
        {
            var x = i * .618f % 1 * size.Width;
            var y = i * .755f % 1 * size.Height;
            var radius = size.Width * (.1f + .02f * (i % 4));
            canvas.Dot(x, y, radius, color.Fade(.24f));
            canvas.Dot(x - radius * .25f, y - radius * .3f, radius * .4f, SKColors.White.Fade(.3f));
        }
    }

    static void DrawInkHills(SKCanvas canvas, SKSize size)
    {
        canvas.Box(0, 0, size.Width, size.Height, Colors.Rgb(0xf6f1e4));
        canvas.Dot(size.Width * .76f, size.Height * .34f, size.Width * .1f, Colors.Rgb(0xd9453c, .8f));
        for (var layer = 0; layer < 3; layer++)
        {
            var (width, height) = (size.Width, size.Height);
            var foot = height * (.68f + .14f * layer);
            var peak = height * (.36f + .16f * layer);
            var x = width * (.2f + .3f * layer);
            var ink = Colors.Rgb(0x4a5568, .16f + .1f * layer);
            canvas.Polygon(ink, x - width * .5f, foot, x, peak, x + width * .16f, peak + height * .1f, x + width * .55f, foot);
        }
    }

    static void DrawStitches(SKCanvas canvas, SKSize size, SKColor color)
    {
        var stitch = size.Width / 11;
        for (var row = 0; row * stitch * .8f < size.Height; row++)
        {
            var tone = row % 6 < 2 ? color.Fade(.5f) : color.Fade(.22f);
            for (var column = 0; column < 12; column++)
            {
                var (x, y) = (column * stitch, row * stitch * .8f);
                canvas.Line(x, y, x + stitch / 2, y + stitch * .6f, tone, stitch * .26f);
                canvas.Line(x + stitch / 2, y + stitch * .6f, x + stitch, y, tone, stitch * .26f);
            }
        }
    }

    static void DrawNeonGrid(SKCanvas canvas, SKSize size, SKColor color)
    {
        canvas.GradientBox(0, 0, size.Width, size.Height, Colors.Rgb(0x1f1a4a), Colors.Rgb(0x4a2a7a));
        var glow = Colors.Mix(color, Colors.Rgb(0xff6fd8), .5f).Lighten(.3f);
        canvas.Dot(size.Width / 2, size.Height * .58f, size.Width * .36f, glow.Fade(.45f));
        var horizon = size.Height * .7f;
        var lineColor = glow.Fade(.8f);
        var lineWidth = size.Width * .008f;
        for (var i = 0; i < 6; i++)
        {
            var y = horizon + i * i * size.Height * .012f;
            canvas.Line(0, y, size.Width, y, lineColor, lineWidth);
        }
        for (var i = -6; i <= 6; i++)
            canvas.Line(size.Width * (.5f + i * .06f), horizon, size.Width * (.5f + i * .22f), size.Height, lineColor, lineWidth);
    }

    static void DrawFilmStrip(SKCanvas canvas, SKSize size)
    {
        canvas.GradientBox(0, 0, size.Width, size.Height, Colors.Rgb(0xe9d3a8), Colors.Rgb(0xb9935f));
        var strip = size.Width * .11f;
        canvas.Box(0, 0, strip, size.Height, Colors.Rgb(0x4a3826));
        canvas.Box(size.Width - strip, 0, strip, size.Height, Colors.Rgb(0x4a3826));
        for (var y = strip * .3f; y < size.Height; y += strip * 1.2f)
        {
            canvas.Box(strip * .25f, y, strip * .5f, strip * .6f, Colors.Rgb(0xf3e4c4), strip * .1f);
            canvas.Box(size.Width - strip * .75f, y, strip * .5f, strip * .6f, Colors.Rgb(0xf3e4c4), strip * .1f);
        }
    }
}
