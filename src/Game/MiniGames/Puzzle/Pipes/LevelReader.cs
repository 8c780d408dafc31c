/*
 * Turns a text drawing into a level. Parse sorts the lines into settings, rows of cells and rows
 * of turns, then pairs cells and turns by position. Each cell's word gives its shape, solved
 * rotation and colour, and its number of turns is counted back from there to the starting
 * rotation.
 */
namespace LanternStreet.Game.MiniGames.Puzzle.Pipes;

/// <summary>Reads a level that somebody has drawn; content/levels/pipes/README.md says how.</summary>
public static class LevelReader
{
    /// <summary>
    /// The index of an arrow is its side in quarter turns clockwise from the top, so the order must
    /// stay.
    /// </summary>
    const string Arrows = "↑→↓←";
    const string Empty = ".";

    /// <summary>
    /// Each array entry is a separate pipe: '┼' joins all four sides, while '╫' holds two pipes
    /// that cross unconnected.
    /// </summary>
    static readonly Dictionary<char, PipeSide[]> Drawn = new()
    {
        ['│'] = [PipeSide.T | PipeSide.B],
        ['─'] = [PipeSide.L | PipeSide.R],
        ['└'] = [PipeSide.T | PipeSide.R],
        ['┌'] = [PipeSide.R | PipeSide.B],
        ['┐'] = [PipeSide.B | PipeSide.L],
        ['┘'] = [PipeSide.L | PipeSide.T],
        ['├'] = [PipeSide.All & ~PipeSide.L],
        ['┬'] = [PipeSide.All & ~PipeSide.T],
        ['┤'] = [PipeSide.All & ~PipeSide.R],
        ['┴'] = [PipeSide.All & ~PipeSide.B],
        ['┼'] = [PipeSide.All],
        ['╫'] = [PipeSide.T | PipeSide.B, PipeSide.L | PipeSide.R],
        ['╲'] = [PipeSide.T | PipeSide.R, PipeSide.B | PipeSide.L],
        ['╱'] = [PipeSide.L | PipeSide.T, PipeSide.R | PipeSide.B],
    };

    public static Level Read(string path)
    {
        try
        {
            return Parse(File.ReadLines(path));
        }
        catch (FormatException mistake)
        {
            throw new FormatException($"{path}: {mistake.Message}", mistake);
        }
    }

    public static Level Parse(IEnumerable<string> lines)
    {
        var example = -1;
        var praise = ComplimentType.None;
        var cells = new List<string[]>();
        var turns = new List<string[]>();
        foreach (var line in lines)
        {
            var words = line.Split(' ', StringSplitOptions.RemoveEmptyEntries);
            if (words is [] or ["#", ..]) continue;
            if (words is ["example", var number]) example = int.Parse(number);
            else if (words is ["praise", var name]) praise = Enum.Parse<ComplimentType>(name);
            else (words.All(word => word.All(char.IsAsciiDigit)) ? turns : cells).Add(words);
        }
        // The check for no cells comes first because the next one reads the first row.
        if (cells.Count == 0 || cells.Concat(turns).Any(row => row.Length != cells[0].Length) || turns.Count != cells.Count)
            throw new FormatException("the picture and the turns below it must be equally wide and high.");
        return new Level(cells.Count, cells[0].Length,
            [.. cells.SelectMany(row => row).Zip(turns.SelectMany(row => row), (cell, turned) => Read(cell, int.Parse(turned)))])
        {
            MessagePopupIndex = example,
            ComplimentType = praise,
        };
    }

    /// <summary>
    /// With a solved rotation of 1 and 2 missing touches, 1 - 2 &amp; 3 gives 3, and two turns
    /// clockwise from 3 lead back to 1.
    /// </summary>
    static LevelCellData Read(string word, int turns)
    {
        if (word == Empty) return new LevelCellData(CellShape.Blank);
        var (shape, right, color) = Shape(word.TrimEnd('?'));
        // The file counts the touches that are missing.
        return new LevelCellData(shape, right - turns & 3, right, color, Redundant: word.EndsWith('?'));
    }

    static (CellShape Shape, int Rotation, PipeColor Color) Shape(string word)
    {
        if (Arrows.IndexOf(word[^1]) is >= 0 and var outwards) return (CellShape.Start, outwards, Color(word[..^1]));
        // An arrow in front points into the lantern, so the pipe opens on the opposite side: '→'
        // has index 1, and (1 + 2) & 3 = 3 is the left.
        if (Arrows.IndexOf(word[0]) is >= 0 and var inwards) return (CellShape.End, (inwards + 2) & 3, Color(word[1..]));
        if (word.Length != 1 || !Drawn.TryGetValue(word[0], out var pipes)) throw new FormatException($"'{word}' is no cell.");
        // A drawn pipe names its rotation too: '─' is the upright straight shape after 1 quarter
        // turn.
        var (shape, rotation) = CellShape.Of(pipes);
        return (shape, rotation, PipeColor.None);
    }

    static PipeColor Color(string letters) =>
        Enum.TryParse<PipeColor>(letters, ignoreCase: true, out var color) && color != PipeColor.None
            ? color : throw new FormatException($"'{letters}' is no colour.");
}
