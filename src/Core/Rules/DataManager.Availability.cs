namespace LanternStreet.Core.Rules;

/// <summary>How a good of the shop stands to the role.</summary>
public enum Availability
{
    /// <summary>Something else has to come first.</summary>
    Locked,

    /// <summary>It stands at home, or a better piece does.</summary>
    Passed,

    Open,
}

/// <summary>Who can have which good. Furniture comes in chains, and some of it needs a home that is large enough.</summary>
public sealed partial class DataManager
{
    // the treats there are
    const int JuiceTower = 16;
    const int HotSpring = 17;

    public Availability checkShop(Shop good)
    {
        if (StandsAtHome(good.shopType)) return CheckChain(good);
        return good.shopType switch
        {
            GoodsKind.Computer => FitsHome(good),
            GoodsKind.Treat => CheckTreat(good),
            _ => Availability.Open,
        };
    }

    /// <summary>Whether the home is large enough for a good.</summary>
    public bool HasHomeFor(Shop good) => good.houseId == 0 || PlayerData.hasHome && PlayerData.myHouse.id >= good.houseId;

    /// <summary>The thing that would have to go if this one came, and would not have gone anyway; nothing if nobody will miss it.</summary>
    public Shop? WouldLose(Shop good)
    {
        var lost = good.shopType switch
        {
            GoodsKind.Dog or GoodsKind.Cat => GetProp2ByType(good.shopType),
            _ when StandsAtHome(good.shopType) && checkShop(good) == Availability.Passed => PlaceAtHome(good.shopType),
            _ => 0,
        };
        return lost == good.shopId ? null : GetGoodsDataById(lost);
    }

    Availability CheckChain(Shop good)
    {
        var standing = PlaceAtHome(good.shopType);
        if (standing != 0 && standing >= good.shopId) return Availability.Passed;
        return good.preId == standing ? FitsHome(good) : Availability.Locked;
    }

    Availability CheckTreat(Shop good) => good.shopId switch
    {
        HotSpring => FitsHome(good),
        JuiceTower when PlayerData.myCompanyType >= 1 => Availability.Open,
        _ => Availability.Locked,
    };

    Availability FitsHome(Shop good) => HasHomeFor(good) ? Availability.Open : Availability.Locked;

    static bool StandsAtHome(int kind) => kind is GoodsKind.Table or GoodsKind.Chair or GoodsKind.Mural or GoodsKind.Sheet
        or GoodsKind.Rug or GoodsKind.SmallPot or GoodsKind.LargePot;

    /// <summary>Where a kind of furniture stands: one piece at a time, by its id.</summary>
    ref int PlaceAtHome(int kind)
    {
        switch (kind)
        {
            case GoodsKind.Table: return ref PlayerData.table_id;
            case GoodsKind.Chair: return ref PlayerData.chair_id;
            case GoodsKind.Mural: return ref PlayerData.mural_id;
            case GoodsKind.Sheet: return ref PlayerData.sheet_id;
            case GoodsKind.Rug: return ref PlayerData.rug_id;
            case GoodsKind.SmallPot: return ref PlayerData.flowerpot1_id;
            case GoodsKind.LargePot: return ref PlayerData.flowerpot2_id;
            default: throw new ArgumentOutOfRangeException(nameof(kind), kind, "Such a thing has no place at home.");
        }
    }
}
