using LanternStreet.Game.Shell.Buildings;

namespace LanternStreet.Game.Shell.Menus;

/// <summary>The settings panel: volumes, language, and buttons to save, load and quit.</summary>
public sealed class Option : HeaderSheet
{
    const float VolumeStep = .05f;
    const float FacadeScale = .55f;
    const double SavedTipSeconds = 2;

    readonly GameStage game;
    readonly Toggle fullScreen;

    /// <summary>The HUD that this panel has hidden, and shows again when it closes.</summary>
    Node? hiddenHud;

    public Option(GameStage game) : base(HeaderPicture(game), game.Text(MenuTxt.Settings), "", Colors.Rgb(0x6a5bd0))
    {
        this.game = game;
        FixedWidth = 1000;
        Body.Padding = Gap.Wide;
        Body.Spacing = Gap.Edge;
        Add(new Grid(2, Gap.Wide)
        {
            VolumeRow("music", Txt.Music, VolumeSettings.MusicKey, volume => game.Sound.MusicVolume = volume),
            VolumeRow("sound", Txt.SoundEffects, VolumeSettings.EffectsKey, PreviewEffectVolume),
        });
        if (!game.Sound.HasOutput) Add(new Label(game.Text(Txt.NoLoudspeaker), TextStyle.Body, Theme.Bad).Centered());
        fullScreen = new Toggle(game.IsFullScreen) { Name = "settings.fullscreen", Changed = isOn => game.IsFullScreen = isOn };
        Add(new Row(Gap.Block) { SettingIcon("screen"), new Label(game.Text(Txt.FullScreen), TextStyle.Body.Strong).Grow(), fullScreen });
        Add(LanguageOptions());
        Add(CommandRow());
        if (IsInLife) Add(new Label(game.Text(Txt.LeavingSaves), TextStyle.Note, Theme.Soft).Centered());
        Add(new Label(Version, TextStyle.Tiny, Theme.Soft).Centered());
    }

    DataManager Life => game.DataManager;

    /// <summary>Whether the title screen was left for a life, which may still be before the street.</summary>
    bool IsInLife => Life.senceNow.id != PlaceId.Title;

    public static string VersionNumber => typeof(Option).Assembly.GetName().Version!.ToString(fieldCount: 3);

    string Version => string.Format(game.Text(Life.testVersion ? Txt.TestVersion : Txt.Version), $"{VersionNumber} {DataManager.devDate}");

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        var huds = Stage.Screen.Subtree().OfType<Scene>().Select(scene => scene.Hud);
        hiddenHud = huds.FirstOrDefault(hud => hud is { Visible: true });
        if (hiddenHud != null) hiddenHud.Visible = false;
    }

    protected override void OnExitStage()
    {
        base.OnExitStage();
        if (hiddenHud != null) hiddenHud.Visible = true;
    }

    protected override void Update(float seconds)
    {
        base.Update(seconds);
        fullScreen.IsOn = game.IsFullScreen;
    }

    static IconTile SettingIcon(string icon) => new(icon, 54, Colors.Rgb(0x8b7cf6));

    static FacadePicture HeaderPicture(GameStage game) =>
        new(BuildingInfo.Of(PlaceId.Home), game.GameData, Light.Dusk, Season.Summer, FacadeScale) { IsScenery = true };

    /// <summary>A slider that applies a volume while it is dragged, and stores it in the settings when it is released.</summary>
    Row VolumeRow(string icon, int nameTextId, string settingKey, Action<float> apply) => new(Gap.Block)
    {
        SettingIcon(icon),
        new Column
        {
            new Label(game.Text(nameTextId), TextStyle.Body.Strong),
            new Slider(game.VolumeOf(settingKey), step: VolumeStep)
            {
                Changed = apply,
                Released = volume => game.Settings.Set(settingKey, volume),
            },
        }.Grow(),
    };

    void PreviewEffectVolume(float volume)
    {
        game.Sound.EffectVolume = volume;
        game.Sound.Play(Sfx.Click);
    }

    Options LanguageOptions()
    {
        var languages = LanguageButtons.Languages;
        var options = new Options(languages.Count);
        foreach (var (_, name) in languages) options.Add(new Label(name, TextStyle.Body.Strong).ShrinkToFit());
        options.SelectedIndex = languages.TakeWhile(choice => choice.Language != game.Language).Count();
        options.Changed = index =>
        {
            Close();
            game.SetLanguage(languages[index].Language);
            new Option(game).Open(game);
        };
        return options;
    }

    Row CommandRow()
    {
        var isInMainGame = Life.Progress.IsInMainGame;
        var row = new Row(Gap.Block) { Justify = Alignment.Center };
        if (isInMainGame)
        {
            row.Add(CommandButton("save", 0x43b89a, MenuTxt.Save, SaveGame));
            row.Add(CommandButton("book", 0x5aa9e6, MenuTxt.Load, () => new LoadPanel(game).Open(game)));
        }
        row.Add(CommandButton("map", 0xf08a4b, MenuTxt.StreetGuide, () => new StreetGuidePanel(game).Open(game)));
        if (IsInLife) row.Add(CommandButton("lantern", 0xe4586a, MenuTxt.BackToTitle, () => SaveAndLeave(GoToTitle)));
        row.Add(CommandButton("exit", 0x8d86a8, MenuTxt.Quit, () => SaveAndLeave(AskToQuit)));
        return row;
    }

    TileButton CommandButton(string icon, uint color, int textId, Action pressed) =>
        new(icon, Colors.Rgb(color), game.Text(textId), pressed, size: 84) { Grow = 1 };

    void SaveGame()
    {
        var saved = Life.SaveByJson(SaveLabel.Date);
        game.GlobalTip.showTips(game.Text(saved ? Txt.Saved : SharedTxt.SaveFailed), SavedTipSeconds);
    }

    void AskToQuit() => QuitDialog.Open(game, Life.Progress.IsInMainGame ? game.Text(Txt.Saved) : "");

    void GoToTitle() => game.LoadingPanel.readyLoading(SceneName.Title);

    /// <summary>Saves and leaves. If saving fails, asks the player whether to leave anyway.</summary>
    void SaveAndLeave(Action leave)
    {
        if (game.SaveProgress()) leave();
        else SaveFailedDialog.Open(game, leave);
    }

    public static class Txt
    {
        public const int Music = 11033;
        public const int SoundEffects = 11034;
        public const int Saved = 15015;
        public const int Version = 710103;
        public const int TestVersion = 710104;
        public const int LeavingSaves = 710105;
        public const int FullScreen = 710122;
        public const int NoLoudspeaker = 710124;
    }
}
