using System.Text.Json;
using System.Text.Json.Serialization;

namespace LanternStreet.Engine.Storage;

/// <summary>
/// Small things that outlive a game: the language, the volumes. Kept in one file that a person can read. Every thread may ask.
/// </summary>
public sealed partial class Settings
{
    const string FileName = "settings.json";

    readonly DataFolder? folder;
    readonly SortedDictionary<string, string> values = new(StringComparer.Ordinal);
    readonly Lock door = new();

    /// <summary>What went wrong, in one sentence for the player; nothing if all is well.</summary>
    public string? Trouble { get; private set; }

    /// <summary>Settings that are forgotten at the end: for tests and demonstrations.</summary>
    public Settings() { }

    public Settings(DataFolder folder)
    {
        this.folder = folder;
        if (!File.Exists(folder[FileName])) return;
        try
        {
            var text = File.ReadAllText(folder[FileName]);
            foreach (var (name, value) in JsonSerializer.Deserialize(text, SettingsJson.Default.SortedDictionaryStringString) ?? [])
                values[name] = value;
        }
        catch (JsonException)
        {
            Trouble = $"The settings could not be read; they are kept as {folder.PutAside(FileName)} in {folder.Path}, and new ones begin.";
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Trouble = $"The settings in {folder.Path} could not be opened: {error.Message}";
        }
    }

    public bool Has(string name)
    {
        lock (door) return values.ContainsKey(name);
    }

    public string Text(string name, string otherwise = "")
    {
        lock (door) return values.GetValueOrDefault(name, otherwise);
    }

    public int Number(string name, int otherwise = 0) => int.TryParse(Text(name), out var number) ? number : otherwise;

    public float Share(string name, float otherwise) =>
        float.TryParse(Text(name), System.Globalization.CultureInfo.InvariantCulture, out var share) ? share : otherwise;

    public void Set(string name, string value)
    {
        lock (door)
        {
            if (values.GetValueOrDefault(name) == value) return;
            values[name] = value;
            Save();
        }
    }

    public void Set(string name, int value) => Set(name, value.ToString());
    public void Set(string name, float value) => Set(name, value.ToString(System.Globalization.CultureInfo.InvariantCulture));

    public void Remove(string name)
    {
        lock (door)
        {
            if (values.Remove(name)) Save();
        }
    }

    void Save()
    {
        try
        {
            folder?.Write(FileName, JsonSerializer.Serialize(values, SettingsJson.Default.SortedDictionaryStringString));
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            // The game goes on with what it knows; the player is told once.
            Trouble ??= $"The settings could not be written to {folder!.Path}: {error.Message}";
        }
    }

    [JsonSourceGenerationOptions(WriteIndented = true)]
    [JsonSerializable(typeof(SortedDictionary<string, string>))]
    sealed partial class SettingsJson : JsonSerializerContext;
}
