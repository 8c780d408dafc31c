namespace LanternStreet.Tests.Bench.Lives;

/// <summary>How well a simulated player stops the running lights of a lamp ring.</summary>
/// <param name="TimingError">The standard deviation of a press in seconds, or null for a player who does not aim.</param>
/// <param name="ReactionSeconds">The time from seeing a light to the press, or null for a player who presses ahead of time.</param>
readonly record struct LampAim(double? TimingError, double? ReactionSeconds = null)
{
    // A ring makes a step on the first of its ticks at which the step time, divided by the speed, has passed.
    const double TicksPerSecond = 60;
    const double FastStepSeconds = .05;

    public static readonly LampAim Blind = new(null);
    public static readonly LampAim Beginner = new(.07, ReactionSeconds: .28);
    public static readonly LampAim Practised = new(.06);
    public static readonly LampAim Perfect = new(0);

    /// <summary>The cell on which the light stops when the player aims at another.</summary>
    /// <param name="stepSeconds">The seconds from one cell to the next at speed 1.</param>
    public int Stop(int aimedCell, int cellCount, float speed, Random random, double stepSeconds = FastStepSeconds)
    {
        if (TimingError is not { } error) return random.Next(cellCount);
        if (error == 0) return aimedCell;
        var secondsPerCell = Math.Ceiling(stepSeconds * TicksPerSecond / speed) / TicksPerSecond;
        var normal = Math.Sqrt(-2 * Math.Log(1 - random.NextDouble())) * Math.Cos(Math.Tau * random.NextDouble());
        var delay = ReactionSeconds is { } reaction ? reaction - secondsPerCell / 2 : 0;
        var cellsOff = (int)Math.Round((normal * error + delay) / secondsPerCell) % cellCount;
        return (aimedCell + cellsOff + cellCount) % cellCount;
    }
}
