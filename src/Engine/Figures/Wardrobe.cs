using System.Collections.Concurrent;
using System.Text.Json;
using System.Text.Json.Serialization.Metadata;
using System.Xml;
using LanternStreet.Engine.Storage;

namespace LanternStreet.Engine.Figures;

/// <summary>
/// Everything people are made of: parts, movements, bodies and the people with a name. Files are read when first
/// asked for and never change, so any number of threads can share one wardrobe.
/// </summary>
public sealed class Wardrobe
{
    static readonly Lazy<Wardrobe> shared = new(() => new Wardrobe(Content.PathOf("art/people")));

    readonly ArtFolder files;
    readonly ConcurrentDictionary<string, Part?> parts = new(StringComparer.OrdinalIgnoreCase);
    readonly ConcurrentDictionary<(Part Hair, Part Hat), Part> pressed = [];
    readonly ConcurrentDictionary<string, Motion?> motions = new(StringComparer.OrdinalIgnoreCase);
    readonly ConcurrentDictionary<string, string> missing = new(StringComparer.OrdinalIgnoreCase);
    readonly Lazy<Dictionary<string, Body>> bodies;
    readonly Lazy<Dictionary<string, Person>> people;

    public Wardrobe(string folder)
    {
        files = new ArtFolder(folder);
        bodies = new(() => Table("rig.json", FigureJson.Default.DictionaryStringBody));
        people = new(() => Table("people.json", FigureJson.Default.DictionaryStringPerson));
    }

    /// <summary>The wardrobe of the game's own content.</summary>
    public static Wardrobe Shared => shared.Value;

    /// <summary>What was asked for and is missing or broken, a sentence each.</summary>
    public IReadOnlyCollection<string> Missing => [.. missing.Values];

    /// <summary>The people with a name, by the key others know them by.</summary>
    public IReadOnlyDictionary<string, Person> People => people.Value;

    /// <summary>The names of all movements.</summary>
    public string[] Motions => files.Names("anim", ".json");

    /// <summary>The names of the parts that a slot can be given, in the order of a menu.</summary>
    public string[] Parts(string slot) => files.Names("parts/" + slot, ".svg");

    /// <summary>A copy of a person with a name. An unknown name is remembered as missing, and a stranger comes instead.</summary>
    public Person Who(string key)
    {
        if (People.TryGetValue(key, out var person)) return person.Copy();
        Miss("people.json", $"does not know '{key}'");
        return new Person();
    }

    internal Body Body(string name)
    {
        if (bodies.Value.TryGetValue(name, out var body)) return body;
        Miss("rig.json", $"does not know the body '{name}'");
        return bodies.Value.Values.First();
    }

    /// <summary>A part such as hair/f1-bob, or none if its file is missing or broken.</summary>
    internal Part? Part(string id) =>
        parts.TryGetValue(id, out var part) ? part : parts[id] = Read($"parts/{id}.svg", svg => PartReader.Read(id, svg));

    /// <summary>A hairstyle under a hat.</summary>
    internal Part Under(Part hair, Part hat) => pressed.GetOrAdd((hair, hat), static pair => Hat.Press(pair.Hair, pair.Hat));

    internal Motion? Motion(string name) =>
        motions.TryGetValue(name, out var motion) ? motion : motions[name] = Read($"anim/{name}.json", json => MotionReader.Read(json, this));

    internal void Miss(string path, string reason) => missing.TryAdd(path + reason, $"{files.PathOf(path)} {reason}.");

    T? Read<T>(string path, Func<string, T> read) where T : class
    {
        try
        {
            return read(files.Read(path));
        }
        catch (Exception fault) when (fault is IOException or FormatException or XmlException or JsonException)
        {
            Miss(path, fault is FormatException or FileNotFoundException ? fault.Message : $"cannot be read: {fault.Message.TrimEnd('.')}");
            return null;
        }
    }

    T Table<T>(string path, JsonTypeInfo<T> type) =>
        JsonSerializer.Deserialize(files.Read(path), type) ?? throw new JsonException($"{files.PathOf(path)} is empty.");
}
