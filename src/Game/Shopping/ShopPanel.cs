using LanternStreet.Game.Shell.Shelves;
using LanternStreet.Game.Shell.Venues;
using LanternStreet.Game.Shopping.Backpack;

namespace LanternStreet.Game.Shopping;

/// <summary>
/// The shop: tabs with shelves of goods, and a card for the selected one. The last two tabs are an order form for stall stock
/// and the lottery. During the first day's errand, the panel shows only that errand.
/// </summary>
public sealed partial class ShopPanel : VenuePanel
{
    // Indexes into TabDefinitions.
    const int FoodTab = 0;
    const int BooksTab = 2;
    const int StallStockTab = 6;
    public const int LotteryTab = 7;

    /// <summary>From this price on, goods and books stand on a shelf of their own.</summary>
    const int PriceWorthSavingFor = 2000;

    const float GreetingDelaySeconds = .6f;
    const float HeadingIconSize = 28;

    /// <summary>The text id of each tab's title, and the kinds of goods on it. Books come from their own table.</summary>
    static readonly (int Title, int[] Kinds)[] TabDefinitions =
    [
        (Txt.FoodAndCare, [GoodsKind.Food]),
        (Txt.Gifts, [GoodsKind.Present, GoodsKind.LotteryTicket]),
        (Txt.Books, []),
        (Txt.Equipment, [GoodsKind.Computer, GoodsKind.Phone, GoodsKind.Treat, GoodsKind.Keepsake, GoodsKind.Refill]),
        (Txt.Furniture,
        [
            GoodsKind.Table, GoodsKind.Chair, GoodsKind.Mural, GoodsKind.Sheet, GoodsKind.Rug,
            GoodsKind.SmallPot, GoodsKind.LargePot,
        ]),
        (Txt.Pets, [GoodsKind.Dog, GoodsKind.Cat, GoodsKind.PetFood, GoodsKind.PetMedicine, GoodsKind.PetToy]),
        (Txt.StallStock, [GoodsKind.StallStock]),
        (Txt.Lottery, []),
    ];

    readonly ShelfItemFactory wareFactory;
    readonly PaperBagView paperBag;
    readonly Tabs tabs;
    readonly Column shelves = new(Gap.Block) { Padding = (0, Gap.Tiny) };
    readonly ScrollArea shelvesScrollArea;
    ShelfItemCard? selectedCard;
    int currentTab;
    bool showsDearGoodsFirst;
    int selectedId;
    ShelfItem? boughtBook;

    public ShopPanel(GameStage game) : base(game, PlaceId.Shop, ContactId.Shopkeeper)
    {
        wareFactory = new ShelfItemFactory(game);
        paperBag = Room.AddProp(new PaperBagView(), "bag");
        // On the first evening, the map points at the food while a task already asks for a book.
        var isSentForFood = Life.FirstEvening.LeadsToShop && Life.Trips.IsOnlyPointedAt;
        var wanted = Life.Purchases.TakeGoal() ?? (isSentForFood ? null : Life.TaskRewards.GoodForGuidedTask);
        currentTab = isSentForFood ? FoodTab : wanted != null ? TabOf(wanted) : FirstTab();
        selectedId = wanted?.shopId ?? 0;
        if (currentTab == BooksTab) Life.Bookshelf.MarkBooksSeen();
        tabs = new Tabs(TabDefinitions.Select(tab => game.Text(tab.Title))) { SelectedIndex = currentTab, Changed = ChangeList };
        shelvesScrollArea = new ScrollArea(shelves);
        showsDearGoodsFirst = Life.PlayerData.money >= PriceWorthSavingFor;
        buyStockButton = new Button(game.Text(Txt.BuyStock)) { Name = "stall.buy", Pressed = stallItemBuy };
        orderSummary = new Row(Gap.Block) { orderInfo.Grow(), buyStockButton }.WithSurface(Surfaces.Warm, (Gap.Edge, Gap.Inner));
    }

