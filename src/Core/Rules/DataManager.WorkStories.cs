namespace LanternStreet.Core.Rules;

/// <summary>What the boss has to say to whoever comes in: once a rung, and when an award was earned.</summary>
public sealed partial class DataManager
{
    // EventControl.triggerType
    const int OnRung = 4;
    const int OnAward = 5;

    // With the fourth rung comes a licence to start something of one's own.
    const int LicenceRung = 4;
    const int Licence = 51;

    const int InsteadOfReward = 3000;

    /// <summary>The story that is due at the role's workplace, if any. It waits until <see cref="EndWorkStory"/>.</summary>
    public EventControl? NextWorkStory()
    {
        if (PlayerData is not { isEmployee: true, job: { } job }) return null;
        foreach (var story in PlayerData.triggerEventList.ToArray())
        {
            if (!IsDue(story, job)) continue;
            if (story is not { triggerType: OnRung, joblevel: LicenceRung } || !CheckCerById(Licence)) return story;
            SetAside(story);
        }
        return null;
    }

    /// <summary>
    /// The boss has said everything: what the story brings is given. Returns the text and the picture of it, if it brings
    /// anything. The story is not told again in this job.
    /// </summary>
    public (string Text, string Icon)? EndWorkStory(EventControl story, StoryEvent part)
    {
        if (story.triggerType == OnRung && PlayerData.job is { } job) changNpcSayHello(GetNpcIdByJob(job.jobType));
        SetAside(story);
        if (part.jobAwardId > 0) ChangeMyJobAwardStatusById(part.jobAwardId, part.jobAwardStatus);
        if (part.rewardID == 0) return null;
        if (!CheckOwnReward(part.rewardID))
        {
            GetReward(part.rewardID);
            return (GetRewardDes(part.rewardID), GetRewardIcon(part.rewardID));
        }
        ChangePlayerPro(InsteadOfReward);
        GetCerReward(part.rewardID);
        return (GetCommonContentById(70010), "icon_money");
    }

    bool IsDue(EventControl story, Job job) => story.senceID.Contains(job.sceneId) && job.jobLevel >= story.joblevel
        && story.triggerType switch
        {
            OnRung => story.para1 == job.jobType,
            OnAward => GetMyJobAwardStatusById(story.para2) == story.para1,
            _ => false,
        };

    void SetAside(EventControl story)
    {
        if (PlayerData.triggerEventList.Remove(story)) PlayerData.JobTriggerEventList.Add(story);
    }
}
