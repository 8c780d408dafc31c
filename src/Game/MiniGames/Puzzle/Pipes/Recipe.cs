using System.Globalization;

namespace LanternStreet.Game.MiniGames.Puzzle.Pipes;

/// <summary>What is in a level that the game lays itself.</summary>
/// <param name="From">The first level of this kind.</param>
/// <param name="Bridges">How often pipes cross, if the board allows it.</param>
/// <param name="Decoys">Pipes that nobody needs.</param>
/// <param name="Lines">What is to be joined.</param>
public sealed record Recipe(int From, int Column, int Row, int Bridges, int Decoys, IReadOnlyList<RecipeLine> Lines)
{
    /// <summary>Reads them all, in the order of their levels.</summary>
    public static IReadOnlyList<Recipe> ReadAll(string path) =>
        [.. File.ReadLines(path).Where(line => line.Trim() is not ("" or ['#', ..])).Select(Read)];

    static Recipe Read(string line)
    {
        var words = line.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        var numbers = words[..5].Select(word => int.Parse(word, CultureInfo.InvariantCulture)).ToArray();
        return new Recipe(numbers[0], numbers[1], numbers[2], numbers[3], numbers[4], [.. words[5..].Select(RecipeLine.Read)]);
    }
}

/// <summary>Lamps that are joined with each other and with some lanterns, which wait for all their colours mixed.</summary>
public sealed record RecipeLine(IReadOnlyList<PipeColor> Lamps, int Lanterns)
{
    internal static RecipeLine Read(string word) => new(
        [.. word.TakeWhile(char.IsAsciiLetter).Select(letter => Enum.Parse<PipeColor>($"{letter}", ignoreCase: true))],
        int.Parse(word.SkipWhile(char.IsAsciiLetter).ToArray(), CultureInfo.InvariantCulture));
}
