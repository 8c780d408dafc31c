using LanternStreet.Engine.Audit;
using LanternStreet.Engine.Window;

namespace LanternStreet.Game.DevTools;

/// <summary>Measures how much memory the process holds during ten minutes of random play.</summary>
static class MemoryBench
{
    /// <summary>The argument of --bench that selects this benchmark.</summary>
    public const string Name = "memory";

    const int Minutes = 10;
    const int SecondsPerPage = 10;
    const int FramesPerInput = 4;
    const double FrameDuration = 1 / 20.0;

    /// <summary>
    /// Prints the working set and the managed heap in megabytes after each minute. Play starts again on a random gallery page
    /// every few seconds, so that it fills the caches with more screens than a player would see.
    /// </summary>
    public static void Run(GameStage game, GameWindow window)
    {
        var player = new RandomPlayer(game, seed: 1);
        var random = new Random(1);
        Console.WriteLine("minute memory heap");
        for (var minute = 1; minute <= Minutes; minute++)
        {
            var peak = 0L;
            for (var second = 0; second < 60; second += SecondsPerPage)
            {
                game.Popups.CloseAll();
                game.Screen.Clear();
                GalleryPage.All[random.Next(GalleryPage.All.Count)].Show(game, game.Screen);
                var end = game.Time + SecondsPerPage;
                while (game.Time < end)
                {
                    player.Play(1);
                    for (var i = 0; i < FramesPerInput; i++) window.RunFrame(FrameDuration);
                    peak = Math.Max(peak, Environment.WorkingSet);
                }
            }
            Console.WriteLine($"{minute} {peak >> 20} {GC.GetGCMemoryInfo().TotalCommittedBytes >> 20}");
        }
    }
}
