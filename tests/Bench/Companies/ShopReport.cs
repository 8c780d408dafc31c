using System.Diagnostics;
using static LanternStreet.Tests.Bench.ReportTable;

namespace LanternStreet.Tests.Bench.Companies;

/// <summary>Runs online shops for ten years, and prints how they do beside what the game promises.</summary>
static class ShopReport
{
    const int ShopsPerOwner = 60;
    const int Years = 10;

    public static void Print()
    {
        var tables = GameData.Load(ContentFolder.PathOf("DataAssets"));
        var results = new[] { true, false }.Select(isActive => Simulate(isActive, tables)).ToArray();

        PrintHead("online shop", ["active", "no adverts or investors", "promised"]);
        PrintWeeks("weeks until all goods are offered", shop => shop.WeekOfAllGoods, "8 / –");
        PrintWeeks("weeks until the funds reach 100 million", shop => shop.WeekOfWealth, "38 / 150");
        PrintWeeks("weeks until the second office", shop => shop.WeekOfSecondOffice, "");
        PrintWeeks("weeks until the largest office", shop => shop.WeekOfLargestOffice, "");
        PrintWeeks("weeks until the cheapest postage", shop => shop.WeekOfCheapestPostage, "");
        PrintWeeks("weeks until the third investor", shop => shop.WeekOfThirdInvestor, "");
        Print("parcels a day after ten years", shop => shop.Parcels, "");
        Print("funds after one year", shop => shop.FundsAfterYear, "");
        Print("funds after ten years", shop => shop.Life.PlayerData.businessCompanyBase.funds, "");
        Print("fans after ten years", shop => shop.Life.PlayerData.businessCompanyBase.fans, "");
        Print("office after ten years", shop => shop.Life.PlayerData.businessCompanyBase.officeLevel, "");
        PrintRow("bust within ten years",
            [.. results.Select(shops => $"{100.0 * shops.Count(shop => !shop.Life.OnlineShop.IsOpen) / shops.Length:0} %"), "at most 5 %"]);

        var watch = Stopwatch.StartNew();
        new SimulatedShop(growsActively: true, tables, seed: 0).WorkYears(Years);
        PrintRow("seconds for ten years", [$"{watch.Elapsed.TotalSeconds:0.00}", "", "at most 1"]);

        void Print(string name, Func<SimulatedShop, long> measure, string promise) =>
            PrintRow(name, [.. results.Select(shops => $"{Median(shops.Select(measure)):N0}"), promise]);

        void PrintWeeks(string name, Func<SimulatedShop, int> measure, string promise) => PrintRow(name, [.. results.Select(shops =>
        {
            var week = Median(shops.Select(shop => measure(shop) is not 0 and var reached ? reached : long.MaxValue));
            return week == long.MaxValue ? "never" : $"{week}";
        }), promise]);
    }

    static SimulatedShop[] Simulate(bool isActive, GameData tables) =>
        [.. Enumerable.Range(1, ShopsPerOwner).AsParallel().AsOrdered().Select(seed => new SimulatedShop(isActive, tables, seed).WorkYears(Years))];

    static long Median(IEnumerable<long> numbers) => numbers.Order().ElementAt(ShopsPerOwner / 2);
}
