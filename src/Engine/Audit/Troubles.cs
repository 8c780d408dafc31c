using LanternStreet.Engine.Figures;
using LanternStreet.Engine.Sound;

namespace LanternStreet.Engine.Audit;

/// <summary>
/// Pictures, people, sounds and fonts that were wanted and are missing or broken. The game goes on without them.
/// </summary>
public static class Troubles
{
    /// <summary>A sentence for each, with the file and what is wrong with it.</summary>
    public static IReadOnlyList<string> Of(Stage stage) =>
    [
        .. Art.Missing.Select(path => $"There is no picture {path}."),
        .. Art.Troubles,
        .. Wardrobe.Shared.Missing,
        .. stage.Sound.Missing.Select(sound => $"There is no {sound}."),
        .. SoundFolder.Shared.Troubles,
        .. Fonts.Trouble is { } trouble ? [trouble] : Array.Empty<string>(),
    ];
}
