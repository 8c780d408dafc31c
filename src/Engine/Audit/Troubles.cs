using LanternStreet.Engine.Figures;
using LanternStreet.Engine.Sound;

namespace LanternStreet.Engine.Audit;

/// <summary>
/// Collects the pictures, figure parts, sounds and fonts that were requested but are missing or broken. The game keeps running
/// without them.
/// </summary>
public static class Troubles
{
    /// <summary>Returns one message for each, naming the file and the problem.</summary>
    public static IReadOnlyList<string> Of(Stage stage) =>
    [
        .. Art.Missing.Select(path => $"There is no picture {path}."),
        .. Art.Troubles,
        .. Wardrobe.Shared.Missing,
        .. stage.Sound.Missing.Select(sound => $"There is no {sound}."),
        .. SoundFolder.Shared.Troubles,
        .. Fonts.Error is { } error ? [error] : Array.Empty<string>(),
    ];
}
