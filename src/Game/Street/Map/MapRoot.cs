using LanternStreet.Game.Street.City;
using LanternStreet.Game.Street.Guide;

namespace LanternStreet.Game.Street.Map;

/// <summary>
/// The street is wider than the screen and has two pages. It slides under the pointer, with the wheel, the arrow keys and the
/// buttons at its edges, and always comes to rest on a page.
/// </summary>
public sealed class MapRoot : Node
{
    const float FullSlide = .6f;
    const float Swipe = 40;
    const float Give = .06f;
    const float PointsFor = 9;

    readonly GameStage game;
    readonly RoundButton left, right;
    float pressedAt, pageBefore;
    Pointer? pointer;

    public Town Town { get; }

    /// <summary>The page one looks at, 1 or 2. It is remembered until the game is closed.</summary>
    public int Page => game.DataManager.mapIndex;

    public MapRoot(GameStage game, Town town)
    {
        this.game = game;
        Town = town;
        Width = Stage.Width;
        Height = Stage.Height;
        Touchable = true;
        Add(town);
        left = AddChild(Edge("left", 1, Alignment.Start));
        left.Name = FirstDayGuide.BackToPage1;
        right = AddChild(Edge("right", 2, Alignment.End));
        town.Scroll = Page - 1;
        ShowEdges();
    }

    /// <summary>A drag that begins on a building slides the street, too.</summary>
    protected override bool CapturesDrag => true;

    /// <summary>Slides to a page.</summary>
    public void ChangeBg(int page)
    {
        game.DataManager.mapIndex = page;
        ShowEdges();
        StopMotions(nameof(ChangeBg));
        var from = Town.Scroll;
        Animate(FullSlide, at => Town.Scroll = float.Lerp(from, page - 1, at), Ease.OutCubic).Named(nameof(ChangeBg));
    }

    /// <summary>Slides until a building can be seen whole.</summary>
    public void Show(Building building)
    {
        var box = building.StageBounds;
        if (box.Left < 0) ChangeBg(1);
        if (box.Right > Width) ChangeBg(2);
    }

    /// <summary>Shows where a building is and says why, until somebody goes there or has seen enough.</summary>
    public void PointAt(int senceId, int text)
    {
        StopPointing();
        if (Town.Find(senceId) is not { } building) return;
        Show(building);
        pointer = new Pointer(building.PointerTarget, game.Text(text));
        pointer.Show(game);
        pointer.After(PointsFor, StopPointing);
    }

    public void StopPointing()
    {
        pointer?.Remove();
        pointer = null;
    }

    protected override void OnPress(Touch touch)
    {
        StopMotions(nameof(ChangeBg));
        pressedAt = touch.StagePosition.X;
        pageBefore = Town.Scroll;
    }

    protected override void OnDrag(Touch touch) =>
        Town.Scroll = Math.Clamp(pageBefore + (pressedAt - touch.StagePosition.X) / Town.ScrollWidth, -Give, 1 + Give);

    protected override void OnRelease(Touch touch)
    {
        var way = pressedAt - touch.StagePosition.X;
        ChangeBg(way > Swipe ? 2 : way < -Swipe ? 1 : Page);
    }

    protected override bool OnWheel(float notches, Touch touch)
    {
        ChangeBg(notches < 0 ? 2 : 1);
        return true;
    }

    protected override void OnFocusInside(Node focused)
    {
        if (focused is Building building) Show(building);
    }

    /// <summary>The arrow keys, as long as they do not lead from one building to the next.</summary>
    public bool TurnPage(Key key)
    {
        if (key is not (Key.Left or Key.Right)) return false;
        ChangeBg(key == Key.Left ? 1 : 2);
        return true;
    }

    RoundButton Edge(string icon, int page, Alignment side) => new RoundButton(icon, () => ChangeBg(page), 64)
        .Dock(side, Alignment.Center).Margin(new Padding(Gap.Block, 0, Gap.Block, 30));

    void ShowEdges()
    {
        left.Visible = Page == 2;
        right.Visible = Page == 1;
    }
}
