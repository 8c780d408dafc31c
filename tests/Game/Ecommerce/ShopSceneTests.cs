using LanternStreet.Game.Companies;
using LanternStreet.Game.DevTools;
using LanternStreet.Game.Ecommerce;
using LanternStreet.Game.Shell.Tips;
using LanternStreet.Game.Shell.Venues;
using LanternStreet.Game.Street.Map;

namespace LanternStreet.Tests.Ecommerce;

public class ShopSceneTests
{
    const int Photographer = 10003;
    const int Listener = 10004;
    const int NightPacker = 10005;

    /// <summary>The rule that offers the second office.</summary>
    const int SecondWarehouseRule = 110000;

    readonly GameStage game = TestGame.Create();
    int clicks;

    BusinessCompanyBase Shop => game.PlayerData.businessCompanyBase;

    [Fact]
    public void A_new_shop_is_staffed_supplied_and_put_to_work()
    {
        SampleShop.New(game);
        Shop.staffs.Clear();
        Shop.stationList = [0, 1, 2, 3, 4, 5, 6, 7];
        Shop.RecruitTip = true;
        Shop.Develops = new int[4];
        EnterOffice();

        // The people, the app and the goods are asked for one after the other.
        foreach (var kind in new[] { BusinessStaffId.Packer, Photographer, Listener }) Click($"hire.{kind}");
        Click("leave");
        Click("app.start");
        Click("leave");
        ClickSlider($"buy.{DearestGoods(1)[0].id}");
        Click("goods.buy");
        Click("goods.sell");
        Click("leave");
        Click("shop.next");
        Click("schedule.begin");
        game.Advance(4);

        Assert.Equal((3, 1, 1), (Shop.staffs.Count, game.DataManager.ShopApp.Version, Shop.goods.Count));
        Assert.True(Shop.DailyOrders > 0);
    }

    [Fact]
    public void After_a_failed_spin_the_investors_wheel_turns_again()
    {
        SampleShop.Mature(game);
        Shop.FinancingProgress = 0;
        Shop.FinancingProLevel = 0;
        Shop.DailyOrders = game.DataManager.ShopFinancing.RequiredOrders;
        EnterOffice();
        new GrowthPanel(game, GrowthPanel.Page.Investors).Open(game);

        for (var spin = 1; spin <= 2; spin++)
        {
            game.Press("financing.spin", thenWait: 5);
            Assert.Equal(spin, Shop.FinancingProLevel);
        }
        Assert.IsType<GrowthPanel>(game.Popups.Top);
    }

    [Fact]
    public void Goods_that_were_bought_during_a_sale_at_the_lowest_prices_can_join_it()
    {
        SampleShop.Mature(game);
        var stock = game.DataManager.ShopStock;
        EnterOffice();
        stock.BeginCheapSale();
        ShopStockRules.SetOnSale(Shop.goods[0], isOnSale: false); // as new goods are
        new GrowthPanel(game, GrowthPanel.Page.Investors).Open(game);

        Click("financing.prices");
        game.PressButton(GlobalTip.Txt.Ok);
        Assert.Equal((true, Shop.goods.Count), (stock.IsCheapSale, stock.LinesOnSale.Count()));

        Click("financing.prices");
        Assert.False(stock.IsCheapSale);
    }

    [Theory]
    [InlineData(.3, true)]
    [InlineData(.01, false)]
    public void A_sale_at_the_lowest_prices_asks_first_if_parcels_would_lose_money(double partOfMarketPrice, bool asks)
    {
        SampleShop.Mature(game);
        foreach (var line in Shop.goods) (line.amount, line.unitCost) = (ShopStockRules.UnitsForLowestPrice, partOfMarketPrice * line.mPrice);
        EnterOffice();
        new GrowthPanel(game, GrowthPanel.Page.Investors).Open(game);

        Click("financing.prices");
        Assert.Equal(!asks, game.DataManager.ShopStock.IsCheapSale);
        if (asks) game.PressButton(GlobalTip.Txt.Ok);
        Assert.True(game.DataManager.ShopStock.IsCheapSale);
    }

