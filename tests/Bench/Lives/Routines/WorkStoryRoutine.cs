namespace LanternStreet.Tests.Bench.Lives.Routines;

/// <summary>Listens to the story of the player's boss, if one is due.</summary>
sealed class WorkStoryRoutine : IDailyRoutine
{
    public void Run(SimulatedPlayer sim)
    {
        if (sim.Life.Events.FindDue(EventKind.Work) is { } story) StoryRoutine.Play(sim, story);
    }
}
