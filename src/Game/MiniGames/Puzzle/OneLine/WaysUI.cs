using LanternStreet.Core.MiniGames.OneLine;

namespace LanternStreet.Game.MiniGames.Puzzle.OneLine;

/// <summary>
/// A connection, drawn as a cable with bulbs. It has a cable for each pass that it needs, and an arrow if it is one-way.
/// </summary>
public sealed class WaysUI : Node
{
    const float BulbSpacing = 42;
    const float CableDistance = 26;
    const float CableWidth = 5;
    const float ArrowSize = 17;
    const float Margin = 40;

    static readonly SKColor CableColor = Colors.Rgb(0x8d84c4);
    static readonly SKColor RepeatedCableColor = Colors.Rgb(0xd9788c);

    readonly SKPoint from;
    readonly SKPoint to;
    readonly Ways way;
    readonly ThemeO theme;

    /// <summary>The number of passes that have been drawn.</summary>
    public int connectTime { get; set => SetAndRedraw(ref field, value); }

    /// <summary>How brightly the lights shine, from 0 to 1.</summary>
    public float Brightness { get; set => SetAndRedraw(ref field, value); } = 1;

    public WaysUI(Ways way, SKPoint from, SKPoint to, ThemeO theme)
    {
        this.way = way;
        this.theme = theme;
        X = Math.Min(from.X, to.X) - Margin;
        Y = Math.Min(from.Y, to.Y) - Margin;
        Width = Math.Abs(from.X - to.X) + 2 * Margin;
        Height = Math.Abs(from.Y - to.Y) + 2 * Margin;
        this.from = from - new SKPoint(X, Y);
        this.to = to - new SKPoint(X, Y);
        BitmapCacheMargin = 0;
    }

    protected override void Draw(SKCanvas canvas)
    {
        for (var pass = 0; pass < way.Passes; pass++)
        {
            var offset = (pass - (way.Passes - 1) / 2f) * CableDistance;
            DrawCable(canvas, offset, isLit: pass < connectTime);
        }
        if (way.IsOneWay) DrawArrow(canvas);
    }

    void DrawCable(SKCanvas canvas, float offset, bool isLit)
    {
        var length = SKPoint.Distance(from, to);
        var along = new SKPoint((to.X - from.X) / length, (to.Y - from.Y) / length);
        var side = new SKPoint(-along.Y * offset, along.X * offset);
        // Both cables of a double line start and end at the hooks.
        var bend = offset == 0 ? 0 : Math.Min(30, length / 4);
        var start = PointAt(bend);
        var end = PointAt(length - bend);
        var cable = way.Passes > 1 ? RepeatedCableColor : CableColor;
        var color = isLit ? Colors.Mix(theme.lineColor, Theme.Shadow, .25f) : cable.Fade(.85f);
        using var builder = new SKPathBuilder();
        builder.MoveTo(from);
        builder.LineTo(start);
        builder.LineTo(end);
        builder.LineTo(to);
        using var path = builder.Detach();
        if (isLit) canvas.DrawPath(path, Ink.Stroke(theme.lineColor.Fade(.16f * Brightness), 30));
        canvas.DrawPath(path, Ink.Stroke(color, CableWidth));

        var count = Math.Max(1, (int)MathF.Round(length / BulbSpacing) - 1);
        DrawBulbs(canvas, Enumerable.Range(1, count).Select(bulb => PointAt(length * bulb / (count + 1))), isLit);

        SKPoint PointAt(float distance) =>
            new(from.X + along.X * distance + side.X, from.Y + along.Y * distance + side.Y);
    }

    /// <summary>Draws the bulbs as very short lines of one path, which is much faster than drawing them one by one.</summary>
    void DrawBulbs(SKCanvas canvas, IEnumerable<SKPoint> centers, bool isLit)
    {
        using var builder = new SKPathBuilder();
        foreach (var center in centers)
        {
            builder.MoveTo(center);
            builder.LineTo(center.X + .1f, center.Y);
        }
        using var bulbs = builder.Detach();
        if (!isLit)
        {
            canvas.DrawPath(bulbs, Ink.Stroke(Colors.Rgb(0x4a4280), 14));
            canvas.DrawPath(bulbs, Ink.Stroke(Colors.Rgb(0x6d64a6), 5));
            return;
        }
        canvas.DrawPath(bulbs, Ink.Stroke(theme.lineColor.Fade(.14f * Brightness), 40));
        canvas.DrawPath(bulbs, Ink.Stroke(theme.lineColor.Fade(.3f * Brightness), 28));
        canvas.DrawPath(bulbs, Ink.Stroke(theme.lineColor, 17));
        canvas.DrawPath(bulbs, Ink.Stroke(SKColors.White.Fade(.9f), 9));
    }

    /// <summary>An arrowhead in the middle, large enough to cover a bulb.</summary>
    void DrawArrow(SKCanvas canvas)
    {
        var angle = MathF.Atan2(to.Y - from.Y, to.X - from.X) * 180 / MathF.PI;
        canvas.Save();
        canvas.Translate((from.X + to.X) / 2, (from.Y + to.Y) / 2);
        canvas.RotateDegrees(angle);
        canvas.Dot(0, 0, ArrowSize + 6, Colors.Rgb(0x2a2357));
        canvas.Dot(0, 0, ArrowSize + 3, connectTime > 0 ? theme.lineColor : SKColors.White);
        canvas.Polygon(Colors.Rgb(0x2a2357), -8, -11, 13, 0, -8, 11, -3, 0);
        canvas.Restore();
    }
}
