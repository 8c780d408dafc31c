namespace LanternStreet.Core.Ids;

/// <summary>The values of <c>PlayerData.myCompanyType</c>. They are also the rows of the table CompanyAttr.</summary>
public static class CompanyType
{
    public const int None = 0;
    public const int OnlineShop = 1;
    public const int GameCompany = 2;

    /// <summary>The building of a company, a <see cref="PlaceId"/>; 0 for <see cref="None"/>.</summary>
    public static int PlaceOf(int companyType) => companyType switch
    {
        OnlineShop => PlaceId.OnlineShop,
        GameCompany => PlaceId.GameCompany,
        _ => 0,
    };
}
