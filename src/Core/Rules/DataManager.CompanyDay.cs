namespace LanternStreet.Core.Rules;

public sealed partial class DataManager
{
    void RunCompanyDay()
    {
        CompanyInvestDayLimitLogic();
        if (PlayerData.myCompanyType == BusinessCompanyType) RunBusinessCompanyDay();
        if (PlayerData.myCompanyType == GameCompanyType) RunGameCompanyDay();
    }

    void RunBusinessCompanyDay()
    {
        BusinessCompanyDevelopLogic();
        BusinessCompanyStaffUpLogic();
        if (!Comes(1, DaysOfWeek)) return;
        PlayerData.businessCompanyBase.warnTip = false;
        PlayerData.businessCompanyBase.weeks++;
    }

    void RunGameCompanyDay()
    {
        if (PlayerData.gameCompanyBase.FundFlus.Count == 0) InitGameCompanyFundFlus();
        gameCompanyNewsLogic();
        gameCompanyStaffLogic();
        gameCompanyStaffOtherLogic();
        gameSalesLogic();
        gameCompanyContractLogic();
        if (Comes(12)) PlayerData.gameCompanyBase.isTriggerStaffEvent = false;
    }

    /// <summary>Angel investments come nearer to the day they can be sold; a sale that failed can be tried again.</summary>
    void CompanyInvestDayLimitLogic()
    {
        foreach (var invest in MyCompanyInvests)
        {
            if (invest.daysLimit >= 1) invest.daysLimit--;
            else if (invest.status > 0) invest.status = 0;
        }
    }
}
