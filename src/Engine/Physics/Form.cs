using nkast.Aether.Physics2D.Collision.Shapes;
using nkast.Aether.Physics2D.Common;
using nkast.Aether.Physics2D.Common.Decomposition;

namespace LanternStreet.Engine.Physics;

/// <summary>The outline with which a body touches others, given around the middle of its node.</summary>
public sealed class Form
{
    const float Density = 1;

    readonly Func<Vector2, IEnumerable<Shape>> shapes;

    Form(Func<Vector2, IEnumerable<Shape>> shapes) => this.shapes = shapes;

    public static Form Circle(float radius) => new(middle => [new CircleShape(radius.ToMeters(), Density) { Position = middle }]);

    public static Form Box(float width, float height) => Polygon(
        [new(-width / 2, -height / 2), new(width / 2, -height / 2), new(width / 2, height / 2), new(-width / 2, height / 2)]);

    /// <summary>Any outline that does not cross itself; it may have bays.</summary>
    public static Form Polygon(params SKPoint[] corners) => new(middle =>
        Triangulate.ConvexPartition(Outline(corners, middle), TriangulationAlgorithm.Earclip)
            .Select(part => new PolygonShape(part, Density)));

    /// <summary>What the node itself looks like: its corners if it has some, else its box.</summary>
    public static Form Of(Node node) => node is Scene.Polygon polygon
        ? Polygon([.. polygon.Corners.Select(corner => corner - new SKSize(node.Width / 2, node.Height / 2))])
        : Box(node.Width, node.Height);

    /// <summary>A closed wall with nothing inside: a drum, a room.</summary>
    public static Form Wall(params SKPoint[] corners) =>
        new(middle => [new ChainShape(Outline(corners, middle), createLoop: true)]);

    /// <summary>The shapes with the form's middle at a point given in metres.</summary>
    internal IEnumerable<Shape> Around(Vector2 middle) => shapes(middle);

    static Vertices Outline(SKPoint[] corners, Vector2 middle)
    {
        var outline = new Vertices(corners.Select(corner => corner.ToMeters() + middle));
        outline.ForceCounterClockWise();
        return outline;
    }
}
