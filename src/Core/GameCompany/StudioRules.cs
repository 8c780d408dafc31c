namespace LanternStreet.Core.GameCompany;

/// <summary>The game company as a whole: what it is working on, its fans, and what the player finds on arriving.</summary>
public sealed class StudioRules(DataManager life)
{
    /// <summary>The number of stages in which a game is made.</summary>
    public const int LastStage = 3;

    /// <summary>The progress at which a stage, an engine or research is finished.</summary>
    public const int Complete = 100;

    /// <summary>The least funds with which the company can begin something new.</summary>
    public const int MinWorkingFunds = 20_000;

    const int MinStaff = 4;
    const int LastWeekday = 5;
    const int PointsPerStage = 3;

    StudioVisit? visit;

    /// <summary>The jobs without which no work begins.</summary>
    public static IReadOnlyList<int> RequiredJobs { get; } =
        [StaffJob.Programmer, StaffJob.Designer, StaffJob.Artist, StaffJob.Musician];

    PlayerData Player => life.PlayerData;
    GameCompanyBase Company => Player.gameCompanyBase;

    /// <summary>The player's stay in the office. It is not saved, but goes on after loading if a week was under way.</summary>
    public StudioVisit Visit => visit ?? BeginVisit();

    /// <summary>Whether the player owns a game company.</summary>
    public bool IsOpen => Player.myCompanyType == CompanyType.GameCompany;

    /// <summary>Whether the company cannot pay for anything new. Only the games on sale can still save it.</summary>
    public bool LacksWorkingFunds => Company.funds < MinWorkingFunds;

    /// <summary>Whether the working hours of this week are paid for and it is not over. New work needs a new schedule.</summary>
    public bool IsWorking => IsOpen && WorkRecord is { } work && work.paidUntilWeek >= Player.weeks;

    public StudioWork Work => Company switch
    {
        { gcInDev.id: > 0 } => StudioWork.Research,
        { myEngineProject.id: > 0 } => StudioWork.Engine,
        { myGameProject.id: > 0 } => StudioWork.Game,
        _ => StudioWork.None,
    };

    /// <summary>The contact who works as the boss's assistant, or 0.</summary>
    public int AssistantId => Company.AssistantStatus switch
    {
        AssistantState.FirstWorks => ContactId.FirstAssistant,
        AssistantState.SecondWorks => ContactId.Guide,
        _ => 0,
    };

    /// <summary>
    /// Whether the current game or engine is made, and only waits for the search for bugs and what comes after it. No working day is
    /// left.
    /// </summary>
    public bool IsWorkMade => IsOpen && Work switch
    {
        StudioWork.Game => Company.myGameProject.steps > LastStage,
        StudioWork.Engine => Company.myEngineProject.degree >= Complete,
        _ => false,
    };

    /// <summary>The record of the current work, or null. Work that ends replaces it.</summary>
    internal StudioWorkRecord? WorkRecord => Work switch
    {
        StudioWork.Research => Company.gcInDev,
        StudioWork.Engine => Company.myEngineProject,
        StudioWork.Game => Company.myGameProject,
        _ => null,
    };

    /// <summary>The working days that an engine or research really takes, because the daily progress is rounded up.</summary>
    internal static int WorkingDaysOf(int plannedDays, int degree = 0) =>
        (int)MathF.Ceiling((float)(Complete - degree) / ProgressPerDay(plannedDays));

    /// <summary>The working days until the current engine or research is finished. A game goes on with its next stage.</summary>
    internal int WorkingDaysLeft => !IsOpen ? int.MaxValue : Work switch
    {
        StudioWork.Research => WorkingDaysOf(Company.gcInDev.days, Company.gcInDev.degree),
        StudioWork.Engine => WorkingDaysOf(Company.myEngineProject.days, Company.myEngineProject.degree),
        _ => int.MaxValue,
    };

    /// <summary>What a day adds to an engine or to research.</summary>
    internal static int ProgressPerDay(int days) => (int)MathF.Ceiling((float)Complete / days);

    /// <summary>The working hours of this week.</summary>
    public WorkSchedule Schedule => WorkSchedule.Find((WorkRecord ?? Company.myGameProject).schedule);

    /// <summary>The required jobs that nobody has.</summary>
    public IEnumerable<int> MissingJobs => RequiredJobs.Where(job => !Company.staffs.Exists(staff => staff.jobId == job));

    /// <summary>The required jobs that nobody can do this week, because somebody is on leave.</summary>
    public IEnumerable<int> JobsOnLeave => RequiredJobs.Where(job =>
        Company.staffs.Exists(staff => staff.jobId == job) && !Company.staffs.Exists(staff => staff.jobId == job && staff.onWork));

    /// <summary>Whether nothing new could begin without an employee, because nobody else has this job.</summary>
    public bool NeedsForNewWork(GameCompanyStaff staff) =>
        RequiredJobs.Contains(staff.jobId) && !Company.staffs.Exists(other => other != staff && other.jobId == staff.jobId);

