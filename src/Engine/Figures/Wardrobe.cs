using System.Collections.Concurrent;
using System.Text.Json;
using System.Text.Json.Serialization.Metadata;
using LanternStreet.Engine.Storage;

namespace LanternStreet.Engine.Figures;

/// <summary>
/// Everything people are made of: parts, animations, bodies and the people with a name. Files are read when first
/// asked for and never change, so any number of threads can share one wardrobe.
/// </summary>
public sealed class Wardrobe
{
    static readonly Lazy<Wardrobe> shared = new(() => new Wardrobe(ContentFolder.PathOf("art/people")));

    readonly ArtFiles drawings;
    readonly Dictionary<string, string> tables;
    readonly ConcurrentDictionary<string, FigurePart?> parts = new(StringComparer.OrdinalIgnoreCase);
    readonly ConcurrentDictionary<(FigurePart Hair, FigurePart Hat), FigurePart> pressed = [];
    readonly ConcurrentDictionary<string, Animation?> animations = new(StringComparer.OrdinalIgnoreCase);
    readonly ConcurrentDictionary<string, bool> missing = [];
    readonly Lazy<Dictionary<string, Body>> bodies;
    readonly Lazy<Dictionary<string, Person>> people;
    readonly Lazy<Choices> choices;

    public Wardrobe(string folder)
    {
        drawings = new ArtFiles(folder);
        tables = Directory.EnumerateFiles(folder, "*.json", SearchOption.AllDirectories)
            .ToDictionary(file => Path.GetRelativePath(folder, file).Replace('\\', '/'), StringComparer.OrdinalIgnoreCase);
        bodies = new(() => Table("rig.json", FigureJson.Default.DictionaryStringBody));
        people = new(() => Table("people.json", FigureJson.Default.DictionaryStringPerson));
        choices = new(() => Table("strangers.json", FigureJson.Default.Choices));
    }

    /// <summary>The wardrobe of the game's own content.</summary>
    public static Wardrobe Shared => shared.Value;

    /// <summary>What was asked for and is missing or broken, a sentence each.</summary>
    public IReadOnlyCollection<string> Missing => [.. missing.Keys];

    /// <summary>The people with a name, by the number or word that tables know them by.</summary>
    public IReadOnlyDictionary<string, Person> People => people.Value;

    /// <summary>Which parts and colours suit whom.</summary>
    public Choices Choices => choices.Value;

    /// <summary>The names of all animations.</summary>
    public IReadOnlyList<string> Animations =>
        [.. tables.Keys.Where(path => path.StartsWith("anim/")).Select(path => path["anim/".Length..^".json".Length]).Order()];

    /// <summary>The names of all parts that a slot can be given, in order. Names that begin with _ are not offered.</summary>
    public IReadOnlyList<string> Parts(string slot) =>
        [.. drawings.List($"parts/{slot}/").Select(path => Path.GetFileName(path)).Where(name => !name.StartsWith('_'))];

    /// <summary>A copy of a person, by key or by alias. Is nobody called that, it is remembered, and a stranger comes.</summary>
    public Person Who(string key)
    {
        var person = People.GetValueOrDefault(key) ?? People.Values.FirstOrDefault(p => p.Alias == key);
        if (person != null) return person.Copy();
        Miss($"people.json: nobody is called \"{key}\".");
        return Stranger(new Random(key.Length), "woman");
    }

    /// <summary>Somebody new: man, woman, child or elder.</summary>
    public Person Stranger(Random dice, string body) => Figures.Stranger.Make(Choices, dice, body);

    internal Body Body(string name)
    {
        if (bodies.Value.TryGetValue(name, out var body)) return body;
        Miss($"rig.json: nobody has the body \"{name}\".");
        return bodies.Value.Values.First();
    }

    /// <summary>A part such as hair/f1-bob, or none if its file is missing or broken.</summary>
    internal FigurePart? Part(string id) =>
        parts.TryGetValue(id, out var part) ? part : parts[id] = ReadPart("parts/" + id);

    /// <summary>A hairstyle under a hat.</summary>
    internal FigurePart Under(FigurePart hair, FigurePart hat) => pressed.GetOrAdd((hair, hat), static pair => Hat.Press(pair.Hair, pair.Hat));

    /// <summary>An animation, or none if its file is missing or broken.</summary>
    internal Animation? Animation(string name) =>
        animations.TryGetValue(name, out var animation) ? animation : animations[name] = ReadAnimation($"anim/{name}.json");

    FigurePart? ReadPart(string path)
    {
        try
        {
            if (drawings.Has(path)) return PartReader.Read(drawings.Open(path));
            Miss($"{path}.svg: there is no such file.");
        }
        catch (ArtException trouble)
        {
            Miss(trouble.Message);
        }
        return null;
    }

    Animation? ReadAnimation(string path)
    {
        try
        {
            if (tables.TryGetValue(path, out var file)) return AnimationReader.Read(File.ReadAllText(file), this);
            Miss($"{path}: there is no such file.");
        }
        catch (Exception trouble) when (trouble is JsonException or FormatException or InvalidOperationException)
        {
            Miss($"{path}: {trouble.Message}");
        }
        return null;
    }

    T Table<T>(string path, JsonTypeInfo<T> type) =>
        JsonSerializer.Deserialize(File.ReadAllText(tables[path]), type) ?? throw new JsonException($"{path} is empty.");

    void Miss(string sentence) => missing.TryAdd(sentence, true);
}
