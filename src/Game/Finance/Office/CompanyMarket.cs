/*
 * Rebuilds the whole sheet from the goods now on sale whenever the selection or the stock of
 * purchases changes. Refresh creates the items, settles which one is selected, fills the shelves
 * and puts the card of that item beside them. A press on a shelf item only selects it, while the
 * action handed to the item factory buys the good.
 */
using LanternStreet.Game.Shell.Readouts;
using LanternStreet.Game.Shell.Shelves;

namespace LanternStreet.Game.Finance.Office;

/// <summary>The vending machine in the lobby of the office tower. It sells the shop's food and drinks.</summary>
sealed class CompanyMarket : SideSheet
{
    const float SheetWidth = 1080;

    readonly GameStage game;
    readonly ShelfItemFactory labels;
    readonly Column shelves = new(Gap.Block) { Padding = (0, Gap.Tiny) };
    readonly ScrollArea scrollArea;
    /// <summary>
    /// Kept as an id because Refresh creates new items each time, so a reference to an old item
    /// would match nothing.
    /// </summary>
    int selectedId;

    public CompanyMarket(GameStage game)
        : base(game.Text(Txt.Title), new Row { new WalletView(game) }.WithSurface(Surfaces.Dark, Gap.Tiny))
    {
        this.game = game;
        labels = new ShelfItemFactory(game);
        FixedWidth = SheetWidth;
        scrollArea = new ScrollArea(shelves);
        Refresh();
    }

    void Refresh()
    {
        var items = game.DataManager.Purchases.GoodsOnSale(GoodsKind.Food)
            .Select(good => labels.Create(good, () => ClickService(good)))
            .ToList();

        // At first the selection is the first item that can be bought.
        var selected = items.Find(item => item.Id == selectedId) ?? items.Find(item => item.RefusalText == "") ?? items[0];
        // Stores the fallback too, so that the next Refresh keeps the same item even if it can no
        // longer be bought.
        selectedId = selected.Id;

        shelves.Clear();
        // The last board may be shorter: with a capacity of 4, 10 goods would give boards of 4, 4
        // and 2.
        foreach (var row in items.Chunk(ShelfBoard.Capacity))
            shelves.Add(new ShelfBoard(row.Select(item =>
                new ShelfItemButton(item, item == selected) { Pressed = () => Select(item.Id) })));
        Clear();
        Add(scrollArea);
        Add(new ShelfItemCard(game, selected));
    }

    void Select(int itemId)
    {
        selectedId = itemId;
        Refresh();
    }

    /// <summary>Buys a good.</summary>
    void ClickService(Shop good)
    {
        // A refused purchase leaves the sheet as it is, without celebration or rebuild.
        if (!game.DataManager.Purchases.Buy(good)) return;
        scrollArea.CelebratePurchase(ItemPicture.PathOf(good));
        Refresh();
    }

    public static class Txt
    {
        public const int Title = 11356;
    }
}
