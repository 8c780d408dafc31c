using LanternStreet.Game.Shell.Shelves;
using LanternStreet.Game.Shell.Venues;
using LanternStreet.Game.Street.Guide;

namespace LanternStreet.Game.Shopping;

/// <summary>
/// The Everything Shop. One takes a thing off the shelf, reads what it is good for, and buys it; Mrs Allgood adds string. On
/// the first day she posts two letters and sells a newspaper.
/// </summary>
public sealed partial class ShopPanel : VenuePanel
{
    const int Building = 6;
    const int MrsAllgood = 23;
    const int Greeting = 14198;
    const int NoStall = 16004;
    const int NoBooks = 68755;
    const int Bag = 68754;

    /// <summary>The tabs: their names, and the kinds of goods on them.</summary>
    static readonly (int Name, int[] Kinds)[] Racks =
    [
        (230004, [GoodsKind.Food, GoodsKind.PetFood, GoodsKind.PetMedicine, GoodsKind.PetToy]),
        (230002, [GoodsKind.Present]),
        (230003, []),
        (230001, [GoodsKind.Computer, GoodsKind.Phone, GoodsKind.Treat, GoodsKind.Keepsake, GoodsKind.Refill]),
        (230005, [GoodsKind.Table, GoodsKind.Chair, GoodsKind.Mural, GoodsKind.Sheet, GoodsKind.Rug]),
        (11198, [GoodsKind.Dog, GoodsKind.Cat, GoodsKind.SmallPot, GoodsKind.LargePot]),
        (11494, [GoodsKind.StallStock]),
    ];

    const int Books = 2;
    const int Equipment = 3;
    const int StallStock = 6;

    readonly Labels labels;
    readonly PaperBag bag;
    readonly Tabs tabs;
    readonly Column boards = new(Gap.Block) { Padding = (0, Gap.Tiny) };
    readonly ScrollArea shelf;
    InHand? hand;
    int rack, chosen;

    public ShopPanel(GameStage game) : base(game, Building, MrsAllgood)
    {
        labels = new Labels(game);
        bag = Room.Stand(new PaperBag(), "bag");
        tabs = new Tabs(Racks.Select(rack => game.Text(rack.Name))) { Changed = ChangeList };
        shelf = new ScrollArea(boards);
    }

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        After(.6f, () => Say(Game.Text(HasErrand ? ErrandGreeting : Greeting)));
        if (Game.PlayerData.gameStatus != 0) Game.Shell.TrackEvent("#Shop");
        else if (Game.PlayerData.buyBook == 0) tabs.PulseTab(Books);
    }

    protected override IEnumerable<Element?> Fill() => HasErrand ? Errand() : rack == StallStock ? StallCounter() : Shelves();

    IEnumerable<Element?> Shelves()
    {
        var wares = Wares().ToList();
        var taken = wares.Find(ware => ware.Id == chosen) ?? wares.Find(ware => ware.Missing == "") ?? wares.FirstOrDefault();
        // It stays in the hand when it was bought, and could not be bought again.
        chosen = taken?.Id ?? 0;
        boards.Clear();
        foreach (var row in wares.Chunk(Board.Places))
            boards.Add(new Board(row.Select(ware => new Stand(ware, ware == taken) { Pressed = () => Take(ware) })));
        yield return tabs;
        yield return shelf;
        hand = taken == null ? null : new InHand(Game, taken) { IsHinted = rack == Books && Game.PlayerData.buyBook == 1 };
        yield return (Element?)hand ?? new Label(Game.Text(NoBooks)).Centered();
    }

    IEnumerable<Ware> Wares() => rack == Books
        ? Game.DataManager.Bookshelf.BooksForSale.Select(book => labels.Of(book, () => ClickItem(book)))
        : Game.GameData.AllGoods.Where(IsOnRack).Select(good => labels.Of(good, () => ClickShopItem(good)) with
        {
            Use = BackpackRules.IsConsumable(good) && Game.DataManager.checkPropById(good.shopId) ? () => Use(good) : null,
        });

    bool IsOnRack(Shop good) => Racks[rack].Kinds.Contains(good.shopType)
        && (rack != Equipment || Game.DataManager.GetShopOnsale(good.shopId));

    /// <summary>Turns to one of the tabs.</summary>
    public void ChangeList(int tab)
    {
        if (tab == StallStock && Game.PlayerData.UnlockStall < 1)
        {
            tabs.SelectedIndex = rack;
            Say(Game.Text(NoStall));
            return;
        }
        rack = tabs.SelectedIndex = tab;
        chosen = 0;
        // Once they have been seen, the hint moves on to the first of them.
        if (rack == Books) Game.DataManager.Bookshelf.MarkBooksSeen();
        shelf.ScrollTo(0, atOnce: true);
        Refresh();
    }

    public override void Close()
    {
        base.Close();
        FirstEvening.LeaveShop(Game);
    }

    void Take(Ware ware)
    {
        chosen = ware.Id;
        Refresh();
    }
}
