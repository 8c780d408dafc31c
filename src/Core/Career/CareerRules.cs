namespace LanternStreet.Core.Career;

/// <summary>Promotion and resignation.</summary>
public sealed class CareerRules(DataManager life)
{
    /// <summary>The price of <see cref="BuyImpression"/>, in diamonds.</summary>
    public const int ImpressionPrice = 5;

    /// <summary>The share of the job's maximum performance that <see cref="BuyImpression"/> adds.</summary>
    const float ImpressionShare = 0.2f;

    const int ResignationSuccessPercent = 90;

    PlayerData Player => life.PlayerData;

    /// <summary>The id of the text that says why the player is not promoted, or 0. Updates the promotion tasks first.</summary>
    public int RefusalOfPromotion()
    {
        if (Player is not { isEmployee: true, job: { } job } || life.CheckTopWork(job)) return Txt.AtTheTop;
        foreach (var task in job.JobTaskStates) life.CheckUpTask(task.id);
        if (job.value < DataManager.EnoughForPromotion(job)) return Txt.PerformanceTooLow;
        return life.CheckJobUp() ? 0 : Txt.TasksNotDone;
    }

    /// <summary>Gives the player the next job of the line, with a new shift today. Returns false if it is refused.</summary>
    public bool Promote()
    {
        if (RefusalOfPromotion() != 0) return false;
        life.Hiring.Employ(life.GetJobById(Player.job!.id + 1)!);
        life.RemoveRemindByType(DataManager.UpRemind);
        return true;
    }

    /// <summary>Buys job performance. Returns false if it is at its maximum or the diamonds are not enough.</summary>
    public bool BuyImpression()
    {
        if (Player.job is not { } job || job.value >= job.limitValue || Player.Diamonds < ImpressionPrice) return false;
        life.changeDiamonds(-ImpressionPrice);
        life.ChangeJobValue((int)(job.limitValue * ImpressionShare));
        return true;
    }

    /// <summary>Asks to leave the job. Returns false if the boss refuses, which is decided at random.</summary>
    public bool Resign()
    {
        if (life.Random.Next(1, 101) > ResignationSuccessPercent) return false;
        LeaveJob();
        return true;
    }

    /// <summary>Ends the job and resets its awards and stories. The highest job level reached is kept.</summary>
    public void LeaveJob()
    {
        Player.isEmployee = false;
        Player.lazyTime = 0;
        life.ResetMyJobAward();
        life.RestoreJobTriggerEvent();
        life.RemoveRemindByType(DataManager.WorkRemind);
        life.RemoveRemindByType(DataManager.UpRemind);
    }

    static class Txt
    {
        public const int PerformanceTooLow = 15318;
        public const int TasksNotDone = 15319;
        public const int AtTheTop = 15320;
    }
}
