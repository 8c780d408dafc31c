namespace LanternStreet.Engine.Physics;

/// <summary>Lets a body run and jump in a world seen from the side.</summary>
public sealed class Runner
{
    const float GripOnGround = 10;
    const float GripInAir = 5;
    const float Sole = 4;

    readonly PhysicsWorld world;
    readonly PhysicsBody body;
    readonly int ground;

    /// <summary>The speed it tries to reach: to the left below zero.</summary>
    public float Pace { get; set; }

    public bool OnGround { get; private set; }
    public Action? Landed { get; set; }

    /// <param name="world">Where it runs.</param>
    /// <param name="body">Who runs.</param>
    /// <param name="ground">The layers that carry it.</param>
    public Runner(PhysicsWorld world, PhysicsBody body, int ground = PhysicsBody.Everything)
    {
        this.world = world;
        this.body = body;
        this.ground = ground;
        body.Upright = true;
        // It would hang on walls that it runs against.
        body.Friction = 0;
        body.Bounce = 0;
        world.Stepping += Step;
    }

    /// <summary>Jumps to a height above the ground, if it stands on some.</summary>
    public bool Jump(float height)
    {
        if (!OnGround) return false;
        OnGround = false;
        body.Speed = new SKPoint(body.Speed.X, -MathF.Sqrt(2 * world.Gravity * height));
        return true;
    }

    void Step(float seconds)
    {
        var grip = Math.Min(1, (OnGround ? GripOnGround : GripInAir) * seconds);
        body.Speed = new SKPoint(float.Lerp(body.Speed.X, Pace, grip), body.Speed.Y);

        var stood = OnGround;
        OnGround = body.Speed.Y > -1 && StandsOnSomething();
        if (OnGround && !stood) Landed?.Invoke();
    }

    bool StandsOnSomething()
    {
        var node = body.Node;
        var feet = SKRect.Create(node.X + node.Width * .2f, node.Y + node.Height - Sole / 2, node.Width * .6f, Sole);
        return world.In(feet, ground).Any(below => below != body && !below.Airy);
    }
}
