namespace LanternStreet.Tests.Core.Rules;

public class GameFuncTests
{
    [Theory]
    [InlineData(-20_000, "-20000", "-20000", "-20000")]
    [InlineData(999, "999", "999", "999")]
    [InlineData(1500, "1500", "1.5K", "1500")]
    [InlineData(9999, "9999", "9.999K", "9999")]
    [InlineData(10_000, "10.00K", "10K", "10000")]
    [InlineData(123_456, "123.46K", "123.456K", "123456")]
    [InlineData(999_999, "1000.00K", "999.999K", "999999")]
    [InlineData(1_000_000, "1.00M", "1M", "1000000")]
    [InlineData(100_000_000, "100.00M", "100M", "100.0M")]
    [InlineData(long.MaxValue, "9.22ab", "9.22337203685478ab", "9.2ab")]
    public void Large_numbers_are_abbreviated(long number, string usual, string narrow, string money) =>
        Assert.Equal(
            (usual, narrow, money),
            (GameFunc.NumDispose(number), GameFunc.NumDispose2(number), GameFunc.MoneyDispose(number)));

    [Theory]
    [InlineData(9999, "9999", "9999")]
    [InlineData(38_910, "3.89万", "3.89萬")]
    [InlineData(123_456_789, "1.23亿", "1.23億")]
    [InlineData(2_500_000_000_000, "2.50万亿", "2.50兆")]
    public void Chinese_counts_in_steps_of_ten_thousand(long number, string simplified, string traditional) => Assert.Equal(
        (simplified, traditional),
        (GameFunc.NumDispose(number, LanguageId.SimplifiedChinese), GameFunc.NumDispose(number, LanguageId.TraditionalChinese)));

    [Fact]
    public void A_narrow_Chinese_number_has_no_trailing_zeros() =>
        Assert.Equal(("9999", "6万"), (GameFunc.NumDispose2(9999, LanguageId.SimplifiedChinese), GameFunc.NumDispose2(60_000, LanguageId.SimplifiedChinese)));
}
