namespace LanternStreet.Tests.Content.Checks;

/// <summary>Reports the answers in stories that let hours pass without naming them.</summary>
sealed class AnswerTimeCheck : IContentCheck
{
    public IEnumerable<ContentFault> Run(CheckedContent content) =>
        from row in content.Table(typeof(StoryEvent)).Rows
        let step = (StoryEvent)row.Value
        from answer in step.optionIds.Zip(step.nextEventId)
        let hours = HoursAfter(answer.Second, content.Data)
        where hours > 0 && content.Data.AllCommonContent.Find(answer.First)?.content_en.Contains($"({hours} hour") != true
        select row.Fault($"Answer {answer.First} takes {hours} h. Its text must end with the time, such as \"(1 hour)\".");

    /// <summary>The hours that can pass from this step on, up to the next answer. A lost game can lead back to an earlier step.</summary>
    static int HoursAfter(int firstStepId, GameData data)
    {
        List<int> stepIds = [firstStepId];
        var hours = 0;
        for (var index = 0; index < stepIds.Count; index++)
        {
            if (data.AllStoryEvents.Find(stepIds[index]) is not { optionIds: [] } step) continue;
            if (step.changeDate is [_, _, _, var passed, _]) hours = Math.Max(hours, passed);
            stepIds.AddRange(step.nextEventId.Except(stepIds));
        }
        return hours;
    }
}
