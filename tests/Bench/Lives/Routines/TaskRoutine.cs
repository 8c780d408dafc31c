/*
 * Claims finished tasks, perhaps does a week task and a guided one, and claims again so that
 * today's work counts at once.
 */
using LanternStreet.Tests.Bench.Lives.Actions;

namespace LanternStreet.Tests.Bench.Lives.Routines;

/// <summary>Does week tasks until the weekly goal is reached, and sometimes a guided task.</summary>
sealed class TaskRoutine : IDailyRoutine
{
    public void Run(SimulatedPlayer sim)
    {
        var life = sim.Life;
        var statistics = sim.Statistics;
        var goal = sim.Style.TasksAWeek;
        // The reset must precede the first claim, or tasks claimed on the first day would be lost
        // from the new week's count.
        if (life.PlayerData.week == 1) statistics.TasksThisWeek = 0;
        statistics.TasksThisWeek += TaskActions.Claim(sim);
        var wantsWeekTask = statistics.TasksThisWeek < goal && sim.Chance(goal / 6);
        if (wantsWeekTask && sim.HasTime(1) && TaskActions.CanDoWeekTask(life)) TaskActions.DoWeekTask(life);
        // Guided tasks ignore the weekly goal: a goal of 5 gives a 40% chance on each day.
        if (sim.Chance(goal * 0.08) && sim.HasTime(1) && life.PlayerData.energy > 20) TaskActions.DoGuidedTask(life);
        statistics.TasksThisWeek += TaskActions.Claim(sim);
    }
}
