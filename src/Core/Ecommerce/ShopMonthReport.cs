namespace LanternStreet.Core.Ecommerce;

/// <summary>The online shop's money in the current month. The salaries are those that are due at its end.</summary>
public sealed record ShopMonthReport(
    long Financing, long Sales, long OtherIncome,
    long Salaries, long Purchases, long Adverts, long Servers, long StartUps, long Rent, long OtherCosts)
{
    public long Income => Financing + Sales + OtherIncome;
    public long Costs => Salaries + Purchases + Adverts + OneOffCosts + OtherCosts;
    public long Profit => Income - Costs;

    /// <summary>What the shop has earned itself, without the money of its investors. The yearly accounts name this profit.</summary>
    public long OwnProfit => Profit - Financing;

    /// <summary>The <see cref="OwnProfit"/> without what is not paid every month: servers, a new office, and the companies that the shop invests in.</summary>
    public long RunningProfit => OwnProfit + OneOffCosts;

    long OneOffCosts => Servers + StartUps + Rent;
}
