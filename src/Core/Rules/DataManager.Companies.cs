namespace LanternStreet.Core.Rules;

/// <summary>
/// What the calendar expects of companies and stock market. Whoever writes one of these rules takes its line from here;
/// until then a day passes without it.
/// </summary>
public sealed partial class DataManager
{
    partial void CheckWaitingBaseEvents(int t, long con);

    partial void CompanyInvestDayLimitLogic();
    partial void StockFluxLogic();

    partial void gameCompanyNewsLogic();
    partial void gameCompanyStaffLogic();
    partial void gameCompanyStaffOtherLogic();
    partial void gameSalesLogic();
    partial void gameCompanyContractLogic();
    partial void GameCompanyStaffSalaryLogic();
    partial void InitGameCompanyFundFlus();
    partial void ResetGameCompanyFundFlu();
    partial void RefusePopProjectId();
    partial void ResetTaxEvent();

    partial void BusinessCompanyDevelopLogic();
    partial void BusinessCompanyStaffUpLogic();
    partial void BusinessCompanyStaffSalaryLogic();
    partial void BusinessCompanyMonthlyLogic();
    partial void InitBusinessCompanyFundFlus();
}
