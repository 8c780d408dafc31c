namespace LanternStreet.Engine.Scene;

public partial class Stage
{
    /// <summary>
    /// Added to the cost of a node that is not in line with the focus, so that arrow keys prefer one straight ahead.
    /// </summary>
    const float OffAxisPenalty = 2000;

    bool usingKeyboard;
    bool focusLost;
    SKPoint lastFocusCenter;

    /// <summary>The node that has the keyboard focus.</summary>
    public Node? Focus { get; private set; }
    public event Action? FocusMoved;

    public void MoveFocus(Node? node)
    {
        focusLost = false;
        if (Focus == node) return;
        var previous = Focus;
        Focus = node;
        if (node != null) lastFocusCenter = CenterOf(node.StageBounds);
        previous?.OnFocus(false);
        node?.OnFocus(true);
        for (var ancestor = node?.Parent; ancestor != null; ancestor = ancestor.Parent) ancestor.OnFocusInside(node!);
        FocusMoved?.Invoke();
    }

    /// <summary>Whether the last input came from the keyboard, so that the player needs to see where it goes.</summary>
    public bool IsUsingKeyboard => usingKeyboard;

    /// <summary>
    /// Moves the focus to the next (1) or previous (-1) focusable node in tree order, wrapping around. A game's board is a single
    /// stop: its first part or, if keys play it as a whole, no focus.
    /// </summary>
    internal void FocusNext(int step)
    {
        List<Node?> stops = [.. FocusableNodes(InputRoot)];
        if (InputRoot.KeyboardField is { } field)
        {
            var part = Focus?.IsInSubtreeOf(field) == true ? Focus : FindFirstPart(field);
            stops.RemoveAll(node => node!.IsInSubtreeOf(field));
            stops.Insert(0, part);
        }
        if (stops.Count == 0) return;
        var index = stops.IndexOf(Focus);
        var next = index < 0 && step < 0 ? stops.Count - 1 : (index + step + stops.Count) % stops.Count;
        MoveFocus(stops[next]);
    }

    /// <summary>Focuses the main control of a subtree, or else its first. Returns false if there is none.</summary>
    public bool FocusFirst(Node within)
    {
        if (FindFirstPart(within) is not { } first) return false;
        MoveFocus(first);
        return true;
    }

    /// <summary>
    /// Focuses the main control of a scene, or of a popup that fills the stage. Without one, nothing is focused: the first control
    /// is often that of the settings. A smaller popup starts at its first control, so that Enter does not confirm it by accident.
    /// What has a price is left out.
    /// </summary>
    void FocusDefault()
    {
        var isSmallPopup = InputRoot != Root && !InputRoot.CoversStage;
        var first = FocusableNodes(InputRoot).FirstOrDefault(node => !node.HasPrice && (isSmallPopup || node.IsDefaultFocus));
        if (first != null) MoveFocus(first);
    }

    /// <summary>Moves the focus in the direction of an arrow key, within a subtree. Returns false if no node is there.</summary>
    internal bool FocusTowards(Key arrow, Node within)
    {
        if (Focus is not { } focus) return false;
        var from = focus.StageBounds;
        var next = FocusableNodes(within).Where(node => node != focus)
            .Select(node => (Node: node, Cost: NavigationCost(arrow, from, node.StageBounds)))
            .Where(candidate => candidate.Cost < float.PositiveInfinity)
            .OrderBy(candidate => candidate.Cost)
            .FirstOrDefault().Node;
        if (next != null) MoveFocus(next);
        return next != null;
    }

    /// <summary>Focuses the node of a subtree that is nearest to a point, preferring nodes that are fully visible.</summary>
    internal void FocusNear(SKPoint point, Node within)
    {
        if (FindNearest(point, within) is { } nearest) MoveFocus(nearest);
    }

