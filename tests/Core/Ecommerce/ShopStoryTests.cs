namespace LanternStreet.Tests.Core.Ecommerce;

public class ShopStoryTests
{
    /// <summary>The step that offers the second warehouse for 5,500,000, and 10 for each unit of storage.</summary>
    const int WarehouseOffer = 110000;

    [Theory]
    [InlineData(5_520_001, 2)]
    [InlineData(5_520_000, 1)] // the rent would close the shop
    public void A_move_costs_the_rent_that_is_offered_and_booked(int funds, int officeLevel)
    {
        var life = TestShop.Create(funds);
        var shop = life.PlayerData.businessCompanyBase;
        life.Events.Start(new EventStart(EventKind.Company, WarehouseOffer));
        Assert.Contains("5,520,000", life.Events.CurrentPage!.Line.Text);

        life.Events.Answer(0);
        while (life.Events.CurrentPage is { Prompt: null }) life.Events.Advance();

        var rent = officeLevel == 2 ? 5_520_000 : 0;
        Assert.Equal((officeLevel, funds - rent), (shop.officeLevel, shop.funds));
        Assert.Equal((rent, rent), (shop.monthly.otherCost, shop.FundFlus.Sum(month => month.rentCost)));
    }

    [Fact]
    public void The_stories_of_the_first_years_come_one_at_a_time()
    {
        var life = TestShop.Create(funds: 2_000_000_000);
        var player = life.PlayerData;
        var stories = life.GameData.AllBaseEventControls
            .Where(rule => rule.myCompanyType == CompanyType.OnlineShop && rule.mainCondition == CompanyEventTrigger.TwiceAMonth)
            .Select(rule => rule.id)
            .ToList();
        life.CompanyEventQueue.AddTriggeredBaseEventTrendID(life.GameData.AllBaseEvents.Find(BaseEventId.FirstHiring)!);
        foreach (var _ in life.GameData.AllBusinessSupplys) life.AddGoods();

        var told = new List<int>();
        for (var day = 0; day < 3 * 112; day++)
        {
            player.energy = 100;
            life.ChangeDate(0, 0, 1, 0, 0);
            var due = player.waitingBaseEvents.Intersect(stories).ToList();
            Assert.InRange(due.Count, 0, 1);
            told.AddRange(due);
            player.waitingBaseEvents.Clear();
        }
        Assert.Equal(stories, told);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_story_about_a_good_waits_until_the_shop_has_offered_it(bool isOffered)
    {
        const int firstHangerReturns = 140100;
        var life = TestShop.Create();
        life.CompanyEventQueue.AddTriggeredBaseEventTrendID(life.GameData.AllBaseEvents.Find(BaseEventId.FirstHiring)!);
        var hanger = life.AddGoods();
        if (!isOffered) (hanger.state, hanger.sPrice) = (0, hanger.pPrice);

        life.ChangeDate(0, 0, 21, 0, 0);

        Assert.Equal(isOffered, life.PlayerData.waitingBaseEvents.Contains(firstHangerReturns));
    }
}
