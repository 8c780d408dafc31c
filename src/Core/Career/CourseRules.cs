namespace LanternStreet.Core.Career;

/// <summary>
/// Courses at the college, one at a time. A course grants its certificate; an adult course grants a major and a university
/// instead.
/// </summary>
public sealed class CourseRules(DataManager life)
{
    public const int LessonsPerCourse = 3;

    PlayerData Player => life.PlayerData;

    /// <summary>The course for which the player was sent to the college, or null.</summary>
    public Certificate? Goal { private get; set; }

    /// <summary>Returns the <see cref="Goal"/>, which is reached by this call.</summary>
    public Certificate? TakeGoal()
    {
        var goal = Goal;
        Goal = null;
        return goal;
    }

    /// <summary>The first course that an applicant for a job still needs, or null.</summary>
    public Certificate? MissingFor(Job job) =>
        life.GameData.AllCertificates.FirstOrDefault(course => HiringRules.AsksFor(job, course) && !HasFinished(course));

    /// <summary>Whether the player is taking this course.</summary>
    public bool IsStudying(Certificate course) => Player.cer?.id == course.id;

    /// <summary>Whether the player has the certificate or the major that a course grants.</summary>
    public bool HasFinished(Certificate course) => life.CheckCerById(course.id) || HasMajorOf(course.id);

    /// <summary>The reason why the player cannot take a course now, or null.</summary>
    public Refusal? RefusalOf(Certificate course)
    {
        if (Player.cer is { } current && current.id != course.id)
            return Refusal.Of(Txt.StillStudying).With(life.GetCertificateName(current));
        if (life.CheckCerById(course.id)) return Refusal.Of(Txt.HasCertificate);
        if (!MeetsPrerequisite(course.cerId)) return Refusal.Of(Txt.NeedsEarlierCertificate);
        if (HasMajorOf(course.id)) return Refusal.Of(Txt.HasMajor);
        return Player.cer == null && Player.money < course.costMoney ? Refusal.NoMoney : null;
    }

    /// <summary>Pays for a course and begins it, or continues it for free. Returns false if it is refused.</summary>
    public bool Enrol(Certificate course)
    {
        if (RefusalOf(course) != null) return false;
        if (Player.cer != null) return true;
        life.Pay(course.costMoney, Booking.Study);
        Player.cer = course with { levels = 0 };
        return true;
    }

    /// <summary>Ends the running course and grants its result. Returns null if lessons are left.</summary>
    public CourseAward? CheckGetCer()
    {
        if (Player.cer is not { levels: >= LessonsPerCourse } course) return null;
        Player.cer = null;
        var award = Grant(course);
        life.AutoSave();
        return award;
    }

    /// <summary>Grants the certificate of a course, or the major and a random university of an adult course.</summary>
    internal CourseAward Grant(Certificate course)
    {
        if (life.GameData.AllProfessions.Find(course.professionId) is not { } major)
        {
            life.GetCerById(course.id);
            return new CourseAward(course, null);
        }
        var universities = life.GameData.AllUniversities;
        var university = universities[life.Random.Next(universities.Count)];
        Player.professions.Add(major);
        Player.universities.Add(university);
        return new CourseAward(course, university);
    }

    /// <summary>Whether an adult course counts as passed. A general degree with the course's major counts too.</summary>
    public bool checkAdultCer(int cerId)
    {
        var hasDegree = life.CheckCerById(CertificateId.School) || life.CheckCerById(CertificateId.UniversityDegree);
        return life.CheckCerById(cerId) || (hasDegree && HasMajorOf(cerId));
    }

    /// <summary>The jobs that need a course, for hiring or for the promotion that leads to them.</summary>
    public IEnumerable<Job> JobsOpenedBy(Certificate course) =>
        life.GameData.AllJobs.Where(job => HiringRules.AsksFor(job, course) || PromotionAsksFor(job, course));

    /// <summary>Whether the player still needs a course for the next promotion.</summary>
    public bool IsNeededForPromotion(Certificate course) =>
        !HasFinished(course) && Player.CurrentJob?.JobTaskStates.Exists(task => TaskAsksFor(task.id, course)) == true;

    /// <summary>Whether the player has the certificate that a course requires (0 for none), or an equivalent.</summary>
    public bool MeetsPrerequisite(int cerId) => cerId switch
    {
        0 => true,
        CertificateId.School => life.CheckCerById(cerId) || Player.cers.Exists(cer => IsAdultCourse(cer.id)),
        _ when IsAdultCourse(cerId) => checkAdultCer(cerId),
        _ => life.CheckCerById(cerId),
    };

    bool PromotionAsksFor(Job target, Certificate course) =>
        life.Career.JobBefore(target) is { } previous && previous.upTaskIds.Any(taskId => TaskAsksFor(taskId, course));

    bool TaskAsksFor(int taskId, Certificate course) => life.GetJobTaskById(taskId)?.AsksFor(course) == true;

    bool HasMajorOf(int courseId) => life.checkProfessionById(MajorOf(courseId));

    bool IsAdultCourse(int courseId) => MajorOf(courseId) != 0;

    int MajorOf(int courseId) => life.GameData.AllCertificates.Find(courseId)?.professionId ?? 0;

    public static class Txt
    {
        public const int StillStudying = 14226;
        public const int HasCertificate = 15109;
        public const int NeedsEarlierCertificate = 15110;
        public const int HasMajor = 15112;
    }
}
