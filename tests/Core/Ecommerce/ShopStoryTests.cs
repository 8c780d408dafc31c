namespace LanternStreet.Tests.Core.Ecommerce;

public class ShopStoryTests
{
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
}
