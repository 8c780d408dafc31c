namespace LanternStreet.Core.GameCompany;

/// <summary>The office fridge, which holds energy drinks. They are ordered by phone.</summary>
public sealed class FridgeRules(DataManager life)
{
    const int SmallestOrder = 5;

    GameCompanyBase Company => life.PlayerData.gameCompanyBase;

    public int Capacity => Company.propAmount;

    public int PriceOfDrink => life.GetGoodsDataById(GoodsId.EnergyDrink)?.shopPrice ?? 0;

    /// <summary>The number of drinks in the fridge.</summary>
    public int GetPropAmount() => Company.props.Sum(prop => prop.amount);

    /// <summary>The smallest and the largest order. A nearly full fridge takes fewer than the usual minimum.</summary>
    public (int Min, int Max) OrderLimits
    {
        get
        {
            var free = Math.Max(Capacity - GetPropAmount(), 0);
            return (Math.Min(SmallestOrder, free), free);
        }
    }

    /// <summary>The reason why nothing can be ordered, or null.</summary>
    public Refusal? RefusalOfCall() => OrderLimits.Max == 0 ? Refusal.Of(Txt.FridgeIsFull) : null;

    /// <summary>The reason why this many drinks cannot be ordered, or null.</summary>
    public Refusal? RefusalOfOrder(int amount) =>
        life.StudioAccount.CanPay(CostOf(amount)) ? null : StudioAccountRules.NotEnoughFunds;

    public int CostOf(int amount) => amount * PriceOfDrink;

    /// <summary>Marks the fridge as known, so that it is no longer highlighted.</summary>
    public void Open() => Company.clickIceBox = true;

    internal void Buy(int amount)
    {
        if (Company.props.Find(prop => prop.propId == GoodsId.EnergyDrink) is not { } drinks)
        {
            drinks = new GameCompanyProp { propId = GoodsId.EnergyDrink };
            Company.props.Add(drinks);
        }
        drinks.amount += amount;
        life.StudioAccount.Pay(CostOf(amount), month => ref month.otherCost);
    }

    /// <summary>Takes a drink out. Returns false if there is none.</summary>
    internal bool costPropLogic()
    {
        if (Company.props.Find(prop => prop.amount > 0) is not { } drinks) return false;
        drinks.amount--;
        return true;
    }

    static class Txt
    {
        public const int FridgeIsFull = 766102;
    }
}
