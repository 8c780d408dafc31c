namespace LanternStreet.Core.Career;

/// <summary>The result of a shift. All of it is already paid when the record is returned.</summary>
/// <param name="Hours">The hours worked.</param>
/// <param name="Salary">The wage for these hours.</param>
/// <param name="Studies">The extra pay from the salary factor, <see cref="PlayerData.payRatio"/>.</param>
/// <param name="Bonus">The extra pay for winning the shift's mini-game.</param>
/// <param name="Points">The talent points from that mini-game.</param>
/// <param name="Gains">The attributes gained.</param>
/// <param name="Energy">The change of energy, a negative number.</param>
/// <param name="Won">Whether the mini-game was won.</param>
/// <param name="Boss">The change of closeness to the boss, if any.</param>
public sealed record Payslip(
    int Hours, int Salary, int Studies, int Bonus, int Points, Attributes Gains, int Energy, bool Won, CloseChange? Boss)
{
    public int Total => Salary + Studies + Bonus;
}
