using SkiaSharp;

namespace LanternStreet.Engine.Scene;

public partial class Stage
{
    /// <summary>A pointer that has moved this far means to drag, not to press.</summary>
    const float DragBegins = 8;

    readonly HashSet<Key> held = [];
    SKPoint pointer = new(-1, -1), pressedAt;
    Node? under, pressed;

    /// <summary>The node that holds the pointer.</summary>
    public Node? PressedNode => pressed;

    public Node? Focus { get; private set; }
    public event Action? FocusMoved;

    public bool IsHeld(Key key) => held.Contains(key);

    public void PointerMoved(SKPoint at)
    {
        pointer = at;
        if (pressed == null)
        {
            PointerStays();
            return;
        }
        if (!pressed.KeepsDrag && SKPoint.Distance(at, pressedAt) > DragBegins) HandDragOver();
        pressed.OnDrag(Touching(pressed, at));
    }

    public void PointerPressed(SKPoint at)
    {
        Settle();
        PointerMoved(at);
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
        pressed = null;
        node?.OnRelease(Touching(node, at));
        PointerStays();
    }

    public void WheelTurned(SKPoint at, float notches)
    {
        for (var node = Root.Pick(at); node != null; node = node.Parent)
            if (node.OnWheel(notches, Touching(node, at))) return;
    }

    public void KeyPressed(KeyPress key)
    {
        Settle();
        held.Add(key.Key);
        for (var node = Focus ?? Popups.Top ?? Screen; node != null; node = node.Parent)
            if (node.OnKey(key)) return;
        if (key.Key == Key.Tab) FocusNext(key.Shift ? -1 : 1);
    }

    public void KeyReleased(Key key) => held.Remove(key);

    /// <summary>Nobody will tell when the keys are let go: the player is in another window.</summary>
    public void ReleaseKeys() => held.Clear();

    public void MoveFocus(Node? node)
    {
        if (Focus == node) return;
        var before = Focus;
        Focus = node;
        before?.OnFocus(false);
        node?.OnFocus(true);
        for (var above = node?.Parent; above != null; above = above.Parent) above.OnFocusInside(node!);
        FocusMoved?.Invoke();
    }

    /// <summary>Presses and releases the middle of a node, as a player would.</summary>
    public void Click(Node node)
    {
        Settle();
        Click(node.ToStage(new(node.Width / 2, node.Height / 2)));
    }

    public void Click(SKPoint at)
    {
        PointerPressed(at);
        PointerReleased(at);
    }

    /// <summary>Nodes can move away from under a resting pointer, or open below it.</summary>
    void PointerStays()
    {
        if (pressed != null) return;
        var now = Root.Pick(pointer);
        if (now == under) return;
        var before = under;
        under = now;
        before?.OnHover(false);
        now?.OnHover(true);
    }

    /// <summary>A drag that began on a button in a list belongs to the list.</summary>
    void HandDragOver()
    {
        for (var node = pressed!.Parent; node != null; node = node.Parent)
        {
            if (!node.KeepsDrag) continue;
            pressed.OnCancel();
            pressed = node;
            node.OnPress(Touching(node, pressedAt));
            return;
        }
    }

    void FocusNext(int step)
    {
        var choices = (Popups.Top ?? Root).Tree().Where(node => node.Focusable && IsShown(node)).ToList();
        if (choices.Count == 0) return;
        var now = Focus == null ? -1 : choices.IndexOf(Focus);
        MoveFocus(choices[now < 0 && step < 0 ? choices.Count - 1 : (now + step + choices.Count) % choices.Count]);
    }

    static bool IsShown(Node node)
    {
        for (var above = node; above != null; above = above.Parent)
            if (!above.Visible) return false;
        return true;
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
        if (Focus == node) MoveFocus(null);
    }
}
