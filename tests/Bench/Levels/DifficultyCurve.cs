namespace LanternStreet.Tests.Bench.Levels;

/// <summary>
/// A difficulty that rises by the same factor from level to level. Every fifth level is hard, and the next one easy.
/// </summary>
/// <param name="First">The difficulty of the first level, in the unit of the game.</param>
/// <param name="Last">The difficulty of the last level.</param>
/// <param name="LevelCount">The number of levels.</param>
readonly record struct DifficultyCurve(double First, double Last, int LevelCount)
{
    const int WaveLength = 5;
    const double HardFactor = 1.8;
    const double EasyFactor = .5;

    /// <param name="index">The position of the level, from 0.</param>
    public double At(int index)
    {
        var trend = First * Math.Pow(Last / First, index / (LevelCount - 1.0));
        return (index % WaveLength) switch
        {
            WaveLength - 1 => trend * HardFactor,
            0 when index > 0 => Math.Max(First, trend * EasyFactor),
            _ => trend,
        };
    }
}
