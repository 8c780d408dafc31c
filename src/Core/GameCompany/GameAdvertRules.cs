namespace LanternStreet.Core.GameCompany;

/// <summary>Adverts for the games on sale. Only those of the kind that the news favours add to the sales.</summary>
public sealed class GameAdvertRules(DataManager life)
{
    public const int MaxDays = 14;
    public const int Diamonds = 1;

    GameCompanyBase Company => life.PlayerData.gameCompanyBase;

    public string NameOf(GameCompanyAD advert) => life.GameData.Pick(advert.name, advert.name_cht, advert.name_eng);

    /// <summary>Whether adverts of this kind sell better at the moment. The others add nothing.</summary>
    public bool IsFavoured(int kind) => kind == Company.gcCurrentAD.bonus;

    /// <summary>
    /// The coming days on which the same kind of advert is sure to sell best, if the player comes back next Monday at the earliest.
    /// Then another kind may come into fashion, also for adverts that are running.
    /// </summary>
    public int CertainDays => Math.Max(Company.gcCurrentAD.days, DaysUntilMonday);

    /// <summary>Whether the next visit can already bring another kind into fashion. Only a visit does.</summary>
    public bool ChangesWithNextVisit => Company.gcCurrentAD.days < DaysUntilMonday;

    int DaysUntilMonday => DataManager.DaysPerWeek + 1 - life.PlayerData.week;

    public static long CostOf(IEnumerable<GameCompanyAD> adverts, int days) => adverts.Sum(advert => (long)advert.cost) * days;

    /// <summary>What adverts add to the sales, in percent.</summary>
    public int SalesPercentOf(IEnumerable<GameCompanyAD> adverts) =>
        adverts.Where(advert => IsFavoured(advert.type)).Sum(advert => advert.salesPer);

    /// <summary>What an advert is expected to earn with a game. Only the <see cref="CertainDays"/> count.</summary>
    public long ExpectedIncomeOf(OnSaleProject game, GameCompanyAD advert, int days)
    {
        var copies = game.daySales * SalesPercentOf([advert]) / 100 * GameSalesRules.ExpectedCopiesIn(Math.Min(days, CertainDays));
        if (game.soldDays > 0) copies *= GameSalesRules.AverageTrend;
        return GameSalesRules.IncomeOf(game, (long)Math.Round(copies));
    }

    /// <summary>The reason why these adverts cannot be placed, or null.</summary>
    public Refusal? RefusalOf(IReadOnlyCollection<GameCompanyAD> adverts, int days)
    {
        if (adverts.Count == 0) return Refusal.OfStudio(GameCommonTxt.NoneChosen);
        return life.StudioAccount.CanPay(CostOf(adverts, days)) ? null : StudioAccountRules.NotEnoughFunds;
    }

    /// <summary>Pays for adverts, and lets them run for a game. Returns false if nothing has happened.</summary>
    public bool Place(OnSaleProject game, IReadOnlyCollection<GameCompanyAD> adverts, int days)
    {
        if (game.ADDays > 0 || days is < 1 or > MaxDays || RefusalOf(adverts, days) != null) return false;
        if (life.PlayerData.Diamonds < Diamonds) return false;
        life.changeDiamonds(-Diamonds);
        game.ADIds = [.. adverts.Select(advert => advert.id)];
        game.ADDays = days;
        life.StudioAccount.Pay(CostOf(adverts, days), month => ref month.adCost);
        life.DoneMyTaskFollow_Once(TaskId.Guided.PlaceAdvert, 0, 0);
        return true;
    }

    /// <summary>The adverts that run for a game.</summary>
    public IReadOnlyList<GameCompanyAD> AdvertsOf(OnSaleProject game) =>
        [.. game.ADIds.Select(id => life.GameData.AllGCAD.Find(id)).OfType<GameCompanyAD>()];

    /// <summary>Lets a game's adverts run for a day. Returns what they add to its sales, in percent.</summary>
    internal int RunDay(OnSaleProject game)
    {
        if (game.ADDays < 1) return 0;
        var percent = SalesPercentOf(AdvertsOf(game));
        game.ADDays--;
        if (game.ADDays == 0) game.ADIds = [];
        return percent;
    }

    static class GameCommonTxt
    {
        public const int NoneChosen = 50072;
    }
}
