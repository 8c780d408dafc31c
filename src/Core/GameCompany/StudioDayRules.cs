namespace LanternStreet.Core.GameCompany;

/// <summary>One working day in the game company: progress, bugs, and what the day takes out of the people.</summary>
public sealed class StudioDayRules(DataManager life)
{
    const double MaxEngineSpeed = 95;

    /// <summary>How much faster people in a high mood work, and how much slower those in a low one, in percent.</summary>
    public const int MoodPercent = 20;

    GameCompanyBase Company => life.PlayerData.gameCompanyBase;

    /// <summary>Works one day, moves the clock to its end, and tires the team.</summary>
    internal StudioDay Run(WorkSchedule schedule)
    {
        var work = life.Studio.Work;
        var day = work switch
        {
            StudioWork.Game => WorkOnGame(Company.myGameProject),
            StudioWork.Engine => WorkOnEngine(Company.myEngineProject),
            _ => WorkOnResearch(Company.gcInDev),
        };

        // The new day can close the company.
        life.WorkWeek.PassDay(schedule);
        if (life.Studio.IsOpen) EndWorkingDay(work);
        return day;
    }

    /// <summary>The progress that the people at work make in a day, before the project's own factor.</summary>
    public double setDegree(MyGameProject game)
    {
        var perPerson = ProgressPerPerson(game.dayValue, game.gameEngine);
        return Company.staffs.Where(staff => staff.onWork).Sum(staff => perPerson * MoodFactorOf(staff));
    }

    /// <summary>The progress that a person of average mood makes in a day.</summary>
    /// <param name="dayValue">The same without an engine.</param>
    /// <param name="engine">The engine, whose speed counts.</param>
    internal static double ProgressPerPerson(double dayValue, GameEngine? engine)
    {
        var speed = Math.Min(engine?.qualityList[0] ?? 0, MaxEngineSpeed);
        return Math.Round(dayValue / (1 - speed * .01), 2, MidpointRounding.AwayFromZero);
    }

    /// <summary>Takes from everybody what a working day costs, and lets somebody ask for a talk.</summary>
    void EndWorkingDay(StudioWork work)
    {
        foreach (var staff in Company.staffs)
        {
            StaffRules.changeMp(staff, staff.mp > StaffRules.HighMood ? -life.Random.Next(10, 16) : -life.Random.Next(1, 6));
            StaffRules.changeHp(staff, work == StudioWork.Game ? -staff.costHp : -StaffRules.HealthCostOfOtherWork);
            life.StaffTalks.triggerStaffEvent(staff);
        }
    }

    StudioDay WorkOnGame(MyGameProject game)
    {
        game.costdays++;
        var stage = game.steps - 1;
        var progress = Math.Min(game.stepValue[stage] + setDegree(game) * game.speedUp, StudioRules.Complete);
        game.stepValue[stage] = progress;
        var day = new StudioDay(StudioWork.Game)
        {
            BuggyDesks = MakeBugs(),
            IsFinished = progress >= StudioRules.Complete,
        };
        if (day.IsFinished) game.steps++;
        return day;
    }

    StudioDay WorkOnEngine(MyEngineProject engine)
    {
        engine.degree += StudioRules.ProgressPerDay(engine.days);
        var isFinished = engine.degree >= StudioRules.Complete;
        return new StudioDay(StudioWork.Engine) { BuggyDesks = isFinished ? [] : MakeBugs(), IsFinished = isFinished };
    }

    StudioDay WorkOnResearch(GameCompanyInDev research)
    {
        research.degree += StudioRules.ProgressPerDay(research.days);
        return research.degree >= StudioRules.Complete
            ? new StudioDay(StudioWork.Research) { IsFinished = true, LearntTech = life.Research.Finish() }
            : new StudioDay(StudioWork.Research);
    }

    static double MoodFactorOf(GameCompanyStaff staff) => staff.mp switch
    {
        >= StaffRules.HighMood => 1 + MoodPercent * .01,
        <= StaffRules.LowMood => 1 - MoodPercent * .01,
        _ => 1,
    };

    /// <summary>Lets everybody at work make a bug, with an even chance. Returns their desks.</summary>
    List<int> MakeBugs()
    {
        var desks = Company.staffs.Where(staff => staff.onWork && life.Random.Next(2) == 1).Select(staff => staff.stationId).ToList();
        life.Studio.RefreshBugs(desks.Count);
        return desks;
    }
}
