using LanternStreet.Core.MiniGames.OneLine;

namespace LanternStreet.Tests.Bench.Levels;

/// <summary>A drawing from which levels are made.</summary>
/// <param name="Edges">The pairs of grid points that it joins.</param>
sealed record OneLineFigure(string Name, IReadOnlyList<(int From, int To)> Edges)
{
    const string StrokeSeparator = "/";

    /// <summary>Reads a line such as "kite 50 83 57 23 50 / 23 83": strokes through points, given by column and row.</summary>
    public static OneLineFigure Parse(string line)
    {
        var words = line.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        var edges = new List<(int From, int To)>();
        int? previous = null;
        foreach (var word in words.Skip(1))
        {
            int? point = word == StrokeSeparator ? null : ParsePoint(word);
            if (previous is { } from && point is { } to) edges.Add((from, to));
            previous = point;
        }
        var different = edges.Select(edge => (Math.Min(edge.From, edge.To), Math.Max(edge.From, edge.To))).Distinct();
        if (different.Count() < edges.Count) throw new FormatException($"{words[0]} draws a line twice");
        return new OneLineFigure(words[0], edges);
    }

    static int ParsePoint(string word) => word is [>= '0' and <= '9' and var column, >= '0' and <= '9' and var row]
        ? GridManager.PointAt(column - '0', row - '0')
        : throw new FormatException($"'{word}' is not a point. Write its column and its row as two digits");
}
