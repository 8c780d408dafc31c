namespace LanternStreet.Core.Shopping;

/// <summary>Using the goods in the backpack, and buying a larger backpack.</summary>
public sealed class BackpackRules(DataManager life)
{
    PlayerData Player => life.PlayerData;

    /// <summary>Whether the backpack holds nothing more from the shop. Presents may overfill it.</summary>
    public bool IsFull => life.getInventoryNums() >= life.getInventoryMax();

    /// <summary>The goods in the backpack that can be given as a present.</summary>
    public IEnumerable<Shop> Presents =>
        Player.propList.Select(prop => life.GetGoodsDataById(prop.propId)).OfType<Shop>().Where(good => good.close > 0);

    /// <summary>The next size of the backpack, or null after the largest.</summary>
    public BagUpgrade? NextSize => life.GameData.AllBagUpgrades.Find(Player.InventoryLevel + 1);

    /// <summary>Whether the player has the cash and the attributes for the next size.</summary>
    public bool CanUpgrade =>
        NextSize is { } size && Player.money >= size.cost && Player.Attributes.Meets(size.RequiredAttributes);

    /// <summary>Whether the player can consume a good directly from the backpack.</summary>
    public static bool IsConsumable(Shop good) => good.shopType is GoodsKind.Food or GoodsKind.Treat or GoodsKind.Refill;

    /// <summary>The id of the text that says which effect of a consumable good would be wasted now, or null.</summary>
    public int? WarningOfUse(Shop good) => good.Effect switch
    {
        { Health: > 0 } when Player.healthy >= DataManager.MaxHealth => Txt.HealthIsFull,

        // Healing raises the limit of the energy.
        { Energy: > 0, Health: <= 0 } when Player.energy >= life.MaxEnergy => Txt.EnergyIsFull,
        { Pressure: < 0, Energy: <= 0, Health: <= 0 } when !life.CanRelax => SharedTxt.PressureIsLowest,
        _ => null,
    };

    /// <summary>Consumes one piece and applies its effect. Returns false if there is none or it is not consumable.</summary>
    public bool useProp(int propId)
    {
        if (!life.checkPropById(propId) || life.GetGoodsDataById(propId) is not { } good || !IsConsumable(good)) return false;
        life.UsePropById(propId);
        life.ChangePlayerPro(good.Effect);
        return true;
    }

    /// <summary>Throws one piece of a good away.</summary>
    public void Discard(int propId) => life.removePropById(propId);

    /// <summary>Buys the next size. Returns false unless <see cref="CanUpgrade"/>.</summary>
    public bool upgrade()
    {
        if (!CanUpgrade) return false;
        life.Pay(NextSize!.cost, Booking.Shop);
        Player.InventoryLevel++;
        return true;
    }

    public static class Txt
    {
        public const int EnergyIsFull = 745050;
        public const int HealthIsFull = 745051;
    }
}
