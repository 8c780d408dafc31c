namespace LanternStreet.Core.Career;

/// <summary>Where the next work is, and what the way there costs. <see cref="WayToWorkRules"/> derives it from the life.</summary>
/// <param name="Step">What the player would do there.</param>
/// <param name="PlaceId">The building.</param>
/// <param name="Cost">The cost of setting out now, with the wait for the shift. Nothing if the player would not get in.</param>
/// <param name="Refusal">Why there is no use in setting out now, or null.</param>
public sealed record WayToWork(WorkStep Step, int PlaceId, TripCost Cost, Refusal? Refusal)
{
    /// <summary>Whether it leads to the player's job.</summary>
    public bool IsToJob => Step is WorkStep.Shift or WorkStep.EarlyShift;

    /// <summary>Whether the player is asked before the way, and is told its cost only then.</summary>
    public bool IsOffered => Step is WorkStep.EarlyShift or WorkStep.FirstJob;
}
