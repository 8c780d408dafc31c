namespace LanternStreet.Engine.Scene;

/// <summary>A pointer on a node: where it is in the node's own coordinates.</summary>
public readonly record struct Touch(SKPoint At, SKPoint OnStage, bool Inside)
{
    public float X => At.X;
    public float Y => At.Y;
}

public partial class Node
{
    /// <summary>Takes the pointer. What is not touchable lets it through to what lies below.</summary>
    public bool Touchable { get; set; }

    /// <summary>Can be reached with the Tab key, and then worked with Enter and the arrows.</summary>
    public bool Focusable { get; set; }

    /// <summary>What the place that it stands in is about: there the Enter key begins.</summary>
    protected internal virtual bool LeadsOn => false;

    /// <summary>A sentence that appears when the pointer rests here, or when the Tab key has come here.</summary>
    public string? Tip { get; set; }

    /// <summary>A drag that begins here stays here, even inside a list that could be scrolled.</summary>
    protected internal virtual bool KeepsDrag => false;

    protected internal virtual void OnHover(bool over) { }
    protected internal virtual void OnPress(Touch touch) { }
    protected internal virtual void OnDrag(Touch touch) { }

    protected internal virtual void OnRelease(Touch touch)
    {
        if (touch.Inside) OnClick();
    }

    /// <summary>The player pressed the node and let go on it, or pressed Enter while it had the focus.</summary>
    protected virtual void OnClick() { }

    /// <summary>The press became something else, such as the scrolling of a list.</summary>
    protected internal virtual void OnCancel() { }

    /// <summary>The wheel turned over this node; true when it made use of it.</summary>
    protected internal virtual bool OnWheel(float notches, Touch touch) => false;

    /// <summary>A key came to the focused node or to one below this; true when it made use of it.</summary>
    protected internal virtual bool OnKey(KeyPress key)
    {
        if (!Focused || key.Key is not (Key.Enter or Key.Space)) return false;
        // A key that is held down must not buy the whole shop.
        if (!key.Repeated) OnClick();
        return true;
    }

    protected internal virtual void OnFocus(bool focused) => Redraw();

    /// <summary>A node below this one got the focus.</summary>
    protected internal virtual void OnFocusInside(Node focused) { }

    /// <summary>Whether a point, in own coordinates, belongs to the node. Shapes other than a box say so here.</summary>
    public virtual bool Contains(SKPoint point) => Bounds.Contains(point);

    public bool Focused => OnStage && Stage.Focus == this;

    /// <summary>The uppermost touchable node under a point given in the parent's coordinates.</summary>
    public Node? Pick(SKPoint inParent, Predicate<Node>? which = null)
    {
        if (!Visible || Opacity < .01f || !Matrix.TryInvert(out var back)) return null;
        var point = back.MapPoint(inParent);
        if (Clips && !Bounds.Contains(point)) return null;
        for (var i = children.Count - 1; i >= 0; i--)
            if (children[i].Pick(point, which) is { } hit) return hit;
        return Contains(point) && (which == null ? Touchable : which(this)) ? this : null;
    }
}
