namespace LanternStreet.Core.Ids;

/// <summary>How often the sponsors send a clip for a reward.</summary>
public enum ClipSupply
{
    /// <summary>One is always there.</summary>
    Always,

    /// <summary>A new one comes each Monday. All rewards of this kind share it.</summary>
    EachWeek,

    /// <summary>A new one comes with each season.</summary>
    EachSeason,
}
