/*
 * Simulates four weeks of nightly trading for each kind of player and prints the average profit as
 * a table. The first rows vary the price with the smallest backpack, the next ones vary the
 * backpack at the highest price. Each cell averages 40 lives with different seeds. The last row
 * gives the average pay of a shift on each rung of the career, for comparison.
 */
using LanternStreet.Tests.Bench.Lives.Actions;

namespace LanternStreet.Tests.Bench.Lives;

/// <summary>Prints what a player earns who goes to the night stall every evening, beside the wages of jobs.</summary>
static class StallReport
{
    const int Lives = 40;
    const int Weeks = 4;
    const int DaysPerWeek = 7;
    const int Capital = 100_000;
    const int LargestBackpackLevel = 5;
    /// <summary>
    /// A decimal, since repeated steps of a double would drift and could miss the highest price.
    /// </summary>
    const decimal PriceStep = .1m;

    static readonly StallBot[] Bots = [StallBot.Blind, StallBot.BlindWithClips, StallBot.Practised, StallBot.Perfect];

    public static void Print()
    {
        var tables = GameData.Load(ContentFolder.PathOf("DataAssets"));
        var botNames = string.Join(" | ", Bots.Select(bot => bot.Name));
        Console.WriteLine($"\n| night stall: profit before fares, for an hour of selling / for a week | {botNames} |");
        for (var price = StallRules.LowestPriceTimes + PriceStep; price <= StallRules.HighestPriceTimes; price += PriceStep)
            PrintRow(tables, price, backpackLevel: 1);
        // Starts at level 2, because the loop above covers level 1.
        for (var level = 2; level <= LargestBackpackLevel; level++) PrintRow(tables, StallRules.HighestPriceTimes, level);

        var wages = tables.AllJobs.GroupBy(job => job.jobLevel).Where(rung => rung.Key > 0).OrderBy(rung => rung.Key)
            .Select(rung => $"rung {rung.Key}: {rung.Average(job => (double)ShiftPay.SalaryOf(job, job.ShiftHours)):0}");
        Console.WriteLine($"| a shift of work | {string.Join(", ", wages)} |");
    }

    static void PrintRow(GameData tables, decimal price, int backpackLevel)
    {
        var results = Bots.Select(bot =>
        {
            // Every bot gets the same seeds, so that the columns are comparable. The lives run in
            // parallel and share the tables, which trading must therefore only read. ToArray keeps
            // the sums below from simulating everything again.
            var lives = Enumerable.Range(1, Lives).AsParallel()
                .Select(seed => Trade(new SimulatedPlayer(PlayStyle.Average, tables, seed).Life, bot, price, backpackLevel))
                .ToArray();
            var profit = lives.Sum(life => life.Profit);
            // Whole-number division drops fractions. The second figure divides by 40 × 4 = 160
            // weeks, so a total of 80,000 prints as 500.
            return $"{profit / lives.Sum(life => life.Hours)} / {profit / (Lives * Weeks)}";
        });
        var pieces = tables.AllBagUpgrades.Find(backpackLevel)!.capacity;
        Console.WriteLine($"| {pieces} pieces at ×{price:0.0} | {string.Join(" | ", results)} |");
    }

    /// <summary>Restocks and sells for as long as there is a profit to make. Unsold goods count at their cost.</summary>
    static (int Profit, int Hours) Trade(DataManager life, StallBot bot, decimal price, int backpackLevel)
    {
        // Fixes backpack, stall and capital, so that results depend on the bot, the price and the
        // seed. Trading starts on the first day of a week, so that the 28 days make four whole
        // weeks.
        var player = life.PlayerData;
        player.InventoryLevel = backpackLevel;
        player.UnlockStall = UnlockState.FirstVisit;
        player.money = Capital;
        while (player.week != 1) life.ChangeDate(0, 0, 1, 0, 0);
        var profit = 0;
        var rounds = 0;
        for (var day = 0; day < Weeks * DaysPerWeek; day++)
        {
            player.hour = StallActions.OpeningHour(life);
            player.minute = 0;
            while (!life.Stall.IsDemandMet)
            {
                // Restores health and energy before each pass, so that tiredness does not limit
                // sales.
                life.ChangePlayerPro(0, DataManager.MaxHealth, energy: DataManager.MaxHealth);
                StallActions.Restock(life, life.getInventoryMax());
                // Measured after restocking, so that buying goods does not look like a loss.
                // Selling three goods that cost 10 each for 15 each adds 45 to the takings and
                // removes 30 of stock: a profit of 15.
                var worthBefore = TakingsAndStock(life);
                var played = StallActions.Sell(life, bot, price);
                // Without this exit, a bot that cannot play would loop forever, as demand would
                // stay unmet.
                if (played == 0) break;
                rounds += played;
                profit += TakingsAndStock(life) - worthBefore;
            }
            life.ChangeDate(0, 0, 1, 0, 0);
        }
        return (profit, rounds * StallSession.HoursPerRound);
    }

    /// <summary>
    /// Only differences within one day are used, so the weekly takings can start afresh between
    /// days without disturbing the profit.
    /// </summary>
    static int TakingsAndStock(DataManager life) =>
        life.Stall.TakingsThisWeek + life.Stall.Goods.Sum(prop => prop.propHeld * life.GetGoodsDataById(prop.propId)!.shopPrice);
}
