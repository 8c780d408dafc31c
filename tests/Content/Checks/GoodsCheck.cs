namespace LanternStreet.Tests.Content.Checks;

/// <summary>Reports the goods that would go to the wrong belongings, and those on sale that cannot be bought.</summary>
sealed class GoodsCheck : IContentCheck
{
    static readonly int[] BackpackKinds =
    [
        GoodsKind.Food, GoodsKind.Treat, GoodsKind.Present, GoodsKind.StallStock, GoodsKind.Keepsake, GoodsKind.PetFood,
        GoodsKind.PetMedicine, GoodsKind.PetToy, GoodsKind.Refill,
    ];

    static readonly int[] AllKinds = [.. typeof(GoodsKind).GetFields().Select(kind => (int)kind.GetRawConstantValue()!)];

    public IEnumerable<ContentFault> Run(CheckedContent content) =>
        from row in content.Table(typeof(Shop)).Rows
        from fault in FaultsOf((Shop)row.Value)
        select row.Fault(fault);

    static IEnumerable<string> FaultsOf(Shop good)
    {
        // The rule of the column reports an unknown kind.
        var inInventory = BackpackKinds.Contains(good.shopType) ? 1 : 0;
        if (AllKinds.Contains(good.shopType) && good.inInventory != inInventory)
            yield return $"inInventory is {good.inInventory}. Goods of the kind {good.shopType} need {inInventory}.";

        if (good.onSale == 0 || good.costDiamonds > 0) yield break;
        if (good.shopPrice == 0) yield return "The good is on sale without a price. Add \"shopPrice\" or \"costDiamonds\".";

        // The stall's supplier never runs out.
        if (good.amount == 0 && good.shopType != GoodsKind.StallStock)
            yield return "The good is always sold out. Add \"amount\", the number of pieces that the shop sells each day.";
    }
}
