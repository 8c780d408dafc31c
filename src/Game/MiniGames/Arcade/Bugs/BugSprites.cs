namespace LanternStreet.Game.MiniGames.Arcade.Bugs;

/// <summary>Draws the things of the search for bugs: the printed page of code, the ladybirds and the rubber duck.</summary>
static class BugSprites
{
    // The paper: wide coloured stripes, and a strip of holes at each edge.
    const float LineHeight = 38;
    const int LinesPerStripe = 3;
    const float HoleStrip = 46;
    const float HoleRadius = 8;
    const float TextLeft = 84;
    const float TextRight = 60;
    const float Indent = 42;

    // The depth of each line in a piece of code. An empty line comes first.
    static readonly int[] Indents = [0, 0, 1, 1, 2, 2, 3, 2, 1, 0];

    static readonly SKColor PaperColor = Colors.Rgb(0xfffdf6);
    static readonly SKColor StripeColor = Colors.Rgb(0xe2f3e4);
    static readonly SKColor HoleColor = Colors.Rgb(0xa9764f);

    // The colours of the words: names, commands, texts and numbers.
    static readonly SKColor[] WordColors =
        [Colors.Rgb(0xb9b4cf), Colors.Rgb(0xa8c4ec), Colors.Rgb(0xa9d8bd), Colors.Rgb(0xf0c3a4)];

    static readonly string[] ShellColors = ["#f0583c", "#ff9a2e", "#e04a78", "#8a63d2", "#2f9ccf"];

    /// <summary>Draws a part of the endless page.</summary>
    /// <param name="scrolled">How far the page was pulled up.</param>
    public static void DrawPaper(SKCanvas canvas, float width, float height, float scrolled)
    {
        canvas.Box(0, 0, width, height, PaperColor);
        for (var line = (int)(scrolled / LineHeight); line * LineHeight - scrolled < height; line++)
        {
            var y = line * LineHeight - scrolled;
            if (line / LinesPerStripe % 2 == 0) canvas.Box(HoleStrip, y, width - 2 * HoleStrip, LineHeight + .5f, StripeColor);
            canvas.Dot(HoleStrip / 2, y + LineHeight / 2, HoleRadius, HoleColor);
            canvas.Dot(width - HoleStrip / 2, y + LineHeight / 2, HoleRadius, HoleColor);
            DrawCode(canvas, line, y + LineHeight / 2, width - TextRight);
        }
        canvas.Line(HoleStrip, 0, HoleStrip, height, WordColors[0].Fade(.5f), 2);
        canvas.Line(width - HoleStrip, 0, width - HoleStrip, height, WordColors[0].Fade(.5f), 2);
    }

    /// <param name="kind">The ladybird's kind, which gives it its colour. Any number is allowed.</param>
    /// <param name="isLeftStep">Which of the two positions its legs have.</param>
    public static void DrawLadybird(SKCanvas canvas, SKPoint center, float size, int kind, float rotation, bool isLeftStep = true)
    {
        var legs = isLeftStep ? "" : ";--left:none;--right:inline";
        DrawSprite(canvas, "bugs/ladybird", center, size, rotation, $"--c:{ShellColors[kind % ShellColors.Length]}{legs}");
    }

    public static void DrawDuck(SKCanvas canvas, SKPoint center, float size, float rotation) =>
        DrawSprite(canvas, "bugs/duck", center, size, rotation, colors: "");

    static void DrawSprite(SKCanvas canvas, string art, SKPoint center, float size, float rotation, string colors)
    {
        canvas.Save();
        canvas.Translate(center.X, center.Y);
        canvas.RotateDegrees(rotation);
        canvas.DrawArt(art, SKRect.Create(-size / 2, -size / 2, size, size), colors: colors);
        canvas.Restore();
    }

    /// <summary>Draws the words of a line as bars. Their lengths follow from the line's number.</summary>
    static void DrawCode(SKCanvas canvas, int line, float y, float right)
    {
        if (line % Indents.Length == 0) return;
        var hash = (uint)line * 2654435761u;
        var x = TextLeft + Indent * Indents[line % Indents.Length];
        var words = 1 + (int)(hash >> 20) % 4;
        for (var word = 0; word < words; word++)
        {
            var length = 34 + (hash >> (3 * word)) % 96;
            if (x + length > right) return;
            canvas.Box(x, y - 6, length, 12, WordColors[(hash >> (5 * word + 7)) % 4], 6);
            x += length + 14;
        }
    }
}
