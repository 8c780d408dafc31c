namespace LanternStreet.Core.Data;

/// <summary>Fills tables from a folder of JSON Lines, all of them at the same time.</summary>
public sealed class TableLoader(string folder)
{
    readonly Dictionary<string, string> files = Directory.EnumerateFiles(folder)
        .ToDictionary(file => Path.GetFileName(file), StringComparer.OrdinalIgnoreCase);
    readonly List<ITable> tables = [];
    readonly List<Task> reading = [];

    /// <summary>A table of the folder. It has its rows once <see cref="Finish"/> has returned.</summary>
    public Table<T> Table<T>(Func<T, int> id, string? name = null) where T : class, new()
    {
        var table = new Table<T>(name ?? typeof(T).Name, id);
        tables.Add(table);
        if (files.TryGetValue(((ITable)table).File, out var file))
            reading.Add(Task.Run(() => table.Fill(File.ReadAllBytes(file))));
        return table;
    }

    /// <summary>Waits for all tables.</summary>
    public IReadOnlyList<ITable> Finish()
    {
        foreach (var table in reading) table.GetAwaiter().GetResult();
        return tables;
    }
}
