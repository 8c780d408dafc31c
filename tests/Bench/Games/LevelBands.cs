namespace LanternStreet.Tests.Bench.Games;

/// <summary>Prints a figure of every level as one row for each group of levels.</summary>
static class LevelBands
{
    const int BandCount = 8;

    /// <param name="title">The game and the figure.</param>
    /// <param name="figures">The figure of each level, from the first.</param>
    public static void Print(string title, IReadOnlyList<double> figures)
    {
        ReportTable.PrintHead(title, ["easiest", "median", "hardest"]);
        var first = 1;
        foreach (var band in figures.Chunk((figures.Count + BandCount - 1) / BandCount))
        {
            double[] sorted = [.. band.Order()];
            double[] cells = [sorted[0], sorted[sorted.Length / 2], sorted[^1]];
            ReportTable.PrintRow($"levels {first} to {first + band.Length - 1}", cells.Select(figure => $"{figure:N0}"));
            first += band.Length;
        }
    }
}
