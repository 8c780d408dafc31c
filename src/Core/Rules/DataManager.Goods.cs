namespace LanternStreet.Core.Rules;

// Goods. "Prop" is the backpack, which has a limited capacity. "Prop2" is the possessions (devices, furniture, pets and
// tickets), which have none.
public sealed partial class DataManager
{
    /// <summary>The capacity of a backpack whose level has no row.</summary>
    const int DefaultBackpackCapacity = 10;

    const double BagFullTipSeconds = 0.8;

    /// <summary>The value of <see cref="MyShop.onSale"/> for a good that the shop sells.</summary>
    internal const int OnSale = 1;

    public Shop? GetGoodsDataById(int goodsId) => GameData.AllGoods.Find(goodsId);

    /// <summary>The values of the pet that a good sells, or null.</summary>
    public Pet? GetPetDataById(int goodsId) => GameData.AllPets.Find(goodsId);

    /// <summary>The number of pieces in the backpack.</summary>
    public int getInventoryNums() => PlayerData.propList.Sum(prop => prop.propHeld);

    /// <summary>The capacity of the backpack, in pieces.</summary>
    public int getInventoryMax() => GameData.AllBagUpgrades.Find(PlayerData.InventoryLevel)?.capacity ?? DefaultBackpackCapacity;

    /// <summary>Puts bought pieces of a good into the backpack. If not all of them fit, adds none and shows a tip.</summary>
    public void AddProp(int goodsId, int count)
    {
        if (getInventoryNums() + count > getInventoryMax())
        {
            shell.showTips(GetCommonContentById(SharedTxt.BagFull), BagFullTipSeconds);
            return;
        }
        PutIntoBackpack(goodsId, count);
    }

    /// <summary>Gives a gift or a prize. It is never lost, so it may fill the backpack beyond its capacity.</summary>
    internal void GiveGoods(int goodsId, int count)
    {
        if (GetGoodsDataById(goodsId) is not { } row) return;
        if (row.inInventory != 0) PutIntoBackpack(goodsId, count);
        else AddProp2(goodsId, count);
    }

    /// <summary>Whether the backpack has a good.</summary>
    public bool checkPropById(int goodsId) => checkPropNumById(goodsId, 1);

    /// <summary>Whether the backpack has at least this many pieces of a good.</summary>
    public bool checkPropNumById(int goodsId, int count) => FindProp(PlayerData.propList, goodsId)?.propHeld >= count;

    /// <summary>Removes one piece from the backpack because it is used. The caller applies its effect.</summary>
    public void UsePropById(int goodsId) => RemovePieces(PlayerData.propList, goodsId, 1);

    /// <summary>Removes one piece from the backpack because it is given away, sold or discarded.</summary>
    public void removePropById(int goodsId) => UsePropById(goodsId);

    /// <summary>Adds pieces of a good to the possessions.</summary>
    public void AddProp2(int goodsId, int count) => AddPieces(PlayerData.propList2, goodsId, count);

    /// <summary>Whether a good is among the possessions.</summary>
    public bool checkProp2(int goodsId) => FindProp(PlayerData.propList2, goodsId) is not null;

    /// <summary>Whether any phone is among the possessions.</summary>
    public bool checkPhone() =>
        PlayerData.propList2.Exists(prop => prop.propId is GoodsId.BrickPhone or GoodsId.ClamPhone or GoodsId.SliderPhone);

    /// <summary>Whether any computer is among the possessions.</summary>
    public bool checkComputer() => PlayerData.propList2.Exists(prop => ComputerRules.IsComputer(prop.propId));

    /// <summary>The number of pieces of a good among the possessions.</summary>
    public int getProp2NumById(int goodsId) => FindProp(PlayerData.propList2, goodsId)?.propHeld ?? 0;

    /// <summary>The id of the first possession of a <see cref="GoodsKind"/>, or 0.</summary>
    public int GetProp2ByType(int kind) => PlayerData.propList2.Find(prop => IsOfKind(prop, kind))?.propId ?? 0;

