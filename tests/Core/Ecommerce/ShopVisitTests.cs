using System.Text.Json;
using LanternStreet.Core.Save;
using LanternStreet.Tests.Core.Events;

namespace LanternStreet.Tests.Core.Ecommerce;

public class ShopVisitTests
{
    /// <summary>The <see cref="BaseEvent.rewardType"/> of a step that invests in a start-up.</summary>
    const int StartUpReward = 2;

    [Fact]
    public void A_new_shop_leads_its_owner_to_the_first_week()
    {
        var life = EventLife.Create();
        var player = life.PlayerData;
        player.SetDate(month: 2, day: 1, hour: 10);
        player.myCompanyType = CompanyType.OnlineShop;
        player.businessCompanyBase = new BusinessCompanyBase { payRent = true };
        life.CompanyAccount.RefreshFunds(2_000_000);
        life.GoTo(PlaceId.OnlineShop);
        var visit = life.OnlineShop.BeginVisit();
        visit.Arrive();
        life.PlayDue();

        List<ShopStep> steps = [];
        while (visit.Next != ShopStep.Work)
        {
            Assert.DoesNotContain(visit.Next, steps);
            steps.Add(visit.Next);
            DoStep(life, visit);
        }

        Assert.Equal([ShopStep.Hire, ShopStep.OfferServer, ShopStep.StartApp, ShopStep.BuyGoods, ShopStep.ChooseSchedule], steps);
        Assert.Equal((3, 1, 1), (player.businessCompanyBase.staffs.Count, player.businessCompanyBase.Servers, life.ShopApp.Version));
    }

    [Fact]
    public void The_first_server_can_be_declined()
    {
        var life = TestShop.Create();
        life.PlayerData.businessCompanyBase.Servers = 0;
        life.AddGoods();
        var visit = life.OnlineShop.BeginVisit();

        life.Events.Start(visit.OfferServer());
        life.Events.PlayToEnd(branch: 1);

        Assert.Equal((2_000_000, ShopStep.ChooseSchedule), (life.PlayerData.businessCompanyBase.funds, visit.Next));
        Assert.Equal(ShopStep.OfferServer, life.OnlineShop.BeginVisit().Next);
    }

    [Fact]
    public void A_studio_that_closed_with_a_finished_game_takes_no_working_day_from_the_shop()
    {
        var life = TestShop.Create();
        life.PlayerData.gameCompanyBase.myGameProject = new MyGameProject { id = 1, steps = StudioRules.LastStage + 1 };

        Assert.False(life.Studio.IsWorkMade);
        Assert.Equal(WorkSchedule.SevenDays.Days - 1, life.WorkWeek.NightsOf(WorkSchedule.SevenDays));
    }

    [Theory]
    [InlineData(4999, 0, 49_990)] // 999 parcels a day
    [InlineData(70_000, 2, 280_000)]
    [InlineData(0, 0, 0)]
    public void The_parcels_of_a_week_are_paid_for_once_at_the_price_of_its_average_day(long parcels, int schedule, long cost)
    {
        var life = TestShop.Create();
        var shop = life.PlayerData.businessCompanyBase;
        shop.schedule = schedule;
        shop.weekState = ShopWeekState.Working;
        shop.weekOrderCompleted = parcels;
        life.PlayerData.SetDate(month: 2, day: WorkSchedule.Find(schedule).Days, hour: 10);
        var visit = life.OnlineShop.BeginVisit();

        visit.WorkDay();
        Assert.Equal((ShopStep.ReadReport, cost), (visit.Next, life.ShopReports.Week.Postage.Value));
        visit.EndWeek();

        Assert.Equal((ShopStep.WeekOver, 2_000_000 - cost, 0), (visit.Next, shop.funds, shop.weekOrderCompleted));
        Assert.Equal(cost, shop.monthly.otherCost);
    }

