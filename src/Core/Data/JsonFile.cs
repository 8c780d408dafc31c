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
            // The parser appends its own position, in which lines count from 0.
            var message = error.Message.Split([" Path: ", " LineNumber: "], StringSplitOptions.None)[0];
            throw new JsonException($"{fileName}, line {(error.LineNumber ?? 0) + 1}: {message}", error);
        }
    }
}
