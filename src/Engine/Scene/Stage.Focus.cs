namespace LanternStreet.Engine.Scene;

public partial class Stage
{
    /// <summary>
    /// Added to the cost of a node that is not in line with the focus, so that arrow keys prefer one straight ahead.
    /// </summary>
    const float OffAxisPenalty = 2000;

    /// <summary>What reaches this far beyond an edge still counts as visible, such as the first and the last house of a street.</summary>
    const float EdgeTolerance = 20;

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

    /// <summary>The <see cref="Node.KeyboardField"/> of what receives input, or null.</summary>
    Node? KeyboardField => InputRoot.Subtree().Select(node => node.KeyboardField).OfType<Node>().FirstOrDefault();

    /// <summary>Whether the last input came from the keyboard, so that the player needs to see where it goes.</summary>
    public bool IsUsingKeyboard => usingKeyboard;

    /// <summary>
    /// Moves the focus to the next (1) or previous (-1) focusable node in tree order, wrapping around. A game's board is a single
    /// stop: its first part or, if keys play it as a whole, no focus.
    /// </summary>
    internal void FocusNext(int step)
    {
        List<Node?> stops = [.. FocusableNodes(InputRoot)];
        if (KeyboardField is { } field)
        {
            var part = Focus?.IsInSubtreeOf(field) == true ? Focus : FindFirstPart(field);
            stops.RemoveAll(node => node!.IsInSubtreeOf(field));
            stops.Insert(0, part);
        }
        if (stops.Count == 0) return;
        var index = stops.IndexOf(Focus);
        if (index >= 0)
        {
            MoveFocus(stops[(index + step + stops.Count) % stops.Count]);
            return;
        }

        // Without a focus, it begins with what is in view, such as the page of the street that is shown.
        var shown = stops.FindAll(stop => stop == null || IsInView(stop, InputRoot));
        MoveFocus((shown.Count > 0 ? shown : stops)[step < 0 ? ^1 : 0]);
    }

    /// <summary>
    /// Focuses the main control of a scene, or of a popup that fills the stage. Without one, nothing is focused: the first control
    /// is often that of the settings. A smaller popup starts at its first control, so that Enter does not confirm it by accident.
    /// What has a price is left out, but if there is nothing else, the next Tab or arrow key leads there.
    /// </summary>
    void FocusDefault()
    {
        var isSmallPopup = InputRoot != Root && !InputRoot.CoversStage;
        var controls = FocusableNodes(InputRoot).Where(node => isSmallPopup || node.IsDefaultFocus).ToList();
        if (controls.Find(node => !node.HasPrice) is { } first) MoveFocus(first);
        else if (controls.Count > 0 && !focusLost) (focusLost, lastFocusCenter) = (true, CenterOf(controls[0].StageBounds));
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

    /// <summary>
    /// Moves the focus to the nearest part of a board in the quarter that an arrow key points to. One straight ahead is not preferred,
    /// because the parts between two rows could not be reached then.
    /// </summary>
    void FocusPartTowards(Key arrow, Node board)
    {
        var from = CenterOf(Focus!.StageBounds);
        var parts = FocusableNodes(board).Where(part => IsInQuarter(arrow, CenterOf(part.StageBounds) - from));
        if (parts.MinBy(part => SKPoint.DistanceSquared(from, CenterOf(part.StageBounds))) is { } nearest) MoveFocus(nearest);
        else FocusTowards(arrow, board);
    }

    static bool IsInQuarter(Key arrow, SKPoint way) => arrow switch
    {
        Key.Right => way.X > 0 && way.X >= Math.Abs(way.Y),
        Key.Left => way.X < 0 && -way.X >= Math.Abs(way.Y),
        Key.Down => way.Y > 0 && way.Y >= Math.Abs(way.X),
        Key.Up => way.Y < 0 && -way.Y >= Math.Abs(way.X),
        _ => false,
    };

    /// <summary>Focuses the node of a subtree that is nearest to a point, preferring nodes that are fully visible.</summary>
    internal void FocusNear(SKPoint point, Node within)
    {
        if (FindNearest(point, within) is { } nearest) MoveFocus(nearest);
    }

    static Node? FindNearest(SKPoint point, Node within) => FocusableNodes(within)
        .OrderByDescending(node => IsInView(node, within))
        .ThenBy(node => SKPoint.DistanceSquared(point, CenterOf(node.StageBounds)))
        .FirstOrDefault();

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
            var field = KeyboardField;
            if (FindNearest(lastFocusCenter, field ?? InputRoot) is { HasPrice: false } nearest) MoveFocus(nearest);
            // A board without focusable parts has the keys now.
            if (field != null) focusLost = false;
        }
    }

    /// <summary>Where the next Tab or arrow key leads because what is there has a price, or null.</summary>
    internal SKPoint? AwaitedFocus
    {
        get => focusLost ? lastFocusCenter : null;
        set => (focusLost, lastFocusCenter) = (usingKeyboard && value != null, value ?? lastFocusCenter);
    }

    void LoseFocus()
    {
        MoveFocus(null);
        focusLost = usingKeyboard;
    }

    /// <summary>The main control of a subtree, or else its first.</summary>
    static Node? FindFirstPart(Node within)
    {
        var parts = FocusableNodes(within).ToList();
        return parts.Find(part => part.IsDefaultFocus) ?? parts.FirstOrDefault();
    }

    /// <summary>Whether a list or another node around it cuts off a part of it.</summary>
    static bool IsScrolledAway(Node node)
    {
        for (var ancestor = node.Parent; ancestor != null; ancestor = ancestor.Parent)
            if (ancestor.ClipsChildren && !Holds(ancestor, node)) return true;
        return false;
    }

    static bool IsInView(Node node, Node within) => Holds(within, node) && !IsScrolledAway(node);

    static bool Holds(Node viewport, Node node) =>
        SKRect.Inflate(viewport.StageBounds, EdgeTolerance, EdgeTolerance).Contains(node.StageBounds);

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
