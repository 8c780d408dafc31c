namespace LanternStreet.Core.Rules;

public sealed partial class DataManager
{
    void EveryMonth()
    {
        SyncSeasonTip();
        if (PlayerData.myCompanyType == GameCompanyType)
        {
            var company = PlayerData.gameCompanyBase;
            if (PlayerData.month == 1) company.gameShowProcess = 0;
            GameCompanyStaffSalaryLogic();
            company.noGameMonths++;
            company.noGoodGameMonths++;
        }
        // Asked again: the salaries may have ended the company.
        if (PlayerData.myCompanyType == BusinessCompanyType)
        {
            BusinessCompanyStaffSalaryLogic();
            BusinessCompanyMonthlyLogic();
        }
    }

    void EveryYear()
    {
        ResetCompanyPayRent();
        ResetTaxEvent();
        if (PlayerData.myCompanyType != GameCompanyType) return;
        var company = PlayerData.gameCompanyBase;
        company.years++;
        ResetGameCompanyFundFlu();
        RefusePopProjectId();
        if (company.years % 5 == 0) company.developedProjectIdList.Clear();
    }

    void ResetCompanyPayRent()
    {
        if (PlayerData.gameCompanyBase.rentCost > 0) PlayerData.gameCompanyBase.payRent = false;
    }
}
