using LanternStreet.Game.Shell.Shelves;

namespace LanternStreet.Game.Shopping;

/// <summary>Goods for the street stall are bought by the dozen, all of them together.</summary>
public sealed partial class ShopPanel
{
    const int Spent = 15033;
    const int Coins = 15014;
    const int Costs = 11136;
    const int BuyStock = 11506;
    const int MostPieces = 999;
    const double ReadingTime = 1.8;

    readonly Dictionary<Shop, int> order = [];
    readonly Row bill = new Row(Gap.Block).WithSurface(Surfaces.Warm, (Gap.Edge, Gap.Inner));

    IEnumerable<Element?> StallCounter()
    {
        yield return tabs;
        yield return new Grid(Board.Places, Gap.Block).WithChildren(Game.GameData.AllGoods.Where(IsOnRack).Select(StallGoods));
        yield return new Space();
        yield return bill;
        ShowBill();
    }

    Card StallGoods(Shop good) => new(gap: Gap.Tight)
    {
        new IconTile(good.sprite, 80, Labels.Hue(good.shopId)).AlignSelf(Alignment.Center),
        new Label(Game.DataManager.GetPropName(good.shopId), TextStyle.Body.Strong).Centered().ShrinkToFit(),
        new Label(Game.DataManager.GetPropInfo(good.shopId), TextStyle.Note, Theme.Soft).Centered().Grow(),
        new Label($"{good.shopPrice}{Game.Text(Coins)}", TextStyle.Body.Strong, Theme.Price).Centered(),
        new Stepper(order.GetValueOrDefault(good), 0, MostPieces) { Changed = pieces => Order(good, pieces) },
    };

    void Order(Shop good, int pieces)
    {
        order[good] = pieces;
        ShowBill();
    }

    void ShowBill()
    {
        var life = Game.DataManager;
        var cost = StallStockRules.CostOf(order);
        var reason = life.StallStock.RefusalOf(order);
        bill.Clear();
        var inBag = life.getInventoryNums() + order.Values.Sum();
        bill.Add(new Label($"{Game.Text(Bag).Trim()} {inBag} / {life.getInventoryMax()}", TextStyle.Lead));
        bill.Add(new Label(reason == 0 ? "" : Game.Text(reason), TextStyle.Body, Theme.Soft) { TextAlign = Align.Right }.Grow());
        bill.Add(new Button(Game.Text(BuyStock).Trim())
        {
            Kind = cost == 0 || reason != 0 ? ButtonKind.Locked : ButtonKind.Main,
            Price = cost.ToString("#,0"),
            Pressed = stallItemBuy,
        });
    }

    void stallItemBuy()
    {
        var cost = StallStockRules.CostOf(order);
        if (!Game.DataManager.StallStock.stallItemBuy(order)) return;
        order.Clear();
        Pay(bill);
        bag.Take();
        Game.GlobalTip.showTips($"{Game.Text(Spent)}{cost}{Game.Text(Coins)}", ReadingTime);
        Refresh();
    }
}
