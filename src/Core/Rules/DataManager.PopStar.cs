namespace LanternStreet.Core.Rules;

/// <summary>The run of levels in which a shift is played, over many days. Its score runs on from level to level.</summary>
public sealed partial class DataManager
{
    public const int PopStarLevelsADay = 3;
    public const int PointsOfAPopStarLevel = 10;
    const int LastPopStarLevel = 22;

    /// <summary>Whether another level may be played today.</summary>
    public bool CanPlayPopStar => PlayerData.PopStarLevelsByDay < PopStarLevelsADay;

    /// <summary>What the run has to have scored at the end of the level that is being played.</summary>
    public int PopStarTarget
    {
        get
        {
            var levelsBefore = Math.Max(PlayerData.PopStarLevel, 1) - 1;
            return levelsBefore * (levelsBefore * 40 + 2000) + 1000;
        }
    }

    /// <summary>Ends a level, and says whether its target was reached. After a lost one, or the last, the run starts over.</summary>
    public bool SettlePopStar()
    {
        PlayerData.PopStarLevelsByDay++;
        var isWon = PlayerData.PopStarScore >= PopStarTarget;
        if (isWon) workValue += PointsOfAPopStarLevel;
        if (isWon && PlayerData.PopStarLevel < LastPopStarLevel) PlayerData.PopStarLevel = Math.Max(PlayerData.PopStarLevel, 1) + 1;
        else
        {
            PlayerData.PopStarLevel = 1;
            PlayerData.PopStarScore = 0;
        }
        return isWon;
    }
}
