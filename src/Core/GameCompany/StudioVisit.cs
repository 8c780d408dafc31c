namespace LanternStreet.Core.GameCompany;

/// <summary>
/// One stay of the player in the game company, during which one week can be worked. Everything that must last is in the saved
/// records, so that work goes on where it was in the next visit.
/// </summary>
public sealed class StudioVisit
{
    public const int DiamondsForNextWeek = 2;

    /// <summary>The part of the company's fans that a year without any game costs, and three years without a good one, in percent.</summary>
    public const int FansLostByAbsence = 12;

    const int EnergyRefill = 10_000;

    // Fans leave after a year without any game, and after three years without a good one.
    const int MonthsWithoutGame = 4;
    const int MonthsWithoutHit = 12;

    /// <summary>The index in <see cref="PlayerData.writingFans"/> of the readers who follow the player into the company.</summary>
    const int FollowingReaders = 1;

    /// <summary>The setup of the next stage, with the game and the office that it is for.</summary>
    (MyGameProject Game, int OfficeLevel, StageSetup Setup)? preparedStage;

    readonly DataManager life;
    bool hasArrived;
    bool hasWorked;

    /// <param name="life">The life.</param>
    /// <param name="isResumed">Whether the visit goes on after loading.</param>
    public StudioVisit(DataManager life, bool isResumed = false)
    {
        this.life = life;
        hasArrived = isResumed;
        EndsCompany = !isResumed && life.AnnualMeeting.ClosesOnArrival;
        if (!isResumed || Week == StudioWeekState.Unknown) Week = StudioWeekState.Open;
        hasWorked = Week != StudioWeekState.Open;
    }

    /// <summary>Whether the owner has come in although the company closes then, which the door has said.</summary>
    internal bool EndsCompany { get; }

    /// <summary>Saved, so that nobody gets another week by loading the life.</summary>
    StudioWeekState Week
    {
        get => Company.visitWeek;
        set => Company.visitWeek = value;
    }

    GameCompanyBase Company => life.PlayerData.gameCompanyBase;
    StudioRules Studio => life.Studio;

    public StudioStep Next
    {
        get
        {
            if (!Studio.IsOpen) return StudioStep.Closed;
            if (Week == StudioWeekState.Offered) return StudioStep.OfferNextWeek;
            if (Week == StudioWeekState.Over) return StudioStep.WeekOver;
            return Studio.Work switch
            {
                StudioWork.None => StudioStep.ChooseWork,
                StudioWork.Game when Company.myGameProject.review != null => StudioStep.Review,
                StudioWork.Engine when Company.myEngineProject is { degree: >= StudioRules.Complete, bugs: 0 } => StudioStep.CompleteEngine,
                _ when !Studio.IsWorking => StudioStep.ChooseSchedule,
                StudioWork.Game => NextOfGame(Company.myGameProject),
                StudioWork.Engine when Studio.IsWorkMade => StudioStep.FixBugs,
                _ => StudioStep.Work,
            };
        }
    }

    /// <summary>What was learnt last, until other work begins. Empty if nothing was.</summary>
    public string LearntTech { get; private set; } = "";

    /// <summary>Whether there is nothing left to do but to go out.</summary>
    public bool IsOver => Next == StudioStep.WeekOver || (Next == StudioStep.ChooseWork && !Studio.IsWorkingTime);

    /// <summary>Whether the employees are at their desks. On a day off they come only for a week that begins then.</summary>
    public bool IsTeamPresent => Studio.IsWorkingDay || Studio.IsWorking || hasWorked;

    /// <summary>What the player has chosen for the next stage so far. It stays when the panel is closed.</summary>
    public StageSetup StageSetup
    {
        get
        {
            var game = Company.myGameProject;
            var isCurrent = preparedStage is var (preparedGame, office, prepared)
                && preparedGame == game && office == Company.officeLevel && prepared.Stage == life.DevelopmentStages.Stage;
            if (!isCurrent) preparedStage = (game, Company.officeLevel, life.DevelopmentStages.CreateSetup());
            var setup = preparedStage!.Value.Setup;
            setup.KeepOnly(life.DevelopmentStages.StaffAtWork);
            return setup;
        }
    }

    /// <summary>Does everything that has waited for the player, once. Returns null if that was done before.</summary>
    public StudioArrival? Arrive()
    {
        if (hasArrived) return null;
        hasArrived = true;

        life.Research.UpdateTechs();
        life.EngineDesign.AddBuiltInEngines();
        var readers = life.PlayerData.writingFans;
        var (waitingFans, isFirstVisit) = (readers[FollowingReaders], !Company.initFans);
        Company.initFans = true;
        readers[FollowingReaders] = 0;
        Studio.RefreshFans2(waitingFans);

        life.CompanyAccount.RefreshFunds(0);
        if (!Studio.IsOpen) return new StudioArrival();
        life.Staff.BeginWorkingDay();
        life.IndustryNews.Enter();
        return new StudioArrival
        {
            IsFirstVisit = isFirstVisit,
            FansOfNovels = waitingFans,
            LostFansWithoutGame = LoseFansAfter(MonthsWithoutGame, ref Company.noGameMonths),
            LostFansWithoutHit = LoseFansAfter(MonthsWithoutHit, ref Company.noGoodGameMonths),
        };
    }

