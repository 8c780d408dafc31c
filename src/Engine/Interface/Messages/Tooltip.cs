namespace LanternStreet.Engine.Interface;

/// <summary>
/// Shows the <see cref="Node.TooltipText"/> of the hovered node, above it or, if there is no space or a <see cref="Toast"/>, below it.
/// On a high node, such as a person, it then covers the lower end, so that what stands below can still be read. It hides while a toast
/// says the same.
/// </summary>
sealed class Tooltip : Column
{
    const float DelaySeconds = .45f;
    const float MaxTipWidth = 520;
    const float HighNode = 300;

    readonly Label label;
    Node? target;

    /// <summary>The node with a tip at which the player has pointed last, or null.</summary>
    Node? pointedAt;

    float hoverSeconds;

    public Tooltip()
    {
        Padding = (Gap.Block, 10);
        MaxWidth = MaxTipWidth;
        Surface = Surfaces.Dark;
        Dock = (Alignment.Start, Alignment.Start);
        Opacity = 0;
        label = AddChild(new Label("", TextStyle.Note, SKColors.White));
    }

    /// <summary>
    /// Called every frame with the hovered node. Uses the tip of that node or of its nearest ancestor that has one. What comes under a
    /// resting pointer, after a click or while a list scrolls, shows none: it would cover what the player looks for.
    /// </summary>
    /// <param name="node">The node, or null.</param>
    /// <param name="isPointedAt">Whether the player has just pointed at it.</param>
    public void SetHoveredNode(Node? node, bool isPointedAt)
    {
        while (node != null && string.IsNullOrEmpty(node.TooltipText)) node = node.Parent;
        if (isPointedAt) pointedAt = node;
        else if (node != pointedAt) node = null;
        if (node == target && (node == null || node.TooltipText == label.Text)) return;
        // While a tip is visible, the next one appears without the delay.
        hoverSeconds = Opacity > 0 && node != null ? DelaySeconds : 0;
        target = node;
        label.Text = node?.TooltipText ?? "";
        StopMotions(nameof(Opacity));
        Opacity = 0;
    }

    protected override void Update(float seconds)
    {
        if (target is not { OnStage: true }) return;
        if (Toasts.Any(toast => toast.Text == label.Text))
        {
            StopMotions(nameof(Opacity));
            Opacity = 0;
            return;
        }
        if (Opacity > 0)
        {
            // A notification may have appeared under the tip.
            if (CoversToast(StageBounds)) Position(target);
            return;
        }
        hoverSeconds += seconds;
        if (hoverSeconds < DelaySeconds) return;
        Position(target);
        FadeTo(1, .12f).Named(nameof(Opacity));
    }

    void Position(Node node)
    {
        var bounds = node.StageBounds;
        var size = PreferredSize(MaxTipWidth);
        var x = bounds.MidX - size.Width / 2;
        // At the screen's left edge, the tip begins where the node does, so that it covers nothing that stands left of it.
        if (x < Gap.Tight) x = bounds.Left;
        x = Math.Clamp(x, Gap.Tight, Scene.Stage.Width - size.Width - Gap.Tight);
        var above = bounds.Top - size.Height - Gap.Inner;
        var below = bounds.Height < HighNode ? bounds.Bottom + Gap.Inner : bounds.Bottom - size.Height;
        below = Math.Min(below, Scene.Stage.Height - size.Height - Gap.Tight);
        var hasRoomAbove = above >= Gap.Tight && !CoversToast(SKRect.Create(x, above, size.Width, size.Height));
        Margin = new Padding(x, hasRoomAbove ? above : below, 0, 0);
    }

    IEnumerable<Toast> Toasts => Stage.Notices.Children.OfType<Toast>().Where(toast => toast.Visible);

    bool CoversToast(SKRect area) => Toasts.Any(toast => toast.StageBounds.IntersectsWith(area));
}
