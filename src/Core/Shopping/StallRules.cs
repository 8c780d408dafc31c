namespace LanternStreet.Core.Shopping;

/// <summary>The night stall: what the player can sell there, and at which prices.</summary>
public sealed class StallRules(DataManager life)
{
    public const decimal LowestPriceTimes = 1;
    public const decimal HighestPriceTimes = 2;

    /// <summary>
    /// Once a week's takings have reached this amount, goods can be offered only at their shop price until the next week. The
    /// lights can be stopped by skill, so without this limit a practised player would earn several wages every evening.
    /// </summary>
    public const int WeeklyDemand = 800;

    /// <summary>The stall goods in the backpack, in its order.</summary>
    public IReadOnlyList<Prop> Goods =>
        life.PlayerData.propList.FindAll(prop => life.GetGoodsDataById(prop.propId)?.shopType == GoodsKind.StallStock);

    public int TakingsThisWeek => life.PlayerData.moneyFluList.LastOrDefault()?.stall ?? 0;

    public bool IsDemandMet => TakingsThisWeek >= WeeklyDemand;

    /// <summary>The highest price multiplier that can be set now.</summary>
    public decimal MaxPriceTimes => IsDemandMet ? LowestPriceTimes : HighestPriceTimes;

    /// <summary>Begins a visit with an empty stall. Changes nothing in the life.</summary>
    public StallSession CreateSession() => new(life);
}
