using LanternStreet.Tests.Core.Data;

namespace LanternStreet.Tests.Core.Rules;

public class StudyAndInvestmentTests
{
    readonly DataManager life;

    public StudyAndInvestmentTests()
    {
        var tables = ContentFixture.Tables(
            ("Certificate", """
                {"id":40}
                {"id":42}
                {"id":45}
                {"id":48}
                {"id":50}
                """),
            ("Book", """
                {"id":1}
                {"id":2}
                {"id":3}
                """),
            ("Invest", """
                {"id":5,"costMoney":800,"sellDay":4,"rewardDay":7}
                {"id":6,"costMoney":900}
                """),
            ("CompanyTask", """
                {"id":1,"type":1}
                {"id":2,"type":2}
                """),
            ("CompanyAttr", """{"id":2,"attrList":[1,2,3,4,5]}"""));
        life = DataManager.NewLife(tables, new SilentShell(), new StoppedClock(), new Random(1));
    }

    [Fact]
    public void A_certificate_is_earned_once_and_the_first_one_opens_the_college()
    {
        life.PlayerData.UnlockCollege = 0;

        foreach (var id in new[] { 50, 48, 48, 99 }) life.GetCerById(id);

        Assert.Equal([50, 48], life.PlayerData.cers.Select(cer => cer.id));
        Assert.Equal(1, life.PlayerData.UnlockCollege);
    }

    [Theory]
    [InlineData(new[] { 40, 42, 45 }, 42)]
    [InlineData(new[] { 45 }, 0)]
    [InlineData(new int[0], 0)]
    public void The_best_writing_certificate_counts(int[] held, int best)
    {
        foreach (var id in held) life.GetCerById(id);

        Assert.Equal(best, life.GetWritingCerId());
    }

    [Fact]
    public void An_older_life_learns_of_new_books_and_keeps_its_own()
    {
        life.PlayerData.books = [new MyBook { id = 1, isOwn = true }];

        life.SyncPlayerBookData();
        life.SyncPlayerBookData();

        Assert.Equal([(1, true), (2, false), (3, false)], life.PlayerData.books.Select(book => (book.id, book.isOwn)));
    }

    [Fact]
    public void An_investment_is_owned_once_at_the_price_paid()
    {
        var shown = 0;
        life.AddInvestEvent += () => shown++;

        life.AddInvest(5, 3000);
        life.AddInvest(5, 1);
        life.AddInvest(6, 0);
        life.RemoveInvestById(7);

        Assert.Equal([(5, 3000, 4, 7), (6, 900, 0, 0)],
            life.PlayerData.myInvests.Select(invest => (invest.id, invest.cost, invest.sellDays, invest.rewardDayTemp)));
        Assert.Equal(2, shown);
    }

    [Fact]
    public void Only_an_investment_without_a_mark_can_be_sold_today()
    {
        life.AddInvest(5, 0);
        life.PlayerData.myInvests[0].state = 1;

        Assert.True(life.checkMyInvest(5));
        Assert.False(life.checkMyInvest2(5));
    }

    [Fact]
    public void A_company_has_its_own_goals_attributes_and_staff()
    {
        life.PlayerData.gameCompanyBase.staffs.Add(new GameCompanyStaff { jobId = 3 });
        Assert.Null(life.GetPlayerAttrsInCompany());
        Assert.False(life.GetStaffByType(3));

        life.PlayerData.myCompanyType = 2;
        life.InitCompanyTask();
        life.InitCompanyTask();

        Assert.Equal([(1, 1, 0), (2, 2, 0)], life.PlayerData.myCompanyTasks.Select(task => (task.id, task.type, task.status)));
        Assert.Equal(new Attributes(1, 2, 3, 4, 5), life.GetPlayerAttrsInCompany());
        Assert.True(life.GetStaffByType(3));
    }
}
