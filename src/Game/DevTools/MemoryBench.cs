using System.Diagnostics;
using LanternStreet.Engine.Audit;
using LanternStreet.Engine.Window;
using LanternStreet.Game.Shell.Buildings;

namespace LanternStreet.Game.DevTools;

/// <summary>Measures how much memory the process holds during an hour of random play.</summary>
static class MemoryBench
{
    /// <summary>The argument of --bench that selects this benchmark.</summary>
    public const string Name = "memory";

    const string StartPage = "street-spring";
    const int Minutes = 60;
    const int SecondsPerVisit = 20;
    const int FramesPerInput = 4;
    const double FrameDuration = 1 / 20.0;

    /// <summary>
    /// Prints the largest memory of each minute in megabytes. Random input alone rarely gets through a door, so the player
    /// is taken to the next building every few seconds.
    /// </summary>
    public static void Run(GameStage game, GameWindow window)
    {
        var player = new RandomPlayer(game, seed: 1);
        var visits = 0;
        game.Screen.Clear();
        GalleryPage.All.Single(page => page.Name == StartPage).Show(game, game.Screen);
        Console.WriteLine("minute memory");
        for (var minute = 1; minute <= Minutes; minute++)
        {
            var peak = 0L;
            for (var second = 0; second < 60; second += SecondsPerVisit)
            {
                game.Popups.CloseAll();
                game.Doors.Enter(BuildingInfo.All[visits++ % BuildingInfo.All.Count].Id);
                var end = game.Time + SecondsPerVisit;
                while (game.Time < end)
                {
                    player.Play(1);
                    for (var i = 0; i < FramesPerInput; i++) window.RunFrame(FrameDuration);
                    peak = Math.Max(peak, OwnMemory());
                }
            }
            Console.WriteLine($"{minute} {peak >> 20}");
        }
    }

    /// <summary>
    /// The memory that belongs to this process alone, as task managers show it. Pages of fonts and programs are left out: the
    /// system shares them, and drops them when it needs room.
    /// </summary>
    static long OwnMemory()
    {
        using var process = Process.GetCurrentProcess();
        if (!OperatingSystem.IsLinux()) return process.PrivateMemorySize64;
        var kilobytes = File.ReadLines("/proc/self/status")
            .Where(line => line.StartsWith("RssAnon") || line.StartsWith("RssShmem"))
            .Sum(line => long.Parse(line.Split(':')[1].Replace("kB", "")));
        return kilobytes << 10;
    }
}
