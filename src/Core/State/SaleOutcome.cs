namespace LanternStreet.Core.State;

/// <summary>What a spin of the sale roulette brings. The value of an offer is its multiple of the investment's cost.</summary>
public enum SaleOutcome
{
    NoBuyer,
    OfferAtCost,
    DoubleOffer,
    TripleOffer,
    SmallLoss,
    LargeLoss,

    /// <summary>The investment is lost.</summary>
    Ruin,
}
