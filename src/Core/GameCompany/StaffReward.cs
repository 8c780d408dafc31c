namespace LanternStreet.Core.GameCompany;

/// <summary>A raise or a bonus for an employee. What a walk to the desk offers differs from the staff list.</summary>
public sealed record StaffReward
{
    public static readonly StaffReward ListRaise = new() { RaisePercent = 15, Loyalty = (20, 20), Mood = (10, 10) };
    public static readonly StaffReward ListBonus = new() { Payment = 3000, Loyalty = (10, 10), Mood = (30, 30) };
    public static readonly StaffReward DeskRaise = new() { RaisePercent = 10, Loyalty = (10, 10) };
    public static readonly StaffReward DeskBonus = new() { Salaries = 2, Loyalty = (20, 30), Mood = (20, 30) };

    public static readonly IReadOnlyList<StaffReward> All = [ListBonus, DeskBonus, DeskRaise, ListRaise];

    /// <summary>The raise in percent of the salary, or 0 for a bonus.</summary>
    public int RaisePercent { get; private init; }

    /// <summary>The range of what is added to the loyalty. That of a star never changes.</summary>
    public (int Min, int Max) Loyalty { get; private init; }

    public (int Min, int Max) Mood { get; private init; }

    int Payment { get; init; }

    /// <summary>The monthly salaries that a bonus consists of, or 0 if it is a fixed amount.</summary>
    public int Salaries { get; private init; }

    public bool IsRaise => RaisePercent > 0;

    /// <summary>What is paid at once.</summary>
    public long CostFor(GameCompanyStaff staff) => Payment + (long)Salaries * staff.salary;

    /// <summary>What is added to the monthly salary.</summary>
    public long RaiseFor(GameCompanyStaff staff) => RaiseOf(staff.salary, RaisePercent);

    internal static long RaiseOf(long salary, int percent) => salary * percent / 100;
}
