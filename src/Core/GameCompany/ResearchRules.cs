namespace LanternStreet.Core.GameCompany;

/// <summary>What the game company can learn: kinds of game, their contents, qualities, and techniques for engines.</summary>
public sealed class ResearchRules(DataManager life)
{
    public const int Diamonds = 1;

    const int Learnt = 1;

    /// <summary>The office level for research into qualities and engines.</summary>
    const int OfficeLevelForDetails = 2;

    // The team can keep so many game types and contents in mind for each 100 points of ability.
    const int TopicsPerAbility = 3;
    const int AbilityUnit = 100;

    GameCompanyBase Company => life.PlayerData.gameCompanyBase;

    /// <summary>The number of game types and contents that the company knows.</summary>
    int KnownTopics => Company.techs.Count(tech => tech is { unlock: Learnt, kind: (int)ResearchKind.GameType or (int)ResearchKind.GameContent });

    /// <summary>The ability that the team lacks for another game type or content, or 0.</summary>
    public int Needpoints()
    {
        var ability = life.Studio.GetAllStaffAbility();
        if (KnownTopics < Math.Round(ability * TopicsPerAbility / (double)AbilityUnit)) return 0;
        return Math.Max((int)Math.Round((KnownTopics + 1) * AbilityUnit / (double)TopicsPerAbility - ability), 1);
    }

    /// <summary>What can still be learnt and would be of use, in the order of the tables.</summary>
    public IEnumerable<ResearchTopic> TopicsOf(ResearchKind kind) => kind == ResearchKind.EngineTech
        ? Company.gameEngineTechs.Where(tech => tech.unlock != Learnt).Select(TopicOf)
        : Company.techs.Where(tech => tech.unlock != Learnt && tech.kind == (int)kind).Select(TopicOf).OfType<ResearchTopic>()
            .Where(topic => kind != ResearchKind.Quality || topic.Value > 0);

    /// <summary>How much of a topic is learnt, in percent. Null unless it is the company's present work.</summary>
    public int? ProgressOf(ResearchTopic topic) =>
        Company.gcInDev is var research && research.id == topic.Id && research.kind == (int)topic.Kind ? research.degree : null;

    /// <summary>The names of what is already learnt.</summary>
    public IEnumerable<string> LearntNames(ResearchKind kind) => kind == ResearchKind.EngineTech
        ? Company.gameEngineTechs.Where(tech => tech.unlock == Learnt).Select(tech => life.GetGameCommonById(tech.nameId))
        : Company.techs.Where(tech => tech.unlock == Learnt && tech.kind == (int)kind).Select(tech => NameOf(tech.TechId));

    /// <summary>The reason why no research can begin now, or null. It may begin on any day, unlike a game or an engine.</summary>
    public Refusal? RefusalOfResearch() => life.Studio.RefusalOfOtherWork() ?? life.Studio.RefusalOfStaff();

    /// <summary>The reason why a whole kind is closed, or null.</summary>
    public Refusal? RefusalOfKind(ResearchKind kind) =>
        kind is ResearchKind.Quality or ResearchKind.EngineTech && Company.officeLevel < OfficeLevelForDetails
            ? EngineDesignRules.OfficeTooSmall
            : null;

    /// <summary>The reason why a topic cannot be researched, or null.</summary>
    public Refusal? RefusalOf(ResearchTopic topic)
    {
        if (RefusalOfResearch() is { } refusal) return refusal;
        if (RefusalOfKind(topic.Kind) is { } closed) return closed;
        if (Company.engineDevLv < topic.EngineLevel) return Refusal.Of(Txt.EngineLevelTooLow).With(topic.EngineLevel);
        if (topic.Kind is ResearchKind.GameType or ResearchKind.GameContent && Needpoints() is > 0 and var missing)
            return Refusal.Of(Txt.AbilityTooLow).With(missing);
        if (!life.StudioAccount.CanPay(topic.Cost)) return StudioAccountRules.NotEnoughFunds;
        return life.PlayerData.Diamonds < Diamonds ? Refusal.NoDiamonds : null;
    }

