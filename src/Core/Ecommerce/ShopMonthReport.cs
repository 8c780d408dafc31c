namespace LanternStreet.Core.Ecommerce;

/// <summary>
/// The online shop's money in the current month. The salaries are those that are due at its end. The money of investors is no income, as in
/// the yearly accounts.
/// </summary>
public sealed record ShopMonthReport(
    long Financing, long Sales, long OtherIncome,
    long Salaries, long Purchases, long Adverts, long Servers, long StartUps, long Rent, long OtherCosts)
{
    public long Income => Sales + OtherIncome;
    public long Costs => Salaries + Purchases + Adverts + OneOffCosts + OtherCosts;
    public long Profit => Income - Costs;

    /// <summary>The <see cref="Profit"/> without what is not paid every month: servers, a new office, and the companies that the shop invests in.</summary>
    public long RunningProfit => Profit + OneOffCosts;

    long OneOffCosts => Servers + StartUps + Rent;
}
