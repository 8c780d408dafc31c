namespace LanternStreet.Engine.Interface;

/// <summary>A bar for each day or thing. New ones grow out of the ground, and push the oldest out at the left.</summary>
public sealed class BarChart(float height, SKColor color) : Element
{
    const float Bottom = 28;
    const float Top = 26;
    const float Widest = 56;
    const float Share = .62f;
    const float SlideTime = .15f;
    const float GrowTime = .5f;

    sealed class Bar(string name, float value)
    {
        public string Name => name;
        public float Value => value;
        public float Grown { get; set; }
    }

    readonly List<Bar> bars = [];
    float slide;

    /// <summary>How wide the place of a bar is.</summary>
    public float Pitch { get; init; } = 64;

    /// <summary>The value that fills the chart; the largest one, unless said otherwise.</summary>
    public float? Full { get; set => Set(ref field, value); }

    /// <summary>How the numbers above the bars are written.</summary>
    public Func<float, string> Format { get; init; } = value => value.ToString("#,0");

    /// <summary>Adds a bar at the right. The motion ends when it is fully grown.</summary>
    public Tween Add(string name, float value)
    {
        var bar = new Bar(name, value);
        bars.Add(bar);
        // The others make room first.
        Animate(SlideTime, at => slide = 1 - at, Ease.Linear);
        return Animate(GrowTime, at =>
        {
            bar.Grown = at;
            Redraw();
        }, Ease.OutCubic).Later(SlideTime);
    }

    protected override SKSize Measure(float width) => new(float.IsInfinity(width) ? 480 : width, height);

    protected override void Draw(SKCanvas canvas)
    {
        var ground = Height - Bottom;
        canvas.Line(0, ground, Width, ground, Role.Line, 2);
        if (bars.Count == 0) return;
        var fits = Math.Max(1, (int)(Width / Pitch));
        var first = Math.Max(0, bars.Count - fits);
        var full = Math.Max(1e-6f, Full ?? bars.Max(bar => bar.Value));
        canvas.Save();
        canvas.ClipRect(Bounds);
        for (var i = Math.Max(0, first - 1); i < bars.Count; i++)
        {
            var middle = (i - first + .5f + (bars.Count > fits ? slide : 0)) * Pitch;
            DrawBar(canvas, bars[i], middle, ground, Math.Clamp(bars[i].Value / full, 0, 1) * (ground - Top));
        }
        canvas.Restore();
    }

    void DrawBar(SKCanvas canvas, Bar bar, float middle, float ground, float fullHeight)
    {
        var width = Math.Min(Widest, Pitch * Share);
        var high = Math.Max(4, fullHeight * bar.Grown);
        canvas.Grad(middle - width / 2, ground - high, width, high, color.Light(.25f), color, Math.Min(8, high / 2));
        Write(canvas, bar.Name, middle, Height - Bottom / 2, Role.Soft);
        if (bar.Grown > .5f) Write(canvas, Format(bar.Value), middle, ground - high - 12, Role.Text.Fade(bar.Grown * 2 - 1));
    }

    void Write(SKCanvas canvas, string text, float x, float middle, SKColor ink)
    {
        var line = Paragraph.Lay(text, TextStyle.Tiny.Strong, Language);
        line.Draw(canvas, x, middle - line.Height / 2, ink, Align.Center);
    }
}
