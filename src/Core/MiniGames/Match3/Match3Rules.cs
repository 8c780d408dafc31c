namespace LanternStreet.Core.MiniGames.Match3;

/// <summary>What a won level has paid.</summary>
public readonly record struct Match3Reward(int Diamonds, int Points);

/// <summary>
/// The player's way through the levels of the match-3 game, its rewards and boosts. Playing costs neither time nor energy.
/// </summary>
public sealed class Match3Rules(DataManager life)
{
    public const int DiamondsPerWin = 5;

    /// <summary>How many times a reward is paid in all after a sponsor's clip.</summary>
    public const int TimesAfterClip = 3;

    const int ScorePerPoint = 200;

    /// <summary>The price of each further continue of a level. The last stays.</summary>
    static readonly int[] ContinuePrices = [5, 10, 15, 20, 30];

    PlayerData Player => life.PlayerData;

    /// <summary>The next level to play.</summary>
    public int Level => Math.Clamp(Player.Match3Level, 1, DataManager.Match3LevelLimit);

    /// <summary>The reward of a level that is won with this score.</summary>
    public static Match3Reward RewardOf(int score) => new(DiamondsPerWin, score / ScorePerPoint);

    /// <summary>Pays a won level, and goes on to the next.</summary>
    public Match3Reward Win(int score)
    {
        var reward = RewardOf(score);
        GoToNextLevel();
        life.DoneMyTaskFollow_Repeat(TaskId.Guided.WinMatch3, 0);
        life.SyncMyWeekTaskById(TaskId.Week.PlayMatch3, 1);
        Pay(reward, times: 1);
        return reward;
    }

    /// <summary>Pays the rest of a reward that a clip has tripled. Returns what it is worth in all.</summary>
    public Match3Reward Triple(Match3Reward reward)
    {
        Pay(reward, TimesAfterClip - 1);
        return new Match3Reward(reward.Diamonds * TimesAfterClip, reward.Points * TimesAfterClip);
    }

    /// <summary>
    /// Ends a game whose last level was lost. It pays nothing, but has been played. Another try of the level is the same game.
    /// </summary>
    public void Lose() => life.SyncMyWeekTaskById(TaskId.Week.PlayMatch3, 1);

    /// <summary>Goes on to the next level, after a win or because a level cannot be loaded.</summary>
    public void GoToNextLevel() => Player.Match3Level = Math.Min(Level + 1, DataManager.Match3LevelLimit);

    /// <summary>What it costs to continue a level that has been continued this often.</summary>
    public static int PriceOfContinue(int continues) => ContinuePrices[Math.Min(continues, ContinuePrices.Length - 1)];

    /// <summary>Why the player cannot pay for a continue, or null.</summary>
    public Refusal? RefusalOfContinue(int continues) => Player.Diamonds < PriceOfContinue(continues) ? Refusal.NoDiamonds : null;

    /// <summary>Pays for a continue. Returns false if it is refused.</summary>
    public bool PayForContinue(int continues)
    {
        if (RefusalOfContinue(continues) != null) return false;
        life.changeDiamonds(-PriceOfContinue(continues));
        return true;
    }

    public int BoostCount(BoostType boost) => CounterOf(boost);

    public void AddBoost(BoostType boost, int count) => CounterOf(boost) += count;

    /// <summary>Uses up a boost. Returns false if the player has none.</summary>
    public bool SpendBoost(BoostType boost)
    {
        if (CounterOf(boost) <= 0) return false;
        CounterOf(boost)--;
        return true;
    }

    void Pay(Match3Reward reward, int times)
    {
        life.changeDiamonds(times * reward.Diamonds);
        life.changePlayerPoint(times * reward.Points);
    }

    ref int CounterOf(BoostType boost)
    {
        switch (boost)
        {
            case BoostType.ExtraMoves: return ref Player.Match3_ExtraMoves;
            case BoostType.Stripes: return ref Player.Match3_Stripes;
            case BoostType.Bomb: return ref Player.Match3_Bombs;
            case BoostType.MulticolorCandy: return ref Player.Match3_MulticolorCandys;
            case BoostType.FreeMove: return ref Player.Match3_FreeMoves;
            case BoostType.ExplodeArea: return ref Player.Match3_ExplodeAreas;
            case BoostType.Marmalade: return ref Player.Match3_Marmalades;
            default: throw new ArgumentOutOfRangeException(nameof(boost));
        }
    }
}
