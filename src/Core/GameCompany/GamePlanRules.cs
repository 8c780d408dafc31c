namespace LanternStreet.Core.GameCompany;

/// <summary>Planning a new game: what can be chosen, what it will cost, and the start of its development.</summary>
public sealed class GamePlanRules(DataManager life)
{
    const int MediumOfficeLevel = 2;
    const int LargeOfficeLevel = 3;

    /// <summary>From this year of the company on, the same platforms are on the market.</summary>
    const int LastPlatformYear = 10;

    const int LicenceFeeUnit = 1000;
    const int LeastPrice = 5;
    const int SpeedOfClip = 2;

    /// <summary>The least number of people with which a game can begin.</summary>
    const int SmallestTeam = 4;

    // What the player's first game is made with.
    static readonly int[] SimplePresets = [10001, 20001, 30001];

    static readonly GameProjectPre PlainPreset = new();
    static readonly GameProjectPre PlainSize = new() { timePara = 1, costPara = 1, pricePara = 1 };

    GameCompanyBase Company => life.PlayerData.gameCompanyBase;

    /// <summary>Whether the player has never planned a game. The first one is kept simple.</summary>
    public bool IsFirstGame => life.PlayerData.createCompanys <= 1 && Company.developedGameSteps < GameGuideStep.FirstStage;

    /// <summary>A new plan. With a contract, type, content and platform are already chosen.</summary>
    public GamePlan CreatePlan()
    {
        if (!life.GameContracts.IsRunning) return new GamePlan();
        var contract = Company.CurrentContract;
        var project = life.GameData.AllGameProjects.Find(contract.Id);
        return new GamePlan
        {
            IsContract = true,
            TypeId = project?.typeId ?? 0,
            ContentId = project?.contentId ?? 0,
            Platform = GetPlatformById(contract.platformId),
        };
    }

    public IEnumerable<GameProjectPre> PresetsOf(GamePresetKind kind) =>
        life.GameData.AllGameProjectPres.Where(row => row.type == (int)kind);

    /// <summary>The platforms that are on the market in this year of the company.</summary>
    public IEnumerable<GamingPlatform> Platforms
    {
        get
        {
            var year = Math.Min(Company.years, LastPlatformYear);
            return life.GameData.AllGamingPlatforms.Where(row => row.years == year);
        }
    }

    /// <summary>The types or the contents of games, learnt or not.</summary>
    public IEnumerable<GameCompanyTech> TechsOf(ResearchKind kind) => Company.techs.Where(tech => tech.kind == (int)kind);

    /// <summary>The row of a type with a content, or null.</summary>
    public GameProject? FindProject(int typeId, int contentId) =>
        life.GameData.AllGameProjects.FirstOrDefault(row => row.typeId == typeId && row.contentId == contentId);

    /// <summary>The type of this year's popular kind of game, if the company can make such games. Null otherwise.</summary>
    public int? FindPopularType() =>
        life.IndustryNews.PopularProject is { } popular && IsLearnt(popular.typeId) && IsLearnt(popular.contentId) ? popular.typeId : null;

    /// <summary>The learnt content that fits a type best, or null. Of equal ones, the popular one comes first.</summary>
    public GameCompanyTech? FindBestContent(int typeId) => TechsOf(ResearchKind.GameContent)
        .Where(tech => RefusalOfTech(tech) == null && FindProject(typeId, tech.TechId) != null)
        .MinBy(tech => (FindProject(typeId, tech.TechId)!.degree, FindProject(typeId, tech.TechId)!.id != Company.PopProjectId));

    bool IsLearnt(int techId) => Company.techs.Exists(tech => tech.TechId == techId && RefusalOfTech(tech) == null);

    /// <summary>The platform on the market whose players like a type most, or null.</summary>
    public GamingPlatform? FindBestPlatform(int typeId) => Platforms.FirstOrDefault(platform => platform.popularTypeId == typeId);

    public GamingPlatform? GetPlatformById(int id) => life.GameData.AllGamingPlatforms.Find(id);

    public string GetPlatformNameById(int id) => GetPlatformById(id)?.name ?? "";

    /// <summary>Whether the player's first game could be made with this.</summary>
    public static bool IsSimple(GameProjectPre row) => SimplePresets.Contains(row.id);

