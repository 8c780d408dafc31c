namespace LanternStreet.Engine.Interface;

/// <summary>A line chart of values over time, such as prices, income or sales.</summary>
public sealed class LineChart(float height, IReadOnlyList<string> names, IReadOnlyList<float> values, SKColor color) : Element
{
    const float LeftMargin = 84;
    const float RightMargin = 28;
    const float TopMargin = 14;
    const float BottomMargin = 40;
    const int GridSteps = 3;

    /// <summary>Formats the numbers on the vertical axis.</summary>
    public Func<float, string> Format { get; init; } = value => value.ToString("#,0");

    protected override SKSize Measure(float width) => new(float.IsInfinity(width) ? 480 : width, height);

    protected override void Draw(SKCanvas canvas)
    {
        if (values.Count == 0) return;
        DrawGrid(canvas);
        DrawCurve(canvas);
        var labelStep = Math.Max(1, names.Count / 6);
        for (var i = 0; i < names.Count; i += labelStep) DrawText(canvas, names[i], PointAt(i).X, Height - 14, Align.Center);
        var last = PointAt(values.Count - 1);
        canvas.Dot(last.X, last.Y, 9, SKColors.White);
        canvas.Dot(last.X, last.Y, 6, color);
    }

    void DrawGrid(SKCanvas canvas)
    {
        for (var i = 0; i <= GridSteps; i++)
        {
            var y = TopMargin + PlotArea.Height * i / GridSteps;
            var value = AxisMax - (AxisMax - AxisMin) * i / GridSteps;
            canvas.Line(LeftMargin, y, Width - 8, y, Theme.Line, 1.5f);
            DrawText(canvas, Format(value), LeftMargin - 10, y, Align.Right);
        }
    }

    void DrawCurve(SKCanvas canvas)
    {
        using var builder = new SKPathBuilder();
        builder.MoveTo(PointAt(0));
        for (var i = 1; i < values.Count; i++)
        {
            var from = PointAt(i - 1);
            var to = PointAt(i);
            var center = (from.X + to.X) / 2;
            builder.CubicTo(new SKPoint(center, from.Y), new SKPoint(center, to.Y), to);
        }
        using var line = builder.Snapshot();
        builder.LineTo(PointAt(values.Count - 1).X, PlotArea.Bottom);
        builder.LineTo(LeftMargin, PlotArea.Bottom);
        builder.Close();
        using var area = builder.Detach();
        canvas.DrawPath(area, Ink.Fill(color.Fade(.16f)));
        canvas.DrawPath(line, Ink.Stroke(color, 4));
    }

    SKRect PlotArea => new(LeftMargin, TopMargin, Width - RightMargin, Height - BottomMargin);
    float AxisMin => values.Min() - ValueRange * .15f;
    float AxisMax => values.Max() + ValueRange * .1f;
    float ValueRange => Math.Max(1, values.Max() - values.Min());

    SKPoint PointAt(int index) => new(
        PlotArea.Left + PlotArea.Width * index / Math.Max(1, values.Count - 1),
        PlotArea.Top + PlotArea.Height * (1 - (values[index] - AxisMin) / (AxisMax - AxisMin)));

    void DrawText(SKCanvas canvas, string text, float x, float center, Align align)
    {
        var line = Paragraph.Layout(text, TextStyle.Tiny, Language);
        line.Draw(canvas, x, center - line.Height / 2, Theme.Soft, align);
    }
}
