namespace LanternStreet.Tests.Core.Ecommerce;

public class ShopStockTests
{
    const int NoRoom = 20010;
    const int NoFunds = 20035;

    readonly DataManager life = TestShop.Create();

    BusinessCompanyBase Shop => life.PlayerData.businessCompanyBase;

    BusinessSupply Supply => life.GameData.AllBusinessSupplys[0] with { price = 10 };

    [Theory]
    [InlineData(100, new[] { 90, 80, 70, 61, 50, 40, 31, 31, 31 })]
    [InlineData(10, new[] { 9, 8, 7, 6, 5, 4, 3, 3, 3 })]
    [InlineData(1000, new[] { 900, 800, 700, 600, 500, 400, 300, 300, 300 })]
    public void Larger_orders_are_cheaper(int marketPrice, int[] prices) => Assert.Equal(
        prices,
        Enumerable.Range(1, 9).Select(lots => ShopStockRules.UnitPriceOf(Supply with { price = marketPrice }, 100 * lots)));

    [Fact]
    public void An_order_is_paid_stored_off_sale_and_averaged_with_the_stock()
    {
        var supply = Supply;
        foreach (var units in new[] { 100, 400 })
        {
            var order = new SupplyOrder(life);
            order.SetUnits(supply, units);
            life.ShopStock.Buy(order);
        }

        var line = Assert.Single(Shop.goods);
        Assert.Equal((500, 8, 8, 0), (line.amount, line.pPrice, line.sPrice, line.state));
        Assert.Equal((2_000_000 - 900 - 2400, 3300), (Shop.funds, Shop.monthly.purchaseCost));
        Assert.True(life.ShopStock.MarginOf(line) < 0);
        Assert.True(ShopStockRules.IsWaitingForSale(line));
    }

    [Theory]
    [InlineData(new[] { 100, 900 }, 63)] // 100 at 90 and 900 at 31 cost 36.9 each
    [InlineData(new int[0], 50)] // an older save knows only the purchase price of 50
    public void What_a_parcel_earns_counts_how_many_were_bought_at_each_price(int[] purchases, int earned)
    {
        var supply = life.GameData.AllBusinessSupplys[0] with { price = 100 };
        foreach (var units in purchases)
        {
            var order = new SupplyOrder(life);
            order.SetUnits(supply, units);
            life.ShopStock.Buy(order);
        }
        var line = purchases.Length == 0 ? life.AddGoods() : Shop.goods[0];

        Assert.Equal(earned, life.ShopStock.MarginAt(line, 100) + life.OnlineShop.Postage);
    }

    [Theory]
    [InlineData(0, false)]
    [InlineData(799, false)]
    [InlineData(800, true)]
    public void A_parcel_earns_the_same_on_the_shelves_as_in_the_choice_of_goods(int amount, bool hasCostOfStock)
    {
        var supply = life.GameData.AllBusinessSupplys[0];
        var line = life.AddGoods(amount, price: supply.price);
        line.unitCost = 50;
        var cost = hasCostOfStock ? 50 : ShopStockRules.UnitPriceOf(supply, ShopStockRules.UnitsForLowestPrice);

        Assert.Equal(line.mPrice - cost - life.OnlineShop.Postage, life.ShopStock.MarginOf(line));
        Assert.Equal(life.ShopStock.MarginOf(line), life.ShopStock.MarginOf(supply));
    }

    [Theory]
    [InlineData(100, new[] { 100 })]
    [InlineData(500, new[] { 100, 60 })]
    [InlineData(100_000, new[] { 100, 60, 40 })]
    public void Only_the_dearest_goods_are_restocked_for_which_the_packers_have_time(int capacity, int[] prices)
    {
        foreach (var price in new[] { 40, 100, 60 }) life.AddGoods(amount: 0, orders: 1000, price);
        life.SetCapacity(capacity);

        Assert.Equal(prices, life.ShopRestock.LinesWorthBuying.Select(line => line.mPrice));
        Assert.Equal(prices.Length, life.ShopRestock.CreateOrder().Lines.Count());
    }

    [Theory]
    [InlineData(true, 587)] // the orders for both soon open the next good
    [InlineData(false, 1000)]
    public void Restocking_takes_off_a_few_pieces_that_hold_up_the_packers(bool isGrowing, long parcels)
    {
        if (!isGrowing) Shop.TopDailyOrders = life.GameData.AllBusinessSupplys.Max(supply => supply.dailyOrders);
        life.AddGoods(amount: 87, orders: 100_000, price: 60);
        var plenty = life.AddGoods(amount: 100_000, orders: 100_000);
        life.SetCapacity(1000);
        Assert.Equal(587, life.ShopDays.Outlook.Parcels);

        life.ShopRestock.Buy(new SupplyOrder(life));

        Assert.Equal(parcels, life.ShopDays.Outlook.Parcels);
        Assert.Equal(!isGrowing, life.ShopStock.LinesOnSale.SequenceEqual([plenty]));
    }

