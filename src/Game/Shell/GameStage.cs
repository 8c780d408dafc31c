using LanternStreet.Core.Save;
using LanternStreet.Engine.Storage;
using LanternStreet.Game.Shell.Clips;
using LanternStreet.Game.Shell.Loading;
using LanternStreet.Game.Shell.Platform;
using LanternStreet.Game.Shell.Tips;
using LanternStreet.Game.Shell.Wiring;

namespace LanternStreet.Game.Shell;

/// <summary>
/// The game's stage. It holds the current life, the tables, the settings and the services that all screens share.
/// Every scene and panel receives it in its constructor.
/// </summary>
public sealed class GameStage : Stage
{
    public const string LanguageKey = "GameLanguage";
    const string FullScreenKey = "FullScreen";
    const float StationFadeSeconds = .28f;

    /// <summary>Creates the current scene. Kept so that the scene can be rebuilt in another language.</summary>
    Func<Scene>? createCurrentScene;

    public GameData GameData { get; }
    public Settings Settings { get; }

    /// <summary>The same settings, for rules that keep a value for the machine and not for one life.</summary>
    public ISettings CoreSettings => field ??= new CoreSettingsAdapter(Settings);

    /// <summary>The current life: its state and all rules. Scenes and venue panels reach it as <c>Life</c>.</summary>
    public DataManager DataManager { get; }
    public PlayerData PlayerData => DataManager.PlayerData;

    /// <summary>Receives what the rules ask of the screen.</summary>
    public GameShell Shell { get; }

    public GlobalTip GlobalTip { get; }
    public ZumoVideo ZumoVideo { get; }
    public LoadingPanel LoadingPanel { get; }
    public InterruptionQueue Interruptions { get; }

    // Implemented in App: see GameWiring.
    public ISceneFactory Scenes { get; }
    public IDoors Doors { get; }
    public IViewFactory Views { get; }
    public IDarkPanel DarkPanel { get; }
    public IEvents Events { get; }

    /// <summary>The publishing services: login, age check, advertising and analytics.</summary>
    public PlatformServices Platforms { get; }

    /// <summary>Whether <see cref="Quit"/> was called. The window closes after the current frame.</summary>
    public bool QuitRequested { get; private set; }

    /// <summary>Creates a stage with a new life. Call it through App's <c>GameFactory</c>, which supplies the wiring.</summary>
    internal GameStage(
        GameData data, Settings settings, TimeProvider clock, int seed, SaveSlots? slots, PlatformServices platforms,
        Func<GameStage, GameWiring> wire) : base(seed)
    {
        GameData = data;
        Settings = settings;
        Platforms = platforms;
        Language = StoredLanguage(settings) ?? Language;
        GameData.GameLanguage = (int)Language;
        IsFullScreen = settings.GetInt(FullScreenKey) != 0;
        FullScreenChanged += () => settings.Set(FullScreenKey, IsFullScreen ? 1 : 0);
        GlobalTip = new GlobalTip(this);
        ZumoVideo = new ZumoVideo(this);
        LoadingPanel = new LoadingPanel(this);
        Interruptions = Root.AddChild(new InterruptionQueue(this));
        WindowRestored += () => Platforms.Advertising.LogAction("START_APP");
        Shell = new GameShell(this);
        DataManager = DataManager.NewLife(data, Shell, clock, new Random(seed), slots);
        DataManager.BusinessCompanyMode = settings.GetInt(nameof(DataManager.BusinessCompanyMode), fallback: 1) != 0;

        var wiring = wire(this);
        Scenes = wiring.Scenes;
        Doors = wiring.Doors;
        Views = wiring.Views;
        DarkPanel = wiring.DarkPanel;
        Events = wiring.Events;
    }

    /// <summary>The language in the settings, or null if they hold no valid one.</summary>
    public static Language? StoredLanguage(Settings settings)
    {
        var language = (Language)settings.GetInt(LanguageKey);
        return Enum.IsDefined(language) ? language : null;
    }

    /// <summary>The text with this id in the table CommonContent, in the current language.</summary>
    public string Text(int id) => DataManager.GetCommonContentById(id);

    /// <summary>Why an action is not possible; empty if it is.</summary>
    public string Text(Refusal? refusal) => refusal?.TextFrom(DataManager) ?? "";

    /// <summary>Like <see cref="Text(Refusal?)"/>, but for a price that the player cannot pay it says how many coins are missing.</summary>
    public string Text(Refusal? refusal, long price) => refusal == Refusal.NoMoney
        ? string.Format(Text(SharedTxt.CoinsMissing), price - PlayerData.money)
        : Text(refusal);

    /// <summary>One of several texts that somebody says again and again, such as greetings. They take turns.</summary>
    public string TextInTurn(IEnumerable<int> ids) => DataManager.GetCommonContentInTurn(ids, Random);

    /// <summary>Plays the street's music, which depends on the hour. A place with other music calls it when it is left.</summary>
    public void PlayStreetMusic() => Sound.PlayMusic(MusicId.Street, PlayerData.hour);

    /// <summary>Shows the scene with a <see cref="SceneName"/> at once, and closes all popups.</summary>
    public void LoadScene(string name)
    {
        if (name == SceneName.Title) Interruptions.DropWaiting();
        ShowScene(() => Scenes.Create(name));
    }

    /// <summary>Moves the life to a birth station and saves it, then fades to that station's scene.</summary>
    public void GoToStation(BirthStation station)
    {
        DataManager.SaveAtStation(station);
        Curtain.Transition(() => ShowScene(Scenes.CreateForStation), StationFadeSeconds);
    }

    /// <summary>
    /// Creates and shows a scene, and closes all popups. The scene is created again when the language changes, so it must
    /// keep all lasting state in the life.
    /// </summary>
    public void ShowScene(Func<Scene> createScene)
    {
        createCurrentScene = createScene;
        Popups.CloseAll();
        Screen.Clear();
        Screen.Add(createScene());
    }

    /// <summary>Changes the language, stores it in the settings, and rebuilds the current scene.</summary>
    public void SetLanguage(Language language)
    {
        Settings.Set(LanguageKey, (int)language);
        GameData.GameLanguage = (int)language;
        Language = language;
        if (createCurrentScene != null) ShowScene(createCurrentScene);
    }

    /// <summary>
    /// Settles a running mini-game, and saves the life if one is played. Returns false if saving failed. The player can then stay, so
    /// nothing is settled before a first save has shown that there is room on the disk.
    /// </summary>
    public bool SaveProgress()
    {
        var unsettled = Popups.Subtree().OfType<ISettlesOnQuit>().ToArray();
        if (unsettled.Length > 0 && DataManager.Slots != null && !DataManager.Progress.Save()) return false;
        foreach (var popup in unsettled) DataManager.Progress.RecordQuitSettlement(popup.QuitNoticeTextId, popup.SettleOnQuit);
        return DataManager.Progress.Save();
    }

    public void Quit() => QuitRequested = true;
}
