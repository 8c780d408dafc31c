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
    Say($"The game's pictures, sounds and tables are missing: they should lie in {ContentFolder.Folder}.");
    return 1;
}

SystemMemory.ReleaseLargeBlocksOnFree();

// Everything that the first picture needs is read at the same time.
var tables = Task.Run(() => GameData.Load(ContentFolder.PathOf("DataAssets")));
_ = Task.Run(() => Art.Get("city/ground", Light.Dusk, Season.Autumn));
_ = Task.Run(() => Wardrobe.Shared.People);
_ = Task.Run(Fonts.Preload);

var option = args.FirstOrDefault();
var folder = DataFolder.ForGame("LanternStreet");
var settings = new Settings(folder);
Say(settings.Error);
try
{
    var data = await tables;
    foreach (var fault in data.Tables.SelectMany(table => table.Faults)) Say(fault.ToString());

    // Whoever only looks around leaves the saved lives alone.
    var slots = option is null ? new SaveSlots(folder.Path, new SlotCaptions(settings)) : null;
    var clock = TimeProvider.System;
    var platforms = ThisMachine.CreatePlatforms(new EventLog(folder, clock));
    var stage = GameFactory.Create(data, settings, clock, seed: 1, slots, platforms);
    using var window = new GameWindow(stage, new WindowSettings("Lantern Street 灯火街"));
    if (!settings.Has(GameStage.LanguageKey)) stage.Speak(SystemLanguage.Detect());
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
            stage.Show(() => StartScreen.Of(stage));
            Play(stage, window);
            break;
    }

    foreach (var trouble in AssetProblems.Collect(stage)) Say(trouble);
    return 0;
}
catch (WindowException missing)
{
    Say(missing.Message);
    return 1;
}
catch (Exception stumble)
{
    folder.Write("stumble.txt", stumble.ToString());
    Say($"The game has stumbled and had to stop. What happened is written in {folder["stumble.txt"]}.");
    return 2;
}

static void Play(GameStage stage, GameWindow window)
{
    // The player sees the street before the loudspeaker is looked for and the panels are rehearsed.
    window.RunFrame(0);
    WarmUp.Begin(stage);
    _ = Task.Run(() => stage.DataManager.Slots?.InitLoadData());
    stage.RestoreVolumes();
    using var speaker = new AudioOutput(stage.Sound);
    stage.Sound.PlayMusic(1, hour: 20);
    window.Run(until: () => stage.Quits);
    stage.KeepLife();
}

static void Say(string? sentence)
{
    if (sentence != null) Console.Error.WriteLine(sentence);
}