    /// <summary>Pays for a topic and makes it the company's work.</summary>
    public void startLogic(ResearchTopic topic)
    {
        if (RefusalOf(topic) != null || !TopicsOf(topic.Kind).Contains(topic)) return;
        life.changeDiamonds(-Diamonds);
        Company.gcInDev = new GameCompanyInDev
        {
            id = topic.Id,
            name = topic.Name,
            kind = (int)topic.Kind,
            days = topic.PlannedDays,
        };
        life.StudioAccount.Pay(topic.Cost, month => ref month.devCost);
    }

    /// <summary>Reads the techniques from the tables, as in a new company or after an update. What was learnt stays learnt.</summary>
    internal void UpdateTechs()
    {
        Company.techs =
        [
            .. life.GameData.AllGCTechTrees.Select(row => new GameCompanyTech
            {
                TechId = row.id,
                kind = row.kind,
                qualityType = row.qualityType,
                qualityPara = row.qualityPara,
                unlock = Company.techs.Find(tech => tech.TechId == row.id)?.unlock ?? row.unlock,
            }),
        ];
        Company.gameEngineTechs =
        [
            .. life.GameData.AllGameEngineTechs.Select(row => new GameEngineTechs
            {
                TechId = row.id,
                unlock = Company.gameEngineTechs.Find(tech => tech.TechId == row.id)?.unlock ?? (row.unLockLv < 1 ? Learnt : 0),
                unLockLv = row.unLockLv,
                devCost = row.devCost,
                devDays = row.devDays,
                type = row.type,
                nameId = row.nameId,
                costPoints = row.costPoints,
            }),
        ];
        if (NameOf(Company.gcInDev) is not "" and var name) Company.gcInDev.name = name;
    }

    /// <summary>Ends the current research. Returns the name of what was learnt.</summary>
    internal string Finish()
    {
        var research = Company.gcInDev;
        if (research.kind == (int)ResearchKind.EngineTech)
        {
            if (Company.gameEngineTechs.Find(tech => tech.TechId == research.id) is { } engineTech) engineTech.unlock = Learnt;
        }
        else if (Company.techs.Find(tech => tech.TechId == research.id) is { } tech)
        {
            tech.unlock = Learnt;
        }
        Company.gcInDev = new GameCompanyInDev();
        return research.name;
    }

    string NameOf(GameCompanyInDev research) => research.kind == (int)ResearchKind.EngineTech
        ? life.GetGameCommonById(life.GameData.AllGameEngineTechs.Find(research.id)?.nameId ?? 0)
        : NameOf(research.id);

    string NameOf(int techId) =>
        life.GameData.AllGCTechTrees.Find(techId) is { } row ? life.GameData.Pick(row.name, row.name_cht, row.name_eng) : "";

    ResearchTopic? TopicOf(GameCompanyTech tech) => life.GameData.AllGCTechTrees.Find(tech.TechId) is { } row
        ? new ResearchTopic(
            row.id, (ResearchKind)row.kind, row.qualityType, NameOf(row.id), row.cost, StudioRules.WorkingDaysOf(row.costDay))
        {
            Value = row.qualityPara - ReplacedValueOf(row),
            PlannedDays = row.costDay,
        }
        : null;

    /// <summary>The value of the learnt technique that another one would replace, if a game uses only one of its type. Otherwise 0.</summary>
    double ReplacedValueOf(GameCompanyTechTree row) => QualityOptions.All
        .Where(options => options.IsSingle && options.QualityType == row.qualityType)
        .SelectMany(life.DevelopmentStages.TechsOf).Where(life.DevelopmentStages.IsLearnt)
        .Select(tech => tech.qualityPara).DefaultIfEmpty().Max();

    ResearchTopic TopicOf(GameEngineTechs tech) => new(
        tech.TechId,
        ResearchKind.EngineTech,
        tech.type,
        life.GetGameCommonById(tech.nameId),
        tech.devCost,
        StudioRules.WorkingDaysOf(tech.devDays))
    {
        EngineLevel = tech.unLockLv,
        Value = tech.costPoints,
        PlannedDays = tech.devDays,
    };

    static class Txt
    {
        public const int EngineLevelTooLow = 766103;
        public const int AbilityTooLow = 766104;
    }
}
