using LanternStreet.Tests.Core.GameCompany;

namespace LanternStreet.Tests.Core.Ecommerce;

public class ShopGrowthTests
{
    const int NightPacker = 10005;

    readonly DataManager life = TestShop.Create();

    BusinessCompanyBase Shop => life.PlayerData.businessCompanyBase;

    [Fact]
    public void A_released_app_draws_a_complaint_a_week_until_the_next_version()
    {
        life.PassDays(112);
        Assert.Equal((0, null), (Shop.complains.Count, life.ShopApp.RefusalOfVersion()));

        life.PassDays(113);
        Assert.Equal(16, Shop.complains.Count);

        life.ShopApp.StartVersion();
        life.PassDays(100);
        Assert.Equal((2, 16), (life.ShopApp.Version, Shop.complains.Count));
    }

    [Theory]
    [InlineData(9, 7)]
    [InlineData(1, 0)]
    public void The_boss_shortens_the_work_on_the_app(int days, int daysLeft)
    {
        life.PlayerData.iq = 5000;
        Shop.Develops = [1, days, 112, 0];

        life.ShopBoosts.Buy(ShopBoost.App);

        Assert.Equal((daysLeft, 4950), (life.ShopApp.DaysToRelease, life.PlayerData.iq));
        Assert.Equal(daysLeft == 0, life.ShopApp.RefusalOfVersion() == null);
    }

    [Theory]
    [InlineData(1, 6)]
    [InlineData(6, 1)]
    [InlineData(7, 0)] // refused: it would end at once
    public void A_boost_lasts_to_the_end_of_the_week(int weekday, int days)
    {
        life.PlayerData.passion = 5000;
        life.PlayerData.SetDate(month: 2, day: weekday);

        life.ShopBoosts.Buy(ShopBoost.Parcels);

        Assert.Equal((days, days > 0 ? 4950 : 5000), (Shop.CostOrderDays, life.PlayerData.passion));
        Assert.Equal(days > 0 ? 114 : 95, life.ShopStaff.GetDailyCostOrders());
        Assert.NotNull(life.ShopBoosts.RefusalOf(ShopBoost.Parcels));
    }

    [Fact]
    public void On_the_last_evening_the_next_week_is_expected_without_boosts_and_complaints()
    {
        life.PlayerData.passion = life.PlayerData.social = 5000;
        life.AddGoods(amount: 2000);
        var (orders, parcels) = (life.ShopDays.Outlook.NewOrders, life.ShopStaff.GetDailyCostOrders());
        life.ShopBoosts.Buy(ShopBoost.Orders);
        life.ShopBoosts.Buy(ShopBoost.Parcels);
        Assert.Equal((orders * 3 / 2, 114), (life.ShopDays.Outlook.NewOrders, life.ShopDays.Outlook.MaxParcels));

        var visit = life.OnlineShop.BeginVisit();
        visit.ChooseSchedule(WorkSchedule.FiveDays);
        while (visit.Next == ShopStep.Work) visit.WorkDay();
        for (var i = 0; i < 40; i++) life.ShopComplaints.complainsLogic(ComplaintKind.App);
        Shop.fans = 0;

        Assert.True(Shop.OrderDays > 0);
        Assert.Equal((orders, parcels), (life.ShopDays.Outlook.NewOrders, life.ShopDays.Outlook.MaxParcels));
        life.PlayerData.foresight = 5000;
        life.ShopBoosts.Buy(ShopBoost.Complaints);
        Assert.Equal(5000, life.PlayerData.foresight);
    }

    [Fact]
    public void Four_rounds_leave_the_owner_what_the_investors_do_not_take()
    {
        Shop.shareHoldings.Add(new CompanyShareHolding { npcId = 5, holding = 1 });
        while (life.ShopFinancing.Next is { } round)
        {
            Assert.Equal(round.Number > 1, life.ShopFinancing.RefusalOfRound() != null);
            Shop.DailyOrders = life.ShopFinancing.RequiredOrders;
            while (!life.ShopFinancing.HasOffer) life.ShopFinancing.Spin();
            var promisedShare = life.Shareholders.OwnShareAfter(round.Share);
            life.ShopFinancing.Accept();
            Assert.Equal(promisedShare, life.Shareholders.OwnShare);
            Shop.DailyOrders = 0;
        }

        Assert.Equal(2_000_000L + 1_125_000_000, Shop.funds);
        Assert.Equal([1, 7, 8, 9, 10], life.Shareholders.Investors.Select(holder => holder.holding));
        Assert.Equal(65, life.Shareholders.OwnShare);
    }

