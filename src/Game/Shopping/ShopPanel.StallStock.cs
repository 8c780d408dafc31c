using LanternStreet.Game.Shell.Shelves;

namespace LanternStreet.Game.Shopping;

// The order form for the street stall's stock: choose a quantity of each good, then buy all of them at once.
public sealed partial class ShopPanel
{
    const int MaxPiecesPerGood = 999;
    const double ReceiptSeconds = 1.8;

    readonly Dictionary<Shop, int> order = [];
    readonly Row orderSummary = new Row(Gap.Block).WithSurface(Surfaces.Warm, (Gap.Edge, Gap.Inner));

    IEnumerable<Element?> StallStockPage()
    {
        yield return tabs;
        yield return new Grid(ShelfBoard.Capacity, Gap.Block).WithChildren(GoodsOnTab().Select(StockCard));
        yield return new Space();
        yield return orderSummary;
        FillOrderSummary();
    }

    Card StockCard(Shop good) => new(gap: Gap.Tight)
    {
        new IconTile(good.sprite, 80, ShelfItemFactory.ColorOf(good.shopId)).AlignSelf(Alignment.Center),
        new Label(Life.GetPropName(good.shopId), TextStyle.Body.Strong).Centered().ShrinkToFit(),
        new Label(Life.GetPropInfo(good.shopId), TextStyle.Note, Theme.Soft).Centered().Grow(),
        new Label($"{good.shopPrice}{Game.Text(SharedTxt.Coins)}", TextStyle.Body.Strong, Theme.Price).Centered(),
        new Stepper(order.GetValueOrDefault(good), 0, MaxPiecesPerGood) { Changed = pieces => SetQuantity(good, pieces) },
    };

    void SetQuantity(Shop good, int pieces)
    {
        order[good] = pieces;
        FillOrderSummary();
    }

    void FillOrderSummary()
    {
        var cost = StallStockRules.CostOf(order);
        var refusal = Life.StallStock.RefusalOf(order);
        var refusalText = refusal == 0 ? "" : Game.Text(refusal);
        var bagUsage = $"{Game.Text(Txt.Backpack).Trim()} {Life.StallStock.PiecesInBagAfter(order)} / {Life.getInventoryMax()}";
        orderSummary.Clear();
        orderSummary.Add(new Label(bagUsage, TextStyle.Lead));
        orderSummary.Add(new Label(refusalText, TextStyle.Body, Theme.Soft) { TextAlign = Align.Right }.Grow());
        orderSummary.Add(new Button(Game.Text(Txt.BuyStock).Trim())
        {
            Kind = cost == 0 || refusal != 0 ? ButtonKind.Locked : ButtonKind.Main,
            Price = cost.ToString("#,0"),
            Pressed = stallItemBuy,
        });
    }

    /// <summary>Buys the whole order and clears the form.</summary>
    void stallItemBuy()
    {
        var cost = StallStockRules.CostOf(order);
        if (!Life.StallStock.stallItemBuy(order)) return;
        order.Clear();
        ShowPayment(orderSummary);
        paperBag.Bounce();
        Game.GlobalTip.showTips($"{Game.Text(Txt.StockBoughtFor)}{cost}{Game.Text(SharedTxt.Coins)}", ReceiptSeconds);
        Refresh();
    }
}
