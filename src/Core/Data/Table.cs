using System.Collections;
using System.Text.Json;

namespace LanternStreet.Core.Data;

/// <summary>
/// The rows of one table as they were written, found by their id. Rows never change: a rule that must change one
/// takes a copy (<c>row with { }</c>) into the player's state.
/// </summary>
public sealed class Table<T>(string name, Func<T, int> id) : ITable, IReadOnlyList<T> where T : class, new()
{
    readonly List<T> rows = [];
    readonly List<int> lines = [];
    readonly List<ContentFault> faults = [];
    readonly Dictionary<int, T> byId = [];

    public int Count => rows.Count;
    public T this[int position] => rows[position];

    /// <summary>The row with this id, the first one if there are several, or nothing.</summary>
    public T? Find(int id) => byId.GetValueOrDefault(id);

    public List<T>.Enumerator GetEnumerator() => rows.GetEnumerator();
    IEnumerator<T> IEnumerable<T>.GetEnumerator() => GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    string ITable.File => name + ".jsonl";
    Type ITable.Row => typeof(T);
    IReadOnlyList<ContentFault> ITable.Faults => faults;
    IEnumerable<(int Line, int Id, object Row)> ITable.Rows =>
        rows.Select((row, position) => (lines[position], id(row), (object)row));

    internal void Fill(ReadOnlySpan<byte> text)
    {
        var line = 0;
        foreach (var range in text.Split((byte)'\n'))
        {
            line++;
            if (text[range].Trim("\r "u8).IsEmpty) continue;
            try
            {
                Add(RowReader<T>.Read(text[range], Report), line);
            }
            catch (Exception fault) when (fault is JsonException or InvalidOperationException or FormatException)
            {
                Report(fault.Message);
            }
        }

        void Report(string message) => faults.Add(new ContentFault(name + ".jsonl", line, message));
    }

    void Add(T row, int line)
    {
        rows.Add(row);
        lines.Add(line);
        byId.TryAdd(id(row), row);
    }
}

/// <summary>A table of whatever rows, as a checker sees it.</summary>
public interface ITable
{
    string File { get; }

    /// <summary>The class of its rows; their fields are its columns.</summary>
    Type Row { get; }

    /// <summary>What could not be read.</summary>
    IReadOnlyList<ContentFault> Faults { get; }

    IEnumerable<(int Line, int Id, object Row)> Rows { get; }
}
