using LanternStreet.Engine.Drawing;
using LanternStreet.Engine.Scene;
using LanternStreet.Engine.Text;
using SkiaSharp;

namespace LanternStreet.Engine.Interface;

/// <summary>First steps: all is dark but one bright spot, with a hand and one sentence beside it. Only the spot can be touched.</summary>
public sealed class Guide : Node
{
    const float Rounding = 22, TextWidth = 340;

    readonly Node target;
    readonly string text;
    SKRect spot;
    float beat;

    public Guide(Node target, string text)
    {
        (this.target, this.text) = (target, text);
        (Width, Height) = (Scene.Stage.Width, Scene.Stage.Height);
        Touchable = true;
    }

    /// <summary>The bright spot lets touches through to what it shows.</summary>
    public override bool Contains(SKPoint point) => !spot.Contains(point);

    protected override void Update(float seconds)
    {
        if (!target.OnStage)
        {
            Remove();
            return;
        }
        spot = SKRect.Inflate(target.StageBounds, Gap.Tight, Gap.Tight);
        beat += seconds;
        Redraw();
    }

    protected override void Draw(SKCanvas canvas)
    {
        using var builder = new SKPathBuilder { FillType = SKPathFillType.EvenOdd };
        builder.AddRect(Bounds);
        builder.AddRoundRect(new SKRoundRect(spot, Rounding));
        using var dark = builder.Detach();
        canvas.DrawPath(dark, Ink.Fill(Colors.Rgb(0x120c2c, .74f)));
        for (var i = 3; i >= 0; i--)
            canvas.Frame(spot.Left - i * 5, spot.Top - i * 5, spot.Width + i * 10, spot.Height + i * 10,
                Colors.Rgb(0xffe08a, i == 0 ? 1 : .6f / i), Rounding + i * 5, 4);
        DrawSentence(canvas);
        var tap = MathF.Abs(MathF.Sin(beat * 3.2f)) * 10;
        canvas.Show("icon/hand", SKRect.Create(spot.Right - 40 + tap, spot.Bottom - 22 + tap, 76, 92));
    }

    void DrawSentence(SKCanvas canvas)
    {
        var words = Paragraph.Lay(text, TextStyle.Body.Strong, Stage.Language, TextWidth);
        var (width, height) = (words.Width + 40, words.Height + 28);
        var x = Math.Clamp(spot.MidX - width / 2, 12, Width - width - 12);
        var above = spot.Top - height - 32;
        // Below, the sentence leaves room for the hand.
        var y = above < 12 ? Math.Min(spot.Bottom + 86, Height - height - 12) : above;
        canvas.Box(x, y, width, height, Role.Paper, 18);
        if (above >= 12) canvas.Poly(Role.Paper, spot.MidX - 12, y + height - 1, spot.MidX + 12, y + height - 1, spot.MidX, y + height + 14);
        words.Draw(canvas, x + 20, y + 14, Role.Text);
    }
}
