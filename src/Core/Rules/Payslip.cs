namespace LanternStreet.Core.Rules;

/// <summary>What a shift has brought. All of it is paid before anybody reads it.</summary>
/// <param name="Hours">How long it was.</param>
/// <param name="Salary">The wage for these hours.</param>
/// <param name="Studies">What having studied adds to it.</param>
/// <param name="Bonus">What a game that was won adds to it.</param>
/// <param name="Points">Free points from that game.</param>
/// <param name="Talents">Gains in leadership, social, foresight, passion and IQ.</param>
/// <param name="Energy">What it has cost.</param>
/// <param name="Won">Whether the shift was a good one: its game was won.</param>
/// <param name="Boss">How much closer the boss has come.</param>
public sealed record Payslip(
    int Hours, int Salary, int Studies, int Bonus, int Points, IReadOnlyList<int> Talents, int Energy, bool Won, CloseChange? Boss)
{
    public int Total => Salary + Studies + Bonus;
}
