using LanternStreet.Tests.Core.Events;

namespace LanternStreet.Tests.Core.GameCompany;

public class StudioDuesTests
{
    const int Cost = 100_000;
    const int Rent = 120_000;

    static readonly int[] Payments = [BaseEventId.YearlyTax, BaseEventId.AnnualMeeting];

    [Theory]
    [InlineData(1, 3, 20, 40_000 + 300_000 + 400_000)] // the tax, and the annual meeting on the first day of summer
    [InlineData(2, 3, 1, 40_000 + 400_000 + Rent)] // the meeting, and a rent that is due together with the salaries
    [InlineData(3, 3, 20, 40_000 + Rent)]
    [InlineData(3, 4, 2, 40_000)]
    [InlineData(4, 1, 1, 40_000 + 135_000 + Rent)] // the tax on this year's profit, which the purchase lowers
    public void What_is_left_after_a_purchase_is_enough_for_what_is_due_by_the_next_season(int month, int rentMonth, int rentDay, long due)
    {
        var life = TestStudio.Create();
        life.AddProp2(GoodsId.BrickPhone, 1);
        var company = life.PlayerData.gameCompanyBase;
        foreach (var staff in company.staffs) staff.salary = 10_000;
        (company.years, company.rentCost, company.payRentDate, company.payRent) = (2, Rent, [rentMonth, rentDay], rentMonth < month);
        company.agedFundFlus = [new GameCompanyFundFlu { gameIncome = 2_000_000 }];
        life.CompanyTax.countTax(0);
        life.PlayerData.SetDate(month, day: 9, hour: 10, year: 2001);
        life.GoTo(PlaceId.Street);
        life.PassDays(1);
        company.FundFlus[0].gameIncome = 1_000_000;

        company.funds = Cost + due;
        Assert.Equal(due, life.StudioCalendar.ComingPaymentsAfter(Cost));
        Assert.Equal((true, false), (life.StudioCalendar.WouldSurvive(Cost), life.StudioCalendar.WouldSurvive(Cost + 10)));

        life.StudioAccount.Pay(Cost, account => ref account.devCost);
        life.PassDays(DataManager.DaysPerMonth - 9);
        life.GoTo(PlaceId.GameCompany);
        if (life.CompanyEventQueue.checkCompanyRent()) Play(BaseEventController.triggerPhoneRentEvent());
        var waiting = life.PlayerData.waitingBaseEvents.Select(id => life.GameData.AllBaseEventControls.Find(id)!.eventHeadID).ToList();
        foreach (var step in waiting.Intersect(Payments)) Play(new EventStart(EventKind.Company, step));

        Assert.Equal((true, 0), (life.Studio.IsOpen, company.funds));

        void Play(EventStart start)
        {
            life.Events.Start(start);
            life.Events.PlayToEnd();
        }
    }

    [Fact]
    public void A_wait_over_New_Year_is_taxed_with_all_that_the_old_year_has_earned()
    {
        var life = TestStudio.Create();
        var company = life.PlayerData.gameCompanyBase;
        company.years = 1;
        company.onSaleProjects.Add(new OnSaleProject { daySales = 10_000, price = 100 });
        life.PlayerData.SetDate(month: 4, day: 25, hour: 10);
        life.PassDays(1);

        life.ChangeDate(0, 0, 5, 0, 0);

        Assert.Equal((company.agedFundFlus.Sum(month => month.gameIncome), true), (company.agedInfo[0], company.agedInfo[3] > 0));
    }

    [Fact]
    public void A_rent_that_was_due_while_the_owner_worked_over_New_Year_is_asked_for_afterwards()
    {
        var life = TestStudio.Create();
        life.AddProp2(GoodsId.BrickPhone, 1);
        var company = life.PlayerData.gameCompanyBase;
        (company.rentCost, company.payRentDate) = (Rent, [4, 27]);
        life.PlayerData.SetDate(month: 4, day: 25, hour: 10);

        life.ChangeDate(0, 0, 5, 0, 0);

        Assert.True(life.CompanyEventQueue.checkCompanyRent());
    }

    [Fact]
    public void The_tax_is_due_once_a_year_also_if_days_pass_together_over_the_end_of_spring()
    {
        var life = TestStudio.Create();
        life.PlayerData.gameCompanyBase.years = 2;
        life.PlayerData.gameCompanyBase.agedFundFlus = [new GameCompanyFundFlu { gameIncome = 2_000_000 }];
        life.PlayerData.SetDate(month: 1, day: 25, hour: 10);
        life.PassDays(1);
        var tax = Assert.Single(life.PlayerData.waitingBaseEvents, IsTax);
        life.CompanyEventQueue.RemoveWaitingBaseEvent(tax);

        life.ChangeDate(0, 0, 4, 0, 0);

        Assert.DoesNotContain(life.PlayerData.waitingBaseEvents, IsTax);

        bool IsTax(int ruleId) => life.GameData.AllBaseEventControls.Find(ruleId)?.eventHeadID == BaseEventId.YearlyTax;
    }
}
