namespace LanternStreet.Core.Ecommerce;

public enum ShopProspectKind
{
    Goods,
    Office,
    Investor,
}

/// <summary>Something that opens for the shop once it is large enough.</summary>
/// <param name="Kind">What opens.</param>
/// <param name="Current">What the shop has reached: its funds for an office, and otherwise the orders of a day.</param>
/// <param name="Required">What it has to reach.</param>
public sealed record ShopProspect(ShopProspectKind Kind, long Current, long Required)
{
    /// <summary>The good that opens, if it is one.</summary>
    public BusinessSupply? Supply { get; init; }

    /// <summary>How far the shop is, from 0 to 1.</summary>
    public double Nearness => Math.Clamp((double)Current / Required, 0, 1);
}