    [Fact]
    public void The_reminder_of_an_unfinished_week_ends_with_its_work()
    {
        var life = TestShop.Create();
        life.PlayerData.leader = 3000;
        life.AddGoods();
        var visit = life.OnlineShop.BeginVisit();
        visit.ChooseSchedule(WorkSchedule.SixDays);
        for (var day = 1; day < WorkSchedule.SixDays.Days; day++) visit.WorkDay();
        life.ChangeDate(0, 0, 0, 12, 0);
        Assert.Contains(life.CurrentReminders, remind => remind.type == RemindType.Company);

        visit.WorkDay();

        Assert.Equal((WeekdayId.Saturday, ShopStep.ReadReport), (life.PlayerData.week, visit.Next));
        Assert.DoesNotContain(life.CurrentReminders, remind => remind.type == RemindType.Company);
    }

    [Theory]
    [InlineData(40, 1000, true)] // the packers could have sent more
    [InlineData(40, 40, true)] // the warehouse grows with the order
    [InlineData(1000, 1000, false)]
    public void A_working_week_offers_goods_before_the_shelves_are_empty(int amount, int storage, bool isOffered)
    {
        var life = TestShop.Create();
        life.PlayerData.businessCompanyBase.stores = storage;
        life.AddGoods(amount, orders: 500);
        life.SetCapacity(30);
        var visit = life.OnlineShop.BeginVisit();
        visit.ChooseSchedule(WorkSchedule.FiveDays);
        visit.WorkDay();

        Assert.Equal(isOffered, visit.ShouldOfferGoods);
        visit.SkipsRestocking = true;
        Assert.False(visit.ShouldOfferGoods);
    }

    [Fact]
    public void Whoever_skips_the_restocking_is_asked_on_each_day_on_which_nothing_is_left()
    {
        var life = TestShop.Create();
        life.AddGoods(amount: 40, orders: 500);
        life.SetCapacity(30);
        var visit = life.OnlineShop.BeginVisit();
        visit.ChooseSchedule(WorkSchedule.FiveDays);
        visit.WorkDay();
        visit.SkipsRestocking = true;
        Assert.False(visit.ShouldOfferGoods);

        for (var day = 0; day < 2; day++)
        {
            visit.WorkDay();
            Assert.True(visit.ShouldOfferGoods);
            visit.SkipsRestocking = true;
            Assert.False(visit.ShouldOfferGoods);
        }
    }

    [Fact]
    public void Goods_that_the_owner_leaves_off_sale_do_not_hide_that_the_others_are_sold_out()
    {
        var life = TestShop.Create();
        life.AddGoods(amount: 0, orders: 500);
        life.AddGoods().state = 0;
        var visit = life.OnlineShop.BeginVisit();
        visit.SkipsShelves = true;
        visit.ChooseSchedule(WorkSchedule.FiveDays);

        Assert.True(visit.ShouldOfferGoods);
        visit.WorkDay();
        Assert.Equal((false, true), (visit.ShouldOfferShelves, visit.ShouldOfferGoods));
    }

    [Fact]
    public void Goods_that_were_all_taken_off_sale_are_offered_and_come_back_together()
    {
        var life = TestShop.Create();
        var (few, soldOut, makesLoss, offSale) = (life.AddGoods(amount: 5), life.AddGoods(amount: 0), life.AddGoods(), life.AddGoods(amount: 0));
        (makesLoss.pPrice, offSale.state) = (makesLoss.sPrice, 0);
        var visit = life.OnlineShop.BeginVisit();
        visit.ChooseSchedule(WorkSchedule.FiveDays);
        Assert.False(visit.ShouldOfferShelves);

        life.ShopStock.ClearShelves();
        Assert.True(visit.ShouldOfferShelves);
        life.ShopStock.FillShelves();

        Assert.Equal([few, makesLoss], life.ShopStock.LinesOnSale);
        Assert.False(ShopStockRules.IsOnSale(soldOut));
        Assert.False(visit.ShouldOfferShelves);
    }

