using LanternStreet.Engine.Storage;

namespace LanternStreet.Engine.Drawing;

/// <summary>The game's own pictures, by path: "city/bank", "place/home", "icon/coin".</summary>
public static partial class Art
{
    static readonly Lazy<ArtFolder> Pictures = new(() => new ArtFolder(ContentFolder.PathOf("art")));

    /// <inheritdoc cref="ArtFolder.Missing"/>
    public static IReadOnlyList<string> Missing => Pictures.Value.Missing;

    /// <inheritdoc cref="ArtFolder.Troubles"/>
    public static IReadOnlyList<string> Troubles => Pictures.Value.Troubles;

    /// <inheritdoc cref="ArtFolder.Has"/>
    public static bool Has(string path) => Pictures.Value.Has(path);

    /// <inheritdoc cref="ArtFolder.List"/>
    public static IReadOnlyList<string> List(string prefix) => Pictures.Value.List(prefix);

    /// <inheritdoc cref="ArtFolder.Get"/>
    public static Artwork Get(string path, Light light = Light.Noon, Season season = Season.Summer, string colors = "") =>
        Pictures.Value.Get(path, light, season, colors);

    /// <inheritdoc cref="ArtFolder.Lit"/>
    public static SKColor Lit(SKColor color, Light light, bool room = false) => Pictures.Value.Lit(color, light, room);
}
