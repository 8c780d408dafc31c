namespace LanternStreet.Game.Shell;

/// <summary>A popup that holds results which are not in the life yet, such as a mini-game that pays when it is left.</summary>
public interface ISettlesOnQuit
{
    /// <summary>Pays and charges what leaving would, without asking. Called before the life is saved for quitting.</summary>
    void SettleOnQuit();
}
