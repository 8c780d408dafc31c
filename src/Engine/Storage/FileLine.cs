namespace LanternStreet.Engine.Storage;

/// <summary>One line of a <see cref="LineFile"/>. Line numbers start at 1.</summary>
public sealed class FileLine(string fileName, int number, string text)
{
    /// <summary>The line, split at white space.</summary>
    public string[] Words { get; } = text.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries);

    public bool IsIndented => text is [' ' or '\t', ..];

    /// <summary>Creates an error that names this file and line.</summary>
    public FormatException Error(string message) => new($"{fileName}, line {number}: {message}.");

    /// <summary>
    /// Runs a parser over the words of the line. A word that it leaves unread is an error, and a
    /// <see cref="FormatException"/> that it throws is thrown again with the file and the line.
    /// </summary>
    public void Parse(Action<WordReader> parse)
    {
        var words = new WordReader(Words);
        try
        {
            parse(words);
        }
        catch (FormatException error)
        {
            throw Error(error.Message);
        }
        if (words.HasMore) throw Error($"unexpected word '{words.Next("a word")}'");
    }

    /// <summary>Like <see cref="Parse(Action{WordReader})"/>, and returns the parser's result.</summary>
    public T Parse<T>(Func<WordReader, T> parse)
    {
        T result = default!;
        Parse(words => { result = parse(words); });
        return result;
    }
}
