using LanternStreet.Game.Shell.Readouts;
using LanternStreet.Game.Shell.Shelves;

namespace LanternStreet.Game.Shopping;

// The order form for the street stall's stock: choose a quantity of each good, then buy all of them at once.
public sealed partial class ShopPanel
{
    const int MaxPiecesPerGood = 999;
    const float StockPictureSize = 120;
    const float StepperWidth = 200;
    const float StallNoteIconSize = 32;
    const double ReceiptSeconds = 1.8;

    readonly Dictionary<Shop, int> order = [];
    readonly Row orderSummary;
    readonly Row orderInfo = new(Gap.Block);

    /// <summary>Stays the same while the order changes: a new button would not take a quick click.</summary>
    readonly Button buyStockButton;

    IEnumerable<Element?> StallStockPage()
    {
        yield return tabs;
        yield return StallNote();
        shelves.Clear();
        shelves.WithChildren(GoodsOnTab().Select(StockEntry));
        yield return shelvesScrollArea;
        yield return orderSummary;
        FillOrderSummary();
    }

    /// <summary>Says what stall goods are for, and that one should buy several of the same.</summary>
    Row StallNote() => new Row(Gap.Inner)
    {
        new Icon("star", StallNoteIconSize, Theme.Gold),
        new Label(string.Format(Game.Text(Txt.HowStallSells), StallRules.HighestPriceTimes), TextStyle.Note.Strong).Grow(),
    }.WithSurface(Surfaces.Warm, (Gap.Edge, Gap.Tight));

    Entry StockEntry(Shop good)
    {
        var picture = new ItemPicture(good, StockPictureSize);
        var price = new Chip(string.Format(Game.Text(Txt.PriceOfOne), good.shopPrice), Theme.Price, "coin");
        var stepper = new Stepper(order.GetValueOrDefault(good), 0, MaxPiecesPerGood)
        {
            FixedWidth = StepperWidth,
            Changed = pieces => SetQuantity(good, pieces),
        };
        return new Entry(picture, Life.GetPropName(good.shopId), Life.GetPropInfo(good.shopId), stepper, price);
    }

    void SetQuantity(Shop good, int pieces)
    {
        order[good] = pieces;
        FillOrderSummary();
    }

    void FillOrderSummary()
    {
        var cost = StallStockRules.CostOf(order);
        var refusal = Life.StallStock.RefusalOf(order);
        var pieces = Life.StallStock.PiecesInBagAfter(order);
        var note = refusal == null ? OverspendingWarning.Of(Game, cost) ?? "" : Game.Text(refusal);
        var bagUsage = string.Format(Game.Text(Txt.BagAfterOrder), pieces, Life.getInventoryMax());
        orderInfo.Clear();
        orderInfo.Add(new Label(bagUsage, TextStyle.Lead));
        orderInfo.Add(new Label(note, TextStyle.Note, Theme.Bad) { TextAlign = Align.Right }.Grow());
        if (refusal == StallStockRules.OrderTooLarge)
            orderInfo.Add(new Button(Game.Text(SharedTxt.OpenBag)) { Kind = ButtonKind.Secondary, Pressed = OpenBackpack });
        buyStockButton.Kind = cost == 0 || refusal != null ? ButtonKind.Locked : ButtonKind.Main;
        buyStockButton.Price = cost.ToString("#,0");
    }

    /// <summary>Buys the whole order and clears the form.</summary>
    void stallItemBuy()
    {
        var cost = StallStockRules.CostOf(order);
        var firstGood = order.First(line => line.Value > 0).Key;
        if (!Life.StallStock.stallItemBuy(order)) return;
        order.Clear();
        orderSummary.CelebratePurchase(ItemPicture.PathOf(firstGood));
        ShowPayment(orderSummary);
        paperBag.Bounce();
        Game.GlobalTip.showTips(string.Format(Game.Text(Txt.StockBoughtFor), $"{cost:#,0}"), ReceiptSeconds);
        Refresh();
    }
}
