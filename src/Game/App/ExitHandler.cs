using LanternStreet.Game.Shell.Menus;

namespace LanternStreet.Game.App;

/// <summary>
/// Saves the life when the program ends. Asks before closing the window if that fails, or if a game is running that cannot be saved.
/// </summary>
public sealed class ExitHandler(GameStage game)
{
    const float RetrySeconds = .1f;

    /// <summary>A request that comes sooner after the question than this is the second click of a double click, and no answer.</summary>
    const double SecondsToRead = .8;

    ConfirmDialog? question;
    double questionTime;
    Motion? retry;

    /// <summary>Raised when the window stays open because the player must be asked first.</summary>
    public event Action CloseRefused = delegate { };

    /// <summary>Handles the window's close button. While the question is open, a second request quits.</summary>
    public void RequestClose()
    {
        if (question is { OnStage: true })
        {
            if (game.Time - questionTime >= SecondsToRead) game.Quit();
            return;
        }
        if (QuitWarning == null && Save())
        {
            game.Quit();
            return;
        }
        CloseRefused();
        AskWhenCurtainIsUp();
    }

    /// <summary>Saves after the last frame. Logs a failure and returns false.</summary>
    public bool SaveAtEnd()
    {
        if (Save()) return true;
        ErrorOutput.WriteLine(game.Text(SharedTxt.SaveFailed));
        return false;
    }

    string? QuitWarning => game.Popups.Subtree().OfType<ISettlesOnQuit>().Select(popup => popup.QuitWarning).FirstOrDefault(text => text != null);

    bool CanSave => game.DataManager.Slots == null || game.DataManager.Progress.Save();

    // The gallery has no save slots, and so nothing to lose.
    bool Save() => game.DataManager.Slots == null || game.SaveProgress();

    // The curtain would hide the question, and the change of scene behind it would close it.
    void AskWhenCurtainIsUp()
    {
        retry?.Stop();
        if (game.Curtain.IsDown)
        {
            retry = game.Curtain.After(RetrySeconds, AskWhenCurtainIsUp);
            return;
        }
        questionTime = game.Time;
        question = QuitWarning is { } warning && CanSave ? QuitDialog.Open(game, warning) : SaveFailedDialog.Open(game, game.Quit);
    }
}