    static Node? FindNearest(SKPoint point, Node within)
    {
        var viewport = within.StageBounds;
        return FocusableNodes(within).OrderByDescending(node => viewport.Contains(node.StageBounds) && !IsScrolledAway(node))
            .ThenBy(node => SKPoint.DistanceSquared(point, CenterOf(node.StageBounds))).FirstOrDefault();
    }

    /// <summary>
    /// Gives the focus back to the node that had it before a popup opened, unless the player has gone on to use the mouse, which needs
    /// it only in a text field.
    /// </summary>
    internal void ReturnFocus(Node node)
    {
        if (!usingKeyboard && node is not ITextTarget) return;
        MoveFocus(node);
        if (node.HasPrice) LoseFocus();
    }

    /// <summary>
    /// Moves the focus to the nearest node when the focused one was hidden or removed. If that has a price, nothing is focused until
    /// the player presses Tab or an arrow key.
    /// </summary>
    void RecoverFocus()
    {
        // A scene that is built behind the curtain may already have set its focus; it is hidden but must keep it.
        if (Curtain.IsDown) return;
        if (Focus != null && !IsShown(Focus)) LoseFocus();
        if (Focus != null) lastFocusCenter = CenterOf(Focus.StageBounds);
        else if (focusLost)
        {
            if (FindNearest(lastFocusCenter, InputRoot.KeyboardField ?? InputRoot) is { HasPrice: false } nearest) MoveFocus(nearest);
            // A board without focusable parts has the keys now.
            if (InputRoot.KeyboardField != null) focusLost = false;
        }
    }

    void LoseFocus()
    {
        MoveFocus(null);
        focusLost = usingKeyboard;
    }

    static Node? FindFirstPart(Node within)
    {
        var parts = FocusableNodes(within).ToList();
        return parts.Find(part => part.IsDefaultFocus) ?? parts.FirstOrDefault();
    }

    /// <summary>Whether a list or another node around it cuts off a part of it.</summary>
    static bool IsScrolledAway(Node node)
    {
        for (var ancestor = node.Parent; ancestor != null; ancestor = ancestor.Parent)
            if (ancestor.ClipsChildren && !ancestor.StageBounds.Contains(node.StageBounds)) return true;
        return false;
    }

    static IEnumerable<Node> FocusableNodes(Node within) => within.Subtree().Where(node => node.Focusable && IsShown(node));

    static bool IsShown(Node node)
    {
        for (var ancestor = node; ancestor != null; ancestor = ancestor.Parent)
            if (!ancestor.Visible || ancestor.Opacity < .01f) return false;
        return true;
    }

    /// <summary>The cost of moving the focus between two rectangles with an arrow key; infinite in the wrong direction.</summary>
    static float NavigationCost(Key arrow, SKRect from, SKRect to)
    {
        // The gaps along the key's direction and across it.
        var (ahead, aside) = arrow switch
        {
            Key.Right => (to.Left - from.Right, GapBetween(from.Top, from.Bottom, to.Top, to.Bottom)),
            Key.Left => (from.Left - to.Right, GapBetween(from.Top, from.Bottom, to.Top, to.Bottom)),
            Key.Down => (to.Top - from.Bottom, GapBetween(from.Left, from.Right, to.Left, to.Right)),
            Key.Up => (from.Top - to.Bottom, GapBetween(from.Left, from.Right, to.Left, to.Right)),
            _ => (-1, 0),
        };
        if (ahead < 0) return float.PositiveInfinity;
        var penalty = aside > 0 ? OffAxisPenalty + aside : 0;
        var tieBreaker = SKPoint.Distance(CenterOf(from), CenterOf(to)) * .01f;
        return ahead + penalty + tieBreaker;
    }

    static float GapBetween(float start, float end, float otherStart, float otherEnd) =>
        Math.Max(0, Math.Max(start, otherStart) - Math.Min(end, otherEnd));

    static SKPoint CenterOf(SKRect rect) => new(rect.MidX, rect.MidY);
}
