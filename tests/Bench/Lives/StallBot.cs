namespace LanternStreet.Tests.Bench.Lives;

/// <summary>Stops the lights of the night stall.</summary>
/// <param name="WatchesClips">Whether the player saves the goods from rain with a sponsor's clip.</param>
sealed record StallBot(string Name, LampAim Aim, bool WatchesClips)
{
    /// <summary>A cell that sells everything with its blue partner, and lies between two cells that sell a good out.</summary>
    const int PairCell = 9;

    /// <summary>A cell that sells a good out, and is far from the rain.</summary>
    const int SellOutCell = 10;

    public static readonly StallBot Blind = new("blind", LampAim.Blind, WatchesClips: false);
    public static readonly StallBot Typical = new("aims to 90 ms", LampAim.Typical, WatchesClips: false);
    public static readonly StallBot Practised = new("aims to 60 ms, clips", LampAim.Practised, WatchesClips: true);
    public static readonly StallBot Perfect = new("perfect timing", LampAim.Perfect, WatchesClips: false);
    public static readonly IReadOnlyList<StallBot> All = [Blind, Typical, Practised, Perfect];

    /// <summary>Plays one round. Returns false if it cannot start.</summary>
    public bool PlayRound(StallSession session, Random random)
    {
        if (!session.StartSpin()) return false;
        var isPerfect = Aim == LampAim.Perfect;
        var blue = isPerfect ? StallRing.SellAllPairs[PairCell] : random.Next(StallRing.BlueCellCount);
        var speed = StallRing.SpeedAt(session.priceTimes);
        var aimedCell = isPerfect ? PairCell : SellOutCell;
        session.stopLogic(Aim.Stop(aimedCell, StallRing.YellowCellCount, speed, random), blue);
        if (WatchesClips) session.SaveGoods();
        else session.delAllLogic();
        return true;
    }
}
