using System.Diagnostics;
using LanternStreet.Core.Save;

namespace LanternStreet.Tests.Bench.Core;

/// <summary>Times what a player would have to wait for, in milliseconds; and how many years pass in a second.</summary>
static class CoreSpeed
{
    const int YearsOfLife = 10;

    public static void Print()
    {
        // Nothing may run before this: a player waits for the tables while the program is still cold.
        var watch = Stopwatch.StartNew();
        var tables = GameData.Load(ContentFolder.PathOf("DataAssets"));
        var loading = watch.Elapsed;

        Console.WriteLine($"years-per-second {YearsPerSecond(tables):0}");
        Console.WriteLine($"tables {loading.TotalMilliseconds:0.0}");
        PrintSaving(tables);
    }

    // One life after another on this thread: no year is helped by another core.
    static double YearsPerSecond(GameData tables)
    {
        Live(tables, slots: null);
        var watch = Stopwatch.StartNew();
        var years = 0;
        while (watch.Elapsed.TotalSeconds < 2)
        {
            Live(tables, slots: null);
            years += YearsOfLife;
        }
        return years / watch.Elapsed.TotalSeconds;
    }

    // The first save of a session compiles the code that writes it. The player's hundredth save is what is asked for here,
    // so the code is warm and the middle one of many is shown.
    static void PrintSaving(GameData tables)
    {
        var folder = Directory.CreateTempSubdirectory("lantern-bench").FullName;
        var life = Live(tables, new SaveSlots(folder, new MemorySettings()));
        life.saveNum = 1;
        Console.WriteLine($"save {Middle(() => life.SaveByJson(0)):0.0}");
        Console.WriteLine($"load {Middle(() => life.LoadByJson(1) == 0):0.0}");
        Directory.Delete(folder, recursive: true);
    }

    static double Middle(Func<bool> work)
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

    static DataManager Live(GameData tables, SaveSlots? slots)
    {
        var life = BusyLife.Begin(tables, slots);
        var end = life.PlayerData.year + YearsOfLife;
        while (life.PlayerData.year < end) life.ChangeDate(0, 0, 0, 1, 0);
        return life;
    }
}