    [Theory]
    [InlineData(true, true, "financing.spin")]
    [InlineData(false, true, "app.start")]
    [InlineData(false, false, "advert.1")]
    public void The_growth_button_opens_the_page_for_which_its_badge_stands(bool investorWaits, bool canStartVersion, string shown)
    {
        SampleShop.Mature(game);
        Shop.DailyOrders = investorWaits ? game.DataManager.ShopFinancing.RequiredOrders : 0;
        if (canStartVersion) Shop.Develops = [5, 0, 0, 1];
        EnterOffice();

        Click("shop.growth");

        Assert.NotNull(game.Front().Find(shown));
    }

    [Fact]
    public void A_routine_week_takes_at_most_15_clicks_and_45_seconds()
    {
        SampleShop.New(game);
        SampleShop.AddGoods(game, kinds: 4);
        foreach (var line in Shop.goods) (line.state, line.amount) = (1, 110);
        OpenAllGoods();
        EnterOffice();
        var start = game.Time;

        Click("shop.next");
        Click("schedule.begin");
        Click("stock.skip");
        game.WaitUntil(() => game.Root.Find("week.close") != null, timeout: 40);
        Click("week.close");
        Click("shop.next");
        game.WaitUntil(() => game.DataManager.senceNow.id == PlaceId.Street);

        Assert.Equal(5, game.PlayerData.week);
        Assert.InRange(clicks, 5, 15);
        Assert.InRange(game.Time - start, 15, 45);
    }

    [Fact]
    public void A_grown_shop_changes_its_shelves_advertises_and_settles_complaints_in_15_clicks_a_week()
    {
        SampleShop.Mature(game);
        (Shop.ADType, Shop.ADEffectDays, Shop.Servers) = (0, 0, 300);
        OpenAllGoods();
        foreach (var line in Shop.goods) (line.amount, line.orders) = (600, 0);
        EnterOffice();

        Click("shop.growth");
        Click("advert.3");
        game.Press<Button>(button => button.Kind == ButtonKind.Main);
        clicks++;
        Click("leave");
        Click("shop.goods");
        var goods = game.Root.All<ScrollList<BusinessCompanyGoods>>().Single().Items.Take(3).ToList();
        var wereOnSale = goods.Select(ShopStockRules.IsOnSale).ToList();
        foreach (var line in goods) Click($"sale.{line.Id}");
        Assert.Equal(wereOnSale.Select(wasOnSale => !wasOnSale), goods.Select(ShopStockRules.IsOnSale));
        Click("leave");
        Click("shop.next");
        Click("schedule.begin");
        Click("goods.restock");
        game.Advance(4);
        Click("shop.complaints");
        Click("complaint.settle.all");
        game.WaitUntil(() => game.Root.Find("week.home") != null, timeout: 40);
        Click("week.home");

        Assert.InRange(clicks, 10, 15);
    }

    [Fact]
    public void After_a_purchase_the_player_can_go_back_to_the_same_place_in_the_list()
    {
        SampleShop.Mature(game);
        game.LoadScene(SceneName.OnlineShop);
        game.Advance(2);
        var panel = new GoodsPanel(game, GoodsPanel.Page.Buying);
        panel.Open(game);
        game.Advance(1);
        var list = panel.All<ScrollList<BusinessSupply>>().Single();
        list.ScrollTo(300, atOnce: true);
        game.Advance(1);
        var (offset, buyButton) = (list.Offset, game.Get("goods.buy").StageCenter);
        var supply = game.GameData.AllBusinessSupplys.First(row => game.Root.Find($"buy.{row.id}") is { } amount && amount.StageCenter.Y > 500);
        ClickSlider($"buy.{supply.id}");

        Click("goods.buy");
        Assert.True(game.Get("goods.more").StageBounds.Contains(buyButton));
        Click("goods.more");

        Assert.Equal(offset, panel.All<ScrollList<BusinessSupply>>().Single().Offset);
    }

