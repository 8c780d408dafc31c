namespace LanternStreet.Core.Street;

/// <summary>What the way to a building costs.</summary>
public readonly record struct TripCost(int Minutes, int Energy, int Coins);
