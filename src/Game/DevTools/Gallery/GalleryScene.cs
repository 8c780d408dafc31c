namespace LanternStreet.Game.DevTools;

/// <summary>Shows one <see cref="GalleryPage"/>, and a bar to change the page and the language.</summary>
public sealed class GalleryScene : Scene
{
    const string DefaultPage = "city";

    readonly int pageIndex;

    GalleryScene(GameStage game, int pageIndex) : base(game, PlaceId.Title) => this.pageIndex = pageIndex;

    /// <summary>Opens the gallery at the page with this name. Returns false if there is none.</summary>
    public static bool Open(GameStage game, string? pageName = null)
    {
        var index = GalleryPage.All.Select(page => page.Name).ToList().IndexOf(pageName ?? DefaultPage);
        if (index < 0) return false;
        Open(game, index);
        return true;
    }

    // The base method is not called: the page's own scene sets the current place.
    protected override void OnEnterStage()
    {
        GalleryPage.All[pageIndex].Show(Game, this);
        // In the game, a page is itself the scene that gets the keys.
        Game.KeyListener ??= Children[^1];

        // On the notice layer, so that it stays usable above an open panel.
        Game.Notices.Clear();
        Game.Notices.Add(NavigationBar());
    }

    /// <summary>
    /// Replaces whatever is on the screen. A page may have led on to another scene of the game, which must not outlive its life.
    /// </summary>
    static void Open(GameStage game, int index)
    {
        var count = GalleryPage.All.Count;
        game.ShowScene(() => new GalleryScene(game, (index + count) % count));
    }

    Row NavigationBar() => new Row(Gap.Inner)
    {
        new IconButton("left", () => Open(Game, pageIndex - 1)),
        new Dropdown([.. GalleryPage.All.Select(page => page.Name)], pageIndex) { Changed = index => Open(Game, index) }
            .FixedWidth(360).FixedHeight(44),
        new IconButton("right", () => Open(Game, pageIndex + 1)),
        LanguageButton("简", Language.Simplified),
        LanguageButton("繁", Language.Traditional),
        LanguageButton("En", Language.English),
    }.WithSurface(Surfaces.Dark, (Gap.Inner, Gap.Tiny)).Dock(Alignment.Center, Alignment.End);

    Button LanguageButton(string text, Language language) =>
        new(text, small: true) { Kind = ButtonKind.Secondary, Pressed = () => Game.SetLanguage(language) };
}
