namespace LanternStreet.Core.Rules;

/// <summary>The way up: a job has tasks and asks for good performance before it offers the next one.</summary>
public sealed partial class DataManager
{
    // What a promotion task asks for (JobTask.para1). Any other kind counts something that the role does.
    const int HoldCertificate = 1;
    const int HoldProfession = 2;
    const int ReachLeader = 3;
    const int ReachPassion = 4;
    const int ReachIq = 5;
    const int ReachForesight = 6;
    const int ReachSocial = 7;
    const int HoldAward = 8;

    /// <summary>Sets the tasks of a new job. One that asks for nothing leaves them as they are.</summary>
    public void InitUpJobTask()
    {
        if (PlayerData.job is not { upTaskIds: [not 0, ..] } job) return;
        job.JobTaskStates = [.. job.upTaskIds.Select(id => new JobTaskState { id = id })];
    }

    public Job? GetJobById(int id) => GameData.AllJobs.Find(id);

    public JobTask? GetJobTaskById(int id) => GameData.AllJobTasks.Find(id);

    public string GeJobTaskNameById(int Id) =>
        GetJobTaskById(Id) is { } row ? GameData.Pick(row.info, row.info_cht, row.info_eng) : "";

    /// <summary>How far a promotion task goes.</summary>
    public int GetJobTaskLimit(int id) => PlayerData.job is null ? 0 : GetJobTaskById(id) switch
    {
        null => 0,
        { para1: HoldCertificate or HoldProfession or HoldAward } => 1,
        var task => task.para2,
    };

    /// <summary>Brings a promotion task one step forward, or to a value above 0.</summary>
    public void SyncJobTask(int taskId, int value)
    {
        if (PlayerData.job?.JobTaskStates.Find(task => task.id == taskId) is not { } task) return;
        if (value > 0) task.current = value;
        if (value == 0 && task.current < GetJobTaskLimit(taskId)) task.current++;
    }

    /// <summary>Looks whether the role has become what a promotion task asks for.</summary>
    public void CheckUpTask(int id)
    {
        if (GetJobTaskById(id) is not { } task) return;
        switch (task.para1)
        {
            case HoldCertificate when CheckCerById(task.para2):
            case HoldProfession when checkProfessionById(task.para2):
            case HoldAward when GetMyJobAwardStatusById(task.para2) == Reached && CheckCerById(task.para3):
                SyncJobTask(id, 0);
                break;
            case >= ReachLeader and <= ReachSocial:
                var state = PlayerData.job?.JobTaskStates.Find(state => state.id == id);
                state?.current = Math.Min(AttributeFor(task), task.para2);
                break;
        }
    }

    int AttributeFor(JobTask task) => task.para1 switch
    {
        ReachLeader => PlayerData.leader,
        ReachPassion => PlayerData.passion,
        ReachIq => PlayerData.iq,
        ReachForesight => PlayerData.foresight,
        _ => PlayerData.social,
    };

    /// <summary>Raises or lowers the role's performance in its job.</summary>
    public void ChangeJobValue(int value)
    {
        if (PlayerData.job is { } job) job.value = Math.Clamp(job.value + value, 0, job.limitValue);
    }

    /// <summary>The performance that a promotion asks for.</summary>
    public static int EnoughForPromotion(Job job) => (int)(job.limitValue * 0.8f);

    /// <summary>Whether the next job of the line can be offered.</summary>
    public bool CheckJobUp() =>
        PlayerData.job is { } job
        && job.value >= EnoughForPromotion(job)
        && job.JobTaskStates.TrueForAll(task => task.current >= GetJobTaskLimit(task.id));

    /// <summary>Whether a job is the last of its line.</summary>
    public bool CheckTopWork(Job jobData) =>
        GameData.AllJobs.LastOrDefault(row => row.jobType == jobData.jobType)?.id == jobData.id;

    /// <summary>Whether the role has risen so far.</summary>
    public bool CheckWorkLevel(int level) => PlayerData.job?.jobLevel >= level;

    /// <summary>Remembers the highest rung that the role has reached.</summary>
    public void SetTopjobLevel() => PlayerData.TopJobLevel = Math.Max(PlayerData.TopJobLevel, PlayerData.job?.jobLevel ?? 0);
}
