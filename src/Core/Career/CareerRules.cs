namespace LanternStreet.Core.Career;

/// <summary>Job performance, promotion and resignation.</summary>
public sealed class CareerRules(DataManager life)
{
    /// <summary>The price of <see cref="BuyPerformance"/>, in diamonds.</summary>
    public const int PerformancePrice = 5;

    /// <summary>The share of the job's maximum performance that <see cref="BuyPerformance"/> adds.</summary>
    const float BoughtPerformanceShare = 0.2f;

    const int ResignationSuccessPercent = 90;
    const double PerformanceTipSeconds = 4;

    PlayerData Player => life.PlayerData;

    /// <summary>The performance that <see cref="BuyPerformance"/> adds now. It never passes the job's maximum.</summary>
    public int PerformanceOnSale =>
        Player.CurrentJob is { } job ? Math.Min((int)(job.limitValue * BoughtPerformanceShare), job.limitValue - job.value) : 0;

    /// <summary>Whether a promotion asks for more performance than the player has. What goes beyond it counts for nothing.</summary>
    public bool NeedsPerformance =>
        Player.CurrentJob is { } job && !life.CheckTopWork(job) && job.value < job.PerformanceForPromotion;

    /// <summary>The job to which a promotion leads, or null at the top of the line.</summary>
    public Job? JobAfter(Job job) => JobAt(job.jobType, job.jobLevel + 1);

    /// <summary>The job from which a promotion leads to this one, or null at the bottom of the line.</summary>
    public Job? JobBefore(Job job) => JobAt(job.jobType, job.jobLevel - 1);

    /// <summary>Updates the promotion tasks from the player's attributes and certificates, and returns their progress.</summary>
    public IReadOnlyList<PromotionTask> UpdatePromotionTasks()
    {
        var states = Player.job?.JobTaskStates ?? [];
        foreach (var state in states) life.CheckUpTask(state.id);
        return [.. states.Select(state => new PromotionTask(state.id, state.current, life.GetJobTaskLimit(state.id)))];
    }

    /// <summary>The attributes that the next promotion asks for. It is 0 for the others, and for all without a job.</summary>
    public Attributes AttributesForPromotion
    {
        get
        {
            var tasks = (Player.CurrentJob?.JobTaskStates ?? []).Select(state => life.GetJobTaskById(state.id)).OfType<JobTask>().ToList();
            return Attributes.From(kind => tasks.Find(task => DataManager.RequiredAttribute(task) == kind)?.para2 ?? 0);
        }
    }

    /// <summary>Today's task, which raises the job performance. Draws one if the life has none yet.</summary>
    public MyTaskDaily GetOrDrawDailyTask()
    {
        if (Player.myTaskDaily.id == 0) life.ResetTaskDaily();
        return Player.myTaskDaily;
    }

    /// <summary>
    /// Runs a rule and says how far it has raised the job performance, which is not visible outside work. It says nothing if more counts
    /// for nothing: at the top of a line, or if it was enough for the promotion before.
    /// </summary>
    internal void ShowPerformanceGainOf(Action rule)
    {
        var before = Player.CurrentJob?.value ?? 0;
        rule();
        if (Player.CurrentJob is not { } job || job.value <= before || life.CheckTopWork(job)) return;
        var required = job.PerformanceForPromotion;
        if (before >= required) return;
        var textId = job.value < required ? Txt.PerformanceGained : Txt.PerformanceReached;
        var text = string.Format(life.GetCommonContentById(textId), job.value - before, job.value, required);
        life.Shell.showTips(text, PerformanceTipSeconds);
    }

    /// <summary>Turns off the hint, set after each shift, that the job's panel has news.</summary>
    public void MarkJobNewsSeen() => Player.ShowJobRemind = false;

    /// <summary>The reason why the player is not promoted, or null. Updates the promotion tasks first.</summary>
    public Refusal? RefusalOfPromotion()
    {
        if (Player is not { isEmployee: true, job: { } job } || life.CheckTopWork(job)) return Refusal.Of(Txt.AtTheTop);
        UpdatePromotionTasks();
        if (job.value < job.PerformanceForPromotion) return Refusal.Of(Txt.PerformanceTooLow);
        return life.CheckJobUp() ? null : Refusal.Of(Txt.TasksNotDone);
    }

    /// <summary>Gives the player the next job of the line, with a new shift today. Returns false if it is refused.</summary>
    public bool Promote()
    {
        if (RefusalOfPromotion() != null) return false;
        life.Hiring.Employ(JobAfter(Player.job!)!);
        life.RemoveRemindByType(RemindType.Promotion);
        return true;
    }

    /// <summary>Buys job performance. Returns false if it is at its maximum or the diamonds are not enough.</summary>
    public bool BuyPerformance()
    {
        if (PerformanceOnSale == 0 || Player.Diamonds < PerformancePrice) return false;
        life.changeDiamonds(-PerformancePrice);
        life.ChangeJobValue(PerformanceOnSale);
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
        Player.missedShift = false;
        Player.lazyTime = 0;
        life.ResetMyJobAward();
        life.RestoreJobTriggerEvent();
        life.RemoveRemindByType(RemindType.Work);
        life.RemoveRemindByType(RemindType.Promotion);
    }

    /// <summary>The progress of the awards that the boss has announced.</summary>
    public IEnumerable<AwardProgress> Awards() =>
        from state in Player.myJobAwards
        where state.status != JobAwardStatus.NotAnnounced
        let award = life.GetJobAwardById(state.id)
        where award != null
        select new AwardProgress(award.id, state.value, award.con1);

    /// <summary>Whether the promotion to the next job asks for an award.</summary>
    public bool IsNeededForPromotion(int awardId) => Player.job?.JobTaskStates.Exists(state =>
        life.GetJobTaskById(state.id) is { para1: JobTaskKind.HoldAward } task && task.para2 == awardId) == true;

    /// <summary>The name of an award in the player's language; empty if there is no such award.</summary>
    public string GetJobAwardName(int id) =>
        life.GetJobAwardById(id) is { } award ? life.GameData.Pick(award.name, award.name_cht, award.name_eng) : "";

    Job? JobAt(int line, int level) => life.GameData.AllJobs.FirstOrDefault(job => job.jobType == line && job.jobLevel == level);

    public static class Txt
    {
        public const int PerformanceTooLow = 15318;
        public const int TasksNotDone = 15319;
        public const int AtTheTop = 15320;

        /// <summary>{0} is the gain, {1} the performance now and {2} what a promotion requires.</summary>
        public const int PerformanceGained = 734492;
        public const int PerformanceReached = 734902;
    }
}
