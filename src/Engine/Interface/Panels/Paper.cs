namespace LanternStreet.Engine.Interface;

/// <summary>A sheet that looks like paper, for a newspaper, a letter or a diploma.</summary>
public class Paper : Sheet
{
    static readonly SKColor InkColor = Colors.Rgb(0x43382e);

    public Paper(float width = 1040)
    {
        FixedWidth = width;
        Surface = PaperSurface;
        Body.Padding = (Gap.Huge, 40);
        AddSection(new CornerButton(AsCloseButton(new IconButton("close", color: Theme.Soft))));
        AddSection(Body);
    }

    /// <summary>Creates a label in the serif font and ink colour of printed text.</summary>
    public static Label PrintedLabel(string text, float size, bool bold = false) =>
        new(text, new TextStyle(size, bold, Serif: true, Leading: size > 30 ? 1.25f : 1.5f), InkColor);

    /// <summary>Creates a horizontal line across the page.</summary>
    public static Element Divider(float thickness = 2) =>
        new Column { FixedHeight = thickness, MinWidth = 10, Surface = DrawLine };

    /// <summary>Creates a line between the columns of a row.</summary>
    public static Element VerticalDivider() => new Column { FixedWidth = 2, AlignSelf = Alignment.Stretch, Surface = DrawLine };

    static void DrawLine(SKCanvas canvas, Element line) => canvas.Box(0, 0, line.Width, line.Height, Colors.Rgb(0x8a7658));

    /// <summary>Puts a button on the top right corner without taking space in the layout.</summary>
    sealed class CornerButton : Element
    {
        const float Overhang = .4f;

        readonly Element button;

        public CornerButton(Element button)
        {
            this.button = button;
            Add(button);
        }

        protected override void Arrange()
        {
            var size = button.PreferredSize(Width);
            button.SetBounds(Width - size.Width * (1 - Overhang), -size.Height * Overhang, size.Width, size.Height);
        }
    }

    /// <summary>Draws the paper background. Other elements can use it too.</summary>
    public static readonly Surface PaperSurface = (canvas, element) =>
    {
        canvas.Save();
        // The upper sheet hides all but the edge of the lower one.
        canvas.ClipRect(SKRect.Inflate(element.Bounds, -6, -6), SKClipOperation.Difference);
        canvas.Save();
        canvas.RotateDegrees(1.6f, element.Width / 2, element.Height / 2);
        canvas.Shadow(0, 0, element.Width, element.Height, 6, 20, .4f, 14);
        canvas.Box(0, 0, element.Width, element.Height, Colors.Rgb(0xe9dcc4), 6);
        canvas.Restore();
        canvas.Shadow(0, 0, element.Width, element.Height, 6, 5, .2f, 2);
        canvas.Restore();
        canvas.GradientBox(0, 0, element.Width, element.Height, Colors.Rgb(0xfdf6e6), Colors.Rgb(0xf7ecd4), 6);
        canvas.Save();
        canvas.ClipRect(element.Bounds);
        DrawGrain(canvas, element.Width, element.Height);
        canvas.DrawOval(element.Width - 50, element.Height - 20, 62, 60, Ink.Stroke(Colors.Rgb(0xa8744a, .16f), 7));
        canvas.DrawOval(element.Width - 48, element.Height - 19, 56, 54, Ink.Stroke(Colors.Rgb(0xa8744a, .1f), 3));
        canvas.Restore();
    };

    /// <summary>Draws specks at fixed positions, so that they are the same in every frame.</summary>
    static void DrawGrain(SKCanvas canvas, float width, float height)
    {
        var specks = new SKPoint[260];
        for (var i = 0; i < specks.Length; i++) specks[i] = new SKPoint(i * 0.6180f % 1 * width, i * 0.7548f % 1 * height);
        canvas.DrawPoints(SKPointMode.Points, specks, Ink.Stroke(Colors.Rgb(0x9a7f55, .13f), 1.8f));
    }
}