    /// <summary>The reason why a game's size cannot be chosen, or null.</summary>
    public Refusal? RefusalOfSize(GameProjectPre size)
    {
        if (size.nameId == GameSize.Medium.Id && Company.officeLevel < MediumOfficeLevel)
            return Refusal.OfStudio(GameCommonTxt.OfficeTooSmallForMedium);
        if (size.nameId == GameSize.Large.Id && Company.officeLevel < LargeOfficeLevel)
            return Refusal.OfStudio(GameCommonTxt.OfficeTooSmallForLarge);
        return null;
    }

    /// <summary>The reason why a type or a content cannot be chosen, or null.</summary>
    public Refusal? RefusalOfTech(GameCompanyTech tech) => tech.unlock == 0 ? Refusal.OfStudio(GameCommonTxt.NotLearnt) : null;

    /// <summary>The reason why an engine's licence cannot be bought, or null.</summary>
    public Refusal? RefusalOfEngine(GameEngine engine) =>
        engine.unlock || life.StudioAccount.CanPay(engine.cost) ? null : StudioAccountRules.NotEnoughFunds;

    /// <summary>Buys an engine's licence, which the company keeps.</summary>
    public void BuyEngine(GameEngine engine)
    {
        if (engine.unlock || RefusalOfEngine(engine) != null) return;
        engine.unlock = true;
        life.StudioAccount.Pay(engine.cost, month => ref month.devCost);
    }

    /// <summary>What the planned game will cost and bring, or null until type and content are chosen.</summary>
    public GamePlanForecast? Preview(GamePlan plan)
    {
        if (FindProject(plan.TypeId, plan.ContentId) is not { } project) return null;
        var dimensions = plan.Dimensions ?? PlainPreset;
        var style = plan.Style ?? PlainPreset;
        var size = plan.Size ?? PlainSize;
        var priceFactor = dimensions.pricePara + 1 + style.pricePara;
        var developmentCost = Truncate(size.costPara * ((dimensions.costPara + 1 + style.costPara) * project.cost));
        var licenceFee = plan.IsContract ? 0 : (plan.Platform?.licenceFee ?? 0) * LicenceFeeUnit;
        var dayValue = project.basicValue / (dimensions.timePara + 1 + style.timePara) / size.timePara;
        var team = Math.Max(life.DevelopmentStages.StaffAtWork.Count(), SmallestTeam);
        var progress = team * StudioDayRules.ProgressPerPerson(dayValue, plan.Engine) * (plan.IsFast ? SpeedOfClip : 1);

        // The rest of a day on which a stage ends does not count for the next one.
        var daysOfStage = (int)MathF.Ceiling((float)(StudioRules.Complete / progress));
        var (lowestPrice, highestPrice) = (PriceOf(project.saleRange[0]), PriceOf(project.saleRange[1]));
        var suitsPlatform = plan.Platform?.popularTypeId == project.typeId;
        return new GamePlanForecast
        {
            LowestPrice = lowestPrice,
            HighestPrice = highestPrice,
            DevelopmentCost = developmentCost,
            LicenceFee = licenceFee,
            NeededFunds = developmentCost + Math.Max(licenceFee, plan.Engine?.cost ?? 0),
            DayValue = dayValue,
            Days = StudioRules.LastStage * daysOfStage,
            KnownFit = life.Studio.FindDeveloped(project.id) == null ? 0 : project.degree,
            IsPopular = project.id == Company.PopProjectId,
            SuitsPlatform = suitsPlatform,
            PlatformIncome = suitsPlatform ? IncomeFromPlatform() : 0,
        };

        long IncomeFromPlatform()
        {
            var copies = GameReviewRules.BuyersFromPlatform(GameSize.Find(size.nameId)) * GameSalesRules.ExpectedCopiesInAll;
            return (long)(copies * (lowestPrice + highestPrice) / 2 * (100 - (plan.Engine?.commision ?? 0)) * .01);
        }

        int PriceOf(int price) => Truncate(size.pricePara * (priceFactor * price)) + LeastPrice;

        // Rounded first, because a whole number can come out of the factors as 211,199.99999999997.
        static int Truncate(double amount) => (int)Math.Round(amount, digits: 6);
    }

