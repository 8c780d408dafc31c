namespace LanternStreet.Core.MiniGames.Blocks;

/// <summary>The state of a parcel.</summary>
public enum BlockStatus
{
    /// <summary>It has been collected.</summary>
    EMPTY,

    /// <summary>It is face up and can be touched.</summary>
    UNLOCK,

    /// <summary>It is face down.</summary>
    LOCK,
}
