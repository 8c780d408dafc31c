using System.Reflection;
using System.Text.Json;

namespace LanternStreet.Core.Data;

/// <summary>
/// Parses rows from lines of JSON. It sets the fields by reflection, because a serializer would first generate code for
/// each table and delay the start of the game by a quarter of a second.
/// </summary>
/// <param name="report">Called for each error after which the row can still be used.</param>
sealed class RowReader<T>(string idColumn, Action<string> report) where T : class, new()
{
    static readonly Dictionary<string, FieldInfo> Columns = typeof(T).GetFields().ToDictionary(column => column.Name);

    readonly FieldInfo idField = Columns[idColumn];
    readonly HashSet<string> columnsInLine = [];
    string lastColumn = "";

    public int IdOf(T row) => (int)idField.GetValue(row)!;

    /// <summary>Parses one row. Reports an unknown column, a column given twice and a missing id.</summary>
    /// <exception cref="JsonException">The row cannot be used. The message says why.</exception>
    public T Read(ReadOnlySpan<byte> line)
    {
        lastColumn = idColumn;
        try
        {
            return ReadRow(line);
        }
        catch (JsonException error) when (error.BytePositionInLine is { } position)
        {
            throw new JsonException(JsonFile.SyntaxErrorAt(line, position, lastColumn), error);
        }
    }

    T ReadRow(ReadOnlySpan<byte> line)
    {
        var row = new T();
        var json = new Utf8JsonReader(line);
        json.Read();
        if (json.TokenType != JsonTokenType.StartObject) throw new JsonException("A row must begin with \"{\".");

        columnsInLine.Clear();
        while (json.Read() && json.TokenType == JsonTokenType.PropertyName)
        {
            var name = lastColumn = json.GetString()!;
            if (!columnsInLine.Add(name)) report($"The column \"{name}\" is given twice. Remove one.");
            json.Read();
            if (Columns.TryGetValue(name, out var column))
            {
                column.SetValue(row, ReadColumn(ref json, column));
                continue;
            }
            report($"There is no column \"{name}\". Correct its name or remove it.");
            json.Skip();
        }

        // Throws if anything follows the row in the same line.
        json.Read();
        if (!columnsInLine.Contains(idColumn)) report($"The row has no \"{idColumn}\". Every row needs its id.");
        return row;
    }

    static object ReadColumn(ref Utf8JsonReader json, FieldInfo column)
    {
        try
        {
            return ReadValue(ref json, column.FieldType);
        }
        catch (Exception error) when (error is InvalidOperationException or FormatException)
        {
            throw new JsonException($"\"{column.Name}\" cannot hold this value. It needs {NeedOf(column.FieldType)}.", error);
        }
    }

    static string NeedOf(Type type) => type switch
    {
        { IsArray: true } => $"a list in [ ]; each entry is {NeedOf(type.GetElementType()!)}",
        _ when type == typeof(string) => "a text in quotation marks",
        _ when type == typeof(bool) => "true or false",
        _ when type == typeof(double) => "a number without quotation marks",
        _ => "a whole number without quotation marks",
    };

    static object ReadValue(ref Utf8JsonReader json, Type type)
    {
        if (type == typeof(int)) return json.GetInt32();
        if (type == typeof(string)) return json.GetString() ?? throw new FormatException();
        if (type == typeof(int[])) return ReadList<int>(ref json);
        if (type == typeof(string[])) return ReadList<string>(ref json);
        if (type == typeof(double)) return json.GetDouble();
        if (type == typeof(long)) return json.GetInt64();
        if (type == typeof(double[])) return ReadList<double>(ref json);
        if (type == typeof(bool)) return json.GetBoolean();
        throw new JsonException("This column exists only in the player's copy of the row. Remove it.");
    }

    static TEntry[] ReadList<TEntry>(ref Utf8JsonReader json)
    {
        if (json.TokenType != JsonTokenType.StartArray) throw new FormatException();
        var entries = new List<TEntry>();
        while (json.Read() && json.TokenType != JsonTokenType.EndArray) entries.Add((TEntry)ReadValue(ref json, typeof(TEntry)));
        return [.. entries];
    }
}
