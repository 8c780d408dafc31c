namespace LanternStreet.Engine.Interface;

/// <summary>A course of numbers: prices, incomes, sales.</summary>
public sealed class LineChart(float height, IReadOnlyList<string> names, IReadOnlyList<float> values, SKColor color) : Element
{
    const float Left = 58;
    const float Right = 14;
    const float Top = 12;
    const float Bottom = 30;

    /// <summary>How numbers at the left edge are written.</summary>
    public Func<float, string> Format { get; init; } = value => value.ToString("#,0");

    protected override SKSize Measure(float width) => new(float.IsInfinity(width) ? 480 : width, height);

    protected override void Draw(SKCanvas canvas)
    {
        if (values.Count == 0) return;
        for (var i = 0; i < 4; i++)
        {
            var y = Top + Room.Height * i / 3;
            canvas.Line(Left, y, Width - 8, y, Role.Line, 1.5f);
            Write(canvas, Format(Highest - (Highest - Lowest) * i / 3), Left - 10, y, Align.Right);
        }
        using var builder = new SKPathBuilder();
        builder.MoveTo(At(0));
        for (var i = 1; i < values.Count; i++)
        {
            var from = At(i - 1);
            var to = At(i);
            var middle = (from.X + to.X) / 2;
            builder.CubicTo(new SKPoint(middle, from.Y), new SKPoint(middle, to.Y), to);
        }
        using var line = builder.Snapshot();
        builder.LineTo(At(values.Count - 1).X, Room.Bottom);
        builder.LineTo(Left, Room.Bottom);
        builder.Close();
        using var area = builder.Detach();
        canvas.DrawPath(area, Ink.Fill(color.Fade(.16f)));
        canvas.DrawPath(line, Ink.Stroke(color, 4));
        var every = Math.Max(1, names.Count / 6);
        for (var i = 0; i < names.Count; i += every) Write(canvas, names[i], At(i).X, Height - 12, Align.Center);
        var last = At(values.Count - 1);
        canvas.Dot(last.X, last.Y, 9, SKColors.White);
        canvas.Dot(last.X, last.Y, 6, color);
    }

    SKRect Room => new(Left, Top, Width - Right, Height - Bottom);
    float Lowest => values.Min() - Spread * .15f;
    float Highest => values.Max() + Spread * .1f;
    float Spread => Math.Max(1, values.Max() - values.Min());

    SKPoint At(int index) => new(
        Room.Left + Room.Width * index / Math.Max(1, values.Count - 1),
        Room.Top + Room.Height * (1 - (values[index] - Lowest) / (Highest - Lowest)));

    void Write(SKCanvas canvas, string text, float x, float middle, Align side)
    {
        var line = Paragraph.Lay(text, TextStyle.Tiny, Language);
        line.Draw(canvas, x, middle - line.Height / 2, Role.Soft, side);
    }
}
