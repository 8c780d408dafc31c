namespace LanternStreet.Tests.Bench.Levels;

/// <summary>
/// The seconds that the levels of a puzzle should take a person. They rise slowly. Every fifth level is longer, and the next one
/// shorter.
/// </summary>
static class PlayTimeCurve
{
    const double First = 66;
    const double Last = 106;
    const int WaveLength = 5;
    const double LongFactor = 1.08;
    const double ShortFactor = .94;

    /// <param name="index">The position of the level, from 0.</param>
    /// <param name="levelCount">The number of levels of the puzzle.</param>
    public static double At(int index, int levelCount)
    {
        var trend = First + (Last - First) * index / (levelCount - 1);
        return (index % WaveLength) switch
        {
            WaveLength - 1 => trend * LongFactor,
            0 when index > 0 => trend * ShortFactor,
            _ => trend,
        };
    }

    /// <summary>How far a level is from what it should take, as a share of it.</summary>
    public static double Miss(double seconds, double wanted) => Math.Abs(seconds / wanted - 1);
}