    /// <summary>
    /// The range of prices of plain games with a type or a content, learnt or not, and all that the company can combine it with. Null if
    /// there is nothing yet.
    /// </summary>
    public (int Lowest, int Highest)? PricesWith(int topicId)
    {
        var games = life.GameData.AllGameProjects
            .Where(row => row.typeId == topicId ? IsLearnt(row.contentId) : row.contentId == topicId && IsLearnt(row.typeId))
            .Select(row => Preview(new GamePlan { TypeId = row.typeId, ContentId = row.contentId })!).ToList();
        return games.Count == 0 ? null : (games.Min(game => game.LowestPrice), games.Max(game => game.HighestPrice));
    }

    /// <summary>The highest score that the people at work can reach with a plan, as far as the company knows how its topics fit.</summary>
    public int BestScoreOf(GamePlan plan)
    {
        var quality = life.DevelopmentStages.EstimateQuality(plan.Engine);
        var qualityPoints = ScoreSheet.QualityPointsFor(quality, GameSize.Find(plan.Size?.nameId ?? 0));
        return ScoreSheet.BestScoreWith(qualityPoints, GameReviewRules.BestFitOf(Preview(plan)?.KnownFit ?? 0));
    }

    /// <summary>Says what the plan still lacks; null if the game can begin.</summary>
    public Refusal? RefusalOfGame(GamePlan plan)
    {
        if (life.Studio.RefusalOfOtherWork() is { } busy) return busy;
        if (plan.Dimensions == null) return Refusal.OfStudio(GameCommonTxt.NoDimensions);
        if (plan.Style == null) return Refusal.OfStudio(GameCommonTxt.NoStyle);
        if (plan.Size == null) return Refusal.OfStudio(GameCommonTxt.NoSize);
        if (plan.Platform == null) return Refusal.OfStudio(GameCommonTxt.NoPlatform);
        if (plan.Engine is not { unlock: true }) return Refusal.OfStudio(GameCommonTxt.NoEngine);
        if (plan.TypeId == 0) return Refusal.OfStudio(GameCommonTxt.NoType);
        if (plan.ContentId == 0) return Refusal.OfStudio(GameCommonTxt.NoContent);
        if (Preview(plan) is not { } forecast) return Refusal.OfStudio(GameCommonTxt.NoSuchPair);
        if (!life.StudioAccount.CanPay(forecast.NeededFunds)) return StudioAccountRules.NotEnoughFunds;
        return NamingRules.RefusalOfTitle(plan.Name);
    }

    /// <summary>Pays for the planned game and begins it. Its price is drawn now.</summary>
    public void BeginGame(GamePlan plan)
    {
        if (RefusalOfGame(plan) != null || Preview(plan) is not { } forecast) return;
        var project = FindProject(plan.TypeId, plan.ContentId)!;
        Company.myGameProject = new MyGameProject
        {
            id = project.id,
            name = InputLimit.JoinWords(plan.Name),
            cost = forecast.TotalCost,
            price = life.Random.Next(forecast.LowestPrice, forecast.HighestPrice + 1),
            degree = project.degree,
            skillValue = project.skillValue,
            saleRange = [forecast.LowestPrice, forecast.HighestPrice],
            stagePoint = [.. project.stagePoint],
            isContract = plan.IsContract,
            platformId = plan.Platform!.id,
            dayValue = forecast.DayValue,
            name_size = plan.Size!.nameId,
            name_2d3d = plan.Dimensions!.nameId,
            name_style = plan.Style!.nameId,
            speedUp = plan.IsFast ? SpeedOfClip : 1,
            gameEngine = plan.Engine,
        };
        if (IsFirstGame) Company.developedGameSteps = GameGuideStep.FirstStage;
        else if (life.PlayerData.createCompanys > 1) Company.developedGameSteps = GameGuideStep.Skipped;
        life.StudioAccount.Pay(forecast.TotalCost, month => ref month.devCost);
        life.AutoSave();
    }

    static class GameCommonTxt
    {
        public const int NoEngine = 50018;
        public const int NoType = 50019;
        public const int NoContent = 50020;
        public const int NoPlatform = 50042;
        public const int NoSuchPair = 50045;
        public const int NoDimensions = 50047;
        public const int NoStyle = 50048;
        public const int NoSize = 50049;
        public const int OfficeTooSmallForMedium = 50057;
        public const int OfficeTooSmallForLarge = 50058;
        public const int NotLearnt = 50078;
    }
}
