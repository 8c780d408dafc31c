using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Street.Hud;

/// <summary>A button of the HUD: a round icon above its name, with a badge that shows the number of pending items.</summary>
class DockButton : Pressable
{
    const int MaxCount = 99;
    const float TileSize = 56;
    const float SmallTileSize = 42;
    const float MinButtonWidth = 76;
    const float SecondsBetweenCounts = .5f;

    static readonly Surface BadgeOfNews = Surfaces.Pill(Theme.Main);
    static readonly Surface QuietBadge = Surfaces.Pill(Theme.Soft);

    readonly IconTile tile;
    readonly Label countLabel = new("", TextStyle.Tiny.Strong, SKColors.White);
    readonly Row badge;
    float secondsSinceCount;

    /// <summary>Returns the number on the badge. With 0 there is no badge.</summary>
    public Func<int>? GetCount { get; init; }

    /// <summary>Returns whether the number on the badge is news. If not, the badge is grey. If null, it always is.</summary>
    public Func<bool>? IsNews { get; init; }

    /// <summary>Returns whether the button is visible. If null, it always is.</summary>
    public Func<bool>? IsShown { get; init; }

    /// <summary>Whether the icon swings for as long as there is a badge.</summary>
    public bool BlinksWithBadge { get; init; }

    /// <summary>Whether the icon swings to attract attention. A press stops it.</summary>
    public bool Blinks
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            if (value) tile.Swing(12, .8f);
            else tile.ResetVisualOffset();
        }
    }

    /// <param name="small">Fits the button into the HUD's top row.</param>
    public DockButton(GameStage game, string icon, SKColor color, int nameId, bool small = false)
        : this(game, icon, color, game.Text(nameId).Trim(), small) { }

    public DockButton(GameStage game, string icon, SKColor color, string name, bool small = false)
    {
        MinWidth = MinButtonWidth;
        Padding = (Gap.Tiny, 0);
        BitmapCacheMargin = Gap.Inner;
        tile = new IconTile(icon, small ? SmallTileSize : TileSize, color, round: true) { PausesWhenDimmed = true };
        badge = new Row { Justify = Alignment.Center, MinWidth = 28, MinHeight = 28 }
            .WithSurface(BadgeOfNews, (7, 0));
        badge.Add(countLabel);
        Add(new Column(small ? 0 : Gap.Tiny)
        {
            new BadgeAnchor(tile, badge),
            new Label(name, TextStyle.Tiny.Strong, SKColors.White).Centered(),
        });
        Add(new StateSubscription(game, Refresh));
    }

    protected void Refresh()
    {
        if (IsShown != null) Visible = IsShown();
        var count = GetCount?.Invoke() ?? 0;
        badge.Visible = count > 0;
        badge.Surface = IsNews?.Invoke() == false ? QuietBadge : BadgeOfNews;
        countLabel.Text = count > MaxCount ? "!" : count.ToString();
        if (BlinksWithBadge) Blinks = count > 0;
    }

    // No event of the life announces all that a badge counts, such as a reward that was claimed.
    protected override void Update(float seconds)
    {
        base.Update(seconds);
        secondsSinceCount += seconds;
        if (GetCount == null || secondsSinceCount < SecondsBetweenCounts) return;
        secondsSinceCount = 0;
        Refresh();
    }

    protected override void Press()
    {
        if (!BlinksWithBadge) Blinks = false;
        base.Press();
    }
}
