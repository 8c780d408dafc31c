using LanternStreet.Game.Street.City;
using LanternStreet.Game.Street.Guide;

namespace LanternStreet.Game.Street.Map;

/// <summary>
/// Scrolls the street, which is two pages wide, by drag, wheel or edge buttons, and to the building with the focus. It always snaps to a page.
/// </summary>
public sealed class MapRoot : Node
{
    public const int LeftPage = 1;
    public const int RightPage = 2;

    const float SlideSeconds = .6f;
    const float MinSwipeDistance = 40;
    const float MaxOverscroll = .06f;
    const float PointerSeconds = 9;

    /// <summary>The slide, and the time that a player needs to notice it.</summary>
    const float SecondsToNotice = SlideSeconds + .5f;

    readonly GameStage game;
    readonly Pressable leftButton;
    readonly Pressable rightButton;
    float pressX;
    float scrollAtPress;
    Pointer? pointer;
    double hintScrollTime = double.NegativeInfinity;

    public TownView Town { get; }

    /// <summary>The current page. It is kept until the game is closed, but not saved.</summary>
    public int Page => game.DataManager.mapIndex;

    public MapRoot(GameStage game, TownView town)
    {
        this.game = game;
        Town = town;
        Width = Stage.Width;
        Height = Stage.Height;
        Touchable = true;
        Add(town);
        leftButton = AddChild(CreatePageButton("left", LeftPage, Alignment.Start));
        leftButton.Name = FirstDayGuide.LeftPageButtonName;
        rightButton = AddChild(CreatePageButton("right", RightPage, Alignment.End));
        town.Scroll = Page - LeftPage;
        UpdatePageButtons();
    }

    /// <summary>Whether a hint has just scrolled the street, so that a press was meant for another building.</summary>
    public bool HasJustScrolledToHint => Stage.Time - hintScrollTime < SecondsToNotice;

    /// <summary>A drag that starts on a building also scrolls the street.</summary>
    protected override bool CapturesDrag => true;

    /// <summary>Scrolls to a page.</summary>
    public void ChangeBg(int page)
    {
        var distance = (page - Page) * TownView.ScrollWidth;
        game.DataManager.mapIndex = page;
        UpdatePageButtons();
        StopMotions(nameof(ChangeBg));
        var from = Town.Scroll;
        Animate(SlideSeconds, progress => Town.Scroll = float.Lerp(from, page - LeftPage, progress), Ease.OutCubic)
            .Named(nameof(ChangeBg));
        if (Stage.Focus is BuildingView focused && !IsOnPage(focused)) Stage.MoveFocus(FindSuccessor(focused, distance));
    }

    /// <summary>Scrolls a building fully into view.</summary>
    public void Show(BuildingView building)
    {
        if (!IsOnPage(building)) ChangeBg(Page == LeftPage ? RightPage : LeftPage);
    }

    /// <summary>Judged by the position in the town, not on the stage, because the street may still be scrolling.</summary>
    bool IsOnPage(BuildingView building) =>
        Page == LeftPage ? building.X + building.Width <= Width : building.X >= TownView.ScrollWidth;

    /// <summary>The building that takes the place of another on the screen when the street scrolls.</summary>
    BuildingView FindSuccessor(BuildingView building, float distance) => Town.Buildings.Where(IsOnPage)
        .MinBy(candidate => SKPoint.Distance(new SKPoint(candidate.X, candidate.Y), new SKPoint(building.X + distance, building.Y)))!;

    /// <summary>Points at a building with a hint, until the player visits a building or the time is up.</summary>
    public void PointAt(int placeId, string text)
    {
        if (Town.Find(placeId) is not { } building) return;
        ScrollToHint(building);
        PointAt(building.PointerTarget, text);
    }

    /// <summary>Scrolls to a building that a hint or a message is about, or will be. The player has not asked for it.</summary>
    public void ScrollToHint(BuildingView building)
    {
        if (IsOnPage(building)) return;
        hintScrollTime = Stage.Time;
        // Where the player was, there is another building now. The keys go on with the hint instead.
        if (Stage.Focus is null or BuildingView) Stage.MoveFocus(null);
        Show(building);
    }

    /// <summary>Points at a building or a button with a hint, until the player visits a building or the time is up.</summary>
    public void PointAt(Node target, string text)
    {
        StopPointing();
        pointer = new Pointer(target, text);
        pointer.Show(game);
        pointer.After(PointerSeconds, StopPointing);
    }

    public void StopPointing()
    {
        pointer?.Remove();
        pointer = null;
    }

    protected override void OnPress(Touch touch)
    {
        StopMotions(nameof(ChangeBg));
        pressX = touch.StagePosition.X;
        scrollAtPress = Town.Scroll;
    }

    protected override void OnDrag(Touch touch)
    {
        var draggedPages = (pressX - touch.StagePosition.X) / TownView.ScrollWidth;
        Town.Scroll = Math.Clamp(scrollAtPress + draggedPages, -MaxOverscroll, 1 + MaxOverscroll);
    }

    protected override void OnRelease(Touch touch)
    {
        var distance = pressX - touch.StagePosition.X;
        ChangeBg(distance > MinSwipeDistance ? RightPage : distance < -MinSwipeDistance ? LeftPage : Page);
    }

    protected override bool OnWheel(float notches, Touch touch)
    {
        ChangeBg(notches < 0 ? RightPage : LeftPage);
        return true;
    }

    protected override void OnFocusInside(Node focused)
    {
        if (focused is BuildingView building) Show(building);
    }

    Pressable CreatePageButton(string icon, int page, Alignment side)
    {
        // Higher on the left, where people wait in the side street below it.
        var button = new Pressable(Gap.Tiny) { Pressed = () => ChangeBg(page), MinHeight = 56, BitmapCacheMargin = Gap.Edge };
        var arrow = new Icon(icon, 26, SKColors.White);
        var caption = new Label(game.Text(Txt.MoreStreet), TextStyle.Note.Strong, SKColors.White);
        return button.WithChildren(side == Alignment.Start ? [arrow, caption] : [caption, arrow])
            .WithSurface(Surfaces.Dark, (Gap.Block, 0))
            .Dock(side, Alignment.Center).Margin(new Padding(Gap.Block, 0, Gap.Block, side == Alignment.Start ? 184 : 30));
    }

    void UpdatePageButtons()
    {
        leftButton.Visible = Page == RightPage;
        rightButton.Visible = Page == LeftPage;
    }

    static class Txt
    {
        public const int MoreStreet = 725025;
    }
}
