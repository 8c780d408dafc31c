namespace LanternStreet.Engine.Interface;

/// <summary>A bar chart. Each new bar grows at the right. When the chart is full, all bars become narrower.</summary>
public sealed class BarChart(float height, SKColor color) : Element
{
    const float BottomMargin = 34;
    const float TopMargin = 32;
    const float MaxBarWidth = 56;
    const float BarWidthShare = .62f;
    const float MinBarHeight = 4;
    const float NumberDistance = 15;
    const float GrowSeconds = .5f;

    /// <summary>The progress of the grow animation at which a bar gets its number.</summary>
    const float GrowthWithNumber = .8f;

    sealed class ChartBar(string name, float value)
    {
        public string Name => name;
        public float Value => value;

        /// <summary>The progress of the grow animation, from 0 to 1.</summary>
        public float Growth { get; set; }
    }

    readonly List<ChartBar> bars = [];

    /// <summary>The distance between the centres of two bars, as long as there is room.</summary>
    public float BarSpacing { get; init; } = 76;

    /// <summary>The value of a bar of full height. Null means the largest value in the chart.</summary>
    public float? MaxValue { get; set => SetAndRedraw(ref field, value); }

    /// <summary>Formats the numbers above the bars.</summary>
    public Func<float, string> Format { get; init; } = value => value.ToString("#,0");

    float Spacing => Math.Min(BarSpacing, Width / bars.Count);

    /// <summary>Adds a bar at the right. The returned tween ends when the bar has its full height.</summary>
    public Tween Add(string name, float value)
    {
        var bar = new ChartBar(name, value);
        bars.Add(bar);
        return Animate(GrowSeconds, progress =>
        {
            bar.Growth = progress;
            Redraw();
        }, Ease.OutCubic);
    }

    protected override SKSize Measure(float width) => new(float.IsInfinity(width) ? 480 : width, height);

    protected override void Draw(SKCanvas canvas)
    {
        var baseline = Height - BottomMargin;
        canvas.Line(0, baseline, Width, baseline, Theme.Line, 2);
        if (bars.Count == 0) return;
        var maxValue = Math.Max(1e-6f, MaxValue ?? bars.Max(bar => bar.Value));
        var heights = bars.ConvertAll(bar =>
            Math.Max(MinBarHeight, Math.Clamp(bar.Value / maxValue, 0, 1) * (baseline - TopMargin) * bar.Growth));
        for (var i = 0; i < bars.Count; i++) DrawBar(canvas, i, baseline, heights[i]);
        DrawNames(canvas);
        DrawNumbers(canvas, baseline, heights);
    }

    void DrawBar(SKCanvas canvas, int index, float baseline, float barHeight)
    {
        var width = Math.Min(MaxBarWidth, Spacing * BarWidthShare);
        var left = (index + .5f) * Spacing - width / 2;
        var corner = Math.Min(8, Math.Min(width, barHeight) / 2);
        canvas.GradientBox(left, baseline - barHeight, width, barHeight, color.Lighten(.25f), color, corner);
    }

    void DrawNames(SKCanvas canvas)
    {
        var names = bars.ConvertAll(bar => Layout(bar.Name));
        for (var i = bars.Count - 1; i >= 0; i -= StepOf(names, Gap.Block))
            names[i].Draw(canvas, (i + .5f) * Spacing, Height - (BottomMargin + names[i].Height) / 2, Theme.Soft, Align.Center);
    }

    /// <summary>Draws all numbers, or only those of the newest and of the highest bar if there is no room for all.</summary>
    void DrawNumbers(SKCanvas canvas, float baseline, List<float> heights)
    {
        var numbers = bars.ConvertAll(bar => Layout(Format(bar.Value)));
        var step = StepOf(numbers, Gap.Tiny);
        var newest = bars.Count - 1;
        var highest = heights.IndexOf(heights.Max());
        for (var i = 0; i < bars.Count; i++)
        {
            var hasRoom = step == 1 || i == newest || (i == highest && newest - i >= step);
            if (!hasRoom || bars[i].Growth < GrowthWithNumber) continue;

            // A number that is wider than its bar stands above the neighbours too.
            var center = CenterOf(i, numbers[i]);
            var first = BarAt(center - numbers[i].Width / 2);
            var last = BarAt(center + numbers[i].Width / 2);
            var top = baseline - heights.GetRange(first, last - first + 1).Max();
            numbers[i].Draw(canvas, center, top - NumberDistance - numbers[i].Height / 2, Theme.Text, Align.Center);
        }
    }

    Paragraph Layout(string text) => Paragraph.Layout(text, TextStyle.Tiny.Strong, Language);

    /// <summary>How many bars apart these texts must be to stand side by side.</summary>
    int StepOf(List<Paragraph> texts, float gap) => (int)MathF.Ceiling((texts.Max(text => text.Width) + gap) / Spacing);

    /// <summary>The centre of a bar, or the nearest place where its text is inside the chart.</summary>
    float CenterOf(int bar, Paragraph text) =>
        Math.Max(Math.Min((bar + .5f) * Spacing, Width - text.Width / 2), text.Width / 2);

    int BarAt(float x) => Math.Clamp((int)(x / Spacing), 0, bars.Count - 1);
}
