using LanternStreet.Engine.Drawing;
using LanternStreet.Engine.Scene;
using LanternStreet.Engine.Text;
using SkiaSharp;

namespace LanternStreet.Engine.Interface;

/// <summary>
/// First steps: all is dark but one bright spot, with a hand and one sentence beside it. Only the spot can be touched.
/// </summary>
public sealed class Guide : Node
{
    const float Rounding = 22, TextWidth = 380, HandRoom = 86;

    readonly Node target;
    readonly Column sentence;
    SKRect spot;
    float beat;

    public Guide(Node target, string text)
    {
        this.target = target;
        (Width, Height) = (Scene.Stage.Width, Scene.Stage.Height);
        Touchable = true;
        sentence = Put(new Column { new Label(text, TextStyle.Body.Strong) }
            .On((canvas, on) => canvas.Box(0, 0, on.Width, on.Height, Role.Paper, 18), (20, 14))
            .Docked(Place.Start, Place.Start));
        sentence.MaxWidth = TextWidth;
    }

    /// <summary>Opens it above everything; it goes when its target does, or when it is removed.</summary>
    public void Show(Stage stage) => stage.Notices.Add(this);

    protected override void Entered()
    {
        Stage.Spotlight = target;
        Look();
    }

    protected override void Gone()
    {
        if (target.OnStage && target.Stage.Spotlight == target) target.Stage.Spotlight = null;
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
        Look();
        beat += seconds;
    }

    void Look()
    {
        spot = SKRect.Inflate(target.StageBounds, Gap.Tight, Gap.Tight);
        var size = sentence.Ask(TextWidth);
        var x = Math.Clamp(spot.MidX - size.Width / 2, Gap.Inner, Width - size.Width - Gap.Inner);
        var above = spot.Top - size.Height - Gap.Wide;
        // Below, the sentence leaves room for the hand.
        var y = above < Gap.Inner ? Math.Min(spot.Bottom + HandRoom, Height - size.Height - Gap.Inner) : above;
        sentence.Margin = new Padding(x, y, 0, 0);
        Redraw();
    }

    float Tail => sentence.Y + sentence.Height;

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
        if (sentence.Y < spot.Top)
            canvas.Poly(Role.Paper, spot.MidX - 12, Tail - 1, spot.MidX + 12, Tail - 1, spot.MidX, Tail + 14);
        var tap = MathF.Abs(MathF.Sin(beat * 3.2f)) * 10;
        canvas.Show("icon/hand", SKRect.Create(spot.Right - 40 + tap, spot.Bottom - 22 + tap, 76, 92));
    }
}
