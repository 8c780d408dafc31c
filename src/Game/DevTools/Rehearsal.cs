using LanternStreet.Engine.Storage;
using LanternStreet.Game.Shell;
using SkiaSharp;

namespace LanternStreet.Game.DevTools;

/// <summary>
/// Opens a panel of each kind on a stage that nobody sees, so that the first one the player opens is as quick as the second.
/// </summary>
static class Rehearsal
{
    public static Thread Begin(GameStage stage)
    {
        var data = stage.GameData.In(stage.GameData.GameLanguage);
        var thread = new Thread(() => Play(new GameStage(data, new Settings())))
        {
            IsBackground = true,
            Priority = ThreadPriority.BelowNormal,
        };
        thread.Start();
        return thread;
    }

    static void Play(GameStage stage)
    {
        foreach (var page in GalleryPage.All)
        {
            if (page.Panel == null) continue;
            page.Panel(stage).Open(stage);
            stage.Advance(.1);
            stage.Record(new SKSizeI(1600, 900)).Dispose();
            stage.Popups.CloseAll();
        }
    }
}
