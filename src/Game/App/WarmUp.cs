using LanternStreet.Core.Save;
using LanternStreet.Engine.Storage;
using LanternStreet.Game.Career.Market;
using LanternStreet.Game.Finance.Estate;
using LanternStreet.Game.Finance.Mirror;
using LanternStreet.Game.Shell.Menus;
using LanternStreet.Game.Shell.Venues;
using LanternStreet.Game.Shopping;
using LanternStreet.Game.Shopping.Tasks;
using LanternStreet.Game.Street.Hud;

namespace LanternStreet.Game.App;

/// <summary>
/// Opens common panels and saves a life on a hidden stage, on a background thread. This compiles their code and fills the
/// caches, so that the player's first panel and first save are not slow.
/// </summary>
public static class WarmUp
{
    static readonly SKSizeI Size = new(1600, 900);

    static readonly Func<GameStage, Sheet>[] Sheets =
    [
        game => new Option(game), game => new LoadPanel(game), game => new PlayerState(game), game => new WeekTaskPanel(game),
        game => new RadarPanel(game), game => new RemindPanel(game),
    ];

    static readonly Func<GameStage, VenuePanel>[] Venues =
        [game => new ShopPanel(game), game => new TalentMarketPanel(game), game => new AgentPanel(game)];

    public static Thread Begin(GameStage stage)
    {
        var data = stage.GameData.In(stage.GameData.GameLanguage);
        var thread = new Thread(() => RunSafely(data, stage.DataManager.Clock))
        {
            IsBackground = true,
            Priority = ThreadPriority.BelowNormal,
        };
        thread.Start();
        return thread;
    }

    /// <summary>Runs the warm-up in a temporary folder. A failure is logged and does not stop the game.</summary>
    static void RunSafely(GameData data, TimeProvider clock)
    {
        var folder = Directory.CreateTempSubdirectory("lantern");
        try
        {
            var slots = new SaveSlots(folder.FullName, new MemorySettings());
            Run(GameFactory.Create(data, new Settings(), clock, seed: 1, slots));
        }
        catch (Exception error)
        {
            Console.Error.WriteLine($"The warm-up failed: {error}");
        }
        finally
        {
            folder.Delete(recursive: true);
        }
    }

    public static void Run(GameStage stage)
    {
        // The stage is never shown, so nothing is rasterized.
        stage.Rasterize = (picture, _, _) =>
        {
            picture.Dispose();
            return new TaskCompletionSource<SKImage>().Task;
        };
        stage.DataManager.SaveAtStation(BirthStation.Wheel);
        stage.Screen.Add(stage.Scenes.CreateForStation());
        DrawAndClose(stage);
        foreach (var create in Sheets)
        {
            create(stage).Open(stage);
            DrawAndClose(stage);
        }
        foreach (var create in Venues)
        {
            create(stage).Open();
            DrawAndClose(stage);
        }
    }

    static void DrawAndClose(GameStage stage)
    {
        stage.Advance(.1);
        stage.Record(Size).Dispose();
        stage.Popups.CloseAll();
    }
}
