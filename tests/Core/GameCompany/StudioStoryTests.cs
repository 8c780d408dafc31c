namespace LanternStreet.Tests.Core.GameCompany;

public class StudioStoryTests
{
    [Theory]
    [InlineData(145100, 10_000)]
    [InlineData(145300, 15_000)]
    public void The_company_pays_its_boss_out_of_its_funds(int story, int pay)
    {
        var life = TestStudio.Create();
        var (cash, funds) = (life.PlayerData.money, life.PlayerData.gameCompanyBase.funds);
        life.Events.Start(new EventStart(EventKind.Company, story));
        while (life.Events.CurrentPage is { } page)
        {
            if (page.Prompt == null) life.Events.Advance();
            else life.Events.Answer(0);
        }

        Assert.Equal((cash + pay, funds - pay), (life.PlayerData.money, life.PlayerData.gameCompanyBase.funds));
    }
}
