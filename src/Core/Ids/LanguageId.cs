namespace LanternStreet.Core.Ids;

/// <summary>The values of <c>GameData.GameLanguage</c>.</summary>
public static class LanguageId
{
    public const int SimplifiedChinese = 1;
    public const int TraditionalChinese = 2;
    public const int English = 3;
}
