namespace LanternStreet.Core.Rules;

/// <summary>
/// Saved sums that can grow for a whole life, such as a company's fans or the money of a week. At the end of their range they stay
/// there, because an overflow would make them negative.
/// </summary>
static class Total
{
    /// <summary>The highest value of such a sum.</summary>
    public const int Max = 2_000_000_000;

    /// <summary>Adds to a sum, or takes from it down to 0.</summary>
    public static void Add(ref int total, long change, int max = Max) => total = (int)Math.Clamp(total + change, 0, max);
}
