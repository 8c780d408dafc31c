namespace LanternStreet.Core.Ecommerce;

/// <summary>
/// The goods that the owner wants to sell for the rest of the week, at their market prices. At first, these are the ones on sale. Each
/// further good takes a part of the packers' day from the others. Nothing is bought or put on sale before <see cref="Sell"/>.
/// </summary>
public sealed class WeekRange
{
    readonly DataManager life;
    readonly HashSet<int> chosen = [];
    Dictionary<int, long> parcels = [];

    public WeekRange(DataManager life)
    {
        this.life = life;
        Goods = [.. life.GameData.AllBusinessSupplys
            .Where(supply => life.ShopStock.IsOffered(supply) && MarginOf(supply) > 0)
            .OrderByDescending(IsOnSale)
            .ThenByDescending(MarginOf)];
        foreach (var supply in Goods.Where(IsOnSale)) Choose(supply, isChosen: true);

        bool IsOnSale(BusinessSupply supply) => life.ShopStock.LineOf(supply) is { } line && ShopStockRules.IsOnSale(line);
    }

    /// <summary>All goods that can earn something now: first those on sale, and then the others, the best ones first.</summary>
    public IReadOnlyList<BusinessSupply> Goods { get; }

    public int Kinds => chosen.Count;

    /// <summary>The parcels that the packers can send in the rest of the week.</summary>
    public long MaxParcels => Days * life.ShopStaff.GetDailyCostOrders();

    /// <summary>The parcels that will leave in the rest of the week, with average luck and enough stock.</summary>
    public long Parcels => parcels.Values.Sum();

    /// <summary>What the goods will earn in the rest of the week, after purchases and postage.</summary>
    public long Earnings => Goods.Sum(supply =>
        ParcelsOf(supply) * MarginOf(supply) - life.ShopMarket.LossOfPriceFall(supply, ParcelsOf(supply)));

    /// <summary>The units that are missing for <see cref="Parcels"/>.</summary>
    public int MissingUnits => MissingGoods.Sum(good => good.Units);

    /// <summary>What has to be bought, as far as room and money suffice.</summary>
    public SupplyOrder Order => life.ShopRestock.CreateOrderOf(MissingGoods);

    int Days => life.OnlineShop.DaysToStock;

    IEnumerable<(BusinessSupply Supply, int Units)> MissingGoods =>
        from supply in Goods
        let missing = ParcelsOf(supply) - (life.ShopStock.LineOf(supply)?.amount ?? 0)
        where missing > 0
        select (supply, ShopRestockRules.LotsFor(missing));

    public bool IsChosen(BusinessSupply supply) => chosen.Contains(supply.id);

    /// <summary>The parcels of a good that will leave. The packers give each good the same part of their day.</summary>
    public long ParcelsOf(BusinessSupply supply) => parcels.GetValueOrDefault(supply.id);

    /// <summary>What one parcel earns at the market price.</summary>
    public int MarginOf(BusinessSupply supply) => life.ShopStock.MarginOf(supply);

    public void Choose(BusinessSupply supply, bool isChosen)
    {
        if (isChosen) chosen.Add(supply.id);
        else chosen.Remove(supply.id);
        var goods = Goods.Where(IsChosen).ToList();
        parcels = goods.Zip(life.ShopDays.ExpectedParcelsOf(goods, Days)).ToDictionary(good => good.First.id, good => good.Second);
    }

    /// <summary>Buys what is missing, puts the chosen goods on sale at their market prices, and takes all others off.</summary>
    public void Sell()
    {
        if (Kinds == 0) return;
        life.ShopStock.Buy(Order);
        foreach (var line in life.ShopStock.Lines)
        {
            var isChosen = chosen.Contains(line.Id);
            ShopStockRules.SetOnSale(line, isChosen);
            if (isChosen) ShopStockRules.SetPrice(line, line.mPrice);
        }
    }
}
