namespace LanternStreet.Core.Rules;

// The company rules that the calendar calls and that are not implemented yet. The compiler drops a call to a partial method
// without a body. Delete a declaration here when you implement its rule.
public sealed partial class DataManager
{
    /// <summary>Daily: counts down the development of the online shop's app, and then the complaints about it.</summary>
    partial void BusinessCompanyDevelopLogic();

    /// <summary>Daily: counts down the trainings of the online shop's staff, and the player's bonuses.</summary>
    partial void BusinessCompanyStaffUpLogic();

    /// <summary>Monthly: pays the online shop's staff.</summary>
    partial void BusinessCompanyStaffSalaryLogic();
}
