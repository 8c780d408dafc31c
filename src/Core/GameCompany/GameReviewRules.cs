namespace LanternStreet.Core.GameCompany;

/// <summary>The review of a finished game, and its release. The reviews are drawn once and saved with the game.</summary>
public sealed class GameReviewRules(DataManager life)
{
    public const int Reviewers = 5;
    public const int HighestScore = 10;

    /// <summary>From this score, a game counts as a good one.</summary>
    public const int GoodScore = 8;

    /// <summary>The points that a sponsor's clip adds to every score.</summary>
    public const int ClipBonus = 2;

    public const int DaysUntilReview = 3;

    /// <summary>The part of the company's fans that a game too many of its kind costs, in percent.</summary>
    public const int FansLostBySameGame = 15;

    const int HighestScoreForClip = 6;

    // The first reviewers give the deserved score. The others may differ by 1.
    const int ReviewersWhoAgree = 2;

    // The first day's sales: a base of copies, times a factor in tenths.
    const int LeastBuyers = 1500;
    const int BuyersPercent = 9;
    const double BuyingFans = .2;
    const int PopularKindBonus = 3;
    const int PlatformBonus = 2;

    const int FairScore = 7;
    const int HighestScoreWithBugs = 2;

    /// <summary>The parameter of <see cref="TaskId.Guided.ReachGameMilestone"/>.</summary>
    internal enum GameMilestone
    {
        Reviewed = 1,
        PerfectFit = 2,
        GoodScore = 3,
        HighestScore = 4,
        AllLanguages = 5,
        Medium3D = 6,
        KnittedMedium = 7,
        OldFilmLarge = 8,
    }

    GameCompanyBase Company => life.PlayerData.gameCompanyBase;
    MyGameProject Game => Company.myGameProject;

    /// <summary>The review of the current game, or null before <see cref="Publish"/>.</summary>
    public GameReview? Review => Game.review;

    /// <summary>The average of the reviewers' scores, rounded down.</summary>
    public int Score => Review is { } review ? review.scores.Sum() / Reviewers + review.bonus : 0;

    /// <summary>The average of the reviewers' scores, before <see cref="Score"/> rounds it down and adds the clip's bonus.</summary>
    public double AverageScore => Review is { } review ? review.scores.Average() : 0;

    public bool CanAddClipBonus => Review is { bonus: 0 } && Score <= HighestScoreForClip;

    /// <summary>Whether the company has made so many games of this kind that its fans are tired of them.</summary>
    public bool IsRepetitive => life.FanTaste.IsTiredOf(Game.id);

    /// <summary>Whether the game belongs to the kind that is popular this year.</summary>
    public bool IsPopularKind => Game.id == Company.PopProjectId;

    /// <summary>Whether the game's type is the favourite of its platform's players.</summary>
    public bool FitsPlatform =>
        life.GameData.AllGamingPlatforms.Find(Game.platformId) is { } platform
        && life.GameData.AllGameProjects.Find(Game.id) is { } project
        && platform.popularTypeId == project.typeId;

    /// <summary>Why the game has its score. Only a reviewed game has one.</summary>
    public ScoreSheet CreateScoreSheet()
    {
        var quality = Game.quality.Sum();
        var size = GameSize.Find(Game.name_size);
        var stages = Game.step_job.Zip(Game.step_unlock, (people, focus) => new StageScore(people, focus > 0));
        var points = ScoreSheet.QualityPointsFor(quality, size);
        return new ScoreSheet(Review?.fit ?? 0, [.. stages], (long)Math.Round(quality), size, points, Game.bugs);
    }

    /// <summary>
    /// Has the game reviewed, which takes three days. A contract that asked for a better game costs its fine then. Without a
    /// <see cref="Review"/>, the company has closed in the meantime.
    /// </summary>
    public void Publish()
    {
        if (life.Studio.Work != StudioWork.Game || !Game.hasLanguages || Review != null) return;
        life.SaveAfter(() =>
        {
            life.Studio.PassDays(DaysUntilReview);
            if (life.Studio.IsOpen) ReviewGame();
        });
    }

    /// <summary>Raises every score after a sponsor's clip, and lets the comments follow. A fine stays paid.</summary>
    public void AddClipBonus()
    {
        if (!CanAddClipBonus || Review is not { } review) return;
        review.bonus = ClipBonus;
        for (var i = 0; i < review.comments.Length; i++)
        {
            var raised = review.scores[i] + ClipBonus;
            if (CommentsFor(raised) != CommentsFor(review.scores[i])) review.comments[i] = DrawComment(raised);
        }
    }

