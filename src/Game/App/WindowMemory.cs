using LanternStreet.Engine.Storage;
using LanternStreet.Engine.Window;

namespace LanternStreet.Game.App;

/// <summary>Keeps the size of the window in the settings, so that it opens as the player has left it.</summary>
static class WindowMemory
{
    const string WidthKey = "WindowWidth";
    const string HeightKey = "WindowHeight";
    const string MaximizedKey = "WindowMaximized";

    public static WindowSettings Restore(WindowSettings window, Settings settings) => window with
    {
        Width = Math.Max(GameWindow.MinWidth, settings.GetInt(WidthKey, window.Width)),
        Height = Math.Max(GameWindow.MinHeight, settings.GetInt(HeightKey, window.Height)),
        IsMaximized = settings.GetInt(MaximizedKey) != 0,
    };

    public static void Store(WindowSettings window, Settings settings)
    {
        settings.Set(WidthKey, window.Width);
        settings.Set(HeightKey, window.Height);
        settings.Set(MaximizedKey, window.IsMaximized ? 1 : 0);
    }
}
