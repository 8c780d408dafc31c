using LanternStreet.Engine.Storage;

namespace LanternStreet.Game.MiniGames.Arcade.Stars;

/// <summary>Parses content/levels/stars.txt: one row per level, with the number of stars of each kind.</summary>
public static class StarCountsReader
{
    const int StarsPerBoard = StarBoard.MaxRow * StarBoard.MaxColumn;

    /// <summary>Returns the counts row by row. Throws a <see cref="FormatException"/> with file and line at an error.</summary>
    public static int[] Read(LineFile file, int rows, int kinds)
    {
        var counts = new List<int>();
        foreach (var line in file.Lines)
        {
            line.Parse(words =>
            {
                for (var kind = 1; kind <= kinds; kind++) counts.Add(words.NextInteger($"the count of kind {kind}"));
            });
            var stars = counts.TakeLast(kinds).Sum();
            if (stars != StarsPerBoard) throw line.Error($"the row has {stars} stars instead of {StarsPerBoard}");
        }
        if (file.Lines.Count != rows) throw file.ErrorAtEnd($"expected {rows} rows, found {file.Lines.Count}");
        return [.. counts];
    }
}
