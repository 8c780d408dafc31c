namespace LanternStreet.Engine.Interface;

/// <summary>A newspaper, a letter, a diploma: paper with a coffee ring, set in serif letters.</summary>
public class Paper : Sheet
{
    static readonly SKColor Printed = Colors.Rgb(0x43382e);

    public Paper(float width = 1040)
    {
        FixedWidth = width;
        Surface = Page;
        Body.Padding = (Gap.Huge, 40);
        AddPart(new CornerButton(Closer(new IconButton("close", color: Role.Soft))));
        AddPart(Body);
    }

    /// <summary>A text in print.</summary>
    public static Label Print(string text, float size, bool bold = false) =>
        new(text, new TextStyle(size, bold, Serif: true, Leading: size > 26 ? 1.25f : 1.6f), Printed);

    /// <summary>A line across a page.</summary>
    public static Element Rule(float thickness = 2) => new Column
    {
        FixedHeight = thickness,
        MinWidth = 10,
        Surface = (canvas, on) => canvas.Box(0, 0, on.Width, on.Height, Colors.Rgb(0x8a7658)),
    };

    /// <summary>Holds a button on the upper right corner, where it takes no room from the page.</summary>
    sealed class CornerButton : Element
    {
        const float Outside = .4f;

        readonly Element button;

        public CornerButton(Element button) => Add(this.button = button);

        protected override void Arrange()
        {
            var size = button.Ask(Width);
            button.Put(Width - size.Width * (1 - Outside), -size.Height * Outside, size.Width, size.Height);
        }
    }

    /// <summary>The paper itself, for pages that are part of a place.</summary>
    public static readonly Surface Page = (canvas, on) =>
    {
        canvas.Save();
        canvas.RotateDegrees(1.6f, on.Width / 2, on.Height / 2);
        canvas.Shadow(0, 0, on.Width, on.Height, 6, 20, .4f, 14);
        canvas.Box(0, 0, on.Width, on.Height, Colors.Rgb(0xe9dcc4), 6);
        canvas.Restore();
        canvas.Shadow(0, 0, on.Width, on.Height, 6, 5, .2f, 2);
        canvas.Grad(0, 0, on.Width, on.Height, Colors.Rgb(0xfdf6e6), Colors.Rgb(0xf7ecd4), 6);
        canvas.Save();
        canvas.ClipRect(on.Bounds);
        Grain(canvas, on.Width, on.Height);
        canvas.DrawOval(on.Width - 50, on.Height - 20, 62, 60, Ink.Stroke(Colors.Rgb(0xa8744a, .16f), 7));
        canvas.DrawOval(on.Width - 48, on.Height - 19, 56, 54, Ink.Stroke(Colors.Rgb(0xa8744a, .1f), 3));
        canvas.Restore();
    };

    /// <summary>Specks in the paper, the same ones in every frame.</summary>
    static void Grain(SKCanvas canvas, float width, float height)
    {
        var specks = new SKPoint[260];
        for (var i = 0; i < specks.Length; i++) specks[i] = new SKPoint(i * 0.6180f % 1 * width, i * 0.7548f % 1 * height);
        canvas.DrawPoints(SKPointMode.Points, specks, Ink.Stroke(Colors.Rgb(0x9a7f55, .13f), 1.8f));
    }
}
