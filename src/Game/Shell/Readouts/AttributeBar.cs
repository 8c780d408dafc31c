namespace LanternStreet.Game.Shell.Readouts;

/// <summary>A bar with the five attributes. When one changes, it slides in from an edge of the screen for a few seconds.</summary>
sealed class AttributeBar : Row
{
    const float HiddenMarginBelow = -160;
    const float HiddenMarginAtSide = -960;
    const float SlideSeconds = .3f;
    const float AutoHideSeconds = 3.2f;
    const string AutoHideMotion = "AutoHide";

    readonly AttributeBarItem[] items;
    float distance;
    bool isAtTop;

    /// <param name="game">The stage.</param>
    /// <param name="distance">The distance from the bottom edge while the bar is shown.</param>
    public AttributeBar(GameStage game, float distance) : base(Gap.Block)
    {
        Padding = (Gap.Edge, Gap.Tight);
        Surface = Surfaces.Dark;
        BitmapCacheMargin = Gap.Edge;
        MoveTo(distance);
        Touchable = true;
        Visible = false;
        items = [.. AttributeStyle.All.Select(attribute => AddChild(new AttributeBarItem(game, attribute)))];
        Add(new StateSubscription(game, Refresh));
    }

    /// <summary>
    /// Moves the bar to a distance from the bottom edge, from which it slides in, or from the top edge. There it comes from the right,
    /// past whatever is above it. If it is shown, it slides in again.
    /// </summary>
    public void MoveTo(float distance, bool isAtTop = false)
    {
        this.distance = distance;
        this.isAtTop = isAtTop;
        Dock = (Alignment.End, isAtTop ? Alignment.Start : Alignment.End);
        EdgeMargin = HiddenMargin;
        if (OnStage && Visible) ShowForAWhile();
    }

    float HiddenMargin => isAtTop ? HiddenMarginAtSide : HiddenMarginBelow;

    /// <summary>The distance from the edge from which the bar slides in.</summary>
    float EdgeMargin
    {
        get => isAtTop ? Margin.Right : Margin.Bottom;
        set => Margin = isAtTop ? new Padding(0, distance, value, 0) : new Padding(Gap.Edge, 0, Gap.Edge, value);
    }

    void Refresh()
    {
        var changedCount = items.Count(item => item.Refresh());
        if (changedCount > 0) ShowForAWhile();
    }

    void ShowForAWhile()
    {
        SlideTo(isAtTop ? Gap.Edge : distance);
        After(AutoHideSeconds, () => SlideTo(HiddenMargin)).Named(AutoHideMotion);
    }

    void SlideTo(float margin)
    {
        StopMotions(AutoHideMotion);
        StopMotions(nameof(SlideTo));
        Visible = true;
        var start = EdgeMargin;
        Animate(SlideSeconds, progress => EdgeMargin = float.Lerp(start, margin, progress), Ease.OutCubic)
            .Named(nameof(SlideTo))
            .Then(() => Visible = margin > 0);
    }
}