    [Fact]
    public void The_shelves_keep_their_order_while_their_panel_is_open()
    {
        SampleShop.Mature(game);
        EnterOffice();
        Click("shop.goods");
        var order = Order();

        Click($"sale.{order[3].Id}");
        Click("goods.clear");
        Click("goods.sell");
        Click("goods.restock");

        Assert.Equal(order, Order());

        IReadOnlyList<BusinessCompanyGoods> Order() => game.Root.All<ScrollList<BusinessCompanyGoods>>().Single().Items;
    }

    [Fact]
    public void One_question_offers_to_help_with_the_app_several_times()
    {
        SampleShop.New(game);
        SampleShop.AddGoods(game, kinds: 1);
        var iq = game.PlayerData.iq = game.DataManager.GetPlayerAttrsInCompany()!.Value.Iq + 199;
        EnterOffice();
        Click("shop.boss");
        Choose($"boost.{ShopBoost.App}", "9");

        // 112 days become 89, 71 and 56.
        Assert.Equal((56, iq - 150), (game.DataManager.ShopApp.DaysToRelease, game.PlayerData.iq));
    }

    [Fact]
    public void One_question_hires_several_packers_and_another_raises_their_pay_to_the_limit()
    {
        SampleShop.New(game);
        SampleShop.AddGoods(game, kinds: 1);
        EnterOffice();
        Click("shop.capacity");

        Choose($"hire.{BusinessStaffId.Packer}", "12");
        Choose($"capacity.raise.{BusinessStaffId.Packer}", "99");

        var packers = game.DataManager.ShopStaff.RecordOf(BusinessStaffId.Packer)!;
        Assert.Equal((13, 0), (packers.num, ShopStaffRules.MaxRaisesOf(packers)));
    }

    [Fact]
    public void A_new_good_stops_the_week_and_is_on_sale_after_one_press()
    {
        SampleShop.New(game);
        SampleShop.AddGoods(game, kinds: 2);
        foreach (var line in Shop.goods) (line.amount, line.orders) = (2000, 0);
        (Shop.fans, Shop.Servers) = (5000, 10);
        EnterOffice();
        BeginWeek();

        Click("new.buy");

        var bought = Shop.goods.Skip(2).ToList();
        Assert.NotEmpty(bought);
        Assert.All(bought, line => Assert.True(ShopStockRules.IsOnSale(line) && line.amount > 0));
    }

    /// <summary>Opens all goods, so that none is announced during the week.</summary>
    void OpenAllGoods() => Shop.TopDailyOrders = int.MaxValue;

    /// <summary>Begins the week with the goods that are on sale.</summary>
    void BeginWeek()
    {
        Click("shop.next");
        Click("schedule.begin");
    }

    /// <summary>Presses a button that asks for an amount, and answers. The digits replace the 1 that the field shows.</summary>
    void Choose(string button, string digits)
    {
        Click(button);
        var field = game.Get("question.amount").All<TextField>().Single();
        game.MoveFocus(field);
        field.Type(digits);
        game.Press<Button>(answer => answer.Kind == ButtonKind.Main);
    }

    [Fact]
    public void A_running_week_stops_for_an_investor_and_once_for_complaints_and_goes_on_when_the_owner_wants_that()
    {
        SampleShop.Mature(game);
        (Shop.FinancingProgress, Shop.fans, Shop.Servers, Shop.weekState) = (1, 100_000_000, 1_000_000, ShopWeekState.Working);
        foreach (var line in Shop.goods) line.amount = 1_000_000;
        OpenAllGoods();
        EnterOffice();

        game.WaitUntil(() => game.Root.Find("investor.meet") != null, timeout: 10);
        var day = game.PlayerData.day;
        game.Advance(10);
        Assert.Equal(day, game.PlayerData.day);

        Click("investor.meet");
        Assert.NotNull(game.Root.Find("financing.spin"));
        Click("leave");
        game.WaitUntil(() => game.Root.Find("investor.skip") != null, timeout: 10);
        Click("investor.skip");
        game.WaitUntil(() => game.Root.Find("complaints.open") != null, timeout: 20);
        game.PressKey(Key.Escape);
        game.WaitUntil(() => game.Root.Find("week.close") != null, timeout: 40);

        Assert.False(Shop.hasInvestorOffer);
    }

