using LanternStreet.Game.Companies;
using LanternStreet.Game.Companies.Reports;
using LanternStreet.Game.Companies.Tasks;
using LanternStreet.Game.Ecommerce;
using LanternStreet.Game.Events;

namespace LanternStreet.Game.DevTools;

/// <summary>The player's online shop: its three offices and the panels of its week.</summary>
sealed class ShopPages : IGalleryPageSet
{
    const int LargestOffice = 3;
    const int MonthPage = 2;
    const int MostPackers = 30;
    const int DuckParade = 141300;

    /// <summary>Not enough for the boss to help.</summary>
    const int TooFewPoints = 38;

    /// <summary>Enough for the third investor.</summary>
    const int ManyOrders = 23_600_000;

    public IEnumerable<GalleryPage> Pages =>
    [
        new("ecom-new", game => Office(game, SampleShop.New(game), level: 1)),
        new("ecom-working", Working),
        new("ecom-new-good", game => OpenGoods(game, count: 1)),
        new("ecom-new-goods", game => OpenGoods(game, count: 3)),
        new("ecom-new-goods-cheap", game => OpenGoods(game, count: 3, isCheapSale: true)),
        new("ecom-hire-first", LeaveWithoutPeople),
        new("ecom-low-stock", SellOut),
        new("ecom-off-sale", LeaveOffSale),
        new("ecom-notices", ArriveOnMonday),
        new("ecom-investor-ready", ImpressInvestor),
        .. Enumerable.Range(1, LargestOffice).Select(level =>
            new GalleryPage($"ecom-office-{level}", game => Office(game, SampleShop.Mature(game), level))),
        new("ecom-large-numbers", GrowLarge),
        new("ecom-story", game => Story(game, DuckParade)),
        new("ecom-story-result", AnswerVisitor),
        new("ecom-larger-office", game => Story(game, BaseEventId.OfferOfThirdWarehouse)),
        new("ecom-next-goal", AimHigher),
        Panel("ecom-schedule", game => new SchedulePanel(game, _ => { })),
        Panel("ecom-goods", game => new GoodsPanel(game)),
        Panel("ecom-goods-full", game => new GoodsPanel(game), FillWarehouse),
        Panel("ecom-goods-cleared", game => new GoodsPanel(game), TakeAllOff),
        Panel("ecom-goods-in-the-way", game => new GoodsPanel(game), LeaveAFewPieces),
        new("ecom-held-up", HoldUpPackers),
        Panel("ecom-goods-cheap", game => new GoodsPanel(game), SellCheaply),
        Panel("ecom-goods-bought", BuyNewGood, SellMostGoods),
        Panel("ecom-goods-few-orders", game => new GoodsPanel(game), LoseFans),
        Panel("ecom-buying", game => new GoodsPanel(game, GoodsPanel.Page.Buying)),
        new("ecom-sold-out", RunOut),
        new("ecom-locked-goods", ShowLockedGoods, game => new GoodsPanel(game, GoodsPanel.Page.Buying)),
        Panel("ecom-people", game => new CapacityPanel(game)),
        Panel("ecom-all-packers", game => new CapacityPanel(game), HireAllPackers),
        Panel("ecom-best-packers", game => new CapacityPanel(game), MakePackersPerfect),
        new("ecom-full-office", FillFirstOffice, game => new CapacityPanel(game)),
        new("ecom-hire-question", game => PressInMaturePanel(game, "hire.10006"), game => new CapacityPanel(game)),
        new("ecom-raise-question", game => PressInMaturePanel(game, "capacity.raise.10001"), game => new CapacityPanel(game)),
        Panel("ecom-rooms", game => new CapacityPanel(game, CapacityPanel.Page.Rooms)),
        Panel("ecom-no-server", game => new CapacityPanel(game, CapacityPanel.Page.Rooms), shop => shop.Servers = 0),
        Panel("ecom-few-servers", game => new CapacityPanel(game, CapacityPanel.Page.Rooms), shop => shop.Servers /= 2),
        Panel("ecom-adverts", game => new GrowthPanel(game)),
        new("ecom-advert-question", AskAboutAdvert, game => new GrowthPanel(game)),
        Panel("ecom-app", game => new GrowthPanel(game, GrowthPanel.Page.App)),
        new("ecom-first-app", game => Office(game, SampleShop.New(game), level: 1), game => new GrowthPanel(game, GrowthPanel.Page.App)),
        new("ecom-first-people", game => Office(game, SampleShop.New(game), level: 1), game => new CapacityPanel(game)),
        Panel("ecom-investors", game => new GrowthPanel(game, GrowthPanel.Page.Investors), shop => shop.FinancingProgress = 0),
        Panel("ecom-next-round", game => new GrowthPanel(game, GrowthPanel.Page.Investors)),
        Panel("ecom-next-round-cheap", game => new GrowthPanel(game, GrowthPanel.Page.Investors), SellCheaply),
        new("ecom-next-round-alone", LackPointsForHelp, game => new GrowthPanel(game, GrowthPanel.Page.Investors)),
        Panel("ecom-open-round", game => new GrowthPanel(game, GrowthPanel.Page.Investors), shop => shop.DailyOrders = ManyOrders),
        Panel("ecom-offer", game => new GrowthPanel(game, GrowthPanel.Page.Investors), shop => shop.hasInvestorOffer = true),
        Panel("ecom-complaints", game => new ComplaintPanel(game)),
        Panel("ecom-many-complaints", game => new ComplaintPanel(game), shop => shop.complains.AddRange([.. shop.complains, .. shop.complains])),
        Panel("ecom-boss", game => new ShopBoostPanel(game), shop => shop.CostOrderDays = 6),
        Panel("ecom-boss-weekend", game => new ShopBoostPanel(game), shop => shop.weekState = ShopWeekState.ReportDue),
        new("ecom-boss-question", AskAboutApp, game => new ShopBoostPanel(game)),
        new("ecom-panel-notices", NotifyBesidePanel, game => new CapacityPanel(game)),
        Panel("ecom-week-report", CreateWeekReport),
        Panel("ecom-best-week-report", CreateWeekReport, EarnBesidesTrade),
        Panel("ecom-week-report-investor", CreateWeekReport, shop => shop.DailyOrders = ManyOrders),
        Panel("ecom-longest-week-report", CreateWeekReport, EarnBesidesTradeAndImpressInvestor),
        Panel("ecom-finance", ShopScene.CreateReport),
        Panel("ecom-stake-to-sell", game => ShopScene.CreateReport(game).ShowNews(),
            shop => shop.MyCompanyInvests = [new() { id = 10002, daysLimit = 12 }, new() { id = 10005 }]),
        Panel("ecom-tasks", game => new CompanyTaskPanel(game)),
        new("ecom-tasks-done", FinishTasks, game => new CompanyTaskPanel(game)),
        Panel("ecom-report", game => ShowMonth(ShopScene.CreateReport(game))),
        Panel("ecom-month-report", game => new MonthReportPanel(game, () => { }, () => { }, _ => { }),
            shop => (shop.monthly.financingIncome, shop.monthly.rentCost, ThisMonthOf(shop).rentCost) = (5_000_000, 5_500_000, 5_500_000)),
        Panel("ecom-month-with-loss", game => new MonthReportPanel(game, () => { }, () => { }, _ => { }),
            shop => (shop.funds, shop.monthly.saleIncome, ThisMonthOf(shop).sellIncome) = (5_000_000, 1_500_000, 1_500_000)),
        new("ecom-lost-month", LoseMonth, game => new MonthReportPanel(game, () => { }, () => { }, _ => { })),
    ];

