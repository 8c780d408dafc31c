namespace LanternStreet.Tests.Bench.Lives.Earnings;

/// <summary>Prints what an hour and a week at each way of earning brings.</summary>
static class EarningsReport
{
    const int Lives = 24;

    public static void Print()
    {
        var tables = GameData.Load(ContentFolder.PathOf("DataAssets"));
        PrintStages(tables);
        PrintShifts(tables);
        PrintGifts();
    }

    static void PrintStages(GameData tables)
    {
        var stages = LifeStage.All.Select(stage => $"{stage.Name}: rung {stage.JobLevel}, {stage.Capital:N0} coins");
        ReportTable.PrintHead("coins an hour / a week (points a week)", stages);
        foreach (var way in WayOfEarning.All)
            ReportTable.PrintRow(way.Name, LifeStage.All.Select(stage => Describe(Income.Measure(tables, way, stage, Lives))));
    }

    static void PrintShifts(GameData tables)
    {
        WayOfEarning[] shifts =
            [WayOfEarning.QuietShift, WayOfEarning.StarShift, WayOfEarning.PipeShift, WayOfEarning.BallShift];
        ReportTable.PrintHead("work", shifts.Select(way => way.Name));
        foreach (var level in tables.AllJobs.Select(job => job.jobLevel).Distinct().Order())
        {
            var stage = LifeStage.All[0] with { JobLevel = level };
            ReportTable.PrintRow($"rung {level}", shifts.Select(way => Describe(Income.Measure(tables, way, stage, Lives))));
        }
    }

    // These follow the real calendar, so they cannot be repeated by living more days.
    static void PrintGifts()
    {
        ReportTable.PrintHead("gifts", ["in a real week"]);
        var diamonds = SignInRules.Rewards.Sum(reward => reward.Diamonds);
        var points = SignInRules.Rewards.Sum(reward => reward.Points);
        ReportTable.PrintRow("daily gift", [$"{diamonds} diamonds, {points} points; ×{SignInRules.TimesAfterClip} with the clip of a week"]);
        foreach (var offer in CoinShopRules.Offers.Where(offer => offer.Gift is CoinShopGift.Money or CoinShopGift.Diamonds))
            ReportTable.PrintRow($"coin shop: {offer.Gift}", [$"{offer.Amount:N0} for the clip of a week of the game"]);
    }

    static string Describe(Income income)
    {
        var perHour = income.Hours > 0 ? $"{income.Coins / income.Hours:N0}" : "–";
        return $"{perHour} / {income.Coins:N0}" + (income.Points >= 1 ? $" ({income.Points:N0})" : "");
    }
}