    [Fact]
    public void Goods_that_pay_for_the_salaries_before_they_are_due_need_no_warning()
    {
        var life = TestShop.Create();
        var line = life.AddGoods(amount: 100, orders: 2000);
        life.AddGoods(amount: 0, orders: 2000); // sold out, and not ordered
        var visit = life.OnlineShop.BeginVisit();
        visit.ChooseSchedule(WorkSchedule.FiveDays);
        life.PlayerData.businessCompanyBase.funds = life.ShopStaff.MonthlyPay + 1;
        var order = new SupplyOrder(life);
        order.SetUnits(life.GameData.AllBusinessSupplys.Find(line.Id)!, 500);

        Assert.False(life.ShopReports.WouldSurvive(order.Cost));
        Assert.True(life.ShopRestock.SurvivesBuying(order));

        line.state = 0;
        Assert.False(life.ShopRestock.SurvivesBuying(order));

        line.state = 1;
        while (visit.Next == ShopStep.Work) visit.WorkDay();
        life.PlayerData.businessCompanyBase.funds = life.ShopStaff.MonthlyPay + 1;
        Assert.False(life.ShopRestock.SurvivesBuying(order));
    }

    [Fact]
    public void What_a_running_week_can_spend_leaves_enough_for_its_postage()
    {
        var life = TestShop.Create();
        life.AddGoods(amount: 1000, orders: 1000);
        var visit = life.OnlineShop.BeginVisit();
        visit.ChooseSchedule(WorkSchedule.FiveDays);
        for (var day = WeekdayId.Monday; day < WeekdayId.Friday; day++) visit.WorkDay();
        life.ShopStock.ClearShelves();
        var spendable = life.ShopReports.FundsAfterSalaries - 1;
        Assert.True(life.ShopReports.WouldSurvive(spendable));

        life.PlayerData.businessCompanyBase.funds -= spendable;
        visit.WorkDay();

        Assert.Equal(ShopStep.ReadReport, visit.Next);
        Assert.Equal(1, life.ShopReports.FundsAfterSalaries);
    }

    [Fact]
    public void A_week_that_begins_with_a_sale_at_the_lowest_prices_is_not_questioned_before_its_first_day()
    {
        var life = TestShop.Create();
        life.AddGoods(amount: 0, orders: 500);
        life.AddGoods(amount: 5);
        life.SetCapacity(30);
        life.ShopStock.BeginCheapSale();
        var visit = life.OnlineShop.BeginVisit();
        visit.ChooseSchedule(WorkSchedule.FiveDays);
        Assert.False(visit.ShouldOfferShelves);

        visit.IsPreparing = false;
        Assert.True(visit.ShouldOfferShelves);
    }

    [Fact]
    public void A_week_with_nothing_on_sale_begins_only_if_the_owner_wants_that()
    {
        var life = TestShop.Create();
        var line = life.AddGoods(amount: 1);
        (line.state, line.pPrice) = (0, line.sPrice); // not worth selling
        var visit = life.OnlineShop.BeginVisit();

        Assert.False(visit.ShouldOfferShelves);
        visit.ChooseSchedule(WorkSchedule.FiveDays);
        Assert.True(visit.ShouldOfferShelves);
        visit.SkipsShelves = true;
        Assert.False(visit.ShouldOfferShelves);
    }

    [Theory]
    [InlineData(0, 500)]
    [InlineData(2, 700)]
    public void Before_the_first_day_goods_are_offered_for_the_hours_that_were_chosen(int schedule, int units)
    {
        var life = TestShop.Create();
        life.PlayerData.leader = 10_000;
        life.PlayerData.businessCompanyBase.schedule = 1; // last week's hours
        life.AddGoods(amount: 1, orders: 100_000);
        life.SetCapacity(100);
        var visit = life.OnlineShop.BeginVisit();
        Assert.False(visit.ShouldOfferGoods);

        visit.ChooseSchedule(WorkSchedule.Find(schedule));

        Assert.True(visit.ShouldOfferGoods);
        Assert.Equal(units, life.ShopRestock.MissingUnits);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(2)]
    public void Who_has_restocked_for_the_hours_of_last_week_is_not_asked_at_the_start_of_the_next(int schedule)
    {
        var life = TestShop.Create();
        life.PlayerData.leader = 10_000;
        life.PlayerData.businessCompanyBase.schedule = schedule;
        life.AddGoods(amount: 1, orders: 100_000);
        life.SetCapacity(1000);
        var visit = life.OnlineShop.BeginVisit();
        life.ShopStock.Buy(life.ShopRestock.CreateOrder());

        visit.ChooseSchedule(WorkSchedule.Find(schedule));

        Assert.False(visit.ShouldOfferGoods);
    }

