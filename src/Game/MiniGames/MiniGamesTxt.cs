namespace LanternStreet.Game.MiniGames;

/// <summary>Ids of the texts that several mini-games show.</summary>
public static class MiniGamesTxt
{
    public const int StopOrPlayAnother = 11181;
    public const int NextLevel = 14036;
    public const int LevelLost = 14049;
    public const int Hint = 67105;
    public const int Undo = 67106;
    public const int EndShift = 69214;
    public const int EndShiftNow = 775004;
    public const int BonusIsKept = 775005;
    public const int LevelWon = 775020;
    public const int LeavingLosesEventGame = 775502;

    /// <summary>{0} is the score.</summary>
    public const int Score = 775003;

    /// <summary>{0} is the number of levels that the running shift still has time for.</summary>
    public const int LevelsLeftInShift = 778500;
    public const int NoTimeForLevel = 778501;
}
