namespace LanternStreet.Engine.Interface;

/// <summary>Shows the <see cref="Node.Tip"/> of the hovered node, above it or, if there is no space, below it.</summary>
sealed class Tooltip : Column
{
    const float DelaySeconds = .45f;
    const float MaxTipWidth = 380;

    readonly Label label;
    Node? target;
    float hoverSeconds;

    public Tooltip()
    {
        Padding = (Gap.Block, 10);
        MaxWidth = MaxTipWidth;
        Surface = Surfaces.Night;
        Dock = (Place.Start, Place.Start);
        Opacity = 0;
        label = Put(new Label("", TextStyle.Note, SKColors.White));
    }

    /// <summary>
    /// Called every frame with the hovered node. Uses the tip of that node or of its nearest ancestor that has one.
    /// </summary>
    public void About(Node? node)
    {
        while (node != null && string.IsNullOrEmpty(node.Tip)) node = node.Parent;
        if (node == target && (node == null || node.Tip == label.Text)) return;
        // While a tip is visible, the next one appears without the delay.
        hoverSeconds = Opacity > 0 && node != null ? DelaySeconds : 0;
        target = node;
        label.Text = node?.Tip ?? "";
        StopMotions(nameof(Opacity));
        Opacity = 0;
    }

    protected override void Update(float seconds)
    {
        if (target is not { OnStage: true } || Opacity > 0) return;
        hoverSeconds += seconds;
        if (hoverSeconds < DelaySeconds) return;
        PositionNear(target.StageBounds);
        FadeTo(1, .12f).Named(nameof(Opacity));
    }

    void PositionNear(SKRect bounds)
    {
        var size = PreferredSize(MaxTipWidth);
        var x = Math.Clamp(bounds.MidX - size.Width / 2, Gap.Tight, Scene.Stage.Width - size.Width - Gap.Tight);
        var above = bounds.Top - size.Height - Gap.Inner;
        var below = Math.Min(bounds.Bottom + Gap.Inner, Scene.Stage.Height - size.Height - Gap.Tight);
        var y = above >= Gap.Tight ? above : below;
        Margin = new Padding(x, y, 0, 0);
    }
}
