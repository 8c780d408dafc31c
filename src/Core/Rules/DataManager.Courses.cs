namespace LanternStreet.Core.Rules;

/// <summary>What a finished course has brought.</summary>
/// <param name="Course">The course.</param>
/// <param name="University">The university that has taken the role, after a course of the adult university.</param>
public sealed record CourseAward(Certificate Course, University? University);

/// <summary>Courses at the college: one at a time, three lessons each, and at the end a certificate.</summary>
public sealed partial class DataManager
{
    /// <summary>How many lessons a course has.</summary>
    public const int Lessons = 3;

    /// <summary>The refusal of whoever is still taking another course.</summary>
    public const int StillStudying = 14226;

    const int HeldAlready = 15109;
    const int AnotherFirst = 15110;
    const int StudiedAlready = 15112;

    // Courses of the adult university lead to a major and not to a paper: 15 to the first one, 18 to the fourth.
    const int FirstAdultCourse = 15;
    const int LastAdultCourse = 18;
    const int BeforeFirstAdultCourse = FirstAdultCourse - 1;

    /// <summary>Whether the course is the one that the role is taking.</summary>
    public bool IsStudying(Certificate course) => PlayerData.cer?.id == course.id;

    /// <summary>Whether there is nothing left to learn in a course.</summary>
    public bool HasFinished(Certificate course) => CheckCerById(course.id) || checkProfessionById(MajorOf(course.id));

    /// <summary>Why the role can't take a course now, as the id of a text; 0 if it can.</summary>
    public int WhyNotStudy(Certificate course)
    {
        if (PlayerData.cer != null && !IsStudying(course)) return StillStudying;
        if (CheckCerById(course.id)) return HeldAlready;
        if (!MayStudyAfter(course.cerId)) return AnotherFirst;
        if (checkProfessionById(MajorOf(course.id))) return StudiedAlready;
        return PlayerData.cer == null && PlayerData.money < course.costMoney ? NoMoney : 0;
    }

    /// <summary>Pays for a course, once; whoever is taking it goes on. False if that is impossible.</summary>
    public bool Enrol(Certificate course)
    {
        if (WhyNotStudy(course) != 0) return false;
        if (PlayerData.cer != null) return true;
        Pay(course.costMoney, static (flow, fee) => flow.studyCost += fee);
        PlayerData.cer = course with { levels = 0 };
        return true;
    }

    /// <summary>Gives what the running course leads to, after its last lesson; null before.</summary>
    public CourseAward? CheckGetCer()
    {
        if (PlayerData.cer is not { levels: >= Lessons } course) return null;
        PlayerData.cer = null;
        if (GameData.AllProfessions.Find(MajorOf(course.id)) is not { } major)
        {
            GetCerById(course.id);
            return new CourseAward(course, null);
        }
        var university = GameData.AllUniversities[random.Next(GameData.AllUniversities.Count)];
        PlayerData.professions.Add(major);
        PlayerData.universities.Add(university);
        return new CourseAward(course, university);
    }

    /// <summary>Whether a certificate of the adult university counts as held: a degree and its major are as good.</summary>
    public bool checkAdultCer(int cerId) => CheckCerById(cerId)
        || (CheckCerById(School) || CheckCerById(University)) && checkProfessionById(MajorOf(cerId));

    /// <summary>The jobs that a certificate opens: those that ask for it, and the rungs that come after those who do.</summary>
    public IEnumerable<Job> JobsAfter(Certificate course) => GameData.AllJobs.Where(job =>
        job.skillId.Contains(course.id)
        || GetJobById(job.id - 1) is { } before && before.jobType == job.jobType
        && before.upTaskIds.Any(task => AsksFor(task, course)));

    /// <summary>Whether the role's boss wants to see this certificate before the next rung.</summary>
    public bool IsAskedFor(Certificate course) => !CheckCerById(course.id)
        && PlayerData.job?.JobTaskStates.Exists(task => AsksFor(task.id, course)) == true;

    bool AsksFor(int jobTask, Certificate course) =>
        GetJobTaskById(jobTask) is { para1: HoldCertificate } task && task.para2 == course.id;

    /// <summary>Whether the role holds what has to come before a course, by the certificate that it asks for.</summary>
    public bool MayStudyAfter(int cerId) => cerId switch
    {
        0 => true,
        School => CheckCerById(School) || PlayerData.cers.Exists(cer => IsAdultCourse(cer.id)),
        _ when IsAdultCourse(cerId) => checkAdultCer(cerId),
        _ => CheckCerById(cerId),
    };

    static bool IsAdultCourse(int id) => id is >= FirstAdultCourse and <= LastAdultCourse;

    /// <summary>The major that a course leads to, 0 for none.</summary>
    static int MajorOf(int course) => IsAdultCourse(course) ? course - BeforeFirstAdultCourse : 0;
}
