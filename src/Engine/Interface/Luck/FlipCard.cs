/*
 * Draws a card that turns between a back and a face, both governed by one number. Flip starts a
 * tween that moves flipProgress and requests a redraw at each step; Draw then turns the number
 * into a width and picks the side to paint. DrawBack is static and takes its size, so BackSurface
 * can paint the same back on another element.
 */
namespace LanternStreet.Engine.Interface;

/// <summary>A playing card that starts face down and can be flipped.</summary>
public sealed class FlipCard : Pressable
{
    const float DefaultWidth = 132;
    const float DefaultHeight = 186;
    const int PressSound = 48;

    static readonly SKColor GoldColor = Colors.Rgb(0xffd98a);

    /// <summary>Draws the back of a card at any size.</summary>
    public static readonly Surface BackSurface = (canvas, element) =>
    {
        // DrawBack has fixed insets and a fixed star, so the canvas is scaled instead. An element
        // of 66 by 93 gets a scale of .5.
        canvas.Scale(element.Width / DefaultWidth, element.Height / DefaultHeight);
        DrawBack(canvas, DefaultWidth, DefaultHeight);
    };

    readonly string icon;
    readonly string title;
    readonly SKColor color;

    /// <summary>0 shows the back and 1 the face. Values between them occur during a flip.</summary>
    float flipProgress;

    public FlipCard(string icon, string title, SKColor color)
    {
        this.icon = icon;
        this.title = title;
        this.color = color;
        FixedWidth = DefaultWidth;
        FixedHeight = DefaultHeight;
        ClickSound = PressSound;
    }

    public Tween Flip(bool faceUp = true, float seconds = .5f)
    {
        // Starting from the current value lets a flip turn back midway without a jump: from .4 to
        // the face, half the progress gives .7.
        var from = flipProgress;
        return Animate(seconds, progress =>
        {
            flipProgress = from + ((faceUp ? 1 : 0) - from) * progress;
            Redraw();
        }, Ease.InOutSine);
    }

    protected override void Draw(SKCanvas canvas)
    {
        base.Draw(canvas);
        // Scaling the width imitates a rotation around the vertical axis.
        var scaleX = Math.Max(.04f, MathF.Abs(MathF.Cos(flipProgress * MathF.PI)));
        canvas.Save();
        canvas.Scale(scaleX, 1, Width / 2, Height / 2);
        canvas.Shadow(0, 0, Width, Height, 18, 7, .28f, 5);
        // The sides swap at .5, where the card is only 4% wide, which hides the change.
        if (flipProgress < .5f) DrawBack(canvas, Width, Height);
        else DrawFace(canvas);
        canvas.Restore();
    }

    static void DrawBack(SKCanvas canvas, float width, float height)
    {
        var x = width / 2;
        var y = height / 2;
        canvas.GradientBox(0, 0, width, height, Colors.Rgb(0x5a4f96), Theme.Dark, 18);
        canvas.Frame(9, 9, width - 18, height - 18, GoldColor.Fade(.8f), 11, 2);
        for (var i = 0; i < 8; i++)
        {
            canvas.Save();
            canvas.RotateDegrees(i * 45, x, y);
            canvas.Polygon(GoldColor.Fade(.25f), x - 7, y - 24, x, y - 52, x + 7, y - 24);
            canvas.Restore();
        }
        // Covers the inner corners of the rays, which lie 25 from the centre.
        canvas.Dot(x, y, 27, GoldColor);
        canvas.Icon("star", x, y, 34, Theme.DarkHighlight);
    }

    void DrawFace(SKCanvas canvas)
    {
        var x = Width / 2;
        var y = Height / 2 - 26;
        canvas.Box(0, 0, Width, Height, SKColors.White, 18);
        canvas.GradientBox(8, 8, Width - 16, Height - 60, color.Lighten(.35f), color, 12);
        canvas.Dot(x, y, 36, SKColors.White.Fade(.2f));
        canvas.Icon(icon, x, y, 50, SKColors.White);
        var text = Paragraph.Layout(title, TextStyle.Note.Strong, Language, Width - 12);
        text.Draw(canvas, x, Height - 27 - text.Height / 2, Theme.Text, Text.Align.Center);
    }
}
