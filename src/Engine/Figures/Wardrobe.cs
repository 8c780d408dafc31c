using System.Collections.Concurrent;
using LanternStreet.Engine.Storage;

namespace LanternStreet.Engine.Figures;

/// <summary>
/// Loads and caches what figures are made of: parts, animations, body types and named people. Files are read on first use.
/// Thread-safe. A faulty part or animation is listed in <see cref="Errors"/> and left out. A faulty rig.json, people.json or
/// strangers.json throws an <see cref="ArtException"/>, because nobody can be drawn without them.
/// </summary>
public sealed class Wardrobe
{
    static readonly Lazy<Wardrobe> shared = new(() => new Wardrobe(ContentFolder.PathOf("art/people")));

    readonly ArtFiles svgFiles;
    readonly Dictionary<string, string> jsonFiles;
    readonly ConcurrentDictionary<string, FigurePart?> parts = new(StringComparer.OrdinalIgnoreCase);
    readonly ConcurrentDictionary<(FigurePart Hair, FigurePart Hat), FigurePart> hairUnderHats = [];
    readonly ConcurrentDictionary<string, Animation?> animations = new(StringComparer.OrdinalIgnoreCase);
    readonly ConcurrentDictionary<string, bool> errors = [];
    readonly Lazy<Dictionary<string, BodyMeasures>> bodies;
    readonly Lazy<Dictionary<string, Person>> people;
    readonly Lazy<LookChoices> choices;

    public Wardrobe(string folder)
    {
        svgFiles = new ArtFiles(folder, PartReader.Schema);
        var paths = Directory.Exists(folder) ? Directory.EnumerateFiles(folder, "*.json", SearchOption.AllDirectories) : [];
        jsonFiles = paths
            .ToDictionary(file => Path.GetRelativePath(folder, file).Replace('\\', '/'), StringComparer.OrdinalIgnoreCase);
        var reader = new PeopleReader(this);
        bodies = new(() => OpenJson("rig.json").Map(PeopleReader.ReadBody));
        people = new(() => OpenJson("people.json").Map(reader.ReadPerson));
        choices = new(() => reader.ReadChoices(OpenJson("strangers.json")));
    }

    /// <summary>The wardrobe of the game's own content.</summary>
    public static Wardrobe Shared => shared.Value;

    /// <summary>One message for each file or name that was requested and is missing or faulty.</summary>
    public IReadOnlyCollection<string> Errors => [.. errors.Keys];

    /// <summary>The named people, by the key that the game's tables use for them.</summary>
    public IReadOnlyDictionary<string, Person> People => people.Value;

    /// <summary>The parts and colours for random people and for the player's look.</summary>
    public LookChoices Choices => choices.Value;

    /// <summary>The names of all animations.</summary>
    public IReadOnlyList<string> Animations =>
        [.. jsonFiles.Keys.Where(path => path.StartsWith("anim/")).Select(path => path["anim/".Length..^".json".Length]).Order()];

    /// <summary>The sorted names of the parts for a slot, except those that begin with an underscore.</summary>
    public IReadOnlyList<string> Parts(string slot) =>
        [.. svgFiles.List($"parts/{slot}/").Select(path => Path.GetFileName(path)).Where(name => !name.StartsWith('_'))];

    /// <summary>Whether a key or an alias names a person.</summary>
    public bool HasPerson(string key) => FindPerson(key) != null;

    /// <summary>Returns a copy of a person, by key or alias. An unknown key is reported and gives a random person.</summary>
    public Person GetPerson(string key)
    {
        if (FindPerson(key) is { } person) return person.Copy();
        Report($"people.json: there is no person \"{key}\".");
        return RandomPerson(new Random(key.Length), "woman");
    }

    /// <summary>Creates a random person of a body type: man, woman, child or elder.</summary>
    public Person RandomPerson(Random dice, string body) => Figures.RandomPersonGenerator.Generate(Choices, dice, body);

    /// <summary>Reads every file now instead of on first use, so that all faults are reported.</summary>
    public void LoadAll()
    {
        _ = bodies.Value;
        _ = people.Value;
        _ = choices.Value;
        foreach (var name in Animations) Animation(name);
        foreach (var path in svgFiles.List("parts/")) Part(path["parts/".Length..]);
    }

    internal BodyMeasures Body(string name)
    {
        if (bodies.Value.TryGetValue(name, out var body)) return body;
        Report($"rig.json: there is no body \"{name}\".");
        return bodies.Value.Values.First();
    }

    /// <summary>Reports a body type that a file names and that does not exist.</summary>
    /// <param name="name">The name in the file.</param>
    /// <param name="error">Adds the file and the line to a message.</param>
    internal void CheckBody(string name, Func<string, ArtException> error)
    {
        if (!bodies.Value.ContainsKey(name)) Report(error(ArtException.Unknown("body", name, bodies.Value.Keys)).Message);
    }

    /// <summary>Reports a part that a file names and that does not exist. The name may add a colour: "scarf#1f9a6a".</summary>
    /// <inheritdoc cref="CheckBody"/>
    internal void CheckPart(string folder, string name, Func<string, ArtException> error)
    {
        var part = name.Split('#')[0];
        if (part != "" && !svgFiles.Has($"parts/{folder}/{part}")) Report(error($"there is no part {folder}/{part}.").Message);
    }

    /// <summary>A part such as "hair/f01-bob", or null if its file is missing or faulty.</summary>
    internal FigurePart? Part(string id) =>
        parts.TryGetValue(id, out var part) ? part : parts[id] = ReadPart("parts/" + id);

    /// <summary>A hairstyle clipped to fit under a hat.</summary>
    internal FigurePart HairUnderHat(FigurePart hair, FigurePart hat) =>
        hairUnderHats.GetOrAdd((hair, hat), static pair => HatFitter.ClipHair(pair.Hair, pair.Hat));

    /// <summary>An animation, or null if its file is missing or faulty.</summary>
    internal Animation? Animation(string name) =>
        animations.TryGetValue(name, out var animation) ? animation : animations[name] = ReadAnimation($"anim/{name}.json");

    Person? FindPerson(string key) =>
        People.GetValueOrDefault(key) ?? People.Values.FirstOrDefault(person => person.Alias == key);

    FigurePart? ReadPart(string path)
    {
        try
        {
            if (svgFiles.Has(path))
            {
                var file = svgFiles.Open(path);
                var part = PartReader.Read(file, slot: path.Split('/')[1]);
                CheckPart("shoes", part.Text("shoes"), file.Root.Error);
                return part;
            }
            Report($"{path}.svg: there is no such file.");
        }
        catch (ArtException error)
        {
            Report(error.Message);
        }
        return null;
    }

    Animation? ReadAnimation(string path)
    {
        try
        {
            if (jsonFiles.ContainsKey(path)) return AnimationReader.Read(OpenJson(path), this);
            Report($"{path}: there is no such file.");
        }
        catch (ArtException error)
        {
            Report(error.Message);
        }
        return null;
    }

    ArtJson OpenJson(string path) =>
        jsonFiles.TryGetValue(path, out var file)
            ? ArtJson.Parse(path, File.ReadAllText(file))
            : throw new ArtException(path, 1, "there is no such file.");

    void Report(string message) => errors.TryAdd(message, true);
}
