using LanternStreet.Tests.Bench.Lives.Actions;

namespace LanternStreet.Tests.Bench.Companies;

/// <summary>
/// A founded game company whose owner works every week from Monday to Friday. It follows the steps that the office's screens follow,
/// and calls the same rules. There is no overtime, no clip, no boost, no advert and no contract.
/// </summary>
sealed class SimulatedStudio
{
    const int BugsPerSearch = 60;
    const int MaxPaidSearches = 4;
    const int DaysPerYear = 112;
    const int WeeksPerYear = 16;

    // What an owner expects of a kind of game, compared with a known one that fits and that nobody asks for.
    const double ValueOfFashion = .3;
    const double ValueOfPlatform = .2;
    const double ValueOfUntriedKind = .8;

    // The ends of GameProject.degree.
    const int BestFit = 1;
    const int WorstFit = 3;

    // Research and a course may cost this part of the funds.
    const long CautionWithResearch = 10;
    const long CautionWithCourses = 30;

    // A careful owner keeps the salaries of two months.
    const int MonthsOfReserve = 2;

    static readonly Attributes Founder = new(Leader: 1100, Social: 900, Foresight: 1100, Passion: 900, Iq: 1100);

    readonly StudioOwner owner;
    readonly OwnerLife outside;
    readonly int firstDay;
    int daysOfWork;
    int gamesAtLastResearch;
    double qualityOfLastGame;

    public DataManager Life { get; }

    /// <summary>The scores of all games, in order.</summary>
    public List<int> Scores { get; } = [];

    /// <summary>The working days that the first game took, or 0.</summary>
    public int DaysOfFirstGame { get; private set; }

    /// <summary>What the first game has earned in all, or 0.</summary>
    public long IncomeOfFirstGame { get; private set; }

    /// <summary>Whether the company could have accepted a contract after its first game.</summary>
    public bool CanAcceptFirstContracts { get; private set; }

    /// <summary>The years from the founding to each larger office and to the listing, by name.</summary>
    public Dictionary<string, double> Milestones { get; } = [];

    /// <summary>The years from the founding to each event that was told and each game that was released.</summary>
    public List<double> News { get; } = [];

    /// <summary>The longest time without any <see cref="News"/>.</summary>
    public int LongestWaitInWeeks => (int)Math.Round(News.Zip(News.Prepend(0), (next, last) => next - last).DefaultIfEmpty(1).Max() * WeeksPerYear);

    /// <summary>Whether the owner can be called. Without a phone, calls wait.</summary>
    public bool HasPhone { get; init; } = true;

    /// <summary>The company event, a row of BaseEventControl, before which the owner stops working. 0 is none.</summary>
    public int EventToStopAt { get; init; }

    public bool HasStopped => Life.PlayerData.waitingBaseEvents.Contains(EventToStopAt);

    GameCompanyBase Company => Life.PlayerData.gameCompanyBase;

    double YearsSinceFounding => (double)(DayNumber - firstDay) / DaysPerYear;

    int DayNumber => Life.PlayerData is var player ? (player.year * 4 + player.month - 1) * 28 + player.day : 0;

    /// <summary>Founds a company in the second year of a new life, on the first day of a season.</summary>
    public SimulatedStudio(StudioOwner owner, GameData tables, int seed, int season = 4)
        : this(owner, OwnerLife.Create(tables, seed, Founder, money: 1_100_000, CertificateId.GameCompanyLicence, season))
    {
        if (Life.Founding.Found(CompanyType.GameCompany) == null) throw new InvalidOperationException("The company could not be founded.");
    }

    /// <summary>Goes on with a life that has a company, or is about to found one.</summary>
    public SimulatedStudio(StudioOwner owner, DataManager life)
    {
        this.owner = owner;
        Life = life;
        outside = new OwnerLife(owner.Style, life);
        firstDay = DayNumber;
    }

    /// <summary>Works for some years, or until the company is lost.</summary>
    public SimulatedStudio WorkYears(int years)
    {
        while (Life.Studio.IsOpen && YearsSinceFounding < years) WorkWeek();
        return this;
    }

