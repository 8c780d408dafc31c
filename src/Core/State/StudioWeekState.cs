namespace LanternStreet.Core.State;

/// <summary>What the player's stay in the game company has made of the week.</summary>
public enum StudioWeekState
{
    /// <summary>The player has never been in the office, or not since the life was saved by an older version.</summary>
    Unknown = 0,

    Open = 1,

    /// <summary>A week of seven days is worked, and the next one can begin at once.</summary>
    Offered = 2,

    Over = 3,
}
