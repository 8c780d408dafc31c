namespace LanternStreet.Engine.Physics;

/// <summary>Makes a body run and jump in a side view.</summary>
public sealed class PlatformerController
{
    // The rate per second at which the horizontal velocity approaches the target speed.
    const float GripOnGround = 10;
    const float GripInAir = 5;

    const float GroundProbeHeight = 4;

    readonly PhysicsWorld world;
    readonly PhysicsBody body;
    readonly int groundLayers;

    /// <summary>The horizontal speed to reach. Negative is to the left.</summary>
    public float TargetSpeed { get; set; }

    public bool OnGround { get; private set; }
    public Action? Landed { get; set; }

    /// <param name="world">The world that the body is in.</param>
    /// <param name="body">The body to control.</param>
    /// <param name="groundLayers">The layers that count as ground.</param>
    public PlatformerController(PhysicsWorld world, PhysicsBody body, int groundLayers = PhysicsBody.AllLayers)
    {
        this.world = world;
        this.body = body;
        this.groundLayers = groundLayers;
        body.FixedRotation = true;
        // With friction, the body would stick to walls that it runs against.
        body.Friction = 0;
        body.Bounce = 0;
        world.BeforeStep += Step;
    }

    /// <summary>Jumps to the given height. Returns false if the body is not on the ground.</summary>
    public bool Jump(float height)
    {
        if (!OnGround) return false;
        OnGround = false;
        body.Velocity = new SKPoint(body.Velocity.X, -MathF.Sqrt(2 * world.Gravity * height));
        return true;
    }

    void Step(float seconds)
    {
        var grip = Math.Min(1, (OnGround ? GripOnGround : GripInAir) * seconds);
        body.Velocity = new SKPoint(float.Lerp(body.Velocity.X, TargetSpeed, grip), body.Velocity.Y);

        var wasOnGround = OnGround;
        OnGround = body.Velocity.Y > -1 && ProbeGround();
        if (OnGround && !wasOnGround) Landed?.Invoke();
    }

    bool ProbeGround()
    {
        var node = body.Node;
        var top = node.Y + node.Height - GroundProbeHeight / 2;
        var probe = SKRect.Create(node.X + node.Width * .2f, top, node.Width * .6f, GroundProbeHeight);
        return world.BodiesInRect(probe, groundLayers).Any(other => other != body && !other.IsSensor);
    }
}
