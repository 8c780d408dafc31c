using System.Text.Json;
using System.Text.Json.Serialization.Metadata;

namespace LanternStreet.Core.Data;

/// <summary>Reads a text that holds one JSON object a line.</summary>
static class JsonLines
{
    public static T[] Read<T>(ReadOnlySpan<byte> text, JsonTypeInfo<T> form, string name)
    {
        var rows = new List<T>();
        var number = 0;
        foreach (var range in text.Split((byte)'\n'))
        {
            number++;
            var line = text[range];
            if (line.Trim(" \r\t"u8).IsEmpty) continue;
            try
            {
                rows.Add(JsonSerializer.Deserialize(line, form) ?? throw new JsonException("A row cannot be null."));
            }
            catch (JsonException fault)
            {
                throw new InvalidDataException($"{name}.jsonl, line {number}: {fault.Message}", fault);
            }
        }
        return [.. rows];
    }
}
