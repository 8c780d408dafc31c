/*
 * Starts the game as a process and checks how it ends or what it stores: options that only print,
 * machines on which it cannot run, and the exam questions of two runs. Each test prepares the
 * TestMachine first, because StartGame copies its variables into the new process. The tests of
 * failing starts create no VirtualScreen.
 */
using LanternStreet.Game.App;
using LanternStreet.Game.Exam.Choice;

namespace LanternStreet.Tests.App.Shipped;

public sealed class LaunchTests : IDisposable
{
    readonly TestMachine machine = new();

    public void Dispose() => machine.Dispose();

    [Theory]
    [InlineData("--help", ExitCode.Success, "Usage: ")]
    [InlineData("--version", ExitCode.Success, "Lantern Street 1.")]
    [InlineData("--galery", ExitCode.WrongUsage, "Unknown option '--galery'.")]
    public void An_option_that_needs_no_window_prints_and_ends(string option, int exitCode, string text)
    {
        var game = machine.StartGame(option);

        Assert.Equal(exitCode, game.WaitForExit());
        // WaitForExit above has completed both texts. The exit code picks the stream: --galery
        // ends with WrongUsage, so its sentence is expected in Errors.
        Assert.StartsWith(text, exitCode == ExitCode.Success ? game.Output : game.Errors);
        Assert.Empty(Directory.GetFileSystemEntries(machine.Home));
    }

    [Theory]
    [InlineData("DISPLAY", null, "No screen was found")]
    [InlineData("XDG_DATA_HOME", "/dev/null", "The game cannot start because it cannot write to its save folder: /dev/null/")]
    public void A_machine_that_cannot_run_the_game_gets_one_sentence(string variable, string? value, string sentence)
    {
        // Null removes the variable. A changed XDG_DATA_HOME reaches only the game, as
        // machine.Data still points into Home.
        machine.Variables[variable] = value;
        var game = machine.StartGame();

        Assert.Equal(ExitCode.Failure, game.WaitForExit());
        Assert.StartsWith(sentence, game.Errors);
        Assert.DoesNotContain('\n', game.Errors);
    }

    /// <summary>Not even root can open a folder as a file.</summary>
    [Fact]
    public void A_save_folder_that_refuses_access_is_named()
    {
        Directory.CreateDirectory(machine.Data["instance.lock"]);
        var game = machine.StartGame();

        Assert.Equal(ExitCode.Failure, game.WaitForExit());
        Assert.StartsWith($"The game cannot start because it cannot write to its save folder: {machine.Data.Path}", game.Errors);
    }

    [Fact]
    public void Two_starts_draw_different_exam_questions()
    {
        var screen = new VirtualScreen(machine);
        // Each call writes the same slot anew, so both runs load an equally prepared save.
        Assert.NotEqual(DrawQuestions(), DrawQuestions());

        int[] DrawQuestions()
        {
            var life = new SavedLife(machine, BirthStation.Choice);
            var takeExam = VirtualScreen.ViewOf(life.Game, life.Game.Screen.All<ChooseModeTips>().First());
            var game = machine.StartGame();
            screen.ClickUntil(() => life.Read().testArray.Count > 0, "the exam", [.. life.LoadClicks, takeExam]);
            // KILL cannot be caught, so the ids read next were stored when the exam began and not
            // on the way out. It also ends this game before the next one starts.
            game.EndWith("KILL");
            return [.. life.Read().testArray.Select(question => question.itemId)];
        }
    }
}
