using static LanternStreet.Tests.Core.TestLife;

namespace LanternStreet.Tests.Core.Companies;

public class StaffMarketRulesTests
{
    [Fact]
    public void A_former_employee_asks_a_higher_salary_only_of_the_same_company()
    {
        var life = CreateLifeWith(null, ("Staff", """
            {"id":7,"baseSalary":3001}
            {"id":8,"baseSalary":3000}
            """));

        life.Staff.baseSalaryUp(7);
        life.Staff.baseSalaryUp(7);

        Assert.Equal((6751, 3000), (life.Staff.GetAskedSalary(7), life.Staff.GetAskedSalary(8)));
        life.PlayerData.gameCompanyBase = new();
        Assert.Equal(3001, life.Staff.GetAskedSalary(7));
    }
}
