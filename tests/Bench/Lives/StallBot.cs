namespace LanternStreet.Tests.Bench.Lives;

/// <summary>Stops the lights of the night stall.</summary>
/// <param name="TimingError">The standard deviation of a press in seconds, or null for a player who does not aim.</param>
/// <param name="WatchesClips">Whether the player saves the goods from rain with a sponsor's clip.</param>
sealed record StallBot(string Name, double? TimingError, bool WatchesClips)
{
    // The ring makes a step on the first of its ticks at which the step time, divided by the speed, has passed.
    const double TicksPerSecond = 60;
    const double StepSeconds = .05;

    /// <summary>A cell that sells everything with its blue partner, and lies between two cells that sell a good out.</summary>
    const int PairCell = 9;

    /// <summary>A cell that sells a good out, and is far from the rain.</summary>
    const int SellOutCell = 10;

    public static readonly StallBot Blind = new("blind", null, WatchesClips: false);
    public static readonly StallBot Practised = new("aims to 60 ms, clips", .06, WatchesClips: true);
    public static readonly StallBot Perfect = new("perfect timing", 0, WatchesClips: false);
    public static readonly IReadOnlyList<StallBot> All = [Blind, Practised, Perfect];

    /// <summary>Plays one round. Returns false if it cannot start.</summary>
    public bool PlayRound(StallSession session, Random random)
    {
        if (!session.StartSpin()) return false;
        var blue = TimingError == 0 ? StallRing.SellAllPairs[PairCell] : random.Next(StallRing.BlueCellCount);
        session.stopLogic(YellowCell(session, random), blue);
        if (WatchesClips) session.SaveGoods();
        else session.delAllLogic();
        return true;
    }

    int YellowCell(StallSession session, Random random)
    {
        if (TimingError is not { } error) return random.Next(StallRing.YellowCellCount);
        if (error == 0) return PairCell;
        var secondsPerCell = Math.Ceiling(StepSeconds * TicksPerSecond / StallRing.SpeedAt(session.priceTimes)) / TicksPerSecond;
        var normal = Math.Sqrt(-2 * Math.Log(1 - random.NextDouble())) * Math.Cos(Math.Tau * random.NextDouble());
        var cellsOff = (int)Math.Round(normal * error / secondsPerCell);
        return (SellOutCell + cellsOff + StallRing.YellowCellCount) % StallRing.YellowCellCount;
    }
}
