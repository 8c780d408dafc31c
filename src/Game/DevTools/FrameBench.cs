using System.Diagnostics;
using LanternStreet.Engine.Window;
using LanternStreet.Game.Shell;

namespace LanternStreet.Game.DevTools;

/// <summary>Measures what a frame of each gallery page costs, from the clock to the pixels in the window.</summary>
static class FrameBench
{
    const int Before = 30, Measured = 300;

    /// <summary>Prints for each page: mean, 95th percentile and worst frame in milliseconds. The worst is often the one that opens a panel.</summary>
    public static void Run(GameStage stage, GameWindow window)
    {
        foreach (var page in GalleryPage.All)
        {
            stage.Popups.CloseAll();
            stage.Screen.Clear();
            stage.Screen.Add(page.Scene(stage));
            for (var i = 0; i < Before; i++) window.Frame(1 / 60.0);

            var times = new double[Measured];
            for (var i = 0; i < Measured; i++)
            {
                var start = Stopwatch.GetTimestamp();
                if (i == 0) page.Panel?.Invoke(stage).Open(stage);
                window.Frame(1 / 60.0);
                times[i] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
            }
            Array.Sort(times);
            Console.WriteLine($"{page.Name} {times.Average():0.0} {times[Measured * 95 / 100]:0.0} {times[^1]:0.0}");
        }
    }

    /// <summary>Prints how long after the start of the process the first picture stood in the window, and what memory the game takes by then.</summary>
    public static void FirstPicture(GameWindow window)
    {
        window.Frame(1 / 60.0);
        using var process = Process.GetCurrentProcess();
        Console.WriteLine($"first-picture {(DateTime.Now - process.StartTime).TotalMilliseconds:0}");
        for (var i = 0; i < 300; i++) window.Frame(1 / 60.0);
        process.Refresh();
        Console.WriteLine($"memory {process.WorkingSet64 >> 20}");
    }
}
