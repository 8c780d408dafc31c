using System.Text;
using System.Text.Json;

namespace LanternStreet.Engine.Figures;

/// <summary>
/// A value in a JSON file under content/art. An unknown, missing or duplicate key, or a value of the wrong type, throws an
/// <see cref="ArtException"/> with file and line. It uses no serializer, because those are slow on first use.
/// </summary>
sealed class ArtJson
{
    readonly string file;
    readonly int line;
    readonly JsonTokenType type;
    readonly string text = "";
    readonly float number;

    /// <summary>The items of a list or the members of an object, in the order of the file.</summary>
    readonly List<ArtJson> children = [];

    readonly List<string> requestedKeys = [];

    // Reads the value that starts at the reader's current token.
    ArtJson(string file, LineCounter lines, ref Utf8JsonReader reader)
    {
        this.file = file;
        line = lines.LineAt((int)reader.TokenStartIndex);
        type = reader.TokenType;
        if (type == JsonTokenType.String) text = reader.GetString()!;
        if (type == JsonTokenType.Number) number = reader.GetSingle();
        if (type == JsonTokenType.StartArray) ReadItems(lines, ref reader);
        if (type == JsonTokenType.StartObject) ReadMembers(lines, ref reader);
    }

    /// <summary>The key of this value in its object, or "".</summary>
    public string Key { get; private init; } = "";

    public bool IsList => type == JsonTokenType.StartArray;

    public IReadOnlyList<ArtJson> Items => IsList ? children : throw Expected("a list");

    IEnumerable<string> Keys => Members.Select(member => member.Key);

    List<ArtJson> Members => type == JsonTokenType.StartObject ? children : throw Expected("an object");

    /// <summary>The member with a required key.</summary>
    public ArtJson this[string name] =>
        Optional(name) ?? throw Error($"missing key \"{name}\". Found: {string.Join(", ", Keys)}.");

    public static ArtJson Parse(string file, string json)
    {
        var bytes = Encoding.UTF8.GetBytes(json);
        var options = new JsonReaderOptions { CommentHandling = JsonCommentHandling.Skip, AllowTrailingCommas = true };
        var reader = new Utf8JsonReader(bytes, options);
        try
        {
            reader.Read();
            var root = new ArtJson(file, new LineCounter(bytes), ref reader);
            reader.Read(); // Throws if anything follows the root value.
            return root;
        }
        catch (JsonException error)
        {
            var place = $"near column {error.BytePositionInLine + 1}";
            throw new ArtException(
                file,
                (int)(error.LineNumber ?? 0) + 1,
                $"invalid JSON. Is a comma or quotation mark missing {place}, or is there one too many?");
        }
    }

    /// <summary>The member with an optional key, or null.</summary>
    public ArtJson? Optional(string name)
    {
        requestedKeys.Add(name);
        return Find(name);
    }

    /// <summary>Reads an object with fixed keys. Every key that <paramref name="read"/> does not request is an error.</summary>
    public T Record<T>(Func<ArtJson, T> read)
    {
        var record = read(this);
        RejectKeysOtherThan(requestedKeys);
        return record;
    }

    /// <summary>Reads an object as a dictionary, in the order of the file. Without known keys, any key is allowed.</summary>
    public Dictionary<string, T> Map<T>(Func<ArtJson, T> readValue, IReadOnlyCollection<string>? knownKeys = null)
    {
        if (knownKeys != null) RejectKeysOtherThan(knownKeys);

        var map = new Dictionary<string, T>();
        foreach (var member in Members) map[member.Key] = readValue(member);
        return map;
    }

    public T[] List<T>(Func<ArtJson, T> readItem)
    {
        var items = new T[Items.Count];
        for (var i = 0; i < items.Length; i++) items[i] = readItem(children[i]);
        return items;
    }

    public string Text() => type == JsonTokenType.String ? text : throw Expected("a string");

    public float Number() => type == JsonTokenType.Number ? number : throw Expected("a number");

    public float[] Numbers() => List(item => item.Number());

    public bool Boolean() =>
        type is JsonTokenType.True or JsonTokenType.False ? type == JsonTokenType.True : throw Expected("true or false");

    public ArtException Error(string message) => new(file, line, message);

    ArtException Expected(string kind) => Error(Key == "" ? $"expected {kind}." : $"\"{Key}\" should be {kind}.");

    ArtJson? Find(string name) => Members.Find(member => member.Key == name);

    void RejectKeysOtherThan(IReadOnlyCollection<string> knownKeys)
    {
        foreach (var member in Members)
            if (!knownKeys.Contains(member.Key)) throw member.Error(ArtException.Unknown("key", member.Key, knownKeys));
    }

    void ReadItems(LineCounter lines, ref Utf8JsonReader reader)
    {
        while (reader.Read() && reader.TokenType != JsonTokenType.EndArray) children.Add(new ArtJson(file, lines, ref reader));
    }

    void ReadMembers(LineCounter lines, ref Utf8JsonReader reader)
    {
        while (reader.Read() && reader.TokenType != JsonTokenType.EndObject)
        {
            var name = reader.GetString()!;
            reader.Read();
            var member = new ArtJson(file, lines, ref reader) { Key = name };
            if (Find(name) != null) throw member.Error($"duplicate key \"{name}\".");
            children.Add(member);
        }
    }

    /// <summary>Converts byte offsets to line numbers. Offsets must be passed in ascending order.</summary>
    sealed class LineCounter(byte[] bytes)
    {
        int offset;
        int line = 1;

        public int LineAt(int nextOffset)
        {
            for (; offset < nextOffset; offset++)
                if (bytes[offset] == '\n') line++;
            return line;
        }
    }
}
