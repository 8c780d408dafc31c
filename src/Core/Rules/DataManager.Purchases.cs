namespace LanternStreet.Core.Rules;

/// <summary>What the Everything Shop sells, for money and for diamonds. A purchase happens completely or not at all.</summary>
public sealed partial class DataManager
{
    public const int NoDiamonds = 14196;
    public const int NoMoney = 15025;
    const int Locked = 15358;
    const int HasOne = 15177;
    const int SoldOut = 15034;
    const int BagFull = 15035;
    const int PhoneLetter = 11;

    /// <summary>Why a good can't be bought now, as the id of a text; 0 if it can.</summary>
    public int WhyNotBuy(Shop good)
    {
        var forDiamonds = good.costDiamonds > 0;
        if (checkShop(good) == Availability.Locked) return Locked;
        if (forDiamonds ? GetShopCostDiamond(good.shopId) : checkProp2(good.shopId)) return HasOne;
        if (!forDiamonds && GetGoodsAmountById(good.shopId) < 1) return SoldOut;
        if (GoesIntoBag(good.shopType) && getInventoryNums() >= getInventoryMax()) return BagFull;
        if (forDiamonds) return PlayerData.Diamonds < good.costDiamonds ? NoDiamonds : 0;
        return PlayerData.money < good.shopPrice ? NoMoney : 0;
    }

    /// <summary>Buys one piece. False if it can't be bought now.</summary>
    public bool Buy(Shop good)
    {
        if (WhyNotBuy(good) != 0) return false;
        if (good.costDiamonds > 0) CostDiamond(good);
        else ClickShopItem(good);
        DoneMyTaskFollow_Repeat(24, good.shopType);
        return true;
    }

    static bool GoesIntoBag(int kind) => kind is GoodsKind.Food or GoodsKind.Treat or GoodsKind.Present or GoodsKind.Keepsake
        or GoodsKind.PetFood or GoodsKind.PetMedicine or GoodsKind.PetToy or GoodsKind.Refill;

    void ClickShopItem(Shop good)
    {
        PayInShop(good.shopPrice);
        ChangeGoodsAmountById(good.shopId, -1);
        AddProp(good.shopId, 1);
        DoneMyTaskFollow_Repeat(14, good.shopId);
    }

    void PayInShop(int price) => Pay(price, static (flow, cost) => flow.shopCost += cost);

    void CostDiamond(Shop good)
    {
        changeDiamonds(-good.costDiamonds);
        if (GoesIntoBag(good.shopType)) AddProp(good.shopId, 1);
        else if (StandsAtHome(good.shopType)) Furnish(good);
        else if (good.shopType is GoodsKind.Dog or GoodsKind.Cat) GetPet(good);
        else Equip(good);
        // Paid for until it is gone. Only a refill can be had again at once.
        SetShopCostDiamond(good.shopId, good.shopType != GoodsKind.Refill);
    }

    void Equip(Shop good)
    {
        AddProp2(good.shopId, 1);
        SyncMyWeekTaskById(68, 1);
        if (good.shopType == GoodsKind.Phone && GameData.AllLetters.Find(PhoneLetter) is { } letter)
            PlayerData.getLetters.Add(letter with { });
    }

    void Furnish(Shop good)
    {
        ref var place = ref PlaceAtHome(good.shopType);
        RemoveProp2ById(place);
        AddProp2(good.shopId, 1);
        place = good.shopId;
    }

    /// <summary>Gives the small flower pot away. It can be bought again.</summary>
    public void GiveFlowerpotAway()
    {
        RemoveProp2ById(PlayerData.flowerpot1_id);
        PlayerData.flowerpot1_id = 0;
    }

    void GetPet(Shop good)
    {
        RemoveProp2ByType(good.shopType);
        AddProp2(good.shopId, 1);
        if (GetPetDataById(good.shopId) is not { } row) return;
        var pet = new MyPet
        {
            id = good.shopId,
            type = row.type,
            hp = row.hp,
            pressValue = row.pressValue,
            status = 1,
            playTimes = 1,
            feedTimes = 1,
            treatTimes = 1,
        };
        if (good.shopType == GoodsKind.Dog) PlayerData.pet_dog = pet;
        else PlayerData.pet_cat = pet;
    }
}
