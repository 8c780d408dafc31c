using LanternStreet.Game.Shell.Readouts;
using LanternStreet.Game.Shell.Shelves;

namespace LanternStreet.Game.Finance.Office;

/// <summary>The vending machine in the lobby of the office tower. It sells the shop's food and drinks.</summary>
sealed class CompanyMarket : SideSheet
{
    const float SheetWidth = 900;

    readonly GameStage game;
    readonly Labels labels;
    readonly Column shelves = new(Gap.Block) { Padding = (0, Gap.Tiny) };
    readonly ScrollArea scrollArea;
    int selectedId;

    public CompanyMarket(GameStage game)
        : base(game.Text(Txt.Title), new Row { new Wallet(game) }.WithSurface(Surfaces.Dark, Gap.Tiny))
    {
        this.game = game;
        labels = new Labels(game);
        FixedWidth = SheetWidth;
        scrollArea = new ScrollArea(shelves);
        Refresh();
    }

    void Refresh()
    {
        var items = game.GameData.AllGoods
            .Where(good => good.shopType == GoodsKind.Food)
            .Select(good => labels.Of(good, () => ClickService(good)))
            .ToList();

        // At first the selection is the first item that can be bought.
        var selected = items.Find(item => item.Id == selectedId) ?? items.Find(item => item.Missing == "") ?? items[0];
        selectedId = selected.Id;

        shelves.Clear();
        foreach (var row in items.Chunk(Board.Places))
            shelves.Add(new Board(row.Select(item => new Stand(item, item == selected) { Pressed = () => Select(item.Id) })));
        Clear();
        Add(scrollArea);
        Add(new InHand(game, selected));
    }

    void Select(int itemId)
    {
        selectedId = itemId;
        Refresh();
    }

    /// <summary>Buys a good.</summary>
    void ClickService(Shop good)
    {
        if (!game.DataManager.Purchases.Buy(good)) return;
        scrollArea.CelebratePurchase(good.sprite);
        Refresh();
    }

    public static class Txt
    {
        public const int Title = 11356;
    }
}
