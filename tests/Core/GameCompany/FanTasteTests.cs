namespace LanternStreet.Tests.Core.GameCompany;

public class FanTasteTests
{
    readonly DataManager life = TestStudio.Create();

    GameCompanyBase Company => life.PlayerData.gameCompanyBase;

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
