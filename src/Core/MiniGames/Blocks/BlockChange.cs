namespace LanternStreet.Core.MiniGames.Blocks;

/// <summary>A parcel that a touch has turned face up or collected.</summary>
/// <param name="Block">The parcel.</param>
/// <param name="IsCollected">Whether it was collected.</param>
public readonly record struct BlockChange(WorkGameBlock Block, bool IsCollected);
