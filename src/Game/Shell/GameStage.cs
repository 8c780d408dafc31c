using LanternStreet.Core.Save;
using LanternStreet.Engine.Storage;
using LanternStreet.Game.App;
using LanternStreet.Game.Shell.Clips;
using LanternStreet.Game.Shell.Loading;
using LanternStreet.Game.Shell.Platform;
using LanternStreet.Game.Shell.Tips;
using LanternStreet.Game.Street.BlackOut;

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
    public DarkPanel DarkPanel { get; }

    /// <summary>Whoever publishes the game. Without anybody else it is this machine.</summary>
    public Platforms Platforms { get; init; } = Platforms.Local(new EventLog(null, TimeProvider.System));

    /// <summary>Set when the player wants to go: the window closes after this frame.</summary>
    public bool Quits { get; private set; }

    /// <param name="data">The tables.</param>
    /// <param name="settings">What the player's machine remembers.</param>
    /// <param name="slots">Where lives are saved; without them nothing is.</param>
    /// <param name="clock">The time of the machine.</param>
    /// <param name="seed">The same seed throws the same dice.</param>
    public GameStage(GameData data, Settings settings, SaveSlots? slots = null, TimeProvider? clock = null, int seed = 1) : base(seed)
    {
        GameData = data;
        Settings = settings;
        var stored = (Language)settings.Number(LanguageKey);
        if (Enum.IsDefined(stored)) Language = stored;
        GameData.GameLanguage = (int)Language;
        GlobalTip = new GlobalTip(this);
        ZumoVideo = new ZumoVideo(this);
        LoadingPanel = new LoadingPanel(this);
        DarkPanel = new DarkPanel(this);
        CameBack += () => Platforms.Advertising.LogAction("START_APP");
        Shell = new GameShell(this);
        DataManager = DataManager.NewLife(data, Shell, clock ?? TimeProvider.System, new Random(seed), slots);
    }

    /// <summary>A text of the street in the player's language.</summary>
    public string Text(int id) => DataManager.GetCommonContentById(id);

    /// <summary>Changes to another place at once. Panels that are open close.</summary>
    public void LoadScene(string name) => Show(() => Scenes.Make(this, name));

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
    public bool KeepLife()
    {
        var place = DataManager.senceNow.id;
        if (Scene.IsLivedIn(place)) return DataManager.SaveByJson(0);
        return !Scene.IsStation(place) || DataManager.MoveTo(PlayerData.station);
    }

    public void Quit() => Quits = true;
}
