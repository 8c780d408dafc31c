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
/// Begins a life on a stage that nobody sees and opens what a player will open, so that the first panel is as quick as the
/// second, and the first save too.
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
        var thread = new Thread(() => Try(data, stage.DataManager.Clock))
        {
            IsBackground = true,
            Priority = ThreadPriority.BelowNormal,
        };
        thread.Start();
        return thread;
    }

    /// <summary>A rehearsal that goes wrong is no reason to cancel the play.</summary>
    static void Try(GameData data, TimeProvider clock)
    {
        var folder = Directory.CreateTempSubdirectory("lantern");
        try
        {
            var slots = new SaveSlots(folder.FullName, new MemorySettings());
            Play(GameFactory.Create(data, new Settings(), clock, seed: 1, slots));
        }
        catch (Exception mishap)
        {
            Console.Error.WriteLine($"A panel could not be rehearsed: {mishap}");
        }
        finally
        {
            folder.Delete(recursive: true);
        }
    }

    public static void Play(GameStage stage)
    {
        // Nobody looks: pixels would be made for nothing.
        stage.Rasterize = (picture, _, _) =>
        {
            picture.Dispose();
            return new TaskCompletionSource<SKImage>().Task;
        };
        stage.DataManager.MoveTo(BirthStation.Wheel);
        stage.Screen.Add(stage.Scenes.CreateForStation());
        Show(stage);
        foreach (var make in Sheets)
        {
            make(stage).Open(stage);
            Show(stage);
        }
        foreach (var make in Venues)
        {
            make(stage).Open();
            Show(stage);
        }
    }

    static void Show(GameStage stage)
    {
        stage.Advance(.1);
        stage.Record(Size).Dispose();
        stage.Popups.CloseAll();
    }
}
