using System.Globalization;

namespace LanternStreet.Core.Rules;

/// <summary>Small helpers that need no life.</summary>
public static partial class GameFunc
{
    static readonly string[] Thousands = ["", "K", "M", "B", "T", "aa", "ab"];

    /// <summary>A number that may grow large: 9999, then 10.00K.</summary>
    public static string NumDispose(long n) => Shorten(n, from: 10_000, "0.00");

    /// <summary>A number for a narrow place: 999, then 1K, 1.5K.</summary>
    public static string NumDispose2(long n) => Shorten(n, from: 1, "0.###############");

    /// <summary>Money, exact for as long as it is modest: 99999999, then 100.0M.</summary>
    public static string MoneyDispose(long n) => Shorten(n, from: 100_000_000, "0.0");

    /// <summary>A text in pieces of so many characters; the last one holds the rest.</summary>
    public static List<string> GetSeparateSubString(string txtString, int charNumber) =>
        [.. txtString.Chunk(charNumber).Select(piece => new string(piece))];

    /// <summary>Splits a number into parts that differ by one at most, the larger ones first.</summary>
    public static int[] DivideEvenly(int numerator, int denominator)
    {
        var (part, rest) = Math.DivRem(numerator, denominator);
        return [.. Enumerable.Range(0, denominator).Select(place => place < rest ? part + 1 : part)];
    }

    static string Shorten(long n, long from, string format)
    {
        if (n < from) return n.ToString(CultureInfo.InvariantCulture);
        var group = 0;
        var unit = 1L;
        while (n / unit >= 1000)
        {
            group++;
            unit *= 1000;
        }
        return ((double)n / unit).ToString(format, CultureInfo.InvariantCulture) + Thousands[group];
    }
}