    /// <summary>Works until Friday, and goes on to the next Monday.</summary>
    public void WorkWeek()
    {
        Life.senceNow = Life.GameData.AllSences.Find(PlaceId.Street)!;
        if (!HasPhone) Life.PlayerData.propList2.RemoveAll(prop => prop.propId is GoodsId.BrickPhone or GoodsId.ClamPhone or GoodsId.SliderPhone);
        Hire();
        Life.senceNow = Life.GameData.AllSences.Find(PlaceId.GameCompany)!;
        var visit = Life.Studio.BeginVisit();
        visit.Arrive();
        while (Life.GameSales.TakeResult() != null) { }
        PlayEvents();
        if (Life.Studio.IsOpen) Train();

        while (visit.Next is not (StudioStep.WeekOver or StudioStep.Closed))
        {
            if (HasStopped || !TakeStep(visit)) break;
            PlayEvents();
        }
        Life.senceNow = Life.GameData.AllSences.Find(PlaceId.Street)!;
        RecordMilestones();
        outside.LiveUntilMonday(PlaceId.GameCompany);
    }

    /// <summary>Does what the company waits for. Returns false if nothing more can be done this week.</summary>
    bool TakeStep(StudioVisit visit)
    {
        switch (visit.Next)
        {
            case StudioStep.ChooseWork:
                return Life.PlayerData.week <= WorkSchedule.FiveDays.Days && (Research() || BeginGame());
            case StudioStep.ChooseSchedule:
                if (Life.Studio.RefusalOfStaff() != null) return false;
                visit.ChooseSchedule(WorkSchedule.FiveDays);
                return true;
            case StudioStep.PrepareStage:
                if (Life.DevelopmentStages.IsShortOfStaff) Life.DevelopmentStages.GiveUpWithoutStaff();
                else PrepareStage();
                return true;
            case StudioStep.Work:
                visit.WorkDay();
                if (Scores.Count == 0) daysOfWork++;
                return true;
            case StudioStep.FixBugs:
                FixBugs();
                return true;
            case StudioStep.ChooseLanguages:
                Translate();
                return true;
            case StudioStep.Review:
                Release();
                return true;
            default:
                return false;
        }
    }

    bool Decides(double share) => Life.Random.NextDouble() < share;

    T Pick<T>(IReadOnlyList<T> items) => items[Life.Random.Next(items.Count)];

    void PlayEvents()
    {
        while (!HasStopped && Life.Events.FindDue() is { } due)
        {
            News.Add(YearsSinceFounding);
            EventActions.Play(Life, due, OwnerAnswers.AnswerTo);
        }
    }

    void Hire()
    {
        var needed = new[] { StaffJob.Programmer, StaffJob.Designer, StaffJob.Artist, StaffJob.Musician };
        while (Life.StaffMarket is { } market && market.RefusalOfRecruiting() == null && market.RefusalOfHiring() == null)
        {
            var missing = needed.Where(job => !Company.staffs.Exists(staff => staff.jobId == job)).ToArray();
            var applicants = market.Applicants.Where(row => missing.Contains(row.jobId)).DefaultIfEmpty(market.Applicants.FirstOrDefault());
            var applicant = Decides(owner.Attention) ? applicants.MaxBy(row => row?.talent) : applicants.First();
            if (applicant == null) return;
            market.GetStaff(applicant);
        }
    }

    void Train()
    {
        foreach (var staff in Company.staffs)
        {
            if (Decides(owner.Attention) && PersonnelRules.IsUnderpaid(staff) && Company.funds > Reserve) Life.Personnel.Give(staff, StaffReward.ListRaise);
            if (!Decides(owner.Learning)) continue;
            var course = Life.Training.CoursesFor(staff)
                .Where(course => Life.Training.RefusalOfCourse(staff, course) == null && course.Row.trainingCost * CautionWithCourses < Company.funds - Reserve)
                .MaxBy(course => (double)course.AbilityPlus / course.Row.trainingCost);
            if (course != null) Life.Training.DevLogic(staff, course);
        }
    }

    long Reserve => StudioRules.MinWorkingFunds + MonthsOfReserve * Company.staffs.Sum(staff => (long)staff.salary);

