namespace LanternStreet.Core.Rules;

// The player's job: its performance, the promotion tasks, and the awards for worked shifts.
public sealed partial class DataManager
{
    public Job? GetJobById(int id) => GameData.AllJobs.Find(id);

    /// <summary>Raises or lowers the job performance, within the job's range.</summary>
    public void ChangeJobValue(int change)
    {
        if (PlayerData.job is { } job) job.value = Math.Clamp(job.value + change, 0, job.limitValue);
    }

    /// <summary>Whether the performance and all promotion tasks are enough for the next job of the line.</summary>
    public bool CheckJobUp() =>
        PlayerData.job is { } job
        && job.value >= job.PerformanceForPromotion
        && job.JobTaskStates.TrueForAll(task => task.current >= GetJobTaskLimit(task.id));

    /// <summary>Whether a job is the last of its line.</summary>
    public bool CheckTopWork(Job job) => Career.JobAfter(job) is null;

    /// <summary>Whether the player's job has this level or a higher one.</summary>
    public bool CheckWorkLevel(int level) => PlayerData.CurrentJob?.jobLevel >= level;

    /// <summary>Records the current job level if it is the highest so far.</summary>
    public void SetTopjobLevel() => PlayerData.TopJobLevel = Math.Max(PlayerData.TopJobLevel, PlayerData.job?.jobLevel ?? 0);

    /// <summary>Makes the stories that were told in the last job available again.</summary>
    public void RestoreJobTriggerEvent()
    {
        PlayerData.triggerEventList.AddRange(PlayerData.JobTriggerEventList);
        PlayerData.JobTriggerEventList.Clear();
    }

    public JobTask? GetJobTaskById(int id) => GameData.AllJobTasks.Find(id);

    /// <summary>The description of a promotion task in the player's language.</summary>
    public string GeJobTaskNameById(int id) =>
        GetJobTaskById(id) is { } row ? GameData.Pick(row.info, row.info_cht, row.info_eng) : "";

    /// <summary>Starts the promotion tasks of the player's job. Does nothing for a job without any.</summary>
    public void InitUpJobTask()
    {
        if (PlayerData.job is not { upTaskIds: [not 0, ..] } job) return;
        job.JobTaskStates = [.. job.upTaskIds.Select(id => new JobTaskState { id = id })];
    }

    /// <summary>The progress at which a promotion task is done; 0 without a job.</summary>
    public int GetJobTaskLimit(int id)
    {
        if (PlayerData.job is null || GetJobTaskById(id) is not { } task) return 0;
        return task.para1 is JobTaskKind.HoldCertificate or JobTaskKind.HoldMajor or JobTaskKind.HoldAward ? 1 : task.para2;
    }

    /// <summary>Sets the progress of a promotion task to a value above 0. The value 0 adds one step, up to the limit.</summary>
    public void SyncJobTask(int taskId, int value)
    {
        if (FindJobTaskState(taskId) is not { } state) return;
        if (value > 0) state.current = value;
        if (value == 0 && state.current < GetJobTaskLimit(taskId)) state.current++;
    }

    /// <summary>Whether the next promotion asks for an activity that has not been done often enough.</summary>
    internal bool IsPromotionTaskOpen(int taskId) =>
        PlayerData.isEmployee && FindJobTaskState(taskId) is { } state && state.current < GetJobTaskLimit(taskId);

    /// <summary>Updates a promotion task that asks for a certificate, a major, an award or an attribute.</summary>
    public void CheckUpTask(int id)
    {
        if (GetJobTaskById(id) is not { } task) return;
        if (HoldsQualification(task)) SyncJobTask(id, 0);
        if (RequiredAttribute(task) is { } attribute && FindJobTaskState(id) is { } state)
            state.current = Math.Min(PlayerData.Attributes[attribute], task.para2);
    }

    public JobAward? GetJobAwardById(int id) => GameData.AllJobAwards.Find(id);

    /// <summary>The <see cref="JobAwardStatus"/> of an award.</summary>
    public int GetMyJobAwardStatusById(int id) => FindMyJobAward(id)?.status ?? JobAwardStatus.NotAnnounced;

    /// <summary>The number of won shifts that have counted for an award.</summary>
    public int GetMyJobAwardValueById(int id) => FindMyJobAward(id)?.value ?? 0;

    /// <summary>Sets the <see cref="JobAwardStatus"/> of an award. Shifts count only after a story has announced it.</summary>
    public void ChangeMyJobAwardStatusById(int id, int status)
    {
        if (FindMyJobAward(id) is { } award) award.status = status;
    }

    /// <summary>Counts a won shift for every award that is being collected.</summary>
    public void AddMyJobAwardValueById()
    {
        foreach (var award in PlayerData.myJobAwards)
        {
            if (award.status == JobAwardStatus.Collecting) award.value++;
        }
        CheckJobAward();
    }

    /// <summary>Marks the awards that have enough shifts as reached.</summary>
    public void CheckJobAward()
    {
        foreach (var award in PlayerData.myJobAwards)
        {
            if (award.status == JobAwardStatus.Collecting && award.value >= GetJobAwardById(award.id)?.con1)
                award.status = JobAwardStatus.Reached;
        }
    }

    /// <summary>Resets all awards, when a job ends.</summary>
    public void ResetMyJobAward()
    {
        foreach (var award in PlayerData.myJobAwards)
        {
            award.value = 0;
            award.status = JobAwardStatus.NotAnnounced;
        }
    }

    /// <summary>The attribute that a promotion task asks for, or null. <see cref="JobTask.para2"/> is its value.</summary>
    public static AttributeKind? RequiredAttribute(JobTask task) => task.para1 switch
    {
        JobTaskKind.ReachLeader => AttributeKind.Leader,
        JobTaskKind.ReachPassion => AttributeKind.Passion,
        JobTaskKind.ReachIq => AttributeKind.Iq,
        JobTaskKind.ReachForesight => AttributeKind.Foresight,
        JobTaskKind.ReachSocial => AttributeKind.Social,
        _ => null,
    };

    bool HoldsQualification(JobTask task) => task.para1 switch
    {
        JobTaskKind.HoldCertificate => CheckCerById(task.para2),
        JobTaskKind.HoldMajor => checkProfessionById(task.para2),
        JobTaskKind.HoldAward => GetMyJobAwardStatusById(task.para2) == JobAwardStatus.Reached && CheckCerById(task.para3),
        _ => false,
    };

    /// <summary>Sets the progress of a promotion task to 0. Used for the tasks that must be done within one day.</summary>
    void ResetJobTask(int taskId)
    {
        if (PlayerData.job is null) return;
        foreach (var state in PlayerData.job.JobTaskStates)
        {
            if (state.id == taskId) state.current = 0;
        }
    }

    JobTaskState? FindJobTaskState(int taskId) => PlayerData.job?.JobTaskStates.Find(state => state.id == taskId);

    MyJobAward? FindMyJobAward(int id) => PlayerData.myJobAwards.Find(award => award.id == id);
}
