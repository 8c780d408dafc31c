/*
 * Gives the whole game one shared ArtFolder: the members here only pass their arguments on to it,
 * so its caches and its lists of missing and faulty pictures are common to all callers.
 */
using LanternStreet.Engine.Storage;

namespace LanternStreet.Engine.Drawing;

/// <summary>The game's own pictures, by path: "city/bank", "place/home", "icon/coin".</summary>
public static partial class Art
{
    /// <summary>
    /// Whichever call comes first lists the files and reads look.css, once. Pictures added to the
    /// folder later are not found. If the constructor throws, Lazy keeps the exception and throws
    /// it again at each access.
    /// </summary>
    static readonly Lazy<ArtFolder> Folder = new(() => new ArtFolder(ContentFolder.PathOf("art")));

    /// <inheritdoc cref="ArtFolder.Missing"/>
    public static IReadOnlyList<string> Missing => Folder.Value.Missing;

    /// <inheritdoc cref="ArtFolder.Errors"/>
    public static IReadOnlyList<string> Errors => Folder.Value.Errors;

    /// <inheritdoc cref="ArtFolder.Has"/>
    public static bool Has(string path) => Folder.Value.Has(path);

    /// <inheritdoc cref="ArtFolder.List"/>
    public static IReadOnlyList<string> List(string prefix) => Folder.Value.List(prefix);

    /// <inheritdoc cref="ArtFolder.Get"/>
    public static Artwork Get(string path, Light light = Light.Noon, Season season = Season.Summer, string colors = "") =>
        Folder.Value.Get(path, light, season, colors);

    /// <inheritdoc cref="ArtFolder.ApplyLight"/>
    public static SKColor ApplyLight(SKColor color, Light light, bool room = false) =>
        Folder.Value.ApplyLight(color, light, room);
}
