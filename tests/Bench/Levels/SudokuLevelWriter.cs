using LanternStreet.Core.MiniGames.Leisure;
using LanternStreet.Core.MiniGames.Sudoku;

namespace LanternStreet.Tests.Bench.Levels;

/// <summary>Writes the level files of the sudoku.</summary>
static class SudokuLevelWriter
{
    public static void WriteAll()
    {
        var folder = ContentFolder.PathOf(DataGame.Folder);
        Directory.CreateDirectory(folder);
        Parallel.For(1, LeisurePuzzle.Sudoku.LastLevel + 1, level =>
        {
            File.WriteAllText(Path.Combine(folder, DataGame.FileNameOf(level)), Format(SudokuGenerator.Generate(level)));
        });
    }

    /// <summary>The level as JSON, with a line for every row. A column with its default value is left out.</summary>
    static string Format(DataGame game)
    {
        var rows = game.blocks.Chunk(SudokuGrid.Size).Select(row => string.Join(", ", row.Select(FormatCell)));
        return $$"""{"blocks":[{{'\n'}}{{string.Join(",\n", rows)}}{{'\n'}}]}{{'\n'}}""";
    }

    static string FormatCell(DataBlock block) => block.canEdit
        ? $$"""{"andNum":{{block.andNum}}}"""
        : $$"""{"num":{{block.num}},"canEdit":false,"andNum":{{block.andNum}}}""";
}
