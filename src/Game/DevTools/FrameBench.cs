using System.Diagnostics;
using LanternStreet.Engine.Window;

namespace LanternStreet.Game.DevTools;

/// <summary>Measures what a frame of each gallery page costs, from the clock to the pixels in the window.</summary>
static class FrameBench
{
    const int Opening = 30;
    const int Measured = 300;
    const double Pace = 1 / 60.0;

    /// <summary>
    /// Prints for each page: mean, 95th percentile and worst frame in milliseconds. The worst is often the one that opens a
    /// panel.
    /// </summary>
    public static void Run(GameStage stage, GameWindow window)
    {
        foreach (var page in GalleryPage.All)
        {
            stage.Popups.CloseAll();
            stage.Screen.Clear();
            stage.Screen.Add(page.CreateScene(stage));
            for (var i = 0; i < Opening; i++) Frame(window, paced: true);

            var times = new double[Measured];
            times[0] = Frame(window, paced: true, () => page.Panel?.Invoke(stage).Open(stage));
            for (var i = 1; i < Measured; i++) times[i] = Frame(window, paced: i < Opening);
            Array.Sort(times);
            Console.WriteLine($"{page.Name} {times.Average():0.0} {times[Measured * 95 / 100]:0.0} {times[^1]:0.0}");
        }
    }

    /// <summary>
    /// The cost of one frame. While something opens frames come at the pace of a game, so that what is painted beside it
    /// has the time it would have; later ones follow each other, since cores that doze in between would be measured waking up.
    /// </summary>
    static double Frame(GameWindow window, bool paced, Action? first = null)
    {
        var start = Stopwatch.GetTimestamp();
        first?.Invoke();
        window.Frame(Pace);
        var taken = Stopwatch.GetElapsedTime(start);
        if (paced && taken.TotalSeconds < Pace) Thread.Sleep(TimeSpan.FromSeconds(Pace) - taken);
        return taken.TotalMilliseconds;
    }

    /// <summary>
    /// Prints how long after the start of the process the first picture stood in the window, and what memory the game takes by
    /// then.
    /// </summary>
    public static void FirstPicture(GameWindow window, TimeProvider clock)
    {
        window.Frame(Pace);
        using var process = Process.GetCurrentProcess();
        Console.WriteLine($"first-picture {(clock.GetLocalNow().DateTime - process.StartTime).TotalMilliseconds:0}");
        for (var i = 0; i < 300; i++) window.Frame(Pace);
        process.Refresh();
        Console.WriteLine($"memory {process.WorkingSet64 >> 20}");
    }
}
