using LanternStreet.Tests.Bench.Lives.Actions;

namespace LanternStreet.Tests.Bench.Lives.Routines;

/// <summary>Works a shift, with or without the star game. On other days, the player rests until the street has opened.</summary>
sealed class WorkRoutine : IDailyRoutine
{
    const int HourToGoOut = 10;

    public void Run(SimulatedPlayer sim)
    {
        if (sim.Chance(sim.Style.ShiftsAWeek / 7)) Work(sim);
        SleepActions.RestUntil(sim.Life, HourToGoOut);
    }

    static void Work(SimulatedPlayer sim)
    {
        // A story at work takes the place of the shift.
        if (!sim.Life.Work.HasShiftToday) return;
        var levels = sim.Chance(sim.Style.PlayedShiftShare) ? sim.Style.LevelsPerShift : 0;
        var life = sim.Life;
        var worked = WorkActions.Work(
            life, levels, sim.Style.ScorePerLevel, card => life.Random.Next(card.Card.options.Length),
            () => sim.TryWatchClip(ClipReward.Shift));
        sim.Statistics.RecordShift(worked);
        if (worked) sim.Statistics.RecordEvening(EveningOptions.Count(life));
    }
}
