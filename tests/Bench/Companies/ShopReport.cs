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
        var seconds = CompaniesReport.SecondsOf(() => new SimulatedShop(growsActively: true, tables, seed: 0).WorkYears(Years));
        (bool GrowsActively, bool Adapts)[] owners = [(true, true), (true, false), (false, true), (false, false)];
        var results = owners.Select(owner => Simulate(owner.GrowsActively, owner.Adapts, tables)).ToArray();

        PrintHead("online shop", ["active", "active, repeats its first week", "no adverts or investors", "and repeats its first week", "promised"]);
        Print("part of the shelf that a month of year one changes, %", shop => shop.MonthlyChangeOfShelf, "50 / 0");
        Print("goods worth selling at some time in three years", shop => shop.GoodsEverOnSale, $"{tables.AllBusinessSupplys.Count}");
        Print("earned in the first year, without investors", shop => shop.EarnedInFirstYear, "");
        foreach (var orders in tables.AllBusinessSupplys.Select(supply => supply.dailyOrders).Distinct().Order().Skip(1))
            PrintWeeks($"weeks until the goods for {orders:N0} orders a day", shop => shop.WeeksOfNewGoods.GetValueOrDefault(orders), "");
        PrintWeeks("weeks until all goods are offered", shop => shop.WeekOfAllGoods, "16 / –");
        PrintWeeks("weeks until the funds reach 100 million", shop => shop.WeekOfWealth, "38 / – / 150");
        PrintWeeks("weeks until the second office", shop => shop.WeekOfSecondOffice, "");
        PrintWeeks("weeks until the largest office", shop => shop.WeekOfLargestOffice, "");
        PrintWeeks("weeks until the cheapest postage", shop => shop.WeekOfCheapestPostage, "");
        PrintWeeks("weeks until the second investor", shop => shop.WeekOfSecondInvestor, "");
        PrintWeeks("weeks until the third investor", shop => shop.WeekOfThirdInvestor, "");
        Print("longest wait for a company task in three years, weeks", shop => shop.LongestWaitForTask, "at most 8");
        Print("seasons of the first two years without anything new", shop => shop.EmptySeasons, "0 / –");
        Print("parcels a day after ten years", shop => shop.Parcels, "");
        Print("funds after one year", shop => shop.FundsAfterYear, "");
        Print("funds after ten years", shop => shop.Life.PlayerData.businessCompanyBase.funds, "");
        Print("fans after ten years", shop => shop.Life.PlayerData.businessCompanyBase.fans, "");
        Print("office after ten years", shop => shop.Life.PlayerData.businessCompanyBase.officeLevel, "");
        PrintRow("bust within ten years",
            [.. results.Select(shops => $"{100.0 * shops.Count(shop => !shop.Life.OnlineShop.IsOpen) / shops.Length:0} %"), "at most 5 %"]);

        PrintRow("seconds for ten years", [$"{seconds:0.00}", "", "", "", "at most 1"]);

        void Print(string name, Func<SimulatedShop, long> measure, string promise) =>
            PrintRow(name, [.. results.Select(shops => $"{Median(shops.Select(measure)):N0}"), promise]);

        void PrintWeeks(string name, Func<SimulatedShop, int> measure, string promise) => PrintRow(name, [.. results.Select(shops =>
        {
            var week = Median(shops.Select(shop => measure(shop) is not 0 and var reached ? reached : long.MaxValue));
            return week == long.MaxValue ? "never" : $"{week}";
        }), promise]);
    }

    static SimulatedShop[] Simulate(bool isActive, bool adapts, GameData tables) =>
        [.. Enumerable.Range(1, ShopsPerOwner).AsParallel().AsOrdered().Select(seed => new SimulatedShop(isActive, tables, seed, adapts).WorkYears(Years))];

    static long Median(IEnumerable<long> numbers) => numbers.Order().ElementAt(ShopsPerOwner / 2);
}
