namespace LanternStreet.Tests.Core.Ecommerce;

public class ShopDayTests
{
    readonly DataManager life = TestShop.Create();

    BusinessCompanyBase Shop => life.PlayerData.businessCompanyBase;

    [Theory]
    [InlineData(7, new[] { 3, 2, 2 })]
    [InlineData(2, new[] { 1, 1, 0 })]
    [InlineData(3, new[] { 1, 1, 1 })]
    [InlineData(0, new[] { 0, 0, 0 })]
    [InlineData(40, new[] { 14, 13, 5 })] // the third good runs out, and its places stay empty
    public void Parcels_are_sent_in_rounds_of_one_for_each_good(int capacity, int[] sent)
    {
        var lines = new[] { 20, 20, 5 }.Select(amount => life.AddGoods(amount, orders: 1000)).ToList();
        life.SetCapacity(capacity);

        var day = life.ShopDays.Run();

        int[] gone = [20 - lines[0].amount, 20 - lines[1].amount, 5 - lines[2].amount];
        Assert.Equal(sent, gone);
        Assert.Equal(sent.Sum(), day.Parcels);
        Assert.Equal((2_000_000 + 100 * sent.Sum(), 100 * sent.Sum()), (Shop.funds, Shop.monthly.saleIncome));
    }

    [Theory]
    [InlineData(20)] // the new orders pay most, and are sent first
    [InlineData(500)]
    [InlineData(2000)]
    public void Waiting_orders_keep_the_price_at_which_they_were_placed(int capacity)
    {
        var line = life.AddGoods(amount: 2000);
        ShopStockRules.SetPrice(line, 20);
        line.orders = 1000;
        foreach (var price in new[] { 60, 20, 100 }) ShopStockRules.SetPrice(line, price);
        life.SetCapacity(capacity);

        var day = life.ShopDays.Run();

        var newParcels = Math.Min(day.Orders, capacity);
        Assert.Equal(100 * newParcels + 20 * (day.Parcels - newParcels), Shop.monthly.saleIncome);
        Assert.Equal(line.orders, ShopStockRules.WaitingOrdersOf(line).Sum(batch => batch.orders));
    }

    [Fact]
    public void Waiting_customers_pay_their_price_or_that_of_today_if_it_is_lower()
    {
        var line = life.AddGoods(amount: 2000);
        line.orders = 1000;

        foreach (var price in new[] { 60, 30, 100 })
        {
            ShopStockRules.SetPrice(line, price);
            var waiting = Assert.Single(ShopStockRules.WaitingOrdersOf(line));
            Assert.Equal((price, 1000), (ShopStockRules.PriceOf(line, waiting), waiting.orders));
        }
    }

    [Theory]
    [InlineData(101, 0)] // above the market price
    [InlineData(100, 1)]
    [InlineData(51, 1)]
    [InlineData(50, 2)]
    [InlineData(20, 5)]
    public void Orders_rise_with_how_often_the_price_fits_into_the_market_price(int price, int factor)
    {
        Shop.fans = 1_000_000;
        var line = life.AddGoods();
        line.sPrice = price;

        life.ShopDays.Run();

        // Half to four fifths of 15 million visitors look, and one in a hundred buys.
        Assert.InRange(line.orders, 75_000 * factor, 121_000 * factor);
        Assert.Equal(factor, line.orderRate, 3);
    }

    [Fact]
    public void The_largest_shop_counts_beyond_32_bits()
    {
        Shop.fans = 2_000_000_000;
        Shop.Servers = 1_000_000;
        for (var i = 0; i < 32; i++) life.AddGoods().sPrice = 20;

        var day = life.ShopDays.Run();

        Assert.InRange(day.Orders, 24_000_000_000, 39_000_000_000);
        Assert.Equal(day.Orders, life.ShopStock.GetAllGoodsOrders() + day.Parcels);
    }

    [Fact]
    public void A_shop_without_a_server_is_overloaded_every_day_and_hears_of_it_in_many_ways()
    {
        Shop.Servers = 0;
        life.AddGoods(amount: 1000);

        var day = life.ShopDays.Run();

        Assert.True(day.IsOverloaded);
        Assert.Equal(5, Shop.complains.Count(complaint => KindOf(complaint) == ComplaintKind.App));
        Assert.Equal(5, Shop.complainBarrages.Select(complaint => complaint.infoId).Distinct().Count());
    }

    [Theory]
    [InlineData(1, 5)]
    [InlineData(0, 0)] // an overloaded shop hears them after the parcels have left
    public void Customers_complain_about_a_long_queue_before_the_parcels_leave(int servers, int complaints)
    {
        Shop.Servers = servers;
        life.AddGoods(amount: 1000, orders: 500);
        life.SetCapacity(1000);

        life.ShopDays.Run();

        Assert.Equal(complaints, Shop.complains.Count(complaint => KindOf(complaint) == ComplaintKind.Waiting));
    }