    [Fact]
    public void A_good_is_announced_once_after_the_day_that_opened_it()
    {
        var life = TestShop.Create();
        var shop = life.PlayerData.businessCompanyBase;
        life.AddGoods(amount: 100_000);
        var next = life.ShopProspects.All.First().Supply!;
        shop.fans = next.dailyOrders * 10;
        var visit = life.OnlineShop.BeginVisit();
        visit.ChooseSchedule(WorkSchedule.FiveDays);
        Assert.Empty(visit.NoticeNewGoods());

        visit.WorkDay();

        Assert.Contains(next, visit.NoticeNewGoods());
        Assert.Empty(visit.NoticeNewGoods());
        Assert.True(life.ShopNewGoods.IsNew(next));
    }

    [Theory]
    [InlineData(15_000, false)]
    [InlineData(15_001, true)]
    public void At_the_end_of_a_month_a_shop_needs_funds_for_its_three_salaries_whatever_the_month_has_cost(long funds, bool survives)
    {
        var life = TestShop.Create(funds);
        life.PlayerData.businessCompanyBase.monthly.purchaseCost = 5_000_000;

        Assert.Equal(survives, life.ShopReports.SurvivesMonth);
    }

    [Theory]
    [InlineData(0, 0, null)]
    [InlineData(5_500_000, 500_000, null)] // an office and an investment are paid once
    [InlineData(0, -1_000_000, 1L)] // other costs, such as parcels, come again
    public void Only_a_loss_of_the_running_business_shortens_the_life_of_the_shop(long rent, long investment, long? seasons)
    {
        var life = TestShop.Create(funds: 2_000_000);
        var month = life.PlayerData.businessCompanyBase.monthly;
        month.saleIncome = life.ShopStaff.MonthlyPay;
        (month.rentCost, month.investCost, month.otherCost) = (rent, Math.Max(investment, 0), Math.Max(-investment, 0));

        Assert.Equal(seasons, life.ShopReports.SeasonsLeft);
    }

    [Theory]
    [InlineData(15_000, PlaceId.Street, true)]
    [InlineData(15_001, PlaceId.Street, false)]
    [InlineData(15_000, PlaceId.OnlineShop, false)]
    public void An_owner_elsewhere_is_reminded_of_salaries_that_the_shop_cannot_pay(long funds, int placeId, bool isReminded)
    {
        var life = TestShop.Create(funds);
        life.GoTo(placeId);

        life.ChangeDate(0, 0, 0, 1, 0);
        Assert.Equal(isReminded, life.CurrentReminders.Any(remind => remind.type == RemindType.Salaries));

        life.PlayerData.businessCompanyBase.funds = 1_000_000;
        Assert.DoesNotContain(life.CurrentReminders, remind => remind.type == RemindType.Salaries);
    }

    [Theory]
    [InlineData(0, 30_000_000, false, false)] // the first investor asks for no orders, and waits
    [InlineData(1, 4_000_000, false, true)]
    [InlineData(1, 3_999_999, false, false)]
    [InlineData(1, 4_000_000, true, false)]
    [InlineData(4, 300_000_000, false, false)] // all rounds are won
    public void A_running_week_stops_for_a_round_that_the_next_day_could_close(int rounds, long orders, bool hasOffer, bool stops)
    {
        var life = TestShop.Create();
        var shop = life.PlayerData.businessCompanyBase;
        life.AddGoods();
        (shop.FinancingProgress, shop.DailyOrders, shop.hasInvestorOffer) = (rounds, orders, hasOffer);
        var visit = life.OnlineShop.BeginVisit();
        Assert.Null(visit.NoticeInvestor());

        visit.ChooseSchedule(WorkSchedule.FiveDays);

        Assert.Equal(stops, visit.NoticeInvestor() != null);
        Assert.Null(visit.NoticeInvestor());
    }

