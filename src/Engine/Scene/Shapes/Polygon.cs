namespace LanternStreet.Engine.Scene;

/// <summary>A picture that is tiled over a shape. Width is the width of one tile; Color, if given, tints it.</summary>
public sealed record FillPattern(string Picture, float Width, SKColor? Color = null);

/// <summary>A polygon filled with a color or a pattern. Hit testing follows its outline.</summary>
public sealed class Polygon : Node
{
    readonly SKPath outline;
    SKPaint? patternPaint;

    /// <summary>The corners in local coordinates.</summary>
    public IReadOnlyList<SKPoint> Corners { get; }

    public SKColor Color { get; set => SetAndRedraw(ref field, value); } = SKColors.White;
    public SKColor OutlineColor { get; set => SetAndRedraw(ref field, value); }
    public float OutlineWidth { get; set => SetAndRedraw(ref field, value); } = 3;

    public FillPattern? Pattern
    {
        get;
        set
        {
            field = value;
            patternPaint = value == null ? null : CreatePatternPaint(value);
            // Patterns are expensive to draw, so the node is cached as a bitmap.
            BitmapCacheMargin = value == null ? null : OutlineWidth;
            Redraw();
        }
    }

    public Polygon(params IEnumerable<SKPoint> corners)
    {
        Corners = [.. corners];
        Width = Corners.Max(corner => corner.X);
        Height = Corners.Max(corner => corner.Y);
        using var builder = new SKPathBuilder();
        builder.AddPoly([.. Corners], close: true);
        outline = builder.Detach();
    }

    public override bool Contains(SKPoint point) => outline.Contains(point.X, point.Y);

    protected override void Draw(SKCanvas canvas)
    {
        canvas.DrawPath(outline, Ink.Fill(Color));
        if (patternPaint != null) canvas.DrawPath(outline, patternPaint);
        if (OutlineColor.Alpha > 0) canvas.DrawPath(outline, Ink.Stroke(OutlineColor, OutlineWidth));
    }

    static SKPaint CreatePatternPaint(FillPattern pattern)
    {
        var artwork = Art.Get(pattern.Picture);
        var scale = pattern.Width / artwork.ViewBox.Width;
        return new SKPaint
        {
            IsAntialias = true,
            Shader = artwork.Picture.ToShader(SKShaderTileMode.Repeat, SKShaderTileMode.Repeat, SKFilterMode.Linear,
                SKMatrix.CreateScale(scale, scale), artwork.ViewBox),
            ColorFilter = pattern.Color is { } color ? SKColorFilter.CreateBlendMode(color, SKBlendMode.SrcIn) : null,
        };
    }
}
