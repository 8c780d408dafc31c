namespace LanternStreet.Tests.Core.GameCompany;

public class IndustryNewsTests
{
    [Fact]
    public void Another_kind_of_advert_works_best_every_two_weeks()
    {
        var life = TestStudio.Create();
        var trend = life.PlayerData.gameCompanyBase.gcCurrentAD.bonus;
        for (var fortnight = 0; fortnight < 20; fortnight++)
        {
            life.PassDays(14);
            life.Studio.BeginVisit().Arrive();
            Assert.NotEqual(trend, life.PlayerData.gameCompanyBase.gcCurrentAD.bonus);
            trend = life.PlayerData.gameCompanyBase.gcCurrentAD.bonus;
        }
    }
}
