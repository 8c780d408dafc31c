using System.Collections;

namespace LanternStreet.Engine.Scene;

/// <summary>An element of the scene graph. It has a transform, children, and motions that end when it is removed.</summary>
/// <remarks>A hidden node is still updated. Remove it to end its motions, or set <see cref="TimeScale"/> to 0.</remarks>
public partial class Node : IEnumerable<Node>
{
    readonly List<Node> children = [];
    Node[]? childSnapshot;
    Stage? stage;

    public string? Name { get; set; }
    public Node? Parent { get; private set; }
    public IReadOnlyList<Node> Children => children;

    public float X { get; set => SetPlacement(ref field, value); }
    public float Y { get; set => SetPlacement(ref field, value); }
    public float Width { get; set => SetAndRedraw(ref field, value); }
    public float Height { get; set => SetAndRedraw(ref field, value); }

    /// <summary>The rotation around the pivot, in degrees clockwise.</summary>
    public float Rotation { get; set => SetPlacement(ref field, value); }
    public float ScaleX { get; set => SetPlacement(ref field, value); } = 1;
    public float ScaleY { get; set => SetPlacement(ref field, value); } = 1;
    public float Opacity { get; set => SetPlacement(ref field, value); } = 1;
    public bool Visible
    {
        get;
        set
        {
            if (field == value) return;
            SetPlacement(ref field, value);
            OnVisibilityChanged();
        }
    } = true;

    /// <summary>Whether drawing is clipped to the node's bounds.</summary>
    public bool ClipsChildren { get; set => SetAndRedraw(ref field, value); }

    /// <summary>The corner radius of the clip when <see cref="ClipsChildren"/> is set.</summary>
    public float ClipRadius { get; set => SetAndRedraw(ref field, value); }

    /// <summary>The center of rotation and scaling, as a fraction of the size. The default is the node's center.</summary>
    public SKPoint Pivot { get; set => SetPlacement(ref field, value); } = new(.5f, .5f);

    /// <summary>Multiplies the elapsed time for this node and its descendants. 0 pauses them.</summary>
    public float TimeScale { get; set; } = 1;

    /// <summary>Pauses the node while a popup dims it, so that moving scenery costs no frames then.</summary>
    public bool PausesWhenDimmed { get; set; }

    public float Scale
    {
        get => ScaleX;
        set
        {
            ScaleY = value;
            ScaleX = value;
        }
    }

    public Node() { }

    /// <summary>Creates a node with these bounds in its parent, such as those of a slot in a picture.</summary>
    public Node(SKRect bounds)
    {
        X = bounds.Left;
        Y = bounds.Top;
        Width = bounds.Width;
        Height = bounds.Height;
    }

    public Stage Stage => stage ?? throw new InvalidOperationException($"{this} is not on a stage yet");
    public bool OnStage => stage != null;

    /// <summary>The <see cref="Stage.Time"/> at which the node was added to its stage.</summary>
    internal double StageEntryTime { get; private set; }

    /// <summary>
    /// Adds a child in front of the others. A child that moves within the same stage keeps its motions. Null is ignored, so
    /// that an initializer may contain <c>rich ? new Badge() : null</c>.
    /// </summary>
    public virtual void Add(Node? child)
    {
        if (child == null) return;
        var sameStage = stage != null && child.stage == stage;
        if (sameStage) child.Parent?.DetachChild(child).OnChildrenChanged();
        else child.Remove();
        child.Parent = this;
        children.Add(child);
        OnChildrenChanged();
        if (sameStage) child.OnReparented();
        else if (stage != null) child.EnterStage(stage);
    }

    /// <summary>Adds a child and returns it.</summary>
    public T AddChild<T>(T child) where T : Node
    {
        Add(child);
        return child;
    }

    /// <summary>Removes the node from its parent. Its motions end without calling their completion callbacks.</summary>
    public void Remove()
    {
        if (Parent == null) return;
        var parent = Parent.DetachChild(this);
        if (stage != null) ExitStage();
        parent.OnChildrenChanged();
    }

    /// <summary>Removes all children.</summary>
    public virtual void Clear()
    {
        foreach (var child in ChildSnapshot()) child.Remove();
    }

    /// <summary>Moves the node in front of its siblings.</summary>
    public void BringToFront()
    {
        if (Parent == null || Parent.children[^1] == this) return;
        Parent.children.Remove(this);
        Parent.children.Add(this);
        Parent.OnChildrenChanged();
    }

    /// <summary>Called when the node has been added to a stage. Start motions here.</summary>
    protected virtual void OnEnterStage() { }

    /// <summary>Called when the node has moved to another parent on the same stage.</summary>
    protected virtual void OnReparented() { }

    /// <summary>Called when the node has been removed from its stage. Release resources and subscriptions here.</summary>
    protected virtual void OnExitStage() { }

    /// <summary>Called when the node was shown or hidden.</summary>
    protected virtual void OnVisibilityChanged() { }

    /// <summary>Called when the stage's language has changed. Refresh texts here.</summary>
    protected internal virtual void OnLanguageChanged() { }

    /// <summary>Called when a child was added, removed or reordered.</summary>
    protected virtual void OnChildrenChanged()
    {
        childSnapshot = null;
        Redraw();
    }

    /// <summary>Whether this node is <paramref name="root"/> or one of its descendants.</summary>
    public bool IsInSubtreeOf(Node root)
    {
        for (var node = this; node != null; node = node.Parent)
            if (node == root) return true;
        return false;
    }

    /// <summary>This node and all its descendants, parents first.</summary>
    public IEnumerable<Node> Subtree()
    {
        // Nested iterators would pass each node up through all its ancestors.
        Stack<Node> waiting = new([this]);
        while (waiting.TryPop(out var node))
        {
            yield return node;
            var children = node.ChildSnapshot();
            for (var i = children.Length - 1; i >= 0; i--) waiting.Push(children[i]);
        }
    }

    public Node? Find(string name) => Subtree().FirstOrDefault(node => node.Name == name);

    public override string ToString() => Name == null ? GetType().Name : $"{GetType().Name} '{Name}'";

    public IEnumerator<Node> GetEnumerator() => ((IEnumerable<Node>)ChildSnapshot()).GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    internal void EnterStage(Stage newStage)
    {
        stage = newStage;
        StageEntryTime = newStage.Time;
        OnEnterStage();
        foreach (var child in ChildSnapshot())
            if (OnStage && child.stage == null) child.EnterStage(newStage);
    }

    Node DetachChild(Node child)
    {
        children.Remove(child);
        childSnapshot = null;
        child.Parent = null;
        return this;
    }

    void ExitStage()
    {
        foreach (var child in ChildSnapshot()) child.ExitStage();
        stage!.ForgetNode(this);
        StopOwnMotions();
        DropCache();
        stage = null;
        OnExitStage();
    }

    /// <summary>A copy of the child list that is safe to iterate while callbacks add or remove children.</summary>
    Node[] ChildSnapshot() => childSnapshot ??= [.. children];

    /// <summary>
    /// Sets a property that only affects how the node is placed in its parent. The node's own bitmap cache stays valid.
    /// </summary>
    void SetPlacement<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        RedrawInParent();
        // They move with this node, but are not measured as a part of it.
        foreach (var child in ChildSnapshot())
            if (child.IsPaintedByAncestor) child.RedrawInParent();
    }

    /// <summary>Sets the field of a visual property and calls <see cref="Redraw"/> if the value changed.</summary>
    protected void SetAndRedraw<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        Redraw();
    }
}
