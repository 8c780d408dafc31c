namespace LanternStreet.Core.MiniGames.Match3;

/// <summary>Two pieces beside each other to swap.</summary>
public readonly record struct Move(Square First, Square Second);
