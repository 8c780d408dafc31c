namespace LanternStreet.Engine.Text;

/// <summary>
/// Finds the words of a Chinese text, which has no spaces. They are listed in <c>words.txt</c>, the most frequent first.
/// To keep another word whole, add it to the list.
/// </summary>
static class ChineseWords
{
    /// <summary>What a character costs that belongs to no word: more than the rarest word does for each of its characters.</summary>
    const float SingleCost = 8;

    /// <summary>Keeps the very first words from being much cheaper than the next ones.</summary>
    const int RankOffset = 30;

    static readonly Lazy<Dictionary<string, float>> Costs = new(ReadCosts);
    static readonly Lazy<int> LongestWord = new(() => Costs.Value.Keys.Max(word => word.Length));

    /// <summary>Marks the breaks that would split a word.</summary>
    public static void MarkInsides(string text, BreakKind[] breaks)
    {
        for (var start = 0; start < text.Length;)
        {
            var end = start;
            while (end < text.Length && IsChinese(text[end])) end++;
            if (end - start > 1) MarkInsides(text.AsSpan(start, end - start), breaks.AsSpan(start, end - start));
            start = end + 1;
        }
    }

    /// <summary>Splits Chinese characters into the words that cost least together.</summary>
    static void MarkInsides(ReadOnlySpan<char> text, Span<BreakKind> breaks)
    {
        var words = Costs.Value.GetAlternateLookup<ReadOnlySpan<char>>();
        // For each place, the cost of the text before it, and where the last word before it starts.
        var costs = new float[text.Length + 1];
        var starts = new int[text.Length + 1];
        Array.Fill(costs, float.PositiveInfinity, 1, text.Length);
        for (var start = 0; start < text.Length; start++)
        {
            Consider(start, 1, SingleCost);
            for (var length = 2; length <= Math.Min(LongestWord.Value, text.Length - start); length++)
                if (words.TryGetValue(text.Slice(start, length), out var cost)) Consider(start, length, cost);
        }
        for (var end = text.Length; end > 0; end = starts[end])
            for (var i = starts[end] + 1; i < end; i++) breaks[i] = BreakKind.InsideWord;

        void Consider(int start, int length, float cost)
        {
            if (costs[start] + cost >= costs[start + length]) return;
            costs[start + length] = costs[start] + cost;
            starts[start + length] = start;
        }
    }

    static bool IsChinese(char character) => character is >= '\u4E00' and <= '\u9FFF';

    static Dictionary<string, float> ReadCosts()
    {
        var result = new Dictionary<string, float>();
        using var list = new StreamReader(typeof(ChineseWords).Assembly.GetManifestResourceStream("words.txt")!);
        while (list.ReadLine() is { } word) result.TryAdd(word, MathF.Log(result.Count + RankOffset));
        return result;
    }
}
