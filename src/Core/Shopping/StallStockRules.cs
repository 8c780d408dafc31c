namespace LanternStreet.Core.Shopping;

/// <summary>Buying stock for the street stall. An order maps each good to a number of pieces.</summary>
public sealed class StallStockRules(DataManager life)
{
    public static readonly Refusal OrderTooLarge = Refusal.Of(Txt.OrderTooLarge);

    PlayerData Player => life.PlayerData;

    /// <summary>Whether the player has been given a stall, and so may buy stock.</summary>
    public bool IsUnlocked => Player.UnlockStall >= UnlockState.JustUnlocked;

    public static int CostOf(IReadOnlyDictionary<Shop, int> order) => order.Sum(item => item.Key.shopPrice * item.Value);

    /// <summary>The number of pieces that the backpack would hold after an order.</summary>
    public int PiecesInBagAfter(IReadOnlyDictionary<Shop, int> order) => life.getInventoryNums() + order.Values.Sum();

    /// <summary>Why an order cannot be bought, or null.</summary>
    public Refusal? RefusalOf(IReadOnlyDictionary<Shop, int> order)
    {
        if (PiecesInBagAfter(order) > life.getInventoryMax()) return OrderTooLarge;
        return Player.money < CostOf(order) ? Refusal.Of(Txt.OrderTooExpensive) : null;
    }

    /// <summary>Buys a whole order. Returns false, and buys nothing, if it is empty or refused.</summary>
    public bool stallItemBuy(IReadOnlyDictionary<Shop, int> order)
    {
        var cost = CostOf(order);
        if (cost <= 0 || RefusalOf(order) != null) return false;
        life.Pay(cost, Booking.Shop);
        foreach (var (good, pieces) in order)
        {
            if (pieces > 0) life.AddProp(good.shopId, pieces);
        }
        life.SyncMyWeekTaskById(TaskId.Week.BuyStallGoods, cost);
        life.SyncMyWeekTaskById(TaskId.Week.BuyManyStallGoods, cost);
        life.DoneMyTaskFollow_Repeat(TaskId.Guided.BuyStallGoods, 0);

        // The stall opens with its first stock.
        if (Player.UnlockStall == UnlockState.JustUnlocked) Player.UnlockStall = UnlockState.FirstVisit;
        Player.remindList.RemoveAll(remind => remind.infoID == Txt.BuyFirstStock);
        return true;
    }

    public static class Txt
    {
        public const int OrderTooLarge = 15031;
        public const int OrderTooExpensive = 15032;
        public const int BuyFirstStock = 755004;
    }
}
