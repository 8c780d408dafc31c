namespace LanternStreet.Tests.Content.Checks;

/// <summary>Reports the goods that would go into the backpack but belong to the possessions, or the reverse.</summary>
sealed class GoodsCheck : IContentCheck
{
    static readonly int[] BackpackKinds =
    [
        GoodsKind.Food, GoodsKind.Treat, GoodsKind.Present, GoodsKind.StallStock, GoodsKind.Keepsake, GoodsKind.PetFood,
        GoodsKind.PetMedicine, GoodsKind.PetToy, GoodsKind.Refill,
    ];

    public IEnumerable<ContentFault> Run(CheckedContent content) =>
        from row in content.Table(typeof(Shop)).Rows
        let good = (Shop)row.Value
        let inInventory = BackpackKinds.Contains(good.shopType) ? 1 : 0
        where good.inInventory != inInventory
        select row.Fault($"inInventory is {good.inInventory}. Goods of the kind {good.shopType} need {inInventory}.");
}
