/*
 * Runs the published game from a copy in the test's home folder, and damages that copy to see how
 * the game reacts. InstallGame comes first in each test: it skips the test if nothing was
 * published, and it sets the GameFolder that later paths and StartGame use. Expected pictures come
 * from a stage without a window, and the outcome is read from exit codes, Errors and the save.
 * Where a crash or lost files lead to a message box, CloseMessage must dismiss it before the exit
 * code can be read.
 */
using LanternStreet.Game.App;
using LanternStreet.Game.Start.Opening;

namespace LanternStreet.Tests.App.Shipped;

public sealed class PublishedGameTests : IDisposable
{
    readonly TestMachine machine = new();

    public void Dispose() => machine.Dispose();

    [Fact]
    public void The_published_folder_runs_outside_the_checkout_and_without_a_temporary_folder()
    {
        machine.InstallGame();
        var screen = new VirtualScreen(machine);
        var life = new SavedLife(machine, BirthStation.Born);
        var street = VirtualScreen.ViewOf(life.Game);
        // Only processes started from here on get this value, so the screen above is not affected.
        machine.Variables["TMPDIR"] = "/nowhere";
        var game = machine.StartGame();

        screen.ClickUntil(() => screen.Shows(street), "the street", life.LoadClicks);

        // A missing picture or sound would be listed at the end.
        Assert.Equal((ExitCode.Success, ""), (game.EndWith("TERM"), game.Errors));
        // Kept in ordinal order to match the sorted listing: capitals come before small letters,
        // so LanternStreet precedes content and libSDL3.so precedes libSkiaSharp.so.
        string[] expected =
        [
            "LanternStreet", "content", "lantern-street.desktop", "lantern-street.svg", "libHarfBuzzSharp.so", "libSDL3.so", "libSkiaSharp.so",
            "licences",
        ];
        Assert.Equal(expected, Directory.GetFileSystemEntries(machine.GameFolder).Select(Path.GetFileName).Order(StringComparer.Ordinal));
    }

    [Theory]
    [InlineData("DataAssets/House.jsonl")]
    [InlineData("DataAssets/CommonContent/start.jsonl")] // with the texts of the title
    [InlineData("art/people/people.json")]
    [InlineData("DataAssets/Contact.jsonl", 25)]
    public void A_game_without_a_file_or_a_part_of_it_only_asks_to_be_installed_again(string file, int linesLeft = 0)
    {
        machine.InstallGame();
        var path = Path.Combine(machine.GameFolder, "content", file);
        // The lines are read into an array before the file is deleted. With 0 lines left the file
        // stays missing; with 25 it returns holding just its first 25 lines.
        string[] lines = [.. File.ReadLines(path).Take(linesLeft)];
        File.Delete(path);
        if (linesLeft > 0) File.WriteAllLines(path, lines);
        var expected = TestGame.Create();
        expected.SetLanguage(Language.English);
        expected.ShowScene(() => new DamagedContentScreen(expected));
        expected.Advance(1);
        // Only the popup's own area is compared, so what lies around it on the screen does not
        // matter.
        var message = VirtualScreen.ViewOf(expected, expected.Popups.Top);
        var quit = VirtualScreen.ViewOf(expected, expected.Get("damaged.quit"));
        var screen = new VirtualScreen(machine);
        var game = machine.StartGame();

        machine.WaitUntil(() => screen.Shows(message), "the message");
        screen.ClickUntil(() => game.HasExited, "the end", quit);

        Assert.Equal(ExitCode.Success, game.WaitForExit());
    }

    [Fact]
    public void The_life_is_saved_if_the_games_files_disappear_while_it_is_played()
    {
        machine.InstallGame();
        var content = Path.Combine(machine.GameFolder, "content");
        var screen = new VirtualScreen(machine);
        var life = new SavedLife(machine, BirthStation.Born, Language.Traditional);
        var street = VirtualScreen.ViewOf(life.Game);
        // LC_ALL takes precedence over the English LANG that the machine sets, so the system
        // language agrees with that of the save.
        machine.Variables["LC_ALL"] = "zh_TW.UTF-8";
        var game = machine.StartGame();
        screen.ClickUntil(() => screen.Shows(street), "the street", life.LoadClicks);

        // Renaming the folder makes every path into it fail at once while the game is running.
        Directory.Move(content, content + " of an update");

        machine.WaitUntil(() => game.Errors.Contains($"遊戲檔案突然不見了：{content}\n你的人生已經存好"), "the message");
        CloseMessage(screen, game);
        // Assert.True is used so that a wrong exit code is reported together with the game's
        // errors.
        Assert.True(game.WaitForExit() == ExitCode.Failure, game.Errors);
        Assert.NotEqual(SavedLife.Caption, life.Read().dataLabel);
    }

    [Fact]
    public void A_crash_is_logged_and_shown_in_the_players_language_and_saves_nothing()
    {
        machine.InstallGame();
        var places = Path.Combine(machine.GameFolder, "content", "DataAssets", "Sences.jsonl");
        // Removes the street's row from the table. The comma in the prefix ends the number: an id
        // of 5 would not also match a row with 50.
        File.WriteAllLines(places, File.ReadAllLines(places).Where(row => !row.StartsWith($"{{\"id\":{PlaceId.Street},")));

        // With this list, the game would find the damaged table.
        File.Delete(Path.Combine(machine.GameFolder, "content", "files.txt"));
        var screen = new VirtualScreen(machine);
        var life = new SavedLife(machine, BirthStation.Born, Language.Simplified);
        machine.Variables["LC_ALL"] = "zh_CN.UTF-8";
        var game = machine.StartGame();

        // The clicks load a life that stands in the street, which needs the missing row.
        screen.ClickUntil(() => game.Errors.Contains("游戏出错"), "the crash", life.LoadClicks);
        CloseMessage(screen, game);

        Assert.True(game.WaitForExit() == ExitCode.Crash, game.Errors);
        // With (?s) the dot also matches line breaks, so the seed and the message may be on
        // different lines of the log.
        Assert.Matches(@"(?s)Seed: \d+.*The table Sences has no row", File.ReadAllText(machine.Data[CrashLog.FileName]));
        // The unchanged caption shows that the crash did not overwrite the save.
        Assert.Equal(SavedLife.Caption, life.Read().dataLabel);
    }

    /// <summary>
    /// Call this once the game has reported its error. Return is sent again on each check until the
    /// process has gone, so one lost key press does no harm.
    /// </summary>
    void CloseMessage(VirtualScreen screen, ChildProcess game)
    {
        var messageBox = screen.FindWindow();
        machine.WaitUntil(() =>
        {
            screen.Xdotool("windowfocus", messageBox, "key", "Return");
            return game.HasExited;
        }, "the message box to close");
    }
}