    [Fact]
    public void The_day_tells_what_has_sold_out()
    {
        var lines = new[] { 5, 0, 5000 }.Select(amount => life.AddGoods(amount, orders: 10)).ToList();

        Assert.Equal([lines[0].Id], life.ShopDays.Run().SoldOut);
    }

    [Theory]
    [InlineData(18, 1, false)]
    [InlineData(19, .9, false)]
    [InlineData(26, .7, false)]
    [InlineData(31, .3, true)]
    public void Open_complaints_cost_orders_and_then_fans(int complaints, double orderRate, bool losesFans)
    {
        Shop.fans = 2000;
        for (var i = 0; i < complaints; i++) life.ShopComplaints.complainsLogic(ComplaintKind.Range);
        var line = life.AddGoods();
        Shop.weekState = ShopWeekState.Working;
        var isWarned = life.OnlineShop.Visit.NoticeComplaints();

        var day = life.ShopDays.Run();

        Assert.Equal(orderRate, line.orderRate, 3);
        Assert.Equal((losesFans, losesFans), (isWarned, day.LostFans > 0));
    }

    [Theory]
    [InlineData(0, 100, 1, ShopBottleneck.Stock)] // the servers are overloaded, too
    [InlineData(50_000, 100, 1, ShopBottleneck.Packers)]
    [InlineData(50_000, 40_000, 1, ShopBottleneck.Servers)]
    [InlineData(50_000, 40_000, 90, ShopBottleneck.None)]
    public void The_outlook_names_what_helps_first(int stock, int capacity, int servers, ShopBottleneck bottleneck)
    {
        Shop.fans = 100_000;
        Shop.Servers = servers;
        life.AddGoods(amount: stock);
        life.SetCapacity(capacity);
        Assert.Equal(bottleneck, life.ShopDays.Outlook.Bottleneck);
    }

    [Theory]
    [InlineData(18, 40_000, ShopBottleneck.None)]
    [InlineData(19, 40_000, ShopBottleneck.Complaints)]
    [InlineData(30, 100, ShopBottleneck.Packers)] // more orders would not help
    [InlineData(31, 100, ShopBottleneck.Complaints)] // fans leave
    public void Complaints_are_named_when_they_cost_something(int complaints, int capacity, ShopBottleneck bottleneck)
    {
        life.AddGoods(amount: 50_000, orders: 1000);
        life.SetCapacity(capacity);
        for (var i = 0; i < complaints; i++) life.ShopComplaints.complainsLogic(ComplaintKind.Waiting);

        Assert.Equal(bottleneck, life.ShopDays.Outlook.Bottleneck);
    }

    [Fact]
    public void Goods_that_nobody_has_ordered_do_not_make_up_for_missing_ones()
    {
        life.AddGoods(amount: 0, orders: 300_000);
        life.AddGoods(amount: 50_000).sPrice = 101; // above the market price, so there are no orders
        life.SetCapacity(9750);

        var outlook = life.ShopDays.Outlook;

        Assert.Equal((ShopBottleneck.Stock, 0, 0), (outlook.Bottleneck, outlook.OrdersInStock, outlook.Parcels));
    }

    [Fact]
    public void Packers_whose_goods_have_run_out_need_stock_and_no_help()
    {
        life.AddGoods(amount: 100, orders: 5000);
        life.AddGoods(amount: 5000, orders: 5000);
        life.SetCapacity(1000);

        var outlook = life.ShopDays.Outlook;

        Assert.True(outlook.Parcels < outlook.MaxParcels);
        Assert.Equal(ShopBottleneck.Stock, outlook.Bottleneck);
    }

    [Theory]
    [InlineData(100, 0, 0, ShopBottleneck.OffSale)] // nothing is on sale
    [InlineData(100, 500, 0, ShopBottleneck.Stock)] // what is on sale has run out, and the owner has taken the other good off
    [InlineData(100, 500, 5000, ShopBottleneck.Packers)] // more goods would not help
    [InlineData(20, 500, 0, ShopBottleneck.Stock)] // the other good would lose money
    public void Goods_that_nobody_can_order_are_named_before_new_ones_are_bought(int price, int orders, int stock, ShopBottleneck bottleneck)
    {
        life.AddGoods(amount: stock, orders).state = orders > 0 ? 1 : 0;
        life.AddGoods(price: price).state = 0;
        Assert.Equal(bottleneck, life.ShopDays.Outlook.Bottleneck);

        life.ShopStock.FillShelves();

        Assert.NotEqual(ShopBottleneck.OffSale, life.ShopDays.Outlook.Bottleneck);
    }