    static GalleryPage Panel(string name, Func<GameStage, Sheet> create, Action<BusinessCompanyBase>? change = null) => new(name, game =>
    {
        var shop = SampleShop.Mature(game);
        change?.Invoke(shop);
        return Office(game, shop, LargestOffice);
    }, create);

    /// <summary>A shop that cannot pay its salaries, with everything that could still save it.</summary>
    static ShopScene LoseMonth(GameStage game)
    {
        var shop = SampleShop.Mature(game);
        (shop.funds, shop.FinancingProgress) = (140_000, 0);
        shop.MyCompanyInvests.Add(new MyCompanyInvestData { id = game.GameData.AllMyCompanyInvests[0].id });
        game.DataManager.CompanyTasks.Tasks.First().status = CompanyTaskStatus.GoalMet;
        return Office(game, shop, LargestOffice);
    }

    /// <summary>A shop whose boss lacks a few points to help it, after the week's work. The plan for its investor has its longest texts.</summary>
    static ShopScene LackPointsForHelp(GameStage game)
    {
        var shop = SampleShop.Mature(game);
        game.PlayerData.social -= game.DataManager.WorkWeek.SpareAttributes.Social - TooFewPoints;
        shop.weekState = ShopWeekState.ReportDue;
        return Office(game, shop, LargestOffice);
    }

