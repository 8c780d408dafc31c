namespace LanternStreet.Core.GameCompany;

/// <summary>
/// The three stages of a game. Each earns points for the right people and for attention to what matters most in this kind of game,
/// and the last two make its quality.
/// </summary>
public sealed class DevelopmentStageRules(DataManager life)
{
    /// <summary>The points that a station needs to satisfy the stage's key focus.</summary>
    public const int PointsForFocus = 5;

    const int SmallOfficeLevel = 1;
    const int MaxMissingStaff = 2;
    const int HealthPerPoint = 2;
    const int PointsPerStation = 2;
    const double SkillPerLevel = .5;
    const double BaseSkill = .5;

    // The jobs that each stage wants at its stations; 0 for none.
    static readonly int[][] WantedJobs =
    [
        [StaffJob.Designer, StaffJob.Programmer, 0],
        [0, StaffJob.Programmer, StaffJob.Artist],
        [0, StaffJob.Musician, StaffJob.Artist],
    ];

    GameCompanyBase Company => life.PlayerData.gameCompanyBase;
    MyGameProject Game => Company.myGameProject;

    /// <summary>The job that a station wants in a stage, or 0.</summary>
    public static int WantedJobAt(int stage, int station) => WantedJobs[stage - 1][station];

    /// <summary>The stage that is prepared or worked on, from 1.</summary>
    public int Stage => Math.Max(Game.steps, 1);

    public IEnumerable<GameCompanyStaff> StaffAtWork => Company.staffs.Where(staff => staff.onWork);

    /// <summary>Whether so few people are at work that the game must be given up, even if it is finished.</summary>
    public bool IsShortOfStaff => life.Studio.Work == StudioWork.Game && StaffAtWork.Count() <= MaxMissingStaff;

    /// <summary>An empty setup of the next stage. The best techniques that the company has learnt are chosen.</summary>
    public StageSetup CreateSetup() => CreateSetup(Stage);

    StageSetup CreateSetup(int stage)
    {
        var setup = new StageSetup(stage, seatsPerStation: Company.officeLevel == SmallOfficeLevel ? 1 : 2);
        foreach (var options in Enumerable.Range(0, StageSetup.Stations).SelectMany(station => OptionsAt(setup, station)))
        {
            var learnt = TechsOf(options).Where(IsLearnt);
            setup.Techs.UnionWith((options.IsSingle ? learnt.OrderBy(tech => tech.qualityPara).TakeLast(1) : learnt).Select(tech => tech.id));
        }
        return setup;
    }

    /// <summary>The techniques that a station can use, learnt or not. The first stage has none.</summary>
    public static IEnumerable<QualityOptions> OptionsAt(StageSetup setup, int station) =>
        QualityOptions.All.Where(options => options.Quality == QualityAt(setup, station));

    public IEnumerable<GameCompanyTechTree> TechsOf(QualityOptions options) => life.GameData.AllGCTechTrees
        .Where(row => row.kind == (int)ResearchKind.Quality && row.qualityType == options.QualityType);

    public bool IsLearnt(GameCompanyTechTree row) => Company.techs.Exists(tech => tech.TechId == row.id && tech.unlock != 0);

    /// <summary>Chooses a technique that the company has learnt, or takes it back. Of some kinds, exactly one is used.</summary>
    public void Toggle(StageSetup setup, QualityOptions options, GameCompanyTechTree tech)
    {
        if (!IsLearnt(tech)) return;
        if (options.IsSingle)
        {
            setup.Techs.ExceptWith(TechsOf(options).Select(row => row.id));
            setup.Techs.Add(tech.id);
        }
        else if (!setup.Techs.Remove(tech.id))
        {
            setup.Techs.Add(tech.id);
        }
    }

    /// <summary>
    /// What matters most in a stage of this kind of game: an index from 1 to 9 through all stages. It is 0 until the company has
    /// released such a game and found it out.
    /// </summary>
    public int KnownFocusOf(int stage) => life.Studio.FindDeveloped(Game.id)?.step_unlock[stage - 1] ?? 0;

    /// <summary>
    /// The topic of the current game that decides what matters most in a stage: its type in the first two stages, its content in the
    /// last.
    /// </summary>
    public int FocusTopicOf(int stage)
    {
        var project = life.GameData.AllGameProjects.Find(Game.id);
        return (stage < StudioRules.LastStage ? project?.typeId : project?.contentId) ?? 0;
    }

    public StageForecast Preview(StageSetup setup)
    {
        var stations = ForecastsOf(setup, Game.gameEngine);
        var before = Game.quality.Select((quality, index) => quality * EngineFactorOf(index, Game.gameEngine)).Sum();
        return new StageForecast(stations, JobPointsOf(setup), stations.Sum(station => station.Quality * station.EngineFactor), before);
    }

    /// <summary>
    /// The score that the game can expect if its last stage starts like this and no bug is left. What the company has not found out yet
    /// counts as it does on average.
    /// </summary>
    public int LikelyScoreAfter(StageSetup setup)
    {
        var quality = ScoreSheet.QualityPointsFor(Preview(setup).TotalQuality, GameSize.Find(Game.name_size));
        var people = Game.step_job.Take(setup.Stage - 1).Sum() + JobPointsOf(setup);
        var focus = Enumerable.Range(1, setup.Stage).Sum(stage => LikelyFocusPoints(stage, PointsOf(stage)));
        var fit = ScoreSheet.LikelyFitOf(life.Studio.FindDeveloped(Game.id) == null ? 0 : Game.degree);

        // The average is rounded down, and one of five reviewers nearly always keeps a point back from the highest score.
        return Math.Min(ScoreSheet.ScoreOf((int)(fit + people + focus + quality)), GameReviewRules.HighestScore - 1);

        IReadOnlyList<int> PointsOf(int stage) => stage == setup.Stage
            ? setup.Points
            : Game.points[((stage - 1) * StageSetup.Stations)..(stage * StageSetup.Stations)];
    }

