namespace LanternStreet.Core.Ids;

/// <summary>Rows of the table Certificate that code names.</summary>
public static class CertificateId
{
    public const int School = 13;
    public const int UniversityDegree = 14;
    public const int StraightLine = 35;
    public const int FirstWritingTitle = 40;
    public const int SignedAuthor = 41;
    public const int LastWritingTitle = 43;
    public const int KungFu1 = 44;
    public const int KungFu2 = 45;
    public const int KungFu3 = 46;
    public const int Dance = 47;
    public const int NightSchoolPass = 48;
    public const int GameCompanyLicence = 51;
    public const int OnlineShopLicence = 52;
    public const int HonoraryResident = 53;
}
