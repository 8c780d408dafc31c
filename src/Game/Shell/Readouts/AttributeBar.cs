namespace LanternStreet.Game.Shell.Readouts;

/// <summary>A bar with the five attributes. When one changes, it slides in from an edge of the screen for a few seconds.</summary>
sealed class AttributeBar : Row
{
    const float HiddenMargin = -160;
    const float SlideSeconds = .3f;
    const float AutoHideSeconds = 3.2f;
    const string AutoHideMotion = "AutoHide";

    readonly AttributeBarItem[] items;
    float shownMargin;
    bool isAtTop;

    /// <param name="game">The stage.</param>
    /// <param name="shownMargin">The distance from the edge while the bar is shown.</param>
    /// <param name="isAtTop">Whether the bar comes from the top edge instead of the bottom edge.</param>
    public AttributeBar(GameStage game, float shownMargin, bool isAtTop = false) : base(Gap.Block)
    {
        Padding = (Gap.Edge, Gap.Tight);
        Surface = Surfaces.Dark;
        BitmapCacheMargin = Gap.Edge;
        MoveTo(shownMargin, isAtTop);
        Touchable = true;
        Visible = false;
        items = [.. AttributeStyle.All.Select(attribute => AddChild(new AttributeBarItem(game, attribute)))];
        Add(new StateSubscription(game, Refresh));
    }

    /// <summary>Moves the bar to the top or the bottom edge. If it is shown, it slides in there.</summary>
    public void MoveTo(float shownMargin, bool isAtTop = false)
    {
        this.shownMargin = shownMargin;
        this.isAtTop = isAtTop;
        Dock = (Alignment.End, isAtTop ? Alignment.Start : Alignment.End);
        EdgeMargin = HiddenMargin;
        if (OnStage && Visible) ShowForAWhile();
    }

    float EdgeMargin
    {
        get => isAtTop ? Margin.Top : Margin.Bottom;
        set => Margin = isAtTop ? new Padding(Gap.Edge, value, Gap.Edge, 0) : new Padding(Gap.Edge, 0, Gap.Edge, value);
    }

    void Refresh()
    {
        var changedCount = items.Count(item => item.Refresh());
        if (changedCount > 0) ShowForAWhile();
    }

    void ShowForAWhile()
    {
        SlideTo(shownMargin);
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
