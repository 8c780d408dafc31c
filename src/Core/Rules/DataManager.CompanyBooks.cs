namespace LanternStreet.Core.Rules;

/// <summary>The books of the role's company: a page for each month of the year.</summary>
public sealed partial class DataManager
{
    /// <summary>This month's page of the game company.</summary>
    public GameCompanyFundFlu GameCompanyBook
    {
        get
        {
            if (PlayerData.gameCompanyBase.FundFlus.Count == 0) InitGameCompanyFundFlus();
            return PlayerData.gameCompanyBase.FundFlus[PlayerData.month - 1];
        }
    }

    /// <summary>This month's page of the online shop.</summary>
    public BusinessCompanyFundFlu BusinessCompanyBook
    {
        get
        {
            if (PlayerData.businessCompanyBase.FundFlus.Count == 0) InitBusinessCompanyFundFlus();
            return PlayerData.businessCompanyBase.FundFlus[PlayerData.month - 1];
        }
    }

    /// <summary>Adds this year's pages.</summary>
    public void InitGameCompanyFundFlus()
    {
        for (var month = 1; month <= MonthsOfYear; month++)
            PlayerData.gameCompanyBase.FundFlus.Add(new GameCompanyFundFlu { year = PlayerData.year });
    }

    /// <summary>Puts the pages of the game company away as last year's, and begins new ones.</summary>
    public void ResetGameCompanyFundFlu()
    {
        var company = PlayerData.gameCompanyBase;
        company.agedFundFlus = company.FundFlus;
        company.FundFlus = [];
        InitGameCompanyFundFlus();
    }

    /// <summary>Adds this year's pages.</summary>
    public void InitBusinessCompanyFundFlus()
    {
        for (var month = 1; month <= MonthsOfYear; month++)
            PlayerData.businessCompanyBase.FundFlus.Add(new BusinessCompanyFundFlu { year = PlayerData.year, month = month });
    }
}
