namespace LanternStreet.Core.Rules;

/// <summary>How the role finds work, and who says no.</summary>
public sealed partial class DataManager
{
    const int BarLine = 2;
    const int LeastCredit = 60;

    // Certificates that everybody's school gives: of these alone the major counts, too.
    const int School = 13;
    const int University = 14;

    /// <summary>Why the role is not taken: the text that says it, or 0 if it is.</summary>
    public int RefusalOf(Job job) => PlayerData switch
    {
        { isEmployee: true } => 82003,
        { barLock: 0 } when job.jobType == BarLine => 16001,
        _ when !HasPapersFor(job) || !HasTalentFor(job) => 82102,
        { credit: < LeastCredit } => 82004,
        _ => 0,
    };

    /// <summary>Whether the role holds what a job asks for in writing.</summary>
    public bool HasPapersFor(Job job)
    {
        if (job.skillId is [0, ..]) return true;
        return job.skillId.All(CheckCerById) && (!AsksForMajor(job) || checkProfessionById(job.professionId));
    }

    /// <summary>Whether it matters what the role has studied.</summary>
    public static bool AsksForMajor(Job job) => job is { skillId: [School or University], professionId: > 0 };

    bool HasTalentFor(Job job) =>
        PlayerData.leader >= job.leader && PlayerData.passion >= job.passion && PlayerData.foresight >= job.foresight
        && PlayerData.social >= job.social && PlayerData.iq >= job.iq;

    /// <summary>Applies for a job. False, and nothing has changed, if somebody said no.</summary>
    public bool Apply(Job job)
    {
        if (RefusalOf(job) != 0) return false;
        Employ(job);
        ResetWorkRemind();
        if (PlayerData.gameStatus == FirstDayStep.FindWork) PlayerData.gameStatus = FirstDayStep.LeaveMarket;
        return true;
    }

    /// <summary>The role takes a job, its first one or the next of the line, and may work there today.</summary>
    public void Employ(Job job)
    {
        PlayerData.isEmployee = true;
        PlayerData.dayWork = 1;
        PlayerData.lazyTime = 0;
        // A copy: how well somebody works does not belong into the table.
        PlayerData.job = job with { JobTaskStates = [] };
        SetTopjobLevel();
        InitUpJobTask();
    }
}
