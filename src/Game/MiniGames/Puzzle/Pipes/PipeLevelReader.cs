/*
 * Turns the text of a level into a Level whose cells know both their solved and their starting
 * rotation. Each line is sorted by its first word into a keyword, a row of cells or a row of
 * turns. Once all lines are read, the rows of turns are paired with the rows of cells in order, so
 * the two kinds may be interleaved. Cells are written as solved, and the turns then rotate them
 * back to where the player starts.
 */
using LanternStreet.Engine.Storage;

namespace LanternStreet.Game.MiniGames.Puzzle.Pipes;

/// <summary>
/// Parses a pipe level; content/levels/pipes/README.md describes the format. The first error throws a
/// <see cref="FormatException"/> with file and line.
/// </summary>
public static class PipeLevelReader
{
    /// <summary>
    /// The index of an arrow is a rotation in quarter turns clockwise from up: 0 up, 1 right, 2
    /// down, 3 left.
    /// </summary>
    const string Arrows = "↑→↓←";
    const string EmptyCell = ".";

    /// <summary>
    /// Each array element is a separate pipe. '┼' is one pipe that joins all four sides, while '╫',
    /// '╲' and '╱' hold two pipes whose colours do not mix.
    /// </summary>
    static readonly Dictionary<char, PipeSide[]> PipesBySymbol = new()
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

    public static Level Read(string path) => Parse(LineFile.Load(path));

    /// <summary>Parses a level that is not in a file. Errors call it "level".</summary>
    public static Level Parse(IEnumerable<string> lines) => Parse(new LineFile("level", lines));

    /// <summary>Parses a colour such as "a" or "bc".</summary>
    internal static PipeColor ParseColor(string letters)
    {
        // Enum.TryParse also accepts numbers such as "3" and lists with commas, so the next line
        // admits letters only. The name "None" parses too, but is not a colour here.
        var isColor = Enum.TryParse(letters, ignoreCase: true, out PipeColor color) && color != PipeColor.None;
        if (isColor && letters.All(char.IsAsciiLetter)) return color;
        throw new FormatException($"unknown colour '{letters}'");
    }

    static Level Parse(LineFile file)
    {
        int? example = null;
        ComplimentType? compliment = null;
        var cellRows = new List<LevelCellData[]>();
        var turnLines = new List<FileLine>();
        foreach (var line in file.Lines)
        {
            switch (line.Words[0])
            {
                // The guard fails once a value is set, so a second "example" or "praise" falls
                // through to the case that reports it.
                case "example" when example == null: example = line.Parse(ReadExample); break;
                case "praise" when compliment == null: compliment = line.Parse(ReadCompliment); break;
                case "example" or "praise": throw line.Error($"'{line.Words[0]}' is given twice");
                case var word when char.IsAsciiDigit(word[0]): turnLines.Add(line); break;
                // An unknown keyword also ends up here and is reported as an unknown cell. The
                // first row has no expected length; it sets the length for the others.
                default: cellRows.Add(line.Parse(words => ReadCellRow(words, cellRows.FirstOrDefault()?.Length))); break;
            }
        }
        if (cellRows.Count == 0) throw file.ErrorAtEnd("the rows of cells are missing");
        // Zip stops at the shorter list, so without this check surplus rows would be dropped
        // silently.
        if (turnLines.Count != cellRows.Count)
            throw file.ErrorAtEnd($"expected {cellRows.Count} rows of turns, found {turnLines.Count}");

        var cells = cellRows.Zip(turnLines).SelectMany(row => row.Second.Parse(words => ApplyTurns(row.First, words)));
        return new Level(cellRows.Count, cellRows[0].Length, [.. cells])
        {
            MessagePopupIndex = example ?? Level.NoExample,
            ComplimentType = compliment ?? ComplimentType.None,
        };
    }

    static int ReadExample(WordReader words)
    {
        words.Next("the keyword");
        return words.NextInteger("the number of the example");
    }

    static ComplimentType ReadCompliment(WordReader words)
    {
        words.Next("the keyword");
        var name = words.Next("the compliment");
        // Enum.Parse would accept a number as well, so the word must first match a name exactly,
        // including its case.
        if (!Enum.GetNames<ComplimentType>().Contains(name)) throw new FormatException($"unknown compliment '{name}'");
        return Enum.Parse<ComplimentType>(name);
    }

    static LevelCellData[] ReadCellRow(WordReader words, int? expectedLength)
    {
        var row = new List<LevelCellData>();
        while (words.HasMore) row.Add(ParseCell(words.Next("a cell")));
        if (expectedLength is { } length && row.Count != length)
            throw new FormatException($"expected {length} cells, found {row.Count}");
        return [.. row];
    }

    /// <summary>Rotates each cell of a solved row back by the number of turns that the player must make.</summary>
    static LevelCellData[] ApplyTurns(LevelCellData[] row, WordReader words) =>
    [
        .. row.Select((cell, column) =>
        {
            // Blank cells need an entry too, to keep the columns aligned, but it can only be 0.
            var maxTurns = cell.Shape == CellShape.Blank ? 0 : 3;
            var turns = words.NextInteger($"the number of turns in column {column + 1}", 0, maxTurns);
            // A player's turn adds 1 to the rotation, so the start lies that many steps before the
            // solution; & 3 wraps negative results. With a solved rotation of 1 and 3 turns, 1 - 3
            // = -2 becomes 2, and the player goes 2, 3, 0, 1.
            return cell with { CurrentRotationValue = (cell.RightRotationValue - turns) & 3 };
        }),
    ];

    /// <summary>Parses a cell in its solved rotation.</summary>
    static LevelCellData ParseCell(string word)
    {
        if (word == EmptyCell) return new LevelCellData(CellShape.Blank);
        // The pattern needs a character before the '?', so a lone "?" is rejected as an unknown
        // cell.
        var isDecoy = word is [_, .., '?'];
        var (shape, rotation, color) = ParseShape(isDecoy ? word[..^1] : word);
        return new LevelCellData(shape, rotation, rotation, color, Redundant: isDecoy);
    }

    /// <summary>
    /// An arrow after the colour makes a lamp, an arrow before it a lantern. The lamp "a→" opens to
    /// the right, rotation 1. In the lantern "→a" the arrow points inwards, so the open side is the
    /// opposite one: (1 + 2) &amp; 3 = 3, the left.
    /// </summary>
    static (CellShape Shape, int Rotation, PipeColor Color) ParseShape(string word)
    {
        var outwardArrow = Arrows.IndexOf(word[^1]);
        if (outwardArrow >= 0) return (CellShape.Start, outwardArrow, ParseColor(word[..^1]));
        var inwardArrow = Arrows.IndexOf(word[0]);
        if (inwardArrow >= 0) return (CellShape.End, (inwardArrow + 2) & 3, ParseColor(word[1..]));

        if (word.Length != 1 || !PipesBySymbol.TryGetValue(word[0], out var pipes))
            throw new FormatException($"unknown cell or keyword '{word}'");
        var (shape, rotation) = CellShape.Of(pipes);
        return (shape, rotation, PipeColor.None);
    }
}
