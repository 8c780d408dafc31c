using LanternStreet.Game.Shell.Readouts;
using LanternStreet.Game.Shell.Shelves;

namespace LanternStreet.Game.Finance.Office;

/// <summary>The vending machine in the lobby: whatever the shop has to eat and to drink, without the string.</summary>
sealed class CompanyMarket : SideSheet
{
    const int Machine = 11356;
    const float Breadth = 900;

    readonly GameStage game;
    readonly Labels labels;
    readonly Column boards = new(Gap.Block) { Padding = (0, Gap.Tiny) };
    readonly ScrollArea rack;
    int chosen;

    public CompanyMarket(GameStage game) : base(game.Text(Machine), new Row { new Wallet(game) }.WithSurface(Surfaces.Dark, Gap.Tiny))
    {
        this.game = game;
        labels = new Labels(game);
        FixedWidth = Breadth;
        rack = new ScrollArea(boards);
        Refresh();
    }

    void Refresh()
    {
        var wares = game.GameData.AllGoods.Where(good => good.shopType == GoodsKind.Food)
            .Select(good => labels.Of(good, () => ClickService(good))).ToList();
        var taken = wares.Find(ware => ware.Id == chosen) ?? wares.Find(ware => ware.Missing == "") ?? wares[0];
        chosen = taken.Id;
        boards.Clear();
        foreach (var row in wares.Chunk(Board.Places))
            boards.Add(new Board(row.Select(ware => new Stand(ware, ware == taken) { Pressed = () => Take(ware) })));
        Clear();
        Add(rack);
        Add(new InHand(game, taken));
    }

    void Take(Ware ware)
    {
        chosen = ware.Id;
        Refresh();
    }

    void ClickService(Shop good)
    {
        if (!game.DataManager.Purchases.Buy(good)) return;
        rack.CelebratePurchase(good.sprite);
        Refresh();
    }
}