    /// <summary>Packs as much as the first office can, so that only goods, an office or an investor take the shop further.</summary>
    static ShopScene AimHigher(GameStage game)
    {
        var shop = SampleShop.Mature(game);
        MakePackersPerfect(shop);
        foreach (var staff in shop.staffs) staff.ability = staff.abilityLimit;
        shop.funds = 7_854_578;
        return Office(game, shop, level: 1);
    }

    /// <summary>Fills the warehouse, so that the goods that sell well cannot be restocked for the whole week.</summary>
    static void FillWarehouse(BusinessCompanyBase shop)
    {
        foreach (var line in shop.goods) line.amount = ShopStockRules.IsOnSale(line) ? ShopStockRules.LotSize : line.amount;
        shop.stores = shop.goods.Sum(line => line.amount) + 3 * ShopStockRules.LotSize;
    }

    /// <summary>Leaves little of the goods, all of which were taken off sale together.</summary>
    static void TakeAllOff(BusinessCompanyBase shop)
    {
        foreach (var line in shop.goods) (line.amount, line.isTakenOff, line.state) = (10, ShopStockRules.IsOnSale(line), 0);
    }

    /// <summary>Leaves a few pieces of one good on sale beside plenty of a better one, in a shop that needs no more orders.</summary>
    static void LeaveAFewPieces(BusinessCompanyBase shop)
    {
        shop.TopDailyOrders = ManyOrders;
        foreach (var line in shop.goods) (line.amount, line.orders, line.state) = (0, 0, 0);
        (shop.goods[0].amount, shop.goods[0].orders, shop.goods[0].state) = (200_000, 500_000, 1);
        (shop.goods[1].amount, shop.goods[1].orders, shop.goods[1].state) = (87, 500_000, 1);
    }

    /// <summary>An office whose week stops for a few pieces that hold up the packers.</summary>
    static ShopScene HoldUpPackers(GameStage game)
    {
        var shop = SampleShop.Mature(game);
        LeaveAFewPieces(shop);
        shop.weekState = ShopWeekState.Working;
        return Office(game, shop, LargestOffice);
    }

    /// <summary>Sells everything at the lowest price.</summary>
    static void SellCheaply(BusinessCompanyBase shop)
    {
        foreach (var line in shop.goods) (line.state, line.sPrice) = (1, ShopStockRules.LowestPriceOf(line));
    }

    /// <summary>So few orders that the packers can send those for every good, and all of them are restocked.</summary>
    static void LoseFans(BusinessCompanyBase shop)
    {
        shop.fans = 0;
        foreach (var line in shop.goods) (line.amount, line.orders) = (0, 0);
    }

    /// <summary>Leaves only what is off sale, in a shop that no investor visits.</summary>
    static void SellMostGoods(BusinessCompanyBase shop)
    {
        shop.DailyOrders = 100;
        foreach (var line in shop.goods) (line.amount, line.orders) = (ShopStockRules.IsOnSale(line) ? 0 : ShopStockRules.LotSize, 3000);
    }

    /// <summary>The shelves after a purchase, with all their buttons.</summary>
    static GoodsPanel BuyNewGood(GameStage game)
    {
        var panel = new GoodsPanel(game, GoodsPanel.Page.Buying);
        panel.After(.1f, () =>
        {
            panel.Subtree().OfType<AmountField>().First().Changed!(ShopStockRules.LotSize);
            ((Button)panel.Find("goods.buy")!).Pressed!();
        });
        return panel;
    }

    static WeekReportPanel CreateWeekReport(GameStage game) => new(game, () => { }, () => { }, () => { });

