namespace LanternStreet.Core.GameCompany;

/// <summary>The engines that the company's games can be made with, and the making of its own ones.</summary>
public sealed class EngineDesignRules(DataManager life)
{
    public const int Diamonds = 1;

    /// <summary>The points of the smallest engine.</summary>
    public const int MinPoints = 10;

    public const int MaxLevel = 9;

    const int OfficeLevelForEngines = 2;
    const int PointsPerLevel = 12;
    const int BasePoints = 18;
    const int ProgressPerLevel = 30;
    const int ProgressDiscount = 20;
    const int BaseGain = 7;

    internal static readonly Refusal OfficeTooSmall = Refusal.OfStudio(GameCommonTxt.OfficeTooSmall);

    GameCompanyBase Company => life.PlayerData.gameCompanyBase;

    IReadOnlyList<GameEngineTechs> KnownTechs => [.. Company.gameEngineTechs.Where(tech => tech.unlock == 1)];

    /// <summary>Whether the player's next engine is the first one ever, and needs some guidance.</summary>
    public bool IsFirstEngine => life.PlayerData.createCompanys <= 1 && Company.gameEngines.TrueForAll(engine => engine.commision > 0);

    /// <summary>The best engine that the company can use already, or null.</summary>
    public GameEngine? BestEngine => Company.gameEngines.Where(engine => engine.unlock).MaxBy(engine => engine.qualityList.Sum());

    /// <summary>The points that a new engine can have at the company's engine level.</summary>
    public int Points => Company.engineDevLv * PointsPerLevel + BasePoints;

    /// <summary>The progress at which the current engine level ends.</summary>
    public int NeededProgress => Company.engineDevLv * ProgressPerLevel - ProgressDiscount;

    /// <summary>The points of all techniques that the company knows.</summary>
    public int KnownPoints => KnownTechs.Sum(tech => tech.costPoints);

    /// <summary>The reason why the company cannot make engines, or null.</summary>
    public Refusal? RefusalOfDesign()
    {
        if (Company.officeLevel < OfficeLevelForEngines) return OfficeTooSmall;
        return KnownPoints < MinPoints ? Refusal.OfStudio(GameCommonTxt.TooFewTechs).With(KnownPoints) : null;
    }

    public EngineDesign NewDesign() => new(KnownTechs, Points);

    /// <summary>The reason why work on an engine cannot begin, or null.</summary>
    public Refusal? RefusalOfCreating(EngineDesign design)
    {
        if (life.Studio.RefusalOfOtherWork() is { } busy) return busy;
        if (design.PointsSpent < MinPoints) return Refusal.OfStudio(GameCommonTxt.TooFewPoints);
        if (!life.StudioAccount.CanPay(design.Cost)) return StudioAccountRules.NotEnoughFunds;
        return life.PlayerData.Diamonds < Diamonds ? Refusal.NoDiamonds : null;
    }

    /// <summary>Pays for an engine and makes it the company's work.</summary>
    public void Create(string name, string icon, EngineDesign design)
    {
        if (NamingRules.RefusalOfTitle(name) != null || RefusalOfCreating(design) != null) return;
        life.changeDiamonds(-Diamonds);
        Company.myEngineProject = new MyEngineProject
        {
            id = Company.gameEngines.Max(engine => engine.id) + 1,
            name = InputLimit.JoinWords(name),
            icon = icon,
            cost = design.Cost,
            days = design.PlannedDays,
            values = design.Values,
        };
        life.StudioAccount.Pay(design.Cost, month => ref month.devCost);
    }

    /// <summary>Adds the finished engine to the company's engines. Returns null while there is none.</summary>
    public EngineCompletion? Complete()
    {
        var project = Company.myEngineProject;
        if (project is not { id: > 0, degree: >= StudioRules.Complete, bugs: 0 }) return null;
        var engine = new GameEngine { id = project.id, name = project.name, icon = project.icon, unlock = true, qualityList = project.values };
        Company.gameEngines.Add(engine);
        Company.myEngineProject = new MyEngineProject();

        var (level, progress, needed) = (Company.engineDevLv, Company.engineDevLvProcess, NeededProgress);
        var gain = level < MaxLevel ? project.values.Sum() / EngineDesign.PartCount + BaseGain : 0;
        Company.engineDevLvProcess += gain;
        if (gain > 0 && Company.engineDevLvProcess >= needed)
        {
            Company.engineDevLvProcess = 0;
            Company.engineDevLv++;
        }
        if (gain > 0) life.DoneMyTaskFollow_Once(TaskId.Guided.ReachEngineLevel, Company.engineDevLv, 0);
        return new EngineCompletion(engine, level, progress, gain, needed, Company.engineDevLv);
    }

    /// <summary>Adds the two engines of other makers to a new company.</summary>
    internal void AddBuiltInEngines()
    {
        if (Company.gameEngines.Count > 0) return;
        Company.gameEngines =
        [
            new GameEngine { id = 1, name = "Orvel", icon = "ge_1", qualityList = [10, 20, 20, 10, 10], commision = 15, cost = 20_000 },
            new GameEngine { id = 2, name = "KX", icon = "ge_2", qualityList = [10, 10, 10, 10, 10], commision = 10, cost = 80_000 },
        ];
    }

    static class GameCommonTxt
    {
        public const int TooFewPoints = 50028;
        public const int TooFewTechs = 50050;
        public const int OfficeTooSmall = 50054;
    }
}
