namespace LanternStreet.Core.Rules;

// The backpack, owned things and the shop's stock.
public sealed partial class DataManager
{
    // The backpack: what the role carries and uses up. It holds a limited number of pieces.

    const int PlainBackpack = 10;

    /// <summary>How many pieces are in the backpack.</summary>
    public int getInventoryNums() => PlayerData.propList.Sum(prop => prop.propHeld);

    /// <summary>How many pieces fit into it.</summary>
    public int getInventoryMax() => GameData.AllBagUpgrades.Find(PlayerData.InventoryLevel)?.capacity ?? PlainBackpack;

    /// <summary>Puts goods into the backpack: all of them or, when there is no room for all, none.</summary>
    public void AddProp(int shopId, int num)
    {
        if (getInventoryNums() + num > getInventoryMax())
        {
            shell.showTips(GetCommonContentById(SharedTxt.BagFull), 0.8);
            return;
        }
        if (Hold(PlayerData.propList, shopId, num)) AddPropEvent();
    }

    /// <summary>Whether the backpack has such a good.</summary>
    public bool checkPropById(int propId) => checkPropNumById(propId, 1);

    /// <summary>Whether the backpack has so many pieces of a good.</summary>
    public bool checkPropNumById(int propId, int num) => HeldOf(PlayerData.propList, propId) is { } prop && prop.propHeld >= num;

    /// <summary>Uses one piece.</summary>
    public void UsePropById(int propId) => TakeAway(PlayerData.propList, propId, 1);

    /// <summary>Gives, sells or throws one piece away.</summary>
    public void removePropById(int propId) => UsePropById(propId);

    static Prop? HeldOf(List<Prop> props, int propId) => props.Find(prop => prop.propId == propId);

    /// <summary>Adds pieces, and tells whether they are the first ones of their kind.</summary>
    static bool Hold(List<Prop> props, int shopId, int num)
    {
        if (HeldOf(props, shopId) is { } held)
        {
            held.propHeld += num;
            return false;
        }
        props.Add(new Prop { propId = shopId, propHeld = num });
        return true;
    }

    void TakeAway(List<Prop> props, int propId, int num)
    {
        if (HeldOf(props, propId) is not { } held) return;
        held.propHeld -= num;
        if (held.propHeld < 1) Drop(props, held);
    }

    // What is gone can be bought with diamonds again.
    void Drop(List<Prop> props, Prop prop)
    {
        props.Remove(prop);
        SetShopCostDiamond(prop.propId, false);
    }

    // What the role owns for good: phones, furniture, pets and tickets. There is room for everything.

    /// <summary>Adds to the owned things.</summary>
    public void AddProp2(int shopId, int num) => Hold(PlayerData.propList2, shopId, num);

    /// <summary>Whether the role owns such a thing.</summary>
    public bool checkProp2(int pId) => HeldOf(PlayerData.propList2, pId) is not null;

    /// <summary>Whether the role can be called.</summary>
    public bool checkPhone() => PlayerData.propList2.Exists(prop => prop.propId is 2 or 3 or 4);

    /// <summary>Whether there is a computer at home.</summary>
    public bool checkComputer() => PlayerData.propList2.Exists(prop => prop.propId is 1 or 6 or 7);

    /// <summary>How many of a thing the role owns.</summary>
    public int getProp2NumById(int propId) => HeldOf(PlayerData.propList2, propId)?.propHeld ?? 0;

    /// <summary>The first owned thing of a kind, 0 without any.</summary>
    public int GetProp2ByType(int type) => PlayerData.propList2.Find(prop => KindOf(prop.propId) == type)?.propId ?? 0;

    /// <summary>Takes some of a thing away, such as a ticket.</summary>
    public void minusProp2NumById(int propId, int num) => TakeAway(PlayerData.propList2, propId, num);

    /// <summary>Takes everything of a kind away.</summary>
    public void RemoveProp2ByType(int shopType)
    {
        var things = PlayerData.propList2;
        foreach (var prop in things.FindAll(prop => KindOf(prop.propId) == shopType)) Drop(things, prop);
    }

    /// <summary>Takes a thing away, however many there are.</summary>
    public void RemoveProp2ById(int shopId)
    {
        if (HeldOf(PlayerData.propList2, shopId) is { } prop) Drop(PlayerData.propList2, prop);
    }

    int? KindOf(int propId) => GetGoodsDataById(propId)?.shopType;

    // What the shop says about a good, and what it has of it today.

    public Shop? GetGoodsDataById(int goodsId) => GameData.AllGoods.Find(goodsId);

    public string GetPropName(int goodsId) =>
        GetGoodsDataById(goodsId) is { } row ? GameData.Pick(row.shopName, row.shopName_cht, row.shopName_eng) : "";

    public string GetPropInfo(int goodsId) =>
        GetGoodsDataById(goodsId) is { } row ? GameData.Pick(row.Des, row.Des_cht, row.Des_eng) : "";

    /// <summary>What a good costs in diamonds.</summary>
    public int GetShopCostDiamonds(int shopId) => GetGoodsDataById(shopId)?.costDiamonds ?? 0;

    /// <summary>How many of a good are left today.</summary>
    public int GetGoodsAmountById(int goodsId) => OnShelf(goodsId)?.amount ?? 0;

    /// <summary>Adds to the shop's stock of a good, or takes from it.</summary>
    public void ChangeGoodsAmountById(int goodsId, int n)
    {
        if (OnShelf(goodsId) is { } good) good.amount += n;
    }

    /// <summary>Whether the role has paid for this good with diamonds. It can do so once, until the good is gone.</summary>
    public bool GetShopCostDiamond(int shopId) => OnShelf(shopId)?.costDiamond ?? false;

    /// <summary>Notes that the role has paid for this good with diamonds, or can do so again.</summary>
    public void SetShopCostDiamond(int shopId, bool t)
    {
        if (OnShelf(shopId) is { } good) good.costDiamond = t;
    }

    /// <summary>Counts the sponsor clips watched for a good.</summary>
    public void AddShopShowVideos(int shopId, int num)
    {
        if (OnShelf(shopId) is { } good) good.showVideos += num;
    }

    /// <summary>How many sponsor clips were watched for a good.</summary>
    public int GetShopShowVideos(int shopId) => OnShelf(shopId)?.showVideos ?? 0;

    /// <summary>Whether the shop has a good at all.</summary>
    public bool GetShopOnsale(int id) => OnShelf(id)?.onSale == 1;

    /// <summary>What the table says about a good being on sale.</summary>
    public int GetShopListOnsale(int id) => GetGoodsDataById(id)?.onSale ?? 0;

    /// <summary>The pet that a good is.</summary>
    public Pet? GetPetDataById(int id) => GameData.AllPets.Find(id);

    MyShop? OnShelf(int goodsId) => PlayerData.shopGoods.Find(good => good.id == goodsId);
}
