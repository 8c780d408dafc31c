namespace LanternStreet.Tests.Bench.Lives.Routines;

/// <summary>Listens to the story of the player's boss, if one is due, and to those that cannot wait for another visit.</summary>
sealed class WorkStoryRoutine : IDailyRoutine
{
    public void Run(SimulatedPlayer sim)
    {
        do
        {
            if (sim.Life.Events.FindDue(EventKind.Work) is not { } story) return;
            StoryRoutine.Play(sim, story);
        }
        while (sim.Life.WorkStories.IsNextUrgent);
    }
}
