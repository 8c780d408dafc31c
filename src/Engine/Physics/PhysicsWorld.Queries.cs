using nkast.Aether.Physics2D.Collision;
using nkast.Aether.Physics2D.Collision.Shapes;
using nkast.Aether.Physics2D.Common;
using nkast.Aether.Physics2D.Dynamics;

namespace LanternStreet.Engine.Physics;

/// <summary>What a straight look meets first, and where.</summary>
public readonly record struct Sight(PhysicsBody Body, SKPoint At);

/// <summary>Questions about what is where. Each can be limited to some layers.</summary>
public sealed partial class PhysicsWorld
{
    public PhysicsBody? At(SKPoint point, int layers = PhysicsBody.Everything) => Around(point, .5f, layers).FirstOrDefault();

    public IReadOnlyList<PhysicsBody> Around(SKPoint middle, float radius, int layers = PhysicsBody.Everything) =>
        Touching(Form.Circle(radius), middle, radius, radius, layers);

    public IReadOnlyList<PhysicsBody> In(SKRect box, int layers = PhysicsBody.Everything) =>
        Touching(Form.Box(box.Width, box.Height), new SKPoint(box.MidX, box.MidY), box.Width / 2, box.Height / 2, layers);

    /// <summary>Looks from one point to another; bodies around the first point are not seen.</summary>
    public Sight? Look(SKPoint from, SKPoint to, int layers = PhysicsBody.Everything)
    {
        if (from == to) return null;
        Sight? nearest = null;
        solver.RayCast((fixture, point, _, fraction) =>
        {
            if (!IsOn(fixture, layers)) return -1;
            nearest = new Sight((PhysicsBody)fixture.Body.Tag, point.ToUnits());
            // Nothing further away interests from here on.
            return fraction;
        }, from.ToMeters(), to.ToMeters());
        return nearest;
    }

    List<PhysicsBody> Touching(Form form, SKPoint middle, float halfWidth, float halfHeight, int layers)
    {
        var found = new List<PhysicsBody>();
        var shapes = form.Around(Vector2.Zero).ToList();
        var here = new Transform(middle.ToMeters(), 0);
        var reach = new Vector2(halfWidth.ToMeters(), halfHeight.ToMeters());
        solver.QueryAABB(fixture =>
        {
            if (!IsOn(fixture, layers) || fixture.Body.Tag is not PhysicsBody body || found.Contains(body)) return true;
            if (Overlap(fixture, shapes, here)) found.Add(body);
            return true;
        }, new AABB(here.p - reach, here.p + reach));
        return found;
    }

    static bool Overlap(Fixture fixture, List<Shape> shapes, Transform here)
    {
        var there = fixture.Body.GetTransform();
        for (var part = 0; part < fixture.Shape.ChildCount; part++)
            foreach (var shape in shapes)
                if (Collision.TestOverlap(fixture.Shape, part, shape, 0, ref there, ref here)) return true;
        return false;
    }

    static bool IsOn(Fixture fixture, int layers) => ((int)fixture.CollisionCategories & layers) != 0;
}
