namespace LanternStreet.Game.Companies;

/// <summary>How a kind of company is shown.</summary>
/// <param name="Art">The picture of its first office, in art/place.</param>
/// <param name="ScopeTextId">The text that says what it does.</param>
/// <param name="NeighbourId">The building beside its office, on the map in art/city.</param>
sealed record CompanyStyle(string Art, int ScopeTextId, int NeighbourId)
{
    /// <summary>The icon of the company's money. The player's own has a coin.</summary>
    public const string FundsIcon = "bank";

    static readonly CompanyStyle OnlineShop = new("warehouse1", Txt.OnlineShopScope, PlaceId.Library);
    static readonly CompanyStyle GameCompany = new("studio1", Txt.GameCompanyScope, PlaceId.Bar);

    public static CompanyStyle Of(int companyType) => companyType == CompanyType.OnlineShop ? OnlineShop : GameCompany;

    static class Txt
    {
        public const int GameCompanyScope = 11302;
        public const int OnlineShopScope = 11303;
    }
}
