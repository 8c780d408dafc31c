using LanternStreet.Engine.Storage;
using LanternStreet.Game.Shell;
using SkiaSharp;

namespace LanternStreet.Game.DevTools;

/// <summary>
/// Opens a panel of each kind on a stage that nobody sees, so that the first one the player opens is as quick as the second.
/// </summary>
public static class Rehearsal
{
    public static Thread Begin(GameStage stage)
    {
        var data = stage.GameData.In(stage.GameData.GameLanguage);
        var thread = new Thread(() => Try(new GameStage(data, new Settings())))
        {
            IsBackground = true,
            Priority = ThreadPriority.BelowNormal,
        };
        thread.Start();
        return thread;
    }

    /// <summary>A rehearsal that goes wrong is no reason to cancel the play.</summary>
    static void Try(GameStage stage)
    {
        try
        {
            Play(stage);
        }
        catch (Exception mishap)
        {
            Console.Error.WriteLine($"A panel could not be rehearsed: {mishap}");
        }
    }

    public static void Play(GameStage stage)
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
