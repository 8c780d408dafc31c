using nkast.Aether.Physics2D.Common;
using nkast.Aether.Physics2D.Dynamics;
using nkast.Aether.Physics2D.Dynamics.Joints;

namespace LanternStreet.Engine.Physics;

/// <summary>What controls a body's position.</summary>
public enum BodyKind
{
    /// <summary>Gravity, forces and collisions move the body. Its node must be a direct child of the physics world.</summary>
    Dynamic,

    /// <summary>The body follows its node. Use it for walls, lifts and other animated objects.</summary>
    Kinematic,
}

/// <summary>
/// The rigid body of a node. Velocities are in units or degrees per second; positive is right, down and clockwise.
/// </summary>
public sealed class PhysicsBody
{
    /// <summary>A mask that includes all layers.</summary>
    public const int AllLayers = int.MaxValue;

    /// <summary>A node that is farther than this from its body, in meters, is teleported and pushes nothing on the way.</summary>
    const float TeleportDistance = 2;

    readonly PhysicsWorld world;
    readonly nkast.Aether.Physics2D.Dynamics.Body solverBody;
    readonly Dictionary<PhysicsBody, int> contactCounts = [];
    (SKPoint Position, float Rotation) lastPose;

    public Node Node { get; }

    /// <summary>
    /// Called when contact with another body begins. It runs after the step, so it may change or remove bodies.
    /// </summary>
    public Action<PhysicsBody>? ContactBegan { get; set; }

    /// <summary>Called when contact with another body ends.</summary>
    public Action<PhysicsBody>? ContactEnded { get; set; }

    /// <summary>The bodies that it is in contact with.</summary>
    public IReadOnlyCollection<PhysicsBody> Contacts => contactCounts.Keys;

    public BodyKind Kind { get; set => SetAndApply(ref field, value); }

    /// <summary>Whether the body reports contacts without colliding, like a goal area.</summary>
    public bool IsSensor { get; set => SetAndApply(ref field, value); }

    /// <summary>The layers that the body is on, one bit each.</summary>
    public int Layers { get; set => SetAndApply(ref field, value); } = 1;

    /// <summary>The layers that the body collides with.</summary>
    public int CollisionMask { get; set => SetAndApply(ref field, value); } = AllLayers;

    /// <summary>
    /// The restitution, from 0 (no bounce) to 1 (no energy lost). A collision uses the higher of the two values.
    /// </summary>
    public float Bounce { get; set => SetAndApply(ref field, value); }
    public float Friction { get; set => SetAndApply(ref field, value); } = .4f;

    /// <summary>Whether collisions are prevented from rotating the body.</summary>
    public bool FixedRotation { get; set => SetAndApply(ref field, value); }

    public bool IgnoresGravity { get; set => SetAndApply(ref field, value); }

    public SKPoint Velocity
    {
        get => solverBody.LinearVelocity.ToUnits();
        set => solverBody.LinearVelocity = value.ToMeters();
    }

    public float AngularVelocity
    {
        get => float.RadiansToDegrees(solverBody.AngularVelocity);
        set => solverBody.AngularVelocity = float.DegreesToRadians(value);
    }

    /// <summary>A constant acceleration in units per second squared.</summary>
    public SKPoint Acceleration { get; set; }

    /// <summary>A constant angular acceleration in degrees per second squared.</summary>
    public float AngularAcceleration { get; set; }

    internal PhysicsBody(PhysicsWorld world, World solver, Node node, Collider collider, BodyKind kind)
    {
        this.world = world;
        Node = node;
        solverBody = solver.CreateBody();
        solverBody.Tag = this;
        // The body's origin is the node's pivot, so that both rotate around the same point.
        var center = new SKPoint((.5f - node.Pivot.X) * node.Width, (.5f - node.Pivot.Y) * node.Height);
        foreach (var shape in collider.CreateShapes(center.ToMeters())) solverBody.CreateFixture(shape);
        solverBody.OnCollision += (_, other, _) => BeginContact((PhysicsBody)other.Body.Tag);
        solverBody.OnSeparation += (_, other, _) => EndContact((PhysicsBody)other.Body.Tag);
        Kind = kind;
        Teleport(world.PoseOf(node));
    }

