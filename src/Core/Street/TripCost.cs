namespace LanternStreet.Core.Street;

/// <summary>What the way to a building costs.</summary>
public readonly record struct TripCost(int Minutes, int Energy, int Coins)
{
    public static TripCost operator +(TripCost first, TripCost second) =>
        new(first.Minutes + second.Minutes, first.Energy + second.Energy, first.Coins + second.Coins);
}
