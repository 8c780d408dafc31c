/*
 * Takes the program from parsed options to an exit code. Run wraps Start, which checks the
 * content, loads the tables, opens the data folder for play only, and then builds the game and its
 * window for RunCommand. Exceptions from any of these steps end up in Run, which logs or shows
 * them. The folder, its lock and the settings are fields because the reports and the clean-up
 * still need them after Start has failed.
 */
using LanternStreet.Core.Save;
using LanternStreet.Engine.Audit;
using LanternStreet.Engine.Storage;
using LanternStreet.Engine.Window;
using LanternStreet.Game.DevTools;
using LanternStreet.Game.Start.Channels;
using LanternStreet.Game.Start.Opening;

namespace LanternStreet.Game.App;

/// <summary>Loads the content, opens the data folder and the window, and runs the command. Reports every failure.</summary>
sealed class Launcher(CommandLine options) : IDisposable
{
    /// <summary>
    /// Serves both as the delay before the check and as the interval at which its result is polled.
    /// </summary>
    const float SecondsBeforeFileCheck = .2f;

    /// <summary>
    /// Goes to the game and into the crash log, so a log names the seed its game ran with.
    /// </summary>
    readonly int seed = Random.Shared.Next();
    readonly TimeProvider clock = TimeProvider.System;
    readonly ErrorReporter reporter = new();

    // The developer commands leave these three as they are, so they cannot overwrite a life and can run beside the game.
    DataFolder? folder;
    /// <summary>
    /// Null until the folder is opened, and also when TryLock finds that another instance holds it.
    /// </summary>
    IDisposable? folderLock;
    Settings settings = new();
    /// <summary>
    /// Set by the check of the tables or later by CheckFiles. It picks the first screen and keeps
    /// the damage screen from being shown twice.
    /// </summary>
    bool isContentDamaged;

    /// <summary>Returns an <see cref="ExitCode"/>.</summary>
    public int Run()
    {
        // An exception on another thread ends the process at once, so only the log can be written.
        AppDomain.CurrentDomain.UnhandledException += (_, crash) => CrashLog.Write(folder, crash.ExceptionObject, seed, clock);
        try
        {
            return Start();
        }
        catch (WindowException error)
        {
            ErrorOutput.WriteLine(error.Message);
            return ExitCode.Failure;
        }
        catch (ContentLostException error)
        {
            // Gives up the lock before the message appears. Otherwise a new start would be turned
            // away as a second instance while the message is still open. Program disposes the
            // launcher again afterwards, so the lock must bear a second Dispose.
            Dispose();
            reporter.ReportLostContent(ContentFolder.Folder, error.IsSaved);
            return ExitCode.Failure;
        }
        catch (Exception error)
        {
            // Nothing is saved: the exception may have left the life half changed.
            var logPath = CrashLog.Write(folder, error, seed, clock);
            Dispose();
            // Developer commands end with the log and the exit code alone, without a message box.
            if (options.Command != Command.Play) return ExitCode.Crash;
            // Changed files are the likelier cause of a crash, so they are looked for first. If
            // there are any, the player is told about the content and not about the log.
            if (ReportFaults(ContentCheck.FindChangedFiles(ContentFolder.Folder))) reporter.ReportMissingContent(ContentFolder.Folder);
            else reporter.ReportCrash(logPath);
            return ExitCode.Crash;
        }
    }

    /// <summary>Lets another instance use the data folder.</summary>
    public void Dispose() => folderLock?.Dispose();

    int Start()
    {
        var tablesPath = ContentFolder.PathOf("DataAssets");
        if (!Directory.Exists(tablesPath))
        {
            // Works without the tables, because this message does not look up its text in them.
            reporter.ReportMissingContent(ContentFolder.Folder);
            return ExitCode.Failure;
        }

        SystemMemory.Limit();
        StartUpCollections.PutOff();
        BeginPreloading();
        var data = GameData.Load(tablesPath);
        // Faults in the tables do not stop the start. They are logged, and play then opens with
        // the damage screen.
        isContentDamaged = ReportFaults(ContentCheck.FindFaults(data));
        // Must come before the data folder is opened, since the messages about an unusable folder
        // or a second instance take their texts from the tables.
        reporter.Tables = data;
        if (options.Command == Command.Play && !TryOpenDataFolder()) return ExitCode.Failure;

        var game = CreateGame(data);
        try
        {
            var windowSettings = WindowMemory.Restore(new WindowSettings(ProgramInfo.WindowTitle) { Painter = options.Painter }, settings);
            // The bench replaces the restored size with that of the stage, so its results do not
            // depend on how the window was left.
            if (options.Command == Command.Bench)
                windowSettings = windowSettings with { Width = (int)Stage.Width, Height = (int)Stage.Height };
            using var window = new GameWindow(game, windowSettings);
            game.Root.Run(StartUpCollections.AllowAfterTitle());
            var exitCode = RunCommand(game, window);
            // Reached only when the command returns. An exception leaves the stored window
            // settings as they were.
            WindowMemory.Store(window.CurrentSettings, settings);
            foreach (var problem in AssetProblems.Collect(game)) ErrorOutput.WriteLine(problem);
            return exitCode;
        }
        finally
        {
            // Runs after an exception too, so that the message Run shows next is in the language
            // the game was using.
            reporter.Language = game.Language;
        }
    }

