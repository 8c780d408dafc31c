namespace LanternStreet.Core.Ids;

/// <summary>The values of <c>PlayerData.myCompanyType</c>. They are also the rows of the table CompanyAttr.</summary>
public static class CompanyType
{
    public const int None = 0;
    public const int OnlineShop = 1;
    public const int GameCompany = 2;
}
