namespace LanternStreet.Core.Rules;

/// <summary>What the role owns for good: phones, furniture, pets and tickets. There is room for everything.</summary>
public sealed partial class DataManager
{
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
}