    /// <summary>The copies that the game will sell on its first day.</summary>
    public long FirstDaySales
    {
        get
        {
            var interest = (long)(Game.quality.Sum() * GameSize.Find(Game.name_size).SalesFactor + InterestOfFans(Game.lanBuff));
            return CopiesFor(interest * BuyersPercent / 100 + LeastBuyers, Score);
        }
    }

    /// <summary>The first buyers whom a platform adds to a fair game, if its players like the type most. Fans are not counted.</summary>
    public static double BuyersFromPlatform(GameSize size) =>
        (LeastBuyers + size.GoodQuality * size.SalesFactor * BuyersPercent / 100) * PlatformBonus / 10;

    /// <summary>What the company will earn on the first day.</summary>
    public long FirstDayIncome => GameSalesRules.IncomeOf(CreateOnSaleProject(), FirstDaySales);

    /// <summary>What the company is expected to earn until the game leaves the shops, without adverts.</summary>
    public long ExpectedIncome => (long)(FirstDayIncome * GameSalesRules.ExpectedCopiesInAll);

    /// <summary>The score with which a forecast counts before the review.</summary>
    public int ForecastScore => Game.bugs > 0 ? HighestScoreWithBugs : FairScore;

    /// <summary>The part of <see cref="ExpectedIncome"/> that the company's fans would bring with the <see cref="ForecastScore"/>.</summary>
    /// <param name="languages">The part of the fans who can read the game.</param>
    public long ExpectedIncomeFromFans(float languages)
    {
        var copies = CopiesFor((long)(InterestOfFans(languages) * BuyersPercent / 100), ForecastScore);
        return (long)(GameSalesRules.IncomeOf(CreateOnSaleProject(), copies) * GameSalesRules.ExpectedCopiesInAll);
    }

    /// <summary>Puts the reviewed game on sale. The company can then begin something new.</summary>
    public GameRelease? Sell()
    {
        if (Review == null) return null;
        CompleteScoreTasks();
        if (Game.allLan) Report(GameMilestone.AllLanguages);
        var game = CreateOnSaleProject();
        Company.onSaleProjects.Add(game);
        var lostFans = IsRepetitive && !Game.isContract ? -life.Studio.RefreshFansByPer(-FansLostBySameGame) : 0;
        return new GameRelease(game, lostFans, EndProject());
    }

    /// <summary>Gives up the reviewed game. The company still learns from it.</summary>
    public GameRelease? GiveUp()
    {
        if (Review == null) return null;
        var lostFans = IsRepetitive ? -life.Studio.RefreshFansByPer(-FansLostBySameGame) : 0;
        return new GameRelease(Game: null, lostFans, EndProject());
    }

    void ReviewGame()
    {
        AddEngineQuality();
        Game.review = new GameReview { fit = DrawFit() };
        var score = CreateScoreSheet().Score;
        if (Game.bugs > 0) score = life.Random.Next(1, HighestScoreWithBugs + 1);
        Game.review.scores = [.. Enumerable.Range(0, Reviewers).Select(reviewer => DrawScore(reviewer, score))];
        Game.review.comments = [.. Game.review.scores.Select(DrawComment)];
        ReportTasks();
        if (Game.isContract && Score < Company.CurrentContract.score) PayFine(Game.review);
    }

    /// <summary>The copies that these buyers take on the first day.</summary>
    long CopiesFor(long buyers, int score)
    {
        var factor = FactorOf(score) + (IsPopularKind ? PopularKindBonus : 0) + (FitsPlatform ? PlatformBonus : 0);
        var copies = buyers * factor / 10;
        if (Game.isContract) return copies * Company.CurrentContract.salesBonus;
        return IsRepetitive ? copies / 2 : copies;
    }

    double InterestOfFans(float languages) => Company.fans * BuyingFans * languages;

    // In tenths.
    static int FactorOf(int score) => score switch
    {
        >= 10 => 60,
        9 => 30,
        8 => 15,
        7 => 10,
        6 => 8,
        _ => 5,
    };

    /// <summary>Raises the four qualities that the game's engine helps with.</summary>
    void AddEngineQuality()
    {
        if (Game.gameEngine is not { } engine) return;
        for (var index = 1; index < engine.qualityList.Length; index++)
            Game.quality[index] *= engine.qualityList[index] * .01 + 1;
    }

