using System.Collections;

namespace LanternStreet.Engine.Scene;

/// <summary>Anything on the stage: it has a place, a look, children, and motions that end with it.</summary>
/// <remarks>A hidden node still lives: its motions go on. Remove it to end them, or set <see cref="Speed"/> to 0.</remarks>
public partial class Node : IEnumerable<Node>
{
    readonly List<Node> children = [];
    Node[]? snapshot;
    Stage? stage;

    public string? Name { get; set; }
    public Node? Parent { get; private set; }
    public IReadOnlyList<Node> Children => children;

    public float X { get; set => Place(ref field, value); }
    public float Y { get; set => Place(ref field, value); }
    public float Width { get; set => Set(ref field, value); }
    public float Height { get; set => Set(ref field, value); }

    /// <summary>Degrees, clockwise, around the pivot.</summary>
    public float Turn { get; set => Place(ref field, value); }
    public float ScaleX { get; set => Place(ref field, value); } = 1;
    public float ScaleY { get; set => Place(ref field, value); } = 1;
    public float Opacity { get; set => Place(ref field, value); } = 1;
    public bool Visible
    {
        get;
        set
        {
            if (field == value) return;
            Place(ref field, value);
            OnVisible();
        }
    } = true;

    /// <summary>Cuts off what children draw outside of this node.</summary>
    public bool Clips { get; set => Set(ref field, value); }

    /// <summary>How round the corners are where it <see cref="Clips"/>.</summary>
    public float ClipRadius { get; set => Set(ref field, value); }

    /// <summary>The point that turning and scaling keep in place, as a share of the size: at first the middle.</summary>
    public SKPoint Pivot { get; set => Place(ref field, value); } = new(.5f, .5f);

    /// <summary>How fast time passes for this node and all below it.</summary>
    public float Speed { get; set; } = 1;

    public float Scale
    {
        get => ScaleX;
        set => ScaleX = ScaleY = value;
    }

    public Stage Stage => stage ?? throw new InvalidOperationException($"{this} is not on a stage yet");
    public bool OnStage => stage != null;

    /// <summary>
    /// Adds a child on top of the others. One that comes from another place on the same stage goes on with what it was doing.
    /// Nothing is added for a null, so that a tree may say <c>rich ? new Badge() : null</c>.
    /// </summary>
    public virtual void Add(Node? child)
    {
        if (child == null) return;
        var moves = stage != null && child.stage == stage;
        if (moves) child.Parent?.LetGo(child).ChildrenChanged();
        else child.Remove();
        child.Parent = this;
        children.Add(child);
        ChildrenChanged();
        if (moves) child.Moved();
        else if (stage != null) child.Enter(stage);
    }

    /// <summary>Adds a child and hands it back, to keep it in a variable.</summary>
    public T Put<T>(T child) where T : Node
    {
        Add(child);
        return child;
    }

    /// <summary>Takes the node off the stage. Its motions and routines end without their callbacks.</summary>
    public void Remove()
    {
        if (Parent == null) return;
        var parent = Parent.LetGo(this);
        if (stage != null) Leave();
        parent.ChildrenChanged();
    }

    /// <summary>Removes all that was added.</summary>
    public virtual void Clear()
    {
        foreach (var child in Snapshot()) child.Remove();
    }

    /// <summary>Draws the node above its brothers and sisters.</summary>
    public void BringToFront()
    {
        if (Parent == null || Parent.children[^1] == this) return;
        Parent.children.Remove(this);
        Parent.children.Add(this);
        Parent.ChildrenChanged();
    }

    /// <summary>Called once the node has a stage: the place to start motions.</summary>
    protected virtual void Entered() { }

    /// <summary>Called when the node has found another parent on the same stage.</summary>
    protected virtual void Moved() { }

    /// <summary>Called when the node has left its stage: the place to let go of what it holds.</summary>
    protected virtual void Gone() { }

    /// <summary>Called when the node was shown or hidden.</summary>
    protected virtual void OnVisible() { }

    /// <summary>Called when the player chose another language: whoever was given texts is given others.</summary>
    protected internal virtual void OnLanguage() { }

    /// <summary>Called when a child came, went or changed its order.</summary>
    protected virtual void ChildrenChanged()
    {
        snapshot = null;
        Redraw();
    }

    public bool IsBelow(Node above)
    {
        for (var node = this; node != null; node = node.Parent)
            if (node == above) return true;
        return false;
    }

    /// <summary>This node and all below it, parents first.</summary>
    public IEnumerable<Node> Tree()
    {
        yield return this;
        foreach (var child in Snapshot())
            foreach (var node in child.Tree())
                yield return node;
    }

    public Node? Find(string name) => Tree().FirstOrDefault(node => node.Name == name);

    public override string ToString() => Name == null ? GetType().Name : $"{GetType().Name} '{Name}'";

    public IEnumerator<Node> GetEnumerator() => ((IEnumerable<Node>)Snapshot()).GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    internal void Enter(Stage on)
    {
        stage = on;
        Entered();
        foreach (var child in Snapshot())
            if (OnStage && child.stage == null) child.Enter(on);
    }

    Node LetGo(Node child)
    {
        children.Remove(child);
        snapshot = null;
        child.Parent = null;
        return this;
    }

    void Leave()
    {
        foreach (var child in Snapshot()) child.Leave();
        stage!.Forget(this);
        EndMotions();
        Thaw();
        stage = null;
        Gone();
    }

    /// <summary>The children as they are now, safe to walk while handlers add and remove some.</summary>
    Node[] Snapshot() => snapshot ??= [.. children];

    /// <summary>Changes how the node stands in its parent: what it looks like itself stays the same.</summary>
    void Place<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        if (Parent != null) Parent.Redraw();
        else stage?.Changed();
    }

    /// <summary>Changes a property that shows, and has the picture drawn again.</summary>
    protected void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        Redraw();
    }
}
