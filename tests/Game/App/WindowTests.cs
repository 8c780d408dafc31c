/*
 * Starts the game under Xvfb, operates it with xdotool and reads the result from the screen dump,
 * the settings file or the error stream. OpenScreen comes first where a window is needed, because
 * its result is the display that Start and Ask pass on. Start records each process so that Dispose
 * can end it, and Await repeats a look until its result is the wanted one.
 */
using System.Diagnostics;
using LanternStreet.Game.Start.Channels;

namespace LanternStreet.Tests.App;

/// <summary>Runs the real program as a process, in a window on a virtual screen.</summary>
public sealed class WindowTests : IDisposable
{
    const int Width = 1280;
    const int Height = 720;

    /// <summary>
    /// This temporary folder is both the data home of the processes and the place where Xvfb keeps
    /// its screen file.
    /// </summary>
    readonly DataFolder data = new(Directory.CreateTempSubdirectory("lantern").FullName);
    readonly List<Process> running = [];

    [Fact]
    public void A_click_in_the_real_window_changes_the_language()
    {
        Assert.SkipUnless(OperatingSystem.IsLinux(), "The virtual screen needs Linux.");
        var display = OpenScreen();
        var game = Start(display, Path.Combine(AppContext.BaseDirectory, "LanternStreet"));
        // While no window exists the answer is empty, and splitting it gives one empty string, so
        // Await asks again.
        var window = Await(() => Ask(display, "xdotool", "search --name Lantern").Split('\n')[0], found => found != "");
        Assert.Contains(WindowPixels(display), pixel => pixel != 0);

        // The button's position is taken from the same screen on a stage without a window.
        var stage = TestGame.Create();
        stage.SetLanguage(Language.English);
        stage.ShowScene(() => StartScreen.ForChannel(stage));
        stage.Advance(1);
        var button = stage.Popups.Top!.Subtree().OfType<Button>().Single(button => button.Text == "繁體中文").StageBounds;
        // The tool prints lines such as WIDTH=1280, which become dictionary entries with whole
        // numbers; lines that are not a pair are dropped.
        var size = Ask(display, "xdotool", $"getwindowgeometry --shell {window}").Split('\n')
            .Select(line => line.Split('=')).Where(pair => pair.Length == 2)
            .ToDictionary(pair => pair[0], pair => int.Parse(pair[1]));
        // Turns stage units into window pixels, with one factor for both directions: at a scale of
        // 2, a button centred at 100, 50 is clicked at 200, 100.
        var scale = size["WIDTH"] / Stage.Width;
        var settings = Path.Combine(data.Path, "LanternStreet", "settings.json");
        // Each pass clicks again and then reads the settings, until the stored language is the new
        // one.
        Await(() =>
        {
            // The sheet with the languages may still be opening.
            Ask(display, "xdotool", $"mousemove --window {window} {button.MidX * scale:0} {button.MidY * scale:0} click 1");
            return File.ReadAllText(settings);
        }, text => text.Contains($"\"GameLanguage\": \"{(int)Language.Traditional}\""));
        Assert.False(game.HasExited);
    }

    [Fact]
    public void Without_a_screen_the_game_says_so_in_one_sentence()
    {
        Assert.SkipUnless(OperatingSystem.IsLinux(), "Other systems always have a screen.");
        var game = Start("", Path.Combine(AppContext.BaseDirectory, "LanternStreet"));
        // Reading to the end blocks until the error stream closes, so no separate wait is needed.
        // Trim removes the final line break, which would otherwise fail the check for a single
        // line.
        var said = game.StandardError.ReadToEnd().Trim();
        Assert.StartsWith("No screen was found", said);
        Assert.DoesNotContain('\n', said);
    }

    public void Dispose()
    {
        // The latest process ends first, so a game is gone before the screen it is drawn on. The
        // folder is deleted after them because they work in it.
        foreach (var process in Enumerable.Reverse(running))
        {
            if (!process.HasExited) process.Kill(entireProcessTree: true);
            process.Dispose();
        }
        Directory.Delete(data.Path, recursive: true);
    }

    /// <summary>A virtual screen under the first number that is free.</summary>
    string OpenScreen()
    {
        // With -displayfd 1 the server chooses a free number and prints it to its output. ReadLine
        // waits for that, and 99 would become ":99".
        var screen = Start("", "Xvfb", $"-displayfd 1 -screen 0 {Width}x{Height}x24 -fbdir {data.Path}");
        return ":" + screen.StandardOutput.ReadLine();
    }

    /// <summary>A dump of the screen: a short header, then four bytes a pixel.</summary>
    byte[] WindowPixels(string display)
    {
        // Declared outside the lambda so that the frame that passed the check is the one returned.
        // More than 100 different byte values are required, which a blank screen does not have.
        byte[] pixels = [];
        Await(() =>
        {
            using var file = new FileStream(data["Xvfb_screen0"], FileMode.Open, FileAccess.Read, FileShare.ReadWrite);
            // Seeking back from the end skips the header whatever its length: 1280 x 720 x 4 is
            // 3,686,400 bytes.
            file.Seek(-Width * Height * 4, SeekOrigin.End);
            pixels = new byte[Width * Height * 4];
            file.ReadExactly(pixels);
            return pixels;
        }, picture => picture.Distinct().Count() > 100);
        return pixels;
    }

    Process Start(string display, string program, string arguments = "")
    {
        var start = new ProcessStartInfo(program, arguments) { RedirectStandardOutput = true, RedirectStandardError = true };
        start.Environment["DISPLAY"] = display;
        start.Environment["XDG_DATA_HOME"] = data.Path;
        start.Environment["LANG"] = "en_GB.UTF-8";
        // LANGUAGE could override LANG, and WAYLAND_DISPLAY could draw the window away from the
        // virtual screen.
        start.Environment.Remove("LANGUAGE");
        start.Environment.Remove("WAYLAND_DISPLAY");
        var process = Process.Start(start)!;
        running.Add(process);
        return process;
    }

    string Ask(string display, string program, string arguments)
    {
        // The tool stays in the running list until Dispose; reading its output to the end is what
        // waits for it.
        var process = Start(display, program, arguments);
        return process.StandardOutput.ReadToEnd().Trim();
    }

    /// <summary>
    /// Looks at once, then about every 100 ms, and returns the first result that is wanted. An
    /// exception thrown by look ends the wait immediately.
    /// </summary>
    static T Await<T>(Func<T> look, Predicate<T> wanted)
    {
        var patience = Stopwatch.StartNew();
        while (patience.Elapsed.TotalSeconds < 30)
        {
            if (look() is var found && wanted(found)) return found;
            Thread.Sleep(100);
        }
        throw new TimeoutException("The window did not do what was expected within 30 seconds.");
    }
}
