namespace LanternStreet.Core.Ecommerce;

/// <summary>What the boss can do for the online shop with <see cref="BossBoostRules"/>.</summary>
public enum ShopBoost
{
    /// <summary>Half as many orders again.</summary>
    Orders,

    /// <summary>Fewer complaints at a time.</summary>
    Complaints,

    /// <summary>A fifth more parcels.</summary>
    Parcels,

    /// <summary>The app is finished sooner.</summary>
    App,
}
