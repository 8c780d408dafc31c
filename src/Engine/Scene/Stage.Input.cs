namespace LanternStreet.Engine.Scene;

public partial class Stage
{
    /// <summary>A pressed pointer starts a drag once it has moved farther than this.</summary>
    const float DragThreshold = 8;

    readonly HashSet<Key> heldKeys = [];
    readonly PressGuard pressGuard = new();
    SKPoint pointer = new(-1, -1);
    SKPoint pressPosition;
    Node? hovered;

    Node? pressed;
    DragGhost? dragGhost;

    /// <summary>The node of a press that is ignored. The press can still turn into a drag of a list around it.</summary>
    Node? rejected;

    /// <summary>The pointer position in stage coordinates.</summary>
    public SKPoint Pointer => pointer;

    /// <summary>The node that the pointer was pressed on and that receives its drag and release events.</summary>
    public Node? PressedNode => pressed;

    /// <summary>The subtree that receives input: the curtain if it is down, else the top popup, else the root.</summary>
    internal Node InputRoot => Curtain.IsDown ? Curtain : Popups.Top ?? Root;

    /// <summary>
    /// The node that receives keys while nothing has the focus, such as a mini-game. It is skipped while a popup covers it. If
    /// null, keys go to the top popup or the current scene.
    /// </summary>
    public Node? KeyListener { get; set; }

    public bool IsHeld(Key key) => heldKeys.Contains(key);

    public void PointerMoved(SKPoint position)
    {
        var hasMoved = position != pointer;
        if (hasMoved)
        {
            usingKeyboard = false;
            pressGuard.SceneChanged(FindTarget(pointer), Time);
            pressGuard.PointerMoved(FindTarget(position));
        }
        pointer = position;
        if ((pressed ?? rejected) is { } origin && SKPoint.Distance(position, pressPosition) > DragThreshold) RouteDrag(origin);
        dragGhost?.MoveTo(position);
        pressed?.OnDrag(CreateTouch(pressed, position));
        UpdateHover(hasMoved);
    }

    /// <summary>Ignores accidental presses for a moment, because a popup that filled the stage has closed.</summary>
    internal void GuardAfterScene() => pressGuard.SceneEnded(Time);

    /// <summary>Presses the pointer. A press that the player cannot have meant, such as a double click, is ignored.</summary>
    public void PointerPressed(SKPoint position) => Press(position, isDeliberate: false);

    void Press(SKPoint position, bool isDeliberate)
    {
        UpdateLayout();
        PointerMoved(position);
        usingKeyboard = false;
        pressPosition = position;
        var hit = Root.HitTest(position);
        // It is no first click of a double click: the next one is meant for what has appeared.
        if (hit == Curtain) return;
        if (!isDeliberate && hit != null && !pressGuard.Accepts(hit, position, Time))
        {
            rejected = hit;
            return;
        }
        pressGuard.Pressed(hit, position, Time);
        if (Popups.CloseOnOutsidePress(hit)) return;
        // A text field keeps what is selected in it. Anything else would keep its ring for a player who uses the mouse.
        if (hit != Focus || Focus is not ITextTarget) MoveFocus(null);
        pressed = hit;
        pressed?.OnPress(CreateTouch(pressed, position));
    }

    public void PointerReleased(SKPoint position)
    {
        pointer = position;
        var node = pressed;
        var dropped = dragGhost;
        pressed = null;
        rejected = null;
        dragGhost = null;
        node?.OnRelease(CreateTouch(node, position));
        dropped?.MoveTo(position);
        dropped?.Drop();
        UpdateHover();
    }

    public void WheelTurned(SKPoint position, float notches)
    {
        usingKeyboard = false;
        for (var node = Root.HitTest(position); node != null; node = node.Parent)
        {
            if (node.OnWheel(notches, CreateTouch(node, position))) return;
        }
    }

    public void KeyPressed(KeyPress key)
    {
        UpdateLayout();
        heldKeys.Add(key.Key);
        // Whoever plays a game or reads a talk needs no mark.
        nextFocusMark.IsOn = Focus != null || key.Key == Key.Escape;
        // Players who use the mouse press these, too: Escape, and others such as Alt, the volume or those for a screenshot. They lead to no control.
        usingKeyboard |= key is { Command: false, Key: not (Key.Escape or Key.Other) };
        if (Curtain.IsDown) return;
        // Held down, Escape would close one panel after another and then open the settings.
        if (key is { Key: Key.Escape, Repeated: true }) return;
        if (Focus != null && (!IsShown(Focus) || !Focus.IsInSubtreeOf(InputRoot))) MoveFocus(null);
        var isEnter = key.Key is Key.Enter or Key.Space;
        if (isEnter && !enterGuard.Accepts(Focus, Time)) return;
        // The key bubbles up from the focus, else from the listener, else from the top popup or the current scene.
        var listener = KeyListener?.IsInSubtreeOf(InputRoot) == true ? KeyListener : null;
        var first = Focus ?? listener ?? (InputRoot == Root ? Screen.Children.LastOrDefault() : InputRoot);
        for (var node = first; node != null; node = node.Parent)
        {
            if (!node.OnKey(key)) continue;
            if (isEnter) enterGuard.Pressed(node);
            return;
        }
        nextFocusMark.IsOn = true;
        MoveFocusBy(key);
    }

