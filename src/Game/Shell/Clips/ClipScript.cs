using LanternStreet.Engine.Storage;

namespace LanternStreet.Game.Shell.Clips;

/// <summary>The script of an advertising clip, as stored in content/clips. The property names are the JSON keys.</summary>
/// <param name="Shop">The id of the advertised place, whose room is the set.</param>
/// <param name="Cast">The people and props, by the names that the cues use.</param>
/// <param name="Slogan">In simplified Chinese, traditional Chinese and English.</param>
public sealed record ClipScript(int Shop, Light Light, Dictionary<string, ClipActor> Cast, ClipCue[] Script, string[] Slogan)
{
    /// <summary>The paths of all clip files, sorted.</summary>
    public static IReadOnlyList<string> AllPaths =>
        [.. Directory.EnumerateFiles(ContentFolder.PathOf("clips"), "*.json").Order()];

    /// <summary>Loads a clip file. Throws a JsonException with file and line at the first error.</summary>
    public static ClipScript Load(string path) => ClipReader.Parse(Path.GetFileName(path), File.ReadAllText(path));
}
