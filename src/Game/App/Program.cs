using LanternStreet.Core.Save;
using LanternStreet.Engine.Audit;
using LanternStreet.Engine.Storage;
using LanternStreet.Engine.Window;
using LanternStreet.Game.App;
using LanternStreet.Game.DevTools;
using LanternStreet.Game.Shell.Menus;
using LanternStreet.Game.Start.Channels;

if (!Directory.Exists(ContentFolder.PathOf("DataAssets")))
{
    Log($"The game's pictures, sounds and tables are missing: they should be in {ContentFolder.Folder}.");
    return 1;
}

SystemMemory.ReleaseLargeBlocksOnFree();

// What the first frame needs is loaded in parallel.
var tables = Task.Run(() => GameData.Load(ContentFolder.PathOf("DataAssets")));
_ = Task.Run(() => Art.Get("city/ground", Light.Dusk, Season.Autumn));
_ = Task.Run(() => Wardrobe.Shared.People);
_ = Task.Run(Fonts.Preload);

var option = args.FirstOrDefault();
var folder = DataFolder.ForGame("LanternStreet");
var settings = new Settings(folder);
Log(settings.Error);
try
{
    var data = await tables;
    foreach (var fault in data.Tables.SelectMany(table => table.Faults)) Log(fault.ToString());

    // The gallery and the benchmarks run without save slots, so they cannot overwrite a life.
    var slots = option is null ? new SaveSlots(folder.Path, new CoreSettingsAdapter(settings)) : null;
    var clock = TimeProvider.System;
    var platforms = LocalPlatform.CreatePlatforms(new EventLog(folder, clock));
    var stage = GameFactory.Create(data, settings, clock, seed: 1, slots, platforms);
    using var window = new GameWindow(stage, new WindowSettings("Lantern Street 灯火街"));
    if (!settings.Has(GameStage.LanguageKey)) stage.SetLanguage(SystemLanguage.Detect());
    switch (option)
    {
        case "--gallery":
            GalleryScene.Open(stage, args.ElementAtOrDefault(1));
            Play(stage, window);
            break;
        case "--bench":
            stage.LoadScene(SceneName.Title);
            WarmUp.Begin(stage).Join();
            FrameBench.Run(stage, window);
            break;
        case "--first-picture":
            stage.LoadScene(SceneName.Title);
            FrameBench.FirstPicture(window, clock);
            break;
        default:
            stage.ShowScene(() => StartScreen.ForChannel(stage));
            Play(stage, window);
            break;
    }

    foreach (var problem in AssetProblems.Collect(stage)) Log(problem);
    return 0;
}
catch (WindowException error)
{
    Log(error.Message);
    return 1;
}
catch (Exception error)
{
    folder.Write("crash.log", error.ToString());
    Log($"The game has crashed. The details are in {folder["crash.log"]}.");
    return 2;
}

static void Play(GameStage stage, GameWindow window)
{
    // The first frame is shown before the warm-up starts and the audio device is opened.
    window.RunFrame(0);
    WarmUp.Begin(stage);
    _ = Task.Run(() => stage.DataManager.Slots?.InitLoadData());
    stage.RestoreVolumes();
    using var audio = new AudioOutput(stage.Sound);
    stage.Sound.PlayMusic(MusicId.Street, hour: 20);
    window.Run(until: () => stage.QuitRequested);
    stage.SaveProgress();
}

static void Log(string? message)
{
    if (message != null) Console.Error.WriteLine(message);
}
