using LanternStreet.Engine.Interface;

namespace LanternStreet.Engine.Scene;

// The focus moves in three ways: with a key that no node has taken (MoveFocusBy), by itself to what the page suggests or to what has taken the
// place of a control that has gone (UpdateFocus, on each frame), and back to where it was when a popup closes (ReturnFocus).
public partial class Stage
{
    /// <summary>What reaches this far beyond an edge still counts as visible, such as the first and the last house of a street.</summary>
    const float EdgeTolerance = 20;

    readonly EnterGuard enterGuard = new();
    bool usingKeyboard;

    /// <summary>Where the focus is now, because a control that leaves the stage cannot tell where it was.</summary>
    SKPoint focusCenter;

    /// <summary>Set while the focus has gone with its control. What takes its place gets it.</summary>
    LostFocus? lostFocus;

    /// <summary>Whether the focus has come by itself to what the page suggests, and follows that until the player moves it.</summary>
    bool isFocusSuggested;

    /// <summary>Whether a press of what has the focus has cost nothing until now.</summary>
    bool isFocusFree;

    /// <summary>Whether an Enter has found nothing to press since the focus was lost. Then Tab leads to what is nearest.</summary>
    bool hasIgnoredEnter;

    /// <summary>Whether the <see cref="NextFocus"/> is only what the player has just left, or what is nearest. No mark invites there.</summary>
    bool isNextFocusUnmarked;

    /// <summary>What the last arrow key has led away from, and the key that leads back there.</summary>
    (Node Origin, Key Back)? wayBack;

    /// <summary>The node that has the keyboard focus. Enter presses it, and a ring shows it.</summary>
    public Node? Focus { get; private set; }
    public event Action? FocusMoved;

    /// <summary>
    /// The control that Tab leads to, and an arrow key if nothing has the focus, instead of getting it by itself: its press costs something. A
    /// mark shows it if the page suggests it.
    /// </summary>
    public Node? NextFocus { get; private set; }

    /// <summary>Whether the last input came from the keyboard, so that the player needs to see where it goes.</summary>
    public bool IsUsingKeyboard => usingKeyboard;

    /// <summary>The <see cref="Node.KeyboardField"/> of what receives input, or null.</summary>
    internal Node? KeyboardField => InputRoot.Subtree().Select(node => node.KeyboardField).OfType<Node>().FirstOrDefault();

    public void MoveFocus(Node? node)
    {
        enterGuard.FocusMoved();
        (lostFocus, NextFocus, isFocusSuggested, wayBack, hasIgnoredEnter) = (null, null, false, null, false);
        if (Focus == node) return;
        var previous = Focus;
        Focus = node;
        isFocusFree = node is { HasPrice: false };
        if (node != null) focusCenter = node.StageCenter;
        previous?.OnFocus(false);
        node?.OnFocus(true);
        for (var ancestor = node?.Parent; ancestor != null; ancestor = ancestor.Parent) ancestor.OnFocusInside(node!);
        FocusMoved?.Invoke();
    }

    /// <summary>
    /// Makes Tab lead to a control with a price instead of through everything before it, for a player who uses the keyboard. What has just been
    /// paid loses the focus, so that another Enter does not pay again.
    /// </summary>
    public void LeadTabTo(Node? node)
    {
        if (!usingKeyboard || node is null or Pressable { Disabled: true }) return;
        if (Focus is { HasPrice: true }) MoveFocus(null);
        if (Focus == null) lostFocus = new LostFocus(node.StageCenter);
        (NextFocus, isNextFocusUnmarked) = (node, false);
    }

    /// <summary>
    /// Gives the focus that has gone with a pressed control to one that repeats the action, such as eating another piece from the bag, although
    /// it has a price. What takes time, energy or coins again needs <see cref="LeadTabTo"/> instead.
    /// </summary>
    public void OfferAgain(Node? node)
    {
        if (!usingKeyboard || Focus != null || node is null or Pressable { Disabled: true }) return;
        MoveFocus(node);
        enterGuard.FocusArrived(Time);
    }

    /// <summary>Where the focus is, or where it will be when its control is there again; or null.</summary>
    internal SKPoint? FocusPlace => Focus == null ? lostFocus?.Place : focusCenter;

