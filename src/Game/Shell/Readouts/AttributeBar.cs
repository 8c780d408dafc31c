namespace LanternStreet.Game.Shell.Readouts;

/// <summary>
/// A bar with the five attributes and the free points. It slides up from the bottom edge when the player opens it, and for a
/// few seconds when an attribute changes. Opened by the player, it also explains the attributes.
/// </summary>
sealed class AttributeBar : Row
{
    const float HiddenMargin = -160;
    const float HelpWidth = 340;
    const float SlideSeconds = .3f;
    const float AutoHideSeconds = 3.2f;
    const string AutoHideMotion = "AutoHide";

    public static readonly SKColor NoteColor = Colors.Rgb(0xd9d0f5);

    static readonly SKColor PointsColor = Colors.Rgb(0xffd98a);

    readonly GameStage game;
    readonly float shownMargin;
    readonly Label pointsLabel = new("", TextStyle.Lead, PointsColor);
    readonly Label helpLabel;
    readonly AttributeBarItem[] items;

    /// <summary>Whether the player has opened the bar, in which case it does not hide by itself.</summary>
    bool isOpen;

    /// <summary>Whether the bar is on the screen with its explanations, which make it almost as wide as the screen.</summary>
    public bool IsExplaining => Visible && helpLabel.Visible;

    /// <param name="shownMargin">The distance from the bottom edge while the bar is shown.</param>
    /// <param name="canSpendPoints">Whether the bar has the free points and the buttons to spend them.</param>
    public AttributeBar(GameStage game, float shownMargin, bool canSpendPoints = true) : base(Gap.Block)
    {
        this.game = game;
        this.shownMargin = shownMargin;
        Padding = (Gap.Edge, Gap.Tight);
        Surface = Surfaces.Dark;
        BitmapCacheMargin = Gap.Edge;
        Dock = (Alignment.Center, Alignment.End);
        Margin = new Padding(Gap.Edge, 0, Gap.Edge, HiddenMargin);
        Touchable = true;
        Visible = false;
        helpLabel = AddChild(new Label(game.Text(Txt.Help), TextStyle.Note, SKColors.White).FixedWidth(HelpWidth));
        items = [.. AttributeStyle.All.Select(attribute => AddChild(new AttributeBarItem(game, attribute, canSpendPoints)))];
        SetExplained(false);
        Add(new StateSubscription(game, Refresh));
        if (!canSpendPoints) return;
        Add(new Column
        {
            new Label(game.Text(SharedTxt.TalentPoints), TextStyle.Tiny, PointsColor).Centered(),
            pointsLabel.Centered(),
        });
    }

    public void Toggle()
    {
        if (isOpen) HideTalentPanel();
        else ShowTalentPanel();
    }

    /// <summary>Hides the bar if the player has opened it. Returns whether it was open.</summary>
    public bool CloseIfOpen()
    {
        if (!isOpen) return false;
        HideTalentPanel();
        return true;
    }

    void ShowTalentPanel()
    {
        isOpen = true;
        SetExplained(true);
        SlideTo(shownMargin);
    }

    void HideTalentPanel()
    {
        isOpen = false;
        SlideTo(HiddenMargin);
    }

    void Refresh()
    {
        pointsLabel.Text = game.PlayerData.point.ToString();
        var changedCount = items.Count(item => item.Refresh());
        if (changedCount == 0 || isOpen) return;
        SetExplained(false);
        SlideTo(shownMargin);
        After(AutoHideSeconds, HideTalentPanel).Named(AutoHideMotion);
    }

    void SetExplained(bool isExplained)
    {
        helpLabel.Visible = isExplained;
        foreach (var item in items) item.ShowsPurpose = isExplained;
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

    static class Txt
    {
        public const int Help = 725015;
    }
}
