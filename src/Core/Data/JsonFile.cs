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
            throw new JsonException($"{fileName}, line {(error.LineNumber ?? 0) + 1}: {MessageOf(error)}", error);
        }
    }

    /// <summary>The message of the parser without the position that it appends, in which lines count from 0.</summary>
    internal static string MessageOf(JsonException error) =>
        error.Message.Split([" Path: ", " LineNumber: "], StringSplitOptions.None)[0];
}
