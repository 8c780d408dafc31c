using System.Text;
using System.Text.Json;
using System.Text.Json.Serialization.Metadata;

namespace LanternStreet.Core.Data;

/// <summary>Parses the JSON files of the content that are read into records, such as levels, films and clips.</summary>
public static class JsonFile
{
    /// <exception cref="JsonException">The text is damaged. The message names the file and the line.</exception>
    public static T Parse<T>(string fileName, string json, JsonTypeInfo<T> type) where T : class
    {
        try
        {
            return JsonSerializer.Deserialize(json, type) ?? throw new JsonException("the file is empty.");
        }
        catch (JsonException error)
        {
            var lineIndex = (int)(error.LineNumber ?? 0);
            throw new JsonException($"{fileName}, line {lineIndex + 1}: {Explain(error, json.Split('\n')[lineIndex], type)}", error);
        }
    }

    /// <summary>Says in plain words that the syntax is wrong, and where.</summary>
    /// <param name="position">The byte in the line at which the parser stopped.</param>
    /// <param name="key">The last key before it.</param>
    internal static string SyntaxErrorAt(ReadOnlySpan<byte> line, long position, string? key = null)
    {
        var column = Encoding.UTF8.GetCharCount(line[..(int)Math.Min(position, line.Length)]) + 1;
        var place = key is null ? "" : $", at \"{key}\"";
        return $"The JSON is broken near column {column}{place}: is a comma or quotation mark missing, or one too many?";
    }

    static string Explain(JsonException error, string line, JsonTypeInfo type) => error.InnerException switch
    {
        JsonException => SyntaxErrorAt(Encoding.UTF8.GetBytes(line), error.BytePositionInLine ?? 0),
        InvalidOperationException or FormatException => $"'{error.Path?.Split('.')[^1]}' cannot hold this value.",
        _ => FindUnknownKey(error.Path ?? "", type) ?? MessageOf(error),
    };

    /// <summary>Follows a path such as "$.shots[0].sound" and names the keys that exist where it leads nowhere.</summary>
    static string? FindUnknownKey(string path, JsonTypeInfo type)
    {
        foreach (var step in path.Split('.').Skip(1))
        {
            var key = step.Split('[')[0];
            var next = type.ElementType;
            if (type.Kind == JsonTypeInfoKind.Object)
            {
                next = type.Properties.FirstOrDefault(property => property.Name == key)?.PropertyType;
                if (next is null)
                {
                    var known = string.Join(", ", type.Properties.Select(property => property.Name));
                    return $"There is no key '{key}'. The keys here are {known}.";
                }
            }
            if (next is null) return null;
            type = type.Options.GetTypeInfo(next);
            if (step.Contains('[') && type.ElementType is { } entry) type = type.Options.GetTypeInfo(entry);
        }
        return null;
    }

    static string MessageOf(JsonException error)
    {
        // The parser appends a position in which lines count from 0.
        var message = error.Message.Split([" Path: ", " LineNumber: "], StringSplitOptions.None)[0];
        return message.Split(" missing required properties including: ") is [_, var keys] ? $"Missing keys: {keys}" : message;
    }
}
