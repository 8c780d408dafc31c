namespace LanternStreet.Tests.Shared;

/// <summary>Creates small content folders for tests, and finds the real one.</summary>
static class ContentFixture
{
    /// <summary>The folder content/ of the repository.</summary>
    public static string Folder { get; } = FindFolder();

    /// <summary>Loads tables with these rows, one a line.</summary>
    public static GameData Tables(params (string Table, string Rows)[] files) =>
        With(files, folder => GameData.Load(Path.Combine(folder, "DataAssets")));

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
