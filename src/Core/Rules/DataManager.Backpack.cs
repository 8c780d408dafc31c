namespace LanternStreet.Core.Rules;

/// <summary>The backpack: what the role carries and uses up. It holds a limited number of pieces.</summary>
public sealed partial class DataManager
{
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
            shell.showTips(GetCommonContentById(15035), 0.8);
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

    /// <summary>Whether a good is eaten, drunk or enjoyed straight out of the backpack.</summary>
    public static bool IsForOneself(Shop good) => good.shopType is GoodsKind.Food or GoodsKind.Treat or GoodsKind.Refill;

    /// <summary>Eats, drinks or enjoys one piece. False if there is none, or if it is not for that.</summary>
    public bool useProp(int propId)
    {
        if (!checkPropById(propId) || GetGoodsDataById(propId) is not { } good || !IsForOneself(good)) return false;
        UsePropById(propId);
        ChangePlayerPro(0, good.healthy, good.press, good.leader, good.passion, good.foresight, good.social, good.iq, good.energy);
        return true;
    }

    /// <summary>What is in the backpack to be given away.</summary>
    public IEnumerable<Shop> Presents =>
        PlayerData.propList.Select(prop => GetGoodsDataById(prop.propId)).OfType<Shop>().Where(good => good.close > 0);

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
}
