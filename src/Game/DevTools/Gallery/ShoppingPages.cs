using LanternStreet.Game.Life.Home;
using LanternStreet.Game.Shell.Shelves;
using LanternStreet.Game.Shopping;
using LanternStreet.Game.Shopping.Backpack;
using LanternStreet.Game.Shopping.Tasks;
using LanternStreet.Game.Street.City;
using LanternStreet.Game.Street.Map;

namespace LanternStreet.Game.DevTools;

/// <summary>The shop, the backpack and the task panels.</summary>
sealed class ShoppingPages : IGalleryPageSet
{
    const int WeekWithLongTasks = 7;

    static readonly (int Good, int Held)[] SampleBackpack =
    [
        (GoodsId.PorkBun, 3), (GoodsId.BeefNoodles, 1), (GoodsId.Jasmine, 2),
        (GoodsId.Apple, 1), (GoodsId.PetMedicine, 1), (GoodsId.PaperLantern, 1),
    ];

    public IEnumerable<GalleryPage> Pages =>
    [
        new("shop-letters", game => Shop(game, firstDay: true, letters: true)),
        new("shop-news", game => Shop(game, firstDay: true, letters: false)),
        new("shop-news-bought", ShopAfterErrand),
        new("tasks", game => new TownView(game.GameData, Light.Dusk, Season.Autumn, game.Random), WeekTasks),
        new("tasks-goals", game => Carrying(game), LongTermGoals),
        new("tasks-goals-studio", game => Carrying(game), LongTermGoalsOfStudioOwner),
        new("tasks-goals-shop", game => Carrying(game), LongTermGoalsOfShopOwner),
        new("follow", game => GuidedTask(game, isDone: false)),
        new("follow-at-home", GuidedTaskAtHome),
        new("follow-wait", LongestFare),
        new("follow-evening", game => GuidedTaskAt(game, PlaceId.TravelClub, hour: 18)),
        new("follow-night", game => GuidedTaskAt(game, PlaceId.Shop, hour: 22)),
        new("follow-shift", GuidedTaskDuringShift),
        new("follow-done", game => GuidedTask(game, isDone: true)),
        new("follow-sale", SureSale),
        new("shop", game => Shop(game, firstDay: false, letters: false)),
        new("shop-notices", ShopWithNotices),
        new("shop-books", game => Shop(game, firstDay: false, letters: false, tab: 2)),
        new("shop-savings", game => Shop(game, firstDay: false, letters: false, money: 5000)),
        new("shop-savings-books", game => Shop(game, firstDay: false, letters: false, tab: 2, money: 5000)),
        new("shop-gadgets", game => Shop(game, firstDay: false, letters: false, tab: 3)),
        new("shop-furniture", game => Shop(game, firstDay: false, letters: false, tab: 4)),
        new("shop-chair", game =>
        {
            var street = Shop(game, firstDay: false, letters: false, tab: 4);
            street.After(.1f, () => game.Popups.Subtree().OfType<ShelfItemButton>().ElementAt(4).Pressed!());
            return street;
        }),
        new("shop-overspending", game =>
        {
            game.PlayerData.dayCashFlow.income = 60;
            return Shop(game, firstDay: false, letters: false, tab: 2, money: 5000);
        }),
        new("shop-pets", game => Shop(game, firstDay: false, letters: false, tab: 5)),
        new("shop-bag-full", game => ShopWithFullBag(game, tab: 0)),
        new("shop-stall-bag-full", game => ShopWithFullBag(game, tab: 6)),
        new("backpack", game => Carrying(game, SampleBackpack), game => new InventoryPanel(game)),
        new("backpack-present", game => Carrying(game, SampleBackpack), PresentChoice),
        new("backpack-books", game => Carrying(game), BackpackWithBooks),
        new("backpack-empty", game => Carrying(game), game => new InventoryPanel(game)),
        new("backpack-overfull", game => Carrying(game, (GoodsId.Apple, 12)), game => new InventoryPanel(game)),
        new("shop-stall", game => Shop(game, firstDay: false, letters: false, tab: 6)),
    ];

    static InventoryPanel BackpackWithBooks(GameStage game)
    {
        var longest = game.GameData.AllBooks.OrderByDescending(book => game.DataManager.GetBookName(book).Length).Take(3);
        foreach (var book in longest) game.DataManager.buyBookById(book.id);
        return new InventoryPanel(game);
    }

    /// <summary>A present for somebody whose heart is nearly full.</summary>
    static InventoryPanel PresentChoice(GameStage game)
    {
        var friend = game.DataManager.GetNpcById(ContactId.Librarian)!;
        friend.Level = 1;
        friend.close = game.DataManager.Closeness.HeartSize(friend) - 2;
        return new InventoryPanel(game, friend.id, onPresentChosen: _ => { });
    }

    static MapScene Carrying(GameStage game, params (int Good, int Held)[] items)
    {
        var player = game.PlayerData;
        player.money = 1860;
        player.energy = 46;
        player.press = 30;
        player.propList = [.. items.Select(item => new Prop { propId = item.Good, propHeld = item.Held })];
        return new MapScene(game);
    }

