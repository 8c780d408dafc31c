namespace LanternStreet.Core.Rules;

/// <summary>Getting on in a job, and getting out of it.</summary>
public sealed partial class DataManager
{
    // The texts that say why nobody is promoted.
    const int AtTheTop = 15320;
    const int NotGoodEnough = 15318;
    const int TasksToDo = 15319;

    /// <summary>The price of a better impression, in diamonds, and the share of the limit that it brings.</summary>
    public const int ImpressionPrice = 5;
    const float Impression = 0.2f;

    /// <summary>One boss in ten does not let anybody go.</summary>
    const int BossesAgree = 90;

    /// <summary>Why the role does not move up: the text that says it, or 0 if it can.</summary>
    public int RefusalOfPromotion()
    {
        if (PlayerData is not { isEmployee: true, job: { } job } || CheckTopWork(job)) return AtTheTop;
        foreach (var task in job.JobTaskStates) CheckUpTask(task.id);
        if (job.value < EnoughForPromotion(job)) return NotGoodEnough;
        return CheckJobUp() ? 0 : TasksToDo;
    }

    /// <summary>Moves up by one rung, and may work there today. False, and nothing has changed, if it is too early.</summary>
    public bool Promote()
    {
        if (RefusalOfPromotion() != 0) return false;
        Employ(GetJobById(PlayerData.job!.id + 1)!);
        RemoveRemindByType(UpRemind);
        return true;
    }

    /// <summary>Buys a better impression. False without the diamonds, and for whoever cannot make a better one.</summary>
    public bool BuyImpression()
    {
        if (PlayerData.job is not { } job || job.value >= job.limitValue || PlayerData.Diamonds < ImpressionPrice) return false;
        changeDiamonds(-ImpressionPrice);
        ChangeJobValue((int)(job.limitValue * Impression));
        return true;
    }

    /// <summary>Asks to be let go. False if the boss will not hear of it.</summary>
    public bool Resign()
    {
        if (random.Next(1, 101) > BossesAgree) return false;
        LeaveJob();
        return true;
    }

    /// <summary>The job is over. What was reached in it is forgotten, but for the rung that one has known.</summary>
    public void LeaveJob()
    {
        PlayerData.isEmployee = false;
        PlayerData.lazyTime = 0;
        ResetMyJobAward();
        RestoreJobTriggerEvent();
        RemoveRemindByType(WorkRemind);
        RemoveRemindByType(UpRemind);
    }
}