    /// <summary>A week with salaries, a new office, a start-up, an investor and rewards.</summary>
    static void EarnBesidesTrade(BusinessCompanyBase shop)
    {
        shop.weekly = new BusinessCompanyMonthly
        {
            purchaseCost = 420_000,
            staffCost = 285_000,
            investCost = 1_800_000,
            financingIncome = 90_000_000,
            otherIncome = 400_000,
        };
        shop.weekRent = 21_500_000;
        shop.lastFunds = 19_300_000;
    }

    /// <summary>A week whose report has all lines, and an investor who waits.</summary>
    static void EarnBesidesTradeAndImpressInvestor(BusinessCompanyBase shop)
    {
        EarnBesidesTrade(shop);
        shop.DailyOrders = ManyOrders;
    }

    /// <summary>A shop that has claimed the rewards of all its goals.</summary>
    static ShopScene FinishTasks(GameStage game)
    {
        var shop = SampleShop.Mature(game);
        foreach (var task in game.DataManager.CompanyTasks.Tasks) task.status = CompanyTaskStatus.Claimed;
        return Office(game, shop, LargestOffice);
    }

    /// <summary>The accounts of the season in which the sample shop is shown.</summary>
    static BusinessCompanyFundFlu ThisMonthOf(BusinessCompanyBase shop) => shop.FundFlus[1];

    static void HireAllPackers(BusinessCompanyBase shop) => PackersOf(shop).num = MostPackers;

    static void MakePackersPerfect(BusinessCompanyBase shop)
    {
        HireAllPackers(shop);
        var packers = PackersOf(shop);
        packers.ability = packers.abilityLimit;
        foreach (var line in shop.goods) line.amount = shop.stores;
    }

    /// <summary>A shop that needs the second office to send more.</summary>
    static ShopScene FillFirstOffice(GameStage game)
    {
        var shop = SampleShop.New(game);
        SampleShop.AddGoods(game, kinds: 3);
        MakePackersPerfect(shop);
        foreach (var line in shop.goods) line.orders = shop.stores;
        return Office(game, shop, level: 1);
    }

    static BusinessCompanyStaff PackersOf(BusinessCompanyBase shop) => shop.staffs.Find(staff => staff.Id == BusinessStaffId.Packer)!;

    static ReportPanel ShowMonth(ReportPanel report)
    {
        report.Page = MonthPage;
        return report;
    }

    static ShopScene Office(GameStage game, BusinessCompanyBase shop, int level)
    {
        shop.officeLevel = level;
        return new ShopScene(game);
    }

    /// <summary>An office whose plate shows the widest numbers.</summary>
    static ShopScene GrowLarge(GameStage game)
    {
        var shop = SampleShop.Mature(game);
        (shop.funds, shop.fans, shop.DailyOrders) = (99_999_999, 88_888_888, 88_888_888);
        shop.weekState = ShopWeekState.Working;
        game.PlayerData.money = 88_888_888;
        return Office(game, shop, LargestOffice);
    }

    /// <summary>Shows the first line of a story that has a picture.</summary>
    static ShopScene Story(GameStage game, int stepId)
    {
        var office = Office(game, SampleShop.Mature(game), level: 2);
        var events = game.DataManager.Events;
        events.Start(new EventStart(EventKind.Company, stepId));
        while (events.CurrentPage is { IsLastOfStep: false, Picture: "" }) events.Advance();
        return office;
    }

    static ShopScene AnswerVisitor(GameStage game)
    {
        var office = Story(game, BaseEventControlId.KnocksForSale);
        var events = game.DataManager.Events;
        var report = events.Answer(1);
        while (events.CurrentPage != null) report = events.Advance();
        EventNotices.Show(game, report);
        return office;
    }

    static ShopScene AskAboutAdvert(GameStage game)
    {
        var shop = SampleShop.Mature(game);
        (shop.ADType, shop.ADEffectDays) = (0, 0);
        return PressInPanel(game, "advert.4");
    }

    static ShopScene PressInMaturePanel(GameStage game, string button)
    {
        SampleShop.Mature(game);
        return PressInPanel(game, button);
    }

    /// <summary>The page for buying clothes, most of which a small shop cannot buy yet.</summary>
    static ShopScene ShowLockedGoods(GameStage game)
    {
        SampleShop.Mature(game).TopDailyOrders = 1200;
        return PressInPanel(game, () => game.Root.Find("goods.type")?.Children[^1]);
    }

