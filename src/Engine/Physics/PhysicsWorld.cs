using nkast.Aether.Physics2D.Common;
using nkast.Aether.Physics2D.Dynamics;

namespace LanternStreet.Engine.Physics;

/// <summary>
/// A place where things fall, roll and hit each other. It moves the nodes that have a body, in steps of its own,
/// so that a slow machine plays the same game as a fast one.
/// </summary>
public sealed partial class PhysicsWorld : Node
{
    const int StepsASecond = 120;
    const float Step = 1f / StepsASecond;

    readonly World solver;
    readonly List<PhysicsBody> bodies = [];
    readonly Queue<(PhysicsBody To, PhysicsBody About, Func<PhysicsBody, Action<PhysicsBody>?> Call)> news = [];
    double time;

    public IReadOnlyList<PhysicsBody> Bodies => bodies;

    /// <summary>Called before every step with its length, for rules that push a little each time.</summary>
    public Action<float>? Stepping { get; set; }

    /// <summary>By how much the speed of what falls grows each second.</summary>
    public float Gravity => solver.Gravity.Y.ToUnits();

    /// <param name="gravity">None for a table seen from above.</param>
    public PhysicsWorld(float gravity = 1800) => solver = new World(new Vector2(0, gravity.ToMeters()));

    /// <summary>Gives a node a body, in its own shape unless another is given, and takes it in if it has no parent yet.</summary>
    public PhysicsBody Embody(Node node, Form? form = null, BodyKind kind = BodyKind.Free)
    {
        if (node.Parent == null) Add(node);
        var body = new PhysicsBody(this, solver, node, form ?? Form.Of(node), kind);
        bodies.Add(body);
        return body;
    }

    protected override void Update(float seconds)
    {
        time += seconds;
        var steps = (int)(time * StepsASecond + 1e-3);
        time -= steps * (double)Step;
        for (; steps > 0; steps--)
        {
            foreach (var body in bodies.ToArray())
                if (!body.Node.IsBelow(this)) Forget(body);
            Stepping?.Invoke(Step);
            foreach (var body in bodies)
            {
                body.Follow(steps * Step);
                body.Accelerate();
            }
            solver.Step(Step);
            foreach (var body in bodies) body.Lead();
            TellNews();
        }
    }

    internal void Forget(PhysicsBody body)
    {
        if (bodies.Remove(body)) body.Leave();
    }

    /// <summary>What happens during a step is told after it: the solver allows no changes until then.</summary>
    internal void Tell(PhysicsBody to, PhysicsBody about, Func<PhysicsBody, Action<PhysicsBody>?> call) =>
        news.Enqueue((to, about, call));

    /// <summary>Where a node's pivot is in this world, and how far the node is turned.</summary>
    internal (SKPoint Place, float Turn) PlaceOf(Node node)
    {
        var pivot = new SKPoint(node.Pivot.X * node.Width, node.Pivot.Y * node.Height);
        if (node.Parent == this) return (new SKPoint(node.X + pivot.X, node.Y + pivot.Y), node.Turn);
        var matrix = node.Matrix;
        for (var above = node.Parent; above != null && above != this; above = above.Parent)
            matrix = above.Matrix.PreConcat(matrix);
        return (matrix.MapPoint(pivot), float.RadiansToDegrees(MathF.Atan2(matrix.SkewY, matrix.ScaleX)));
    }

    void TellNews()
    {
        while (news.TryDequeue(out var item))
            if (bodies.Contains(item.To)) item.Call(item.To)?.Invoke(item.About);
    }
}