    [Fact]
    public void The_owner_is_told_what_a_day_loses_at_the_lowest_prices()
    {
        var best = life.AddGoods(amount: 10_000, orders: 10_000);
        life.AddGoods(amount: 10_000, orders: 10_000, price: 50).state = 0;
        life.SetCapacity(1000);

        Assert.Equal(1000 * 100 - 500 * (20 + 10), life.ShopShelves.LostSalesInCheapSale);
        Assert.Equal((10_000, 10_000), (best.amount, best.orders));
    }

    [Theory]
    [InlineData(15_000)] // enough for one lot
    [InlineData(2_000_000)]
    public void The_best_goods_stay_on_sale_while_few_are_left_so_that_they_are_restocked(long funds)
    {
        Shop.TopDailyOrders = life.GameData.AllBusinessSupplys.Max(supply => supply.dailyOrders);
        (Shop.funds, Shop.stores) = (funds, 100_000);
        var best = life.AddGoods(amount: 50, orders: 100_000, price: 120);
        life.AddGoods(amount: 50_000, orders: 100_000, price: 70);
        life.SetCapacity(3000);

        life.ShopStock.BeginCheapSale();
        life.ShopStock.EndCheapSale();
        life.ShopRestock.Buy(life.ShopRestock.CreateOrder());

        Assert.True(best.amount > 50);
        Assert.True(ShopStockRules.IsOnSale(best));
    }

    [Theory]
    [InlineData(1000, 50_000, false)] // the packers would take their time from the better good
    [InlineData(100_000, 50_000, true)]
    [InlineData(1000, 0, false)] // better buy more of the other good
    public void A_cheap_good_is_offered_for_sale_only_if_the_shop_earns_more_with_it(int capacity, int amountOfOther, bool isOffered)
    {
        life.AddGoods(amountOfOther, orders: 50_000, price: 120);
        var cheap = life.AddGoods(amount: 10_000, orders: 10_000, price: 60);
        cheap.state = 0;
        var packers = life.GameData.AllBusinessStaffs.Find(BusinessStaffId.Packer)!;
        life.ShopStaff.Hire(packers, packers.numLimit);
        life.SetCapacity(capacity / packers.numLimit);

        Assert.Equal(isOffered, life.ShopStock.LinesToPutOnSale.SequenceEqual([cheap]));
        Assert.Equal(isOffered, life.ShopDays.Outlook.GoodsOffSale > 0);
    }

    [Fact]
    public void A_good_that_would_be_taken_off_again_at_once_is_not_offered_for_sale()
    {
        Shop.TopDailyOrders = life.GameData.AllBusinessSupplys.Max(supply => supply.dailyOrders);
        life.PlayerData.SetDate(month: 2, day: 5, hour: 10);
        life.AddGoods(amount: 50_000, orders: 3000, price: 120);
        life.AddGoods(amount: 400, orders: 3000, price: 70).state = 0;
        life.SetCapacity(1000);

        Assert.Empty(life.ShopStock.LinesToPutOnSale);
    }

    [Fact]
    public void The_first_goods_of_a_shop_all_come_on_sale_because_packers_can_be_hired_for_them()
    {
        var order = new SupplyOrder(life, addsRoom: true);
        foreach (var supply in life.GameData.AllBusinessSupplys.Where(life.ShopStock.IsOffered).OrderByDescending(life.ShopStock.MarginOf).Take(5))
            order.SetUnits(supply, ShopStockRules.UnitsForLowestPrice);
        life.ShopStock.Buy(order);

        life.ShopStock.FillShelves();

        Assert.Equal(5, life.ShopStock.LinesOnSale.Count());
    }

    [Theory]
    [InlineData(100)]
    [InlineData(800)]
    public void The_first_good_of_a_shop_is_offered_for_sale_however_many_were_bought(int units)
    {
        var order = new SupplyOrder(life);
        order.SetUnits(life.GameData.AllBusinessSupplys.Where(life.ShopStock.IsOffered).MaxBy(life.ShopStock.MarginOf)!, units);
        life.ShopStock.Buy(order);

        Assert.Equal(life.ShopStock.Lines, life.ShopStock.LinesToPutOnSale);
    }

    [Fact]
    public void Goods_that_were_all_taken_off_come_back_as_many_as_the_button_says()
    {
        Shop.TopDailyOrders = life.GameData.AllBusinessSupplys.Max(supply => supply.dailyOrders);
        life.AddGoods(amount: 50, orders: 100_000, price: 70);
        life.AddGoods(amount: 50_000, orders: 100_000, price: 120);
        life.SetCapacity(3000);
        life.ShopStock.ClearShelves();
        var goods = life.ShopStock.LinesToPutOnSale.ToList();

        life.ShopStock.FillShelves();

        Assert.Equal(goods, life.ShopStock.LinesOnSale);
    }