    [Fact]
    public void The_report_of_a_week_leads_to_an_investor_whose_goal_the_last_day_has_reached()
    {
        SampleShop.Mature(game);
        (Shop.FinancingProgress, Shop.weekState) = (1, ShopWeekState.ReportDue);
        Shop.DailyOrders = game.DataManager.ShopFinancing.RequiredOrders;
        EnterOffice();

        game.WaitUntil(() => game.Root.Find("week.investor") != null, timeout: 10);
        Click("week.investor");

        Assert.NotNull(game.Front().Find("financing.spin"));
        Assert.Equal(ShopWeekState.NotBegun, Shop.weekState);
    }

    [Theory]
    [InlineData(Language.Simplified)]
    [InlineData(Language.English)]
    public void No_button_moves_when_somebody_is_hired(Language language)
    {
        game.SetLanguage(language);
        SampleShop.New(game);
        Shop.staffs.Clear();
        (Shop.stationList, Shop.RecruitTip) = ([0, 1, 2, 3, 4, 5, 6, 7], true);
        EnterOffice();
        int[] kinds = [BusinessStaffId.Packer, Photographer, Listener];
        var places = Places();

        foreach (var kind in kinds)
        {
            Click($"hire.{kind}");
            game.Advance(.1);
            Assert.Equal(places, Places());
        }

        SKPoint[] Places() => [.. kinds.Select(kind => game.Root.Find($"hire.{kind}")!.StageCenter)];
    }

    [Fact]
    public void The_shelves_keep_their_height_whatever_can_be_done_with_all_goods()
    {
        SampleShop.Mature(game);
        foreach (var line in Shop.goods) line.amount = ShopStockRules.LotSize;
        EnterOffice();
        Click("shop.goods");
        var height = Height();

        Shop.stores = Shop.goods.Sum(line => line.amount) + ShopStockRules.UnitsForLowestPrice;
        foreach (var button in new[] { $"sale.{Shop.goods[0].Id}", "goods.restock", "goods.clear", "goods.sell" })
        {
            Click(button);
            Assert.Equal(height, Height());
        }
        Shop.goods.ForEach(line => (line.state, line.amount) = (0, 0));
        game.Root.All<GoodsPanel>().Single().Refresh();
        game.Advance(.1);
        Assert.Equal(height, Height());

        float Height() => game.Root.All<ScrollList<BusinessCompanyGoods>>().Single().Height;
    }

    [Theory]
    [InlineData("shop.goods")]
    [InlineData("office.exit")]
    public void An_office_that_waits_for_people_says_so_and_leads_to_them(string button)
    {
        SampleShop.New(game);
        SampleShop.AddGoods(game, kinds: 2);
        (Shop.officeLevel, Shop.RecruitTip) = (2, true);
        EnterOffice();
        Click("leave");

        Click(button);
        Click("hire.first");

        Assert.NotNull(game.Root.Find($"hire.{NightPacker}"));
    }

    [Theory]
    [InlineData("shop.capacity")]
    [InlineData("shop.report")]
    [InlineData("shop.tasks")]
    public void A_due_event_comes_before_a_panel(string button)
    {
        SampleShop.New(game);
        SampleShop.AddGoods(game, kinds: 1);
        game.PlayerData.gameStatus = FirstDayStep.Over;
        EnterOffice();
        Shop.funds = 10_000_000;
        game.PlayerData.waitingBaseEvents.Add(SecondWarehouseRule);

        Click(button);

        Assert.True(game.DataManager.Events.IsPlaying);
        Assert.Null(game.Root.All<OfficeSheet>().FirstOrDefault());
    }