    /// <summary>Pins the node's pivot to its current position, so that the body can only rotate around it.</summary>
    public void AddHinge()
    {
        var anchor = solverBody.World.CreateBody(solverBody.Position);
        JointFactory.CreateRevoluteJoint(solverBody.World, anchor, solverBody, Vector2.Zero);
    }

    /// <summary>
    /// Applies movement of the node to the body. A dynamic body is teleported; a kinematic one gets the velocity that takes it
    /// there in the given time, so that it pushes other bodies.
    /// </summary>
    internal void SyncFromNode(float seconds)
    {
        var pose = world.PoseOf(Node);
        if (Kind == BodyKind.Dynamic)
        {
            if (pose != lastPose) Teleport(pose);
            return;
        }
        var offset = pose.Position.ToMeters() - solverBody.Position;
        if (offset.Length() > TeleportDistance)
        {
            Teleport(pose);
            offset = Vector2.Zero;
        }
        var angle = MathF.IEEERemainder(float.DegreesToRadians(pose.Rotation) - solverBody.Rotation, MathF.Tau);
        solverBody.LinearVelocity = offset / seconds;
        solverBody.AngularVelocity = angle / seconds;
    }

    internal void Accelerate()
    {
        if (Kind != BodyKind.Dynamic) return;
        if (Acceleration != default) solverBody.ApplyForce(Acceleration.ToMeters() * solverBody.Mass);
        if (AngularAcceleration != 0) solverBody.ApplyTorque(float.DegreesToRadians(AngularAcceleration) * solverBody.Inertia);
    }

    /// <summary>Copies a dynamic body's position and rotation to its node.</summary>
    internal void SyncToNode()
    {
        if (Kind != BodyKind.Dynamic) return;
        var position = solverBody.Position.ToUnits();
        Node.X = position.X - Node.Pivot.X * Node.Width;
        Node.Y = position.Y - Node.Pivot.Y * Node.Height;
        Node.Rotation = float.RadiansToDegrees(solverBody.Rotation);
        lastPose = world.PoseOf(Node);
    }

    internal void RemoveFromSolver() => solverBody.World.Remove(solverBody);

    void Teleport((SKPoint Position, float Rotation) pose)
    {
        lastPose = pose;
        solverBody.SetTransform(pose.Position.ToMeters(), float.DegreesToRadians(pose.Rotation));
        solverBody.Awake = true;
    }

    // Contacts are counted per pair of shapes, so that a body of several shapes reports only one begin and one end.
    bool BeginContact(PhysicsBody? other)
    {
        if (other == null) return true;
        contactCounts[other] = contactCounts.GetValueOrDefault(other) + 1;
        if (contactCounts[other] == 1) world.QueueContact(this, other, body => body.ContactBegan);
        return true;
    }

    void EndContact(PhysicsBody? other)
    {
        if (other == null || !contactCounts.TryGetValue(other, out var count)) return;
        if (count > 1)
        {
            contactCounts[other] = count - 1;
            return;
        }
        contactCounts.Remove(other);
        world.QueueContact(this, other, body => body.ContactEnded);
    }

    void SetAndApply<T>(ref T field, T value)
    {
        field = value;
        ApplySettings();
    }

    void ApplySettings()
    {
        // The solver reports no contact between two kinematic bodies, so sensors are always dynamic.
        solverBody.BodyType = Kind == BodyKind.Dynamic || IsSensor ? BodyType.Dynamic : BodyType.Kinematic;
        solverBody.IgnoreGravity = IgnoresGravity || Kind == BodyKind.Kinematic;
        solverBody.FixedRotation = FixedRotation && Kind == BodyKind.Dynamic;
        foreach (var fixture in solverBody.FixtureList)
        {
            fixture.IsSensor = IsSensor;
            fixture.Restitution = Bounce;
            fixture.Friction = Friction;
            fixture.CollisionCategories = (Category)Layers;
            fixture.CollidesWith = (Category)CollisionMask;
        }
    }
}
