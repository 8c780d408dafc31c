namespace LanternStreet.Core.MiniGames;

/// <summary>
/// Levels, scores and tools of the star game, which is played as a shift. Level and score carry over from day to day.
/// </summary>
public sealed class PopStarRules(DataManager life)
{
    public const int LevelsPerDay = 3;

    /// <summary>The talent points for a won level.</summary>
    public const int PointsPerLevel = 10;

    public const int DiamondsPerTool = 1;

    public const int LastLevel = 22;

    const int BaseScore = 5;

    PlayerData Player => life.PlayerData;

    int Level => Math.Max(Player.PopStarLevel, 1);

    public int LevelsLeftToday => LevelsPerDay - Player.PopStarLevelsByDay;

    /// <summary>Whether another level may be played today.</summary>
    public bool CanPlay => LevelsLeftToday > 0;

    /// <summary>Whether a level was won in the running shift, which earns it the game bonus.</summary>
    public bool HasWonThisShift => life.workValue > 0;

    /// <summary>Whether the score is high enough. The level is won only when its board has been played to the end.</summary>
    public bool HasReachedTarget => Player.PopStarScore >= Target;

    /// <summary>The score that wins the current level, with the points of the levels before.</summary>
    public int Target => TargetOf(Level);

    /// <summary>The target of the next level, for which the points of this one count too. Null in the last level.</summary>
    public int? NextTarget => Level < LastLevel ? TargetOf(Level + 1) : null;

    /// <summary>The score that wins a level, with the points of the levels before.</summary>
    public static int TargetOf(int level)
    {
        var levelsBefore = level - 1;
        return levelsBefore * (levelsBefore * 40 + 2000) + 1000;
    }

    /// <summary>The score of each star in a group of this size.</summary>
    public static int ScorePerStar(int groupSize) => BaseScore * groupSize;

    /// <summary>The score of a whole group of this size.</summary>
    public static int ScoreOf(int groupSize) => ScorePerStar(groupSize) * groupSize;

    /// <summary>The points that a group of this size adds to its attribute when the shift is settled.</summary>
    public static int AttributeGainOf(int groupSize) => groupSize switch
    {
        < 4 => 0,
        4 => 1,
        5 or 6 => 2,
        _ => 3,
    };

    /// <summary>Records that the rules were shown, so that they no longer open by themselves.</summary>
    public void MarkRulesShown() => Player.PopStarPlayed = true;

    /// <summary>Returns the number of the level to play. A saved level below 1 becomes 1.</summary>
    public int StartLevel() => Player.PopStarLevel = Level;

    /// <summary>Adds the score of a popped group.</summary>
    public void ScoreGroup(int groupSize) => Player.PopStarScore += ScoreOf(groupSize);

    /// <summary>Pays the diamonds for one use of a tool. Returns false if the player has too few.</summary>
    public bool PayForTool()
    {
        if (Player.Diamonds < DiamondsPerTool) return false;
        life.changeDiamonds(-DiamondsPerTool);
        return true;
    }

    /// <summary>Ends a level and returns whether it was won. A lost level, or the last, resets level and score.</summary>
    public bool SettleLevel()
    {
        Player.PopStarLevelsByDay++;
        var isWon = HasReachedTarget;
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

    /// <summary>Daily: allows <see cref="LevelsPerDay"/> more levels.</summary>
    internal void StartDay() => Player.PopStarLevelsByDay = 0;
}
