using LanternStreet.Core.Data;
using LanternStreet.Engine.Storage;
using LanternStreet.Engine.Window;
using LanternStreet.Game.DevTools;
using LanternStreet.Game.Shell;

var option = args.FirstOrDefault();
var settings = new Settings(DataFolder.Of("LanternStreet"));
var stage = new GameStage(GameData.Load(Content.PathOf("DataAssets")), settings);
if (settings.Trouble is { } trouble) Console.Error.WriteLine(trouble);

stage.Screen.Add(option == "--gallery" ? new Gallery(stage, args.ElementAtOrDefault(1) ?? "") : new TitleScreen(stage));
try
{
    using var window = new GameWindow(stage, new WindowSettings("Lantern Street 灯火街"));
    if (option == "--bench") FrameBench.Run(stage, window);
    else if (option == "--first-picture") FrameBench.FirstPicture(window);
    else window.Run(until: () => false);
    return 0;
}
catch (WindowException missing)
{
    Console.Error.WriteLine(missing.Message);
    return 1;
}