    /// <summary>
    /// Gives the focus back to the node that had it before a popup opened, or to what stands there now, unless the player has gone on to use the
    /// mouse, which needs it only in a text field.
    /// </summary>
    internal void ReturnFocus(Node? node, SKPoint? place)
    {
        if (node is not { OnStage: true }) node = null;
        var canReturn = node is { HasPrice: false } && (usingKeyboard || node is ITextTarget);
        MoveFocus(canReturn ? node : null);
        if (!canReturn && usingKeyboard && (node?.StageCenter ?? place) is { } lostPlace) lostFocus = new LostFocus(lostPlace, IsBehindPopup: true);
    }

    /// <summary>
    /// Gives a player who uses the keyboard something to press: what has taken the place of a control that has gone, or else what the page
    /// suggests. One with a price becomes the <see cref="NextFocus"/>.
    /// </summary>
    void UpdateFocus()
    {
        // A scene that is built behind the curtain may already have set its focus; it is hidden but must keep it.
        if (Curtain.IsDown) return;
        // A button can get a price while it has the focus, such as one that leads home when the work is done.
        if (Focus != null && (!IsShown(Focus) || (isFocusFree && Focus.HasPrice))) LoseFocus();
        if (!usingKeyboard || (NextFocus != null && !IsShown(NextFocus))) NextFocus = null;
        if (isFocusSuggested && usingKeyboard && Focus != FindSuggestion()) MoveFocus(null);
        if (Focus == null && usingKeyboard) FillFocus();
        if (Focus == null) return;
        isFocusFree = !Focus.HasPrice;
        focusCenter = Focus.StageCenter;
        if (Focus.IsChoice && usingKeyboard && NextFocus == null) (NextFocus, isNextFocusUnmarked) = (FindPricedMainControl(), false);
    }

    void FillFocus()
    {
        var field = KeyboardField;
        var successor = lostFocus is { } lost ? FindSuccessor(lost, field ?? InputRoot) : null;
        var next = successor ?? (field == null ? FindSuggestion() : FocusableNodes(field).FirstOrDefault(part => part.IsDefaultFocus));
        if (next is null or { HasPrice: true })
        {
            NextFocus = next ?? (!hasIgnoredEnter ? null : field == null ? FindNearestStop() : FindFirstPart(field));
            isNextFocusUnmarked = next == null || (successor != null && lostFocus is { IsBehindPopup: true } && next != FindSuggestion());
            return;
        }
        MoveFocus(next);
        enterGuard.FocusArrived(Time);
        isFocusSuggested = field == null && successor == null;
    }

    /// <summary>What is left near the place where the focus was, on a page that suggests nothing; only at last what costs something.</summary>
    Node? FindNearestStop() => FocusableNodes(InputRoot)
        .Where(node => node is not Pressable { Disabled: true } && IsInView(node, InputRoot))
        .MinBy(node => (node.HasPrice, SKPoint.DistanceSquared(focusCenter, node.StageCenter))) ?? ShownCloseButton;

    /// <summary>
    /// What has taken the place of a control that had the focus. That of a main control, such as "Continue", is only for another one. What is
    /// locked, such as the purchase of a good that is sold out, is no successor.
    /// </summary>
    static Node? FindSuccessor(LostFocus lost, Node within) => FocusableNodes(within)
        .Where(node => IsAt(lost.Place, node) && (!lost.WasMain || node.IsDefaultFocus || node.IsChoice))
        .Where(node => node is not Pressable { Disabled: true, HasPrice: true })
        .MinBy(node => SKPoint.DistanceSquared(lost.Place, node.StageCenter));

    /// <summary>
    /// What the keys begin at on this page: a main control that costs nothing, what a hand points at, what the main control acts on, or the main
    /// control itself. A small popup without any of them begins at its first control, or at its close button if all others cost something.
    /// </summary>
    Node? FindSuggestion()
    {
        var controls = FocusableNodes(InputRoot).Where(node => IsInView(node, Root)).ToList();
        var suggestion = controls.Find(node => node is { IsDefaultFocus: true, HasPrice: false })
            ?? PointedAt
            ?? controls.Find(node => node.IsChoice)
            ?? controls.Find(node => node.IsDefaultFocus);
        // The first control of a scene is often that of the settings. What is left on a page whose main control has gone waits for a key.
        if (suggestion != null || InputRoot == Root || InputRoot.CoversStage || lostFocus != null) return suggestion;
        return controls.Find(node => !node.HasPrice) ?? ShownCloseButton ?? controls.FirstOrDefault();
    }