    /// <summary>Begins the week with a schedule that <see cref="WorkWeekRules.RefusalOfSchedule"/> allows.</summary>
    public void ChooseSchedule(WorkSchedule schedule)
    {
        if (Next != StudioStep.ChooseSchedule || life.WorkWeek.RefusalOfSchedule(schedule) != null) return;
        life.WorkWeek.Pay(schedule);
        if (Studio.WorkRecord is not { } work) return;
        work.schedule = schedule.Id;

        // An engine that was left with its bugs is finished again by the first day of the new week.
        if (work is MyEngineProject { degree: >= StudioRules.Complete } engine) engine.degree = StudioRules.Complete - 1;
        work.paidUntilWeek = life.WorkWeek.LastWeekOf(schedule);
    }

    /// <summary>Works one day. Does nothing unless <see cref="Next"/> is <see cref="StudioStep.Work"/>.</summary>
    public StudioDay? WorkDay()
    {
        if (Next != StudioStep.Work) return null;
        hasWorked = true;
        StudioDay? day = null;
        life.SaveAfter(() =>
        {
            var schedule = Studio.Schedule;
            day = life.StudioDays.Run(schedule);
            LearntTech = day.LearntTech;
            if (Studio.IsOpen) EndWeekAfter(day, schedule);
        });
        return day;
    }

    /// <summary>The reason why the next week cannot begin at once, or null.</summary>
    public Refusal? RefusalOfNextWeek() =>
        life.PlayerData.Diamonds < DiamondsForNextWeek ? Refusal.OfStudio(GameCommonTxt.TooFewDiamonds) : null;

    /// <summary>
    /// Lets the team go on at once after a week of seven days, for diamonds. Everybody is rested, the boss included. It stays Sunday evening
    /// until the first day of the new week is worked, so this is saved with that day.
    /// </summary>
    public void BeginNextWeek()
    {
        if (Next != StudioStep.OfferNextWeek || RefusalOfNextWeek() != null) return;
        life.changeDiamonds(-DiamondsForNextWeek);
        Week = StudioWeekState.Open;
        life.Staff.BeginWorkingDay();
        life.ChangePlayerPro(new StatChange(Energy: EnergyRefill));

        // After a finished stage, the old schedule goes on. Otherwise the new week needs one of its own.
        var game = Company.myGameProject;
        var isStageOver = Studio.Work == StudioWork.Game && (Studio.IsWorkMade || !StudioRules.IsStagePrepared(game));
        if (isStageOver) game.paidUntilWeek = life.PlayerData.weeks + 1;
    }

    /// <summary>Sends everybody home after a week of seven days.</summary>
    public void EndWeek()
    {
        if (Week == StudioWeekState.Offered) Week = StudioWeekState.Over;
    }

    /// <summary>Takes some of the fans once a counter has passed its limit, and restarts it. Returns how many have left.</summary>
    int LoseFansAfter(int months, ref int counter)
    {
        if (counter < months) return 0;
        counter = 0;
        return -Studio.RefreshFansByPer(-FansLostByAbsence);
    }

    static StudioStep NextOfGame(MyGameProject game) => game.steps switch
    {
        > StudioRules.LastStage + 1 when game.hasLanguages => StudioStep.Review,
        > StudioRules.LastStage + 1 => StudioStep.ChooseLanguages,
        > StudioRules.LastStage => StudioStep.FixBugs,
        _ => StudioRules.IsStagePrepared(game) ? StudioStep.Work : StudioStep.PrepareStage,
    };

    /// <summary>Ends the week if this was its last day. Finished research or a finished engine ends it by itself, a stage does not.</summary>
    void EndWeekAfter(StudioDay day, WorkSchedule schedule)
    {
        var isDone = day is { IsFinished: true, Work: not StudioWork.Game };
        if (isDone || !IsLastDay(day.Work, schedule)) return;
        Week = schedule == WorkSchedule.SevenDays ? StudioWeekState.Offered : StudioWeekState.Over;
        Studio.WorkRecord?.paidUntilWeek = StudioWorkRecord.NotPaid;
    }

    // A game's week also ends on a day after its last one, as when it was begun at the weekend.
    bool IsLastDay(StudioWork work, WorkSchedule schedule) => work == StudioWork.Game
        ? life.PlayerData.week >= schedule.Days
        : life.PlayerData.week == schedule.Days;

    static class GameCommonTxt
    {
        public const int TooFewDiamonds = 14197;
    }
}
