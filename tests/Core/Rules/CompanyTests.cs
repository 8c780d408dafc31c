using static LanternStreet.Tests.Core.TestLife;

namespace LanternStreet.Tests.Core.Rules;

public class CompanyTests
{
    [Theory]
    [InlineData(CompanyType.GameCompany, PlaceId.GameCompany, 1000, true)]
    [InlineData(CompanyType.GameCompany, PlaceId.GameCompany, 1001, false)]
    [InlineData(CompanyType.GameCompany, PlaceId.Street, 1001, true)] // the player is not in the office
    [InlineData(CompanyType.OnlineShop, PlaceId.OnlineShop, 999, true)]
    [InlineData(CompanyType.OnlineShop, PlaceId.OnlineShop, 1000, false)]
    public void A_company_without_money_closes_in_its_office(int company, int place, long spent, bool staysOpen)
    {
        var life = CreateLife();
        var player = life.PlayerData;
        player.myCompanyType = company;
        player.waitingBaseEvents = [3];
        player.gameCompanyBase.funds = 1000;
        player.businessCompanyBase.funds = 1000;
        life.senceNow = new() { id = place };

        life.RefreshFunds(-spent);

        Assert.Equal(staysOpen ? company : CompanyType.None, player.myCompanyType);
        Assert.Equal(staysOpen ? [3] : [], player.waitingBaseEvents);
        var funds = company == CompanyType.GameCompany ? player.gameCompanyBase.funds : player.businessCompanyBase.funds;
        Assert.Equal(staysOpen ? 1000 - spent : 0, funds);
    }

    [Fact]
    public void Tasks_attribute_thresholds_and_staff_belong_to_the_owned_company()
    {
        var life = CreateLifeWith(null,
            ("CompanyTask", """
                {"id":1,"type":1}
                {"id":2,"type":2}
                """),
            ("CompanyAttr", """{"id":2,"attrList":[1,2,3,4,5]}"""));
        life.PlayerData.gameCompanyBase.staffs.Add(new GameCompanyStaff { jobId = 3 });
        Assert.Null(life.GetPlayerAttrsInCompany());
        Assert.False(life.GetStaffByType(3));

        life.PlayerData.myCompanyType = CompanyType.GameCompany;
        life.InitCompanyTask();
        life.InitCompanyTask();

        Assert.Equal([(1, 1, 0), (2, 2, 0)], life.PlayerData.myCompanyTasks.Select(task => (task.id, task.type, task.status)));
        Assert.Equal(new Attributes(Leader: 1, Social: 2, Foresight: 3, Passion: 4, Iq: 5), life.GetPlayerAttrsInCompany());
        Assert.True(life.GetStaffByType(3));
    }
}
