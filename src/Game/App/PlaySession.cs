using LanternStreet.Engine.Storage;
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

        try
        {
            while (!game.QuitRequested && !signals.Received && ContentFolder.IsPresent)
            {
                window.RunFrameAndWait();
                audio.ThrowIfFailed();
            }
        }
        catch (Exception error) when (!ContentFolder.IsPresent || ContentFolder.IsCauseOf(error))
        {
            // A screen has missed one of the files. The rules read none, so the life is complete.
            ErrorOutput.WriteLine(error.Message);
            throw new ContentLostException(SaveWithoutContent(exit));
        }
        return ContentFolder.IsPresent ? EndSession(exit) : throw new ContentLostException(SaveWithoutContent(exit));
    }

    static bool SaveWithoutContent(ExitHandler exit)
    {
        try
        {
            return exit.SaveAtEnd();
        }
        catch (Exception error)
        {
            // A running game could not be settled. The life was saved before.
            ErrorOutput.WriteLine(error.Message);
            return true;
        }
    }

    static int EndSession(ExitHandler exit) => exit.SaveAtEnd() ? ExitCode.Success : ExitCode.Failure;
}
