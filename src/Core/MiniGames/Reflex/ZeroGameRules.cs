using LanternStreet.Core.MiniGames.Leisure;

namespace LanternStreet.Core.MiniGames.Reflex;

/// <summary>What a run of the colour reflex game earns, and whether another can follow.</summary>
public sealed class ZeroGameRules(DataManager life, ISettings settings)
{
    const string BestKey = "ZeroGameBest";
    const int MoneyPerHit = 10;
    const int HitsOfGoodRun = 18;
    const int HitsOfGreatRun = 68;
    const int ClosingHour = 22;
    const int MinMoney = 30;

    /// <summary>The most hits on this machine, in all lives.</summary>
    public int Best => (int)settings.GetNumber(BestKey);

    public void MarkRulesShown() => life.PlayerData.ZeroGamePlayed = true;

    public static LeisureAward AwardFor(int hits) => new(hits * MoneyPerHit, hits);

    /// <summary>Reports a finished run to the job's tasks, and keeps the best one.</summary>
    public void FinishRun(int hits)
    {
        if (hits >= HitsOfGoodRun) life.SyncJobTask(TaskId.Promotion.ColourRunsOfEighteen, 0);
        if (hits >= HitsOfGreatRun) life.SyncJobTask(TaskId.Promotion.ColourRunOfSixtyEight, 0);
        settings.SetNumber(BestKey, Math.Max(hits, Best));
    }

    /// <summary>Whether it is closing time when the current run has been paid.</summary>
    public bool IsLastRun => life.PlayerData.hour + LeisureVisit.Hours >= ClosingHour;

    /// <summary>Why no other run can start now, or null. Call it once the last run is paid.</summary>
    public Refusal? RefusalOfRestart() => life.PlayerData switch
    {
        { hour: >= ClosingHour } => Refusal.ClosingTime,
        { money: < MinMoney } => Refusal.NoMoney,
        { energy: < LeisureVisit.EnergyCost } => Refusal.TooTired,
        _ => null,
    };
}
