namespace LanternStreet.Engine.Sound.Notation;

/// <summary>The words of one line, taken from left to right. What does not fit is named in the complaint.</summary>
sealed class Words(string line)
{
    readonly string[] words = line.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries);
    int next;

    public bool More => next < words.Length;

    public string Next(string wanted) => More ? words[next++] : throw new FormatException($"{wanted} is missing");

    public double Number(string wanted, double least = double.MinValue, double most = double.MaxValue) =>
        ToNumber(Next(wanted), wanted, least, most);

    public int Whole(string wanted, int least = int.MinValue, int most = int.MaxValue) => (int)Number(wanted, least, most);

    /// <summary>The words up to the first of these, as one text.</summary>
    public string Until(params ReadOnlySpan<string> stops)
    {
        int from = next;
        while (More && !stops.Contains(words[next])) next++;
        return string.Join(' ', words[from..next]);
    }

    public static double ToNumber(string word, string wanted, double least = double.MinValue, double most = double.MaxValue)
    {
        if (!double.TryParse(word, out double number)) throw new FormatException($"{wanted} should be a number, not '{word}'");
        if (number >= least && number <= most) return number;
        throw new FormatException($"{wanted} should be from {least} to {most}, not {word}");
    }
}
