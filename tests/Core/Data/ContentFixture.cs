namespace LanternStreet.Tests.Core.Data;

/// <summary>Content that a test writes for itself, and where the real content lies.</summary>
static class ContentFixture
{
    /// <summary>The folder content/ of the repository.</summary>
    public static string Folder { get; } = FindFolder();

    /// <summary>Tables with these rows, one a line, under the names of their files.</summary>
    public static GameData Tables(params (string Table, string Rows)[] files) =>
        With(files, folder => GameData.Load(Path.Combine(folder, "DataAssets")));

    /// <summary>What somebody finds in a folder that holds these tables.</summary>
    public static T With<T>((string Table, string Rows)[] files, Func<string, T> look)
    {
        var folder = Directory.CreateTempSubdirectory("street");
        var tables = folder.CreateSubdirectory("DataAssets").FullName;
        foreach (var (table, rows) in files) File.WriteAllText(Path.Combine(tables, table + ".jsonl"), rows);
        var found = look(folder.FullName);
        folder.Delete(recursive: true);
        return found;
    }

    static string FindFolder()
    {
        var folder = AppContext.BaseDirectory;
        while (!Directory.Exists(Path.Combine(folder, "content", "DataAssets"))) folder = Path.GetDirectoryName(folder)!;
        return Path.Combine(folder, "content");
    }
}
