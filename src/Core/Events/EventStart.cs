namespace LanternStreet.Core.Events;

/// <summary>An event that can begin. Finding one changes nothing; <see cref="EventPlayer.Start"/> begins it.</summary>
/// <param name="Kind">The tables that it comes from.</param>
/// <param name="StepId">The first step.</param>
/// <param name="TriggerId">The row of EventControl or BaseEventControl that makes it due, or 0.</param>
public sealed record EventStart(EventKind Kind, int StepId, int TriggerId = 0);
