using LanternStreet.Tests.Bench.Companies;

namespace LanternStreet.Tests.GameCompany;

public class FirstYearTests
{
    const int MostWeeksWithoutNews = 6;

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    public void An_owner_without_a_phone_is_offered_the_larger_office_and_never_waits_long_for_news(int season)
    {
        var studio = new SimulatedStudio(StudioOwner.Average, TestGame.Tables, seed: 1, season) { HasPhone = false };
        studio.WorkYears(1);

        Assert.False(studio.Life.checkPhone());
        Assert.Equal(2, studio.Life.PlayerData.gameCompanyBase.officeLevel);
        Assert.InRange(studio.LongestWaitInWeeks, 1, MostWeeksWithoutNews);
    }
}