    /// <summary>Begins some research between two games, if the funds allow it.</summary>
    bool Research()
    {
        if (gamesAtLastResearch == Scores.Count || !Decides(owner.Learning / 2) || Life.Research.RefusalOfResearch() != null) return false;
        var topics = new[] { ResearchKind.Quality, ResearchKind.GameContent, ResearchKind.GameType }
            .Where(kind => Life.Research.RefusalOfKind(kind) == null)
            .SelectMany(Life.Research.TopicsOf)
            .Where(topic => Life.Research.RefusalOf(topic) == null && topic.Cost * CautionWithResearch < Company.funds)
            .ToList();
        var topic = topics.Find(IsInFashion) ?? topics.MaxBy(topic => topic.Value / topic.Cost);
        if (topic == null) return false;
        gamesAtLastResearch = Scores.Count;
        Life.Research.startLogic(topic);
        return Life.Studio.Work == StudioWork.Research;
    }

    /// <summary>Whether the popular game of the year needs this topic. An owner who always makes the same game does not care.</summary>
    bool IsInFashion(ResearchTopic topic) =>
        !owner.RepeatsBestGame && Life.IndustryNews.PopularProject is { } popular && (topic.Id == popular.typeId || topic.Id == popular.contentId);

    bool BeginGame()
    {
        var plans = Life.GamePlans;
        var engine = Company.gameEngines[0];
        if (!engine.unlock) plans.BuyEngine(engine);
        var (typeId, contentId) = ChooseKind();
        var plan = new GamePlan
        {
            Name = "Duck",
            Dimensions = PickPreset(GamePresetKind.Dimensions),
            Style = PickPreset(GamePresetKind.Style),
            Size = plans.PresetsOf(GamePresetKind.Size).First(size => size.nameId == GameSize.Small.Id),
            TypeId = typeId,
            ContentId = contentId,
            Platform = plans.Platforms.First(),
            Engine = engine,
        };
        if (Decides(owner.Attention) && LargestSensibleSize() is { } large) plan = plan with { Size = large };
        if (plans.RefusalOfGame(plan) != null)
        {
            plan = plan with { Size = plans.PresetsOf(GamePresetKind.Size).First(), Dimensions = plans.PresetsOf(GamePresetKind.Dimensions).First() };
        }
        plans.BeginGame(plan with { Platform = plans.Platforms.MaxBy(IncomeAfterFee) });
        return Life.Studio.Work == StudioWork.Game;

        long IncomeAfterFee(GamingPlatform platform) =>
            plans.Preview(plan with { Platform = platform }) is { } forecast ? forecast.PlatformIncome - forecast.LicenceFee : 0;

        GameProjectPre PickPreset(GamePresetKind kind) =>
            Pick([.. plans.PresetsOf(kind).Where(row => !plans.IsFirstGame || GamePlanRules.IsSimple(row))]);
    }

    /// <summary>
    /// Makes the kind that promises the best sales: one that is known to fit, or a new one.
    /// </summary>
    (int TypeId, int ContentId) ChooseKind()
    {
        var plans = Life.GamePlans;
        var types = plans.TechsOf(ResearchKind.GameType).Where(tech => tech.unlock != 0).Select(tech => tech.TechId).ToList();
        var contents = plans.TechsOf(ResearchKind.GameContent).Where(tech => tech.unlock != 0).Select(tech => tech.TechId).ToList();
        var projects = types.SelectMany(type => contents, plans.FindProject).OfType<GameProject>().ToList();
        if (!Decides(owner.Attention)) return KindOf(Pick(projects));

        // The screens guide the player's first game. They point at the popular type, if the company can make such games.
        if (plans.IsFirstGame)
        {
            var type = plans.FindPopularType() ?? types[0];
            return (type, plans.FindBestContent(type)!.TechId);
        }

        var fitting = projects.Where(IsKnownToFit).ToList();
        if (owner.RepeatsBestGame && fitting.Count > 0) return KindOf(fitting[0]);

        // The names of a type and a content show if they do not fit at all.
        var untried = projects.Where(project => project.degree < WorstFit && Life.Studio.FindDeveloped(project.id) == null);
        return KindOf(fitting.Concat(untried).Where(project => !Life.FanTaste.IsTiredOf(project.id)).DefaultIfEmpty(projects[0]).MaxBy(ValueOf)!);

        // The screens show the prices, what is popular this year, and what a platform's players like.
        double ValueOf(GameProject project)
        {
            var fashion = project == Life.IndustryNews.PopularProject ? ValueOfFashion : 0;
            var platform = plans.FindBestPlatform(project.typeId) != null ? ValueOfPlatform : 0;
            return project.saleRange.Average() * (1 + fashion + platform) * (IsKnownToFit(project) ? 1 : ValueOfUntriedKind);
        }

        bool IsKnownToFit(GameProject project) => project.degree == BestFit && Life.Studio.FindDeveloped(project.id) != null;
        static (int TypeId, int ContentId) KindOf(GameProject project) => (project.typeId, project.contentId);
    }

