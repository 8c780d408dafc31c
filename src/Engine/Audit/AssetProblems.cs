using LanternStreet.Engine.Figures;
using LanternStreet.Engine.Sound;

namespace LanternStreet.Engine.Audit;

/// <summary>
/// Collects the pictures, figure parts, sounds and fonts that were requested but are missing or broken. The game keeps running
/// without them.
/// </summary>
public static class AssetProblems
{
    /// <summary>Returns one message for each, naming the file and the problem.</summary>
    public static IReadOnlyList<string> Collect(Stage stage) =>
    [
        .. Art.Missing.Select(path => $"There is no picture {path}."),
        .. Art.Errors,
        .. Wardrobe.Shared.Errors,
        .. stage.Sound.Missing.Select(sound => $"There is no {sound}."),
        .. SoundFolder.Shared.Errors,
        .. Fonts.Error is { } error ? [error] : Array.Empty<string>(),
    ];
}
