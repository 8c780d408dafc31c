namespace LanternStreet.Core.MiniGames.Blocks;

/// <summary>What is in a parcel of the unpacking game.</summary>
public enum BlockType
{
    YELLOW,
    GREEN,
    BLUE,

    /// <summary>Collects the parcels around it.</summary>
    BOMB,

    /// <summary>Gives health.</summary>
    RECOVER,

    /// <summary>Turns every parcel face up.</summary>
    ALLUNLOCK,

    /// <summary>Gives health and leads to the next level.</summary>
    NEXT,
}