    [Theory]
    [InlineData(false, ShopBottleneck.PackersFull)]
    [InlineData(true, ShopBottleneck.OfficeFull)]
    public void Nobody_is_told_to_hire_packers_when_there_are_no_more(bool areBest, ShopBottleneck bottleneck)
    {
        var packers = life.ShopStaff.RecordOf(BusinessStaffId.Packer)!;
        life.ShopStaff.Hire(life.GameData.AllBusinessStaffs.Find(packers.Id)!, count: 1000);
        if (areBest) packers.ability = packers.abilityLimit;
        life.AddGoods(amount: 50_000, orders: 50_000);

        Assert.Equal(bottleneck, life.ShopDays.Outlook.Bottleneck);
    }

    [Theory]
    [InlineData(100, ShopBottleneck.Packers)]
    [InlineData(38, ShopBottleneck.PackersAtLimit)]
    public void Nobody_is_told_to_hire_packers_who_cost_more_than_they_bring(int price, ShopBottleneck bottleneck)
    {
        var line = life.AddGoods(amount: 50_000, orders: 50_000, price);
        line.unitCost = 30;
        var packers = life.ShopStaff.RecordOf(BusinessStaffId.Packer)!;

        Assert.Equal(bottleneck, life.ShopDays.Outlook.Bottleneck);
        Assert.Equal(bottleneck == ShopBottleneck.Packers, life.ShopStaff.MissingPackers(life.GameData.AllBusinessStaffs.Find(packers.Id)!) > 0);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(5)] // the postage of a single day is dearer, but packers stay for months
    public void Packers_are_worth_their_pay_on_any_day_of_the_week(int day)
    {
        life.PlayerData.SetDate(month: 2, day, hour: 10);
        life.SetCapacity(475);
        life.AddGoods(amount: 50_000, orders: 50_000, price: 25);

        Assert.Equal(ShopBottleneck.Packers, life.ShopDays.Outlook.Bottleneck);
    }

    [Theory]
    [InlineData(0, 1_000)]
    [InlineData(2, 20_000)]
    [InlineData(3, 40_000)]
    public void Servers_that_the_panel_calls_enough_last_for_the_week(int advertIndex, int fans)
    {
        const int Weeks = 100;
        var advert = ShopAdvert.All[advertIndex];
        var overloadedDays = 0;
        for (var week = 0; week < Weeks; week++)
        {
            (Shop.fans, Shop.Servers, Shop.ADType, Shop.ADEffectDays) = (fans, 1, advert.Kind, advert.Days);
            Shop.complains.Clear();
            Shop.Servers += life.ShopCapacity.MissingServers;
            Assert.False(life.ShopDays.Outlook.CanBeOverloaded);
            overloadedDays += Enumerable.Range(0, WorkSchedule.FiveDays.Days).Count(_ => life.ShopDays.Run().IsOverloaded);
        }
        Assert.InRange(overloadedDays, 0, Weeks / 10);
    }

    [Fact]
    public void New_servers_also_last_for_the_fans_of_the_next_weeks()
    {
        (Shop.fans, Shop.Servers) = (200_000, 1);
        Shop.Servers += life.ShopCapacity.MissingServers;

        Shop.fans += Shop.fans / 20;

        Assert.False(life.ShopDays.Outlook.CanBeOverloaded);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(3)]
    [InlineData(5)]
    public void The_weeks_forecast_counts_an_advert_on_the_days_on_which_it_runs(int daysOfAdvert)
    {
        const int Weeks = 300;
        life.AddGoods(amount: int.MaxValue / 2);
        long orders = 0, promised = 0;
        for (var week = 0; week < Weeks; week++)
        {
            (Shop.fans, Shop.Servers, Shop.ADType, Shop.ADEffectDays) = (20_000, 1000, ShopAdvert.All[3].Kind, daysOfAdvert);
            Shop.complains.Clear();
            Shop.goods[0].orders = 0;
            promised = life.ShopDays.ParcelsToSend * WorkSchedule.FiveDays.Days;
            for (var day = 0; day < WorkSchedule.FiveDays.Days; day++)
            {
                orders += life.ShopDays.Run().Orders;
                Shop.complains.Clear();
            }
        }
        Assert.InRange(orders / Weeks, promised * .95, promised * 1.05);
    }

    [Fact]
    public void An_advert_runs_for_its_days()
    {
        life.ShopAdverts.Buy(ShopAdvert.All[1]);
        Assert.NotNull(life.ShopAdverts.RefusalOf(ShopAdvert.All[0]));

        var visitors = Enumerable.Range(0, 4).Select(_ => life.ShopDays.Run().Visitors - 15L * Shop.fans).ToArray();

        Assert.All(visitors[..3], count => Assert.InRange(count, 18_000, 30_000));
        Assert.InRange(visitors[3], 8_000, 10_000);
        Assert.Equal((1_940_000, 0), (Shop.funds, Shop.ADType));
    }

    int KindOf(BusinessComplain complaint) => life.GameData.AllBusinessCommons.Find(complaint.infoId)!.type;
}
