namespace LanternStreet.Engine.Interface;

/// <summary>A bar chart. A new bar grows at the right; when the chart is full, the oldest slides out at the left.</summary>
public sealed class BarChart(float height, SKColor color) : Element
{
    const float BottomMargin = 34;
    const float TopMargin = 32;
    const float MaxBarWidth = 56;
    const float BarWidthShare = .62f;
    const float SlideSeconds = .15f;
    const float GrowSeconds = .5f;

    sealed class ChartBar(string name, float value)
    {
        public string Name => name;
        public float Value => value;

        /// <summary>The progress of the grow animation, from 0 to 1.</summary>
        public float Growth { get; set; }
    }

    readonly List<ChartBar> bars = [];

    /// <summary>How far the bars are still shifted to the right while they slide, in bars.</summary>
    float slideOffset;

    /// <summary>The distance between the centres of two bars.</summary>
    public float BarSpacing { get; init; } = 76;

    /// <summary>The value of a bar of full height. Null means the largest value in the chart.</summary>
    public float? MaxValue { get; set => SetAndRedraw(ref field, value); }

    /// <summary>Formats the numbers above the bars.</summary>
    public Func<float, string> Format { get; init; } = value => value.ToString("#,0");

    /// <summary>Adds a bar at the right. The returned tween ends when the bar has its full height.</summary>
    public Tween Add(string name, float value)
    {
        var bar = new ChartBar(name, value);
        bars.Add(bar);
        // The other bars slide left before the new one grows.
        Animate(SlideSeconds, progress => SetAndRedraw(ref slideOffset, 1 - progress), Ease.Linear);
        return Animate(GrowSeconds, progress =>
        {
            bar.Growth = progress;
            Redraw();
        }, Ease.OutCubic).Delay(SlideSeconds);
    }

    protected override SKSize Measure(float width) => new(float.IsInfinity(width) ? 480 : width, height);

    protected override void Draw(SKCanvas canvas)
    {
        var baseline = Height - BottomMargin;
        canvas.Line(0, baseline, Width, baseline, Theme.Line, 2);
        if (bars.Count == 0) return;
        var visibleCount = Math.Max(1, (int)(Width / BarSpacing));
        var first = Math.Max(0, bars.Count - visibleCount);
        var maxValue = Math.Max(1e-6f, MaxValue ?? bars.Max(bar => bar.Value));
        canvas.Save();
        canvas.ClipRect(Bounds);
        // From the newest bar on, because a number is left out where it would touch the one to its right.
        var freeRight = float.PositiveInfinity;
        for (var i = bars.Count - 1; i >= Math.Max(0, first - 1); i--)
        {
            var shift = bars.Count > visibleCount ? slideOffset : 0;
            var centerX = (i - first + .5f + shift) * BarSpacing;
            var share = Math.Clamp(bars[i].Value / maxValue, 0, 1);
            DrawBar(canvas, bars[i], centerX, baseline, share * (baseline - TopMargin), ref freeRight);
        }
        canvas.Restore();
    }

    void DrawBar(SKCanvas canvas, ChartBar bar, float centerX, float baseline, float fullHeight, ref float freeRight)
    {
        var width = Math.Min(MaxBarWidth, BarSpacing * BarWidthShare);
        var barHeight = Math.Max(4, fullHeight * bar.Growth);
        var top = baseline - barHeight;
        canvas.GradientBox(centerX - width / 2, top, width, barHeight, color.Lighten(.25f), color, Math.Min(8, barHeight / 2));
        DrawText(canvas, Layout(bar.Name), centerX, Height - BottomMargin / 2, Theme.Soft);
        var number = Layout(Format(bar.Value));
        if (bar.Growth <= .8f || centerX + number.Width / 2 > freeRight) return;
        DrawText(canvas, number, centerX, top - 15, Theme.Text);
        freeRight = centerX - number.Width / 2 - Gap.Tiny;
    }

    Paragraph Layout(string text) => Paragraph.Layout(text, TextStyle.Tiny.Strong, Language);

    static void DrawText(SKCanvas canvas, Paragraph line, float centerX, float centerY, SKColor textColor) =>
        line.Draw(canvas, centerX, centerY - line.Height / 2, textColor, Align.Center);
}