    /// <summary>Whether somebody has each of the jobs that every work needs.</summary>
    public bool CheckStaffJob() => !MissingJobs.Any();

    public int GetAllStaffAbility() => Company.staffs.Sum(staff => staff.ability);

    /// <summary>Says which people are missing for any work; null if there are enough.</summary>
    public Refusal? RefusalOfStaff()
    {
        if (Company.staffs.Count < MinStaff) return Refusal.OfStudio(GameCommonTxt.TooFewStaff);
        return CheckStaffJob() ? null : Refusal.OfStudio(GameCommonTxt.JobMissing);
    }

    /// <summary>Names the work that must be finished before another one begins; null without any.</summary>
    public Refusal? RefusalOfOtherWork() => Work switch
    {
        StudioWork.Research => Refusal.Of(Txt.IsResearching).With(Company.gcInDev.name),
        StudioWork.Engine => Refusal.Of(Txt.IsMakingEngine).With(Company.myEngineProject.name),
        StudioWork.Game => Refusal.OfStudio(GameCommonTxt.IsMakingGame).With(Company.myGameProject.name),
        _ => null,
    };

    /// <summary>Whether the player has never pressed the office's main button.</summary>
    public bool IsNewToPlayer => !Company.clickDevelopBtn;

    /// <summary>Marks the office's main button as known, so that it is no longer highlighted.</summary>
    public void PressMainButton() => Company.clickDevelopBtn = true;

    /// <summary>Closes the company, if it has no money for new work.</summary>
    public void CloseForLackOfFunds()
    {
        if (IsOpen && LacksWorkingFunds) life.CompanyAccount.CloseCompany();
    }

    /// <summary>Whether the current schedule works today.</summary>
    public bool IsWorkingDay => Player.week <= Schedule.Days;

    /// <summary>Whether new work can begin at this time. Work that is under way goes on at any time.</summary>
    public bool IsWorkingTime => Player is { week: <= LastWeekday, hour: > 0 };

    /// <summary>The reason why nothing new can be developed now, or null.</summary>
    public Refusal? RefusalOfDevelopment()
    {
        if (RefusalOfStaff() is { } refusal) return refusal;
        return IsWorkingTime ? null : Refusal.OfStudio(GameCommonTxt.OfficeIsShut);
    }

    /// <summary>Starts a new stay in the office. Call it at the door; the scene may be created again during a stay.</summary>
    /// <param name="isResumed">Whether it goes on after loading, so that nothing has waited for the player.</param>
    public StudioVisit BeginVisit(bool isResumed = false) => visit = new StudioVisit(life, isResumed);

    /// <summary>Adds to the company's fans, or takes from them down to 0.</summary>
    public void RefreshFans2(long change) => Total.Add(ref Company.fans, change);

    /// <summary>Changes the company's fans by a percentage, rounded towards 0. Returns the change.</summary>
    public int RefreshFansByPer(int percent)
    {
        var fansBefore = Company.fans;
        RefreshFans2((long)((1 + percent * .01) * fansBefore) - fansBefore);
        return Company.fans - fansBefore;
    }

    /// <summary>The record of the games that the company has released with this <see cref="GameProject"/>, or null.</summary>
    public DevelopedGame? FindDeveloped(int projectId) => Company.developedGames.Find(game => game.gameId == projectId);

    /// <summary>The bugs in the current game or engine.</summary>
    public int Bugs => Work switch
    {
        StudioWork.Game => Company.myGameProject.bugs,
        StudioWork.Engine => Company.myEngineProject.bugs,
        _ => 0,
    };

    /// <summary>Adds to the bugs of the current game or engine, or takes from them down to 0.</summary>
    public void RefreshBugs(int change)
    {
        if (Work == StudioWork.Game) Company.myGameProject.bugs = Math.Max(Company.myGameProject.bugs + change, 0);
        if (Work == StudioWork.Engine) Company.myEngineProject.bugs = Math.Max(Company.myEngineProject.bugs + change, 0);
    }

    /// <summary>Lets days of the current project pass at once. A week that they end in needs no working hours of its own.</summary>
    internal void PassDays(int days)
    {
        WorkRecord?.paidUntilWeek = Player.weeks + (Player.week - 1 + days) / DataManager.DaysPerWeek;
        life.ChangeDate(0, 0, days, 0, 0);
    }

    /// <summary>Whether the people and points of the game's current stage are chosen.</summary>
    internal static bool IsStagePrepared(MyGameProject game) =>
        game.steps > 0 && game.points[(game.steps - 1) * PointsPerStage] > 0;

    static class Txt
    {
        public const int IsResearching = 769250;
        public const int IsMakingEngine = 769251;
    }

    static class GameCommonTxt
    {
        public const int OfficeIsShut = 50001;
        public const int JobMissing = 50007;
        public const int TooFewStaff = 50017;
        public const int IsMakingGame = 50036;
    }
}
