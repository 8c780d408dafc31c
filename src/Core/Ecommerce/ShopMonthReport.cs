namespace LanternStreet.Core.Ecommerce;

/// <summary>The online shop's money in the current month. The salaries are those that are due at its end.</summary>
public sealed record ShopMonthReport(
    long Financing, long Sales, long OtherIncome,
    long Salaries, long Purchases, long Adverts, long StartUps, long Rent, long OtherCosts)
{
    public long Income => Financing + Sales + OtherIncome;
    public long Costs => Salaries + Purchases + Adverts + OneOffCosts + OtherCosts;
    public long Profit => Income - Costs;

    /// <summary>What the shop has earned itself, without the money of its investors.</summary>
    public long OwnProfit => Profit - Financing;

    /// <summary>What servers have cost. Only the yearly accounts count them.</summary>
    public long Servers { get; init; }

    /// <summary>The <see cref="OwnProfit"/> as it stands in the yearly accounts.</summary>
    public long ProfitInYear => OwnProfit - Servers;

    /// <summary>What is paid once and not every month: a new office, and the companies that the shop invests in.</summary>
    public long OneOffCosts => StartUps + Rent;

    /// <summary>The <see cref="OwnProfit"/> without the costs that do not come back.</summary>
    public long RunningProfit => OwnProfit + OneOffCosts;
}
