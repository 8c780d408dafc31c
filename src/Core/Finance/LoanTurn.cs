namespace LanternStreet.Core.Finance;

/// <summary>The terms of a loan: the number of weekly instalments, and the total interest in percent.</summary>
public sealed record LoanTurn(int turn, int interest)
{
    /// <summary>The terms that the bank offers, the shortest first.</summary>
    public static IReadOnlyList<LoanTurn> All { get; } = [new(4, 10), new(8, 18), new(12, 25)];

    /// <summary>The amount of one instalment of a loan.</summary>
    public int EachTurn(int loan) => (int)((loan + (long)interest * loan / 100) / turn);

    /// <summary>The sum of all instalments of a loan.</summary>
    public long TotalFor(int loan) => (long)EachTurn(loan) * turn;
}
