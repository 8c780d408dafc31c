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

    /// <summary>A set of tiles is stored as the bits of a <see cref="UInt128"/>.</summary>
    public const int MaxTiles = 128;

    /// <summary>The level files in the content folder.</summary>
    public const string Folder = "levels/tiles";

    /// <summary>The number of levels, from 1.</summary>
    public const int LevelCount = 3;

    readonly UInt128[] coveringTiles;

    public IReadOnlyList<Vector2> Positions { get; }

    public int Count => Positions.Count;

    /// <summary>The set of all tiles.</summary>
    public UInt128 AllTiles => UInt128.MaxValue >> (MaxTiles - Count);

    TileLayout(Vector2[] positions)
    {
        Positions = positions;
        coveringTiles = new UInt128[positions.Length];
        for (var lower = 0; lower < positions.Length; lower++)
        {
            for (var upper = lower + 1; upper < positions.Length; upper++)
            {
                var distance = Vector2.Abs(positions[upper] - positions[lower]);
                if (distance is { X: < TileSize, Y: < TileSize }) coveringTiles[lower] |= SetOf(upper);
            }
        }
    }

    /// <summary>Loads all levels of a folder.</summary>
    public static IReadOnlyList<TileLayout> LoadAll(string folder) =>
        [.. Enumerable.Range(1, LevelCount).Select(level => Load(folder, level))];

    /// <exception cref="FormatException">The file is damaged. The message names it and the line.</exception>
    public static TileLayout Load(string folder, int level) => LevelFile.Load(folder, FileNameOf(level), Parse);

    public static string FileNameOf(int level) => $"{level}.txt";

    /// <summary>Whether this many tiles can be split into triples, and are not too many.</summary>
    public static bool CanBeLevel(int tileCount) => tileCount is > 0 and <= MaxTiles && tileCount % SlotManager.TripleSize == 0;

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
            throw new FormatException($"line 1: A layout needs a multiple of 3 tiles, at most {MaxTiles}, and has {positions.Length}");
        return new TileLayout(positions);
    }

    /// <summary>The set that holds only the tile with this index.</summary>
    public static UInt128 SetOf(int index) => UInt128.One << index;

    /// <summary>The set of higher tiles that overlap a tile. Tiles that only touch at an edge do not overlap.</summary>
    public UInt128 TilesCovering(int index) => coveringTiles[index];

    /// <summary>Whether a tile is among the remaining tiles and none of them covers it.</summary>
    public bool IsFree(int index, UInt128 remaining) =>
        (remaining & SetOf(index)) != 0 && (remaining & coveringTiles[index]) == 0;

    static Vector2 ParsePosition(string pair) =>
        pair.Split(',') is [var x, var y]
        && float.TryParse(x, CultureInfo.InvariantCulture, out var left)
        && float.TryParse(y, CultureInfo.InvariantCulture, out var top)
            ? new Vector2(left, top)
            : throw new FormatException($"line 1: '{pair}' is not a position, such as -50,100");
}
