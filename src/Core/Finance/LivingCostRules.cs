namespace LanternStreet.Core.Finance;

/// <summary>The fixed costs of a life, which are paid at midnight whatever the player does.</summary>
public sealed class LivingCostRules(DataManager life)
{
    public const int InternetCost = 15;
    public const int PhoneCost = 10;
    const int BaseLivingCost = 20;

    /// <summary>The weekly price of the game card. The other costs are daily.</summary>
    const int GameCardPrice = 60;

    PlayerData Player => life.PlayerData;

    /// <summary>The range of the fixed costs that the next midnight charges, or one that is some nights later, including those of a new week.</summary>
    public (int Min, int Max) CostsAtMidnight(int nightsUntil = 0)
    {
        var isEndOfWeek = (Player.week + nightsUntil) % DataManager.DaysPerWeek == 0;
        var cards = 0;
        if (isEndOfWeek && Player.hasGymCard) cards += GymRules.CardPrice;
        if (isEndOfWeek && Player.hasGameCard) cards += GameCardPrice;
        var (min, max) = DailyCostsWith(Player.CurrentJob);
        return (min + cards, max + cards);
    }

    /// <summary>The range of what every midnight charges a player who has this job, or none.</summary>
    public (int Min, int Max) DailyCostsWith(Job? job)
    {
        var cost = BaseLivingCost + NewspaperArticleRules.Price;
        if (life.checkComputer()) cost += InternetCost;
        if (life.checkPhone()) cost += PhoneCost;
        return (cost + JobLivingCost(job, roll: 0), cost + JobLivingCost(job, roll: 1));
    }

    /// <summary>The range of what the player pays of them while so much time passes; nothing if midnight does not come meanwhile.</summary>
    public (long Min, long Max) CostsIn(int hours, int minutes = 0)
    {
        var costs = Enumerable.Range(0, life.MidnightsIn(hours, minutes)).Select(CostsAtMidnight).ToList();

        // A new week first pays for the finished tasks of the old one.
        var cash = Player.money + (costs.Count > 0 ? life.TaskRewards.PayoutAtMidnight : 0);
        return (Math.Min(costs.Sum(cost => cost.Min), cash), Math.Min(costs.Sum(cost => cost.Max), cash));
    }

    internal void PayPhoneAndInternet()
    {
        if (life.checkComputer()) life.Pay(InternetCost, Booking.Internet);
        if (life.checkPhone()) life.Pay(PhoneCost, Booking.Phone);
    }

    /// <summary>Pays the base cost plus a random cost that depends on the player's job.</summary>
    internal void PayLivingCost()
    {
        var jobCost = Player.CurrentJob is { } job ? JobLivingCost(job, life.Random.NextSingle()) : 0;
        life.Pay(jobCost + BaseLivingCost, Booking.Living);
    }

    /// <summary>Weekly: charges for the card, if the player has it.</summary>
    internal void PayGameCard()
    {
        if (Player.hasGameCard) life.Pay(GameCardPrice, Booking.NetCafe);
    }

    /// <summary>1 to 1.5 times the daily cost of a job, for a roll from 0 to 1.</summary>
    static int JobLivingCost(Job? job, float roll) => (int)((1 + roll / 2) * (job?.dailyCost ?? 0));
}
