namespace LanternStreet.Core.Rules;

/// <summary>
/// What the calendar expects of the companies. Whoever writes one of these rules takes its line from here; until then
/// time passes without it.
/// </summary>
public sealed partial class DataManager
{
    /// <summary>
    /// Finds the company events that something has set off: 1 the game company's money, 2 a finished game, 4 the online
    /// shop's money, each with its new amount; 3, 6 and 7 a new day.
    /// </summary>
    partial void CheckWaitingBaseEvents(int t, long con);

    /// <summary>Daily: the trade's news goes on, and an advertising trend comes nearer to its end.</summary>
    partial void gameCompanyNewsLogic();

    /// <summary>Daily: trainings and holidays end, and what the staff had to say is said or forgotten.</summary>
    partial void gameCompanyStaffLogic();

    /// <summary>Daily: the boss's encouragement wears off.</summary>
    partial void gameCompanyStaffOtherLogic();

    /// <summary>Daily: the games on sale find their buyers.</summary>
    partial void gameSalesLogic();

    /// <summary>Daily: on the first day of a month, publishers offer new contracts.</summary>
    partial void gameCompanyContractLogic();

    /// <summary>Monthly: the game company pays its staff, who compare it with what they are worth.</summary>
    partial void GameCompanyStaffSalaryLogic();

    /// <summary>Daily: the shop's app is built, and then complained about.</summary>
    partial void BusinessCompanyDevelopLogic();

    /// <summary>Daily: trainings end, and the boss's help wears off.</summary>
    partial void BusinessCompanyStaffUpLogic();

    /// <summary>Monthly: the online shop pays its staff.</summary>
    partial void BusinessCompanyStaffSalaryLogic();
}