    [Fact]
    public void An_investor_stops_the_week_each_day_and_for_each_round_until_the_owner_goes_on_without()
    {
        var life = TestShop.Create();
        var shop = life.PlayerData.businessCompanyBase;
        (shop.FinancingProgress, shop.fans, shop.Servers) = (1, 2_000_000_000, 1_000_000);
        life.AddGoods(amount: 1_000_000);
        var visit = life.OnlineShop.BeginVisit();
        visit.ChooseSchedule(WorkSchedule.FiveDays);

        visit.WorkDay();
        Assert.Equal(2, visit.NoticeInvestor()?.Number);
        shop.FinancingProgress++;
        Assert.Equal(3, visit.NoticeInvestor()?.Number);
        visit.WorkDay();
        Assert.Equal(3, visit.NoticeInvestor()?.Number);

        visit.SkipsInvestors = true;
        visit.WorkDay();
        Assert.Null(visit.NoticeInvestor());
        Assert.True(life.ShopFinancing.CanMeetInvestor);
    }

    [Fact]
    public void The_owner_is_told_what_the_shop_pays_next()
    {
        var life = TestShop.Create();
        Assert.Equal(new ShopPayment(Coins: 50_000, RequiredFunds: 500_000, Days: 31), life.CompanyEventQueue.NextShopPayment);

        int[] paid = [141500, 141700, 141900, 142100, 142300];
        life.PlayerData.triggeredBaseEventControlID.AddRange(paid);

        Assert.Equal(new ShopPayment(Coins: 400_000, RequiredFunds: 40_000_000, Days: 0), life.CompanyEventQueue.NextShopPayment);
    }

    [Fact]
    public void What_the_shop_pays_its_owner_comes_before_the_stories_that_wait()
    {
        const int Story = 140200;
        const int Payment = 141900;
        var life = TestShop.Create();
        life.PlayerData.waitingBaseEvents.AddRange([Story, Payment]);

        Assert.Equal(Payment, life.Events.FindDue()?.TriggerId);
    }

    [Theory]
    [InlineData(10_000, 7)]
    [InlineData(0, 5)]
    public void A_shop_plans_for_no_more_days_than_its_owner_has_leadership_for(int leadership, int days)
    {
        var life = TestShop.Create();
        life.PlayerData.leader = leadership;
        life.PlayerData.businessCompanyBase.schedule = WorkSchedule.SevenDays.Id;
        life.SetCapacity(100);

        Assert.Equal(days, life.OnlineShop.DaysToWork);
        Assert.Equal(12, life.OnlineShop.Postage); // from 100 parcels a day on
    }

    [Fact]
    public void Overloaded_servers_stop_the_work_in_one_week_of_six()
    {
        var life = TestShop.Create();

        var warnings = new List<bool>();
        for (var week = 0; week < 7; week++)
        {
            var visit = life.OnlineShop.BeginVisit();
            warnings.Add(visit.NoticeOverload() != null);
            Assert.Null(visit.NoticeOverload());
            life.PlayerData.weeks++;
        }

        Assert.Equal([true, false, false, false, false, false, true], warnings);
    }

    [Fact]
    public void The_shelves_show_the_postage_that_the_week_will_cost()
    {
        var life = TestShop.Create();
        var shop = life.PlayerData.businessCompanyBase;
        life.AddGoods(amount: 100_000, orders: 100_000);
        life.SetCapacity(20_000);
        life.PlayerData.SetDate(month: 2, day: 5, hour: 10);
        shop.weekState = ShopWeekState.Working;
        shop.weekOrderCompleted = 10_000;

        // The last day alone would make the parcels cheaper.
        var postage = life.OnlineShop.Postage;
        life.OnlineShop.BeginVisit().WorkDay();

        Assert.Equal((6, 6 * 30_000), (postage, life.ShopReports.Week.Postage.Value));
    }

