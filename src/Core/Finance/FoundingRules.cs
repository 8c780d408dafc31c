namespace LanternStreet.Core.Finance;

/// <summary>What the player needs to found a company of a <see cref="CompanyType"/>: attributes, a licence and capital.</summary>
public sealed class FoundingRules(DataManager life)
{
    const int OnlineShopCapital = 2_000_000;

    PlayerData Player => life.PlayerData;

    /// <summary>The id of the text that says why the registration desk turns the player away, or 0.</summary>
    public int RefusalOfRegistration()
    {
        if (Player.myCompanyType != CompanyType.None) return Txt.HasCompany;
        return HasCapitalFor(CompanyType.GameCompany) ? 0 : Txt.NotEnoughCapital;
    }

    /// <summary>The minimum attributes of a founder; null for <see cref="CompanyType.None"/>.</summary>
    public Attributes? AttributesFor(int companyType) => life.GameData.AllCompanyAttrs.Find(companyType)?.RequiredAttributes;

    public bool HasLicenceFor(int companyType) => life.CheckCerById(
        companyType == CompanyType.OnlineShop ? CertificateId.OnlineShopLicence : CertificateId.GameCompanyLicence);

    public static int CapitalFor(int companyType) =>
        companyType == CompanyType.OnlineShop ? OnlineShopCapital : DataManager.funds;

    /// <summary>Whether cash and savings cover the capital. What friends have promised counts only for a game company.</summary>
    public bool HasCapitalFor(int companyType)
    {
        var available = companyType == CompanyType.OnlineShop ? Player.money + Player.bankAccount : life.getCompanyInvest();
        return available >= CapitalFor(companyType);
    }

    public static class Txt
    {
        public const int NotEnoughCapital = 11122;
        public const int HasCompany = 15174;
    }
}
