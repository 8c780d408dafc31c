/*
 * Keeps named text values in memory and writes the whole set to settings.json after a change. The
 * constructor loads the file once, and later reads are answered from memory alone. Numbers are
 * stored as text in the invariant culture, so the typed getters read back what the typed setters
 * wrote, whatever the system's language. File errors end up as a message in Error, and the game
 * goes on with the values in memory.
 */
using System.Globalization;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace LanternStreet.Engine.Storage;

/// <summary>Key-value settings, such as language and volumes, stored in a JSON file apart from the saves. Thread-safe.</summary>
public sealed partial class Settings
{
    const string FileName = "settings.json";

    readonly DataFolder? folder;
    readonly SortedDictionary<string, string> values = new(StringComparer.Ordinal);
    /// <summary>
    /// Guards the values. Set holds it while writing to disk too, so that saves follow one another
    /// and readers wait for them.
    /// </summary>
    readonly Lock valuesLock = new();

    /// <summary>The first read or write error as a message for the player, or null.</summary>
    public string? Error { get; private set; }

    /// <summary>Creates settings that are kept only in memory, for tests and demos.</summary>
    public Settings() { }

    public Settings(DataFolder folder)
    {
        this.folder = folder;
        if (!File.Exists(folder[FileName])) return;
        try
        {
            Load(folder);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Error = $"The settings in {folder.Path} could not be opened: {error.Message}";
        }
    }

    public bool Has(string name)
    {
        lock (valuesLock) return values.ContainsKey(name);
    }

    public string GetString(string name, string fallback = "")
    {
        lock (valuesLock) return values.GetValueOrDefault(name, fallback);
    }

    /// <summary>
    /// Text that is not a whole number, such as "1.5", gives the fallback instead of an error.
    /// </summary>
    public int GetInt(string name, int fallback = 0) =>
        int.TryParse(GetString(name), CultureInfo.InvariantCulture, out var number) ? number : fallback;

    public float GetFloat(string name, float fallback) =>
        float.TryParse(GetString(name), CultureInfo.InvariantCulture, out var number) ? number : fallback;

    public void Set(string name, string value)
    {
        lock (valuesLock)
        {
            // If the file has gone, even an unchanged value is written, which restores all the
            // others with it.
            var isStored = folder == null || File.Exists(folder[FileName]);
            if (isStored && values.GetValueOrDefault(name) == value) return;
            values[name] = value;
            Save();
        }
    }

    public void Set(string name, int value) => Set(name, value.ToString(CultureInfo.InvariantCulture));
    public void Set(string name, float value) => Set(name, value.ToString(CultureInfo.InvariantCulture));

    void Load(DataFolder source)
    {
        try
        {
            var text = File.ReadAllText(source[FileName]);
            var stored = JsonSerializer.Deserialize(text, SettingsJson.Default.SortedDictionaryStringString);
            // A file that holds just the JSON word null counts as having no settings.
            foreach (var (name, value) in stored ?? []) values[name] = value ?? "";
        }
        catch (JsonException)
        {
            // Moved away before anything is saved, since the next Set would replace the file. If
            // the move fails, the constructor reports that instead.
            var backupName = source.RenameBroken(FileName);
            Error = $"The settings could not be read; they are kept as {backupName} in {source.Path}. Defaults are used.";
        }
    }

    void Save()
    {
        try
        {
            // Without a folder nothing is even serialized.
            folder?.Write(FileName, JsonSerializer.Serialize(values, SettingsJson.Default.SortedDictionaryStringString));
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            // The values stay in memory. Only the first error is reported.
            Error ??= $"The settings could not be written to {folder!.Path}: {error.Message}";
        }
    }

    [JsonSourceGenerationOptions(WriteIndented = true)]
    [JsonSerializable(typeof(SortedDictionary<string, string>))]
    sealed partial class SettingsJson : JsonSerializerContext;
}
