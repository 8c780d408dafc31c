namespace LanternStreet.Core.Shopping;

/// <summary>When the sponsors send new clips for a reward.</summary>
public enum ClipSupply
{
    /// <summary>One is always there.</summary>
    Always,

    /// <summary>A few come on Monday, for all rewards together.</summary>
    EachWeek,

    /// <summary>One comes with each new year.</summary>
    EachYear,
}
