namespace LanternStreet.Game.Companies.Ceremonies;

/// <summary>A red ribbon with a bow, held at both ends. When it is cut, its halves swing down.</summary>
sealed class RibbonView : Node
{
    const float Sag = 34;
    const float Thickness = 26;
    const float CutSeconds = .8f;
    const float HangingShare = .62f;

    static readonly SKColor Color = Colors.Rgb(0xe2382e);
    static readonly SKColor Shade = Colors.Rgb(0xa81f3c);

    float fallen;

    /// <param name="from">The hand at the left.</param>
    /// <param name="to">The hand at the right, at the same height.</param>
    public RibbonView(SKPoint from, SKPoint to)
    {
        X = from.X;
        Y = from.Y;
        Width = to.X - from.X;
        Height = Width / 2;
    }

    public void Cut() => Animate(CutSeconds, progress =>
    {
        fallen = progress;
        Redraw();
    }, Ease.OutBounce);

    protected override void Draw(SKCanvas canvas)
    {
        DrawHalf(canvas, 0, 1);
        DrawHalf(canvas, Width, -1);
        if (fallen == 0) DrawBow(canvas, Width / 2, Sag);
    }

    /// <summary>Draws a half from the hand to its free end, which meets the other half until the cut.</summary>
    void DrawHalf(SKCanvas canvas, float handX, int direction)
    {
        var length = Width / 2;
        var middle = new SKPoint(Width / 2, Sag);
        var hanging = new SKPoint(handX + direction * 30, length * HangingShare);
        var end = new SKPoint(float.Lerp(middle.X, hanging.X, fallen), float.Lerp(middle.Y, hanging.Y, fallen));
        var bend = new SKPoint(float.Lerp(handX + direction * length / 2, handX + direction * 46, fallen), float.Lerp(Sag, length * .3f, fallen));
        using var builder = new SKPathBuilder();
        builder.MoveTo(handX, 0);
        builder.QuadTo(bend, end);
        using var path = builder.Detach();
        canvas.DrawPath(path, Ink.Stroke(Shade, Thickness + 4));
        canvas.DrawPath(path, Ink.Stroke(Color, Thickness - 4));
    }

    static void DrawBow(SKCanvas canvas, float x, float y)
    {
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            canvas.Save();
            canvas.Translate(x, y);
            canvas.Scale(side, 1);
            canvas.DrawOval(44, -16, 42, 27, Ink.Fill(Shade));
            canvas.DrawOval(44, -18, 36, 21, Ink.Fill(Color));
            canvas.DrawLine(10, 10, 40, 74, Ink.Stroke(Shade, 24));
            canvas.DrawLine(10, 10, 39, 70, Ink.Stroke(Color, 17));
            canvas.Restore();
        }
        canvas.Dot(x, y - 4, 21, Shade);
        canvas.Dot(x, y - 6, 16, Color);
    }
}
