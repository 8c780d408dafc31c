namespace LanternStreet.Game.MiniGames;

/// <summary>Ids of the texts that several mini-games show.</summary>
public static class MiniGamesTxt
{
    public const int StopOrPlayAnother = 11181;
    public const int NextLevel = 14036;
    public const int WatchClip = 67110;
    public const int NoThanks = 67111;
    public const int Level = 101002;
}
