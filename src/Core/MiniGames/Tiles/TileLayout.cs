using System.Globalization;
using System.Numerics;

namespace LanternStreet.Core.MiniGames.Tiles;

/// <summary>
/// The positions of the tiles of a level. Its file is one line, "x,y|x,y|…": the centres of the tiles from the lowest to the
/// highest, measured from the middle of the field, with y pointing down.
/// </summary>
public sealed class TileLayout
{
    public const float TileSize = 100;

    /// <summary>The level files in the content folder.</summary>
    public const string Folder = "levels/tiles";

    /// <summary>The number of levels, from 1.</summary>
    public const int LevelCount = 3;

    public IReadOnlyList<Vector2> Positions { get; }

    TileLayout(Vector2[] positions) => Positions = positions;

    /// <summary>Loads all levels of a folder.</summary>
    public static IReadOnlyList<TileLayout> LoadAll(string folder) =>
        [.. Enumerable.Range(1, LevelCount).Select(level => Load(folder, level))];

    /// <exception cref="FormatException">The file is damaged. The message names it and the line.</exception>
    public static TileLayout Load(string folder, int level) => LevelFile.Load(folder, FileNameOf(level), Parse);

    public static string FileNameOf(int level) => $"{level}.txt";

    /// <summary>Whether this many tiles can be split into triples.</summary>
    public static bool CanBeLevel(int tileCount) => tileCount > 0 && tileCount % SlotManager.TripleSize == 0;

    /// <summary>Writes the file of a new level. Returns false and changes nothing if there is such a level.</summary>
    public static bool TryWrite(string folder, int level, IEnumerable<Vector2> positions)
    {
        var path = Path.Combine(folder, FileNameOf(level));
        if (File.Exists(path)) return false;
        File.WriteAllText(path, string.Join('|', positions.Select(position => FormattableString.Invariant($"{position.X},{position.Y}"))));
        return true;
    }

    /// <exception cref="FormatException">A pair is not two numbers, or the tiles cannot be split into triples.</exception>
    public static TileLayout Parse(string line)
    {
        var positions = line.Trim().Split('|').Select(ParsePosition).ToArray();
        if (!CanBeLevel(positions.Length))
            throw new FormatException($"line 1: A layout needs a multiple of 3 tiles, and has {positions.Length}");
        return new TileLayout(positions);
    }

    /// <summary>Whether a tile lies above another and overlaps it. Tiles that only touch at an edge do not overlap.</summary>
    public bool Covers(int upper, int lower) =>
        upper > lower && Vector2.Abs(Positions[upper] - Positions[lower]) is { X: < TileSize, Y: < TileSize };

    static Vector2 ParsePosition(string pair) =>
        pair.Split(',') is [var x, var y]
        && float.TryParse(x, CultureInfo.InvariantCulture, out var left)
        && float.TryParse(y, CultureInfo.InvariantCulture, out var top)
            ? new Vector2(left, top)
            : throw new FormatException($"line 1: '{pair}' is not a position, such as -50,100");
}
