namespace LanternStreet.Core.Ecommerce;

/// <summary>An order of goods that the player puts together. Nothing is bought before <see cref="ShopStockRules.Buy"/>.</summary>
/// <param name="life">The life.</param>
/// <param name="maxUnits">The most units of one good.</param>
/// <param name="addsRoom">Whether the warehouse grows with the order. More room costs nothing, as long as the funds allow it.</param>
public sealed class SupplyOrder(DataManager life, int maxUnits = ShopStockRules.MaxUnits, bool addsRoom = false)
{
    readonly Dictionary<BusinessSupply, int> lines = [];

    public IEnumerable<(BusinessSupply Supply, int Units)> Lines => lines.Select(line => (line.Key, line.Value));

    public int Units => lines.Values.Sum();

    public long Cost => Lines.Sum(line => CostOf(line.Supply, line.Units));

    /// <summary>The room for the whole order.</summary>
    internal long Room => life.ShopStock.FreeStorage + (addsRoom ? life.ShopCapacity.MaxNewStorage : 0);

    public int UnitsOf(BusinessSupply supply) => lines.GetValueOrDefault(supply);

    /// <summary>Orders this many units, rounded down to whole lots, or as many as there is room and money for.</summary>
    public void SetUnits(BusinessSupply supply, int units)
    {
        lines.Remove(supply);
        var affordable = Math.Min(units, MaxUnitsOf(supply)) / ShopStockRules.LotSize * ShopStockRules.LotSize;
        if (affordable > 0) lines[supply] = affordable;
    }

    /// <summary>The most units of a good for which the warehouse and the funds suffice, beside the rest of the order.</summary>
    public int MaxUnitsOf(BusinessSupply supply)
    {
        if (!life.ShopStock.IsOffered(supply)) return 0;

        // One coin must be left, because a shop without funds closes.
        var money = life.PlayerData.businessCompanyBase.funds - 1 - Others(supply).Sum(line => CostOf(line.Supply, line.Units));
        var mostForMoney = Math.Max(money, 0) / ShopStockRules.UnitPriceOf(supply, ShopStockRules.UnitsForLowestPrice);
        var units = (int)Math.Min(RoomFor(supply), mostForMoney / ShopStockRules.LotSize * ShopStockRules.LotSize);
        while (units > 0 && CostOf(supply, units) > money) units -= ShopStockRules.LotSize;
        return units;
    }

    /// <summary>
    /// The reason why no more than <see cref="MaxUnitsOf"/> can be ordered, or null if that is the most
    /// that any order can have.
    /// </summary>
    public Refusal? RefusalOfMore(BusinessSupply supply)
    {
        var max = MaxUnitsOf(supply);
        if (max == maxUnits) return null;
        return max == RoomFor(supply) ? ShopStockRules.NoRoom : ShopAccountRules.NotEnoughFunds;
    }

    /// <summary>The units of a good, in whole lots, that fit into the warehouse and into an order.</summary>
    int RoomFor(BusinessSupply supply)
    {
        var room = Room - Others(supply).Sum(line => line.Units);
        return (int)Math.Clamp(room, 0, maxUnits) / ShopStockRules.LotSize * ShopStockRules.LotSize;
    }

    IEnumerable<(BusinessSupply Supply, int Units)> Others(BusinessSupply supply) => Lines.Where(line => line.Supply != supply);

    /// <summary>What this many units of a good cost.</summary>
    internal static long CostOf(BusinessSupply supply, int units) => (long)ShopStockRules.UnitPriceOf(supply, units) * units;
}
