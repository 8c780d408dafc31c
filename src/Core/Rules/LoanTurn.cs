namespace LanternStreet.Core.Rules;

/// <summary>What the bank asks for a loan: so many weekly instalments, and so many percent on top.</summary>
public sealed record LoanTurn(int turn, int interest)
{
    /// <summary>The terms it offers, the shortest first.</summary>
    public static IReadOnlyList<LoanTurn> All { get; } = [new(4, 10), new(8, 18), new(12, 25)];

    /// <summary>One instalment of a loan.</summary>
    public int EachTurn(int loan) => (int)((loan + (long)interest * loan / 100) / turn);
}
