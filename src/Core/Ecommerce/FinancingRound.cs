namespace LanternStreet.Core.Ecommerce;

/// <summary>An offer of money for a part of the shop.</summary>
/// <param name="Number">Its place among the rounds, from 1.</param>
/// <param name="Funds">What the investor pays.</param>
/// <param name="InvestorId">The contact who invests.</param>
/// <param name="Share">The part of the shop that the investor gets, in percent.</param>
public sealed record FinancingRound(int Number, long Funds, int InvestorId, int Share = 10)
{
    public static IReadOnlyList<FinancingRound> All { get; } =
    [
        new(Number: 1, Funds: 5_000_000, InvestorId: ContactId.TofuSeller),
        new(Number: 2, Funds: 20_000_000, InvestorId: ContactId.Twins),
        new(Number: 3, Funds: 100_000_000, InvestorId: ContactId.UncleWhale),
        new(Number: 4, Funds: 1_000_000_000, InvestorId: ContactId.Grandmother),
    ];
}