    [Fact]
    public void The_steps_to_a_record_day_bring_the_orders_that_they_promise()
    {
        (Shop.fans, Shop.funds, life.PlayerData.social) = (100_000, 10_000_000, 5000);
        var supply = life.GameData.AllBusinessSupplys[0];
        life.AddGoods(price: supply.price);
        var promised = life.ShopDays.RecordDay;

        var order = new SupplyOrder(life);
        foreach (var each in life.GameData.AllBusinessSupplys.Where(each => life.ShopStock.LineOf(each) == null)) order.SetUnits(each, ShopStockRules.LotSize);
        life.ShopStock.Buy(order);
        life.ShopStock.BeginCheapSale();
        life.ShopAdverts.Buy(promised.Advert!);
        life.ShopBoosts.Buy(ShopBoost.Orders);

        Assert.True(promised is { OrdersAtLowestPrices: > 0, OrdersForNewGoods: > 0, OrdersThroughAdvert: > 0, OrdersThroughBoost: > 0 });
        Assert.Equal(promised.NewGoods + 1, Shop.goods.Count);
        Assert.InRange(life.ShopDays.Outlook.NewOrders, promised.Orders - Shop.goods.Count, promised.Orders);
        Assert.InRange(life.ShopDays.RecordDay.Orders, promised.Orders - 1, promised.Orders + 1);
    }

    [Theory]
    [InlineData(1, 50, 0, false)]
    [InlineData(1, 38, 12, false)]
    [InlineData(1, -5, 55, false)] // below what the company asks of its founder
    [InlineData(7, 50, 0, true)] // this week, it would end at once
    public void The_steps_to_a_record_day_always_name_the_boss_and_what_is_missing(int weekday, int spare, int missing, bool isLater)
    {
        (Shop.fans, life.PlayerData.social) = (100_000, life.GetPlayerAttrsInCompany()!.Value.Social + spare);
        life.AddGoods();
        life.PlayerData.SetDate(month: 2, day: weekday);

        var day = life.ShopDays.RecordDay;

        Assert.Equal((missing, isLater), (day.MissingPointsForBoost, day.IsBoostLater));
        var withoutBoss = day.OrdersAtLowestPrices + day.OrdersForNewGoods + day.OrdersThroughAdvert;
        Assert.InRange(day.OrdersThroughBoost, withoutBoss / 2 - 1, withoutBoss / 2 + 1);
        Assert.Equal(withoutBoss + (missing > 0 ? 0 : day.OrdersThroughBoost), day.Orders);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(100_000)]
    public void As_many_fans_as_are_missing_lead_to_the_next_investor(int fans)
    {
        (Shop.fans, Shop.funds, Shop.FinancingProgress) = (fans, 10_000_000, 1);
        life.AddGoods();
        var day = life.ShopDays.RecordDay;
        var goal = life.ShopFinancing.RequiredOrders;

        Shop.fans += (int)day.MissingFansFor(goal);

        Assert.InRange(life.ShopDays.RecordDay.Orders, goal * .99, goal * 1.01);
    }

    [Fact]
    public void An_investor_who_waits_is_news_once_and_an_offer_until_it_is_answered()
    {
        Assert.True(life.ShopFinancing.HasNewInvestor);
        life.ShopFinancing.VisitInvestor();
        Assert.False(life.ShopFinancing.HasNewInvestor);

        while (!life.ShopFinancing.HasOffer) life.ShopFinancing.Spin();
        Assert.True(life.ShopFinancing.HasNewInvestor);
        life.ShopFinancing.Decline();
        Assert.False(life.ShopFinancing.HasNewInvestor);

        // The next one waits from the day on which the shop has enough orders.
        Shop.FinancingProgress++;
        life.ShopFinancing.VisitInvestor();
        Shop.DailyOrders = life.ShopFinancing.RequiredOrders;
        Assert.True(life.ShopFinancing.HasNewInvestor);
    }

    [Fact]
    public void A_running_advert_does_not_lower_the_orders_of_a_record_day()
    {
        (Shop.fans, Shop.funds) = (100_000, 10_000_000);
        life.AddGoods();
        var before = life.ShopDays.RecordDay;

        life.ShopAdverts.Buy(ShopAdvert.All[2]);

        Assert.Equal(before with { IsAdvertLater = true }, life.ShopDays.RecordDay);
    }

    [Fact]
    public void The_shop_looks_forward_to_the_next_good_office_and_investor()
    {
        var next = life.GameData.AllBusinessSupplys.Where(supply => supply.dailyOrders > 0).MinBy(supply => supply.dailyOrders)!;
        var fundsForOffice = life.CompanyEventQueue.FundsForNextOffice;
        Shop.TopDailyOrders = 10;
        Assert.Equal(
            [
                new ShopProspect(ShopProspectKind.Goods, 10, next.dailyOrders) { Supply = next },
                new ShopProspect(ShopProspectKind.Office, Shop.funds, fundsForOffice), // the first investor asks for nothing
            ],
            life.ShopProspects.All);

        Shop.FinancingProgress = 1;
        Shop.TopDailyOrders = life.GameData.AllBusinessSupplys.Max(supply => supply.dailyOrders);
        Shop.funds = fundsForOffice; // the offer is on its way
        Assert.Equal([ShopProspectKind.Investor], life.ShopProspects.All.Select(prospect => prospect.Kind));
    }

