namespace LanternStreet.Core.GameCompany;

/// <summary>The daily sales of the company's games, wherever the player is. A sale ends when hardly anybody buys the game.</summary>
public sealed class GameSalesRules(DataManager life)
{
    // All in percent.
    const int LastDayPercent = 5;

    /// <summary>What a game sells more each day while the boss promotes it, in percent.</summary>
    public const int BossCharmPercent = 5;

    /// <summary>The part of the company's fans that a bad game costs, in percent.</summary>
    public const int FansLostByBadGame = 5;

    /// <summary>The lowest score with which the end of a game's sale brings fans.</summary>
    public const int LowestScoreForFans = 5;

    const int RememberedGames = 15;

    /// <summary>What a game sells on an average day, compared with the day before. See <see cref="DrawTrend"/>.</summary>
    internal const double AverageTrend = .94;

    // The part of a good game's buyers who become fans, in percent, by the number of fans that the company already has.
    static readonly (int Fans, int Percent)[] NewFans =
        [(1_000_000, 1), (500_000, 2), (300_000, 5), (200_000, 6), (100_000, 8), (0, 10)];

    GameCompanyBase Company => life.PlayerData.gameCompanyBase;

    public static long GetTotalSales(OnSaleProject game) => game.salesList.Sum();

    /// <summary>Sums up the sale of a game, at its end or until now.</summary>
    public static SoldProject ResultOf(OnSaleProject game) => new()
    {
        name = game.name,
        devYear = game.devYear,
        score = game.score,
        isContract = game.isContract,
        projectId = game.projectId,
        platformId = game.platformId,
        price = game.price,
        name_size = game.name_size,
        name_2d3d = game.name_2d3d,
        name_style = game.name_style,
        totalSales = GetTotalSales(game),
        income = game.income,
    };

    /// <summary>What the company keeps of a copy's price, after the engine's owner and the publisher.</summary>
    public static long IncomeOf(OnSaleProject game, long copies)
    {
        var income = copies * game.price * (100 - game.engineCommision) / 100;
        return game.isContract ? income * game.commision / 100 : income;
    }

    /// <summary>The copies that a game is expected to sell in some days, for each copy on the first of them.</summary>
    public static double ExpectedCopiesIn(int days) => (1 - Math.Pow(AverageTrend, days)) / (1 - AverageTrend);

    /// <summary>The copies that a game is expected to sell in all, for each copy on its first day.</summary>
    public static double ExpectedCopiesInAll => (1 - LastDayPercent * .01) / (1 - AverageTrend);

    /// <summary>Takes the oldest result that was not shown yet, and lets fans come or go because of it.</summary>
    public SaleResult? TakeResult()
    {
        if (Company.soldProjects.Find(game => !game.isShow) is not { } sold) return null;
        sold.isShow = true;
        var fansBefore = Company.fans;
        life.Studio.RefreshFans2(FansChangeAfter(sold));
        return new SaleResult(sold, Company.fans - fansBefore);
    }

    /// <summary>Sells each game for one day.</summary>
    internal void RunDay()
    {
        // Backwards, because a game whose sale ends is removed.
        for (var index = Company.onSaleProjects.Count - 1; index >= 0; index--)
        {
            var game = Company.onSaleProjects[index];
            if (SellForOneDay(game)) continue;
            Company.onSaleProjects.RemoveAt(index);
            AddSoldProject(game);
        }
    }

    /// <summary>Sells a game, and returns whether it stays on sale.</summary>
    bool SellForOneDay(OnSaleProject game)
    {
        var advertPercent = life.GameAdverts.RunDay(game);
        if (game.soldDays > 0) game.daySales = game.daySales * DrawTrend() / 100;
        var advertSales = game.daySales * advertPercent / 100;
        if (game.soldDays > 0) game.ADSales = advertSales;
        var charmSales = 0L;
        if (game.AttrDays > 0)
        {
            game.AttrDays--;
            charmSales = game.daySales * BossCharmPercent / 100;
        }
        var copies = game.daySales + advertSales + charmSales;
        if (game.soldDays == 0) game.daySalesBase = copies;
        game.salesList.Add(game.daySales + advertSales);
        game.soldDays++;
        var income = IncomeOf(game, copies);
        game.income += income;
        life.StudioAccount.Earn(income, month => ref month.gameIncome);
        return copies > game.daySalesBase * LastDayPercent / 100;
    }

    /// <summary>Draws today's sales in percent of yesterday's. They fall on four days out of five.</summary>
    int DrawTrend() => life.Random.Next(5) == 0 ? life.Random.Next(105, 116) : life.Random.Next(85, 96);

    void AddSoldProject(OnSaleProject game)
    {
        if (Company.soldProjects.Count >= RememberedGames) Company.soldProjects.RemoveAt(0);
        Company.soldProjects.Add(ResultOf(game));
    }

    long FansChangeAfter(SoldProject game)
    {
        if (game.score < LowestScoreForFans) return -((long)Company.fans * FansLostByBadGame / 100);
        var percent = NewFans.First(step => Company.fans >= step.Fans).Percent;
        return game.totalSales * percent / 100;
    }
}
