namespace LanternStreet.Core.Career;

/// <summary>The stories that the boss tells at the workplace: one for each job level, and those about job awards.</summary>
public sealed class WorkStoryRules(DataManager life)
{
    /// <summary>The job level whose story grants the game company licence.</summary>
    const int LicenceJobLevel = 4;

    /// <summary>The money given instead of a reward that the player already owns.</summary>
    const int CashInsteadOfReward = 3000;

    PlayerData Player => life.PlayerData;

    /// <summary>
    /// The story that is due at the player's workplace, or null. It stays due until <see cref="EndPart"/>. Those that cannot wait come
    /// first: the reward of a promotion, then an award that was won, then the announcement of the award for the next promotion.
    /// </summary>
    public EventControl? NextDue()
    {
        if (Player is not { isEmployee: true, job: { } job }) return null;
        SkipOwnedLicence(job);
        return FindDue(job, PaysPromotion) ?? FindDue(job, HandsOverAward) ?? FindDue(job, AnnouncesNeededAward) ?? FindDue(job, _ => true);
    }

    /// <summary>
    /// Whether the next story is told in the same visit as the one before it. What was promised or won is not left lying about, and
    /// shifts count for the next award only after it was announced. After today's shift, that can wait until tomorrow.
    /// </summary>
    public bool IsNextUrgent => NextDue() is { } story
        && (PaysPromotion(story) || HandsOverAward(story) || (life.Work.HasShiftToday && AnnouncesNeededAward(story)));

    /// <summary>The part with which a story begins, or null if the table does not have it.</summary>
    public StoryEvent? FirstPartOf(EventControl story) => life.GameData.AllStoryEvents.Find(story.eventHeadID);

    /// <summary>The part of a story that follows another, or null after the last.</summary>
    public StoryEvent? PartAfter(StoryEvent part) =>
        part.nextEventId is [> 0 and var nextId, ..] ? life.GameData.AllStoryEvents.Find(nextId) : null;

    /// <summary>
    /// Ends a part of a story and gives its reward. Returns the reward's text and icon, or null if there is none. The story is
    /// not told again in this job.
    /// </summary>
    public (string Text, string Icon)? EndPart(EventControl story, StoryEvent part)
    {
        if (story.triggerType == StoryTrigger.JobLevel && Player.job is { } job)
            life.changNpcSayHello(WorkRules.GetNpcIdByJob(job.jobType));
        MarkAsTold(story);
        if (part.jobAwardId > 0) life.ChangeMyJobAwardStatusById(part.jobAwardId, part.jobAwardStatus);
        if (part.rewardID == 0) return null;
        if (!life.CheckOwnReward(part.rewardID))
        {
            var text = life.GetRewardDes(part.rewardID);
            life.GetReward(part.rewardID);
            return (text, life.GetRewardIcon(part.rewardID));
        }
        life.Earn(CashInsteadOfReward, Booking.Windfall);
        life.GetCerReward(part.rewardID);
        return (life.GetCommonContentById(Txt.CashInstead), DataManager.MoneyIcon);
    }

    /// <summary>The id of the reward that the boss gives on reaching a level of a career line, or 0.</summary>
    public int RewardOfLevel(int jobType, int jobLevel) =>
        StoryOfLevel(jobType, jobLevel) is { } story && !GrantsOwnedLicence(story) ? RewardOf(story) : 0;

    /// <summary>The text that says what reaching a job brings besides the pay: the reward of the story for its level.</summary>
    public string GetWorkRewardName(int jobId, int jobLevel)
    {
        var jobType = life.GetJobById(jobId)?.jobType ?? JobLine.None;
        var reward = life.GetRewardDes(RewardOfLevel(jobType, jobLevel));
        return reward == "" ? life.GetCommonContentById(SharedTxt.None) : reward;
    }

    /// <summary>The id of the reward that the boss gives for a job award, or 0.</summary>
    public int RewardOfAward(int awardId) =>
        RewardOf(life.GameData.AllEventControls.FirstOrDefault(story => HandsOverAward(story) && story.para2 == awardId));

    /// <summary>The story that is told on reaching a level of a career line, or null.</summary>
    EventControl? StoryOfLevel(int jobType, int jobLevel) => life.GameData.AllEventControls.FirstOrDefault(story =>
        story.triggerType == StoryTrigger.JobLevel && story.para1 == jobType && story.joblevel == jobLevel);

    int RewardOf(EventControl? story)
    {
        if (story == null) return 0;
        var part = FirstPartOf(story);
        while (part is { rewardID: 0 }) part = PartAfter(part);
        return part?.rewardID ?? 0;
    }

    bool IsDue(EventControl story, Job job)
    {
        if (!story.senceID.Contains(job.sceneId) || job.jobLevel < story.joblevel) return false;
        return story.triggerType switch
        {
            StoryTrigger.JobLevel => story.para1 == job.jobType,
            StoryTrigger.JobAward => life.GetMyJobAwardStatusById(story.para2) == story.para1,
            _ => false,
        };
    }

    EventControl? FindDue(Job job, Func<EventControl, bool> isWanted) =>
        Player.triggerEventList.Find(story => IsDue(story, job) && isWanted(story));

    /// <summary>Whether a story brings the reward that a promotion names.</summary>
    bool PaysPromotion(EventControl story) =>
        story is { triggerType: StoryTrigger.JobLevel, joblevel: > HiringRules.EntryLevel }
        && StoryOfLevel(story.para1, story.joblevel)?.id == story.id
        && RewardOf(story) > 0;

    bool GrantsOwnedLicence(EventControl story) =>
        story is { triggerType: StoryTrigger.JobLevel, joblevel: LicenceJobLevel } && life.CheckCerById(CertificateId.GameCompanyLicence);

    void SkipOwnedLicence(Job job)
    {
        while (FindDue(job, GrantsOwnedLicence) is { } story) MarkAsTold(story);
    }

    static bool HandsOverAward(EventControl story) =>
        story is { triggerType: StoryTrigger.JobAward, para1: JobAwardStatus.Reached };

    bool AnnouncesNeededAward(EventControl story) =>
        FirstPartOf(story) is { jobAwardId: > 0, jobAwardStatus: JobAwardStatus.Collecting } part
        && life.Career.IsNeededForPromotion(part.jobAwardId);

    void MarkAsTold(EventControl story)
    {
        if (Player.triggerEventList.Remove(story)) Player.JobTriggerEventList.Add(story);
    }

    static class Txt
    {
        public const int CashInstead = 70010;
    }
}
