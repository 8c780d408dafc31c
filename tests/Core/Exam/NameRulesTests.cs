namespace LanternStreet.Tests.Core.Exam;

/// <summary>Tests of <see cref="InputLimit"/> and <see cref="RandomName"/>.</summary>
public class NameRulesTests
{
    [Theory]
    [InlineData("Ann", NameError.None)]
    [InlineData("O'Neill", NameError.None)]
    [InlineData("sixteenlettersss", NameError.None)]
    [InlineData("seventeenletterss", NameError.TooLong)]
    [InlineData("八个中文字正好的", NameError.None)]
    [InlineData("九个中文字就太长了", NameError.TooLong)]
    [InlineData("", NameError.TooShort)]
    [InlineData("Ann Lee", NameError.ForbiddenCharacter)]
    [InlineData("\u3000\u3000", NameError.ForbiddenCharacter)]
    [InlineData("\u00a0\t", NameError.ForbiddenCharacter)]
    [InlineData("小满！", NameError.ForbiddenCharacter)]
    [InlineData("《小满", NameError.ForbiddenCharacter)]
    [InlineData("too long? The character is reported first", NameError.ForbiddenCharacter)]
    public void A_player_name_is_checked_for_characters_and_length(string name, NameError error) =>
        Assert.Equal(error, InputLimit.CreatePlayer(name));

    [Theory]
    [InlineData("\u200B")] // zero width
    [InlineData("\u202E\u2066")] // they turn the direction of writing
    [InlineData("\u0301")] // an accent without a letter
    [InlineData("\u3164")] // a blank that counts as a letter
    [InlineData("\u2800\uFE0F")]
    [InlineData("\U000E0041")] // outside the characters that a field can test one by one
    public void A_name_needs_a_character_that_can_be_seen(string name)
    {
        Assert.Equal(NameError.TooShort, InputLimit.CreatePlayer(name));
        Assert.Equal(NameError.TooShort, InputLimit.CreateCompanyName(name + name));
        Assert.NotNull(BirthRules.RefusalOfName(name));
    }

    [Fact]
    public void Invisible_characters_are_dropped_from_a_name()
    {
        const string Typed = "A\u200Bn\u202Ene\u0301\uFEFF";

        Assert.Equal("Anne\u0301", InputLimit.JoinWords(Typed));
        Assert.Equal("Anne\u0301", string.Concat(Typed.Where(InputLimit.AllowsTyping)));
        Assert.Equal(NameError.None, InputLimit.CreatePlayer(Typed));
    }

    [Theory]
    [InlineData("a", NameError.TooShort, NameError.None)]
    [InlineData("ab", NameError.None, NameError.None)]
    [InlineData("灯", NameError.None, NameError.None)]
    [InlineData("abcdefgh", NameError.None, NameError.None)]
    [InlineData("abcdefghi", NameError.TooLong, NameError.None)]
    [InlineData("五个中文字", NameError.TooLong, NameError.None)]
    [InlineData("abcdefghijk", NameError.TooLong, NameError.TooLong)]
    public void Companies_and_games_have_shorter_names(string name, NameError companyError, NameError gameError)
    {
        Assert.Equal(companyError, InputLimit.CreateCompanyName(name));
        Assert.Equal(gameError, InputLimit.CreateGameProjectName(name));
    }

    [Theory]
    [InlineData("Late Train", NameError.None, "Late Train")]
    [InlineData("  Late \u3000 Train ", NameError.None, "Late Train")]
    [InlineData("夜班 火车", NameError.None, "夜班 火车")]
    [InlineData("Late Train!", NameError.ForbiddenCharacter, "Late Train!")]
    [InlineData("   ", NameError.TooShort, "")]
    public void The_title_of_a_game_can_have_several_words(string typed, NameError error, string title)
    {
        Assert.Equal(error, NamingRules.ValidateTitle(typed));
        Assert.Equal(title, InputLimit.JoinWords(typed));
    }

    [Theory]
    [InlineData(" Red \u3000 Lamp ", "Red Lamp")]
    [InlineData("慢 慢来", "慢 慢来")]
    [InlineData("  ", "")]
    [InlineData("Red Lanterns", "")]
    public void The_name_of_a_company_can_have_several_words(string typed, string name)
    {
        var life = TestLife.CreateLife();

        Assert.Equal(name != "", life.Naming.NameCompany(typed));
        Assert.Equal(name, life.PlayerData.myCompanyName);
    }

    [Theory]
    [InlineData(LanguageId.SimplifiedChinese, "阳光下的", "上官天河")]
    [InlineData(LanguageId.SimplifiedChinese, "寂寞小", "独孤°冷兮")]
    [InlineData(LanguageId.TraditionalChinese, "陽光下的", "獨孤°冷兮")]
    [InlineData(LanguageId.English, "Tumble", "Picklethwaite")]
    public void Every_random_name_is_valid(int language, string longSurname, string fullName)
    {
        var dice = new Random(1);
        var names = Enumerable.Range(0, 20_000).Select(_ => RandomName.Draw(dice, language)).ToHashSet();

        Assert.All(names, name => Assert.Equal(NameError.None, InputLimit.CreatePlayer(name)));
        Assert.Contains(names, name => name.StartsWith(longSurname));
        Assert.Contains(fullName, names);
    }
}
