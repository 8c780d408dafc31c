using LanternStreet.Game.Shell.Menus;

namespace LanternStreet.Game.App;

/// <summary>
/// Saves the life when the program ends. Asks before closing the window if that fails, or if a game is running that cannot be saved.
/// </summary>
public sealed class ExitHandler(GameStage game)
{
    const float RetrySeconds = .1f;

    ConfirmDialog? question;
    Motion? retry;

    /// <summary>Raised when the window stays open because the player must be asked first.</summary>
    public event Action CloseRefused = delegate { };

    /// <summary>Handles the window's close button. While the question is open, a second request quits.</summary>
    public void RequestClose()
    {
        if (question is { OnStage: true } || (QuitWarning == null && Save()))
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

    // The gallery has no save slots, and so nothing to lose.
    bool Save() => game.DataManager.Slots == null || game.SaveProgress();

    // The curtain would hide the question, and the change of scene behind it would close it.
    void AskWhenCurtainIsUp()
    {
        retry?.Stop();
        if (game.Curtain.IsDown) retry = game.Curtain.After(RetrySeconds, AskWhenCurtainIsUp);
        else if (QuitWarning is { } warning) question = QuitDialog.Open(game, warning);
        else question = SaveFailedDialog.Open(game, game.Quit);
    }
}