    static ShopScene AskAboutApp(GameStage game)
    {
        SampleShop.Mature(game);
        game.PlayerData.iq += 900;
        return PressInPanel(game, "boost.App");
    }

    static ShopScene PressInPanel(GameStage game, string button) => PressInPanel(game, () => game.Root.Find(button));

    /// <summary>An office in whose panel a button is pressed as soon as it is open.</summary>
    static ShopScene PressInPanel(GameStage game, Func<Node?> findButton)
    {
        var office = Office(game, game.PlayerData.businessCompanyBase, LargestOffice);
        office.Run(Press());
        return office;

        IEnumerable<Wait> Press()
        {
            yield return Wait.Until(() => findButton() != null);
            yield return Wait.Seconds(.3f); // until the panel is open
            if (findButton() is { } node) game.Click(node);
        }
    }

    /// <summary>An office whose messages leave the whiteboard beside the open panel visible.</summary>
    static ShopScene NotifyBesidePanel(GameStage game)
    {
        var office = Office(game, SampleShop.Mature(game), LargestOffice);
        office.After(.1f, () =>
        {
            foreach (var supply in game.GameData.AllBusinessSupplys.Take(3)) game.GlobalTip.showTips(game.DataManager.ShopStock.NameOf(supply.id), 60);
        });
        return office;
    }

    /// <summary>An office in which people say what they wish for when its owner comes in.</summary>
    static ShopScene ArriveOnMonday(GameStage game)
    {
        SampleShop.New(game);
        SampleShop.AddGoods(game, kinds: 3);
        return new ShopScene(game);
    }

    static ShopScene Working(GameStage game)
    {
        var shop = SampleShop.New(game);
        SampleShop.AddGoods(game, kinds: 3);
        (shop.weekState, shop.FinancingProgress) = (ShopWeekState.Working, 1);
        return new ShopScene(game);
    }

    /// <summary>An office whose week stops for an investor.</summary>
    static ShopScene ImpressInvestor(GameStage game)
    {
        var shop = SampleShop.Mature(game);
        (shop.weekState, shop.DailyOrders) = (ShopWeekState.Working, ManyOrders);
        return Office(game, shop, LargestOffice);
    }

    /// <summary>An office whose owner begins the week with goods that nobody can order.</summary>
    static ShopScene LeaveOffSale(GameStage game)
    {
        var office = Working(game);
        foreach (var line in game.PlayerData.businessCompanyBase.goods) line.state = 0;
        return office;
    }

    /// <summary>An office whose customers wait for goods that have run out.</summary>
    static ShopScene RunOut(GameStage game)
    {
        var shop = SampleShop.Mature(game);
        foreach (var line in shop.goods) (line.amount, line.orders) = (0, 5000);
        shop.weekState = ShopWeekState.Working;
        return Office(game, shop, LargestOffice);
    }

    /// <summary>An office whose orders have just opened some goods.</summary>
    static ShopScene OpenGoods(GameStage game, int count, bool isCheapSale = false)
    {
        var shop = SampleShop.New(game);
        SampleShop.AddGoods(game, kinds: 4);
        shop.fans = 8000;
        var locked = game.GameData.AllBusinessSupplys.Where(supply => supply.dailyOrders > 0).OrderBy(supply => supply.dailyOrders).ToList();
        shop.DailyOrders = shop.TopDailyOrders = locked[count - 1].dailyOrders;
        var office = Office(game, shop, level: 1);
        if (isCheapSale) SellCheaply(shop);
        office.After(0, () => NewGoodsOffer.Announce(game, [.. game.DataManager.ShopNewGoods.All], () => { }));
        return office;
    }

    /// <summary>A larger office whose owner wants to go out before the new people are hired.</summary>
    static ShopScene LeaveWithoutPeople(GameStage game)
    {
        SampleShop.New(game).RecruitTip = true;
        return PressInPanel(game, "office.exit");
    }

    /// <summary>An office that has nearly sold out, and asks its owner to buy more.</summary>
    static ShopScene SellOut(GameStage game)
    {
        var office = Working(game);
        foreach (var line in game.PlayerData.businessCompanyBase.goods) line.amount = 10;
        return office;
    }
}
