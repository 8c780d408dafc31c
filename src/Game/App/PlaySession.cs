using LanternStreet.Engine.Window;
using LanternStreet.Game.Shell.Menus;

namespace LanternStreet.Game.App;

/// <summary>Plays the game in its window, with sound, and saves when the player or the system ends it.</summary>
static class PlaySession
{
    /// <summary>Returns an <see cref="ExitCode"/>.</summary>
    public static int Run(GameStage game, GameWindow window)
    {
        using var signals = new ExitSignals();
        var exit = new ExitHandler(game);
        window.CloseRequested += exit.RequestClose;
        exit.CloseRefused += window.BringToFront;
        window.DisplayLost += () => SystemExit.Now(EndSession(exit));

        // The first frame is shown before the warm-up starts and the audio device is opened.
        window.RunFrame(0);
        window.SetIcon("title/icon");
        WarmUp.Begin(game);
        _ = Task.Run(() => game.DataManager.Slots?.InitLoadData());
        game.RestoreVolumes();
        using var audio = new AudioOutput(game.Sound);
        ErrorOutput.WriteLine(audio.Error);
        window.PausedChanged += audio.SetPaused;
        game.Sound.PlayMusic(MusicId.Street, hour: 20);

        while (!game.QuitRequested && !signals.Received)
        {
            window.RunFrameAndWait();
            audio.ThrowIfFailed();
        }
        return EndSession(exit);
    }

    static int EndSession(ExitHandler exit) => exit.SaveAtEnd() ? ExitCode.Success : ExitCode.Failure;
}
