using LanternStreet.Tests.Core.GameCompany;

namespace LanternStreet.Tests.Core.Ecommerce;

public class ShopMarketTests
{
    readonly DataManager life = TestShop.Create();

    BusinessCompanyBase Shop => life.PlayerData.businessCompanyBase;

    [Theory]
    [InlineData(2, false, 150)]
    [InlineData(2, true, 300)]
    [InlineData(1, false, 100)]
    [InlineData(4, false, 60)]
    [InlineData(0, true, 200)] // sells all year
    public void A_good_is_dear_in_its_season_and_when_everybody_wants_it(int season, bool isWanted, int price)
    {
        var supply = life.GameData.AllBusinessSupplys[0] with { price = 100, season = season };
        if (isWanted) Shop.foundWishes.Add(supply.id);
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
            Assert.Equal(3, Shop.wantedGoods.Distinct().Count());
            Assert.Empty(Shop.wantedGoods.Intersect(wantedBefore));
            Assert.DoesNotContain(Shop.wantedGoods, id => life.ShopMarket.IsOutOfSeason(life.GameData.AllBusinessSupplys.Find(id)!));
            Assert.Equal(life.ShopMarket.PriceOf(supply), line.mPrice);
            Assert.Equal(2, ShopStockRules.PriceFactorOf(line)); // as many customers as the owner has chosen
            wantedBefore = Shop.wantedGoods;
        }
    }

    [Fact]
    public void What_everybody_wants_gets_dear_once_the_shop_has_sent_the_first_one()
    {
        life.SetCapacity(100);
        for (var i = 0; i < 2; i++) life.AddGoods(amount: 500, orders: 500, price: life.ShopMarket.PriceOf(life.GameData.AllBusinessSupplys[i]));
        var (wanted, other) = (Shop.goods[0], Shop.goods[1]);
        Shop.wantedGoods = [wanted.Id];
        var (price, usual) = (wanted.mPrice, other.mPrice);
        Assert.False(life.ShopMarket.Wishes.Single().IsFound);

        var first = life.ShopDays.Run();
        var second = life.ShopDays.Run();

        Assert.Equal([wanted.Id], first.FoundWishes);
        Assert.Equal(1, Shop.guessedWishes);
        Assert.Empty(second.FoundWishes);
        Assert.True(life.ShopMarket.Wishes.Single().IsFound);
        Assert.Equal((2 * price, 2 * price, usual), (wanted.mPrice, wanted.sPrice, other.mPrice));
        life.PassDays(7);
        Assert.False(life.ShopMarket.IsWanted(life.GameData.AllBusinessSupplys[0]));
    }

    [Theory]
    [InlineData(19_999, 100)]
    [InlineData(20_000, 70)]
    public void A_good_that_was_sent_to_everybody_is_cheaper_for_a_week(int parcels, int price)
    {
        var supply = life.GameData.AllBusinessSupplys[0] with { price = 100, season = 0 };
        life.AddGoods().weekParcels = parcels;
        foreach (var expected in new[] { price, 100 })
        {
            life.PassDays(7);
            Assert.Equal(expected, life.ShopMarket.PriceOf(supply));
        }
    }

    [Theory]
    [InlineData(1, true)]
    [InlineData(2, false)] // each takes half of the parcels
    public void A_good_gets_cheaper_on_the_day_on_which_everybody_has_one(int kinds, bool getsCheaper)
    {
        var market = life.ShopMarket;
        life.SetCapacity(25_000);
        for (var i = 0; i < kinds; i++) life.AddGoods(amount: 100_000, orders: 100_000, price: market.PriceOf(life.GameData.AllBusinessSupplys[i]));
        life.OnlineShop.BeginVisit().ChooseSchedule(WorkSchedule.FiveDays);
        life.PlayerData.SetDate(month: 2, day: 5, hour: 10); // one day is left
        var first = Shop.goods[0];
        var price = first.mPrice;
        Assert.Equal(getsCheaper, market.SoonCommon.Contains(first));

        var day = life.ShopDays.Run();

        Assert.Equal(getsCheaper, day.NowCommon.Contains(first.Id));
        Assert.Equal(getsCheaper, first.mPrice < price);
    }

    [Fact]
    public void The_best_day_is_the_one_with_most_orders_although_they_cannot_all_be_sent()
    {
        life.AddGoods();
        life.SetCapacity(95);
        Shop.fans = 1_000_000;
        var best = life.ShopDays.Run().Orders;
        Shop.fans = 0;

        life.ShopDays.Run();

        Assert.True(best > 95);
        Assert.Equal(best, life.ShopStock.BestDay);
    }

    [Fact]
    public void The_loudest_advert_does_not_bring_all_goods_to_a_new_shop()
    {
        Shop.funds = 7_000_000;
        foreach (var supply in life.GameData.AllBusinessSupplys.Where(life.ShopStock.IsOffered)) life.AddGoods(price: supply.price);
        life.ShopAdverts.Buy(ShopAdvert.All.MaxBy(advert => advert.MinVisitors)!);

        life.ShopDays.Run();

        Assert.Contains(life.GameData.AllBusinessSupplys, supply => !life.ShopStock.IsOffered(supply));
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

    [Theory]
    [InlineData(5000, ShopStockRules.UnitsForLowestPrice)]
    [InlineData(300, 300)]
    public void Goods_that_sell_slowly_are_bought_at_the_lowest_price_if_there_is_room(int storage, int units)
    {
        (Shop.stores, Shop.funds) = (storage, 10_000_000);
        life.AddGoods(amount: 0, orders: 50);

        Assert.Equal(units, life.ShopRestock.CreateOrder().Units);
    }

    [Theory]
    [InlineData(25, 1000, 800)]
    [InlineData(25, 200, 0)] // so few units cost more than they bring
    [InlineData(5, 1000, 0)] // sold at the lowest price
    public void Only_goods_that_earn_something_are_restocked(int price, int storage, int units)
    {
        Shop.stores = storage;
        life.AddGoods(amount: 0, orders: 500, price: 25).sPrice = price;

        var order = life.ShopRestock.CreateOrder();

        Assert.Equal((units, units == 0), (order.Units, life.ShopRestock.RefusalOf(order) != null));
    }

    [Fact]
    public void Goods_that_are_out_of_season_are_not_restocked()
    {
        var index = life.GameData.AllBusinessSupplys.ToList().FindIndex(life.ShopMarket.IsOutOfSeason);
        for (var i = 0; i <= index; i++) life.AddGoods(amount: 0, orders: 500).state = 0;
        var leftover = Shop.goods[index];
        leftover.state = 1;

        Assert.Equal(0, life.ShopRestock.CreateOrder().Units);
        Assert.Equal([leftover], life.ShopRestock.LinesLeftOut);
        Assert.Equal(ShopBottleneck.Unprofitable, life.ShopDays.Outlook.Bottleneck);
    }
}
