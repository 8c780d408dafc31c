namespace LanternStreet.Game.MiniGames;

/// <summary>Ids of the texts that several mini-games show.</summary>
public static class MiniGamesTxt
{
    public const int StopOrPlayAnother = 11181;
    public const int NextLevel = 14036;
    public const int LeavingLosesEventGame = 775502;

    /// <summary>{0} is the score.</summary>
    public const int Score = 775003;
}
