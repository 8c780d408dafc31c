namespace LanternStreet.Core.Shopping;

/// <summary>The night stall: what the player can sell there, and at which prices.</summary>
public sealed class StallRules(DataManager life)
{
    /// <summary>The price at which a stall opens: what the goods cost in the shop. It earns nothing.</summary>
    public const decimal LowestPriceTimes = 1;

    /// <summary>With a higher limit, the dearest price would be the best for everybody.</summary>
    public const decimal HighestPriceTimes = 3;

    /// <summary>With fewer pieces of one good, a lucky stop earns less than the round is worth.</summary>
    public const int PiecesForGoodEvening = 5;

    /// <summary>The stall goods in the backpack, in its order.</summary>
    public IReadOnlyList<Prop> Goods =>
        life.PlayerData.propList.FindAll(prop => life.GetGoodsDataById(prop.propId)?.shopType == GoodsKind.StallStock);

    /// <summary>Where a player who wants to open the stall has to go next: to the shop while there is nothing to sell.</summary>
    public int NextPlace => life.BuildingLocks.IsStallEmpty || (life.StallStock.IsUnlocked && Goods.Count == 0) ? PlaceId.Shop : PlaceId.NightStall;

    /// <summary>Begins a visit with an empty stall. Changes nothing in the life.</summary>
    public StallSession CreateSession() => new(life);

    /// <summary>Takes the goods away that the rain has ruined, if there are any.</summary>
    internal void LoseGoodsInRain()
    {
        foreach (var goodsId in life.PlayerData.goodsInRain) life.removePropById(goodsId);
        life.PlayerData.goodsInRain.Clear();
    }
}
