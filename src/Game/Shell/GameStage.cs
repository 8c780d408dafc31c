using LanternStreet.Core.Save;
using LanternStreet.Engine.Storage;
using LanternStreet.Game.Shell.Clips;
using LanternStreet.Game.Shell.Loading;
using LanternStreet.Game.Shell.Platform;
using LanternStreet.Game.Shell.Tips;
using LanternStreet.Game.Shell.Wiring;

namespace LanternStreet.Game.Shell;

/// <summary>
/// The stage on which Lantern Street is played: the life that is led on it, the tables, and what the player's machine
/// remembers. Every screen and panel is handed one.
/// </summary>
public sealed class GameStage : Stage
{
    public const string LanguageKey = "GameLanguage";

    Func<Scene>? place;

    public GameData GameData { get; }
    public Settings Settings { get; }
    public DataManager DataManager { get; }

    /// <summary>What the rules say to the screen.</summary>
    public GameShell Shell { get; }
    public PlayerData PlayerData => DataManager.PlayerData;
    public GlobalTip GlobalTip { get; }
    public ZumoVideo ZumoVideo { get; }
    public LoadingPanel LoadingPanel { get; }

    // Implemented in App: see GameWiring.
    public ISceneFactory Scenes { get; }
    public IDoors Doors { get; }
    public IViewFactory Views { get; }
    public IDarkPanel DarkPanel { get; }

    /// <summary>The publishing services: login, age check, advertising and analytics.</summary>
    public Platforms Platforms { get; }

    /// <summary>Set when the player wants to go: the window closes after this frame.</summary>
    public bool Quits { get; private set; }

    /// <summary>Creates a stage with a new life. Call it through App's <c>GameFactory</c>, which supplies the wiring.</summary>
    internal GameStage(
        GameData data, Settings settings, TimeProvider clock, int seed, SaveSlots? slots, Platforms platforms,
        Func<GameStage, GameWiring> wire) : base(seed)
    {
        GameData = data;
        Settings = settings;
        Platforms = platforms;
        var stored = (Language)settings.GetInt(LanguageKey);
        if (Enum.IsDefined(stored)) Language = stored;
        GameData.GameLanguage = (int)Language;
        GlobalTip = new GlobalTip(this);
        ZumoVideo = new ZumoVideo(this);
        LoadingPanel = new LoadingPanel(this);
        WindowRestored += () => Platforms.Advertising.LogAction("START_APP");
        Shell = new GameShell(this);
        DataManager = DataManager.NewLife(data, Shell, clock, new Random(seed), slots);

        var wiring = wire(this);
        Scenes = wiring.Scenes;
        Doors = wiring.Doors;
        Views = wiring.Views;
        DarkPanel = wiring.DarkPanel;
    }

    /// <summary>A text of the street in the player's language.</summary>
    public string Text(int id) => DataManager.GetCommonContentById(id);

    /// <summary>Changes to another place at once. Panels that are open close.</summary>
    public void LoadScene(string name) => Show(() => Scenes.Create(name));

    /// <summary>Moves the life to a birth station and saves it, then fades to that station's scene.</summary>
    public void Lead(BirthStation station)
    {
        DataManager.MoveTo(station);
        Curtain.Transition(() => Show(Scenes.CreateForStation));
    }

    /// <summary>
    /// Shows a place. It is made anew when the player chooses another language, so it must show what the life holds and
    /// keep nothing of its own that would be missed.
    /// </summary>
    public void Show(Func<Scene> make)
    {
        place = make;
        Popups.CloseAll();
        Screen.Clear();
        Screen.Add(make());
    }

    /// <summary>Changes the language everywhere, at once and for the next time.</summary>
    public void Speak(Language language)
    {
        Settings.Set(LanguageKey, (int)language);
        GameData.GameLanguage = (int)language;
        Language = language;
        if (place != null) Show(place);
    }

    /// <summary>Saves the life that is led on the screen, if there is one. False when the disk refused.</summary>
    public bool KeepLife() => DataManager.Progress.Save();

    public void Quit() => Quits = true;
}
