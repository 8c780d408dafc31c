namespace LanternStreet.Core.Data;

/// <summary>
/// Loads tables of JSON Lines in parallel. A table is the file <c>Name.jsonl</c>, or all such files in the folder
/// <c>Name</c> in the order of their names. Upper and lower case are the same.
/// </summary>
public sealed class TableLoader(string folder)
{
    public const string Extension = ".jsonl";

    readonly ILookup<string, string> filesByTable = ListFiles(folder)
        .Where(file => file.EndsWith(Extension, StringComparison.OrdinalIgnoreCase))
        .ToLookup(TableNameOf, StringComparer.OrdinalIgnoreCase);
    readonly List<ITable> tables = [];
    readonly List<Task> loading = [];

    /// <summary>Starts to load a table. It has its rows once <see cref="Finish"/> has returned.</summary>
    /// <param name="name">The name of its file or folder, if that is not the name of the row type.</param>
    public Table<T> Table<T>(string? name = null, string idColumn = "id") where T : class, new()
    {
        name ??= typeof(T).Name;
        var table = new Table<T>(name, idColumn);
        tables.Add(table);
        loading.Add(Task.Run(() =>
        {
            foreach (var file in filesByTable[name]) table.AddFile(file, File.ReadAllBytes(Path.Combine(folder, file)));
        }));
        return table;
    }

    /// <summary>Waits until all tables are loaded and returns them.</summary>
    public IReadOnlyList<ITable> Finish()
    {
        foreach (var task in loading) task.GetAwaiter().GetResult();
        return tables;
    }

    /// <summary>All files in a folder and below it: sorted, relative to it, with "/" as separator.</summary>
    public static IEnumerable<string> ListFiles(string folder) => Directory
        .EnumerateFiles(folder, "*", SearchOption.AllDirectories)
        .Select(path => Path.GetRelativePath(folder, path).Replace('\\', '/'))
        .Order(StringComparer.Ordinal);

    static string TableNameOf(string file) =>
        Path.GetDirectoryName(file) is { Length: > 0 } tableFolder ? tableFolder : Path.GetFileNameWithoutExtension(file);
}
