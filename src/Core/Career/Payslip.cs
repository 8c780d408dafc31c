namespace LanternStreet.Core.Career;

/// <summary>The result of a shift. All of it is already paid when the record is returned.</summary>
/// <param name="Hours">The hours worked.</param>
/// <param name="Pay">The money of one payment.</param>
/// <param name="Points">The talent points of one payment. They come from the shift's mini-game.</param>
/// <param name="Gains">The attributes of one payment.</param>
/// <param name="Won">Whether the mini-game was won.</param>
/// <param name="Performance">The job performance gained.</param>
/// <param name="BossCloseness">The closeness to the boss gained.</param>
public sealed record Payslip(
    int Hours, ShiftPay Pay, int Points, Attributes Gains, bool Won, int Performance, int BossCloseness)
{
    /// <summary>The number of payments after a sponsor clip.</summary>
    public const int MaxPayments = 2;

    /// <summary>How often the shift was paid: once, or twice after <see cref="WorkRules.PayShiftAgain"/>.</summary>
    public int Payments { get; init; } = 1;

    /// <summary>The change of energy since <see cref="WorkRules.BeginShift"/>, a negative number. It includes the wait.</summary>
    public int Energy { get; init; }

    /// <summary>The awards that the won mini-game has counted for, with their new progress.</summary>
    public IReadOnlyList<AwardProgress> Awards { get; init; } = [];

    /// <summary>The shift's event card, which may still wait for an answer. Null if the job has no cards.</summary>
    public WorkCard? Card { get; init; }

    public bool CanBePaidAgain => Payments < MaxPayments;

    // The sums of all payments.
    public int TotalMoney => Pay.Total * Payments;
    public int TotalPoints => Points * Payments;
    public Attributes TotalGains => Gains * Payments;
}
