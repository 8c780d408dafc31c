using System.Diagnostics;
using LanternStreet.Core.Save;
using LanternStreet.Tests.Bench.Lives;
using LanternStreet.Tests.Bench.Lives.Actions;

namespace LanternStreet.Tests.Bench.Core;

/// <summary>Measures loading the tables, saving and loading (in milliseconds), and simulated years per second.</summary>
static class CoreBenchmark
{
    const int YearsOfLife = 10;

    public static void Print()
    {
        // First, because the game loads its tables before any code is compiled.
        var watch = Stopwatch.StartNew();
        var tables = GameData.Load(ContentFolder.PathOf("DataAssets"));
        var loading = watch.Elapsed;

        Console.WriteLine($"years-per-second {YearsPerSecond(tables):0}");
        Console.WriteLine($"played-years-per-second {PlayedYearsPerSecond(tables):0}");
        Console.WriteLine($"tables {loading.TotalMilliseconds:0.0}");
        PrintSaving(tables);
    }

    // Measured on one thread.
    static double YearsPerSecond(GameData tables)
    {
        LiveYears(tables, slots: null);
        var watch = Stopwatch.StartNew();
        var years = 0;
        while (watch.Elapsed.TotalSeconds < 2)
        {
            LiveYears(tables, slots: null);
            years += YearsOfLife;
        }
        return years / watch.Elapsed.TotalSeconds;
    }

    // The first two years of average simulated players, on one thread.
    static double PlayedYearsPerSecond(GameData tables)
    {
        const int lives = 50;
        const int years = 2;
        const int daysPerYear = 112;
        var watch = new Stopwatch();
        // The first half warms up.
        for (var seed = 0; seed < 2 * lives; seed++)
        {
            if (seed == lives) watch.Start();
            var sim = new SimulatedPlayer(PlayStyle.Average, tables, seed);
            while (sim.Statistics.Days < years * daysPerYear) sim.LiveDay();
        }
        return lives * years / watch.Elapsed.TotalSeconds;
    }

    // The first save of a session compiles the serializer. This measures later saves: the median after a warm-up.
    static void PrintSaving(GameData tables)
    {
        var folder = Directory.CreateTempSubdirectory("lantern-bench").FullName;
        var life = LiveYears(tables, new SaveSlots(folder, new MemorySettings()));
        life.saveNum = 1;
        Console.WriteLine($"save {MedianMilliseconds(() => life.SaveByJson(0)):0.0}");
        Console.WriteLine($"load {MedianMilliseconds(() => life.LoadByJson(1) == 0):0.0}");
        Directory.Delete(folder, recursive: true);
    }

    static double MedianMilliseconds(Func<bool> work)
    {
        const int warmUp = 100;
        const int runs = 101;
        var times = new double[runs];
        for (var run = -warmUp; run < runs; run++)
        {
            var watch = Stopwatch.StartNew();
            if (!work()) throw new InvalidOperationException("The life could not be saved and loaded.");
            if (run >= 0) times[run] = watch.Elapsed.TotalMilliseconds;
        }
        Array.Sort(times);
        return times[runs / 2];
    }

    static DataManager LiveYears(GameData tables, SaveSlots? slots)
    {
        var life = WorstCaseLife.Create(tables, slots);
        var end = life.PlayerData.year + YearsOfLife;
        while (life.PlayerData.year < end)
        {
            life.ChangeDate(0, 0, 0, 1, 0);
            EventActions.PlayDue(life, answer: prompt => prompt.TextIds.Count - 1);
        }
        return life;
    }
}
