namespace LanternStreet.Tests.Bench.Lives.Earnings;

/// <summary>What a way of earning brings in an average week, after its own costs and before the cost of living.</summary>
/// <param name="Points">Attributes and free points together.</param>
sealed record Income(double Coins, double Hours, double Points)
{
    const int DaysPerWeek = 7;

    /// <summary>Plays some lives with fixed seeds, and returns their average.</summary>
    public static Income Measure(GameData tables, WayOfEarning way, LifeStage stage, int lives)
    {
        var incomes = Enumerable.Range(1, lives).AsParallel().AsOrdered()
            .Select(seed => MeasureLife(new SimulatedPlayer(PlayStyle.Average, tables, seed).Life, way, stage))
            .ToArray();
        return new Income(
            incomes.Average(income => income.Coins),
            incomes.Average(income => income.Hours),
            incomes.Average(income => income.Points));
    }

    static Income MeasureLife(DataManager life, WayOfEarning way, LifeStage stage)
    {
        var player = life.PlayerData;
        var jobs = life.GameData.AllJobs.Where(job => job.jobLevel == stage.JobLevel).ToArray();
        life.Hiring.Employ(jobs[life.Random.Next(jobs.Length)]);
        long coins = 0;
        var hours = 0;
        var points = 0;
        for (var day = 0; day < way.Weeks * DaysPerWeek; day++)
        {
            // One hour at a time, because share prices move at certain hours.
            do life.ChangeDate(0, 0, 0, 1, 0);
            while (player.hour != SleepRules.WakeUpHour);
            player.minute = 0;
            stage.StartDay(life, WorthOfHoldings(life));

            var cashBefore = player.money;
            var pointsBefore = LifeStatistics.PointsOf(player);
            hours += way.PlayDay(life);
            coins += player.money - cashBefore + player.previousDayCashFlow.investBonus;
            points += LifeStatistics.PointsOf(player) - pointsBefore;
        }
        double weeks = way.Weeks;
        return new Income((coins + WorthOfHoldings(life)) / weeks, hours / weeks, points / weeks);
    }

    /// <summary>Shares at their price, and stall goods and investments at their cost.</summary>
    static long WorthOfHoldings(DataManager life) => life.Stocks.HoldingsValue
        + life.Stall.Goods.Sum(prop => prop.propHeld * life.GetGoodsDataById(prop.propId)!.shopPrice)
        + life.PlayerData.myInvests.Sum(invest => (long)invest.cost);
}
