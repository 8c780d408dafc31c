namespace LanternStreet.Game.Shell.Games;

/// <summary>Ids of the texts that the frame of the mini-games shares with the games.</summary>
public static class MiniGameScreenTxt
{
    public const int Leave = 14193;
    public const int Paused = 775501;

    /// <summary>{0} is the number of the level.</summary>
    public const int Level = 101002;
}