    /// <summary>Removes some pieces of a possession, such as a ticket.</summary>
    public void minusProp2NumById(int goodsId, int count) => RemovePieces(PlayerData.propList2, goodsId, count);

    /// <summary>Removes all pieces of a possession.</summary>
    public void RemoveProp2ById(int goodsId)
    {
        if (FindProp(PlayerData.propList2, goodsId) is { } prop) RemoveProp(PlayerData.propList2, prop);
    }

    /// <summary>Removes all possessions of a <see cref="GoodsKind"/>.</summary>
    public void RemoveProp2ByType(int kind)
    {
        var possessions = PlayerData.propList2;
        foreach (var prop in possessions.FindAll(prop => IsOfKind(prop, kind))) RemoveProp(possessions, prop);
    }

    /// <summary>Adds a stock record for each good of the table that has none, as in a new life or an older save.</summary>
    public void InitShopGoods()
    {
        AddMissing(PlayerData.shopGoods, stock => stock.id, GameData.AllGoods.Select(CreateShopStock));

        // A negative value means that the record has not taken it from the table yet.
        foreach (var stock in PlayerData.shopGoods.Where(stock => stock.onSale < 0)) stock.onSale = GetShopListOnsale(stock.id);
    }

    /// <summary>Whether the shop sells a good in this life.</summary>
    public bool GetShopOnsale(int goodsId) => FindShopStock(goodsId)?.onSale == OnSale;

    /// <summary>The column <see cref="Shop.onSale"/> of a good's row.</summary>
    public int GetShopListOnsale(int goodsId) => GetGoodsDataById(goodsId)?.onSale ?? 0;

    /// <summary>The pieces of a good that the shop has left today.</summary>
    public int GetGoodsAmountById(int goodsId) => FindShopStock(goodsId)?.amount ?? 0;

    /// <summary>Adds to the shop's stock of a good, or takes from it.</summary>
    public void ChangeGoodsAmountById(int goodsId, int change)
    {
        if (FindShopStock(goodsId) is { } stock) stock.amount += change;
    }

    /// <summary>Whether a good was bought with diamonds. It cannot be bought again while the player has it.</summary>
    public bool GetShopCostDiamond(int goodsId) => FindShopStock(goodsId)?.costDiamond ?? false;

    /// <summary>Sets or clears the mark that a good was bought with diamonds.</summary>
    public void SetShopCostDiamond(int goodsId, bool isBought)
    {
        if (FindShopStock(goodsId) is { } stock) stock.costDiamond = isBought;
    }

    static Prop? FindProp(List<Prop> props, int goodsId) => props.Find(prop => prop.propId == goodsId);

    static void AddPieces(List<Prop> props, int goodsId, int count)
    {
        if (FindProp(props, goodsId) is { } prop) prop.propHeld += count;
        else props.Add(new Prop { propId = goodsId, propHeld = count });
    }

    static MyShop CreateShopStock(Shop row) => new()
    {
        id = row.shopId,
        tabType = row.tabType,
        shopType = row.shopType,
        amount = row.amount,
        onSale = row.onSale,
    };

    void PutIntoBackpack(int goodsId, int count)
    {
        var isNew = FindProp(PlayerData.propList, goodsId) is null;
        AddPieces(PlayerData.propList, goodsId, count);
        if (isNew) AddPropEvent();
    }

    void RemovePieces(List<Prop> props, int goodsId, int count)
    {
        if (FindProp(props, goodsId) is not { } prop) return;
        prop.propHeld -= count;
        if (prop.propHeld < 1) RemoveProp(props, prop);
    }

    /// <summary>Removes a good with all its pieces, and allows buying it with diamonds again.</summary>
    void RemoveProp(List<Prop> props, Prop prop)
    {
        props.Remove(prop);
        SetShopCostDiamond(prop.propId, false);
    }

    bool IsOfKind(Prop prop, int kind) => GetGoodsDataById(prop.propId)?.shopType == kind;

    MyShop? FindShopStock(int goodsId) => PlayerData.shopGoods.Find(stock => stock.id == goodsId);
}
