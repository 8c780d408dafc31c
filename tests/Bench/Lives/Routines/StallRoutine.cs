/*
 * Opens the night stall for a single round, if the player is ready and has a reason to sell.
 * Readiness covers the unlocked stall, cash, energy and the opening hour. The reason is either
 * stock left over or an open task of the week, the guide or a promotion. Goods are restocked
 * before the sale.
 */
using LanternStreet.Tests.Bench.Lives.Actions;

namespace LanternStreet.Tests.Bench.Lives.Routines;

/// <summary>Sells a few goods at the night stall for one round when a task asks for it, or has left goods over.</summary>
sealed class StallRoutine : IDailyRoutine
{
    const int Pieces = 3;
    const int CashReserve = 600;
    const int EnergyNeeded = 30;
    const int HoursNeeded = 3;

    public void Run(SimulatedPlayer sim)
    {
        var life = sim.Life;
        var player = life.PlayerData;
        var isReady = life.StallStock.IsUnlocked && player is { money: >= CashReserve, energy: >= EnergyNeeded }
            && player.hour >= StallActions.OpeningHour(life);
        // Three hours must end before 23, so the round starts at 19 at the latest.
        if (!isReady || !sim.HasTime(HoursNeeded) || !WantsToSell(sim)) return;

        StallActions.Restock(life, Pieces);
        if (StallActions.Sell(life, StallBot.Typical, StallRing.HighestFastPrice, maxRounds: 1) > 0)
            sim.Statistics.RecordMilestone("first stall");
    }

    /// <summary>
    /// The sum runs over all goods: two of one and two of another make 4, which is enough without a
    /// task.
    /// </summary>
    static bool WantsToSell(SimulatedPlayer sim) => sim.Life.Stall.Goods.Sum(prop => prop.propHeld) > Pieces || IsAsked(sim);

    static bool IsAsked(SimulatedPlayer sim)
    {
        var life = sim.Life;
        // A week task stops counting once it is finished or the player has done enough tasks this
        // week.
        var hasWeekTask = life.PlayerData.myWeekTasks.Exists(task => task.id == TaskId.Week.OpenStall)
            && !life.CheckMyWeekTaskFinished(TaskId.Week.OpenStall)
            && sim.Statistics.TasksThisWeek < sim.Style.TasksAWeek;
        var hasGuidedTask = life.TaskRewards.GuidedTask is var (row, _) && row.action == TaskId.Guided.OpenStall;
        return hasWeekTask || hasGuidedTask || AttributeGoals.IsPromotionTaskOpen(life, TaskId.Promotion.StallOpenings);
    }
}
