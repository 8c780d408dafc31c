namespace LanternStreet.Core.Rules;

/// <summary>
/// What the calendar expects of other rules. Whoever writes one of them takes its line from here; until then a day passes
/// without it.
/// </summary>
public sealed partial class DataManager
{
    partial void CheckWaitingBaseEvents(int t, long con);

    partial void gameCompanyNewsLogic();
    partial void gameCompanyStaffLogic();
    partial void gameCompanyStaffOtherLogic();
    partial void gameSalesLogic();
    partial void gameCompanyContractLogic();
    partial void GameCompanyStaffSalaryLogic();
    partial void ResetGameCompanyFundFlu();
    partial void RefusePopProjectId();
    partial void ResetTaxEvent();

    partial void BusinessCompanyDevelopLogic();
    partial void BusinessCompanyStaffUpLogic();
    partial void BusinessCompanyStaffSalaryLogic();
    partial void BusinessCompanyMonthlyLogic();
}
