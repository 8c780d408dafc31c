namespace LanternStreet.Core.State;

/// <summary>What the player chose to do about the entrance exam. Saved as its number.</summary>
public enum ExamMode
{
    /// <summary>Also the value before the choice.</summary>
    Skipped = 0,
    Taken = 1,
}
