namespace LanternStreet.Core.MiniGames;

/// <summary>The pipe puzzle's level counter and rewards. All features that open the puzzle share them.</summary>
public sealed class PipeOutRules(DataManager life)
{
    public const int LastLevel = 250;
    public const int DefaultDiamonds = 1;
    public const int DefaultPoints = 10;

    /// <summary>The talent points for a level that is solved in a shift.</summary>
    public const int PointsPerWorkLevel = 10;

    /// <summary>The factor by which a sponsor's clip multiplies the reward of a level.</summary>
    public const int ClipMultiplier = 3;

    const int LevelAfterLast = 150;

    static readonly int[] TrackedLevels = [1, 10];

    PlayerData Player => life.PlayerData;

    /// <summary>Returns the number of the level to play, and reports the tracked levels to the analytics.</summary>
    public int StartLevel()
    {
        var level = Player.PipeOutLevel;
        if (TrackedLevels.Contains(level)) life.Shell.TrackEvent($"#PipeOutLevel{level}");
        return level;
    }

    /// <summary>Advances the level and pays the reward, or work value in a shift. In a course it also counts a lesson.</summary>
    public void SettleWin(PipeOutType type, PipeOutReward reward)
    {
        Player.PipeOutLevel = Player.PipeOutLevel >= LastLevel ? LevelAfterLast : Player.PipeOutLevel + 1;
        life.Work.NotePlayed(ShiftGame.Pipes.GameType);
        if (type == PipeOutType.Work) life.workValue += PointsPerWorkLevel;
        else Pay(reward, times: 1);
        if (type == PipeOutType.Certificate && Player.cer != null) Player.cer.levels++;
    }

    /// <summary>Pays the rest of the multiplied reward, so that a second clip pays nothing.</summary>
    public void PayClipBonus(PipeOutReward reward, int timesPaid) => Pay(reward, ClipMultiplier - timesPaid);

    void Pay(PipeOutReward reward, int times)
    {
        life.changeDiamonds(reward.Diamonds * times);
        life.changePlayerPoint(reward.Points * times);
    }
}

/// <summary>The diamonds and free talent points for one solved level.</summary>
public readonly record struct PipeOutReward(int Diamonds, int Points);
