namespace LanternStreet.Engine.Scene;

/// <summary>A picture from the art folder that repeats all over a shape, so wide each time: as it is, or in one colour.</summary>
public sealed record Pattern(string Picture, float Width, SKColor? Color = null);

/// <summary>A shape with corners, in one colour or covered with a pattern. Only the shape itself can be touched.</summary>
public sealed class Polygon : Node
{
    readonly SKPath outline;
    SKPaint? cover;

    /// <summary>The corners, seen from the node's upper left one.</summary>
    public IReadOnlyList<SKPoint> Corners { get; }

    public SKColor Color { get; set => Set(ref field, value); } = SKColors.White;
    public SKColor Edge { get; set => Set(ref field, value); }
    public float EdgeWidth { get; set => Set(ref field, value); } = 3;

    public Pattern? Pattern
    {
        get;
        set
        {
            field = value;
            cover = value == null ? null : Cover(value);
            // Patterns are dear to draw.
            Frozen = value == null ? null : EdgeWidth;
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
        if (cover != null) canvas.DrawPath(outline, cover);
        if (Edge.Alpha > 0) canvas.DrawPath(outline, Ink.Stroke(Edge, EdgeWidth));
    }

    static SKPaint Cover(Pattern pattern)
    {
        var artwork = Art.Get(pattern.Picture);
        var scale = pattern.Width / artwork.Box.Width;
        return new SKPaint
        {
            IsAntialias = true,
            Shader = artwork.Picture.ToShader(SKShaderTileMode.Repeat, SKShaderTileMode.Repeat, SKFilterMode.Linear,
                SKMatrix.CreateScale(scale, scale), artwork.Box),
            ColorFilter = pattern.Color is { } color ? SKColorFilter.CreateBlendMode(color, SKBlendMode.SrcIn) : null,
        };
    }
}