    /// <summary>What the points of a stage earn if they are on its key focus. A guess is right every third time.</summary>
    double LikelyFocusPoints(int stage, IReadOnlyList<int> points) => KnownFocusOf(stage) switch
    {
        > 0 and var focus => points[(focus - 1) % StageSetup.Stations] >= PointsForFocus ? StageScore.FocusPoints : 0,
        _ => points.Max() >= PointsForFocus ? (double)StageScore.FocusPoints / StageSetup.Stations : 0,
    };

    /// <summary>
    /// The quality that a new game gets from the people at work, if each stage gives its points to the station where they bring most.
    /// </summary>
    public double EstimateQuality(GameEngine? engine)
    {
        var total = 0.0;
        for (var stage = 2; stage <= StudioRules.LastStage; stage++)
        {
            var setup = CreateSetup(stage);
            foreach (var staff in StaffAtWork.OrderByDescending(staff => staff.ability)) setup.SeatAnywhere(staff);
            var qualities = ForecastsOf(setup, engine, isLater: true).Select(station => station.Quality * station.EngineFactor).ToList();
            total += qualities.Sum() + setup.PointsLeft * qualities.Max(); // every station has one point so far
        }
        return total;
    }

    /// <summary>The health that a day of this stage costs the people at a station.</summary>
    public static int HealthCostAt(StageSetup setup, int station) => HealthPerPoint * setup.Points[station];

    /// <summary>The reason why the stage cannot start, or null.</summary>
    public Refusal? RefusalOfStage(StageSetup setup)
    {
        if (Enumerable.Range(0, StageSetup.Stations).Any(station => !setup.PeopleAt(station).Any()))
            return Refusal.OfStudio(GameCommonTxt.EmptyStation);
        return setup.PointsLeft > 0 ? Refusal.OfStudio(GameCommonTxt.PointsLeft) : null;
    }

    /// <summary>Starts the stage. What it earns is settled now; the working days only take their time.</summary>
    public void StartStage(StageSetup setup)
    {
        if (life.Studio.Work != StudioWork.Game || setup.Stage != Stage || RefusalOfStage(setup) != null) return;
        Game.steps = setup.Stage;
        var stations = ForecastsOf(setup, Game.gameEngine);
        for (var station = 0; station < StageSetup.Stations; station++)
        {
            Game.points[setup.FocusAt(station)] = setup.Points[station];
            if (QualityAt(setup, station) is >= 0 and var quality) Game.quality[quality] = stations[station].Quality;
        }
        var focus = Game.stagePoint[setup.Stage - 1];
        Game.step_unlock[setup.Stage - 1] = Game.points[focus - 1] >= PointsForFocus ? focus : 0;
        Game.step_job[setup.Stage - 1] = JobPointsOf(setup);
        foreach (var staff in Company.staffs)
            staff.costHp = setup.StationOf(staff) is >= 0 and var station ? HealthCostAt(setup, station) : 0;
        if (Company.developedGameSteps == GameGuideStep.FirstStage) Company.developedGameSteps = GameGuideStep.Finished;
    }

    /// <summary>Gives up a game of the company's own. What was paid is lost. An ordered one ends with its contract.</summary>
    public void GiveUpGame()
    {
        if (!Game.isContract) Company.myGameProject = new MyGameProject();
    }

    /// <summary>Gives up the game because too few people are at work. A contract goes on without a fine.</summary>
    public void GiveUpWithoutStaff()
    {
        if (IsShortOfStaff) Company.myGameProject = new MyGameProject();
    }

    /// <summary>The index of the quality that a station makes, or -1 in the first stage.</summary>
    static int QualityAt(StageSetup setup, int station) => setup.Stage == 1 ? -1 : setup.FocusAt(station) - StageSetup.Stations;

    static int JobPointsOf(StageSetup setup) => PointsPerStation * Enumerable.Range(0, StageSetup.Stations).Count(station =>
    {
        var job = WantedJobAt(setup.Stage, station);
        return setup.PeopleAt(station).Any(person => job == 0 || person.jobId == job);
    });

    /// <param name="setup">The people, points and techniques.</param>
    /// <param name="engine">The engine, or null.</param>
    /// <param name="isLater">Whether the stage begins in a later week, when what the boss adds to people's ability is over.</param>
    StationForecast[] ForecastsOf(StageSetup setup, GameEngine? engine, bool isLater = false) => [.. Enumerable.Range(0, StageSetup.Stations).Select(station =>
    {
        var quality = QualityAt(setup, station);
        var skill = quality < 0 ? 0 : SkillOf(setup, quality);
        var ability = setup.PeopleAt(station).Sum(person => isLater ? person.LastingAbility : person.ability);
        return new StationForecast(skill, ability, setup.Points[station], EngineFactorOf(quality, engine));
    })];

    double SkillOf(StageSetup setup, int quality) =>
        QualityOptions.All.Where(options => options.Quality == quality)
            .SelectMany(TechsOf).Where(tech => setup.Techs.Contains(tech.id)).Sum(tech => tech.qualityPara)
        + (Company.techParas[quality] * SkillPerLevel + BaseSkill);

    /// <summary>How much the engine raises a quality when the game is finished. The first entry of its list is its speed.</summary>
    static double EngineFactorOf(int quality, GameEngine? engine) =>
        quality > 0 && quality < engine?.qualityList.Length ? 1 + engine.qualityList[quality] * .01 : 1;

    static class GameCommonTxt
    {
        public const int PointsLeft = 50015;
        public const int EmptyStation = 50016;
    }
}