    public void KeyReleased(Key key) => heldKeys.Remove(key);

    /// <summary>Raised when the window is restored after it was minimized.</summary>
    public event Action? WindowRestored;

    public void NotifyWindowRestored() => WindowRestored?.Invoke();

    /// <summary>Raised when another window takes the keyboard focus.</summary>
    public event Action? WindowFocusLost;

    /// <summary>Also marks all keys as released, because a window without the focus gets no more key-up events.</summary>
    public void NotifyWindowFocusLost()
    {
        heldKeys.Clear();
        WindowFocusLost?.Invoke();
    }

    /// <summary>Simulates a click on the center of a node.</summary>
    public void Click(Node node)
    {
        UpdateLayout();
        Click(node.StageCenter);
    }

    /// <summary>Simulates a deliberate click. Unlike a real one it always counts, so a test need not wait before it.</summary>
    public void Click(SKPoint position)
    {
        Press(position, isDeliberate: true);
        PointerReleased(position);
    }

    /// <summary>Simulates a deliberate click and an accidental second one, and advances the clock between them.</summary>
    public void DoubleClick(SKPoint position, double interval = .15)
    {
        Click(position);
        Advance(interval);
        PointerPressed(position);
        PointerReleased(position);
    }

    /// <summary>Simulates dragging the center of one node to the center of another.</summary>
    public void Drag(Node node, Node onto)
    {
        UpdateLayout();
        Press(node.StageCenter, isDeliberate: true);
        var destination = onto.StageCenter;
        PointerMoved(destination);
        PointerReleased(destination);
    }

    /// <summary>Runs a change that moves nodes, then animates them from their old positions to the new ones.</summary>
    public void Rearrange(Action change, params IEnumerable<Node> nodes)
    {
        var ghosts = nodes.Select(node => new NodeGhost(node)).ToList();
        change();
        UpdateLayout();
        foreach (var ghost in ghosts)
        {
            Overlay.Add(ghost);
            ghost.FlyToSource();
        }
    }

    /// <summary>
    /// Updates the hovered node and the tooltip. Also called every frame, because nodes can move under a resting pointer.
    /// </summary>
    /// <param name="hasMoved">Whether the pointer has moved.</param>
    void UpdateHover(bool hasMoved = false)
    {
        var pointerCaptured = pressed != null || dragGhost != null;
        var hit = pointerCaptured ? null : Root.HitTest(pointer, node => node.Touchable || node.TooltipText != null);
        if (usingKeyboard && Focus != null) tooltip.SetHoveredNode(Focus, isPointedAt: true);
        else tooltip.SetHoveredNode(hit, hasMoved);
        if (pointerCaptured) return;
        if (hit is { Touchable: false }) hit = Root.HitTest(pointer);
        // Only the ring marks something while the mouse rests.
        if (usingKeyboard) hit = null;
        if (hit == hovered) return;
        var previous = hovered;
        hovered = hit;
        previous?.OnHover(false);
        hit?.OnHover(true);
    }

    /// <summary>
    /// Gives a drag to the pressed node or its nearest ancestor that is draggable or captures drags, such as a card or list
    /// around a button.
    /// </summary>
    void RouteDrag(Node origin)
    {
        rejected = null;
        for (var node = origin; node != null; node = node.Parent)
        {
            if (node.Drag is { } drag && drag.CanStart())
            {
                pressed = null;
                origin.OnCancel();
                dragGhost = Overlay.AddChild(new DragGhost(node, drag, pressPosition));
                return;
            }
            if (!node.CapturesDrag) continue;
            if (node == origin) return;
            pressed = node;
            origin.OnCancel();
            node.OnPress(CreateTouch(node, pressPosition));
            return;
        }
    }

    /// <summary>
    /// What a press at a point would reach without the curtain. While that rises, the player already sees what is behind it, and need
    /// not wait again when it has gone.
    /// </summary>
    Node? FindTarget(SKPoint point) => Root.HitTest(point, node => node.Touchable && node != Curtain);

    static Touch CreateTouch(Node node, SKPoint position)
    {
        var localPoint = node.FromStage(position);
        return new Touch(localPoint, position, node.Contains(localPoint));
    }

    /// <summary>Clears all input references to a node that has left the stage.</summary>
    internal void ForgetNode(Node node)
    {
        if (pressed == node) pressed = null;
        if (rejected == node) rejected = null;
        if (hovered == node) hovered = null;
        if (dragGhost == node) dragGhost = null;
        if (KeyListener == node) KeyListener = null;
        if (wayBack?.Origin == node) wayBack = null;
        if (NextFocus == node) NextFocus = null;
        if (Focus == node) LoseFocus();
    }
}
