namespace LanternStreet.Game.Shell;

/// <summary>A popup that holds results which are not in the life yet, such as a mini-game that pays when it is left.</summary>
public interface ISettlesOnQuit
{
    /// <summary>
    /// The text that tells the player, after loading, what quitting now has led to. With 0, a general text is shown, and only if
    /// the cash or the diamonds change.
    /// </summary>
    int QuitNoticeTextId => 0;

    /// <summary>What the player loses by quitting now; null if that is nothing. The window then closes without a question.</summary>
    string? QuitWarning => null;

    /// <summary>Pays and charges what leaving would, without asking. Called before the life is saved for quitting.</summary>
    void SettleOnQuit();
}