    [Fact]
    public void A_week_that_begins_late_is_expected_to_cost_more_for_each_parcel()
    {
        var life = TestShop.Create();
        life.SetCapacity(10_000);
        var wholeWeek = life.OnlineShop.Postage;

        life.PlayerData.SetDate(month: 2, day: 3, hour: 10);

        Assert.Equal((4, 6), (wholeWeek, life.OnlineShop.Postage));
    }

    [Fact]
    public void The_first_report_compares_with_the_first_arrival()
    {
        var life = TestShop.Create();
        life.AddGoods(amount: 1500);
        var visit = life.OnlineShop.BeginVisit();
        visit.Arrive();
        life.ShopAdverts.Buy(ShopAdvert.All[0]);
        visit.ChooseSchedule(WorkSchedule.FiveDays);
        while (visit.Next == ShopStep.Work) visit.WorkDay();

        var week = life.ShopReports.Week;
        Assert.Equal((-week.Parcels, -ShopAdvert.All[0].Price), (week.Stock.Change, week.OtherChange));
    }

    [Fact]
    public void The_weeks_report_keeps_the_result_of_trade_apart_from_what_is_not_earned_or_paid_every_week()
    {
        var life = TestShop.Create(funds: 100_000_000);
        var shop = life.PlayerData.businessCompanyBase;
        life.AddGoods(amount: 1500);
        life.OnlineShop.BeginVisit().Arrive();
        var pay = life.ShopStaff.MonthlyPay;
        life.ChangeDate(0, 1, 0, 0, 0);
        shop.hasInvestorOffer = true;
        var capital = life.ShopFinancing.Next!.Funds;
        life.ShopFinancing.Accept();
        life.CompanyAccount.EarnOther(400_000);
        life.CompanyEventEffects.rewardLogic(life.GameData.AllBaseEvents.Find(BaseEventId.RentSecondWarehouse)!);
        life.CompanyEventEffects.rewardLogic(new BaseEvent { funds = -1800, rewardType = StartUpReward, rewardValue = 1 });
        while (life.OnlineShop.Visit.Next != ShopStep.ChooseSchedule) DoStep(life, life.OnlineShop.Visit);
        life.OnlineShop.Visit.ChooseSchedule(WorkSchedule.FiveDays);
        while (life.OnlineShop.Visit.WorkDay() != null) { }

        var week = life.ShopReports.Week;
        Assert.Equal((capital, 400_000, pay, 5_500_000, 1_800_000), (week.Investors, week.Extras, week.Salaries, week.Rent, week.StartUps));
        Assert.Equal((week.Sales.Value - week.Postage.Value, 0), (week.TradeResult, week.OtherChange));

        life.OnlineShop.Visit.EndWeek();
        week = life.ShopReports.Week;
        Assert.Equal((0, 0, 0, 0, 0), (week.Investors, week.Extras, week.Salaries, week.Rent, week.StartUps));
    }

    [Fact]
    public void The_yearly_rent_is_in_the_reports_of_its_week_and_month()
    {
        var life = TestShop.Create(funds: 100_000_000);
        life.PlayerData.businessCompanyBase.rentCost = 1000;
        life.CompanyEventEffects.rewardLogic(new BaseEvent { id = BaseEventId.OfficeRentPaid });
        Assert.Equal((1000, 1000), (life.ShopReports.Week.Rent, life.ShopReports.Month.Rent));
    }

