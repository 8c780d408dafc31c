using System.Text;
using System.Text.Json;

namespace LanternStreet.Core.MiniGames.Polygon;

/// <summary>A level of the polygon puzzle. content/levels/polygon/README.md describes its line in the level file.</summary>
public sealed record PolyPuzzleLevel(int GridSizeX, int GridSizeY, IReadOnlyList<PolyPiece> Pieces)
{
    /// <summary>The level file in the content folder. Each line is a level.</summary>
    public const string FilePath = "levels/polygon/0.jsonl";

    /// <summary>A file of the same kind with the small board that the rules show.</summary>
    public const string ExamplePath = "levels/polygon/example.jsonl";

    /// <summary>The most columns and rows that a board, and so a piece, can have.</summary>
    internal const int MaxGridSize = 12;

    /// <summary>The position of the board's size in the array "b".</summary>
    const int SizeIndex = 2;

    /// <summary>Loads a level of the file, counted from 0.</summary>
    /// <exception cref="FormatException">The line is missing or damaged. The message names the file and the line.</exception>
    public static PolyPuzzleLevel Load(string path, int level)
    {
        var line = File.ReadLines(path).ElementAtOrDefault(level);
        try
        {
            return Parse(line ?? throw new FormatException("the line is missing"));
        }
        catch (FormatException error)
        {
            throw new FormatException($"{Path.GetFileName(path)}, line {level + 1}: {error.Message}.", error);
        }
    }

    /// <exception cref="FormatException">The line is not a level, or its pieces do not fill the board.</exception>
    public static PolyPuzzleLevel Parse(string line)
    {
        try
        {
            using var json = JsonDocument.Parse(line);
            var size = ReadPoint(json.RootElement.GetProperty("b")[SizeIndex]);
            if (size is not { X: > 0 and <= MaxGridSize, Y: > 0 and <= MaxGridSize })
                throw new FormatException($"the board should have 1 to {MaxGridSize} columns and rows");
            var pieces = json.RootElement.GetProperty("p").EnumerateArray().Select(ReadPiece);
            var level = new PolyPuzzleLevel(size.X, size.Y, [.. pieces]);
            level.CheckTargets();
            return level;
        }
        catch (Exception error) when (error is JsonException or KeyNotFoundException or InvalidOperationException
            or IndexOutOfRangeException)
        {
            throw new FormatException($"not a level ({error.Message})", error);
        }
    }

    /// <summary>The line of the level file.</summary>
    public override string ToString()
    {
        var line = new StringBuilder($$"""{"b":[0,0,{{Format(new GridPoint(GridSizeX, GridSizeY))}}],"p":[""");
        foreach (var (index, piece) in Pieces.Index())
        {
            // The last corner repeats the first.
            var corners = string.Join(',', piece.Outline.Append(piece.Outline[0]).Select(Format));
            line.Append($$"""{{(index == 0 ? "" : ",")}}{"v":[{{corners}}],"o":{{Format(piece.Target)}}}""");
        }
        return line.Append("]}").ToString();
    }

    static string Format(GridPoint point) => $$"""{"x":{{point.X}},"y":{{point.Y}}}""";

    static PolyPiece ReadPiece(JsonElement piece)
    {
        var outline = new List<GridPoint>();
        foreach (var corner in piece.GetProperty("v").EnumerateArray().Select(ReadPoint))
            if (outline.Count == 0 || corner != outline[^1]) outline.Add(corner);
        if (outline.Count > 1 && outline[^1] == outline[0]) outline.RemoveAt(outline.Count - 1);
        return new PolyPiece(outline, ReadPoint(piece.GetProperty("o")));
    }

    static GridPoint ReadPoint(JsonElement point) => new(point.GetProperty("x").GetInt32(), point.GetProperty("y").GetInt32());

    void CheckTargets()
    {
        var board = new Tangram(this);
        for (var piece = 0; piece < Pieces.Count; piece++)
        {
            if (!board.Place(piece, Pieces[piece].Target))
                throw new FormatException($"piece {piece + 1} does not fit on its target");
        }
        if (Pieces.Sum(piece => piece.Quarters.Count) != GridSizeX * GridSizeY * QuarterCell.PerCell)
            throw new FormatException("the pieces do not fill the board");
    }
}
