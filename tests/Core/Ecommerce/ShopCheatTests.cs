using LanternStreet.Core.DevTools;

namespace LanternStreet.Tests.Core.Ecommerce;

public class ShopCheatTests
{
    readonly DataManager life = TestShop.Create();

    [Fact]
    public void Eight_complaints_are_added_and_five_of_them_pass_across_the_room()
    {
        new ShopCheatRules(life).addCpmplaint();

        var shop = life.PlayerData.businessCompanyBase;
        Assert.Equal((8, 5), (shop.complains.Count, shop.complainBarrages.Count));
    }

    [Fact]
    public void A_start_up_is_locked_for_the_weeks_of_its_row_and_an_unknown_one_adds_nothing()
    {
        var row = life.GameData.AllMyCompanyInvests[0];
        var cheats = new ShopCheatRules(life);
        cheats.addInvest(row.id);
        cheats.addInvest(-1);

        var invest = Assert.Single(life.PlayerData.businessCompanyBase.MyCompanyInvests);
        Assert.InRange(invest.daysLimit, 7 * row.sellWeek[0], 7 * row.sellWeek[1]);
        Assert.Equal(row.cost * 10_000L, life.PlayerData.businessCompanyBase.FundFlus.Sum(month => month.investCost));
    }
}
