using LanternStreet.Game.Exam.Birth;
using LanternStreet.Game.Exam.Dressing;
using LanternStreet.Game.Exam.Naming;
using LanternStreet.Game.Shell.Loading;
using LanternStreet.Game.Shell.Menus;
using LanternStreet.Game.Shell.Venues;
using LanternStreet.Game.Start.Channels;
using LanternStreet.Game.Start.Opening;
using LanternStreet.Game.Street.City;

namespace LanternStreet.Game.DevTools;

/// <summary>Something to look at, try or hear, alone on the stage: a scene, and if wanted a panel that opens above it.</summary>
public sealed record GalleryPage(string Name, Func<GameStage, Node> Scene, Func<GameStage, Sheet>? Panel = null)
{
    /// <summary>Everything there is: what is built newly gets its page the same day.</summary>
    public static IReadOnlyList<GalleryPage> All { get; } =
    [
        new("city", City),
        new("city-shop", City, PanelPages.Shop),
        new("consent", City, stage => new PrivacyPanel(stage, () => { }, () => { })),
        new("title", stage => new TitleScreen(stage)),
        new("intro", stage => new Intro(stage)),
        new("clips", stage => new ClipsPage(stage)),
        new("notices", stage => new TitleScreen(stage), stage => new NoticePanel(stage)),
        new("credits", stage => new TitleScreen(stage), stage => new CreditsPanel(stage)),
        new("settings", City, stage => new Option(stage)),
        new("street-guide", City, stage => new StreetGuide(stage)),
        new("load", City, stage => new LoadPanel(stage)),
        new("loading", Riding),
        new("naming", stage => new RoleName(stage)),
        .. BirthPages.All,
        new("look", stage => new CreateRolePanel(stage)),
        new("try-on", stage => new RoleSkinPanel(stage)),
        new("university", UniversityPages.FirstDay),
        new("university-day", UniversityPages.LastDay),
        new("slots", stage => new CreateRolePanel(stage), stage => new CreatePlayerUI(stage)),
        .. StreetPages.All,
        new("closed", MessagePages.Closed),
        new("question", MessagePages.Question),
        new("news", MessagePages.News),
        new("reward", MessagePages.Reward),
        new("blocks", BlocksPage.Make),
        new("cards", CardsPage.Make),
        new("fields", FieldsPage.Make),
        new("charts", ChartsPage.Make),
        new("effects", EffectsPage.Make),
        new("drag", DragPage.Make),
        new("physics", PhysicsPage.Make),
        new("venue", In("shop"), PanelPages.Shop),
        new("list", In("hospital"), PanelPages.Clinic),
        new("ask", In("home"), PanelPages.Estate),
        new("side", In("home"), PanelPages.Self),
        new("phone", In("cafe"), PanelPages.Bank),
        new("paper", In("cafe"), PanelPages.Newspaper),
        new("guide", FirstSteps),
        new("talk", TalkPages.FaceToFace),
        new("chat", In("bar"), TalkPages.Telephone),
        .. HudPages.All,
        .. ExamPages.All,
        .. PipesPage.All,
        .. StarPages.All,
        .. FinancePages.All,
        .. SocialPages.All,
        .. ShoppingPages.All,
        .. CareerPages.All,
        .. StudyPages.All,
        .. WorkPages.All,
        .. HomePages.All,
        .. VenuePages.All,
        .. ExamGamePages.All,
        new("rooms", stage => new RoomsPage(stage)),
        new("people", stage => new PeoplePage(stage)),
        new("icons", IconsPage.Make),
        new("sounds", SoundsPage.Make),
    ];

    /// <summary>The scene of a new life: what another page has done to its own stays there.</summary>
    public Node Begin(GameStage stage)
    {
        stage.DataManager.initPlayerData();
        return Scene(stage);
    }

    public void Show(GameStage stage, Node wall)
    {
        wall.Add(Begin(stage));
        Panel?.Invoke(stage).Open(stage);
    }

    static Town City(GameStage stage) => new(stage.GameData, Light.Dusk, Season.Autumn, stage.Dice) { Strolls = true };

    static Node Riding(GameStage stage)
    {
        var ride = new BikeRide(stage);
        ride.After(0, () => ride.Go());
        return ride;
    }

    static Node FirstSteps(GameStage stage)
    {
        var town = new Town(stage.GameData, Light.Noon, Season.Spring, stage.Dice);
        var gym = town.Buildings.First(building => building.Spot.Art == "gym");
        var pointer = new Pointer(gym, stage.Say("先去动一动。长椅上已经有人了。", "先去動一動。長椅上已經有人了。",
            "Get some exercise first. The bench is taken."));
        gym.Pressed = pointer.Remove;
        town.Add(pointer);
        return town;
    }

    static Func<GameStage, Node> In(string name) => stage => new RoomView(name, stage.GameData, Light.Dusk, Season.Summer);
}