    [Fact]
    public void The_months_report_and_the_yearly_accounts_agree()
    {
        var life = TestShop.Create();
        life.AddGoods(orders: 500);
        life.ShopCapacity.BuyServers(3);
        life.ShopAdverts.Buy(ShopAdvert.All[0]);
        life.CompanyAccount.PayOther(1000);
        life.CompanyAccount.EarnOther(2000);
        life.CompanyEventEffects.rewardLogic(new BaseEvent { funds = -5, rewardType = StartUpReward, rewardValue = 1 });
        var order = new SupplyOrder(life);
        order.SetUnits(life.GameData.AllBusinessSupplys[0], 500);
        life.ShopStock.Buy(order);
        life.OnlineShop.Visit.ChooseSchedule(WorkSchedule.FiveDays);
        while (life.OnlineShop.Visit.WorkDay() != null) { }

        var (report, accounts) = (life.ShopReports.Month, life.CompanyBooks.ThisYear[life.PlayerData.month - 1]);
        Assert.Equal((true, 5000), (report.Sales > 0, report.StartUps));
        Assert.Equal((accounts.TotalIncome, accounts.TotalCosts), (report.Income, report.Costs));
        Assert.Equal((accounts.Profit, 3 * ShopCapacityRules.ServerPrice), (report.OwnProfit, report.Servers));

        // Only the capital was not earned this year.
        Assert.Equal(2_000_000, life.CompanyBooks.FundsFromElsewhere);
    }

    [Fact]
    public void Salaries_belong_to_the_month_that_was_worked_also_over_the_new_year()
    {
        var life = TestShop.Create(funds: 10_000_000);
        life.PlayerData.SetDate(month: 3, day: 1, hour: 10);
        var pay = life.ShopStaff.MonthlyPay;
        life.ChangeDate(0, 1, 0, 0, 0);
        life.ShopStaff.Hire(life.GameData.AllBusinessStaffs[0]);
        life.ChangeDate(0, 1, 0, 0, 0);

        long[] salaries = [.. life.CompanyBooks.LastYear.Concat(life.CompanyBooks.ThisYear).Select(month => month.TotalCosts)];

        Assert.Equal([0, 0, pay, life.ShopStaff.MonthlyPay, life.ShopStaff.MonthlyPay, 0, 0, 0], salaries);
    }

    [Fact]
    public void A_ruined_shop_works_no_further_day()
    {
        var life = TestShop.Create(funds: 1);
        life.AddGoods(amount: 1);
        var visit = life.OnlineShop.BeginVisit();
        visit.ChooseSchedule(WorkSchedule.FiveDays);
        life.changeTimeEvent += () => life.CompanyAccount.RefreshFunds(-1000);

        visit.WorkDay();
        Assert.Equal((ShopStep.Closed, 0), (visit.Next, life.PlayerData.businessCompanyBase.funds));
        Assert.Null(visit.WorkDay());
    }

    [Theory]
    [InlineData(0, 4, 6, false)]
    [InlineData(1, 5, 6, true)]
    [InlineData(1, 5, 7, false)]
    [InlineData(2, 5, 7, true)]
    [InlineData(2, 6, 7, true)]
    public void A_week_of_overtime_that_was_left_goes_on_at_the_weekend(int schedule, int daysWorked, int weekday, bool goesOn)
    {
        var life = TestShop.Create();
        life.PlayerData.leader = 2000;
        life.AddGoods(amount: 1500);
        var visit = life.OnlineShop.BeginVisit();
        visit.ChooseSchedule(WorkSchedule.Find(schedule));
        for (var day = 0; day < daysWorked; day++) visit.WorkDay();

        life.GoTo(PlaceId.Home);
        while (life.PlayerData.week != weekday || life.PlayerData.hour != 8) life.ChangeDate(0, 0, 0, 1, 0);

        Assert.Equal(goesOn, life.Entry.RefusalOf(PlaceId.OnlineShop) == null);
        Assert.Equal(goesOn, life.Entry.IsOpen(life.GameData.AllSences.Find(PlaceId.OnlineShop)!));
        Assert.Equal(goesOn, life.PlayerData.remindList.Exists(remind => remind.type == RemindType.Company));
    }

