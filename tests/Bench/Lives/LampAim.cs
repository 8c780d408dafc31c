namespace LanternStreet.Tests.Bench.Lives;

/// <summary>How well a simulated player stops the running lights of a lamp ring.</summary>
/// <param name="TimingError">The standard deviation of a press in seconds, or null for a player who does not aim.</param>
readonly record struct LampAim(double? TimingError)
{
    // A ring makes a step on the first of its ticks at which the step time, divided by the speed, has passed.
    const double TicksPerSecond = 60;
    const double StepSeconds = .05;

    public static readonly LampAim Blind = new(null);
    public static readonly LampAim Typical = new(.09);
    public static readonly LampAim Practised = new(.06);
    public static readonly LampAim Perfect = new(0);

    /// <summary>The cell on which the light stops when the player aims at another.</summary>
    public int Stop(int aimedCell, int cellCount, float speed, Random random)
    {
        if (TimingError is not { } error) return random.Next(cellCount);
        if (error == 0) return aimedCell;
        var secondsPerCell = Math.Ceiling(StepSeconds * TicksPerSecond / speed) / TicksPerSecond;
        var normal = Math.Sqrt(-2 * Math.Log(1 - random.NextDouble())) * Math.Cos(Math.Tau * random.NextDouble());
        var cellsOff = (int)Math.Round(normal * error / secondsPerCell) % cellCount;
        return (aimedCell + cellsOff + cellCount) % cellCount;
    }
}
