namespace LanternStreet.Engine.Scene;

/// <summary>
/// A pointer event on a node: the position in local and in stage coordinates, and whether it is inside the node.
/// </summary>
public readonly record struct Touch(SKPoint Position, SKPoint StagePosition, bool Inside)
{
    public float X => Position.X;
    public float Y => Position.Y;
}

public partial class Node
{
    /// <summary>Whether the node receives pointer events. If not, they go to the nodes behind it.</summary>
    public bool Touchable { get; set; }

    /// <summary>
    /// Whether every press counts, however quickly it follows the last. Set it for steppers, game boards and dialogue. Any other
    /// node ignores the second click of a double click, and presses in the moment after it has appeared. Nodes that handle drags
    /// always allow rapid presses.
    /// </summary>
    public bool AllowsRapidPresses { get => field || CapturesDrag || Drag != null; set; }

    /// <summary>
    /// How long the node ignores presses after it has appeared under a resting pointer. It is longer if the player has just been
    /// clicking through a dialogue.
    /// </summary>
    public double SettleSeconds { get; set; } = PressGuard.DefaultSettleSeconds;

    /// <summary>Whether the node can get the keyboard focus.</summary>
    public bool Focusable { get; set; }

    /// <summary>
    /// Whether this is a main control of its scene or popup, which has the focus of a player who uses the keyboard from the start. If it
    /// has a price, the first Tab or arrow key leads there.
    /// </summary>
    public virtual bool IsDefaultFocus { get; set; }

    /// <summary>
    /// Whether this is what the main control acts on, such as the selected good of a shop. The keyboard begins here if the main control has a
    /// price, which Tab then leads to.
    /// </summary>
    protected internal virtual bool IsChoice => false;

    /// <summary>
    /// Whether a press costs something that the node itself does not show, such as time or the fare below it, or cannot be undone.
    /// </summary>
    public bool IsCostly { get; set; }

    /// <summary>
    /// Whether a press costs something. Such a control gets the focus only when the player moves it there, so that an Enter that was
    /// meant for something else, such as a talk, spends nothing.
    /// </summary>
    protected internal virtual bool HasPrice => IsCostly;

    /// <summary>
    /// The part of a screen that the keys play, such as the board of a game, or what they go on with, such as the arrow of a talk. Tab
    /// always leads back to it, and it keeps the keys when a control or a popup with the focus has gone.
    /// </summary>
    protected internal virtual Node? KeyboardField => null;

    /// <summary>The tooltip shown when the pointer rests on the node or the keyboard focuses it.</summary>
    public string? TooltipText { get; set; }

    /// <summary>
    /// Whether a drag that starts in this node is handled by it, rather than by an ancestor such as a scroll list.
    /// </summary>
    protected internal virtual bool CapturesDrag => false;

    /// <summary>Called when the pointer enters (true) or leaves (false) the node.</summary>
    protected internal virtual void OnHover(bool over) { }
    protected internal virtual void OnPress(Touch touch) { }
    protected internal virtual void OnDrag(Touch touch) { }

    protected internal virtual void OnRelease(Touch touch)
    {
        if (touch.Inside) OnClick();
    }

    /// <summary>
    /// Called when the pointer is pressed and released on the node, or on Enter or Space while it has the focus.
    /// </summary>
    protected virtual void OnClick() { }

    /// <summary>Called instead of <see cref="OnRelease"/> when a press turns into a drag that another node handles.</summary>
    protected internal virtual void OnCancel() { }

    /// <summary>
    /// Called when the mouse wheel turns over this node. Return true if handled; otherwise the parent is called.
    /// </summary>
    protected internal virtual bool OnWheel(float notches, Touch touch) => false;

    /// <summary>Called for a key press, which bubbles up from the focused node. Return true if handled.</summary>
    protected internal virtual bool OnKey(KeyPress key)
    {
        if (!Focused || key.Key is not (Key.Enter or Key.Space)) return false;
        // Key repeat is ignored, so that holding a key does not repeat an action such as a purchase.
        if (!key.Repeated) OnClick();
        return true;
    }

    protected internal virtual void OnFocus(bool focused) => Redraw();

    /// <summary>Called when a descendant gets the focus.</summary>
    protected internal virtual void OnFocusInside(Node focused) { }

    /// <summary>Whether a point in local coordinates hits the node. Override it for shapes other than a rectangle.</summary>
    public virtual bool Contains(SKPoint point) => Bounds.Contains(point);

    public bool Focused => OnStage && Stage.Focus == this;

    /// <summary>
    /// Returns the frontmost node of this subtree at a point in the parent's coordinates. Only touchable nodes count, unless a
    /// filter is given.
    /// </summary>
    public Node? HitTest(SKPoint parentPoint, Predicate<Node>? filter = null)
    {
        if (!Visible || Opacity < .01f || !Matrix.TryInvert(out var inverse)) return null;
        var point = inverse.MapPoint(parentPoint);
        if (ClipsChildren && !Bounds.Contains(point)) return null;
        for (var i = children.Count - 1; i >= 0; i--)
            if (children[i].HitTest(point, filter) is { } hit) return hit;
        if (!Contains(point)) return null;
        var matches = filter?.Invoke(this) ?? Touchable;
        return matches ? this : null;
    }
}
