using LanternStreet.Tests.Core.GameCompany;

namespace LanternStreet.Tests.Core.Ecommerce;

public class ShopMarketTests
{
    readonly DataManager life = TestShop.Create();

    BusinessCompanyBase Shop => life.PlayerData.businessCompanyBase;

    [Theory]
    [InlineData(2, false, 150)]
    [InlineData(2, true, 225)]
    [InlineData(1, false, 100)]
    [InlineData(4, false, 60)]
    [InlineData(0, true, 150)] // sells all year
    public void A_good_is_dear_in_its_season_and_when_everybody_wants_it(int season, bool isWanted, int price)
    {
        var supply = life.GameData.AllBusinessSupplys[0] with { price = 100, season = season };
        if (isWanted) Shop.wantedGoods.Add(supply.id);
        Assert.Equal((2, price), (life.PlayerData.month, life.ShopMarket.PriceOf(supply)));
    }

    [Fact]
    public void Each_Monday_other_goods_are_wanted_and_the_prices_follow()
    {
        var supply = life.GameData.AllBusinessSupplys[0];
        var line = life.AddGoods(price: life.ShopMarket.PriceOf(supply));
        ShopStockRules.SetPrice(line, line.mPrice / 2);
        List<int> wantedBefore = [];
        for (var week = 0; week < 20; week++)
        {
            life.PassDays(7);
            Assert.Equal(4, Shop.wantedGoods.Distinct().Count());
            Assert.Empty(Shop.wantedGoods.Intersect(wantedBefore));
            Assert.Equal(life.ShopMarket.PriceOf(supply), line.mPrice);
            Assert.Equal(2, ShopStockRules.PriceFactorOf(line)); // as many customers as the owner has chosen
            wantedBefore = Shop.wantedGoods;
        }
    }

    [Theory]
    [InlineData(29_999, 100)]
    [InlineData(30_000, 80)]
    public void A_good_that_was_sent_to_everybody_is_cheaper_for_a_week(int parcels, int price)
    {
        var supply = life.GameData.AllBusinessSupplys[0] with { price = 100, season = 0 };
        life.AddGoods().weekParcels = parcels;
        foreach (var expected in new[] { price, 100 })
        {
            life.PassDays(7);
            Shop.wantedGoods.Clear();
            Assert.Equal(expected, life.ShopMarket.PriceOf(supply));
        }
    }

    [Theory]
    [InlineData(95, 95)]
    [InlineData(1000, 1000)]
    public void One_loud_advert_counts_no_further_than_the_packers_can_send(int capacity, long bestDay)
    {
        Shop.fans = 1_000_000;
        life.AddGoods();
        life.SetCapacity(capacity);

        life.ShopDays.Run();

        Assert.Equal(bestDay, life.ShopStock.BestDay);
    }

    [Theory]
    [InlineData(100_000, 100_000, 50_000)] // five times the most of one order
    [InlineData(20_000, 100_000, 20_000)] // what fits into the warehouse
    [InlineData(100_000, 300, 0)] // there is enough of it
    public void One_press_buys_what_a_week_will_need(int storage, long orders, int units)
    {
        (Shop.stores, Shop.funds) = (storage, 10_000_000);
        var line = life.AddGoods(amount: 0, orders: orders);
        life.SetCapacity(10_000);
        if (units == 0) line.amount = 2000;

        var order = life.ShopRestock.CreateOrder();
        life.ShopStock.Buy(order);

        Assert.Equal(units, order.Units);
        Assert.Equal(units == 0, life.ShopRestock.RefusalOf(order) != null);
        Assert.Equal(units == 0 ? 2000 : units, line.amount);
    }
}
