using nkast.Aether.Physics2D.Common;
using nkast.Aether.Physics2D.Dynamics;
using nkast.Aether.Physics2D.Dynamics.Joints;

namespace LanternStreet.Engine.Physics;

/// <summary>What decides where a body is.</summary>
public enum BodyKind
{
    /// <summary>Weight, pushes and hits. Its node must be a child of the physics world.</summary>
    Free,

    /// <summary>Its node, at rest or wherever that is moved to: a wall, a lift, a boxing glove.</summary>
    Held,
}

/// <summary>What can be touched of a node. Speeds are in units and degrees a second, down and clockwise.</summary>
public sealed class PhysicsBody
{
    /// <summary>All layers.</summary>
    public const int Everything = int.MaxValue;

    /// <summary>A node that moves further than this at once, in metres, was put elsewhere and pushes nobody on its way.</summary>
    const float Leap = 2;

    readonly PhysicsWorld world;
    readonly nkast.Aether.Physics2D.Dynamics.Body inner;
    readonly Dictionary<PhysicsBody, int> touching = [];
    (SKPoint Place, float Turn) known;

    public Node Node { get; }

    /// <summary>Called when it begins to touch another, and when they part. Anything may be changed or removed then.</summary>
    public Action<PhysicsBody>? Touched { get; set; }
    public Action<PhysicsBody>? Parted { get; set; }

    /// <summary>What it touches now.</summary>
    public IReadOnlyCollection<PhysicsBody> Touching => touching.Keys;

    public BodyKind Kind { get; set => Refresh(ref field, value); }

    /// <summary>Notices others, but nobody bumps into it: a goal, a gap between two pipes.</summary>
    public bool Airy { get; set => Refresh(ref field, value); }

    /// <summary>The layers it is on, one bit each, and those that it can touch.</summary>
    public int Layers { get; set => Refresh(ref field, value); } = 1;
    public int Meets { get; set => Refresh(ref field, value); } = Everything;

    /// <summary>From 0, it stays down, to 1, it jumps back as high as it fell. Of two that meet the livelier decides.</summary>
    public float Bounce { get; set => Refresh(ref field, value); }
    public float Friction { get; set => Refresh(ref field, value); } = .4f;

    /// <summary>Never turns, whatever hits it.</summary>
    public bool Upright { get; set => Refresh(ref field, value); }

    /// <summary>Does not fall.</summary>
    public bool Floats { get; set => Refresh(ref field, value); }

    public SKPoint Speed
    {
        get => inner.LinearVelocity.ToUnits();
        set => inner.LinearVelocity = value.ToMeters();
    }

    public float Spin
    {
        get => float.RadiansToDegrees(inner.AngularVelocity);
        set => inner.AngularVelocity = float.DegreesToRadians(value);
    }

    /// <summary>By how much its speed grows each second, for as long as this is set.</summary>
    public SKPoint Push { get; set; }

    /// <summary>By how much its spin grows each second, for as long as this is set.</summary>
    public float Twist { get; set; }

    internal PhysicsBody(PhysicsWorld world, World solver, Node node, Form form, BodyKind kind)
    {
        this.world = world;
        Node = node;
        inner = solver.CreateBody();
        inner.Tag = this;
        // A node turns around its pivot, and so does its body.
        var middle = new SKPoint((.5f - node.Pivot.X) * node.Width, (.5f - node.Pivot.Y) * node.Height);
        foreach (var shape in form.Around(middle.ToMeters())) inner.CreateFixture(shape);
        inner.OnCollision += (_, other, _) => Begin((PhysicsBody)other.Body.Tag);
        inner.OnSeparation += (_, other, _) => End((PhysicsBody)other.Body.Tag);
        Kind = kind;
        PutAt(world.PlaceOf(node));
    }

    /// <summary>Nails the node's pivot to where it is: it can only turn around it.</summary>
    public void Hinge()
    {
        var nail = inner.World.CreateBody(inner.Position);
        JointFactory.CreateRevoluteJoint(inner.World, nail, inner, Vector2.Zero);
    }

    /// <summary>The node stays where it is, and nothing touches it any more.</summary>
    public void Remove() => world.Forget(this);

    /// <summary>Whoever moves the node moves the body: at once, or in the given time if that is how it pushes others.</summary>
    internal void Follow(float seconds)
    {
        var now = world.PlaceOf(Node);
        if (Kind == BodyKind.Free)
        {
            if (now != known) PutAt(now);
            return;
        }
        var way = now.Place.ToMeters() - inner.Position;
        if (way.Length() > Leap)
        {
            PutAt(now);
            way = Vector2.Zero;
        }
        var turn = MathF.IEEERemainder(float.DegreesToRadians(now.Turn) - inner.Rotation, MathF.Tau);
        inner.LinearVelocity = way / seconds;
        inner.AngularVelocity = turn / seconds;
    }

    internal void Accelerate()
    {
        if (Kind != BodyKind.Free) return;
        if (Push != default) inner.ApplyForce(Push.ToMeters() * inner.Mass);
        if (Twist != 0) inner.ApplyTorque(float.DegreesToRadians(Twist) * inner.Inertia);
    }

    /// <summary>The body has moved: it takes its node along.</summary>
    internal void Lead()
    {
        if (Kind != BodyKind.Free) return;
        var place = inner.Position.ToUnits();
        Node.X = place.X - Node.Pivot.X * Node.Width;
        Node.Y = place.Y - Node.Pivot.Y * Node.Height;
        Node.Turn = float.RadiansToDegrees(inner.Rotation);
        known = world.PlaceOf(Node);
    }

    internal void Leave() => inner.World.Remove(inner);

    void PutAt((SKPoint Place, float Turn) place)
    {
        known = place;
        inner.SetTransform(place.Place.ToMeters(), float.DegreesToRadians(place.Turn));
        inner.Awake = true;
    }

    // A body of several shapes begins and ends as often as they do, but touches once.
    bool Begin(PhysicsBody? other)
    {
        if (other == null) return true;
        touching[other] = touching.GetValueOrDefault(other) + 1;
        if (touching[other] == 1) world.Tell(this, other, body => body.Touched);
        return true;
    }

    void End(PhysicsBody? other)
    {
        if (other == null || !touching.TryGetValue(other, out var times)) return;
        if (times > 1)
        {
            touching[other] = times - 1;
            return;
        }
        touching.Remove(other);
        world.Tell(this, other, body => body.Parted);
    }

    void Refresh<T>(ref T field, T value)
    {
        field = value;
        Refresh();
    }

    void Refresh()
    {
        // The solver sees no touch between two bodies that cannot be pushed.
        inner.BodyType = Kind == BodyKind.Free || Airy ? BodyType.Dynamic : BodyType.Kinematic;
        inner.IgnoreGravity = Floats || Kind == BodyKind.Held;
        inner.FixedRotation = Upright && Kind == BodyKind.Free;
        foreach (var part in inner.FixtureList)
        {
            part.IsSensor = Airy;
            part.Restitution = Bounce;
            part.Friction = Friction;
            part.CollisionCategories = (Category)Layers;
            part.CollidesWith = (Category)Meets;
        }
    }
}
