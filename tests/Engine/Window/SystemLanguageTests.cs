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

    [Theory]
    [InlineData("zh_TW.UTF-8", "en_US.UTF-8", Language.Traditional)]
    [InlineData("C", "zh_CN.UTF-8", Language.English)]
    [InlineData("", "zh_CN", Language.Simplified)]
    [InlineData(null, null, null)]
    public void LC_ALL_goes_before_LANG(string? all, string? lang, Language? expected)
    {
        var variables = new Dictionary<string, string?> { ["LC_ALL"] = all, ["LANG"] = lang };
        Assert.Equal(expected, SystemLanguage.FromEnvironment(variables.GetValueOrDefault));
    }
}
