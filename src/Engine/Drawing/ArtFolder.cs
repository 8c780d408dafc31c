using System.Collections.Concurrent;

namespace LanternStreet.Engine.Drawing;

/// <summary>
/// A folder of pictures. What is missing or broken is remembered, and a friendly placeholder stands in for it.
/// Every thread may ask.
/// </summary>
public sealed class ArtFolder
{
    readonly ArtFiles files;
    readonly LookBook looks;
    readonly ConcurrentDictionary<(string Path, Light, Season, string Colors), Artwork> artworks = [];
    readonly ConcurrentDictionary<string, SKPath?> outlines = [];
    readonly ConcurrentDictionary<string, string> troubles = [];
    readonly ConcurrentDictionary<string, bool> missing = [];

    /// <summary>Looks through the folder; the pictures themselves are read when they are first asked for.</summary>
    public ArtFolder(string folder)
    {
        var css = Path.Combine(folder, "look.css");
        files = new ArtFiles(folder);
        looks = new LookBook(File.Exists(css) ? File.ReadAllText(css) : "");
    }

    /// <summary>Pictures that were asked for and are not there.</summary>
    public IReadOnlyList<string> Missing => [.. missing.Keys.Order(StringComparer.Ordinal)];

    /// <summary>Pictures that are there and can't be drawn, a sentence for each with its file and line.</summary>
    public IReadOnlyList<string> Troubles => [.. troubles.Values.Order(StringComparer.Ordinal)];

    /// <summary>Whether there is a picture of this name, like "city/bank".</summary>
    public bool Has(string path) => files.Has(path);

    /// <summary>All pictures whose names begin like this: "icon/".</summary>
    public IReadOnlyList<string> List(string prefix) => files.List(prefix);

    /// <summary>A picture in the light of an hour and a season. Colours may be given: "--wall:#6c78c9;--trim:#ffb347".</summary>
    public Artwork Get(string path, Light light = Light.Noon, Season season = Season.Summer, string colors = "") =>
        artworks.TryGetValue((path, light, season, colors), out var known)
            ? known
            : artworks.GetOrAdd((path, light, season, colors), Read(path, light, season, colors));

    /// <summary>The outline of a picture that is one single shape, as icons are; null for all others.</summary>
    public SKPath? Outline(string path) => outlines.GetOrAdd(path, ReadOutline);

    /// <summary>The light of the hour on something that code draws itself, as people and pets.</summary>
    public SKColor Lit(SKColor color, Light light, bool room = false) => looks.Get(light, Season.Summer, room).Lit(color);

    Artwork Read(string path, Light light, Season season, string colors)
    {
        if (Open(path) is not { } file) return Placeholder.Artwork;
        try
        {
            var room = path.StartsWith("place/", StringComparison.OrdinalIgnoreCase);
            return SvgPainter.Record(files, file, looks.Get(light, season, room), NamedColor.Read(colors));
        }
        catch (ArtException trouble)
        {
            troubles[path] = trouble.Message;
            return Placeholder.Artwork;
        }
    }

    SKPath? ReadOutline(string path) =>
        Open(path)?.Root.Children is [{ Tag: "path", Place: null, Outline: var outline }] ? outline : null;

    SvgFile? Open(string path)
    {
        if (VersionOf(path) is not { } version)
        {
            missing[path] = true;
            return null;
        }
        try
        {
            return files.Open(version);
        }
        catch (ArtException trouble)
        {
            troubles[path] = trouble.Message;
            return null;
        }
    }

    // "book_3" is the book for readers of English, if somebody has drawn one. Most pictures are for everybody.
    string? VersionOf(string path)
    {
        if (files.Has(path)) return path;
        var plain = path[..Math.Max(path.LastIndexOf('_'), 0)];
        return files.Has(plain) ? plain : null;
    }
}
