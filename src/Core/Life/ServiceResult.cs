namespace LanternStreet.Core.Life;

/// <summary>What a service has done for the player.</summary>
/// <param name="Effect">What really changed, within the limits of the values.</param>
/// <param name="HostCloseness">The change of the closeness to the host, or null.</param>
public sealed record ServiceResult(StatChange Effect, CloseChange? HostCloseness);