    /// <summary>Switches to a tab, counted from 0. The stall stock tab is refused until the player has a stall.</summary>
    public void ChangeList(int tab)
    {
        if (tab == StallStockTab && !Life.StallStock.IsUnlocked)
        {
            tabs.SelectedIndex = currentTab;
            ShowHostLine(Game.Text(Txt.NoStallYet));
            return;
        }
        tabs.SelectedIndex = tab;
        currentTab = tab;
        selectedId = 0;
        showsDearGoodsFirst = Life.PlayerData.money >= PriceWorthSavingFor;
        if (tab == BooksTab) Life.Bookshelf.MarkBooksSeen();
        shelvesScrollArea.ScrollTo(0, atOnce: true);
        Refresh();
    }

    public override void Close()
    {
        base.Close();
        Life.FirstEvening.LeaveShop();
    }

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        After(GreetingDelaySeconds, () => ShowHostLine(Life.ShopErrand.IsDue ? Game.Text(ErrandGreetingText) : Game.TextInTurn(Txt.Greetings)));
        if (Game.PlayerData.gameStatus != FirstDayStep.Over) Game.Shell.TrackEvent("#Shop");
        if (Life.Bookshelf.ShouldHintAtBooks) tabs.PulseTab(BooksTab);
    }

    protected override IEnumerable<Element?> Fill()
    {
        if (Life.ShopErrand.IsDue) return ErrandPage();
        if (hasJustBoughtPaper) return ErrandDonePage();
        return currentTab switch
        {
            StallStockTab => StallStockPage(),
            LotteryTab => LotteryPage(),
            _ => ShelvesPage(),
        };
    }

    IEnumerable<Element?> ShelvesPage()
    {
        var wares = WaresOnTab().ToList();
        var selected = wares.Find(ware => ware.Id == selectedId)
            ?? (currentTab == BooksTab && boughtBook?.Id == selectedId ? boughtBook : null)
            ?? wares.Find(ware => ware is { RefusalText: "", Cost: < PriceWorthSavingFor })
            ?? wares.Find(ware => ware.RefusalText == "")
            ?? wares.FirstOrDefault();

        // Keep the default selection too, so that it does not jump to another good when this one sells out.
        selectedId = selected?.Id ?? 0;

        FillShelves(wares, selected);
        yield return tabs;
        yield return shelvesScrollArea;

        var isHinted = currentTab == BooksTab && Life.Bookshelf.ShouldHintAtBuying;
        selectedCard = selected == null ? null : new ShelfItemCard(Game, selected) { IsHinted = isHinted };
        yield return (Element?)selectedCard ?? new Label(Game.Text(Txt.NoBooksLeft)).Centered();
    }

    /// <summary>
    /// Puts the dearest wares on a board of their own: above the others for a player who can afford one, otherwise below them.
    /// </summary>
    void FillShelves(List<ShelfItem> wares, ShelfItem? selected)
    {
        shelves.Clear();
        var dear = wares.Where(ware => ware.Cost >= PriceWorthSavingFor).OrderBy(ware => ware.Cost).Take(ShelfBoard.Capacity).ToList();
        if (dear.Count > 0 && showsDearGoodsFirst) AddDearGoods();
        foreach (var row in wares.Except(dear).Chunk(ShelfBoard.Capacity)) AddBoard(row);
        if (dear.Count > 0 && !showsDearGoodsFirst) AddDearGoods();

        void AddDearGoods()
        {
            shelves.Add(new Row(Gap.Tight)
            {
                new Icon("star", HeadingIconSize, Theme.Gold),
                new Label(Game.Text(Txt.WorthSavingFor), TextStyle.Body.Strong, Theme.Price),
            });
            AddBoard(dear);
        }

        void AddBoard(IEnumerable<ShelfItem> row) => shelves.Add(new ShelfBoard(row.Select(ware =>
            new ShelfItemButton(ware, ware == selected) { Pressed = () => Select(ware) })));
    }

    IEnumerable<ShelfItem> WaresOnTab() => currentTab == BooksTab
        ? Life.Bookshelf.BooksForSale.Select(book => wareFactory.Create(book, () => ClickItem(book)))
        : GoodsOnTab().Select(CreateWare);

    IEnumerable<Shop> GoodsOnTab() => Life.Purchases.GoodsOnSale(TabDefinitions[currentTab].Kinds);

    ShelfItem CreateWare(Shop good)
    {
        var canConsume = BackpackRules.IsConsumable(good) && Life.checkPropById(good.shopId);
        var isBagFull = Life.Purchases.RefusalOf(good) == PurchaseRules.BagFull;
        var ware = wareFactory.Create(good, () => ClickShopItem(good));
        return ware with
        {
            // The button beside them uses a piece now. They also say what is at its limit already.
            Effects = canConsume ? wareFactory.EffectsOf(good, isUsedNow: true) : ware.Effects,
            Use = canConsume ? () => Consume(good) : null,
            OpenBackpack = isBagFull ? OpenBackpack : null,
        };
    }

    static int TabOf(Shop good) => Math.Max(0, Array.FindIndex(TabDefinitions, tab => tab.Kinds.Contains(good.shopType)));

    /// <summary>The tab with the books or the stall goods that the player has come for, as far as the current guided task or an empty stall says it.</summary>
    int FirstTab() => (Life.TaskRewards.GuidedTask is (var task, false) ? task.action : 0) switch
    {
        TaskId.Guided.BuyBook => BooksTab,
        TaskId.Guided.ReadAtHome when !Life.Bookshelf.OwnedBooks.Any() => BooksTab,
        TaskId.Guided.BuyStallGoods when Life.StallStock.IsUnlocked => StallStockTab,
        TaskId.Guided.OpenStall when Life.Stall.NextPlace == PlaceId.Shop => StallStockTab,
        _ => Life.BuildingLocks.IsStallEmpty ? StallStockTab : FoodTab,
    };

    void OpenBackpack() => new InventoryPanel(Game) { Closed = Refresh }.Open(Game);

    void Select(ShelfItem ware)
    {
        var isUsingKeyboard = Stage.Focus != null;
        selectedId = ware.Id;
        Refresh();
        if (!isUsingKeyboard) return;
        Stage.MoveFocus(shelves.Subtree().OfType<ShelfItemButton>().FirstOrDefault(button => button.IsSelected));
    }

    static class Txt
    {
        public const int NoStallYet = 16004;
        public const int ConfirmReplacement = 68753;
        public const int NoBooksLeft = 68755;
        public const int WorthSavingFor = 747065;
        public const int BookIsYours = 747066;
        public const int Replace = 745023;

        // Tab titles.
        public const int Pets = 11198;
        public const int Lottery = 11437;
        public const int StallStock = 11494;
        public const int Equipment = 230001;
        public const int Gifts = 230002;
        public const int Books = 230003;
        public const int FoodAndCare = 230004;
        public const int Furniture = 230005;

        // What the shopkeeper says after a prize draw.
        public const int PrizeRemark = 746011;
        public const int NoPrizeRemark = 746012;

        // The order form for stall stock.
        public const int BuyStock = 11506;
        public const int StockBoughtFor = 15033;
        public const int BagAfterOrder = 68754;
        public const int PriceOfOne = 745022;

        /// <summary>{0} is by how much the price can be raised.</summary>
        public const int HowStallSells = 749807;

        // The first day's errand.
        public const int LettersGreeting = 11199;
        public const int PostLetters = 11200;
        public const int NewspaperGreeting = 11205;
        public const int BuyNewspaper = 18003;
        public const int LettersRemark = 68770;
        public const int NewspaperRemark = 68771;
        public const int NewspaperTerms = 745024;
        public const int GoToJobMarket = 749302;
        public const int LookRound = 749301;

        public static readonly int[] Greetings = [14198, .. new TextRange(747860, 8).Ids];

        // The shopkeeper says one of these after a purchase.
        public static readonly int[] GeneralRemarks = [68760, 68761, 68762, 68763, .. new TextRange(747800, 8).Ids];
        public static readonly int[] FoodRemarks = [68764, 68765, .. new TextRange(747870, 8).Ids];
        public static readonly int[] PresentRemarks = [68766, 68763, .. new TextRange(747880, 4).Ids];
        public static readonly int[] BookRemarks = [68767];
        public static readonly int[] PetRemarks = [68768];
        public static readonly int[] FurnitureRemarks = [68769];
    }
}
