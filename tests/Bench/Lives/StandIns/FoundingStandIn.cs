namespace LanternStreet.Tests.Bench.Lives.StandIns;

/// <summary>Stands in for founding a company. Delete it when the game has these rules.</summary>
static class FoundingStandIn
{
    public const int Fee = 10;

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
