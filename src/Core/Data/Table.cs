using System.Collections;
using System.Text.Json.Serialization.Metadata;

namespace LanternStreet.Core.Data;

/// <summary>The rows of one table as they were written, found by their id. Rows never change: a rule that must change one
/// takes a copy (<c>row with { }</c>) into the player's state.</summary>
public sealed class Table<T>(string name, Func<T, int> id) : ITable, IReadOnlyList<T> where T : class
{
    readonly JsonTypeInfo<T> form = (JsonTypeInfo<T>)RowForms.Default.GetTypeInfo(typeof(T))!;
    readonly Dictionary<int, T> byId = [];
    T[] rows = [];

    public string Name => name;
    public JsonTypeInfo Form => form;
    public int Count => rows.Length;
    public T this[int position] => rows[position];

    /// <summary>The row with this id, the first one if there are several, or nothing.</summary>
    public T? Find(int id) => byId.GetValueOrDefault(id);

    public int IdOf(object row) => id((T)row);

    public IEnumerator<T> GetEnumerator() => ((IEnumerable<T>)rows).GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    internal void Fill(byte[] text)
    {
        rows = JsonLines.Read(text, form, name);
        byId.EnsureCapacity(rows.Length);
        foreach (var row in rows) byId.TryAdd(id(row), row);
    }
}

/// <summary>A table of any kind of row.</summary>
public interface ITable
{
    /// <summary>The name of its file, without the ending.</summary>
    string Name { get; }

    /// <summary>Its columns.</summary>
    JsonTypeInfo Form { get; }

    int IdOf(object row);
}
