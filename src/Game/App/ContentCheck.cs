using LanternStreet.Engine.Storage;

namespace LanternStreet.Game.App;

/// <summary>Looks for missing and damaged files of the game's own content, before a life is started on them.</summary>
static class ContentCheck
{
    /// <summary>Names every content file, one a line. Only a published folder has this list.</summary>
    const string FileList = "files.txt";

    /// <summary>One message for each fault.</summary>
    public static IReadOnlyList<string> FindFaults(GameData data) =>
        [.. FindMissingFiles(ContentFolder.Folder), .. data.Tables.SelectMany(FaultsOf), .. FaultsOfFigures()];

    static IEnumerable<string> FindMissingFiles(string folder)
    {
        var list = Path.Combine(folder, FileList);
        if (!File.Exists(list)) return [];
        return File.ReadAllLines(list)
            .Select(name => name.Replace('\\', '/'))
            .Where(name => new FileInfo(Path.Combine(folder, name)) is not { Exists: true, Length: > 0 })
            .Select(name => $"{name}: the file is missing or empty.");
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
