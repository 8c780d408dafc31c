/*
 * Compares the number of lines in the puzzle's file with the number of levels, then parses each
 * line as one level. A wrong count doesn't stop the parsing, so both kinds of fault can appear
 * together, the count first.
 */
using LanternStreet.Core.MiniGames.Leisure;
using LanternStreet.Core.MiniGames.Polygon;

namespace LanternStreet.Tests.Content.Checks;

/// <summary>Reports the levels of the polygon puzzle, all in one file, that are missing or that the game cannot read.</summary>
sealed class PolygonLevelCheck : IContentCheck
{
    public IEnumerable<ContentFault> Run(CheckedContent content)
    {
        var path = Path.Combine(content.Folder, PolyPuzzleLevel.FilePath);
        // A missing file gives no lines and is reported as having 0.
        var lines = File.Exists(path) ? File.ReadAllLines(path) : [];
        var count = LeisurePuzzle.Polygons.LastLevel + 1;
        ContentFault[] wrongCount =
            lines.Length == count ? [] : [Fault(0, $"The file has {lines.Length} lines and needs {count}, one for each level.")];
        // AsOrdered keeps the faults in the order of the lines, and OfType drops the nulls of
        // valid ones.
        return [.. wrongCount, .. lines.AsParallel().AsOrdered().Select(FaultOf).OfType<ContentFault>()];
    }

    static ContentFault? FaultOf(string line, int index)
    {
        try
        {
            PolyPuzzleLevel.Parse(line);
            return null;
        }
        catch (FormatException error)
        {
            return Fault(index + 1, error.Message);
        }
    }

    static ContentFault Fault(int line, string message) => new(PolyPuzzleLevel.FilePath, line, message);
}
