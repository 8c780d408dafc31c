using System.Security.Cryptography;

namespace LanternStreet.Game.App;

/// <summary>Looks for missing and damaged files of the game's own content, before a life is started on them.</summary>
static class ContentCheck
{
    /// <summary>Has the hash and the name of every content file, one a line. Only a published folder has this list.</summary>
    const string FileList = "files.txt";

    /// <summary>One message for each fault of the tables, and of what describes people.</summary>
    public static IReadOnlyList<string> FindFaults(GameData data) => [.. data.Tables.SelectMany(FaultsOf), .. FaultsOfFigures()];

    /// <summary>One message for each file that is not as it was published. It reads all files, which takes a moment.</summary>
    public static IReadOnlyList<string> FindChangedFiles(string folder)
    {
        var list = Path.Combine(folder, FileList);
        if (!File.Exists(list)) return [];
        return
        [
            .. File.ReadLines(list).AsParallel().AsOrdered()
                .Select(line => line.Replace('\\', '/').Split(' ', 2))
                .Where(entry => entry.Length != 2 || HashOf(Path.Combine(folder, entry[1])) != entry[0])
                .Select(entry => $"{entry[^1]}: the file is missing or damaged."),
        ];
    }

    /// <summary>The hash of a file, or an empty text if it cannot be read.</summary>
    static string HashOf(string path)
    {
        try
        {
            return Convert.ToHexString(SHA256.HashData(File.ReadAllBytes(path)));
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            return "";
        }
    }

    static IEnumerable<string> FaultsOf(ITable table)
    {
        if (table.Files.Count == 0) return [$"{table.Name}: the table is missing."];
        return table.Faults.Select(fault => fault.ToString());
    }

    /// <summary>The game cannot go on without the files that describe people. It can without a single part or animation.</summary>
    static IEnumerable<string> FaultsOfFigures()
    {
        try
        {
            _ = Wardrobe.Shared.People;
            _ = Wardrobe.Shared.Choices;
            return [];
        }
        catch (ArtException error)
        {
            return [error.Message];
        }
    }
}
