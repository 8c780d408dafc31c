using System.Globalization;

namespace LanternStreet.Core.Rules;

/// <summary>Formatting, splitting and drawing of numbers. Nothing here depends on a life.</summary>
public static class GameFunc
{
    /// <summary>The suffix for each power of 1000.</summary>
    static readonly string[] Suffixes = ["", "K", "M", "B", "T", "aa", "ab"];

    /// <summary>Formats a number, abbreviated from 10,000 on: 9999, 10.00K.</summary>
    public static string NumDispose(long number) => Abbreviate(number, threshold: 10_000, "0.00");

    /// <summary>Formats a number, abbreviated from 1,000 on and without trailing zeros: 999, 1K, 1.5K.</summary>
    public static string NumDispose2(long number) => Abbreviate(number, threshold: 1, "0.###############");

    /// <summary>Formats money, abbreviated from 100,000,000 on: 99999999, 100.0M.</summary>
    public static string MoneyDispose(long amount) => Abbreviate(amount, threshold: 100_000_000, "0.0");

    /// <summary>Splits a number into parts that differ by one at most, the larger ones first.</summary>
    public static int[] DivideEvenly(int total, int parts)
    {
        var (quotient, remainder) = Math.DivRem(total, parts);
        return [.. Enumerable.Range(0, parts).Select(index => index < remainder ? quotient + 1 : quotient)];
    }

    /// <summary>
    /// Draws one of several ids so that it returns only after all others. <paramref name="drawnBefore"/> is part of the saved
    /// state, and may hold the ids of several such draws. The latest is last.
    /// </summary>
    public static int DrawInTurn(this Random random, IEnumerable<int> ids, List<int> drawnBefore)
    {
        var newIds = ids.Except(drawnBefore).ToArray();
        var id = newIds.Length > 0 ? newIds[random.Next(newIds.Length)] : ids.MinBy(drawnBefore.IndexOf);
        drawnBefore.Remove(id);
        drawnBefore.Add(id);
        return id;
    }

    static string Abbreviate(long number, long threshold, string format)
    {
        if (number < threshold) return number.ToString(CultureInfo.InvariantCulture);
        var power = 0;
        var unit = 1L;
        while (number / unit >= 1000)
        {
            power++;
            unit *= 1000;
        }
        return ((double)number / unit).ToString(format, CultureInfo.InvariantCulture) + Suffixes[power];
    }
}