    [Fact]
    public void A_new_good_stays_on_sale_when_it_has_just_been_bought()
    {
        Shop.TopDailyOrders = life.GameData.AllBusinessSupplys.Max(supply => supply.dailyOrders);
        for (var i = 0; i < 3; i++) life.AddGoods(amount: 50_000, orders: 100_000, price: 120);
        life.SetCapacity(30_000);
        var cheap = life.ShopNewGoods.All.MinBy(life.ShopStock.MarginOf)!;

        life.ShopNewGoods.BuyAndSell(life.ShopNewGoods.CreateOrder([cheap]));

        Assert.True(ShopStockRules.IsOnSale(life.ShopStock.LineOf(cheap)!));
    }

    [Fact]
    public void What_the_owner_puts_on_sale_stays_there_when_others_are_restocked()
    {
        Shop.TopDailyOrders = life.GameData.AllBusinessSupplys.Max(supply => supply.dailyOrders);
        var few = life.AddGoods(amount: 50, orders: 100_000, price: 70);
        life.AddGoods(amount: 50_000, orders: 100_000, price: 120);
        life.SetCapacity(3000);
        Assert.Equal([few], life.ShopShelves.LinesInTheWay);
        life.ShopShelves.Choose(few, isOnSale: true);

        life.ShopRestock.Buy(new SupplyOrder(life));

        Assert.True(ShopStockRules.IsOnSale(few));
        Assert.Empty(life.ShopShelves.LinesInTheWay);
    }

    [Fact]
    public void A_dear_good_at_half_its_price_is_restocked_after_a_cheaper_one_that_earns_more()
    {
        var supplies = life.GameData.AllBusinessSupplys;
        var (cheap, dear) = (life.AddGoods(price: supplies[0].price), life.AddGoods(price: supplies[1].price));
        ShopStockRules.SetPrice(dear, ShopStockRules.PriceFor(dear, factor: 2));
        Assert.True(dear.sPrice > cheap.sPrice);
        life.SetCapacity(100_000);

        Assert.Equal([cheap, dear], life.ShopRestock.LinesWorthBuying);
    }

