using System.Reflection;
using System.Text.Json;

namespace LanternStreet.Core.Data;

/// <summary>
/// Reads one row from a line of JSON. It fills the fields itself: a serialiser would first compile code for each
/// of the tables, and the game would start a quarter of a second later.
/// </summary>
static class RowReader<T> where T : class, new()
{
    static readonly Dictionary<string, FieldInfo> Columns = typeof(T).GetFields().ToDictionary(column => column.Name);

    /// <summary>The row. A column that the table does not have is left out and reported.</summary>
    public static T Read(ReadOnlySpan<byte> line, Action<string> report)
    {
        var row = new T();
        var json = new Utf8JsonReader(line);
        json.Read();
        if (json.TokenType != JsonTokenType.StartObject) throw new JsonException("A row begins with \"{\".");
        while (json.Read() && json.TokenType == JsonTokenType.PropertyName)
        {
            var name = json.GetString()!;
            json.Read();
            if (Columns.TryGetValue(name, out var column))
            {
                column.SetValue(row, Value(ref json, column.FieldType));
                continue;
            }
            report($"There is no column \"{name}\". Correct its name or take it out.");
            json.Skip();
        }
        json.Read();
        return row;
    }

    static object Value(ref Utf8JsonReader json, Type type)
    {
        if (type == typeof(int)) return json.GetInt32();
        if (type == typeof(string)) return json.GetString() ?? throw new JsonException("A text is \"\", not null.");
        if (type == typeof(int[])) return List<int>(ref json);
        if (type == typeof(string[])) return List<string>(ref json);
        if (type == typeof(double)) return json.GetDouble();
        if (type == typeof(long)) return json.GetInt64();
        if (type == typeof(double[])) return List<double>(ref json);
        if (type == typeof(bool)) return json.GetBoolean();
        throw new JsonException("This column belongs to the player's copy of the row. Take it out.");
    }

    static TEntry[] List<TEntry>(ref Utf8JsonReader json)
    {
        if (json.TokenType != JsonTokenType.StartArray) throw new JsonException("A list stands in [ ].");
        var entries = new List<TEntry>();
        while (json.Read() && json.TokenType != JsonTokenType.EndArray) entries.Add((TEntry)Value(ref json, typeof(TEntry)));
        return [.. entries];
    }
}
