namespace LanternStreet.Tests.Bench.Lives.StandIns;

/// <summary>Stands in for founding a company and two trips before it. Delete it when the game has these rules.</summary>
static class FoundingStandIn
{
    public const int Fee = 10;

    // The investors whose stories need a trip first, and the day of the story on which they invest.
    static readonly (int Friend, int Day)[] Investors = [(ContactId.Angler, 150), (ContactId.TeaLady, 190)];

    public static void AdvanceStory(DataManager life, int day)
    {
        foreach (var (friend, from) in Investors)
        {
            if (day >= from) life.raiseByNpc(friend, PledgeState.Invests);
        }
    }

    public static Attributes RequiredAttributes(DataManager life) =>
        life.GameData.AllCompanyAttrs.Find(CompanyType.GameCompany)!.RequiredAttributes;

    public static bool HasAttributes(DataManager life) => life.PlayerData.Attributes.Meets(RequiredAttributes(life));

    /// <summary>Founds the company if all conditions are met.</summary>
    public static bool TryFound(DataManager life)
    {
        if (!HasAttributes(life) || !life.CheckCerById(CertificateId.GameCompanyLicence)) return false;
        if (life.PlayerData.Diamonds < Fee || life.getCompanyInvest() < DataManager.funds) return false;
        life.InitShareHolding();
        life.changeDiamonds(-Fee);
        life.ChangePlayerProBank(life.getCompanyInvestByNpc() - DataManager.funds);
        life.PlayerData.myCompanyType = CompanyType.GameCompany;
        life.PlayerData.gameCompanyBase.funds = DataManager.funds;
        return true;
    }
}
