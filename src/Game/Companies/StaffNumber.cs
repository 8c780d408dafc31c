namespace LanternStreet.Game.Companies;

/// <summary>One of the numbers by which the people in a list are compared.</summary>
/// <param name="Caption">Its name.</param>
/// <param name="Text">The number.</param>
/// <param name="Share">How much of the bar below it is filled, from 0 to 1.</param>
/// <param name="Color">The colour of the bar.</param>
readonly record struct StaffNumber(string Caption, string Text, float Share, SKColor Color)
{
    /// <summary>Whether the player should do something about it.</summary>
    public bool IsWarning { get; init; }
}
