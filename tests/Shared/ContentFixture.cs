namespace LanternStreet.Tests.Shared;

/// <summary>Creates small content folders for tests, and finds the real one.</summary>
static class ContentFixture
{
    /// <summary>The folder content/ of the repository.</summary>
    public static string Folder { get; } = FindFolder();

    /// <summary>Loads tables with these rows, one a line.</summary>
    public static GameData Tables(params (string Table, string Rows)[] files) =>
        With(files, folder => GameData.Load(Path.Combine(folder, "DataAssets")));

    /// <summary>Loads the game's own tables after a change to the lines of one of them, as a writer would make it.</summary>
    public static GameData RealTablesWith(string table, Func<IReadOnlyList<string>, IEnumerable<string>> change)
    {
        var source = Path.Combine(Folder, "DataAssets");
        var copy = Directory.CreateTempSubdirectory("street").FullName;
        foreach (var path in Directory.EnumerateFiles(source, "*.jsonl", SearchOption.AllDirectories))
            Write(copy, Path.GetRelativePath(source, path), File.ReadAllText(path));
        var changedFile = Path.Combine(copy, table + ".jsonl");
        File.WriteAllLines(changedFile, change(File.ReadAllLines(changedFile)));
        var tables = GameData.Load(copy);
        Directory.Delete(copy, recursive: true);
        return tables;
    }

    /// <summary>Runs a function on a temporary content folder with these tables. A name such as "Job/a" makes a folder.</summary>
    public static T With<T>((string Table, string Rows)[] files, Func<string, T> read)
    {
        var folder = Directory.CreateTempSubdirectory("street");
        var tables = folder.CreateSubdirectory("DataAssets").FullName;
        foreach (var (table, rows) in files) Write(tables, table + ".jsonl", rows);
        var result = read(folder.FullName);
        folder.Delete(recursive: true);
        return result;
    }

    /// <summary>Writes a file and creates the folders above it.</summary>
    public static void Write(string folder, string file, string text)
    {
        var path = Path.Combine(folder, file);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllText(path, text);
    }

    static string FindFolder()
    {
        var folder = AppContext.BaseDirectory;
        while (!Directory.Exists(Path.Combine(folder, "content", "DataAssets"))) folder = Path.GetDirectoryName(folder)!;
        return Path.Combine(folder, "content");
    }
}