    /// <summary>The largest size that the office allows and whose quality the company can reach, going by the last game.</summary>
    GameProjectPre? LargestSensibleSize() => Life.GamePlans.PresetsOf(GamePresetKind.Size)
        .Where(size => Life.GamePlans.RefusalOfSize(size) == null)
        .Where(size => GameSize.Find(size.nameId) is var candidate
            && candidate.GoodQuality <= owner.LargestSize.GoodQuality && candidate.GoodQuality <= qualityOfLastGame * 1.05)
        .LastOrDefault();

    void PrepareStage()
    {
        var stages = Life.DevelopmentStages;
        var setup = stages.CreateSetup();
        var people = stages.StaffAtWork.ToList();
        if (Decides(owner.Attention))
        {
            foreach (var staff in people.OrderByDescending(staff => staff.ability)) setup.SeatAnywhere(staff);
        }
        else
        {
            SeatInOrder(setup, people);
        }

        var known = stages.KnownFocusOf(setup.Stage);
        var key = known > 0 ? (known - 1) % StageSetup.Stations : Pick([0, 1, 2]);
        if (Decides(owner.Attention)) setup.SetPoints(key, Life.DevelopmentStages.Stage == 1 ? 6 : 5);
        for (var station = 0; setup.PointsLeft > 0; station = (station + 1) % StageSetup.Stations)
            setup.SetPoints(station, setup.Points[station] + 1);
        stages.StartStage(setup);
        if (setup.Stage == StudioRules.LastStage) qualityOfLastGame = Company.myGameProject.quality.Sum();
    }

    static void SeatInOrder(StageSetup setup, List<GameCompanyStaff> people)
    {
        for (var i = 0; i < people.Count && i < StageSetup.Stations * setup.SeatsPerStation; i++)
            setup.Seat(people[i], i % StageSetup.Stations, i / StageSetup.Stations);
    }

    void FixBugs()
    {
        var bugs = Life.BugFixes;
        for (var search = 0; bugs.Bugs > 0 && search <= MaxPaidSearches && !bugs.IsNextSearchTheEnd; search++)
        {
            if (!bugs.BeginSearch()) return;
            bugs.EndSearch(BugsPerSearch);
        }
        bugs.Leave();
    }

    void Translate()
    {
        var chosen = new List<GameCompanyLanguage>();
        foreach (var language in Life.GameData.AllGCLanguages.OrderBy(language => (double)language.cost / language.peoples))
        {
            if (Life.GameReviews.ExpectedIncomeFromFans(TranslationRules.Plan([language]).FansFactor) > TranslationRules.CostOf(language)) chosen.Add(language);
        }
        while (Life.Translations.RefusalOf(chosen) != null) chosen.RemoveAt(chosen.Count - 1);
        Life.Translations.Translate(chosen);
    }

    void Release()
    {
        Life.GameReviews.Publish();
        if (!Life.Studio.IsOpen) return;
        Scores.Add(Life.GameReviews.Score);
        News.Add(YearsSinceFounding);
        if (DaysOfFirstGame == 0) DaysOfFirstGame = daysOfWork;
        Life.GameReviews.Sell();
        if (Scores.Count == 1) CanAcceptFirstContracts = Life.GameContracts.GetOffers().Any(offer => Life.GameContracts.RefusalOfContract(offer) == null);
    }

    void RecordMilestones()
    {
        if (Company.officeLevel >= 2) Milestones.TryAdd("office 2", YearsSinceFounding);
        if (Company.officeLevel >= 3) Milestones.TryAdd("office 3", YearsSinceFounding);
        if (Company.Listing) Milestones.TryAdd("listing", YearsSinceFounding);
        if (IncomeOfFirstGame == 0 && Company.soldProjects is [var first, ..]) IncomeOfFirstGame = (long)first.totalSales * first.price;
    }
}
