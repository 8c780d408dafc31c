namespace LanternStreet.Engine.Interface;

/// <summary>A card that lies face down until somebody turns it.</summary>
public sealed class FlipCard : Pressable
{
    const float UsualWidth = 132;
    const float UsualHeight = 186;

    static readonly SKColor Gilt = Colors.Rgb(0xffd98a);

    /// <summary>The back of a card of any size.</summary>
    public static readonly Surface Back = (canvas, on) =>
    {
        canvas.Scale(on.Width / UsualWidth, on.Height / UsualHeight);
        DrawBack(canvas, UsualWidth, UsualHeight);
    };

    readonly string icon, title;
    readonly SKColor color;

    /// <summary>Which side shows: 0 the back, 1 the face, and on the way between them.</summary>
    float turned;

    public FlipCard(string icon, string title, SKColor color)
    {
        this.icon = icon;
        this.title = title;
        this.color = color;
        FixedWidth = UsualWidth;
        FixedHeight = UsualHeight;
        Sound = 48;
    }

    public Tween Flip(bool faceUp = true, float seconds = .5f)
    {
        var from = turned;
        return Animate(seconds, at =>
        {
            turned = from + ((faceUp ? 1 : 0) - from) * at;
            Redraw();
        }, Ease.InOutSine);
    }

    protected override void Draw(SKCanvas canvas)
    {
        // Turning about the upright axis looks like growing narrow and wide again.
        var narrow = Math.Max(.04f, MathF.Abs(MathF.Cos(turned * MathF.PI)));
        canvas.Save();
        canvas.Scale(narrow, 1, Width / 2, Height / 2);
        canvas.Shadow(0, 0, Width, Height, 18, 7, .28f, 5);
        if (turned < .5f) DrawBack(canvas, Width, Height);
        else DrawFace(canvas);
        canvas.Restore();
    }

    static void DrawBack(SKCanvas canvas, float width, float height)
    {
        var x = width / 2;
        var y = height / 2;
        canvas.Grad(0, 0, width, height, Colors.Rgb(0x5a4f96), Role.Night, 18);
        canvas.Frame(9, 9, width - 18, height - 18, Gilt.Fade(.8f), 11, 2);
        for (var i = 0; i < 8; i++)
        {
            canvas.Save();
            canvas.RotateDegrees(i * 45, x, y);
            canvas.Poly(Gilt.Fade(.25f), x - 7, y - 24, x, y - 52, x + 7, y - 24);
            canvas.Restore();
        }
        canvas.Dot(x, y, 27, Gilt);
        canvas.Icon("star", x, y, 34, Role.NightLight);
    }

    void DrawFace(SKCanvas canvas)
    {
        var x = Width / 2;
        var y = Height / 2 - 26;
        canvas.Box(0, 0, Width, Height, SKColors.White, 18);
        canvas.Grad(8, 8, Width - 16, Height - 60, color.Light(.35f), color, 12);
        canvas.Dot(x, y, 36, SKColors.White.Fade(.2f));
        canvas.Icon(icon, x, y, 50, SKColors.White);
        var words = Paragraph.Lay(title, TextStyle.Note.Strong, Language, Width - 12);
        words.Draw(canvas, x, Height - 27 - words.Height / 2, Role.Text, Text.Align.Center);
    }
}
