namespace LanternStreet.Core.Street;

/// <summary>What the way to a building costs.</summary>
public readonly record struct TripCost(int Minutes, int Energy, int Coins)
{
    /// <summary>The part of today's pay that the trip costs because it takes time from the shift.</summary>
    public PayLoss LostPay { get; init; }

    public static TripCost operator +(TripCost first, TripCost second) =>
        new(first.Minutes + second.Minutes, first.Energy + second.Energy, first.Coins + second.Coins);
}
