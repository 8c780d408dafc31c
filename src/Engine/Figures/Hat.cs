namespace LanternStreet.Engine.Figures;

/// <summary>
/// Hats fit every hairstyle because hair gives way. The layer `under` of a hat is the room that it leaves: what is
/// outside of it, a quiff or a bun, is under the hat.
/// </summary>
static class Hat
{
    public const string Room = "under";

    public static FigurePart Press(FigurePart hair, FigurePart hat)
    {
        var room = hat[Room][0].Path;
        return hair.With(shape => shape.Stroke > 0 ? Line(shape, room) : Cut(shape, room));
    }

    static Shape? Cut(Shape shape, SKPath room)
    {
        var path = shape.Path.Op(room, SKPathOp.Intersect);
        if (path == null || path.IsEmpty) return null;
        _ = path.Bounds;
        return shape with { Path = path };
    }

    static Shape? Line(Shape line, SKPath room)
    {
        var bounds = line.Path.Bounds;
        return room.Contains(bounds.MidX, bounds.Top) && room.Contains(bounds.MidX, bounds.Bottom) ? line : null;
    }
}