    /// <summary>Loads what the first frame needs on other threads, while this one loads the tables.</summary>
    static void BeginPreloading()
    {
        _ = Task.Run(() => Art.Get("title/street", Light.Dusk));
        _ = Task.Run(() => Wardrobe.Shared.People);
        _ = Task.Run(Fonts.Preload);
    }

    /// <summary>Opens and locks the data folder and reads the settings. Tells the player if that fails.</summary>
    bool TryOpenDataFolder()
    {
        var path = DataFolder.PathForGame(ProgramInfo.DataFolderName);
        // Keeps the lives and settings of test builds in a subfolder, apart from those of the
        // released game.
        if (options.IsTestBuild) path = Path.Combine(path, "dev");
        try
        {
            folder = new DataFolder(path);
            folderLock = folder.TryLock();
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            reporter.ReportUnusableFolder(path);
            return false;
        }

        // Read even if the lock was not obtained, because the message about the second instance
        // needs the stored language.
        settings = new Settings(folder);
        ErrorOutput.WriteLine(settings.Error);
        reporter.Language = GameStage.StoredLanguage(settings) ?? reporter.Language;
        if (folderLock == null) reporter.ReportSecondInstance();
        return folderLock != null;
    }

    GameStage CreateGame(GameData data)
    {
        // Without a folder there are no slots, and the game then saves nothing.
        var slots = folder == null ? null : new SaveSlots(folder.Path, new CoreSettingsAdapter(settings));
        slots?.PreloadLatest(); // The title shows the player of the last life.
        var platforms = LocalPlatform.CreatePlatforms(new EventLog(folder, clock));
        var game = GameFactory.Create(data, settings, clock, seed, slots, platforms);
        game.DataManager.testVersion = options.IsTestBuild;
        if (GameStage.StoredLanguage(settings) == null) game.SetLanguage(SystemLanguage.Detect());
        return game;
    }

    int RunBench(GameStage game, GameWindow window)
    {
        var pages = FrameBench.SelectPages(options.Argument);
        // The memory bench is not a gallery page, so its name may select no pages without being an
        // error.
        if (pages.Count == 0 && options.Argument != MemoryBench.Name) return ReportUnknownPage();
        game.LoadScene(SceneName.Title);
        // Waits for the warm-up to end, so that its work does not run during the measurement.
        WarmUp.Begin(game).Join();
        if (options.Argument == MemoryBench.Name) MemoryBench.Run(game, window);
        else FrameBench.Run(game, window, pages);
        return ExitCode.Success;
    }

    int ReportUnknownPage()
    {
        ErrorOutput.WriteLine($"There is no gallery page '{options.Argument}'.");
        return ExitCode.Failure;
    }

    int RunCommand(GameStage game, GameWindow window)
    {
        switch (options.Command)
        {
            case Command.Bench:
                return RunBench(game, window);
            case Command.FirstPicture:
                game.LoadScene(SceneName.Title);
                FrameBench.FirstPicture(window, clock);
                return ExitCode.Success;
            case Command.Gallery:
                return GalleryScene.Open(game, options.Argument) ? PlaySession.Run(game, window) : ReportUnknownPage();
            default:
                game.ShowScene(() => isContentDamaged ? new DamagedContentScreen(game) : StartScreen.ForChannel(game));
                game.Root.Run(CheckFiles(game));
                return PlaySession.Run(game, window);
        }
    }

    /// <summary>Reads all files while the title is shown, because that would delay the first picture.</summary>
    IEnumerable<Wait> CheckFiles(GameStage game)
    {
        yield return SecondsBeforeFileCheck;
        // Runs on another thread while this routine only polls, so the title keeps moving.
        var changedFiles = Task.Run(() => ContentCheck.FindChangedFiles(ContentFolder.Folder));
        while (!changedFiles.IsCompleted) yield return SecondsBeforeFileCheck;
        // ReportFaults stands first so that changed files are logged even when the damage screen
        // is already open.
        if (!ReportFaults(changedFiles.Result) || isContentDamaged) yield break;
        isContentDamaged = true;
        game.ShowScene(() => new DamagedContentScreen(game));
    }

    static bool ReportFaults(IReadOnlyList<string> faults)
    {
        foreach (var fault in faults) ErrorOutput.WriteLine(fault);
        return faults.Count > 0;
    }
}