    [Fact]
    public void One_step_of_useful_storage_makes_room_for_the_whole_week()
    {
        life.SetCapacity(100_000);
        for (var i = 0; i < 3; i++) life.AddGoods(amount: 600, orders: 50_000);
        Assert.True(life.ShopRestock.MissingRoom > 0);

        life.ShopCapacity.AddStorage(life.ShopCapacity.UsefulStorage);

        Assert.Equal((0, false), (life.ShopRestock.MissingRoom, life.ShopCapacity.NeedsStorage()));
        Assert.Equal(2_000_000, Shop.funds);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)] // the sale goes on with the new good
    public void One_press_buys_a_new_good_for_a_week_and_sells_it(bool isCheapSale)
    {
        life.AddGoods();
        Shop.stores = 1000;
        var supply = life.GameData.AllBusinessSupplys.Where(row => row.dailyOrders > 0).MaxBy(row => row.price)!;
        Shop.TopDailyOrders = supply.dailyOrders;
        if (isCheapSale) life.ShopStock.BeginCheapSale();

        life.ShopNewGoods.BuyAndSell(life.ShopNewGoods.CreateOrder([supply]));

        var line = life.ShopStock.LineOf(supply)!;
        Assert.Equal((800, ShopStockRules.UnitPriceOf(supply, 800), true), (line.amount, line.pPrice, ShopStockRules.IsOnSale(line)));
        Assert.Equal((isCheapSale, !isCheapSale), (life.ShopStock.IsCheapSale, line.sPrice == supply.price));
        Assert.False(life.ShopNewGoods.IsNew(supply));
    }

    [Fact]
    public void A_good_earns_in_a_week_what_it_is_said_to_earn()
    {
        var supply = life.GameData.AllBusinessSupplys.MaxBy(row => row.price)!;
        Shop.TopDailyOrders = supply.dailyOrders;
        life.SetCapacity(50);
        var said = life.ShopNewGoods.WeekProfitOf(supply);
        life.ShopNewGoods.BuyAndSell(life.ShopNewGoods.CreateOrder([supply]));
        var unitCost = life.ShopStock.LineOf(supply)!.unitCost;

        life.OnlineShop.Visit.ChooseSchedule(WorkSchedule.FiveDays);
        while (life.OnlineShop.Visit.WorkDay() != null) { }

        var week = life.ShopReports.Week;
        Assert.Equal(said, week.Sales.Value - week.Postage.Value - (long)(week.Parcels * unitCost));
    }

    [Fact]
    public void A_new_good_that_brings_more_for_each_parcel_also_does_in_its_comparison_with_an_old_one()
    {
        for (var i = 0; i < 3; i++) life.AddGoods(price: life.GameData.AllBusinessSupplys[i].price);
        life.SetCapacity(300);
        var old = life.ShopNewGoods.BestSoFar!;
        var newGood = life.GameData.AllBusinessSupplys.Where(supply => supply.price > old.price).MinBy(supply => supply.price)!;

        Assert.True(life.ShopNewGoods.WeekProfitOf(newGood) > life.ShopNewGoods.WeekProfitOf(old));
    }

    [Fact]
    public void A_sale_of_everything_at_the_lowest_prices_ends_with_the_goods_that_were_on_sale_before()
    {
        var (onSale, offSale) = (life.AddGoods(), life.AddGoods());
        ShopStockRules.SetOnSale(offSale, isOnSale: false);

        life.ShopStock.BeginCheapSale();
        Assert.True(life.ShopStock.IsCheapSale);
        Assert.Equal([onSale, offSale], life.ShopStock.LinesOnSale);

        life.ShopStock.EndCheapSale();
        Assert.Equal([onSale], life.ShopStock.LinesOnSale);
        Assert.Equal((onSale.mPrice, offSale.mPrice), (onSale.sPrice, offSale.sPrice));
    }

    [Fact]
    public void A_new_good_goes_on_sale_at_its_market_price_and_later_keeps_what_the_owner_chose()
    {
        var line = new BusinessCompanyGoods { mPrice = 100, pPrice = 40, sPrice = 40 };
        ShopStockRules.SetOnSale(line, isOnSale: true);
        Assert.Equal((100, true), (line.sPrice, ShopStockRules.IsOnSale(line)));

        ShopStockRules.SetPrice(line, 50);
        ShopStockRules.SetOnSale(line, isOnSale: false);
        ShopStockRules.SetOnSale(line, isOnSale: true);
        Assert.Equal(50, line.sPrice);
    }

    [Theory]
    [InlineData(1050, 2_000_000, 2000, 1000, NoRoom)] // whole lots only
    [InlineData(99_999, 2_000_000, 2000, 2000, NoRoom)]
    [InlineData(17_000, 2_000_000, 20_000, 10_000, 0)] // the most of one good in an order
    [InlineData(1000, 901, 2000, 100, NoFunds)]
    [InlineData(1000, 900, 2000, 0, NoFunds)] // a shop without funds would close
    public void An_order_is_limited_by_room_and_money(int wanted, int funds, int storage, int ordered, int refusalOfMore)
    {
        (Shop.funds, Shop.stores) = (funds, storage);
        var order = new SupplyOrder(life);
        var supply = Supply;
        order.SetUnits(supply, wanted);
        Assert.Equal((ordered, TestLife.RefusalWith(refusalOfMore, Refusal.OfShop)), (order.UnitsOf(supply), order.RefusalOfMore(supply)));
    }

    [Fact]
    public void Restocking_buys_more_than_is_missing_if_the_funds_only_suffice_for_the_cheaper_larger_order()
    {
        life.AddGoods(amount: 0, orders: 1000);
        life.SetCapacity(100);
        Shop.funds = 6300; // 500 units cost 6,500, and 700 cost 5,600
        var order = life.ShopRestock.CreateOrder();

        Assert.Equal((500, 700), (life.ShopRestock.MissingUnits, order.Units));
        Assert.Null(life.ShopStock.RefusalOf(order));
    }

    [Fact]
    public void Goods_are_offered_from_their_best_day_of_orders_on()
    {
        var supply = life.GameData.AllBusinessSupplys.First(row => row.dailyOrders > 0);
        Shop.TopDailyOrders = supply.dailyOrders - 1;
        Assert.False(life.ShopStock.IsOffered(supply));
        Assert.Equal(0, new SupplyOrder(life).MaxUnitsOf(supply));
        Shop.TopDailyOrders = supply.dailyOrders;
        Assert.True(life.ShopStock.IsOffered(supply));
    }

    [Fact]
    public void Storage_and_servers_are_limited_by_the_funds()
    {
        Shop.funds = 50_000;
        life.ShopCapacity.AddStorage(99_999);
        life.ShopCapacity.BuyServers(99_999);
        Assert.Equal((7000, 3, 10_000), (Shop.stores, Shop.Servers, Shop.funds));

        (Shop.Servers, Shop.funds) = (0, 50_000);
        life.ShopCapacity.BuyServers(1); // the first one comes by an event
        Assert.Equal((0, 50_000), (Shop.Servers, Shop.funds));
    }
}
