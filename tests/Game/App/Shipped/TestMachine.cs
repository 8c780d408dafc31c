using System.Diagnostics;
using LanternStreet.Core.Save;

namespace LanternStreet.Tests.App.Shipped;

/// <summary>A player's machine for one test: an empty home folder, and the processes started in it. Linux only.</summary>
sealed class TestMachine : IDisposable
{
    readonly List<ChildProcess> processes = [];

    public TestMachine()
    {
        Assert.SkipUnless(OperatingSystem.IsLinux(), "The virtual screen and the signals need Linux.");
        Home = Directory.CreateTempSubdirectory("lantern").FullName;
        Variables = new()
        {
            ["HOME"] = Home,
            ["XDG_DATA_HOME"] = Home,
            ["LANG"] = "en_GB.UTF-8",
            ["LC_ALL"] = null,
            ["LC_MESSAGES"] = null,
            ["DISPLAY"] = null,
            ["WAYLAND_DISPLAY"] = null,
            ["SDL_VIDEO_DRIVER"] = "x11",
            ["SDL_AUDIO_DRIVER"] = "dummy",
        };
    }

    /// <summary>The folder that <c>./test</c> has published for this system; null in other test runs.</summary>
    public static string? PublishedFolder => Environment.GetEnvironmentVariable("PUBLISHED_GAME");

    public string Home { get; }

    /// <summary>The environment of the processes that are started next. Null removes a variable.</summary>
    public Dictionary<string, string?> Variables { get; }

    public string GameFolder { get; private set; } = PublishedFolder ?? AppContext.BaseDirectory;

    public DataFolder Data => new(Path.Combine(Home, "LanternStreet"));

    public SaveSlots Slots => new(Data.Path, new MemorySettings());

    string AllErrors => string.Concat(processes.Select(process => process.Errors));

    /// <summary>Copies the published game out of the checkout, and starts it from there.</summary>
    public void InstallGame()
    {
        Assert.SkipWhen(PublishedFolder == null, "Only ./test publishes the game.");
        GameFolder = Path.Combine(Home, "my games");
        Assert.Equal(0, Start("cp", "-r", PublishedFolder!, GameFolder).WaitForExit());
    }

    /// <summary>Starts the game through env, because a test run in the background passes on that SIGINT is ignored.</summary>
    public ChildProcess StartGame(params string[] arguments) =>
        Start("env", ["--default-signal", Path.Combine(GameFolder, "LanternStreet"), .. arguments]);

    public ChildProcess Start(string program, params string[] arguments)
    {
        var start = new ProcessStartInfo(program, arguments) { WorkingDirectory = Home };
        foreach (var (name, value) in Variables)
        {
            if (value == null) start.Environment.Remove(name);
            else start.Environment[name] = value;
        }
        processes.Add(new ChildProcess(start));
        return processes[^1];
    }

    /// <summary>Checks a condition until it holds. The timeout is long, because the machine may be busy.</summary>
    public void WaitUntil(Func<bool> condition, string description)
    {
        var waited = Stopwatch.StartNew();
        while (!condition())
        {
            if (waited.Elapsed > ChildProcess.Timeout) Assert.Fail($"Timed out waiting for {description}.\n{AllErrors}");
            Thread.Sleep(100);
        }
    }

    public void Dispose()
    {
        foreach (var process in Enumerable.Reverse(processes)) process.Dispose();
        Directory.Delete(Home, recursive: true);
    }
}