    [Fact]
    public void Servers_that_would_cost_the_salaries_are_bought_only_after_a_question()
    {
        SampleShop.New(game);
        EnterOffice();
        new CapacityPanel(game, CapacityPanel.Page.Rooms).Open(game);
        game.Advance(1);
        Shop.funds = ShopCapacityRules.ServerPrice + game.DataManager.ShopStaff.MonthlyPay;

        Click("capacity.servers");
        Assert.Equal(1, Shop.Servers);
        game.Press<Button>(button => button.Kind == ButtonKind.Main);

        Assert.Equal(2, Shop.Servers);
    }

    [Fact]
    public void The_next_press_buys_no_more_servers_than_were_chosen_or_are_missing()
    {
        SampleShop.Mature(game).Servers = 4;
        EnterOffice();
        new CapacityPanel(game, CapacityPanel.Page.Rooms).Open(game);
        game.Advance(1);
        var missing = game.DataManager.ShopCapacity.MissingServers;

        ((AmountField)game.Get("capacity.servers.amount")).Changed!(1);
        Click("capacity.servers");
        Click("capacity.servers");
        Assert.Equal(4 + 2, Shop.Servers);

        ((AmountField)game.Get("capacity.servers.amount")).Changed!(missing);
        Click("capacity.servers");
        Click("capacity.servers");
        Assert.Equal(4 + 2 + missing + 1, Shop.Servers);
    }

    [Fact]
    public void A_typed_amount_shows_what_is_bought()
    {
        SampleShop.New(game);
        game.LoadScene(SceneName.OnlineShop);
        new GoodsPanel(game, GoodsPanel.Page.Buying).Open(game);
        game.Advance(1);
        var supply = DearestGoods(1)[0].id;
        var field = game.Get($"buy.{supply}").All<TextField>().Single();

        game.MoveFocus(field);
        field.Type("150");
        Click("goods.buy");

        Assert.Equal((100, "100"), (Shop.goods[0].amount, field.Text));
    }

    [Fact]
    public void Goods_that_run_out_during_the_week_are_restocked_with_one_press()
    {
        SampleShop.New(game);
        SampleShop.AddGoods(game, kinds: 3);
        foreach (var line in Shop.goods) (line.amount, line.orders) = (2000, 0);
        EnterOffice();
        BeginWeek();
        foreach (var line in Shop.goods) line.amount = 10;
        Shop.stores = 5000;

        Click("goods.restock");
        game.WaitUntil(() => game.Root.Find("week.close") != null, timeout: 40);

        // The packers have no time for the cheaper goods.
        Assert.Equal([true, false, false], Shop.goods.OrderByDescending(line => line.mPrice).Select(line => line.amount > 0));
    }

    [Fact]
    public void Goods_that_have_sold_out_are_asked_about_again_after_loading()
    {
        SampleShop.New(game);
        SampleShop.AddGoods(game, kinds: 2);
        foreach (var line in Shop.goods) (line.amount, line.orders) = (0, 2000);
        Shop.weekState = ShopWeekState.Working;
        game.DataManager.OnlineShop.BeginVisit(isResumed: true);
        EnterOffice();

        Click("goods.restock");

        // No day has passed without them.
        Assert.Equal(WeekdayId.Monday, game.PlayerData.week);
        Assert.Contains(Shop.goods, line => line.amount > 0);
    }

    [Fact]
    public void One_question_at_the_start_of_a_week_puts_goods_on_sale_and_they_are_restocked_when_they_run_out()
    {
        SampleShop.New(game);
        SampleShop.AddGoods(game, kinds: 2);
        foreach (var line in Shop.goods) (line.amount, line.orders, line.state) = (200, 0, 0);
        EnterOffice();

        BeginWeek();
        Click("goods.sell");
        game.Advance(1);

        // Nothing more is asked before the first day, because the stock lasts for it.
        Assert.Null(game.Popups.Top);
        Assert.All(Shop.goods, line => Assert.True(ShopStockRules.IsOnSale(line)));
        Click("goods.restock");
        Assert.Contains(Shop.goods, line => line.amount > 200);
    }

