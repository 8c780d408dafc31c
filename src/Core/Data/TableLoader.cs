namespace LanternStreet.Core.Data;

/// <summary>Fills tables from a folder of JSON Lines, all of them at the same time.</summary>
public sealed class TableLoader(string folder)
{
    static readonly EnumerationOptions AnyCase = new() { MatchCasing = MatchCasing.CaseInsensitive };

    readonly Dictionary<string, string> files = Directory.EnumerateFiles(folder, "*.jsonl", AnyCase)
        .ToDictionary(file => Path.GetFileNameWithoutExtension(file), StringComparer.OrdinalIgnoreCase);
    readonly List<ITable> tables = [];
    readonly List<Task> reading = [];

    /// <summary>The tables asked for so far.</summary>
    public IReadOnlyList<ITable> Tables => tables;

    /// <summary>A table that is full once <see cref="Finish"/> has returned.</summary>
    public Table<T> Table<T>(Func<T, int> id, string? name = null) where T : class
    {
        var table = new Table<T>(name ?? typeof(T).Name, id);
        tables.Add(table);
        if (files.TryGetValue(table.Name, out var file)) reading.Add(Task.Run(() => table.Fill(File.ReadAllBytes(file))));
        return table;
    }

    public void Finish()
    {
        foreach (var table in reading) table.GetAwaiter().GetResult();
    }
}