    Node? FindPricedMainControl() =>
        FocusableNodes(InputRoot).FirstOrDefault(node => node is { IsDefaultFocus: true, HasPrice: true } && IsInView(node, Root));

    Node? ShownCloseButton => InputRoot is Sheet { CloseButton: { } button } && IsShown(button) ? button : null;

    Pointer? ShownHand => Notices.Children.OfType<Pointer>().FirstOrDefault(hand => hand.Opacity > 0);

    /// <summary>The control that a hand points at, or null. It can be a close button, which Tab passes by otherwise.</summary>
    Node? PointedAt
    {
        get
        {
            var node = ShownHand?.Target;
            while (node is { Focusable: false } and not Pressable) node = node.Parent;
            return node != null && IsShown(node) && node.IsInSubtreeOf(InputRoot) ? node : null;
        }
    }

    /// <summary>What a hand points at until the focus has been there once. Tab leads to it from anywhere.</summary>
    Node? HandToFollow => ShownHand is { IsFollowed: false } && PointedAt is { } target && target != Focus ? target : null;

    /// <summary>What the page suggests for the next Tab, if that is not simply the next control; or null.</summary>
    internal Node? TabTarget => !usingKeyboard ? null : HandToFollow ?? (isNextFocusUnmarked ? null : NextFocus);

    /// <summary>Moves the focus with a key that no node has taken.</summary>
    void MoveFocusBy(KeyPress key)
    {
        var isTab = key is { Key: Key.Tab, Shift: false };
        var isArrow = key.Key is Key.Up or Key.Down or Key.Left or Key.Right;
        if (isTab && HandToFollow is { } target)
        {
            MoveFocus(target);
        }
        else if (NextFocus != null && (isTab || (isArrow && Focus == null)))
        {
            var goesOn = isArrow && lostFocus is { IsBehindPopup: true };
            MoveFocus(NextFocus);
            if (goesOn) MoveFocusBy(key);
        }
        else if (key.Key == Key.Tab)
        {
            FocusNext(key.Shift ? -1 : 1);
        }
        else if (isArrow && Focus != null)
        {
            // The arrows play a board, and only Tab leaves it.
            FocusTowards(key.Key, KeyboardField is { } field && Focus.IsInSubtreeOf(field) ? field : InputRoot);
        }
        else if (isArrow)
        {
            // A board of separate parts is entered with an arrow. Where the keys play the board as a whole, it has none.
            if (KeyboardField is { } field) MoveFocus(FindFirstPart(field));
            else FocusNext(1);
        }
        else if (key.Key is Key.Enter or Key.Space && Focus == null)
        {
            // A page that ignores Enter has no other main control to wait for. Instead of what the player has left, it offers what costs nothing.
            if (lostFocus is { WasMain: true } || (lostFocus is { IsBehindPopup: true } && FindSuggestion() is { HasPrice: false })) lostFocus = null;
            hasIgnoredEnter = true;
            UpdateFocus();
            nextFocusMark.Pop();
        }
    }

    /// <summary>
    /// Moves the focus to the next (1) or previous (-1) focusable node in tree order, wrapping around. A game's board is a single
    /// stop: its first part or, if keys play it as a whole, no focus.
    /// </summary>
    internal void FocusNext(int step)
    {
        List<Node?> stops = [.. FocusableNodes(InputRoot)];
        var field = KeyboardField;
        if (field != null)
        {
            var part = Focus?.IsInSubtreeOf(field) == true ? Focus : FindFirstPart(field);
            stops.RemoveAll(node => node!.IsInSubtreeOf(field));
            stops.Insert(0, part);
        }
        // A close button can have the focus although it is no stop.
        if (Focus != null && !stops.Contains(Focus)) stops.Insert(0, Focus);
        var index = stops.IndexOf(Focus);
        if (index >= 0)
        {
            MoveFocus(stops[(index + step + stops.Count) % stops.Count]);
            return;
        }

        // Without a focus, it begins with what the page suggests, or with what is in view, such as the page of the street that is shown.
        var shown = stops.FindAll(stop => stop == null || IsInView(stop, InputRoot));
        var first = (shown.Count > 0 ? shown : stops).ElementAtOrDefault(step < 0 ? ^1 : 0);
        MoveFocus(field == null ? FindSuggestion() ?? first ?? ShownCloseButton : first);
    }

