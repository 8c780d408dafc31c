namespace LanternStreet.Core.GameCompany;

/// <summary>Courses for the game company's staff. Each can be taken once, and nobody is away from work for it.</summary>
public sealed class TrainingRules(DataManager life)
{
    public const int Diamonds = 1;
    public const int MaxAbility = 1000;
    public const int MaxDiligence = 300;

    const int TalentPerFactor = 10;
    internal const int OtherJob = 30005;

    // With this many trained people, a guided task is done.
    const int TrainedAbility = 200;
    const int TrainedPeople = 4;

    GameCompanyBase Company => life.PlayerData.gameCompanyBase;

    public string NameOf(GameCompanyTraining course) => life.GameData.Pick(course.name, course.name_cht, course.name_eng);

    /// <summary>By how much talent multiplies the ability that a course brings.</summary>
    public static int GainFactorOf(int talent) => talent / TalentPerFactor + 1;

    /// <summary>The course that an employee is taking, or null.</summary>
    public GameCompanyTraining? CurrentCourseOf(GameCompanyStaff staff) =>
        staff.devDays > 0 ? life.GameData.AllGCTrainings.Find(staff.devId) : null;

    /// <summary>What the company has paid for an employee's courses, the present one included. It is lost when the employee leaves.</summary>
    public int CostOfCoursesOf(GameCompanyStaff staff) => life.GameData.AllGCTrainings
        .Where(row => row.id == staff.devId || staff.devedIDList.Contains(row.id))
        .Sum(row => row.trainingCost);

    /// <summary>The courses for an employee's job that the employee has not taken yet, and that would change anything.</summary>
    public IEnumerable<StaffCourse> CoursesFor(GameCompanyStaff staff)
    {
        var job = staff.jobId is >= StaffJob.Programmer and <= StaffJob.Musician ? staff.jobId : OtherJob;
        var factor = GainFactorOf(life.GameData.AllStaffs.Find(staff.Id)?.talent ?? 0);
        return life.GameData.AllGCTrainings
            .Where(row => row.jobId == job && !staff.devedIDList.Contains(row.id))
            .Select(row => new StaffCourse(
                row, row.abilityBase * factor, row.diligenceBase, row.trainingDays + life.NpcBuffChangeDevdays(row.trainingDays)))
            .Where(course => AbilityFrom(course, staff) != 0 || DiligenceFrom(course, staff) != 0);
    }

    /// <summary>The ability that an employee would really gain from a course.</summary>
    public static int AbilityFrom(StaffCourse course, GameCompanyStaff staff) =>
        Math.Min(course.AbilityPlus, MaxAbility - staff.LastingAbility);

    /// <summary>The diligence that an employee would really gain from a course.</summary>
    public static int DiligenceFrom(StaffCourse course, GameCompanyStaff staff) =>
        Math.Min(course.DiligencePlus, MaxDiligence - staff.diligence);

    /// <summary>The employee who would learn most from the company's first course. Null once anybody has begun one.</summary>
    public GameCompanyStaff? FirstToTrain => Company.staffs.Exists(staff => staff.devDays > 0 || staff.devedIDList.Count > 0)
        ? null
        : Company.staffs.MaxBy(staff => life.GameData.AllStaffs.Find(staff.Id)?.talent ?? 0);

    /// <summary>The reason why an employee cannot begin a course, or null.</summary>
    public Refusal? RefusalOfCourse(GameCompanyStaff staff, StaffCourse course)
    {
        if (staff.devDays > 0) return Refusal.OfStudio(GameCommonTxt.IsOnCourse);
        if (!life.StudioAccount.CanPay(course.Row.trainingCost)) return StudioAccountRules.NotEnoughFunds;
        return life.PlayerData.Diamonds < Diamonds ? Refusal.NoDiamonds : null;
    }

    public void DevLogic(GameCompanyStaff staff, StaffCourse course)
    {
        if (RefusalOfCourse(staff, course) != null || !CoursesFor(staff).Contains(course)) return;
        life.changeDiamonds(-Diamonds);
        staff.devDays = course.Days;
        staff.devId = course.Row.id;
        staff.abilityPlus = course.AbilityPlus;
        staff.diligencePlus = course.DiligencePlus;
        life.StudioAccount.Pay(course.Row.trainingCost, month => ref month.otherCost);
    }

    /// <summary>Daily: ends the courses that are over.</summary>
    internal void PassDay()
    {
        foreach (var staff in Company.staffs.Where(staff => staff.devDays > 0))
        {
            if (--staff.devDays > 0) continue;
            staff.devedIDList.Add(staff.devId);
            staff.devId = 0;

            // The boss's bonus to ability is taken back later, and must not count for the limit.
            staff.ability = Math.Clamp(staff.ability - staff.abilityTemp + staff.abilityPlus, 0, MaxAbility) + staff.abilityTemp;
            staff.diligence = Math.Clamp(staff.diligence + staff.diligencePlus, 0, MaxDiligence);
        }
        if (Company.staffs.Count(staff => staff is { devDays: 0, ability: >= TrainedAbility }) >= TrainedPeople)
            life.DoneMyTaskFollow_Once(TaskId.Guided.TrainStaff, 0, 0);
    }

    static class GameCommonTxt
    {
        public const int IsOnCourse = 50014;
    }
}
