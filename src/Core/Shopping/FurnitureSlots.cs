namespace LanternStreet.Core.Shopping;

/// <summary>The home has one slot for each kind of furniture.</summary>
static class FurnitureSlots
{
    public static IReadOnlyList<int> Kinds { get; } =
    [
        GoodsKind.Table, GoodsKind.Chair, GoodsKind.Mural, GoodsKind.Sheet, GoodsKind.Rug, GoodsKind.SmallPot, GoodsKind.LargePot,
    ];

    public static bool IsFurniture(int kind) => Kinds.Contains(kind);

    /// <summary>The saved field of a slot. It holds the id of a good, or 0.</summary>
    public static ref int Of(PlayerData player, int kind)
    {
        switch (kind)
        {
            case GoodsKind.Table: return ref player.table_id;
            case GoodsKind.Chair: return ref player.chair_id;
            case GoodsKind.Mural: return ref player.mural_id;
            case GoodsKind.Sheet: return ref player.sheet_id;
            case GoodsKind.Rug: return ref player.rug_id;
            case GoodsKind.SmallPot: return ref player.flowerpot1_id;
            case GoodsKind.LargePot: return ref player.flowerpot2_id;
            default: throw new ArgumentOutOfRangeException(nameof(kind), kind, "This kind of goods is not furniture.");
        }
    }
}
