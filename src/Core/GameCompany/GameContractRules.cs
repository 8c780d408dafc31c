namespace LanternStreet.Core.GameCompany;

/// <summary>The games that publishers order. Three contracts are offered each month, and one can run at a time.</summary>
public sealed class GameContractRules(DataManager life)
{
    const int Offers = 3;
    const int BestFit = 1;
    const int MoneyUnit = 1000;

    static readonly (int Min, int Max) OtherFits = (2, 3);
    static readonly (int Min, int Max) Score = (3, 5);
    static readonly (int Min, int Max) SalesBonus = (10, 15);
    static readonly (int Min, int Max) Commission = (15, 20);
    static readonly (int Min, int Max) DownPayment = (50, 100);
    static readonly (int Min, int Max) Fine = (150, 200);

    GameCompanyBase Company => life.PlayerData.gameCompanyBase;

    /// <summary>Whether the company has accepted a contract, whose game may not be begun yet.</summary>
    public bool IsRunning => Company.CurrentContract.Id != 0;

    /// <summary>How much a game for a publisher earns, compared with the same game of the company's own.</summary>
    public static double IncomeFactorOf(GameCompanyContract offer) => offer.salesBonus * offer.commision / 100d;

    /// <summary>Draws new offers on the first day of a month, unless a contract is running.</summary>
    internal void RunDay()
    {
        if (life.IsNewDay(1, DataManager.DaysPerMonth) && !IsRunning) DrawOffers();
    }

    /// <summary>This month's offers. The first look at them draws them, if no month has begun since the founding.</summary>
    public IReadOnlyList<GameCompanyContract> GetOffers()
    {
        if (Company.gcContracts.Count == 0 && !IsRunning)
        {
            DrawOffers();
            life.AutoSave();
        }
        return Company.gcContracts;
    }

    /// <summary>The reason why a contract cannot be accepted, or null.</summary>
    public Refusal? RefusalOfContract(GameCompanyContract offer)
    {
        if (life.Studio.RefusalOfOtherWork() is { } busy) return busy;
        if (IsRunning) return Refusal.Of(Txt.HasContract);
        var canMake = life.GameData.AllGameProjects.Find(offer.Id) != null && FindMissingTopic(offer) == null;
        return canMake ? null : Refusal.OfStudio(GameCommonTxt.NotLearnt);
    }

    /// <summary>The kind of the topic that the company has to learn for a contract, or null if it knows both.</summary>
    public ResearchKind? FindMissingTopic(GameCompanyContract offer) => life.GameData.AllGameProjects.Find(offer.Id) switch
    {
        { } project when IsLocked(project.typeId) => ResearchKind.GameType,
        { } project when IsLocked(project.contentId) => ResearchKind.GameContent,
        _ => null,
    };

    /// <summary>Whether the company has still to learn a type or a content.</summary>
    public bool IsLocked(int techId) => Company.techs.Exists(tech => tech.TechId == techId && tech.unlock == 0);

    /// <summary>Accepts a contract, whose down payment is paid at once. The next game will be the ordered one.</summary>
    public void Accept(GameCompanyContract offer)
    {
        if (RefusalOfContract(offer) != null) return;
        Company.CurrentContract = offer;
        life.StudioAccount.Earn(offer.downpayment, month => ref month.gameIncome);
    }

    /// <summary>Cancels the running contract together with its game, and pays the fine.</summary>
    public void Cancel()
    {
        if (!IsRunning) return;
        var fine = Company.CurrentContract.fine;
        if (Company.myGameProject.isContract) Company.myGameProject = new MyGameProject();
        Company.CurrentContract = new GameCompanyContract();
        life.StudioAccount.Pay(fine, month => ref month.otherCost);
    }

    void DrawOffers()
    {
        var indexOfBestFit = life.Random.Next(Offers);
        Company.gcContracts = [.. Enumerable.Range(0, Offers).Select(i => DrawOffer(i == indexOfBestFit ? BestFit : Draw(OtherFits)))];
    }

    GameCompanyContract DrawOffer(int fit) => new()
    {
        Id = GetGameProjectId(fit),
        publisherId = GameCommonTxt.Publishers[life.Random.Next(GameCommonTxt.Publishers.Count)],
        platformId = GetRandomPlatform(),
        score = Draw(Score),
        salesBonus = Draw(SalesBonus),
        commision = Draw(Commission),
        downpayment = Draw(DownPayment) * MoneyUnit,
        fine = Draw(Fine) * MoneyUnit,
    };

    /// <summary>A random <see cref="GameProject"/> whose type and content fit this well, from 1 (best) to 3; 0 if there is none.</summary>
    public int GetGameProjectId(int fit) =>
        Draw([.. life.GameData.AllGameProjects.Where(project => project.degree == fit).Select(project => project.id)]);

    int GetRandomPlatform() => Draw([.. life.GameData.AllGamingPlatforms.Select(platform => platform.id)]);

    int Draw(int[] ids) => ids.Length == 0 ? 0 : ids[life.Random.Next(ids.Length)];

    int Draw((int Min, int Max) range) => life.Random.Next(range.Min, range.Max + 1);

    static class Txt
    {
        public const int HasContract = 769252;
    }

    static class GameCommonTxt
    {
        /// <summary>The names of the publishers.</summary>
        public static readonly TextRange Publishers = new(10001, 7);

        public const int NotLearnt = 50034;
    }
}
