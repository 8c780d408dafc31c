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

    [Theory]
    [InlineData(52004, 10, 18)] // the money comes one step after the answer
    [InlineData(52021, 8, 18.4)]
    public void An_investor_names_the_share_before_the_answer(int offer, int share, double ownerPercent)
    {
        var life = TestStudio.Create();
        life.Events.Start(new EventStart(EventKind.Company, offer));
        while (life.Events.CurrentPage is { Prompt: null }) life.Events.Advance();
        Assert.Equal(share, ((AnswerPrompt)life.Events.CurrentPage!.Prompt!).ShareForSale);
        Assert.Equal(ownerPercent, life.AnnualMeeting.OwnerPercentAfter(share), precision: 3);

        life.Events.Answer(0);
        while (life.Events.CurrentPage != null) life.Events.Advance();

        Assert.Equal(ownerPercent, life.AnnualMeeting.OwnerPercent, precision: 3);
    }

    [Fact]
    public void The_newspaper_asks_for_a_picture_as_soon_as_the_company_is_listed()
    {
        const int listingOffer = 54001;
        const int frontPage = 145500;
        var life = TestStudio.Create(funds: 100_000);
        life.PlayerData.gameCompanyBase.onSaleProjects = [new OnSaleProject { daySales = 1_000, price = 10 }];
        life.Events.Start(new EventStart(EventKind.Company, listingOffer));
        while (life.Events.CurrentPage is { Prompt: null }) life.Events.Advance();
        Assert.Equal(7, ((AnswerPrompt)life.Events.CurrentPage!.Prompt!).DaysAway);

        life.Events.Answer(0);
        while (life.Events.CurrentPage != null) life.Events.Advance();

        Assert.True(life.PlayerData.gameCompanyBase.Listing);
        Assert.Equal(frontPage, life.Events.FindDue(EventKind.Company)?.StepId);
    }
}
