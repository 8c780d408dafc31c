namespace LanternStreet.Core.MiniGames;

/// <summary>Keeps the best score of the quick sums game.</summary>
public sealed class QuickSumsRules(DataManager life)
{
    /// <summary>Stores the score of a finished run if it is the best so far.</summary>
    public void RecordScore(int score)
    {
        var player = life.PlayerData;
        player.oneSecondGameBestScore = Math.Max(player.oneSecondGameBestScore, score);
    }
}
