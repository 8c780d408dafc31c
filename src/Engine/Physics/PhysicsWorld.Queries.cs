using nkast.Aether.Physics2D.Collision;
using nkast.Aether.Physics2D.Collision.Shapes;
using nkast.Aether.Physics2D.Common;
using nkast.Aether.Physics2D.Dynamics;

namespace LanternStreet.Engine.Physics;

/// <summary>The first body that a ray hits, and the point of the hit.</summary>
public readonly record struct RayHit(PhysicsBody Body, SKPoint Point);

// Spatial queries. Each takes a mask of the layers to search.
public sealed partial class PhysicsWorld
{
    public PhysicsBody? BodyAt(SKPoint point, int layers = PhysicsBody.AllLayers) =>
        BodiesInCircle(point, .5f, layers).FirstOrDefault();

    public IReadOnlyList<PhysicsBody> BodiesInCircle(SKPoint center, float radius, int layers = PhysicsBody.AllLayers) =>
        FindOverlapping(Collider.Circle(radius), center, radius, radius, layers);

    public IReadOnlyList<PhysicsBody> BodiesInRect(SKRect rect, int layers = PhysicsBody.AllLayers)
    {
        var center = new SKPoint(rect.MidX, rect.MidY);
        return FindOverlapping(Collider.Box(rect.Width, rect.Height), center, rect.Width / 2, rect.Height / 2, layers);
    }

    /// <summary>Returns the first hit on the line between two points. Bodies that contain the start point are ignored.</summary>
    public RayHit? RayCast(SKPoint from, SKPoint to, int layers = PhysicsBody.AllLayers)
    {
        if (from == to) return null;
        RayHit? nearest = null;
        solver.RayCast((fixture, point, _, fraction) =>
        {
            if (!IsOnLayers(fixture, layers)) return -1;
            nearest = new RayHit((PhysicsBody)fixture.Body.Tag, point.ToUnits());
            // Returning the fraction shortens the ray, so that only nearer hits follow.
            return fraction;
        }, from.ToMeters(), to.ToMeters());
        return nearest;
    }

    List<PhysicsBody> FindOverlapping(Collider collider, SKPoint center, float halfWidth, float halfHeight, int layers)
    {
        var found = new List<PhysicsBody>();
        var shapes = collider.CreateShapes(Vector2.Zero).ToList();
        var queryTransform = new Transform(center.ToMeters(), 0);
        var extents = new Vector2(halfWidth.ToMeters(), halfHeight.ToMeters());
        solver.QueryAABB(fixture =>
        {
            if (!IsOnLayers(fixture, layers) || fixture.Body.Tag is not PhysicsBody body || found.Contains(body)) return true;
            if (Overlaps(fixture, shapes, queryTransform)) found.Add(body);
            return true;
        }, new AABB(queryTransform.p - extents, queryTransform.p + extents));
        return found;
    }

    static bool Overlaps(Fixture fixture, List<Shape> shapes, Transform queryTransform)
    {
        var bodyTransform = fixture.Body.GetTransform();
        for (var child = 0; child < fixture.Shape.ChildCount; child++)
            foreach (var shape in shapes)
                if (Collision.TestOverlap(fixture.Shape, child, shape, 0, ref bodyTransform, ref queryTransform)) return true;
        return false;
    }

    static bool IsOnLayers(Fixture fixture, int layers) => ((int)fixture.CollisionCategories & layers) != 0;
}
