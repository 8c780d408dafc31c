using nkast.Aether.Physics2D.Common;
using nkast.Aether.Physics2D.Dynamics;

namespace LanternStreet.Engine.Physics;

/// <summary>
/// A 2D rigid-body simulation that moves the nodes that have a body. It uses a fixed time step, so that the result does not
/// depend on the frame rate.
/// </summary>
public sealed partial class PhysicsWorld : Node
{
    const int StepsPerSecond = 120;
    const float StepSeconds = 1f / StepsPerSecond;

    readonly record struct ContactEvent(
        PhysicsBody Receiver, PhysicsBody Other, Func<PhysicsBody, Action<PhysicsBody>?> Callback);

    readonly World solver;
    readonly List<PhysicsBody> bodies = [];
    readonly Queue<ContactEvent> pendingContacts = [];
    double unsimulatedSeconds;

    public IReadOnlyList<PhysicsBody> Bodies => bodies;

    /// <summary>Called before every fixed step with its duration in seconds.</summary>
    public Action<float>? BeforeStep { get; set; }

    /// <summary>The downward acceleration in units per second squared.</summary>
    public float Gravity => solver.Gravity.Y.ToUnits();

    /// <param name="gravity">Use 0 for a top-down view.</param>
    public PhysicsWorld(float gravity = 1800) => solver = new World(new Vector2(0, gravity.ToMeters()));

    /// <summary>
    /// Creates a body for a node, by default in the node's own shape. A node without a parent is added to the world.
    /// </summary>
    public PhysicsBody AddBody(Node node, Collider? collider = null, BodyKind kind = BodyKind.Dynamic)
    {
        if (node.Parent == null) Add(node);
        var body = new PhysicsBody(this, solver, node, collider ?? Collider.FromNode(node), kind);
        bodies.Add(body);
        return body;
    }

    protected override void Update(float seconds)
    {
        unsimulatedSeconds += seconds;
        var steps = (int)(unsimulatedSeconds * StepsPerSecond + 1e-3);
        unsimulatedSeconds -= steps * (double)StepSeconds;
        for (; steps > 0; steps--)
        {
            foreach (var body in bodies.ToArray())
                if (!body.Node.IsInSubtreeOf(this)) RemoveBody(body);
            BeforeStep?.Invoke(StepSeconds);
            foreach (var body in bodies)
            {
                body.SyncFromNode(steps * StepSeconds);
                body.Accelerate();
            }
            solver.Step(StepSeconds);
            foreach (var body in bodies) body.SyncToNode();
            DispatchContacts();
        }
    }

    internal void RemoveBody(PhysicsBody body)
    {
        if (bodies.Remove(body)) body.RemoveFromSolver();
    }

    /// <summary>Queues a contact callback until the step has ended, because the solver allows no changes during a step.</summary>
    internal void QueueContact(PhysicsBody receiver, PhysicsBody other, Func<PhysicsBody, Action<PhysicsBody>?> callback) =>
        pendingContacts.Enqueue(new ContactEvent(receiver, other, callback));

    /// <summary>The position of a node's pivot and the node's rotation, in this world's coordinates.</summary>
    internal (SKPoint Position, float Rotation) PoseOf(Node node)
    {
        var pivot = new SKPoint(node.Pivot.X * node.Width, node.Pivot.Y * node.Height);
        if (node.Parent == this) return (new SKPoint(node.X + pivot.X, node.Y + pivot.Y), node.Rotation);
        var matrix = node.Matrix;
        for (var ancestor = node.Parent; ancestor != null && ancestor != this; ancestor = ancestor.Parent)
            matrix = ancestor.Matrix.PreConcat(matrix);
        var rotation = float.RadiansToDegrees(MathF.Atan2(matrix.SkewY, matrix.ScaleX));
        return (matrix.MapPoint(pivot), rotation);
    }

    void DispatchContacts()
    {
        while (pendingContacts.TryDequeue(out var contact))
            if (bodies.Contains(contact.Receiver)) contact.Callback(contact.Receiver)?.Invoke(contact.Other);
    }
}
