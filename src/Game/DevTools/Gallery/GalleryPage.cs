namespace LanternStreet.Game.DevTools;

/// <summary>One page of the gallery. The tests audit and photograph every page, and the frame benchmark measures it.</summary>
/// <param name="Name">Unique. Names the screenshot, and opens the page with <c>./play --gallery NAME</c>.</param>
/// <param name="Scene">Sets up the sample life and creates the scene.</param>
/// <param name="Panel">Creates a panel to open above the scene, if the page has one.</param>
public sealed record GalleryPage(string Name, Func<GameStage, Node> Scene, Func<GameStage, Sheet>? Panel = null)
{
    // Lazy, so that a normal start of the game never pays for the reflection.
    static readonly Lazy<GalleryPage[]> all = new(FindAll);

    /// <summary>The pages of every <see cref="IGalleryPageSet"/>: sets by class name, pages in the order of their set.</summary>
    public static IReadOnlyList<GalleryPage> All => all.Value;

    /// <summary>
    /// Starts a new life that has left school, so that no page sees the state of another, and creates the scene. Neither the first day's guide nor the
    /// card of the season covers it.
    /// </summary>
    public Node CreateScene(GameStage game)
    {
        game.DataManager.initPlayerData();
        game.PlayerData.gameStatus = FirstDayStep.Over;
        game.PlayerData.seasonTip = int.MaxValue;
        game.DataManager.GetCerById(CertificateId.School);
        return Scene(game);
    }

    /// <summary>Adds the scene to <paramref name="parent"/> and opens the panel.</summary>
    public void Show(GameStage game, Node parent)
    {
        parent.Add(CreateScene(game));
        Panel?.Invoke(game).Open(game);
    }

    static GalleryPage[] FindAll() =>
    [
        .. typeof(IGalleryPageSet).Assembly.GetTypes()
            .Where(type => !type.IsAbstract && type.IsAssignableTo(typeof(IGalleryPageSet)))
            .OrderBy(type => type.FullName, StringComparer.Ordinal)
            .SelectMany(type => ((IGalleryPageSet)Activator.CreateInstance(type)!).Pages),
    ];
}
