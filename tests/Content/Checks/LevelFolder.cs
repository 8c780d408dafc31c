namespace LanternStreet.Tests.Content.Checks;

/// <summary>The levels of a game that has a file for each of them, numbered from 1.</summary>
/// <param name="Folder">The folder of the files, relative to content/.</param>
/// <param name="Count">The number of levels that the game opens.</param>
/// <param name="FileNameOf">Returns the name of a level's file.</param>
/// <param name="FaultOf">
/// Reads a level of a folder with the game's reader, whose <see cref="FormatException"/> names the file and the line. Returns
/// what else is wrong with the level, or null.
/// </param>
sealed record LevelFolder(string Folder, int Count, Func<int, string> FileNameOf, Func<string, int, string?> FaultOf)
{
    /// <summary>The files in the folder that are no levels.</summary>
    public string[] OtherFiles { get; init; } = [];

    public IEnumerable<ContentFault> FindFaults(string contentFolder)
    {
        var folder = Path.Combine(contentFolder, Folder);
        var files = Directory.Exists(folder) ? TableLoader.ListFiles(folder).ToHashSet() : [];
        var levels = Enumerable.Range(1, Count).ToLookup(level => files.Contains(FileNameOf(level)));
        files.ExceptWith([.. levels[true].Select(FileNameOf), .. OtherFiles, "README.md"]);
        return
        [
            .. levels[false].Select(level => Fault(FileNameOf(level), $"The game opens the levels 1 to {Count}. Add this one.")),
            .. files.Select(file => Fault(file, $"The game opens only the levels 1 to {Count}. Rename or delete this file.")),
            .. levels[true].AsParallel().Select(level => Read(folder, level)).OfType<ContentFault>(),
        ];
    }

    ContentFault? Read(string folder, int level)
    {
        try
        {
            return FaultOf(folder, level) is { } message ? Fault(FileNameOf(level), message) : null;
        }
        catch (FormatException error)
        {
            return ReaderMessage.ToFault(error.Message, Folder);
        }
    }

    ContentFault Fault(string file, string message) => new($"{Folder}/{file}", 0, message);
}
