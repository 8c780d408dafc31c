namespace LanternStreet.Core.MiniGames.Ball;

/// <summary>The ball escape as a shift: which level is played, and what clearing it adds to the shift.</summary>
public sealed class BallEscapeRules(DataManager life)
{
    public const int LastLevel = 100;

    /// <summary>The talent points for a cleared level.</summary>
    public const int PointsPerLevel = 20;

    public int Level => Math.Clamp(life.PlayerData.BallEscapeLevel, 1, LastLevel);

    /// <summary>Leads on to the next level without paying, because the file of this one cannot be used.</summary>
    public void SkipLevel() => life.PlayerData.BallEscapeLevel = Math.Min(Level + 1, LastLevel);

    /// <summary>Pays a cleared level, and leads on to the next. The last one is played again.</summary>
    public void ClearLevel()
    {
        SkipLevel();
        life.workValue += PointsPerLevel;
    }
}
