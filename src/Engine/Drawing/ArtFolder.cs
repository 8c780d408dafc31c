using System.Collections.Concurrent;
using LanternStreet.Engine.Storage;

namespace LanternStreet.Engine.Drawing;

/// <summary>
/// Loads and caches the pictures of one folder. A missing or faulty picture is reported and replaced by a placeholder. Thread-
/// safe.
/// </summary>
public sealed class ArtFolder
{
    /// <summary>The folders of pictures in which people meet, so that lamps are on at night.</summary>
    static readonly string[] RoomFolders = ["place/", "news/"];

    readonly ArtFiles files;
    readonly LightingTable lighting;
    readonly BoundedCache<(string Path, Light, Season, string Colors), Artwork> artworks = new(160);
    readonly ConcurrentDictionary<string, SKPath?> outlines = [];
    readonly ConcurrentDictionary<string, string> errors = [];
    readonly ConcurrentDictionary<string, bool> missing = [];

    /// <summary>Lists the files and reads look.css. The pictures are read on first use.</summary>
    public ArtFolder(string folder)
    {
        var css = Path.Combine(folder, "look.css");
        files = new ArtFiles(folder, SvgSchema.Pictures);
        lighting = File.Exists(css) ? LightingTable.Parse(File.ReadAllText(css)) : LightingTable.Empty;
    }

    /// <summary>The paths of pictures that were requested and do not exist.</summary>
    public IReadOnlyList<string> Missing => [.. missing.Keys.Order(StringComparer.Ordinal)];

    /// <summary>One message, with file and line, for each requested picture that is faulty.</summary>
    public IReadOnlyList<string> Errors => [.. errors.Values.Order(StringComparer.Ordinal)];

    /// <summary>Whether there is a picture of this name, like "city/bank".</summary>
    public bool Has(string path) => files.Has(path);

    /// <summary>The sorted paths of all pictures that start with a prefix such as "icon/".</summary>
    public IReadOnlyList<string> List(string prefix) => files.List(prefix);

    /// <summary>
    /// A picture for a time of day and a season. Named colours can be overridden: "--wall:#6c78c9;--trim:#ffb347".
    /// </summary>
    public Artwork Get(string path, Light light = Light.Noon, Season season = Season.Summer, string colors = "") =>
        artworks.GetOrAdd((path, light, season, colors), () => Read(path, light, season, colors));

    /// <summary>The path of a picture that consists of a single path, as icons do. Null for other pictures.</summary>
    public SKPath? Outline(string path) => outlines.GetOrAdd(path, ReadOutline);

    /// <summary>
    /// Applies the light of a time of day to a colour. For things that code draws itself, such as people and pets.
    /// </summary>
    public SKColor ApplyLight(SKColor color, Light light, bool room = false) =>
        lighting.Get(light, Season.Summer, room).Apply(color);

    Artwork Read(string path, Light light, Season season, string colors)
    {
        if (Open(path) is not { } file) return PlaceholderArt.Artwork;
        try
        {
            var room = RoomFolders.Any(folder => path.StartsWith(folder, StringComparison.OrdinalIgnoreCase));
            return SvgPainter.Record(files, file, lighting.Get(light, season, room), NamedColor.Read(colors));
        }
        catch (ArtException error)
        {
            errors[path] = error.Message;
            return PlaceholderArt.Artwork;
        }
    }

    SKPath? ReadOutline(string path) =>
        Open(path)?.Root.Children is [{ Tag: "path", Transform: null, Outline: var outline }] ? outline : null;

    SvgFile? Open(string path)
    {
        if (FindVersion(path) is not { } version)
        {
            missing[path] = true;
            return null;
        }
        try
        {
            return files.Open(version);
        }
        catch (ArtException error)
        {
            errors[path] = error.Message;
            return null;
        }
    }

    // Falls back from the version for a language ("book_3") to the general picture ("book").
    string? FindVersion(string path)
    {
        if (files.Has(path)) return path;
        var general = path[..Math.Max(path.LastIndexOf('_'), 0)];
        return files.Has(general) ? general : null;
    }
}
