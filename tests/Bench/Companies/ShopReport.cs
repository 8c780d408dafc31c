using static LanternStreet.Tests.Bench.ReportTable;

namespace LanternStreet.Tests.Bench.Companies;

/// <summary>Runs online shops for ten years, and prints how they do beside what the game promises.</summary>
static class ShopReport
{
    const int ShopsPerOwner = 60;
    const int Years = 10;

    static readonly int[] WeeksOfGrowth = [1, 2, 3, 4, 6, 8, 10, 12, 14, 16, 24, 32];

    public static void Print()
    {
        var tables = GameData.Load(ContentFolder.PathOf("DataAssets"));
        var seconds = CompaniesReport.SecondsOf(() => new SimulatedShop(ShopOwner.Skilled, tables, seed: 0).WorkYears(Years));
        var results = ShopOwner.All.Select(owner => Simulate(owner, tables)).ToArray();

        PrintHead("online shop", [.. ShopOwner.All.Select(owner => owner.Name), "promised"]);
        Print("earned in the first year, without investors", shop => shop.EarnedInFirstYear, "average: above 0");
        Print("funds after one year", shop => shop.FundsAfterYear, "repeating: less than a third of average");
        Print("weeks of year one in a row without a new good, office or investor", shop => shop.LongestWaitInFirstYear, "average: at most 1");
        foreach (var week in WeeksOfGrowth)
        {
            Print($"best day of orders after {week} weeks", shop => shop.Growth.ElementAtOrDefault(week - 1).BestDay, "");
            Print($"funds after {week} weeks", shop => shop.Growth.ElementAtOrDefault(week - 1).Funds, "");
        }
        foreach (var orders in tables.AllBusinessSupplys.Select(supply => supply.dailyOrders).Distinct().Order().Skip(1))
            PrintWeeks($"weeks until the goods for {orders:N0} orders a day", shop => shop.WeeksOfNewGoods.GetValueOrDefault(orders), "");
        PrintWeeks("weeks until all goods are offered", shop => shop.WeekOfAllGoods, "");
        PrintWeeks("weeks until the funds reach 100 million", shop => shop.WeekOfWealth, "");
        PrintWeeks("weeks until the second office", shop => shop.WeekOfSecondOffice, "");
        PrintWeeks("weeks until the largest office", shop => shop.WeekOfLargestOffice, "");
        PrintWeeks("weeks until the cheapest postage", shop => shop.WeekOfCheapestPostage, "");
        PrintWeeks("weeks until the second investor", shop => shop.WeekOfSecondInvestor, "");
        PrintWeeks("weeks until the third investor", shop => shop.WeekOfThirdInvestor, "");
        Print("parcels a day after ten years", shop => shop.Parcels, "");
        Print("funds after ten years", shop => shop.Life.PlayerData.businessCompanyBase.funds, "");
        Print("fans after ten years", shop => shop.Life.PlayerData.businessCompanyBase.fans, "");
        Print("office after ten years", shop => shop.Life.PlayerData.businessCompanyBase.officeLevel, "");
        PrintRow("bust within ten years",
            [.. results.Select(shops => $"{100.0 * shops.Count(shop => !shop.Life.OnlineShop.IsOpen) / shops.Length:0} %"), "at most 5 %"]);

        PrintRow("seconds for ten years", [$"{seconds:0.00}", "", "", "", "", "at most 1"]);

        void Print(string name, Func<SimulatedShop, long> measure, string promise) =>
            PrintRow(name, [.. results.Select(shops => $"{Median(shops.Select(measure)):N0}"), promise]);

        void PrintWeeks(string name, Func<SimulatedShop, int> measure, string promise) => PrintRow(name, [.. results.Select(shops =>
        {
            var week = Median(shops.Select(shop => measure(shop) is not 0 and var reached ? reached : long.MaxValue));
            return week == long.MaxValue ? "never" : $"{week}";
        }), promise]);
    }

    static SimulatedShop[] Simulate(ShopOwner owner, GameData tables) =>
        [.. Enumerable.Range(1, ShopsPerOwner).AsParallel().AsOrdered().Select(seed => new SimulatedShop(owner, tables, seed).WorkYears(Years))];

    static long Median(IEnumerable<long> numbers) => numbers.Order().ElementAt(ShopsPerOwner / 2);
}
