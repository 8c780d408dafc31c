namespace LanternStreet.Core.Shopping;

/// <summary>Buying goods in the shop, for cash or diamonds. A purchase happens completely or not at all.</summary>
public sealed class PurchaseRules(DataManager life)
{
    public static readonly Refusal BagFull = Refusal.Of(SharedTxt.BagFull);

    PlayerData Player => life.PlayerData;

    /// <summary>The good for which the player was sent to the shop, or null.</summary>
    public Shop? Goal { private get; set; }

    /// <summary>Returns the <see cref="Goal"/>, which is reached by this call.</summary>
    public Shop? TakeGoal()
    {
        var goal = Goal;
        Goal = null;
        return goal;
    }

    /// <summary>The cheapest good of a kind that can be bought now, of somebody's favourite presents if there is one; null if none is sold.</summary>
    public Shop? CheapestOf(int kind, int lovedBy = 0) => GoodsOnSale(kind)
        .OrderBy(good => RefusalOf(good) != null)
        .ThenByDescending(good => life.NpcActions.IsLiked(lovedBy, good.shopId))
        .ThenBy(good => good.costDiamonds)
        .ThenBy(good => good.shopPrice)
        .FirstOrDefault();

    /// <summary>The goods of some kinds that the shop sells in this life, in table order.</summary>
    public IEnumerable<Shop> GoodsOnSale(params int[] kinds) =>
        life.GameData.AllGoods.Where(good => kinds.Contains(good.shopType) && life.GetShopOnsale(good.shopId));

    /// <summary>Why a good cannot be bought now, or null.</summary>
    public Refusal? RefusalOf(Shop good)
    {
        var forDiamonds = good.costDiamonds > 0;
        if (life.Availability.checkShop(good) == Availability.Locked) return Refusal.Of(Txt.Locked);
        if (IsOwned(good)) return Refusal.Of(Txt.AlreadyOwned);
        if (!forDiamonds && life.GetGoodsAmountById(good.shopId) < 1) return Refusal.Of(Txt.SoldOut);
        if (good.inInventory != 0 && life.Backpack.IsFull) return BagFull;
        if (forDiamonds) return Player.Diamonds < good.costDiamonds ? Refusal.NoDiamonds : null;
        return Player.money < good.shopPrice ? Refusal.NoMoney : null;
    }

    /// <summary>Whether another piece would be of no use. Only a travel ticket that was won leaves room for a bought one.</summary>
    bool IsOwned(Shop good) =>
        life.GetShopCostDiamond(good.shopId) || (good.shopId != GoodsId.TravelTicket && life.checkProp2(good.shopId));

    /// <summary>Buys one piece. Returns false if it is refused. For a lottery ticket, call <see cref="LotteryRules"/>.</summary>
    public bool Buy(Shop good)
    {
        if (RefusalOf(good) != null) return false;
        if (good.costDiamonds > 0) CostDiamond(good);
        else ClickShopItem(good);
        life.DoneMyTaskFollow_Repeat(TaskId.Guided.BuyKindOfGoods, good.shopType);
        return true;
    }

    /// <summary>Removes the small flower pot from the home. It can then be bought again.</summary>
    public void GiveFlowerpotAway()
    {
        life.RemoveProp2ById(Player.flowerpot1_id);
        Player.flowerpot1_id = 0;
    }

    /// <summary>Daily: sets the shop's stock of every good back to the amount in the table.</summary>
    internal void Restock()
    {
        foreach (var stock in Player.shopGoods)
        {
            if (life.GetGoodsDataById(stock.id) is { } row) stock.amount = row.amount;
        }
    }

    /// <summary>Buys a good for cash.</summary>
    void ClickShopItem(Shop good)
    {
        life.Pay(good.shopPrice, Booking.Shop);
        life.ChangeGoodsAmountById(good.shopId, -1);
        Receive(good);
        life.DoneMyTaskFollow_Repeat(TaskId.Guided.BuyGood, good.shopId);
    }

    /// <summary>Buys a good for diamonds.</summary>
    void CostDiamond(Shop good)
    {
        life.changeDiamonds(-good.costDiamonds);
        Receive(good);

        // The good cannot be bought again while the player has it. A refill is the exception.
        life.SetShopCostDiamond(good.shopId, good.shopType != GoodsKind.Refill);
    }

    void Receive(Shop good)
    {
        if (good.inInventory != 0) life.AddProp(good.shopId, 1);
        else if (good.shopType == GoodsKind.LotteryTicket) life.Lottery.CountPurchase();
        else if (FurnitureSlots.IsFurniture(good.shopType)) ReplaceFurniture(good);
        else if (good.shopType is GoodsKind.Dog or GoodsKind.Cat) GetPet(good);
        else AddDevice(good);
    }

    void AddDevice(Shop good)
    {
        // Only the first one brings the parents' letter with their number, because they cannot be called until it is read.
        var isFirstPhone = good.shopType == GoodsKind.Phone && !life.checkPhone();
        life.AddProp2(good.shopId, 1);
        life.SyncMyWeekTaskById(TaskId.Week.BuyDevice, 1);
        if (isFirstPhone)
            life.Letters.SendToPlayer(life.Calls.ParentsSendNumber ? LetterId.AboutNewPhone : LetterId.FromRichParents);
    }

    void ReplaceFurniture(Shop good)
    {
        ref var slot = ref FurnitureSlots.Of(Player, good.shopType);
        life.RemoveProp2ById(slot);
        life.AddProp2(good.shopId, 1);
        slot = good.shopId;
    }

    /// <summary>Gives the player a pet. It replaces the pet of the same kind.</summary>
    void GetPet(Shop good)
    {
        life.RemoveProp2ByType(good.shopType);
        life.AddProp2(good.shopId, 1);
        if (life.GetPetDataById(good.shopId) is not { } row) return;
        var pet = new MyPet
        {
            id = good.shopId,
            type = row.type,
            hp = row.hp,
            pressValue = row.pressValue,
            status = PetStatus.Fed,
            playTimes = 1,
            feedTimes = 1,
            treatTimes = 1,
        };
        if (good.shopType == GoodsKind.Dog) Player.pet_dog = pet;
        else Player.pet_cat = pet;
    }

    static class Txt
    {
        public const int SoldOut = 15034;
        public const int AlreadyOwned = 15177;
        public const int Locked = 15358;
    }
}
