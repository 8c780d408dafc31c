namespace LanternStreet.Engine.Interface;

/// <summary>A named value that a <see cref="LineChart"/> shows as a dashed horizontal line, such as a limit.</summary>
public readonly record struct ChartLevel(float Value, string Name, SKColor Color);
