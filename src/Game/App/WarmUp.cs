using LanternStreet.Core.Save;
using LanternStreet.Engine.Storage;
using LanternStreet.Game.Career.Market;
using LanternStreet.Game.Career.Mirror;
using LanternStreet.Game.Finance.Estate;
using LanternStreet.Game.Shell.Menus;
using LanternStreet.Game.Shell.Venues;
using LanternStreet.Game.Shopping;
using LanternStreet.Game.Shopping.Tasks;
using LanternStreet.Game.Street.Hud;

namespace LanternStreet.Game.App;

/// <summary>
/// Opens common panels and encodes a save on a hidden stage, on a background thread. This compiles their code and fills the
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

    public static Thread Begin(GameStage game)
    {
        var data = game.GameData.In(game.GameData.GameLanguage);
        var thread = new Thread(() => RunSafely(data, game.DataManager.Clock))
        {
            IsBackground = true,
            Priority = ThreadPriority.BelowNormal,
        };
        thread.Start();
        return thread;
    }

    /// <summary>Runs the warm-up. A failure is logged and does not stop the game.</summary>
    static void RunSafely(GameData data, TimeProvider clock)
    {
        try
        {
            Run(GameFactory.Create(data, new Settings(), clock, seed: 0));
        }
        catch (Exception error)
        {
            ErrorOutput.WriteLine($"The warm-up failed: {error.Message}");
        }
    }

    public static void Run(GameStage game)
    {
        // The stage is never shown, so nothing is rasterized.
        game.Rasterize = (picture, _) =>
        {
            picture.Dispose();
            return new TaskCompletionSource<SKImage>().Task;
        };
        SaveSlots.WarmUp(game.PlayerData);
        game.DataManager.SaveAtStation(BirthStation.Wheel);
        game.Screen.Add(game.Scenes.CreateForStation());
        DrawAndClose(game);
        foreach (var create in Sheets)
        {
            create(game).Open(game);
            DrawAndClose(game);
        }
        foreach (var create in Venues)
        {
            create(game).Open();
            DrawAndClose(game);
        }
    }

    static void DrawAndClose(GameStage game)
    {
        game.Advance(.1);
        game.Record(Size).Dispose();
        game.Popups.CloseAll();
    }
}
