using LanternStreet.Game.App;
using LanternStreet.Game.Start.Channels;

namespace LanternStreet.Tests.App.Shipped;

public sealed class WindowTests : IDisposable
{
    readonly TestMachine machine = new();

    public void Dispose() => machine.Dispose();

    [Fact]
    public void A_second_instance_says_so_and_ends()
    {
        var screen = new VirtualScreen(machine);
        var first = machine.StartGame();
        screen.FindWindow();

        // Without a screen there is no message box to wait for.
        machine.Variables["DISPLAY"] = null;
        var second = machine.StartGame();

        Assert.Equal(ExitCode.Failure, second.WaitForExit());
        Assert.Contains("already running", second.Errors);
        Assert.False(first.HasExited);
    }

    [Fact]
    public void A_minimized_game_rests_and_takes_clicks_again_when_it_is_restored()
    {
        var screen = new VirtualScreen(machine);
        var button = ViewOfLanguageButton();
        var game = machine.StartGame();
        machine.WaitUntil(() => screen.Shows(button), "the first screen");
        var window = screen.FindWindow();

        // Minimizing is done by unmapping the window, because the screen has no window manager.
        screen.Xdotool("windowunmap", window);
        machine.WaitUntil(() => ShareOfCore(game) < .02, "the game to rest");
        screen.Xdotool("windowmap", window);

        Language? StoredLanguage() => GameStage.StoredLanguage(new Settings(machine.Data));
        screen.ClickUntil(() => StoredLanguage() == Language.Traditional, "the change of language", button);
    }

    [Fact]
    public void The_window_opens_as_large_as_the_player_left_it()
    {
        var screen = new VirtualScreen(machine);
        var button = ViewOfLanguageButton(new SKSizeI(800, 450));
        var game = machine.StartGame();

        // The size changes while the game still opens. A signal at that time would end it before it stores anything.
        screen.Xdotool("windowsize", "--sync", screen.FindWindow(), "800", "450");
        machine.WaitUntil(() => screen.Shows(button), "the first screen in the new size");
        Assert.Equal(ExitCode.Success, game.EndWith("TERM"));

        machine.StartGame();

        Assert.Contains("Geometry: 800x450", screen.Xdotool("getwindowgeometry", screen.FindWindow()));
    }

    /// <summary>A button of the first screen, in a window that fills the screen or has this size.</summary>
    static VirtualScreen.View ViewOfLanguageButton(SKSizeI? window = null)
    {
        var stage = TestGame.Create();
        stage.SetLanguage(Language.English);
        stage.ShowScene(() => StartScreen.ForChannel(stage));
        stage.Advance(1);
        return VirtualScreen.ViewOf(stage, stage.Front().All<Button>().Single(button => button.Text == "繁體中文"), window);
    }

    static double ShareOfCore(ChildProcess process)
    {
        var interval = TimeSpan.FromSeconds(1);
        var before = process.ProcessorTime;
        Thread.Sleep(interval);
        return (process.ProcessorTime - before) / interval;
    }
}
