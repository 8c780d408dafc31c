namespace LanternStreet.Engine.Interface;

/// <summary>One axis of a <see cref="Radar"/> chart.</summary>
/// <param name="Name">The caption at the end of the axis.</param>
/// <param name="Share">How much of the axis is filled, from 0 to 1.</param>
/// <param name="ValueText">The value as it is shown below the caption.</param>
/// <param name="ComparisonShare">A second share to compare with. It is drawn only if every axis has one.</param>
public sealed record RadarAxis(string Name, float Share, string ValueText, float? ComparisonShare = null);

/// <summary>A radar chart, with an optional second polygon for comparison.</summary>
public sealed class Radar : Element
{
    const float AnimationSeconds = .6f;
    static readonly SKColor GridColor = Colors.Rgb(0xdcd2e8);

    readonly float size;
    IReadOnlyList<RadarAxis> axes;

    /// <summary>The colour of the comparison polygon.</summary>
    public SKColor ComparisonColor { get; set => SetAndRedraw(ref field, value); } = Colors.Rgb(0xa99fc4);

    public Radar(float size, IReadOnlyList<RadarAxis> axes)
    {
        this.size = size;
        this.axes = axes;
    }

    /// <summary>Animates the chart to new values. The number of axes must stay the same.</summary>
    public void AnimateTo(IReadOnlyList<RadarAxis> newAxes)
    {
        StopMotions(nameof(AnimateTo));
        var before = axes;
        Animate(AnimationSeconds, progress =>
        {
            axes = [.. newAxes.Select((axis, i) => axis with { Share = float.Lerp(before[i].Share, axis.Share, progress) })];
            Redraw();
        }, Ease.OutBack).Named(nameof(AnimateTo));
    }

    protected override SKSize Measure(float width) => new(Math.Min(width, size * 1.4f), size);

    protected override void Draw(SKCanvas canvas)
    {
        for (var ring = 4; ring > 0; ring--)
        {
            using var web = PolygonPath(_ => ring / 4f);
            canvas.DrawPath(web, Ink.Fill(ring % 2 == 0 ? Colors.Rgb(0xefe8f6) : Colors.Rgb(0xfaf7fc)));
            canvas.DrawPath(web, Ink.Stroke(GridColor, 1.2f));
        }
        for (var i = 0; i < axes.Count; i++)
        {
            var end = PointAt(i, 1);
            canvas.Line(Center.X, Center.Y, end.X, end.Y, GridColor, 1.2f);
        }
        if (axes.All(axis => axis.ComparisonShare != null))
        {
            using var comparison = PolygonPath(i => axes[i].ComparisonShare!.Value);
            canvas.DrawPath(comparison, Ink.Fill(ComparisonColor.Fade(.14f)));
            canvas.DrawPath(comparison, Ink.Stroke(ComparisonColor, 3));
        }
        using var current = PolygonPath(i => axes[i].Share);
        canvas.DrawPath(current, Ink.Fill(Colors.Rgb(0xf0806a, .62f)));
        canvas.DrawPath(current, Ink.Stroke(Theme.Main, 3));
        for (var i = 0; i < axes.Count; i++) DrawVertex(canvas, i);
    }

    void DrawVertex(SKCanvas canvas, int index)
    {
        var axis = axes[index];
        var vertex = PointAt(index, axis.Share);
        canvas.Dot(vertex.X, vertex.Y, 6, SKColors.White);
        canvas.Dot(vertex.X, vertex.Y, 4, Theme.Main);

        var labelPoint = PointAt(index, 1.3f);
        var isOnCenterLine = MathF.Abs(labelPoint.X - Center.X) < 8;
        var align = isOnCenterLine ? Align.Center : labelPoint.X > Center.X ? Align.Left : Align.Right;
        var x = align == Align.Center ? labelPoint.X : PointAt(index, 1.08f).X;
        DrawText(axis.Name, TextStyle.Note.Strong, Theme.Soft, labelPoint.Y - 13);
        DrawText(axis.ValueText, TextStyle.Body.Strong, Theme.Text, labelPoint.Y + 14);

        void DrawText(string text, TextStyle style, SKColor color, float centerY)
        {
            var line = Paragraph.Layout(text, style, Language);
            line.Draw(canvas, x, centerY - line.Height / 2, color, align);
        }
    }

    SKPoint Center => new(Width / 2, Height * .53f);

    SKPoint PointAt(int index, float share)
    {
        var (sin, cos) = MathF.SinCos(index * MathF.Tau / axes.Count - MathF.PI / 2);
        var radius = size * .35f * share;
        return new SKPoint(Center.X + cos * radius, Center.Y + sin * radius);
    }

    SKPath PolygonPath(Func<int, float> share)
    {
        using var builder = new SKPathBuilder();
        builder.AddPoly([.. axes.Select((_, i) => PointAt(i, share(i)))], close: true);
        return builder.Detach();
    }
}