    [Fact]
    public void Who_leaves_a_new_good_off_sale_is_still_asked_about_restocking()
    {
        SampleShop.New(game);
        SampleShop.AddGoods(game, kinds: 2);
        foreach (var line in Shop.goods) (line.amount, line.orders) = (2000, 0);
        var newGood = Shop.goods[1];
        (newGood.state, newGood.sPrice) = (0, newGood.pPrice);
        foreach (var packers in game.DataManager.ShopStaff.Packers) packers.ability = 1000;
        OpenAllGoods();
        EnterOffice();
        BeginWeek();

        Click("stock.skip");

        var visit = game.DataManager.OnlineShop.Visit;
        Assert.Equal((true, false), (visit.SkipsShelves, visit.SkipsRestocking));
    }

    [Fact]
    public void What_a_day_has_brought_does_not_hide_the_question_after_it()
    {
        SampleShop.New(game);
        SampleShop.AddGoods(game, kinds: 2);
        EnterOffice();
        game.GlobalTip.showTips("New fans today: 100", seconds: 5);
        game.GlobalTip.ShowTipsNoClose("There's something new to sell.");
        game.Advance(1);

        var notice = game.Notices.All<Toast>().Single().StageBounds;
        Assert.False(notice.IntersectsWith(game.Popups.Top!.StageBounds));
    }

    [Fact]
    public void The_owner_cannot_leave_before_the_week_is_worked()
    {
        SampleShop.New(game);
        SampleShop.AddGoods(game, kinds: 2);
        EnterOffice();
        BeginWeek();

        Click("office.exit");
        game.Advance(3);

        Assert.Equal(PlaceId.OnlineShop, game.DataManager.senceNow.id);
        Assert.True(game.DataManager.OnlineShop.IsWorking);
    }

    [Theory]
    [InlineData(25, 1_000, PlaceId.Street)]
    [InlineData(26, 500_000, PlaceId.Street)]
    [InlineData(26, 1_000, PlaceId.Title)]
    public void From_day_26_the_shop_must_pass_the_report_of_the_month(int day, int funds, int placeId)
    {
        SampleShop.New(game);
        SampleShop.AddGoods(game, kinds: 1);
        game.PlayerData.day = day;
        game.PlayerData.week = (day - 1) % 7 + 1;
        Shop.funds = funds;
        Shop.monthly.purchaseCost = 600_000;
        EnterOffice();

        Click("office.exit");
        if (day >= 26) Click("month.leave");
        if (placeId == PlaceId.Title) game.Press<Button>(button => button.Kind == ButtonKind.Main);
        game.WaitUntil(() => game.DataManager.senceNow.id == placeId);
    }

    [Fact]
    public void A_tired_owner_can_finish_a_week_that_was_interrupted()
    {
        SampleShop.New(game);
        SampleShop.AddGoods(game, kinds: 1);
        game.PlayerData.UnlockBusinessCompany = UnlockState.Open;
        game.PlayerData.gameStatus = FirstDayStep.Over;
        game.PlayerData.energy = 50;
        game.PlayerData.money = 1000;
        game.PlayerData.week = game.PlayerData.day = 4;
        game.PlayerData.triggerEventList.Clear(); // the stories have tests of their own
        Shop.weekState = ShopWeekState.Working;
        game.LoadScene(SceneName.Map);
        game.Advance(1);

        MapNavigation.GoTo(game, PlaceId.OnlineShop);
        game.WaitUntil(() => game.Root.Find("week.close") != null, timeout: 30);

        Assert.Equal(5, game.PlayerData.week);
    }