    [Fact]
    public void A_wheel_stops_on_a_winning_cell_only_if_the_round_is_won()
    {
        for (var spin = 0; spin < 500; spin++)
        {
            var winning = life.ShopFinancing.CellsToWin;
            var cell = life.ShopFinancing.Spin();
            Assert.Equal(life.ShopFinancing.HasOffer, winning.Contains(cell));
            life.ShopFinancing.Decline();
        }
        Assert.Equal((6, 2_000_000), (life.ShopFinancing.Level, Shop.funds));
    }

    [Fact]
    public void A_larger_office_asks_only_for_people_who_can_be_hired()
    {
        Shop.officeLevel = 2;
        Shop.RecruitTip = true;
        Assert.Equal([NightPacker, BusinessStaffId.Keeper], life.ShopStaff.MissingKinds.Select(kind => kind.id));

        foreach (var kind in life.ShopStaff.MissingKinds.ToList()) life.ShopStaff.Hire(kind);

        Assert.False(life.ShopStaff.MustHire || Shop.RecruitTip);
    }

    [Fact]
    public void A_shop_without_a_free_desk_does_not_wait_for_people()
    {
        Shop.officeLevel = 2;
        Shop.RecruitTip = true;
        Shop.stationList.Clear();

        Assert.False(life.ShopStaff.MustHire);
        Assert.All(life.ShopStaff.OpenKinds.Where(kind => life.ShopStaff.RecordOf(kind.id) == null),
            kind => Assert.NotNull(life.ShopStaff.RefusalOfHiring(kind)));
    }

    [Theory]
    [InlineData(1, 4)]
    [InlineData(2, 6)]
    [InlineData(3, 8)]
    public void Each_office_has_room_for_two_more_kinds_of_people(int office, int kinds)
    {
        Shop.officeLevel = office;
        Assert.Equal(kinds, life.ShopStaff.OpenKinds.Count());
    }

    [Theory]
    [InlineData(0, 2)]
    [InlineData(2_000, 6)]
    [InlineData(1_000_000, 30)] // there is work for more
    public void As_many_packers_are_proposed_as_the_weeks_orders_need(int waiting, int packers)
    {
        var kind = life.GameData.AllBusinessStaffs.Find(BusinessStaffId.Packer)!;
        life.AddGoods(orders: waiting);

        if (life.ShopStaff.MissingPackers(kind) is > 0 and var missing) life.ShopStaff.Hire(kind, missing);

        Assert.Equal((packers, 0), (life.ShopStaff.GetStaffNum(kind.id), life.ShopStaff.MissingPackers(kind)));
    }

    [Theory]
    [InlineData(BusinessStaffId.Packer, 95, 100, 5, 105, 1)] // the last raise leads beyond the limit
    [InlineData(BusinessStaffId.Packer, 95, 150, 3, 125, 3)]
    [InlineData(BusinessStaffId.Packer, 95, 150, 99, 155, 6)]
    [InlineData(BusinessStaffId.Packer, 150, 150, 1, 150, 0)]
    [InlineData(BusinessStaffId.Keeper, 95, 150, 1, 95, 0)]
    public void Raises_help_packers_until_the_limit(int kind, int ability, int limit, int times, int newAbility, int raises)
    {
        var packers = new BusinessCompanyStaff { Id = kind, ability = ability, abilityLimit = limit, salary = 5 };

        ShopStaffRules.Raise(packers, times);

        Assert.Equal((newAbility, 5 + raises), (packers.ability, packers.salary));
    }

    [Fact]
    public void A_larger_office_sends_more_and_reaches_the_cheapest_postage()
    {
        List<long> parcels = [];
        foreach (var office in new[] { 1, 2 })
        {
            Shop.officeLevel = office;
            foreach (var kind in life.ShopStaff.OpenKinds.ToList()) life.ShopStaff.Hire(kind, count: 1000);
            foreach (var packers in life.ShopStaff.Packers)
                ShopStaffRules.Raise(packers, ShopStaffRules.MaxRaisesOf(packers));
            parcels.Add(life.ShopStaff.GetDailyCostOrders());
        }

        Assert.True(parcels[0] < parcels[1], string.Join(" ", parcels));
        Assert.Equal(Shop.ExpressPrices.Length - 1, life.OnlineShop.GetExpressLevel(parcels[1]));
    }

    [Fact]
    public void Salaries_are_booked_and_cannot_close_the_shop_while_the_owner_is_away()
    {
        life.senceNow = new Sence { id = PlaceId.Street };
        Shop.funds = 10_000;
        life.PassDays(28);
        Assert.Equal((-5000, CompanyType.OnlineShop), (Shop.funds, life.PlayerData.myCompanyType));

        life.senceNow = new Sence { id = PlaceId.OnlineShop };
        life.OnlineShop.BeginVisit().Arrive();
        Assert.Equal(CompanyType.None, life.PlayerData.myCompanyType);
    }
}
