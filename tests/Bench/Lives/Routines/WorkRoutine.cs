using LanternStreet.Tests.Bench.Lives.Actions;

namespace LanternStreet.Tests.Bench.Lives.Routines;

/// <summary>Works a shift, with or without the star game.</summary>
sealed class WorkRoutine : IDailyRoutine
{
    public void Run(SimulatedPlayer sim)
    {
        if (!sim.Chance(sim.Style.ShiftsAWeek / 7)) return;
        var levels = sim.Chance(sim.Style.PlayedShiftShare) ? sim.Style.LevelsPerShift : 0;
        var life = sim.Life;
        var worked = WorkActions.Work(life, levels, sim.Style.ScorePerLevel, card => life.Random.Next(card.Card.options.Length));
        if (worked) sim.Statistics.RecordEvening(EveningOptions.Count(life));
        else sim.Statistics.MissedShifts++;
    }
}
