using LanternStreet.Tests.Bench.Lives.Actions;

namespace LanternStreet.Tests.Bench.Lives.Routines;

/// <summary>Writes for two hours now and then, and every day while a promotion asks for it.</summary>
sealed class WritingRoutine : IDailyRoutine
{
    const int MinEnergy = 39;
    const double SessionsADay = 1.0 / 7;

    public void Run(SimulatedPlayer sim)
    {
        var life = sim.Life;
        var isAsked = AttributeGoals.IsPromotionTaskOpen(life, TaskId.Promotion.WritingSessions);
        if (!sim.Chance(sim.Style.Care * (isAsked ? 1 : SessionsADay)) || life.PlayerData.energy <= MinEnergy) return;

        if (TripActions.TryGoTo(life, PlaceId.Library)) WritingActions.VisitEditor(life);
        WritingActions.Write(life, units: 1, TileBot.Casual, watchesClip: () => sim.TryWatchClip(ClipReward.Novel));
    }
}
