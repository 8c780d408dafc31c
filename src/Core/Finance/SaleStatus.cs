namespace LanternStreet.Core.Finance;

/// <summary>Whether an investment can be sold, and if not, what it waits for.</summary>
public enum SaleStatus
{
    Ready,

    /// <summary>It can be sold after <see cref="MyInvest.sellDays"/> more days.</summary>
    Maturing,

    /// <summary>It can be sold when the newspaper prints a selling tip for it.</summary>
    WaitsForTip,

    /// <summary>Today's attempt to sell it has ended without a sale.</summary>
    TriedToday,

    /// <summary>Its only sale has failed. The player keeps it.</summary>
    NoBuyer,
}
