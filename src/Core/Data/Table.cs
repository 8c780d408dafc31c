using System.Collections;
using System.Text.Json;

namespace LanternStreet.Core.Data;

/// <summary>
/// The rows of one table, in file order and by id. Rows never change: a rule that must change one puts a copy
/// (<c>row with { }</c>) into the player's state. <see cref="Save.TableUpdate"/> reads such a copy again when a life is loaded.
/// </summary>
public sealed class Table<T>(string name, string idColumn) : ITable, IReadOnlyList<T> where T : class, new()
{
    readonly List<T> rows = [];
    readonly List<TableRow> locatedRows = [];
    readonly List<string> files = [];
    readonly List<ContentFault> faults = [];
    readonly Dictionary<int, T> byId = [];

    public int Count => rows.Count;
    public T this[int position] => rows[position];

    /// <summary>Returns the first row with this id, or null.</summary>
    public T? Find(int id) => byId.GetValueOrDefault(id);

    public List<T>.Enumerator GetEnumerator() => rows.GetEnumerator();
    IEnumerator<T> IEnumerable<T>.GetEnumerator() => GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    string ITable.Name => name;
    IReadOnlyList<string> ITable.Files => files;
    Type ITable.RowType => typeof(T);
    string ITable.IdColumn => idColumn;
    IReadOnlyList<ContentFault> ITable.Faults => faults;
    IReadOnlyList<TableRow> ITable.Rows => locatedRows;

    /// <summary>Adds the rows of one file. A line that cannot be parsed is skipped and reported.</summary>
    internal void AddFile(string file, ReadOnlySpan<byte> text)
    {
        files.Add(file);
        var line = 0;
        var reader = new RowReader<T>(idColumn, Report);
        foreach (var range in text.Split((byte)'\n'))
        {
            line++;
            if (text[range].Trim("\r "u8).IsEmpty) continue;
            try
            {
                var row = reader.Read(text[range]);
                var id = reader.IdOf(row);
                rows.Add(row);
                locatedRows.Add(new TableRow(file, line, id, row));
                byId.TryAdd(id, row);
            }
            catch (JsonException error)
            {
                Report(error.Message);
            }
        }

        void Report(string message) => faults.Add(new ContentFault(file, line, message));
    }
}
