namespace LanternStreet.Core.Rules;

// Promotion tasks, job awards, books and certificates.
public sealed partial class DataManager
{
    // The way up: a job has tasks and asks for good performance before it offers the next one.

    // What a promotion task asks for (JobTask.para1). Any other kind counts something that the role does.
    internal const int HoldCertificate = 1;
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

    // Awards for good shifts. A story at work announces one, and then it counts.

    // MyJobAward.status
    const int Collecting = 1;
    const int Reached = 2;

    public JobAward? GetJobAwardById(int id) => GameData.AllJobAwards.Find(id);

    /// <summary>0 not announced, 1 collecting shifts, 2 reached.</summary>
    public int GetMyJobAwardStatusById(int id) => AwardOf(id)?.status ?? 0;

    /// <summary>Shifts that have counted for an award.</summary>
    public int GetMyJobAwardValueById(int id) => AwardOf(id)?.value ?? 0;

    /// <summary>Announces an award, or takes it back.</summary>
    public void ChangeMyJobAwardStatusById(int id, int value)
    {
        if (AwardOf(id) is { } award) award.status = value;
    }

    /// <summary>A good shift is over.</summary>
    public void AddMyJobAwardValueById()
    {
        foreach (var award in PlayerData.myJobAwards)
        {
            if (award.status == Collecting) award.value++;
        }
        CheckJobAward();
    }

    /// <summary>Gives the awards whose shifts are complete.</summary>
    public void CheckJobAward()
    {
        foreach (var award in PlayerData.myJobAwards)
        {
            if (award.status == Collecting && award.value >= GetJobAwardById(award.id)?.con1) award.status = Reached;
        }
    }

    /// <summary>Awards belong to a job and end with it.</summary>
    public void ResetMyJobAward()
    {
        foreach (var award in PlayerData.myJobAwards) award.value = award.status = 0;
    }

    /// <summary>Stories that had to wait while the role was employed can begin again.</summary>
    public void RestoreJobTriggerEvent()
    {
        PlayerData.triggerEventList.AddRange(PlayerData.JobTriggerEventList);
        PlayerData.JobTriggerEventList.Clear();
    }

    MyJobAward? AwardOf(int id) => PlayerData.myJobAwards.Find(award => award.id == id);

    const int FirstCertificate = 48;
    const int LastMilestone = 52;
    const int FirstWritingCer = 40;
    const int LastWritingCer = 43;

    /// <summary>Tells a life of the books that the library has bought since it last looked.</summary>
    public void SyncPlayerBookData() =>
        PlayerData.books.AddRange(GameData.AllBooks.Skip(PlayerData.books.Count).Select(row => new MyBook { id = row.id }));

    public bool HaveBookById(int bookId) => PlayerData.books.Exists(book => book.id == bookId && book.isOwn);

    /// <summary>The book is the role's own from now on.</summary>
    public void buyBookById(int bookId)
    {
        foreach (var book in PlayerData.books.Where(book => book.id == bookId)) book.isOwn = true;
    }

    public Book? GetBookDataById(int bookId) => GameData.AllBooks.Find(bookId);

    /// <summary>Whether the role has earned a certificate.</summary>
    public bool CheckCerById(int id) => PlayerData.cers.Exists(cer => cer.id == id);

    /// <summary>Grants a certificate, once.</summary>
    public void GetCerById(int id)
    {
        if (CheckCerById(id)) return;
        if (id is >= FirstCertificate and <= LastMilestone) shell.TrackEvent($"#Cer{id}");
        if (id == FirstCertificate) OpenCollege();
        DoneMyTaskFollow_Once(18, id, 0);
        if (GameData.AllCertificates.Find(id) is { } row) PlayerData.cers.Add(row with { });
    }

    void OpenCollege()
    {
        if (PlayerData.UnlockCollege == 0)
        {
            PlayerData.UnlockCollege = 1;
            shell.Refresh();
        }
        SyncMyWeekTaskById(3, 1);
    }

    /// <summary>Grants the certificate of a reward, and nothing else of it.</summary>
    public void GetCerReward(int id)
    {
        if (GetRewardDataById(id) is { cerId: > 0 } reward) GetCerById(reward.cerId);
    }

    /// <summary>Whether the role has studied a major.</summary>
    public bool checkProfessionById(int pId) => PlayerData.professions.Exists(profession => profession.id == pId);

    /// <summary>The role studies something else.</summary>
    public void changeProfession(int id) =>
        PlayerData.professions = GameData.AllProfessions.Find(id) is { } row ? [row] : [];

    /// <summary>The best writing certificate of the role, 0 without any.</summary>
    public int GetWritingCerId() =>
        PlayerData.cers.Select(cer => cer.id).Where(id => id is >= FirstWritingCer and <= LastWritingCer).DefaultIfEmpty().Max();
}
