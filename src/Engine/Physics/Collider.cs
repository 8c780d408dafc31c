using nkast.Aether.Physics2D.Collision.Shapes;
using nkast.Aether.Physics2D.Common;
using nkast.Aether.Physics2D.Common.Decomposition;

namespace LanternStreet.Engine.Physics;

/// <summary>The collision shape of a body, relative to the center of its node.</summary>
public sealed class Collider
{
    const float Density = 1;

    readonly Func<Vector2, IEnumerable<Shape>> createShapes;

    Collider(Func<Vector2, IEnumerable<Shape>> createShapes) => this.createShapes = createShapes;

    public static Collider Circle(float radius) =>
        new(center => [new CircleShape(radius.ToMeters(), Density) { Position = center }]);

    public static Collider Box(float width, float height) => Polygon(
        [new(-width / 2, -height / 2), new(width / 2, -height / 2), new(width / 2, height / 2), new(-width / 2, height / 2)]);

    /// <summary>A polygon that may be concave but must not intersect itself.</summary>
    public static Collider Polygon(params SKPoint[] corners) => new(center =>
        Triangulate.ConvexPartition(ToVertices(corners, center), TriangulationAlgorithm.Earclip)
            .Select(part => new PolygonShape(part, Density)));

    /// <summary>The node's own shape: its corners if it is a polygon, else its rectangle.</summary>
    public static Collider FromNode(Node node)
    {
        if (node is not Scene.Polygon polygon) return Box(node.Width, node.Height);
        var halfSize = new SKSize(node.Width / 2, node.Height / 2);
        return Polygon([.. polygon.Corners.Select(corner => corner - halfSize)]);
    }

    /// <summary>A hollow, closed outline that can contain other bodies.</summary>
    public static Collider Hollow(params SKPoint[] corners) =>
        new(center => [new ChainShape(ToVertices(corners, center), createLoop: true)]);

    /// <summary>Creates the solver's shapes, centered on a point given in meters.</summary>
    internal IEnumerable<Shape> CreateShapes(Vector2 center) => createShapes(center);

    static Vertices ToVertices(SKPoint[] corners, Vector2 center)
    {
        var outline = new Vertices(corners.Select(corner => corner.ToMeters() + center));
        outline.ForceCounterClockWise();
        return outline;
    }
}