    [Fact]
    public void A_day_that_a_panel_interrupts_waits_a_moment_for_the_next_panel()
    {
        SampleShop.New(game);
        SampleShop.AddGoods(game, kinds: 1);
        Shop.weekState = ShopWeekState.Working;
        EnterOffice();
        var tuesday = game.PlayerData.week + 1;
        game.WaitUntil(() => game.PlayerData.week == tuesday, timeout: 5);
        game.Advance(2.5f);
        var panel = new GrowthPanel(game, GrowthPanel.Page.Investors);
        panel.Open(game);
        game.Advance(1);
        panel.Close();

        game.Advance(1.2f);
        Assert.Equal(tuesday, game.PlayerData.week);
        game.Advance(1.5f);
        Assert.Equal(tuesday + 1, game.PlayerData.week);
    }

    [Fact]
    public void An_advert_is_paid_for_only_after_a_question()
    {
        SampleShop.New(game);
        SampleShop.AddGoods(game, kinds: 1);
        EnterOffice();
        Click("shop.growth");
        // An investor waits, so the adverts are not the first page.
        game.Press(game.Root.Find("growth.page")!.Children[0]);

        Click("advert.2");
        Assert.Equal((1_780_000, 0), (Shop.funds, Shop.ADType));

        game.Press<Button>(button => button.Kind == ButtonKind.Main);
        Assert.Equal((1_720_000, 2), (Shop.funds, Shop.ADType));
    }

    [Fact]
    public void The_whiteboard_follows_what_the_boss_does_in_an_open_panel()
    {
        SampleShop.Mature(game);
        EnterOffice();
        Click("shop.boss");

        Click($"boost.{ShopBoost.Orders}");
        game.Press<Button>(button => button.Kind == ButtonKind.Main);

        Assert.True(Shop.OrderDays > 0);
        var orders = $"{game.DataManager.ShopDays.Outlook.Demand:#,0}";
        Assert.Contains(game.Root.All<RoomView>().Single().All<Label>(), label => label.Text == orders);
    }

    [Fact]
    public void An_overloaded_shop_offers_more_servers()
    {
        SampleShop.New(game);
        SampleShop.AddGoods(game, kinds: 2);
        Shop.fans = 4000;
        OpenAllGoods();
        EnterOffice();
        BeginWeek();
        game.WaitUntil(() => game.DataManager.Events.IsPlaying);

        for (var line = 0; line < 20 && game.DataManager.Events.IsPlaying; line++) game.ReadOn();
        Click("capacity.servers");

        Assert.Equal(2, Shop.Servers);
    }

    [Fact]
    public void A_move_during_a_visit_leads_to_the_new_room_and_its_missing_people()
    {
        SampleShop.New(game);
        SampleShop.AddGoods(game, kinds: 1);
        EnterOffice();

        game.DataManager.CompanyEventEffects.rewardLogic(new BaseEvent { id = BaseEventId.RentSecondWarehouse, funds = -300, addStaff = [10002] });

        game.WaitUntil(() => game.Root.All<RoomView>().Any(room => room.ArtName == "warehouse2"));
        Click($"hire.{NightPacker}");
        Click($"hire.{BusinessStaffId.Keeper}");
        Assert.Equal((6, false), (Shop.staffs.Count, game.DataManager.ShopStaff.MustHire));
    }

    /// <summary>The goods at the top of the page for buying.</summary>
    List<BusinessSupply> DearestGoods(int count) =>
        [.. game.GameData.AllBusinessSupplys.Where(game.DataManager.ShopStock.IsOffered).OrderByDescending(supply => supply.price).Take(count)];

    void EnterOffice()
    {
        game.LoadScene(SceneName.OnlineShop);
        game.Advance(2);
    }

    void Click(string name)
    {
        game.Press(name);
        clicks++;
    }

    /// <summary>Clicks the middle of an amount's slider.</summary>
    void ClickSlider(string amount)
    {
        game.WaitUntil(() => game.Root.Find(amount) != null);
        game.Press(game.Get(amount).All<Slider>().First(), thenWait: .3);
        clicks++;
    }
}
