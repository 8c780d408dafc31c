using LanternStreet.Core.Data;
using LanternStreet.Engine.Drawing;
using LanternStreet.Engine.Figures;
using LanternStreet.Engine.Storage;
using LanternStreet.Engine.Text;
using LanternStreet.Engine.Window;
using LanternStreet.Game.DevTools;
using LanternStreet.Game.Shell;

// Everything that the first picture needs is read at the same time.
var tables = Task.Run(() => GameData.Load(Content.PathOf("DataAssets")));
_ = Task.Run(() => Art.Get("city/ground", Light.Dusk, Season.Autumn));
_ = Task.Run(() => Wardrobe.Shared.People);
_ = Task.Run(Fonts.Prepare);

var option = args.FirstOrDefault();
var settings = new Settings(DataFolder.Of("LanternStreet"));
if (settings.Trouble is { } trouble) Console.Error.WriteLine(trouble);
try
{
    var stage = new GameStage(await tables, settings);
    using var window = new GameWindow(stage, new WindowSettings("Lantern Street 灯火街"));
    stage.Screen.Add(option == "--gallery" ? new Gallery(stage, args.ElementAtOrDefault(1) ?? "") : new TitleScreen(stage));
    if (option == "--bench") FrameBench.Run(stage, window);
    else if (option == "--first-picture") FrameBench.FirstPicture(window);
    else Play(stage, window);
    return 0;
}
catch (WindowException missing)
{
    Console.Error.WriteLine(missing.Message);
    return 1;
}

static void Play(GameStage stage, GameWindow window)
{
    // The player sees the street before the loudspeaker is looked for.
    window.Frame(0);
    using var speaker = new Speaker(stage.Sound);
    stage.Sound.PlayMusic(1, hour: 20);
    window.Run(until: () => false);
}
