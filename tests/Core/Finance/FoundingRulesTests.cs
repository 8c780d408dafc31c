using static LanternStreet.Tests.Core.TestLife;

namespace LanternStreet.Tests.Core.Finance;

public class FoundingRulesTests
{
    [Theory]
    [InlineData(CompanyType.None, 0, 0)]
    [InlineData(CompanyType.None, 1, FoundingRules.Txt.NotEnoughCapital)]
    [InlineData(CompanyType.OnlineShop, 0, FoundingRules.Txt.HasCompany)]
    public void Registration_needs_the_capital_and_no_other_company(int ownedCompany, int coinsMissing, int refusal)
    {
        const int Cash = 500;
        var life = CreateLife();
        life.PlayerData.myCompanyType = ownedCompany;
        life.PlayerData.money = Cash;
        life.PlayerData.bankAccount = FoundingRules.CapitalFor(CompanyType.GameCompany) - Cash - coinsMissing;

        Assert.Equal(refusal, life.Founding.RefusalOfRegistration());
    }
}
