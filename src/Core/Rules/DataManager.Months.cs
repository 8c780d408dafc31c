namespace LanternStreet.Core.Rules;

public sealed partial class DataManager
{
    const int TaxEvent = 50003;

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

    // The salaries just paid belong to the report of the month that is over.
    void BusinessCompanyMonthlyLogic() => PlayerData.businessCompanyBase.monthly =
        new BusinessCompanyMonthly { year = PlayerData.year, month = PlayerData.month };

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

    // The tax office rings once a year.
    void ResetTaxEvent() => PlayerData.triggeredBaseEventTrends.RemoveAll(trend => trend.id == TaxEvent);

    /// <summary>Chooses the kind of game that everybody will want this year.</summary>
    public void RefusePopProjectId()
    {
        var candidates = GameData.AllGameProjects.Where(project => project.degree == 1).ToList();
        if (candidates.Count > 0) PlayerData.gameCompanyBase.PopProjectId = candidates[random.Next(candidates.Count)].id;
    }
}
