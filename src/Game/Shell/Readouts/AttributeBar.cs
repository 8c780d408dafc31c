namespace LanternStreet.Game.Shell.Readouts;

/// <summary>A bar with the five attributes. When one changes, it slides up from the bottom edge for a few seconds.</summary>
sealed class AttributeBar : Row
{
    const float HiddenMargin = -160;
    const float SlideSeconds = .3f;
    const float AutoHideSeconds = 3.2f;
    const string AutoHideMotion = "AutoHide";

    readonly float shownMargin;
    readonly AttributeBarItem[] items;

    /// <param name="shownMargin">The distance from the bottom edge while the bar is shown.</param>
    public AttributeBar(GameStage game, float shownMargin) : base(Gap.Block)
    {
        this.shownMargin = shownMargin;
        Padding = (Gap.Edge, Gap.Tight);
        Surface = Surfaces.Dark;
        BitmapCacheMargin = Gap.Edge;
        Dock = (Alignment.Center, Alignment.End);
        Margin = new Padding(Gap.Edge, 0, Gap.Edge, HiddenMargin);
        Touchable = true;
        Visible = false;
        items = [.. AttributeStyle.All.Select(attribute => AddChild(new AttributeBarItem(game, attribute)))];
        Add(new StateSubscription(game, Refresh));
    }

    void Refresh()
    {
        var changedCount = items.Count(item => item.Refresh());
        if (changedCount == 0) return;
        SlideTo(shownMargin);
        After(AutoHideSeconds, () => SlideTo(HiddenMargin)).Named(AutoHideMotion);
    }

    void SlideTo(float margin)
    {
        StopMotions(AutoHideMotion);
        StopMotions(nameof(SlideTo));
        Visible = true;
        var start = Margin.Bottom;
        Animate(SlideSeconds, progress => Margin = Margin with { Bottom = float.Lerp(start, margin, progress) }, Ease.OutCubic)
            .Named(nameof(SlideTo))
            .Then(() => Visible = margin > 0);
    }
}