    /// <summary>
    /// Moves the focus in the direction of an arrow key, within a subtree. The opposite key then leads back. Returns false if no node is there.
    /// </summary>
    internal bool FocusTowards(Key arrow, Node within)
    {
        if (Focus is not { } focus) return false;
        var isUpOrDown = arrow is Key.Up or Key.Down;
        var others = FocusableNodes(within).Where(node => node != focus).ToList();
        var next = others.Find(node => wayBack == (node, arrow))
            ?? (isUpOrDown && focus is not Element && within == InputRoot ? ArrowKeys.FindNearest(arrow, focus, others) : null)
            ?? ArrowKeys.FindNext(arrow, focus, others, entersPicture: focus is Element && within == InputRoot && KeyboardField == null)
            // At the end of a row, to what is in view. What stands behind a panel or a bar is no part of it, and each part of a board keeps to its row.
            ?? (within == InputRoot ? ArrowKeys.FindBeside(arrow, focus, others.Where(IsBeside)) : null);
        if (next == null) return false;
        MoveFocus(next);
        wayBack = (focus, arrow switch { Key.Up => Key.Down, Key.Down => Key.Up, Key.Left => Key.Right, _ => Key.Left });
        return true;

        bool IsBeside(Node node) => node is Element == focus is Element && IsInView(node, Root);
    }

    /// <summary>Focuses the node of a subtree that is nearest to a point, preferring nodes that are fully visible.</summary>
    internal void FocusNear(SKPoint point, Node within)
    {
        var nodes = FocusableNodes(within).OrderByDescending(node => IsInView(node, within));
        if (nodes.ThenBy(node => SKPoint.DistanceSquared(point, node.StageCenter)).FirstOrDefault() is { } nearest) MoveFocus(nearest);
    }

    void LoseFocus()
    {
        var wasMain = Focus is { IsDefaultFocus: true };
        MoveFocus(null);
        if (usingKeyboard) lostFocus = new LostFocus(focusCenter, wasMain);
    }

    /// <summary>The main control of a subtree, or else its first.</summary>
    static Node? FindFirstPart(Node within)
    {
        var parts = FocusableNodes(within).ToList();
        return parts.Find(part => part.IsDefaultFocus) ?? parts.FirstOrDefault();
    }

    /// <summary>Whether a node is in a subtree's bounds, and no list or other node around it cuts off a part of it.</summary>
    static bool IsInView(Node node, Node within)
    {
        for (var ancestor = node.Parent; ancestor != null; ancestor = ancestor.Parent)
            if (ancestor.ClipsChildren && !Holds(ancestor, node)) return false;
        return Holds(within, node);
    }

    /// <summary>Whether a node is at a point, and no list or other node around it cuts it off there.</summary>
    static bool IsAt(SKPoint point, Node node)
    {
        for (var ancestor = node.Parent; ancestor != null; ancestor = ancestor.Parent)
            if (ancestor.ClipsChildren && !ancestor.StageBounds.Contains(point)) return false;
        return node.StageBounds.Contains(point);
    }

    static bool Holds(Node viewport, Node node) =>
        SKRect.Inflate(viewport.StageBounds, EdgeTolerance, EdgeTolerance).Contains(node.StageBounds);

    static IEnumerable<Node> FocusableNodes(Node within) => within.Subtree().Where(node => node.Focusable && IsShown(node));

    internal static bool IsShown(Node node)
    {
        for (var ancestor = node; ancestor != null; ancestor = ancestor.Parent)
            if (!ancestor.Visible || ancestor.Opacity < .01f) return false;
        return true;
    }

    /// <summary>A focus that has gone with its control.</summary>
    /// <param name="WasMain">Whether it was at a main control.</param>
    /// <param name="IsBehindPopup">Whether the player has come back to it from a popup. The arrows go on from there.</param>
    readonly record struct LostFocus(SKPoint Place, bool WasMain = false, bool IsBehindPopup = false);
}
