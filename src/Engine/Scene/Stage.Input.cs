namespace LanternStreet.Engine.Scene;

public partial class Stage
{
    /// <summary>A pointer that has moved this far means to drag, not to press.</summary>
    const float DragBegins = 8;

    readonly HashSet<Key> held = [];
    SKPoint pointer = new(-1, -1), pressedAt;
    Node? under, pressed;
    Dragged? hand;

    public SKPoint Pointer => pointer;

    /// <summary>The node that holds the pointer.</summary>
    public Node? PressedNode => pressed;

    /// <summary>What can be worked at present: all that does not wait behind a panel or the curtain.</summary>
    internal Node Foreground => Curtain.IsDown ? Curtain : Popups.Top ?? Root;

    /// <summary>
    /// Where keys begin while nothing has the focus: the game that is played in a place or on a panel. What opens above it
    /// comes first. Without one they go to the place or panel itself.
    /// </summary>
    public Node? Listener { get; set; }

    public bool IsHeld(Key key) => held.Contains(key);

    public void PointerMoved(SKPoint at)
    {
        if (at != pointer) playsByKeys = false;
        pointer = at;
        if (pressed != null && SKPoint.Distance(at, pressedAt) > DragBegins) HandDragOver(pressed);
        hand?.MoveTo(at);
        pressed?.OnDrag(Touching(pressed, at));
        PointerStays();
    }

    public void PointerPressed(SKPoint at)
    {
        Settle();
        PointerMoved(at);
        playsByKeys = false;
        pressedAt = at;
        var hit = Root.Pick(at);
        if (Popups.ClosesFor(hit)) return;
        if (Focus != null && hit != Focus) MoveFocus(null);
        pressed = hit;
        pressed?.OnPress(Touching(pressed, at));
    }

    public void PointerReleased(SKPoint at)
    {
        pointer = at;
        var node = pressed;
        var carried = hand;
        pressed = null;
        hand = null;
        node?.OnRelease(Touching(node, at));
        carried?.MoveTo(at);
        carried?.Drop();
        PointerStays();
    }

    public void WheelTurned(SKPoint at, float notches)
    {
        playsByKeys = false;
        for (var node = Root.Pick(at); node != null; node = node.Parent)
            if (node.OnWheel(notches, Touching(node, at))) return;
    }

    public void KeyPressed(KeyPress key)
    {
        Settle();
        held.Add(key.Key);
        playsByKeys = true;
        if (Curtain.IsDown) return;
        if (Focus != null && (!IsShown(Focus) || !Focus.IsBelow(Foreground))) MoveFocus(null);
        // Without a focus they belong to the panel on top, or to the place that is on the screen.
        var listener = Listener?.IsBelow(Foreground) == true ? Listener : null;
        var first = Focus ?? listener ?? (Foreground == Root ? Screen.Children.LastOrDefault() : Foreground);
        for (var node = first; node != null; node = node.Parent)
            if (node.OnKey(key)) return;
        if (key.Key == Key.Tab) FocusNext(key.Shift ? -1 : 1);
        else if (Focus != null) FocusTowards(key.Key, Foreground);
        else if (key.Key == Key.Enter) FocusFirst();
    }

    public void KeyReleased(Key key) => held.Remove(key);

    /// <summary>The player had put the window away, and wants to play again.</summary>
    public event Action? CameBack;

    public void ComeBack() => CameBack?.Invoke();

    /// <summary>Nobody will tell when the keys are let go: the player is in another window.</summary>
    public void ReleaseKeys() => held.Clear();

    /// <summary>Presses and releases the middle of a node, as a player would.</summary>
    public void Click(Node node)
    {
        Settle();
        Click(node.StageMiddle);
    }

    public void Click(SKPoint at)
    {
        PointerPressed(at);
        PointerReleased(at);
    }

    /// <summary>Picks up the middle of a node and drops it on the middle of another, as a player would.</summary>
    public void Drag(Node node, Node onto)
    {
        Settle();
        PointerPressed(node.StageMiddle);
        var goal = onto.StageMiddle;
        PointerMoved(goal);
        PointerReleased(goal);
    }

    /// <summary>Runs a change that puts nodes elsewhere, and lets them fly there.</summary>
    public void Rearrange(Action change, params IEnumerable<Node> nodes)
    {
        var ghosts = nodes.Select(node => new Ghost(node)).ToList();
        change();
        Settle();
        foreach (var ghost in ghosts)
        {
            Air.Add(ghost);
            ghost.Land();
        }
    }

    /// <summary>Nodes can move away from under a resting pointer, or open below it.</summary>
    void PointerStays()
    {
        var now = pressed == null && hand == null ? Root.Pick(pointer, node => node.Touchable || node.Tip != null) : null;
        tooltip.About(playsByKeys && Focus != null ? Focus : now);
        if (pressed != null || hand != null) return;
        if (now is { Touchable: false }) now = Root.Pick(pointer);
        if (now == under) return;
        var before = under;
        under = now;
        before?.OnHover(false);
        now?.OnHover(true);
    }

    /// <summary>A drag that begins on a button belongs to the card or the list in which the button lies.</summary>
    void HandDragOver(Node from)
    {
        for (var node = from; node != null; node = node.Parent)
        {
            if (node.Drag is { } drag && drag.Allowed())
            {
                pressed = null;
                from.OnCancel();
                hand = Air.Put(new Dragged(node, drag, pressedAt));
                return;
            }
            if (!node.KeepsDrag) continue;
            if (node == from) return;
            pressed = node;
            from.OnCancel();
            node.OnPress(Touching(node, pressedAt));
            return;
        }
    }

    static Touch Touching(Node node, SKPoint at)
    {
        var own = node.FromStage(at);
        return new Touch(own, at, node.Contains(own));
    }

    /// <summary>A node that has left can neither be pressed nor typed into.</summary>
    internal void Forget(Node node)
    {
        if (pressed == node) pressed = null;
        if (under == node) under = null;
        if (hand == node) hand = null;
        if (Listener == node) Listener = null;
        if (Focus == node) LoseFocus();
    }
}
