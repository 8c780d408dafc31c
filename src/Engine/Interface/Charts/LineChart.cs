namespace LanternStreet.Engine.Interface;

/// <summary>A line chart of values over time, such as prices, income or sales.</summary>
public sealed class LineChart(float height, IReadOnlyList<string> names, IReadOnlyList<float> values, SKColor color) : Element
{
    const float LeftMargin = 84;
    const float RightMargin = 28;
    const float TopMargin = 14;
    const float BottomMargin = 40;
    const float NumberInset = 40;
    const float LevelNameWidth = 170;
    const float DashLength = 10;
    const int GridSteps = 3;

    /// <summary>Formats the numbers on the vertical axis.</summary>
    public Func<float, string> Format { get; init; } = value => value.ToString("#,0");

    /// <summary>Whether each value gets a dot and its number, and straight lines join them.</summary>
    public bool MarksValues { get; init; }

    public IReadOnlyList<ChartLevel> Levels { get; init; } = [];

    protected override SKSize Measure(float width) => new(float.IsInfinity(width) ? 480 : width, height);

    protected override void Draw(SKCanvas canvas)
    {
        if (values.Count == 0) return;
        DrawGrid(canvas);
        DrawCurve(canvas);
        foreach (var level in Levels) DrawLevel(canvas, level);
        var labelStep = Math.Max(1, names.Count / 6);
        for (var i = 0; i < names.Count; i += labelStep) DrawText(canvas, names[i], PointAt(i).X, Height - 14, Align.Center);
        for (var i = MarksValues ? 0 : values.Count - 1; i < values.Count; i++) DrawPoint(canvas, i);
    }

    void DrawPoint(SKCanvas canvas, int index)
    {
        var point = PointAt(index);
        canvas.Dot(point.X, point.Y, 9, SKColors.White);
        canvas.Dot(point.X, point.Y, 6, color);
        if (!MarksValues) return;
        var number = Paragraph.Layout(Format(values[index]), TextStyle.Body.Strong, Language);
        number.Draw(canvas, point.X, point.Y - number.Height - Gap.Tight, Theme.Text, Align.Center);
    }

    void DrawLevel(SKCanvas canvas, ChartLevel level)
    {
        var y = YOf(level.Value);
        for (var x = LeftMargin; x < PlotArea.Right + DashLength; x += 2 * DashLength)
            canvas.Line(x, y, x + DashLength, y, level.Color, 2.5f);
        var name = Paragraph.Layout($"{level.Name} {Format(level.Value)}", TextStyle.Tiny.Strong, Language);
        name.Draw(canvas, Width, y - name.Height / 2, level.Color, Align.Right);
    }

    void DrawGrid(SKCanvas canvas)
    {
        for (var i = 0; i <= GridSteps; i++)
        {
            var y = TopMargin + PlotArea.Height * i / GridSteps;
            var value = AxisMax - (AxisMax - AxisMin) * i / GridSteps;
            canvas.Line(LeftMargin, y, PlotArea.Right + RightMargin - 8, y, Theme.Line, 1.5f);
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
            if (MarksValues) builder.LineTo(to);
            else builder.CubicTo(new SKPoint(center, from.Y), new SKPoint(center, to.Y), to);
        }
        using var line = builder.Snapshot();
        builder.LineTo(PointAt(values.Count - 1).X, PlotArea.Bottom);
        builder.LineTo(PlotArea.Left, PlotArea.Bottom);
        builder.Close();
        using var area = builder.Detach();
        canvas.DrawPath(area, Ink.Fill(color.Fade(.16f)));
        canvas.DrawPath(line, Ink.Stroke(color, 4));
    }

    SKRect PlotArea => new(
        LeftMargin + (MarksValues ? NumberInset : 0), TopMargin,
        Width - (Levels.Count > 0 ? LevelNameWidth : RightMargin), Height - BottomMargin);

    IEnumerable<float> AllValues => values.Concat(Levels.Select(level => level.Value));
    float ValueRange => Math.Max(1, AllValues.Max() - AllValues.Min());

    // The axis has whole steps, so that the numbers of its grid lines are exact.
    float AxisMin => MathF.Floor(AllValues.Min() - Math.Min(ValueRange * .15f, Math.Abs(AllValues.Min())));
    float AxisMax => AxisMin + GridSteps * MathF.Ceiling((AllValues.Max() + ValueRange * .15f - AxisMin) / GridSteps);

    SKPoint PointAt(int index) => new(PlotArea.Left + PlotArea.Width * index / Math.Max(1, values.Count - 1), YOf(values[index]));

    float YOf(float value) => PlotArea.Top + PlotArea.Height * (1 - (value - AxisMin) / (AxisMax - AxisMin));

    void DrawText(SKCanvas canvas, string text, float x, float center, Align align)
    {
        var line = Paragraph.Layout(text, TextStyle.Tiny, Language);
        line.Draw(canvas, x, center - line.Height / 2, Theme.Soft, align);
    }
}
