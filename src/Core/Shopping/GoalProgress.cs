namespace LanternStreet.Core.Shopping;

/// <summary>How far the player is with a long-term goal.</summary>
/// <param name="Required">What the goal asks for: coins, a job level, hearts or parts.</param>
/// <param name="Current">What the player has of it.</param>
public readonly record struct GoalProgress(long Required, long Current);
