namespace LanternStreet.Engine.Scene;

public partial class Stage
{
    /// <summary>An arrow prefers what lies straight ahead to what is nearer but beside the way.</summary>
    const float Beside = 2000;

    bool playsByKeys, focusLost;
    SKPoint focusAt;

    /// <summary>The node that keys go to.</summary>
    public Node? Focus { get; private set; }
    public event Action? FocusMoved;

    public void MoveFocus(Node? node)
    {
        focusLost = false;
        if (Focus == node) return;
        var before = Focus;
        Focus = node;
        if (node != null) focusAt = Middle(node.StageBounds);
        before?.OnFocus(false);
        node?.OnFocus(true);
        for (var above = node?.Parent; above != null; above = above.Parent) above.OnFocusInside(node!);
        FocusMoved?.Invoke();
    }

    /// <summary>Goes on in reading order, or back.</summary>
    internal void FocusNext(int step)
    {
        var choices = Focusable(Foreground).ToList();
        if (choices.Count == 0) return;
        var now = Focus == null ? -1 : choices.IndexOf(Focus);
        MoveFocus(choices[now < 0 && step < 0 ? choices.Count - 1 : (now + step + choices.Count) % choices.Count]);
    }

    /// <summary>Begins at what leads on. A panel is read from its beginning: its question may be a serious one.</summary>
    void FocusFirst()
    {
        var next = Foreground == Root ? Focusable(Root).FirstOrDefault(node => node.LeadsOn) : null;
        if (next == null) FocusNext(1);
        else MoveFocus(next);
    }

    /// <summary>Goes to the neighbour that an arrow key points to, if there is one inside of a node.</summary>
    internal bool FocusTowards(Key arrow, Node within)
    {
        if (Focus is not { } focus) return false;
        var from = focus.StageBounds;
        var next = Focusable(within).Where(node => node != focus)
            .Select(node => (Node: node, Way: Way(arrow, from, node.StageBounds)))
            .Where(choice => choice.Way < float.PositiveInfinity)
            .OrderBy(choice => choice.Way).FirstOrDefault().Node;
        if (next != null) MoveFocus(next);
        return next != null;
    }

    /// <summary>Puts the focus on whatever can take it, can be seen whole, and is nearest to a point.</summary>
    internal void FocusNear(SKPoint at, Node within)
    {
        var window = within.StageBounds;
        var nearest = Focusable(within).OrderByDescending(node => window.Contains(node.StageBounds))
            .ThenBy(node => SKPoint.DistanceSquared(at, Middle(node.StageBounds))).FirstOrDefault();
        if (nearest != null) MoveFocus(nearest);
    }

    /// <summary>Where a row was sold or a button has done its duty, the nearest neighbour takes the focus over.</summary>
    void KeepFocus()
    {
        // A place that is made ready in the dark may say already where its keys begin.
        if (Curtain.IsDown) return;
        if (Focus != null && !IsShown(Focus)) LoseFocus();
        if (Focus != null) focusAt = Middle(Focus.StageBounds);
        else if (focusLost) FocusNear(focusAt, Foreground);
    }

    void LoseFocus()
    {
        MoveFocus(null);
        focusLost = playsByKeys;
    }

    static IEnumerable<Node> Focusable(Node within) => within.Tree().Where(node => node.Focusable && IsShown(node));

    static bool IsShown(Node node)
    {
        for (var above = node; above != null; above = above.Parent)
            if (!above.Visible || above.Opacity < .01f) return false;
        return true;
    }

    static float Way(Key arrow, SKRect from, SKRect to)
    {
        // Seen as if every arrow pointed to the right.
        var (ahead, aside) = arrow switch
        {
            Key.Right => (to.Left - from.Right, Apart(from.Top, from.Bottom, to.Top, to.Bottom)),
            Key.Left => (from.Left - to.Right, Apart(from.Top, from.Bottom, to.Top, to.Bottom)),
            Key.Down => (to.Top - from.Bottom, Apart(from.Left, from.Right, to.Left, to.Right)),
            Key.Up => (from.Top - to.Bottom, Apart(from.Left, from.Right, to.Left, to.Right)),
            _ => (-1, 0),
        };
        return ahead < 0 ? float.PositiveInfinity
            : ahead + (aside > 0 ? Beside + aside : 0) + SKPoint.Distance(Middle(from), Middle(to)) * .01f;
    }

    static float Apart(float start, float end, float otherStart, float otherEnd) =>
        Math.Max(0, Math.Max(start, otherStart) - Math.Min(end, otherEnd));

    static SKPoint Middle(SKRect box) => new(box.MidX, box.MidY);
}
