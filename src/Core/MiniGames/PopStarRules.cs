namespace LanternStreet.Core.MiniGames;

/// <summary>The levels of the star game that is played during a shift. Level and score carry over from day to day.</summary>
public sealed class PopStarRules(DataManager life)
{
    public const int LevelsPerDay = 3;

    /// <summary>The talent points for a won level.</summary>
    public const int PointsPerLevel = 10;

    const int LastLevel = 22;

    PlayerData Player => life.PlayerData;

    int Level => Math.Max(Player.PopStarLevel, 1);

    /// <summary>Whether another level may be played today.</summary>
    public bool CanPlay => Player.PopStarLevelsByDay < LevelsPerDay;

    /// <summary>The total score that wins the current level.</summary>
    public int Target
    {
        get
        {
            var levelsBefore = Level - 1;
            return levelsBefore * (levelsBefore * 40 + 2000) + 1000;
        }
    }

    /// <summary>Ends a level and returns whether it was won. A lost level, or the last, resets level and score.</summary>
    public bool SettleLevel()
    {
        Player.PopStarLevelsByDay++;
        var isWon = Player.PopStarScore >= Target;
        if (isWon) life.workValue += PointsPerLevel;
        if (isWon && Level < LastLevel)
        {
            Player.PopStarLevel = Level + 1;
        }
        else
        {
            Player.PopStarLevel = 1;
            Player.PopStarScore = 0;
        }
        return isWon;
    }
}