    int DrawFit() => Game.degree switch
    {
        1 => ScoreSheet.MaxFit,
        2 => 2 * life.Random.Next(6, BestFitOf(2) / 2 + 1),
        3 => 2 * life.Random.Next(1, BestFitOf(3) / 2 + 1),
        _ => 0,
    };

    /// <summary>The most points that a degree of fit can bring. An unknown one may be the best.</summary>
    internal static int BestFitOf(int degree) => degree switch
    {
        2 => 18,
        3 => 6,
        _ => ScoreSheet.MaxFit,
    };

    int DrawScore(int reviewer, int score) => reviewer < ReviewersWhoAgree
        ? score
        : life.Random.Next(Math.Max(score - 1, 0), Math.Min(score + 1, HighestScore) + 1);

    /// <summary>Draws a comment for a score. They take turns, so that none comes back in the next games.</summary>
    int DrawComment(int score) => life.Random.DrawInTurn(CommentsFor(score).Ids, life.PlayerData.heardLines);

    static TextRange CommentsFor(int score) => score switch
    {
        <= 3 => GameCommonTxt.BadReviews,
        <= 7 => GameCommonTxt.FairReviews,
        _ => GameCommonTxt.GoodReviews,
    };

    void PayFine(GameReview review)
    {
        review.fine = Company.CurrentContract.fine;
        life.StudioAccount.Pay(review.fine, month => ref month.otherCost);
    }

    OnSaleProject CreateOnSaleProject() => new()
    {
        name = Game.name,
        SN = Company.developedGameNums + 1,
        devYear = life.PlayerData.year,
        isContract = Game.isContract,
        commision = Company.CurrentContract.commision,
        score = Score,
        platformId = Game.platformId,
        projectId = Game.id,
        name_size = Game.name_size,
        name_2d3d = Game.name_2d3d,
        name_style = Game.name_style,
        engineCommision = Game.gameEngine?.commision ?? 0,
        price = Game.price,
        daySales = FirstDaySales,
    };

    IReadOnlyList<QualityGain> EndProject()
    {
        if (Score >= GoodScore) Company.noGoodGameMonths = 0;
        Company.noGameMonths = 0;
        Company.developedGameNums++;
        life.FanTaste.Remember(Game.id);
        RecordFocus();
        var qualities = life.Quality.Learn(Game.quality);
        Company.CurrentContract = new GameCompanyContract();
        Company.myGameProject = new MyGameProject();
        life.CompanyEventQueue.CheckWaitingBaseEvents(CompanyEventTrigger.FinishedGame, Company.developedGameNums);
        return qualities;
    }

    /// <summary>Remembers the kind of game, and what turned out to matter most in its stages.</summary>
    void RecordFocus()
    {
        var known = Company.developedGames.Find(game => game.gameId == Game.id);
        if (known == null) Company.developedGames.Add(known = new DevelopedGame { gameId = Game.id });
        for (var stage = 0; stage < StudioRules.LastStage; stage++)
        {
            if (Game.step_unlock[stage] > 0) known.step_unlock[stage] = Game.step_unlock[stage];
        }
    }

    void CompleteScoreTasks()
    {
        foreach (var task in life.PlayerData.myCompanyTasks.Where(task => task.status == CompanyTaskStatus.Open))
        {
            var row = life.CompanyTasks.RowOf(task);
            if (row.Goal == CompanyGoal.Score && Score >= row.conditionPara) task.status = CompanyTaskStatus.GoalMet;
        }
    }

    void ReportTasks()
    {
        var size = GameSize.Find(Game.name_size);
        if (size == GameSize.Medium && Game.name_2d3d == GameCommonTxt.In3D) Report(GameMilestone.Medium3D);
        if (size == GameSize.Medium && Game.name_style == GraphicStyle.Knitted) Report(GameMilestone.KnittedMedium);
        if (size == GameSize.Large && Game.name_style == GraphicStyle.OldFilm) Report(GameMilestone.OldFilmLarge);
        Report(GameMilestone.Reviewed);
        if (Game.degree == 1) Report(GameMilestone.PerfectFit);
        if (Score >= GoodScore) Report(GameMilestone.GoodScore);
        if (Score >= HighestScore) Report(GameMilestone.HighestScore);
    }

    void Report(GameMilestone milestone) => life.DoneMyTaskFollow_Once(TaskId.Guided.ReachGameMilestone, (int)milestone, 0);

    static class GameCommonTxt
    {
        public const int In3D = 43109;
        public static readonly TextRange BadReviews = new(40001, 16);
        public static readonly TextRange FairReviews = new(41001, 16);
        public static readonly TextRange GoodReviews = new(42001, 16);
    }
}
