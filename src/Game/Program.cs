using LanternStreet.Core.Data;
using LanternStreet.Engine.Storage;
using LanternStreet.Engine.Window;
using LanternStreet.Game.Shell;

var settings = new Settings(DataFolder.Of("LanternStreet"));
var stage = new GameStage(GameData.Load(Content.PathOf("DataAssets")), settings);
stage.Screen.Add(new TitleScreen(stage));
try
{
    using var window = new GameWindow(stage, new WindowSettings("Lantern Street 灯火街"));
    window.Run(until: () => false);
    return 0;
}
catch (WindowException trouble)
{
    Console.Error.WriteLine(trouble.Message);
    return 1;
}
