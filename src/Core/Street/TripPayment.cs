namespace LanternStreet.Core.Street;

/// <summary>The result of trying to pay for a ride. Only <see cref="Paid"/> changes the life.</summary>
public enum TripPayment
{
    Paid,
    TooTired,
    NoCoins,
    NoDiamonds,
}
