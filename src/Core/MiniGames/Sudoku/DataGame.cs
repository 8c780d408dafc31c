using System.Text.Json;
using System.Text.Json.Serialization;

namespace LanternStreet.Core.MiniGames.Sudoku;

/// <summary>A sudoku level, as its file holds it: 81 cells, row by row.</summary>
public sealed record DataGame
{
    public const string Folder = "levels/sudoku/Easy";

    public List<DataBlock> blocks { get; init; } = [];

    public static string FileNameOf(int level) => $"Level_{level}.json";

    /// <summary>Loads a level from the folder <see cref="Folder"/> of the content.</summary>
    public static DataGame Load(string folder, int level)
    {
        var fileName = FileNameOf(level);
        return Parse(fileName, File.ReadAllText(Path.Combine(folder, fileName)));
    }

    /// <exception cref="FormatException">The text is no level. The message names the file and the line.</exception>
    public static DataGame Parse(string fileName, string json)
    {
        DataGame level;
        try
        {
            level = JsonFile.Parse(fileName, json, SudokuJsonContext.Default.DataGame);
        }
        catch (JsonException error)
        {
            throw new FormatException(error.Message, error);
        }

        if (level.blocks.Count != SudokuGrid.CellCount)
            throw new FormatException($"{fileName}, line 1: expected {SudokuGrid.CellCount} cells, found {level.blocks.Count}.");
        foreach (var (cell, block) in level.blocks.Index())
        {
            if (ErrorOf(level, cell, block) is { } error)
                throw new FormatException($"{fileName}, line {LineOf(json, cell)}: cell {cell + 1} {error}.");
        }
        return level;
    }

    static string? ErrorOf(DataGame level, int cell, DataBlock block) => block switch
    {
        { andNum: < 1 or > SudokuGrid.Size } => $"has the solution {block.andNum}",
        { num: < 0 or > SudokuGrid.Size } => $"has the digit {block.num}",
        { hintNum.Length: not SudokuGrid.Size } => $"has {block.hintNum.Length} pencil marks instead of {SudokuGrid.Size}",
        { canEdit: false } when block.num != block.andNum => "is given, but is not its solution",
        _ when SudokuGrid.Peers[cell].Any(peer => level.blocks[peer].andNum == block.andNum) =>
            $"repeats the solution {block.andNum} of its row, column or box",
        _ => null,
    };

    /// <summary>The line on which the object of a cell begins.</summary>
    static int LineOf(string json, int cell)
    {
        var position = json.IndexOf('[');
        for (var found = -1; found < cell; found++) position = json.IndexOf('{', position + 1);
        return json.AsSpan(0, position).Count('\n') + 1;
    }
}

/// <summary>A cell of a level. The setters let a file leave columns out that have their default values.</summary>
public sealed record DataBlock
{
    /// <summary>The digit that the cell shows, or 0.</summary>
    public int num { get; set; }

    /// <summary>Whether the player fills the cell.</summary>
    public bool canEdit { get; set; } = true;

    /// <summary>The digit of the solution.</summary>
    public int andNum { get; set; } = 1;

    /// <summary>Whether each digit from 1 to 9 is pencilled in as a candidate.</summary>
    public bool[] hintNum { get; set; } = new bool[SudokuGrid.Size];
}

[JsonSourceGenerationOptions(
    UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow,
    RespectNullableAnnotations = true,
    AllowDuplicateProperties = false)]
[JsonSerializable(typeof(DataGame))]
sealed partial class SudokuJsonContext : JsonSerializerContext;
