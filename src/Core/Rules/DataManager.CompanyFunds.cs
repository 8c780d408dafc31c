namespace LanternStreet.Core.Rules;

/// <summary>The money of the role's company.</summary>
public sealed partial class DataManager
{
    // Company events that wait for a sum.
    const int GameFundsEvent = 1;
    const int BusinessFundsEvent = 4;

    bool IsInOwnOffice =>
        (PlayerData.myCompanyType, senceNow.id) is (GameCompanyType, GameOffice) or (BusinessCompanyType, BusinessOffice);

    long CompanyFunds
    {
        get => PlayerData.myCompanyType switch
        {
            BusinessCompanyType => PlayerData.businessCompanyBase.funds,
            GameCompanyType => PlayerData.gameCompanyBase.funds,
            _ => 0,
        };
        set
        {
            if (PlayerData.myCompanyType == BusinessCompanyType) PlayerData.businessCompanyBase.funds = value;
            if (PlayerData.myCompanyType == GameCompanyType) PlayerData.gameCompanyBase.funds = value;
        }
    }

    /// <summary>
    /// Earns or spends money of the role's company. A company that has run out of it closes once its boss is in the office.
    /// </summary>
    public void RefreshFunds(long m)
    {
        if (PlayerData.myCompanyType == 0) return;
        var makesGames = PlayerData.myCompanyType == GameCompanyType;
        CompanyFunds += m;
        CheckWaitingBaseEvents(makesGames ? GameFundsEvent : BusinessFundsEvent, CompanyFunds);

        // Games can be made with the last coin spent; a shop without money has nothing to sell.
        var isBroke = makesGames ? CompanyFunds < 0 : CompanyFunds <= 0;
        if (isBroke && IsInOwnOffice) CloseCompany();
    }

    void CloseCompany()
    {
        CompanyFunds = 0;
        PlayerData.myCompanyType = 0;
        PlayerData.waitingBaseEvents = [];
        PlayerData.triggeredBaseEventControlID = [];
        PlayerData.triggeredBaseEventTrends = [];
    }

    void RewardCompany(long funds)
    {
        // Money that comes while the boss is away is booked as rent that was spared.
        if (!IsInOwnOffice && PlayerData.myCompanyType == GameCompanyType) GameCompanyBook.rentCost -= funds;
        if (!IsInOwnOffice && PlayerData.myCompanyType == BusinessCompanyType) BusinessCompanyBook.rentCost -= funds;
        RefreshFunds(funds);
    }
}
