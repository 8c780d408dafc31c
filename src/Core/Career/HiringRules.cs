namespace LanternStreet.Core.Career;

/// <summary>Applying for a job: what an applicant needs, and what happens when the player is hired.</summary>
public sealed class HiringRules(DataManager life)
{
    public static readonly Refusal AlreadyEmployed = Refusal.Of(Txt.AlreadyEmployed);
    public static readonly Refusal BarNotHiringYet = Refusal.Of(Txt.BarNotHiringYet);
    public static readonly Refusal NotQualified = Refusal.Of(Txt.NotQualified);
    public static readonly Refusal CreditTooLow = Refusal.Of(Txt.CreditTooLow);

    /// <summary>The <see cref="Job.jobLevel"/> of the jobs that one can apply for.</summary>
    public const int EntryLevel = 1;

    const int MinCredit = 60;
    const int BarHiresFromDate = 1999_01_14;

    /// <summary>The value of <see cref="PlayerData.barLock"/> when the bar's jobs are open.</summary>
    const int BarIsHiring = 1;

    PlayerData Player => life.PlayerData;

    /// <summary>Whether a job asks for a major. Only jobs whose one certificate is a general degree do.</summary>
    public static bool AsksForMajor(Job job) =>
        job is { skillId: [CertificateId.School or CertificateId.UniversityDegree], professionId: > 0 };

    /// <summary>Whether an applicant for a job needs the certificate or the major that a course grants.</summary>
    public static bool AsksFor(Job job, Certificate course) =>
        job.skillId.Contains(course.id) || (AsksForMajor(job) && job.professionId == course.professionId);

    /// <summary>Whether an employer takes applications yet.</summary>
    public bool IsHiring(int line) => line != JobLine.Bar || Player.barLock != 0;

    /// <summary>The reason why the player is not hired, or null.</summary>
    public Refusal? RefusalOf(Job job) => Player.isEmployee ? AlreadyEmployed : RefusalOfApplicant(job);

    /// <summary>The same for a player who would first resign from the present job.</summary>
    public Refusal? RefusalOfApplicant(Job job) => Player switch
    {
        _ when !IsHiring(job.jobType) => BarNotHiringYet,
        _ when !HasCertificatesFor(job) || !Player.Attributes.Meets(job.RequiredAttributes) => NotQualified,
        { credit: < MinCredit } => CreditTooLow,
        _ => null,
    };

    /// <summary>The first job of a line that suits the player best among those that hire now, or null.</summary>
    public Job? BestOffer => FindBest(job => RefusalOf(job) == null);

    /// <summary>The same among the jobs that the player would get after spending free points.</summary>
    public Job? BestOfferAfterSpendingPoints => FindBest(WouldHireAfterSpendingPoints);

    /// <summary>Whether the player is refused only for attributes that the free points can raise.</summary>
    public bool WouldHireAfterSpendingPoints(Job job) =>
        RefusalOf(job) == NotQualified
        && HasCertificatesFor(job)
        && Player.credit >= MinCredit
        && Player.Attributes.MissingTo(job.RequiredAttributes) <= Player.point;

    /// <summary>Whether the player has the certificates and the major that a job asks for.</summary>
    public bool HasCertificatesFor(Job job)
    {
        if (job.skillId is [0, ..]) return true;
        return job.skillId.All(life.CheckCerById) && (!AsksForMajor(job) || life.checkProfessionById(job.professionId));
    }

    /// <summary>Applies for a job and takes it. Returns false if it is refused.</summary>
    public bool Apply(Job job)
    {
        if (RefusalOf(job) != null) return false;
        Employ(job);
        // On the first day, no morning has drawn one.
        if (Player.myTaskDaily.id == 0) life.ResetTaskDaily();
        life.ResetWorkRemind();
        life.FirstDay.Complete(FirstDayStep.FindWork);
        return true;
    }

    /// <summary>Gives the player a job without any check. Its first shift can be worked today.</summary>
    public void Employ(Job job)
    {
        Player.isEmployee = true;
        Player.dayWork = WorkRules.ShiftOpen;
        Player.lazyTime = 0;
        // A copy, because the player's progress must not change the table row.
        Player.job = job with { JobTaskStates = [] };
        life.SetTopjobLevel();
        life.InitUpJobTask();
    }

    /// <summary>Finds the first job of a line for which the player's attributes miss least, also to the first promotion.</summary>
    Job? FindBest(Func<Job, bool> isPossible) => life.GameData.AllJobs
        .Where(job => job.jobLevel == EntryLevel && isPossible(job))
        .MinBy(job => (Player.Attributes.MissingTo(job.RequiredAttributes), PointsToPromotion(job)));

    int PointsToPromotion(Job job)
    {
        return job.upTaskIds.Select(id => life.GameData.AllJobTasks.Find(id)).OfType<JobTask>().Sum(MissingPoints);

        int MissingPoints(JobTask task) => DataManager.RequiredAttribute(task) is { } attribute
            ? Math.Max(0, task.para2 - Player.Attributes[attribute])
            : 0;
    }

    /// <summary>Daily: opens the bar's jobs from their date on.</summary>
    internal void StartDay()
    {
        if (life.gameDate >= BarHiresFromDate) Player.barLock = BarIsHiring;
    }

    public static class Txt
    {
        public const int BarNotHiringYet = 16001;
        public const int AlreadyEmployed = 82003;
        public const int CreditTooLow = 82004;
        public const int NotQualified = 82102;
    }
}
