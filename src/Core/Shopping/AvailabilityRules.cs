namespace LanternStreet.Core.Shopping;

/// <summary>Which goods are unlocked. Furniture is bought in a fixed order, and some goods need a large enough home.</summary>
public sealed class AvailabilityRules(DataManager life)
{
    PlayerData Player => life.PlayerData;

    /// <summary>Whether the shop offers a good to the player. Price and stock are not checked.</summary>
    public Availability checkShop(Shop good) => good.shopType switch
    {
        _ when FurnitureSlots.IsFurniture(good.shopType) => CheckFurniture(good),
        GoodsKind.Computer => CheckHome(good),
        GoodsKind.Treat => CheckTreat(good),
        _ => Availability.Open,
    };

    /// <summary>Whether the player's home is large enough for a good.</summary>
    public bool HasHomeFor(Shop good) => good.houseId == 0 || (Player.hasHome && Player.myHouse.id >= good.houseId);

    /// <summary>The pet or the piece of furniture that buying a good would replace; otherwise null.</summary>
    public Shop? WouldLose(Shop good)
    {
        var lostId = good.shopType switch
        {
            GoodsKind.Dog or GoodsKind.Cat => life.GetProp2ByType(good.shopType),
            _ when FurnitureSlots.IsFurniture(good.shopType) => FurnitureSlots.Of(Player, good.shopType),
            _ => 0,
        };
        return lostId == good.shopId ? null : life.GetGoodsDataById(lostId);
    }

    Availability CheckFurniture(Shop good)
    {
        var currentId = FurnitureSlots.Of(Player, good.shopType);
        if (currentId != 0 && currentId >= good.shopId) return Availability.Superseded;
        return good.preId == currentId ? CheckHome(good) : Availability.Locked;
    }

    Availability CheckTreat(Shop good) => good.shopId switch
    {
        GoodsId.HotSpringWeekend => CheckHome(good),
        GoodsId.JuiceTower when Player.myCompanyType > CompanyType.None => Availability.Open,
        _ => Availability.Locked,
    };

    Availability CheckHome(Shop good) => HasHomeFor(good) ? Availability.Open : Availability.Locked;
}
