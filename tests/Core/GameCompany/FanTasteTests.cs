namespace LanternStreet.Tests.Core.GameCompany;

public class FanTasteTests
{
    readonly DataManager life = TestStudio.Create();

    GameCompanyBase Company => life.PlayerData.gameCompanyBase;

    [Theory]
    [InlineData("", false, false)]
    [InlineData("A", true, false)]     // a second part is welcome
    [InlineData("AA", false, true)]
    [InlineData("ABC", true, false)]
    [InlineData("ABCD", false, false)]
    [InlineData("ABCDABCDABCDABCDABCD", false, false)]
    [InlineData("ABCDABCDABCDABCDABCDABCD", false, true)]
    public void A_repeat_that_comes_too_soon_tires_the_fans_at_once(string released, bool isTooSoon, bool isTired)
    {
        foreach (var kind in released) life.FanTaste.Remember(kind);

        Assert.Equal((isTooSoon, isTired), (life.FanTaste.IsTooSoonFor('A'), life.FanTaste.IsTiredOf('A')));
    }

    [Theory]
    [InlineData(1, 5)]
    [InlineData(4, 5)]
    [InlineData(5, 10)]
    public void The_fans_forget_in_the_year_that_was_announced(int year, int yearOfForgetting)
    {
        Company.years = year;
        Company.developedProjectIdList = [1];
        Assert.Equal(yearOfForgetting, life.FanTaste.YearOfForgetting);

        while (Company.developedProjectIdList.Count > 0) life.ChangeDate(1, 0, 0, 0, 0);

        Assert.Equal(yearOfForgetting, Company.years);
    }
}
