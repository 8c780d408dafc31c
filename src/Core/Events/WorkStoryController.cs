namespace LanternStreet.Core.Events;

/// <summary>Plays the stories of the workplace. <see cref="WorkStoryRules"/> says which is due, and gives its rewards.</summary>
public sealed class WorkStoryController(DataManager life) : StoryEventController(life)
{
    /// <summary>The story that the player's boss tells next, or null.</summary>
    public EventStart? FindDue() =>
        Life.WorkStories.NextDue() is { } story ? new EventStart(EventKind.Work, story.eventHeadID, story.id) : null;

    private protected override void rewardLogic(RunningEvent run, StoryEvent row, EventReport report)
    {
        // After its first part, a story is in the list of those that were told in this job.
        var story = Player.triggerEventList.Concat(Player.JobTriggerEventList).FirstOrDefault(story => story.id == run.triggerId)
            ?? RequireRow(Tables.AllEventControls, run.triggerId);
        if (Life.WorkStories.EndPart(story, row) is (not "" and var text, var icon)) report.Gifts.Add(new EventGift(text, icon));
    }
}
