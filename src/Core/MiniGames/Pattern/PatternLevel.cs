namespace LanternStreet.Core.MiniGames.Pattern;

/// <summary>
/// A level of the colour pattern puzzle. content/levels/pattern/README.md describes its file. Tiles are in reading order.
/// </summary>
/// <param name="PatternTiles">The colours to reach.</param>
/// <param name="Tiles">The colours at the start.</param>
public sealed record PatternLevel(
    int Columns, int Rows,
    IReadOnlyList<DyeColor> PatternTiles, IReadOnlyList<DyeColor> Tiles,
    IReadOnlyList<ColorSwitcher> Switchers)
{
    /// <summary>The level files in the content folder.</summary>
    public const string Folder = "levels/pattern";

    /// <summary>The file of the small cloth that the rules show.</summary>
    public const string ExampleFileName = "example.txt";

    const int MaxSize = 8;

    public static string FileNameOf(int level) => $"Level{level}.txt";

    /// <exception cref="FormatException">The file is damaged. The message names it and the line.</exception>
    public static PatternLevel Load(string folder, int level) => LevelFile.Load(folder, FileNameOf(level), Parse);

    /// <exception cref="FormatException">The file is damaged. The message names it and the line.</exception>
    public static PatternLevel LoadExample(string folder) => LevelFile.Load(folder, ExampleFileName, Parse);

    /// <exception cref="FormatException">The text is not a level. The message names the line.</exception>
    public static PatternLevel Parse(string text)
    {
        var pattern = new List<DyeColor[]>();
        var switchers = new List<ColorSwitcher>();
        foreach (var (index, line) in text.Split('\n').Index())
        {
            var words = line.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries);
            if (words is [] or ["#", ..]) continue;
            try
            {
                if (words is [var tiles]) pattern.Add(ParseRow(tiles, pattern.FirstOrDefault()?.Length));
                else switchers.Add(ParseSwitcher(words));
            }
            catch (FormatException error)
            {
                throw new FormatException($"line {index + 1}: {error.Message}", error);
            }
        }
        return Create(pattern, switchers);
    }

    /// <summary>The text of the level file.</summary>
    public override string ToString()
    {
        var rows = PatternTiles.Chunk(Columns).Select(row => string.Concat(row.Select(color => $"{color}"[0])));
        var switchers = Switchers.Select(switcher =>
            $"{$"{switcher.Side}".ToLowerInvariant()} {LinesOf(switcher)} {$"{switcher.Color}"[0]}");
        return string.Join('\n', [.. rows, "", .. switchers, ""]);
    }

    static string LinesOf(ColorSwitcher switcher) =>
        switcher.First == switcher.Last ? $"{switcher.First + 1}" : $"{switcher.First + 1}-{switcher.Last + 1}";

    static PatternLevel Create(List<DyeColor[]> pattern, List<ColorSwitcher> switchers)
    {
        if (pattern.Count is 0 or > MaxSize || pattern[0].Length > MaxSize)
            throw new FormatException($"line 1: the cloth should have 1 to {MaxSize} rows and columns");
        var (columns, rows) = (pattern[0].Length, pattern.Count);
        if (switchers.Exists(switcher => switcher.Last >= (switcher.IsAlongRows ? rows : columns)))
            throw new FormatException($"line {rows + 1}: a roller lies beside the cloth");
        DyeColor[] target = [.. pattern.SelectMany(row => row)];
        return new PatternLevel(columns, rows, target, new DyeColor[target.Length], switchers);
    }

    static DyeColor[] ParseRow(string tiles, int? expectedLength)
    {
        if (expectedLength is { } length && tiles.Length != length)
            throw new FormatException($"expected {length} tiles, found {tiles.Length}");
        return [.. tiles.Select(ParseColor)];
    }

    static ColorSwitcher ParseSwitcher(string[] words)
    {
        if (words is not [var sideName, var lines, [var color]]
            || !Enum.TryParse<SwitcherSide>(sideName, ignoreCase: true, out var side))
            throw new FormatException("expected a roller such as 'left 1 R' or 'top 2-3 B'");
        var numbers = Array.ConvertAll(lines.Split('-'), word => int.TryParse(word, out var number) ? number - 1 : -1);
        if (numbers.Length > 2 || numbers[0] < 0 || numbers[^1] < numbers[0])
            throw new FormatException($"'{lines}' is not a row or column");
        return new ColorSwitcher(side, numbers[0], numbers[^1], ParseColor(color));
    }

    static DyeColor ParseColor(char letter)
    {
        var colors = Enum.GetValues<DyeColor>();
        var index = Array.FindIndex(colors, color => $"{color}"[0] == letter);
        return index >= 0 ? colors[index] : throw new FormatException($"unknown colour '{letter}'");
    }
}
