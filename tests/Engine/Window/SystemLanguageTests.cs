using LanternStreet.Engine.Window;

namespace LanternStreet.Tests.Window;

public class SystemLanguageTests
{
    [Theory]
    [InlineData("zh", "CN", Language.Simplified)]
    [InlineData("zh", "", Language.Simplified)]
    [InlineData("zh", "TW", Language.Traditional)]
    [InlineData("zh", "HK", Language.Traditional)]
    [InlineData("en", "GB", Language.English)]
    [InlineData("fi", "FI", Language.English)]
    public void A_locale_maps_to_its_language_or_to_English(string language, string country, Language expected) =>
        Assert.Equal(expected, SystemLanguage.FromLocale(language, country));
}