    static MapScene Shop(GameStage game, bool firstDay, bool letters, int tab = 0, int money = 1860)
    {
        var player = game.PlayerData;
        player.gameStatus = firstDay ? FirstDayStep.PostAndPaper : FirstDayStep.Over;
        player.money = money;
        player.Diamonds = 45;
        player.letters = letters ? [.. player.sentLetter] : [];
        player.UnlockStall = 1;
        var shop = new ShopPanel(game);
        shop.Open();
        if (!firstDay) shop.ChangeList(tab);
        return new MapScene(game);
    }

    /// <summary>The shop, whose tabs and prices stay visible beside the notices.</summary>
    static MapScene ShopWithNotices(GameStage game)
    {
        var street = Shop(game, firstDay: false, letters: false);
        street.After(.1f, () =>
        {
            foreach (var goods in game.GameData.AllBusinessSupplys.Take(2))
                game.GlobalTip.showTips(game.DataManager.ShopStock.NameOf(goods.id), 60);
        });
        return street;
    }

    static MapScene ShopAfterErrand(GameStage game)
    {
        var street = Shop(game, firstDay: true, letters: false);
        street.After(.1f, () => ((Pressable)game.Popups.Find("shop.news")!).Pressed!());
        return street;
    }

    static MapScene ShopWithFullBag(GameStage game, int tab)
    {
        game.PlayerData.propList = [new Prop { propId = GoodsId.PetMedicine, propHeld = game.DataManager.getInventoryMax() + 1 }];
        return Shop(game, firstDay: false, letters: false, tab);
    }

    static WeekTaskPanel WeekTasks(GameStage game)
    {
        var player = game.PlayerData;
        player.isEmployee = true;
        player.job = game.GameData.AllJobs[0] with { };
        player.myTaskDaily = new MyTaskDaily { id = game.GameData.AllTaskDailies.MaxBy(task => task.des_eng.Length)!.id };
        player.weeks = WeekWithLongTasks;
        (player.money, player.Diamonds) = (88_888_888, 8_888);
        player.myWeekTasks = [];
        game.DataManager.InitMyWeekTask();
        game.DataManager.SyncMyWeekTaskById(TaskId.Week.FinishShifts, 3);
        game.DataManager.SyncMyWeekTaskById(TaskId.Week.BrowseAtNetCafe, 1);
        return new WeekTaskPanel(game);
    }

    static WeekTaskPanel LongTermGoals(GameStage game)
    {
        game.PlayerData.hasHome = true;
        var panel = new WeekTaskPanel(game);
        panel.Subtree().OfType<Tabs>().Single().SelectedIndex = 1;
        return panel;
    }

    static WeekTaskPanel LongTermGoalsOfStudioOwner(GameStage game)
    {
        SampleStudio.Mature(game).Listing = true;
        game.DataManager.GetCerById(CertificateId.HonoraryResident);
        return LongTermGoals(game);
    }

    static WeekTaskPanel LongTermGoalsOfShopOwner(GameStage game)
    {
        SampleShop.New(game);
        return LongTermGoals(game);
    }

    /// <summary>A task in the shop, whose button shows the cost of the walk to the street.</summary>
    static HomeScene GuidedTaskAtHome(GameStage game)
    {
        var life = game.DataManager;
        game.PlayerData.money = 500;
        life.StartMyTaskFollow();
        while (life.TaskRewards.GuidedTask is { Row.senceId: not PlaceId.Shop }) life.RefuseMyTaskFollow();
        return new HomeScene(game);
    }

    /// <summary>A task in the bar, which opens three hours after the player would arrive.</summary>
    static MapScene LongestFare(GameStage game)
    {
        var life = game.DataManager;
        var player = game.PlayerData;
        (player.hour, player.minute) = (12, 30);
        player.isSick = true;
        player.sick = game.GameData.AllSicks[0];
        life.StartMyTaskFollow();
        while (life.TaskRewards.GuidedTask is { Row.senceId: not PlaceId.Bar }) life.RefuseMyTaskFollow();
        return new MapScene(game);
    }

    /// <summary>A task in a building that has closed for today.</summary>
    static MapScene GuidedTaskAt(GameStage game, int placeId, int hour)
    {
        var life = game.DataManager;
        (game.PlayerData.hour, game.PlayerData.money) = (hour, 500);
        life.StartMyTaskFollow();
        while (life.TaskRewards.GuidedTask is { } task && task.Row.senceId != placeId) life.RefuseMyTaskFollow();
        return new MapScene(game);
    }

    /// <summary>A task whose way would cost pay.</summary>
    static MapScene GuidedTaskDuringShift(GameStage game)
    {
        game.DataManager.Hiring.Employ(game.GameData.AllJobs[0]);
        var street = GuidedTaskAt(game, PlaceId.Shop, hour: 10);
        street.After(.1f, () => ((Button)game.Root.Find("follow.go")!).Pressed!());
        return street;
    }

    /// <summary>The day on which the newspaper's lesson sells the first investment for three times its price.</summary>
    static MapScene SureSale(GameStage game)
    {
        var player = game.PlayerData;
        (player.day, player.hour) = (11, 16);
        player.newsIds = [game.GameData.AllNews.First(news => news.newsType == NewsType.SellingTip).newsId];
        game.DataManager.AddInvest(InvestId.NoodleCart, 2_000);
        return GuidedTask(game, isDone: false);
    }

    static MapScene GuidedTask(GameStage game, bool isDone)
    {
        game.DataManager.StartMyTaskFollow();
        if (isDone) game.DataManager.DoneMyTaskFollow();
        return new MapScene(game);
    }
}