    [Theory]
    [InlineData(2, 0)]
    [InlineData(5, 1)]
    [InlineData(6, 2)]
    public void A_week_that_is_saved_and_loaded_ends_as_if_it_had_not_been(int daysBeforeLoading, int schedule)
    {
        Assert.Equal(PlayWeek(daysBeforeLoading: 99), PlayWeek(daysBeforeLoading));

        string PlayWeek(int daysBeforeLoading)
        {
            var life = TestShop.Create();
            life.PlayerData.leader = 2000;
            life.AddGoods(amount: 1500);
            var visit = life.OnlineShop.BeginVisit();
            visit.ChooseSchedule(WorkSchedule.Find(schedule));
            for (var day = 1; visit.Next == ShopStep.Work; day++)
            {
                visit.WorkDay();
                if (day == daysBeforeLoading) visit = Load(life);
            }
            visit.EndWeek();
            return JsonSerializer.Serialize(life.PlayerData.businessCompanyBase, Fields);
        }
    }

    [Fact]
    public void Goods_that_the_last_day_has_opened_are_announced_again_after_loading()
    {
        var life = TestShop.Create();
        life.AddGoods();
        life.AddGoods();
        (life.PlayerData.businessCompanyBase.fans, life.PlayerData.businessCompanyBase.Servers) = (8000, 10);
        var visit = life.OnlineShop.BeginVisit();
        visit.ChooseSchedule(WorkSchedule.FiveDays);
        visit.WorkDay();

        var opened = visit.NoticeNewGoods();
        Assert.NotEmpty(opened);
        Assert.Equal(opened, life.OnlineShop.BeginVisit(isResumed: true).NoticeNewGoods());
    }

    [Fact]
    public void Each_day_is_saved_with_its_work_and_the_last_one_with_the_report()
    {
        var folder = Directory.CreateTempSubdirectory("shop");
        var slots = new SaveSlots(folder.FullName, new MemorySettings());
        var life = TestShop.Create(slots: slots);
        life.saveNum = 1;
        life.AddGoods(amount: 1500);
        var visit = life.OnlineShop.BeginVisit();
        visit.ChooseSchedule(WorkSchedule.FiveDays);
        visit.WorkDay();
        while (visit.Next == ShopStep.Work)
        {
            visit.WorkDay();
            Assert.Equal(RecordOf(life.PlayerData), RecordOf(slots.Read(life.saveNum)!));
        }
        folder.Delete(recursive: true);
        Assert.Equal(ShopStep.ReadReport, visit.Next);

        static string RecordOf(PlayerData player) => JsonSerializer.Serialize(player.businessCompanyBase, Fields);
    }

    static JsonSerializerOptions Fields { get; } = new() { IncludeFields = true };

    /// <summary>Replaces the shop by what a save keeps of it, and enters the office again.</summary>
    static ShopVisit Load(DataManager life)
    {
        var saved = JsonSerializer.Serialize(life.PlayerData.businessCompanyBase, Fields);
        life.PlayerData.businessCompanyBase = JsonSerializer.Deserialize<BusinessCompanyBase>(saved, Fields)!;
        return life.OnlineShop.BeginVisit();
    }

    static void DoStep(DataManager life, ShopVisit visit)
    {
        switch (visit.Next)
        {
            case ShopStep.Hire:
                life.ShopStaff.Hire(life.ShopStaff.MissingKinds.First());
                if (visit.Next == ShopStep.Hire) DoStep(life, visit);
                break;
            case ShopStep.OfferServer:
                life.Events.Start(visit.OfferServer());
                life.Events.PlayToEnd();
                break;
            case ShopStep.StartApp:
                life.ShopApp.StartVersion();
                break;
            case ShopStep.BuyGoods:
                var order = new SupplyOrder(life);
                order.SetUnits(life.GameData.AllBusinessSupplys[0], 800);
                life.ShopStock.Buy(order);
                break;
            case ShopStep.ChooseSchedule:
                visit.ChooseSchedule(WorkSchedule.FiveDays);
                break;
        }
    }
}
