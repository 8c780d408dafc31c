using LanternStreet.Core.Data;

namespace LanternStreet.Tests.Core.Data;

/// <summary>Content that a test writes for itself, and where the real content lies.</summary>
static class Content
{
    /// <summary>The folder content/ of the repository.</summary>
    public static string Folder { get; } = FindFolder();

    /// <summary>Tables with these rows, one a line, under the names of their files.</summary>
    public static GameData Tables(params (string Table, string Rows)[] files)
    {
        var folder = Directory.CreateTempSubdirectory("street").FullName;
        foreach (var (table, rows) in files) File.WriteAllText(Path.Combine(folder, table + ".jsonl"), rows);
        var tables = GameData.Load(folder);
        Directory.Delete(folder, recursive: true);
        return tables;
    }

    static string FindFolder()
    {
        var folder = AppContext.BaseDirectory;
        while (!Directory.Exists(Path.Combine(folder, "content", "DataAssets"))) folder = Path.GetDirectoryName(folder)!;
        return Path.Combine(folder, "content");
    }
}
