using System.Diagnostics;
using LanternStreet.Engine.Window;

namespace LanternStreet.Game.DevTools;

/// <summary>Measures the frame time of each gallery page, from advancing the clock to the pixels in the window.</summary>
static class FrameBench
{
    const int OpeningFrames = 30;
    const int MeasuredFrames = 300;
    const double FrameDuration = 1 / 60.0;

    static readonly string[] TypicalPages =
    [
        "title", "exam", "street-spring", "street-rain", "home-furnished", "shop", "gym", "market", "workplace-1", "stars",
        "pipes", "reward",
    ];

    /// <summary>The pages that an argument of --bench selects: typical ones for none, every one for "all", else one.</summary>
    public static IReadOnlyList<GalleryPage> SelectPages(string? argument) => argument switch
    {
        null => [.. TypicalPages.Select(name => GalleryPage.All.Single(page => page.Name == name))],
        "all" => GalleryPage.All,
        _ => [.. GalleryPage.All.Where(page => page.Name == argument)],
    };

    /// <summary>
    /// Prints the mean, 95th percentile and worst frame time of each page in milliseconds. The worst frame is often the one
    /// that opens a panel.
    /// </summary>
    public static void Run(GameStage game, GameWindow window, IEnumerable<GalleryPage> pages)
    {
        Console.WriteLine("page mean p95 worst");
        foreach (var page in pages)
        {
            game.Popups.CloseAll();
            game.Screen.Clear();
            game.Notices.Clear();
            game.Overlay.Clear();
            game.Screen.Add(page.CreateScene(game));
            for (var i = 0; i < OpeningFrames; i++) MeasureFrame(window, paced: true);

            var times = new double[MeasuredFrames];
            times[0] = MeasureFrame(window, paced: true, () => page.Panel?.Invoke(game).Open(game));
            for (var i = 1; i < MeasuredFrames; i++) times[i] = MeasureFrame(window, paced: i < OpeningFrames);
            Array.Sort(times);
            Console.WriteLine($"{page.Name} {times.Average():0.0} {times[MeasuredFrames * 95 / 100]:0.0} {times[^1]:0.0}");
        }
    }

    /// <summary>
    /// Runs one frame and returns its duration in milliseconds. Paced frames come at 60 a second, which gives background
    /// painting the time it has in play. The others follow without a pause, because idle cores would be measured waking up.
    /// </summary>
    static double MeasureFrame(GameWindow window, bool paced, Action? beforeFrame = null)
    {
        var start = Stopwatch.GetTimestamp();
        beforeFrame?.Invoke();
        window.RunFrame(FrameDuration);
        var elapsed = Stopwatch.GetElapsedTime(start);
        if (paced && elapsed.TotalSeconds < FrameDuration) Thread.Sleep(TimeSpan.FromSeconds(FrameDuration) - elapsed);
        return elapsed.TotalMilliseconds;
    }

    /// <summary>Prints the time from process start to the first frame, and the memory in use a few seconds later.</summary>
    public static void FirstPicture(GameWindow window, TimeProvider clock)
    {
        window.RunFrame(FrameDuration);
        using var process = Process.GetCurrentProcess();
        Console.WriteLine($"first-picture {(clock.GetLocalNow().DateTime - process.StartTime).TotalMilliseconds:0}");
        for (var i = 0; i < MeasuredFrames; i++) window.RunFrame(FrameDuration);
        process.Refresh();
        Console.WriteLine($"memory {process.WorkingSet64 >> 20}");
    }
}
