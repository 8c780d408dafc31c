namespace LanternStreet.Core.Ecommerce;

/// <summary>The customers' complaints. Many open ones cost orders, and then fans.</summary>
public sealed class ShopComplaintRules(DataManager life)
{
    // The most open complaints with which the shop gets all orders, nine in ten and seven in ten.
    public const int FewComplaints = 18;
    public const int SomeComplaints = 25;
    public const int ManyComplaints = 30;

    const int BurstSize = 5;
    const int DampedBurstSize = 2;
    const int MaxBarrages = 5;

    /// <summary>The <see cref="BusinessCommon.type"/> of the customers' names.</summary>
    const int CustomerName = 5;

    BusinessCompanyBase Shop => life.PlayerData.businessCompanyBase;

    /// <summary>The complaints that are open on the next working day. The week's report ends them.</summary>
    internal int CountForNextDay => life.OnlineShop.IsWeekDone ? 0 : Shop.complains.Count;

    /// <summary>The part of the usual orders that the shop gets with the complaints that are open now.</summary>
    public double rateBuff() => CountForNextDay switch
    {
        <= FewComplaints => 1,
        <= SomeComplaints => .9,
        <= ManyComplaints => .7,
        _ => .3,
    };

    /// <summary>Settles a complaint, which costs nothing.</summary>
    public void Settle(BusinessComplain complaint) => Shop.complains.Remove(complaint);

    public void SettleAll() => Shop.complains.Clear();

    /// <summary>Adds a complaint of a <see cref="ComplaintKind"/>.</summary>
    public void complainsLogic(int kind)
    {
        var customers = Shop.complains.Select(open => open.userId);
        var texts = Shop.complains.Select(open => open.infoId);
        if (GetBusinessContentIdByType(CustomerName, customers) is not { } customer) return;
        if (GetBusinessContentIdByType(kind, texts) is not { } text) return;
        var complaint = new BusinessComplain { userId = customer, infoId = text };
        Shop.complains.Add(complaint);
        if (Shop.complainBarrages.Count < MaxBarrages) Shop.complainBarrages.Add(complaint);
    }

    /// <summary>Adds several complaints of the same kind. The boss can make them fewer.</summary>
    internal void AddBurst(int kind)
    {
        var count = Shop.ComplainDays > 0 ? DampedBurstSize : BurstSize;
        for (var i = 0; i < count; i++) complainsLogic(kind);
    }

    /// <summary>Draws one of the least used texts of this type. Returns null if there is none.</summary>
    int? GetBusinessContentIdByType(int type, IEnumerable<int> usedIds)
    {
        var uses = usedIds.CountBy(id => id).ToDictionary();
        var ids = life.GameData.AllBusinessCommons
            .Where(row => row.type == type)
            .GroupBy(row => uses.GetValueOrDefault(row.id), row => row.id)
            .MinBy(group => group.Key)?.ToList();
        return ids?[life.Random.Next(ids.Count)];
    }
}
