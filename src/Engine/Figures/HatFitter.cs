namespace LanternStreet.Engine.Figures;

/// <summary>
/// Clips a hairstyle so that it fits under a hat. The hat's layer "under" is the area in which hair stays visible.
/// </summary>
static class HatFitter
{
    public const string VisibleHairLayer = "under";

    public static FigurePart ClipHair(FigurePart hair, FigurePart hat)
    {
        var visibleArea = hat[VisibleHairLayer][0].Path;
        return hair.MapShapes(shape =>
            shape.StrokeWidth > 0 ? KeepLineIfInside(shape, visibleArea) : ClipFill(shape, visibleArea));
    }

    static PartShape? ClipFill(PartShape shape, SKPath visibleArea)
    {
        var path = shape.Path.Op(visibleArea, SKPathOp.Intersect);
        if (path == null || path.IsEmpty) return null;
        _ = path.Bounds; // Skia caches the bounds on first use. Do that before threads share the path.
        return shape with { Path = path };
    }

    static PartShape? KeepLineIfInside(PartShape line, SKPath visibleArea)
    {
        var bounds = line.Path.Bounds;
        return visibleArea.Contains(bounds.MidX, bounds.Top) && visibleArea.Contains(bounds.MidX, bounds.Bottom) ? line : null;
    }
}
