using LanternStreet.Game.Shell.Buildings;

namespace LanternStreet.Game.Shell.Menus;

/// <summary>The settings: volumes, language, and the ways out of where one is.</summary>
public sealed class Option : HeaderSheet
{
    const int Home = 1;
    const int Click = 23;
    const float Steps = .05f;
    const float FacadeSize = .55f;

    readonly GameStage game;
    Node? hud;

    public Option(GameStage game)
        : base(new Facade(Spot.Of(Home), game.GameData, Light.Dusk, Season.Summer, FacadeSize), game.Text(11021), "",
            Colors.Rgb(0x6a5bd0))
    {
        this.game = game;
        FixedWidth = 860;
        Body.Padding = Gap.Wide;
        Body.Spacing = Gap.Edge;
        Add(new Grid(2, Gap.Wide)
        {
            Volume("music", 11033, Volumes.Music, volume => game.Sound.MusicVolume = volume),
            Volume("sound", 11034, Volumes.Effects, HearEffects),
        });
        Add(Speech());
        Add(Ways());
        Add(new Label(Version, TextStyle.Tiny, Theme.Soft).Centered());
    }

    bool InLife => game.DataManager.Progress.IsInMainGame;

    string Version => $"{(game.DataManager.testVersion ? "Test " : "")}{DataManager.devDate}";

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        // What the life shows at the edges of the screen makes room, unless it had gone already.
        hud = Stage.Screen.Subtree().OfType<Scene>().Select(scene => scene.Hud).FirstOrDefault(ui => ui is { Visible: true });
        if (hud != null) hud.Visible = false;
    }

    protected override void OnExitStage()
    {
        base.OnExitStage();
        if (hud != null) hud.Visible = true;
    }

    Row Volume(string icon, int name, string key, Action<float> hear) => new(Gap.Block)
    {
        new IconTile(icon, 54, Colors.Rgb(0x8b7cf6)),
        new Column
        {
            new Label(game.Text(name), TextStyle.Body.Strong),
            new Slider(game.VolumeOf(key), step: Steps) { Changed = hear, Released = volume => game.Settings.Set(key, volume) },
        }.Grow(),
    };

    void HearEffects(float volume)
    {
        game.Sound.EffectVolume = volume;
        game.Sound.Play(Click);
    }

    Options Speech()
    {
        var languages = LanguageChoice.Languages;
        var options = new Options(languages.Count);
        foreach (var (_, name) in languages) options.Add(new Label(name, TextStyle.Body.Strong).ShrinkToFit());
        options.SelectedIndex = languages.TakeWhile(choice => choice.Language != game.Language).Count();
        options.Changed = index =>
        {
            Close();
            game.Speak(languages[index].Language);
            new Option(game).Open(game);
        };
        return options;
    }

    Row Ways()
    {
        var row = new Row(Gap.Block) { Justify = Alignment.Center };
        if (InLife)
        {
            row.Add(Way("save", 0x43b89a, 11028, SaveGame));
            row.Add(Way("book", 0x5aa9e6, 11029, () => new LoadPanel(game).Open(game)));
        }
        row.Add(Way("map", 0xf08a4b, 67401, () => new StreetGuide(game).Open(game)));
        if (InLife) row.Add(Way("lantern", 0xe4586a, 11035, () => Leave(() => game.LoadingPanel.readyLoading(SceneName.Title))));
        row.Add(Way("exit", 0x8d86a8, 11024, () => Leave(game.Quit)));
        return row;
    }

    TileButton Way(string icon, uint color, int text, Action go) =>
        new(icon, Colors.Rgb(color), game.Text(text), go, size: 84) { Grow = 1 };

    void SaveGame() => game.GlobalTip.showTips(game.Text(game.DataManager.SaveByJson(0) ? 15015 : 15007), 1);

    /// <summary>Nothing is lost by leaving. Only if it would be, the player is asked.</summary>
    void Leave(Action go)
    {
        if (game.KeepLife())
        {
            go();
            return;
        }
        new ConfirmDialog("lantern", Theme.Main, game.Text(67402), game.Text(67403),
            new Button(game.Text(67404)) { Kind = ButtonKind.Secondary },
            new Button(game.Text(67405)) { Pressed = go }).Open(game);
    }
}
