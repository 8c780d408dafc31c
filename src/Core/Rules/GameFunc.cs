using System.Globalization;

namespace LanternStreet.Core.Rules;

/// <summary>Formatting, splitting and drawing of numbers. Nothing here depends on a life.</summary>
public static class GameFunc
{
    // The suffix for each power of 1000 in English and of 10,000 in Chinese.
    static readonly string[] EnglishSuffixes = ["", "K", "M", "B", "T", "aa", "ab"];
    static readonly string[] SimplifiedSuffixes = ["", "万", "亿", "万亿"];
    static readonly string[] TraditionalSuffixes = ["", "萬", "億", "兆"];

    /// <summary>Formats a number, abbreviated from 10,000 on: 9999, then 10.00K or 1.00万.</summary>
    public static string NumDispose(long number, int language = LanguageId.English) =>
        Abbreviate(number, threshold: 10_000, "0.00", language);

    /// <summary>Formats a number, abbreviated without trailing zeros: 999, 1K, 1.5K, or 1.5万.</summary>
    public static string NumDispose2(long number, int language = LanguageId.English) =>
        Abbreviate(number, threshold: 1, "0.###############", language);

    /// <summary>Formats money, abbreviated from 100,000,000 on: 99999999, then 100.0M or 1.00亿.</summary>
    public static string MoneyDispose(long amount, int language = LanguageId.English) =>
        Abbreviate(amount, threshold: 100_000_000, language == LanguageId.English ? "0.0" : "0.00", language);

    /// <summary>
    /// Draws one of several ids so that it returns only after all others. <paramref name="drawnBefore"/> is part of the saved
    /// state, and may hold the ids of several such draws. The latest is last.
    /// </summary>
    public static int DrawInTurn(this Random random, IEnumerable<int> ids, List<int> drawnBefore)
    {
        var newIds = ids.Except(drawnBefore).ToArray();
        var id = newIds.Length > 0 ? newIds[random.Next(newIds.Length)] : drawnBefore.First(ids.ToHashSet().Contains);
        drawnBefore.Remove(id);
        drawnBefore.Add(id);
        return id;
    }

    static string Abbreviate(long number, long threshold, string format, int language = LanguageId.English)
    {
        if (number < threshold) return number.ToString(CultureInfo.InvariantCulture);
        var (step, suffixes) = language switch
        {
            LanguageId.SimplifiedChinese => (10_000, SimplifiedSuffixes),
            LanguageId.TraditionalChinese => (10_000, TraditionalSuffixes),
            _ => (1000, EnglishSuffixes),
        };
        var power = 0;
        var unit = 1L;
        while (number / unit >= step && power < suffixes.Length - 1)
        {
            power++;
            unit *= step;
        }
        return ((double)number / unit).ToString(format, CultureInfo.InvariantCulture) + suffixes[power];
    }
}
